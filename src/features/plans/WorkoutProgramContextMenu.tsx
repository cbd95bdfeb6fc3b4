/*
 * Builds the menu of a plan from what the user may do with it and where the menu stands. Owners
 * can edit, delete and change the photo, and in the coach's view also move the plan to a folder;
 * cloning does not depend on ownership. The work is done by shared actions, while this code adds
 * the navigation that must follow on the details screen.
 */
import { useRoute } from '@react-navigation/native'
import type { PropsWithChildren } from 'react'
import type { WorkoutProgramDto } from '#/api'
import { useIsCoachView } from '#/auth/coachView'
import { useShareToChat } from '#/features/share/useShareToChat'
import { useLocalize } from '#/localization/LocalizationContext'
import { useStackNavigation } from '#/navigation/useStackNavigation'
import { isIOS } from '#/platform/flags'
import { useCoachProgramFolders } from '#/state/coach/programFolderStore'
import { canEditWorkoutProgram, isPlanFromCoach } from '#/state/plans/ownership'
import { type ContextMenuAction, WrappedContextMenu } from '#/ui'
import { WorkoutActions } from '#/workout/actions'
import {
  askToDeletePlan,
  clonePlan,
  movePlan,
  pickPlanPhoto,
  removePlanPhoto,
} from './planMenuActions'

interface Props extends PropsWithChildren {
  item: WorkoutProgramDto
  /** One tap opens it, as a header's button needs. */
  dropdownMenuMode?: boolean
}

/** What can be done with a plan. One that a coach has assigned has no menu. */
export function WorkoutProgramContextMenu({ item, ...menu }: Props) {
  const { t } = useLocalize()
  const navigation = useStackNavigation()
  // On this screen the plan itself is open, so cloning and deleting also have to move the user on.
  // In a list they leave the screen as it is.
  const isOnDetails = useRoute().name === 'WorkoutPlanDetails'
  const isCoachView = useIsCoachView()
  // Called on every render, as a hook must be, though the action is used only for an own plan in
  // the coach's view.
  const folderAction = useFolderAction(item)
  const send = useShareToChat({ type: 'WorkoutProgram', id: item.id })
  const isOwn = canEditWorkoutProgram(item)

  async function clone() {
    const created = await clonePlan(item)
    // Nothing opens if no clone was made. `replace` puts the copy in the original's place, so
    // going back leads to the screen before it and not to the original.
    if (created && isOnDetails) navigation.replace('WorkoutPlanDetails', { id: created.id })
  }

  // An entry that does not apply is `false` and is filtered out before the menu sees it. An own
  // plan without a photo, outside the coach's view, has no entries for folders or for removing the
  // photo.
  const actions: (ContextMenuAction | false)[] = [
    isOwn && {
      title: t('common.button.edit'),
      systemIcon: 'pencil',
      onPress: () => WorkoutActions.editWorkoutProgram(item),
    },
    { title: t('common.button.clone'), systemIcon: 'doc.on.doc', onPress: clone },
    isOwn && {
      title: t(item.image ? 'photo.change_photo' : 'photo.add_photo'),
      systemIcon: 'photo',
      onPress: () => pickPlanPhoto(item),
    },
    isOwn && isCoachView && folderAction,
    isOwn &&
      Boolean(item.image) && {
        title: t('photo.remove_photo'),
        systemIcon: 'trash',
        onPress: () => removePlanPhoto(item),
      },
    send.action,
    isOwn && {
      title: t('common.button.delete'),
      systemIcon: 'trash',
      destructive: true,
      // Going back is handed over and not called here, so that the question can come first.
      // Elsewhere there is no screen of the deleted plan to leave.
      onPress: () => askToDeletePlan(item, isOnDetails ? navigation.goBack : undefined),
    },
  ]

  // The sheet for sharing stands beside the menu, so it does not depend on the menu being open.
  return (
    <>
      <WrappedContextMenu
        {...menu}
        disabled={isPlanFromCoach(item)}
        actions={actions.filter((action) => action !== false)}
      />
      {send.sheet}
    </>
  )
}

/** On iOS the folders stand in a submenu, elsewhere on a screen. */
function useFolderAction(plan: WorkoutProgramDto): ContextMenuAction {
  const { t } = useLocalize()
  const navigation = useStackNavigation()
  const folders = useCoachProgramFolders((state) => state.folders)
  // A plan outside all folders matches no id, so no folder is then marked as selected.
  const current = plan.workoutProgramFolderId
  const entry = { title: t('folder.move_to_folder'), systemIcon: 'folder' } as const
  if (isIOS) {
    // The plan's present folder is ticked and also disabled, so a plan cannot be moved to where it
    // already is.
    const actions = folders.map(({ id, name }) => ({
      title: name,
      selected: id === current,
      disabled: id === current,
      onPress: () => movePlan(plan, id),
    }))
    return { ...entry, actions }
  }
  const onPress = () =>
    navigation.navigate('SelectPlanFolder', {
      selectedFolderId: current,
      // The screen may answer without a folder, and the plan then stays where it is.
      onSelect: (folder) => folder && movePlan(plan, folder.id),
    })
  return { ...entry, onPress }
}
