/*
 * Puts the finish button below the running workout and, if the route asks for it, moves the
 * keyboard to the first set that is still open. The button follows the store through a hook, while
 * the focus step reads the store when its timer fires and so sees the sets as they are by then.
 */
import { useRoute } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { keyboardCommands } from '#/features/keyboard/bus'
import { WorkoutPanelFooter } from '#/features/workoutPanel/WorkoutPanelFooter'
import { useLocalize } from '#/localization/LocalizationContext'
import type { ScreenProps } from '#/navigation/params/all'
import { icons } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { WorkoutActions } from '#/workout/actions'
import { inWorkOrder } from '#/workout/rows/workOrder'
import { useWorkoutStore } from '#/workout/state/stores'
import { getIndexInvalidSet, isSetReadyToComplete } from '#/workout/validation/readiness'

/** The screen has slid in by then. */
const ARRIVAL = 500

export function NewWorkoutFooter() {
  const { t } = useLocalize()
  const { params } = useRoute<ScreenProps<'NewWorkout'>['route']>()
  // Kept from the first render, so that later route params neither start a second timer nor cancel
  // the one under way.
  const [autoFocus] = useState(params?.autoFocus)
  const hasExercises = useWorkoutStore(({ workout }) => workout.exercises.length > 0)

  useEffect(() => {
    if (!autoFocus) return
    const timer = setTimeout(focusFirstOpenSet, ARRIVAL)
    return () => clearTimeout(timer)
  }, [autoFocus])

  return (
    <WorkoutPanelFooter>
      {hasExercises && (
        <Row.Group>
          <Row.Button
            testID="finish-workout-button"
            title={t('workout.finish_workout')}
            icon={icons.doubleCheckmark}
            variant="secondary"
            isPreferred
            titleStyles={{ fontWeight: '500' }}
            onPress={() => WorkoutActions.finishCurrentWorkout(useWorkoutStore)}
          />
        </Row.Group>
      )}
    </WorkoutPanelFooter>
  )
}

/**
 * Takes the sets in the order of `inWorkOrder`, skips those that are ready to complete and focuses
 * the input that `getIndexInvalidSet` names in the first one left. If no set is open, the focus
 * stays where it is.
 */
function focusFirstOpenSet() {
  const { exercises } = useWorkoutStore.getState().workout
  for (const { exerciseIndex, setIndex } of inWorkOrder(exercises)) {
    const row = exercises[exerciseIndex]
    const set = row?.sets[setIndex]
    if (!set || isSetReadyToComplete(set, row)) continue
    const input = getIndexInvalidSet(set, row)
    return keyboardCommands.focusNextTrackedInput(exerciseIndex, setIndex, input)
  }
}
