/*
 * Builds the list of actions for a routine and wraps its children in a menu that offers them. The
 * entries mostly hand over to `RoutineActions`, while the history, the Siri shortcut and sharing
 * to a chat go their own ways. The sheet for sharing to a chat is rendered beside the menu, not
 * within it.
 */
import type { PropsWithChildren } from 'react'
import type { RoutineDto } from '#/api'
import { useShareToChat } from '#/features/share/useShareToChat'
import { useLocalize } from '#/localization/LocalizationContext'
import { Navigation } from '#/navigation/navigationService'
import { isIOS } from '#/platform/flags'
import { shortcuts } from '#/platform/shortcuts'
import { type ContextMenuAction, WrappedContextMenu } from '#/ui'
import { randomId } from '#/utils/ids'
import { SyncUtils } from '#/workout/history/syncUtils'
import { RoutineActions } from './routineActions'
import { getSiriRoutineShortcut } from './siriShortcut'

interface Props extends PropsWithChildren {
  routine: RoutineDto
  /** One tap opens it, as a header's button needs. */
  dropdownMenuMode?: boolean
}

/** Everything that can be done with a routine, the same wherever it is shown. */
export function RoutineContextMenu({ routine, ...menu }: Props) {
  const { t } = useLocalize()
  const { id, name } = routine
  // Its `action` is merged with the item from `createSyncMenuItem` into a single entry. The sync
  // item is spread last, so its fields win where both have them.
  const toChat = useShareToChat({ type: 'Routine', id })
  // An entry that the platform lacks is `false`, and is filtered out before the menu gets the
  // list.
  const actions: (ContextMenuAction | false)[] = [
    {
      title: t('routine.start_routine'),
      systemIcon: 'arrowshape.turn.up.right',
      onPress: () => RoutineActions.start(id),
    },
    {
      title: t('common.button.edit'),
      systemIcon: 'pencil',
      onPress: () => RoutineActions.edit(routine),
    },
    {
      title: t('common.button.clone'),
      systemIcon: 'doc.on.doc',
      // `createNewRoutine` keeps the id it is given, so the copy gets a fresh one here. With the
      // old id it would pass for the routine it was made from.
      onPress: () => RoutineActions.createNewRoutine({ routine: { ...routine, id: randomId() } }),
    },
    isIOS && {
      title: t('common.button.add_to_siri'),
      systemIcon: 'plus.app',
      onPress: () => shortcuts.present(getSiriRoutineShortcut(id, name), () => {}),
    },
    {
      title: t('common.button.share'),
      systemIcon: 'square.and.arrow.up',
      onPress: () => RoutineActions.share(routine),
    },
    { ...toChat.action, ...SyncUtils.createSyncMenuItem(routine) },
    {
      title: t('routine.show_history'),
      systemIcon: 'list.dash',
      onPress: () => Navigation.navigate('RoutineWorkoutHistory', { routineId: id }),
    },
    {
      title: t('folder.move_to_folder'),
      systemIcon: 'folder',
      onPress: () => RoutineActions.chooseFolder(routine),
    },
    {
      title: t('common.button.delete'),
      systemIcon: 'trash',
      destructive: true,
      // This only asks. The routine goes after the user has confirmed.
      onPress: () => RoutineActions.askToDelete(routine),
    },
  ]
  return (
    <>
      <WrappedContextMenu {...menu} actions={actions.filter((action) => action !== false)} />
      {toChat.sheet}
    </>
  )
}
