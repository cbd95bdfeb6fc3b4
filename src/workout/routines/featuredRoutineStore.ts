/*
 * Holds the list of featured routines and keeps it in step with the backend. Each change is sent
 * first, and the list takes over what the backend answers, so a failed request leaves it as it
 * was. Creating one also goes through the photo upload, whose failure is reported but does not
 * undo the new routine. The list is persisted, and so is there before the next fetch.
 */
import { create } from 'zustand'
import {
  Api,
  type CreateFeaturedRoutine,
  type FeaturedRoutineDto,
  type UpdateFeaturedRoutine,
} from '#/api'
import { imageToFormParam } from '#/auth/imageActions'
import { i18n } from '#/localization/i18n'
import type { Photo } from '#/platform/photos/types'
import { withSpinner } from '#/services/feedback/globalSpinner'
import { Toast } from '#/services/feedback/toast'
import { attempt } from '#/services/logging/attempt'
import { errorReporter } from '#/services/logging/errorReporter'
import { changeRecord, withRecord } from '#/services/records'
import { persist } from '#/services/storage/persisted'

interface FeaturedRoutineStore {
  routines: FeaturedRoutineDto[]
  /** Never rejects: gives its failure, if there was one. */
  fetchFeaturedRoutines(): Promise<unknown>
  /** The routine counts as saved even if its photo can't be uploaded; the user is told of that. */
  createFeaturedRoutine(command: CreateFeaturedRoutine, photo?: Photo): Promise<void>
  /**
   * Unlike fetching, this rejects when the request fails, so the caller has to handle that.
   */
  updateFeaturedRoutine(command: UpdateFeaturedRoutine): Promise<void>
  /**
   * Needs an entry that the backend already has, as the photo is sent to its id.
   */
  updateFeaturedRoutineImage(entry: { id: string }, photo: Photo): Promise<void>
}

/** Routines that the backend offers to everybody, so they outlive a sign-out. */
export const useFeaturedRoutineStore = create<FeaturedRoutineStore>()((set, get) => ({
  routines: [],

  // The list is set once the answer is there, so without a network the stored routines stay on
  // view.
  fetchFeaturedRoutines: () =>
    attempt(async () => set({ routines: await Api.FeaturedRoutine.featuredRoutineGet() })),

  async createFeaturedRoutine(command, photo) {
    const entry = await withSpinner(Api.FeaturedRoutine.featuredRoutinePost(command))
    // Comes before the upload: the photo step looks for the entry in this list, and the routine
    // has to be there even if that step fails.
    set({ routines: withRecord(get().routines, entry, 'last') })
    try {
      if (photo) await get().updateFeaturedRoutineImage(entry, photo)
    } catch (failure) {
      errorReporter.capture(failure)
      Toast.warning({ text: i18n.t('routine.saved_without_photo') })
    }
  },

  async updateFeaturedRoutine(command) {
    const entry = await withSpinner(Api.FeaturedRoutine.featuredRoutinePut(command))
    set({ routines: changeRecord(get().routines, entry.id, () => entry) })
  },

  async updateFeaturedRoutineImage({ id }, photo) {
    const file = imageToFormParam(photo)
    const image = await withSpinner(Api.FeaturedRoutine.featuredRoutineIdImagePost(id, file))
    // The list is read after the upload, not before it, so changes made in the meantime are kept,
    // and of this entry the image alone is replaced.
    set({ routines: changeRecord(get().routines, id, (entry) => ({ ...entry, image })) })
  },
}))

// The shape names what a stored routine must have, down to a list of sets in each exercise.
persist(useFeaturedRoutineStore, {
  name: 'featured-routine-storage',
  shapes: { routines: [{ id: '', routine: { id: '', name: '', exercises: [{ sets: [{}] }] } }] },
})
