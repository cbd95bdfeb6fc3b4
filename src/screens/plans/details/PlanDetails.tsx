/*
 * Stacks the parts of a plan's page, from the start header and past sessions down to the
 * description and the blocks with their days. The plan comes in as a prop, the active session from
 * the session store. The last entry of that session that still has a day number goes to
 * findCurrentWorkout, whose result tells the block list where the user is. A tap on a day opens
 * its screen with the plan itself and the day's three indexes as parameters.
 */
import { StyleSheet } from 'react-native'
import type { WorkoutProgramDto } from '#/api'
import { useIsCoachView } from '#/auth/coachView'
import { DescriptionWithVisualization } from '#/features/plans/DescriptionWithVisualization'
import { WorkoutPlanBlockInfo } from '#/features/plans/WorkoutPlanBlockInfo'
import { useLocalize } from '#/localization/LocalizationContext'
import { labelled } from '#/localization/labelled'
import { useStackNavigation } from '#/navigation/useStackNavigation'
import { icons, Spacer, Spacing, Text } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { findCurrentWorkout } from '#/workout/plans/planDays'
import { activeSessionSelector, usePlanSessionStore } from '#/workout/plans/planSessionStore'
import { requiresIntensity } from '#/workout/plans/planUtils'
import { useFigureGender } from '../useFigureGender'
import { PlanSessionHistory } from './PlanSessionHistory'
import { PupilStatusCard } from './PupilStatusCard'
import { StartWorkoutHeader } from './StartWorkoutHeader'

/** All that stands under a plan's name. In the coach view the user's own training is left out. */
export function PlanDetails({ plan }: { plan: WorkoutProgramDto }) {
  const { t, moment } = useLocalize()
  const navigation = useStackNavigation()
  // Also withholds currentSession from the block list, so a coach doesn't see their own position
  // in the plan.
  const isCoachView = useIsCoachView()
  // Undefined while the plan has no active session; lastDone is then undefined as well.
  const activeSession = usePlanSessionStore(activeSessionSelector(plan))
  const gender = useFigureGender(plan)
  // A day that was done and then taken out of the plan has no number any more.
  const lastDone = activeSession?.workoutProgramDaySessions.findLast(({ dayNumber }) => dayNumber)
  // With entries numbered 1, 2 and then one without a number, lastDone is the entry of day 2.
  // Taking simply the last entry would give findCurrentWorkout no number to go by.
  return (
    <>
      {!isCoachView && <StartWorkoutHeader workoutPlan={plan} activeSession={activeSession} />}
      {!isCoachView && <PlanSessionHistory workoutPlan={plan} />}
      {plan.assignments?.map((assignment) => (
        <PupilStatusCard key={assignment.id} programAssignment={assignment} workoutPlan={plan} />
      ))}
      {requiresIntensity(plan) && (
        <Row.Group variant="secondary">
          <Row.Button
            hideArrow
            icon={icons.info}
            title={t('workout_plans.requires_intensity_info.title')}
            onPress={() =>
              navigation.navigate('InfoModal', t('workout_plans.requires_intensity_info'))
            }
          />
        </Row.Group>
      )}
      <Spacer x={2} />
      <DescriptionWithVisualization program={plan} gender={gender} />
      <WorkoutPlanBlockInfo
        program={plan}
        currentSession={isCoachView ? undefined : findCurrentWorkout(plan, lastDone)}
        onWorkoutPress={(blockIndex, weekIndex, dayIndex) =>
          navigation.navigate('WorkoutPlanDayDetails', {
            program: plan,
            blockIndex,
            weekIndex,
            dayIndex,
          })
        }
      />
      {!plan.isFeatured && (
        <Text variant="footnote" color="inactive" style={styles.footer}>
          {labelled(t('common.created_at'), moment(plan.createdAt).format('LL'))}
        </Text>
      )}
    </>
  )
}

const styles = StyleSheet.create({ footer: { textAlign: 'center', padding: Spacing.Large } })
