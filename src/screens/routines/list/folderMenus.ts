/*
 * Builds the context menus of the routine list and of a single folder; both start with the action
 * that creates a routine.
 */
import type { FolderDto } from '#/api'
import { folderActions, newFolderAction } from '#/features/folders/folderActions'
import { RoutineActions } from '#/features/routines/routineActions'
import { i18n } from '#/localization/i18n'
import type { ContextMenuAction } from '#/ui'
import { useRoutineStore } from '#/workout/routines/routineStore'

/**
 * The getter is kept, not its result, so each menu is built from the store's state at that moment.
 */
const store = useRoutineStore.getState

export const listMenu = (): ContextMenuAction[] => [createRoutine(), newFolderAction(store())]

export const folderMenu = (folder: FolderDto): ContextMenuAction[] => [
  createRoutine({ groupId: folder.id }),
  ...folderActions(folder, store()),
]

/**
 * The title is translated when a menu is built, so it follows a change of language.
 */
const createRoutine = (params?: { groupId: string }): ContextMenuAction => ({
  title: i18n.t('routine.create_routine'),
  systemIcon: 'plus.app',
  onPress: () => RoutineActions.createNewRoutine(params),
})
