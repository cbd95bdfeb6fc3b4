/*
 * Builds the menu entries for making, renaming and deleting folders, for whichever store is passed
 * in. Making and renaming share askForName, which prompts, calls the store and prompts again after
 * a failure.
 */
import type { FolderDto } from '#/api'
import { i18n } from '#/localization/i18n'
import { confirmDestructive } from '#/services/feedback/actionSheet'
import { isGone, reportFailure } from '#/services/feedback/reportFailure'
import { AlertPrompt, type ContextMenuAction } from '#/ui'

/** The store that keeps the folders, of routines or of plans. */
interface Folders {
  createFolder(name: string): Promise<unknown>
  updateFolder(folder: FolderDto): Promise<unknown>
  deleteFolder(id: string): Promise<unknown>
}

export const newFolderAction = (folders: Folders): ContextMenuAction => ({
  title: i18n.t('folder.create_new_folder'),
  systemIcon: 'folder.badge.plus',
  // The method is handed over on its own, so a store's createFolder must work without its object
  // as this.
  onPress: () => askForName(i18n.t('folder.new_folder_name'), folders.createFolder),
})

export const folderActions = ({ id, name }: FolderDto, folders: Folders): ContextMenuAction[] => [
  {
    title: i18n.t('folder.rename_folder'),
    systemIcon: 'pencil',
    onPress: () =>
      askForName(
        i18n.t('folder.rename_folder'),
        (typed) => folders.updateFolder({ id, name: typed }),
        name,
      ),
  },
  {
    title: i18n.t('folder.delete_folder'),
    systemIcon: 'folder.badge.minus',
    destructive: true,
    onPress: () =>
      confirmDestructive({
        title: i18n.t('alerts.delete_folder_message', { name }),
        message: i18n.t('alerts.delete_folder_description'),
        button: i18n.t('common.button.delete'),
        // A failed deletion is reported once, with no second question.
        onConfirm: () => folders.deleteFolder(id).catch(reportFailure),
      }),
  },
]

/** A blank answer names nothing. */
export function askForName(
  title: string,
  onName: (name: string) => Promise<unknown>,
  present?: string,
) {
  function answer(name: string) {
    if (!name.trim()) return
    // Failures arrive as rejections, so onName has to return a promise. The new prompt goes
    // through askForName again and can be repeated until the call succeeds, the answer is blank or
    // isGone applies.
    onName(name).catch((failure) => {
      reportFailure(failure)
      // For another try, with what was typed.
      if (!isGone(failure)) askForName(title, onName, name)
    })
  }
  AlertPrompt(title, undefined, answer, 'plain-text', present)
}
