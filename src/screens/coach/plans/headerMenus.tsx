/*
 * Holds the header menus for the coach's plans and the view setting behind them. ViewMenu writes
 * the setting and the list of plans reads it, both through useIsListView, so they meet in one
 * stored flag and need no props between them. AddMenu starts a plan or a folder.
 */
import { newFolderAction } from '#/features/folders/folderActions'
import { useLocalize } from '#/localization/LocalizationContext'
import { useStackNavigation } from '#/navigation/useStackNavigation'
import { MMKVKeys } from '#/services/storage/settings'
import { useStoredFlag } from '#/services/storage/useStored'
import { useCoachProgramFolders } from '#/state/coach/programFolderStore'
import { useWorkoutPlanApiStore } from '#/state/plans/planStore'
import { type ContextMenuAction, Header, WrappedContextMenu } from '#/ui'

export function useIsListView() {
  // The default applies only to undefined, so the list is shown until something is stored, and a
  // stored false still means cards.
  const [isList = true, setList] = useStoredFlag(MMKVKeys.COACH_PLANS.IS_ACCORDION_VIEW)
  return [isList, setList] as const
}

/**
 * Selects a boolean instead of the plans, so a component using it renders again when the first
 * plan comes or the last one goes, not on each change to a plan.
 */
export const useHasPlans = () =>
  useWorkoutPlanApiStore(({ myWorkoutPlans }) => myWorkoutPlans.length > 0)

export function AddMenu() {
  const { t } = useLocalize()
  const navigation = useStackNavigation()
  const actions: ContextMenuAction[] = [
    {
      title: t('workout_plans.create_new_plan'),
      systemIcon: 'plus.rectangle',
      // Passes no folderId, unlike the same action in a folder's own menu.
      onPress: () => navigation.navigate('NewWorkoutPlan'),
    },
    newFolderAction(useCoachProgramFolders.getState()),
  ]
  return (
    <WrappedContextMenu {...Header.menu()} actions={actions}>
      <Header.AddIcon />
    </WrappedContextMenu>
  )
}

/** Absent while there is no plan to show either way. */
export function ViewMenu({ direction }: { direction?: 'left' }) {
  const { t } = useLocalize()
  const [isList, setList] = useIsListView()
  if (!useHasPlans()) return null

  const title = t('common.button.switch_view')
  const actions: ContextMenuAction[] = [
    {
      title: t('common.button.list'),
      systemIcon: 'rectangle.grid.1x2',
      selected: isList,
      onPress: () => setList(true),
    },
    {
      title: t('common.button.cards'),
      systemIcon: 'square.grid.3x1.below.line.grid.1x2',
      selected: !isList,
      onPress: () => setList(false),
    },
  ]
  return (
    <WrappedContextMenu {...Header.menu(direction)} actions={[{ title, actions }]}>
      <Header.Icon name="list-outline" aria-label={title} direction={direction} />
    </WrappedContextMenu>
  )
}
