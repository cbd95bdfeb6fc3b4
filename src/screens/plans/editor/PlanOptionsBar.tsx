/*
 * Puts an options menu at the bottom of the plan editor: clearing the draft and, for
 * administrators, switching between two forms of the plan's details. The switch is a stored flag
 * that `WorkoutPlanForm` reads under the same key.
 */
import { useRole } from '#/auth/authStore'
import { useLocalize } from '#/localization/LocalizationContext'
import { confirmDestructive } from '#/services/feedback/actionSheet'
import { MMKVKeys } from '#/services/storage/settings'
import { useStoredFlag } from '#/services/storage/useStored'
import { allDays, allWeeks } from '#/state/plans/draft/places'
import { type ContextMenuAction, icons, WrappedContextMenu } from '#/ui'
import { BottomTab } from '#/ui/components/pieces/BottomTab'
import { useWorkoutProgramContextStore } from './editorStore'

export function PlanOptionsBar() {
  const { t } = useLocalize()
  const { isAdmin } = useRole()
  const [isAdminView, setAdminView] = useStoredFlag(MMKVKeys.PLANS.ADMIN_VIEW)
  const { getState } = useWorkoutProgramContextStore()

  // Asks only if there is something to lose. One week without days is cleared at once, but one
  // week with a day, or two empty weeks, brings the question. The draft is read at the press, so
  // the counts are current.
  function askToClear() {
    const { workoutPlan, clear } = getState()
    if (allWeeks(workoutPlan).length <= 1 && allDays(workoutPlan).length === 0) return clear()
    confirmDestructive({
      title: t('workout_blocks.reset_plan_title'),
      button: t('common.button.clear'),
      onConfirm: clear,
    })
  }

  const view: ContextMenuAction = {
    title: isAdminView ? 'User view' : 'Administrator view',
    systemIcon: 'person',
    // The form checks the role as well, so a flag left on has no effect for a user who is not an
    // administrator.
    onPress: () => setAdminView(!isAdminView),
  }
  const clear: ContextMenuAction = {
    title: t('common.button.clear'),
    systemIcon: 'xmark.circle',
    destructive: true,
    onPress: askToClear,
  }
  return (
    <BottomTab>
      <WrappedContextMenu dropdownMenuMode actions={isAdmin ? [view, clear] : [clear]}>
        <BottomTab.Icon {...icons.optionsCircle} aria-label={t('common.more_options')} />
      </WrappedContextMenu>
    </BottomTab>
  )
}
