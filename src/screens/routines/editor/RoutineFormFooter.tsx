/*
 * Puts a discard button below the routine form. It acts on whichever store WorkoutStoreContext
 * provides, so it serves new and edited routines alike. A press asks for confirmation before the
 * store is reset and the screen left.
 */
import { WorkoutPanelFooter } from '#/features/workoutPanel/WorkoutPanelFooter'
import { useLocalize } from '#/localization/LocalizationContext'
import { confirmDestructive } from '#/services/feedback/actionSheet'
import { icons } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { useLeave } from '#/ui/components/screens/useLeave'
import { useWorkoutContext } from '#/workout/WorkoutStoreContext'

export function RoutineFormFooter() {
  const { t } = useLocalize()
  const { dispatch } = useWorkoutContext()
  const { leave } = useLeave()

  // Reset before leaving, so that a check for unsaved changes on the way out reads the store after
  // the reset, not the edits just given up.
  function discard() {
    dispatch({ type: '@workout/RESET' })
    leave()
  }

  function askToDiscard() {
    confirmDestructive({
      title: t('alerts.discard_routine_description'),
      button: t('common.button.discard'),
      onConfirm: discard,
    })
  }

  return (
    <WorkoutPanelFooter>
      <Row.Group variant="danger">
        <Row.Button title={t('common.button.discard')} icon={icons.trash} onPress={askToDiscard} />
      </Row.Group>
    </WorkoutPanelFooter>
  )
}
