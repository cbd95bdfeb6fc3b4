import type { FolderDto } from '#/api'
import { RoutineActions } from '#/features/routines/routineActions'
import { i18n } from '#/localization/i18n'
import { confirmDestructive } from '#/services/feedback/actionSheet'
import { reportFailure } from '#/services/feedback/reportFailure'
import { AlertPrompt, type ContextMenuAction } from '#/ui'
import { useRoutineStore } from '#/workout/routines/routineStore'

const store = useRoutineStore.getState

export const listMenu = (): ContextMenuAction[] => [
  createRoutine(),
  {
    title: i18n.t('folder.create_new_folder'),
    systemIcon: 'folder.badge.plus',
    onPress: askToCreate,
  },
]

export const folderMenu = (folder: FolderDto): ContextMenuAction[] => [
  createRoutine({ groupId: folder.id }),
  {
    title: i18n.t('folder.rename_folder'),
    systemIcon: 'pencil',
    onPress: () => askToRename(folder),
  },
  {
    title: i18n.t('folder.delete_folder'),
    systemIcon: 'folder.badge.minus',
    destructive: true,
    onPress: () => askToDelete(folder),
  },
]

const createRoutine = (params?: { groupId: string }): ContextMenuAction => ({
  title: i18n.t('routine.create_routine'),
  systemIcon: 'plus.app',
  onPress: () => RoutineActions.createNewRoutine(params),
})

function askToCreate() {
  AlertPrompt(i18n.t('folder.new_folder_name'), undefined, (name) => {
    store().createFolder(name).catch(reportFailure)
  })
}

function askToRename({ id }: FolderDto) {
  AlertPrompt(i18n.t('folder.rename_folder'), undefined, (name) => {
    if (name.trim()) store().updateFolder({ id, name }).catch(reportFailure)
  })
}

function askToDelete({ id, name }: FolderDto) {
  confirmDestructive({
    title: i18n.t('alerts.delete_folder_message', { name }),
    message: i18n.t('alerts.delete_folder_description'),
    button: i18n.t('common.button.delete'),
    onConfirm: () => store().deleteFolder(id).catch(reportFailure),
  })
}
