/*
 * Shows the user's progress in a plan and one way onward: back into the running workout, or a
 * split button that starts one. The main part of that button starts from `activeSession`, while
 * its arrow opens the sheet of days through a ref. The sheet stays mounted in each case, so the
 * ref has something to open.
 */
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import type { WorkoutProgramDto, WorkoutProgramSessionDtoV2 } from '#/api'
import { WorkoutPlanProgress } from '#/features/plans/WorkoutPlanProgress'
import { useLocalize } from '#/localization/LocalizationContext'
import { Navigation } from '#/navigation/navigationService'
import { Button, Spacing } from '#/ui'
import type { SheetHandle } from '#/ui/components/sheets/BottomSheet'
import { planDays } from '#/workout/plans/planDays'
import { useWorkoutStore } from '#/workout/state/stores'
import { WorkoutPlanActions } from '../planActions'
import { PlanSessionListSheet } from './PlanSessionListSheet'
import { SplitButton } from './SplitButton'

interface Props {
  workoutPlan: WorkoutProgramDto
  activeSession?: WorkoutProgramSessionDtoV2
}

/** The user's own progress, and the way into the next workout or back into the running one. */
export function StartWorkoutHeader({ workoutPlan, activeSession }: Props) {
  const { t } = useLocalize()
  const sheet = useRef<SheetHandle>(null)
  // A workout counts only if it is in progress and belongs to this plan. While one of another plan
  // runs, the start button is still shown.
  const isRunning = useWorkoutStore(
    ({ inProgress, workout }) => inProgress && workout.workoutPlanId === workoutPlan.id,
  )
  // The two buttons exclude each other. A plan without days that isn't running gets neither, since
  // there would be nothing to start.
  return (
    <View style={styles.header}>
      <WorkoutPlanProgress variant="header" item={workoutPlan} activeSession={activeSession} />
      {isRunning && (
        <Button
          color="secondary"
          title={t('workout.return_to_current_workout')}
          onPress={() => Navigation.navigate('NewWorkout', { autoFocus: 'true' })}
        />
      )}
      {!isRunning && planDays(workoutPlan).length > 0 && (
        <SplitButton
          color={activeSession ? 'green' : 'primary'}
          title={activeSession ? t('workout.start_next_workout') : t('workout.start_workout_plan')}
          onPress={() => WorkoutPlanActions.startWorkoutPlanWorkout({ workoutPlan, activeSession })}
          onRightPress={() => sheet.current?.open()}
        />
      )}
      <PlanSessionListSheet ref={sheet} workoutPlan={workoutPlan} activeSession={activeSession} />
    </View>
  )
}

const styles = StyleSheet.create({
  header: { gap: 12, paddingTop: 12, paddingHorizontal: Spacing.Horizontal },
})
