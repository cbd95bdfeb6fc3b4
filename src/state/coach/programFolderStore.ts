/*
 * Holds a coach's folders for plans and keeps them on the device. Creating, changing and deleting
 * wait for the backend before they touch the list, so it shows no change that is still under way.
 * Fetching replaces the list, except for what has changed here since the request began.
 */
import { create } from 'zustand'
import { Api, type FolderDto } from '#/api'
import { i18n } from '#/localization/i18n'
import { withSpinner } from '#/services/feedback/globalSpinner'
import { Toast } from '#/services/feedback/toast'
import { ask, changeRecord, withoutRecord, withRecord } from '#/services/records'
import { persist } from '#/services/storage/persisted'

interface CoachProgramFolders {
  folders: FolderDto[]
  fetchFolders(): Promise<FolderDto[]>
  /** Gives nothing when the name is taken, and says so in a toast. */
  createFolder(name: string): Promise<FolderDto | undefined>
  updateFolder(folder: FolderDto): Promise<FolderDto>
  deleteFolder(id: string): Promise<void>
  reset(): void
}

/** The folders into which a coach sorts plans. */
export const useCoachProgramFolders = create<CoachProgramFolders>()((set, get) => ({
  folders: [],

  async fetchFolders() {
    // Must come before the request: it notes the folders as they are now, so that one created or
    // deleted during the wait isn't undone by an older answer.
    const withChangesSince = ask(() => get().folders)
    const fetched = await Api.WorkoutProgram.workoutProgramFoldersGet()
    set({ folders: withChangesSince(fetched) })
    // Callers get the backend's own answer, which can differ from the merged list in the store.
    return fetched
  },

  async createFolder(name) {
    // Compares exactly, and only with the folders held here: "Legs" and "legs" are two names.
    if (get().folders.some((folder) => folder.name === name)) {
      Toast.error({ text: i18n.t('alerts.folder_already_exists') })
      return undefined
    }
    const created = await withSpinner(Api.WorkoutProgram.workoutProgramFolderPost({ name }))
    set({ folders: withRecord(get().folders, created, 'first') })
    return created
  },

  async updateFolder(folder) {
    const updated = await withSpinner(Api.WorkoutProgram.workoutProgramFolderPut(folder))
    // Reads the list after the wait, so that changes made meanwhile stay.
    set({ folders: changeRecord(get().folders, updated.id, () => updated) })
    return updated
  },

  async deleteFolder(id) {
    await withSpinner(Api.WorkoutProgram.workoutProgramFolderDelete({ id }))
    set({ folders: withoutRecord(get().folders, id) })
  },

  reset: () => set({ folders: [] }),
}))

persist(useCoachProgramFolders, {
  name: 'program-folder-storage',
  shapes: { folders: [{ id: '', name: '' }] },
})
