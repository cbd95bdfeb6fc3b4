/*
 * Shows one day of a plan: a header section with the start button, then a card for each exercise.
 * The route holds the plan and the day's position, and findDay turns them into the day to draw.
 * The header's arrows write a new position into the same route, so the screen moves to a
 * neighbouring day without adding a screen to the stack. What the start button says depends on the
 * day's place in the plan's active session.
 */
import { useLayoutEffect } from 'react'
import { StyleSheet } from 'react-native'
import type { WorkoutProgramDto } from '#/api'
import { useIsCoachView } from '#/auth/coachView'
import { ExerciseDetailsCard } from '#/features/workoutLog/preview/ExerciseDetailsCard'
import { WorkoutDetailsHeaderSection } from '#/features/workoutLog/preview/WorkoutDetailsHeaderSection'
import { useLocalize } from '#/localization/LocalizationContext'
import { getLocalizedValue } from '#/localization/localized'
import type { ScreenProps } from '#/navigation/params/all'
import { type ButtonProps, Header, ScreenScrollView, Spacing, Text } from '#/ui'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import type { DayIndexes, PlanDayPosition } from '#/workout/plans/planDays'
import { findDay, getNextWorkout, getPreviousWorkout } from '#/workout/plans/planDays'
import { activeSessionSelector, usePlanSessionStore } from '#/workout/plans/planSessionStore'
import { getBlockTitle, getWeekTitle, getWorkoutName } from '#/workout/plans/planTexts'
import { dayStart } from './dayStart'
import { WorkoutPlanActions } from './planActions'
import { useFigureGender } from './useFigureGender'

export default function WorkoutPlanDayDetailsScreen(props: ScreenProps<'WorkoutPlanDayDetails'>) {
  const { navigation, route } = props
  const { program } = route.params
  const day = findDay(program, route.params)
  const exercises = useExerciseStore((state) => state.exercises)
  const gender = useFigureGender(program)
  const startButton = useStartButton(program, day)

  // Title and arrows belong to the day, so they are set again when the position changes. A layout
  // effect does this before the paint.
  useLayoutEffect(() => {
    if (!day) return
    const previous = getPreviousWorkout({ ...day, blocks: program.blocks })
    const next = getNextWorkout({ ...day, blocks: program.blocks })
    // setParams merges into the current parameters, so program stays in the route while the three
    // indexes change.
    const show = ({ blockIndex, weekIndex, dayIndex }: DayIndexes) =>
      navigation.setParams({ blockIndex, weekIndex, dayIndex })
    navigation.setOptions({
      title: numberedName(day),
      // At either end of the plan the neighbour is missing, which disables its arrow.
      headerRight: () => (
        <Header.UpDown
          upDisabled={!previous?.workout}
          downDisabled={!next?.workout}
          onUpPress={() => previous && show(previous)}
          onDownPress={() => next && show(next)}
        />
      ),
    })
  }, [navigation, program, day])

  // Has to stand below the hooks, since React needs them to run in the same order on every render.
  if (!day) return null
  // The key changes with the day, so the scroll view mounts afresh and the next day begins at the
  // top.
  return (
    <ScreenScrollView key={day.daySequence} contentContainerStyle={styles.content}>
      <WorkoutDetailsHeaderSection
        exercises={day.workout.exercises}
        gender={gender}
        buttonOptions={startButton}
        renderTitle={() => <DayTitle plan={program} day={day} />}
      />
      {day.workout.exercises.map((row) => (
        <ExerciseDetailsCard
          key={`${row.sequence}_${row.exerciseId}`}
          exercise={exercises[row.exerciseId]}
          workoutExercise={row}
          loadIndicator={program.loadIndicator}
        />
      ))}
    </ScreenScrollView>
  )
}

/**
 * Hands over the sequence alone, without the workout's own name, which DayTitle puts in front
 * itself.
 */
const numberedName = ({ daySequence }: PlanDayPosition) => getWorkoutName({ sequence: daySequence })

function DayTitle({ plan, day }: { plan: WorkoutProgramDto; day: PlanDayPosition }) {
  // A workout without a name drops out of the last line through filter, which leaves the numbered
  // name with no dash.
  const lines = [
    getBlockTitle({ sequence: day.blockSequence }),
    getWeekTitle(day.week),
    [day.workout.name, numberedName(day)].filter(Boolean).join(' - '),
  ]
  return (
    <>
      <Text variant="headline">{getLocalizedValue(plan.name)}</Text>
      {lines.map((line) => (
        <Text key={line} variant="subhead" color="inactive">
          {line}
        </Text>
      ))}
    </>
  )
}

/**
 * Gives no button in the coach view, for a missing day or for a day that dayStart rules out.
 */
function useStartButton(
  workoutPlan: WorkoutProgramDto,
  day?: PlanDayPosition,
): ButtonProps | undefined {
  const { t } = useLocalize()
  const isCoachView = useIsCoachView()
  const activeSession = usePlanSessionStore(activeSessionSelector(workoutPlan))
  // The next day gives 'next'. For another day, no active session gives 'planFromHere'; with a
  // session, a day not done yet gives 'outOfTurn' and a done one undefined.
  const start = day && dayStart(workoutPlan, day, activeSession)
  if (!start || isCoachView) return undefined
  const titles = {
    next: t('workout.start_next_workout'),
    planFromHere: t('workout_plans.start_plan_at_this_workout'),
    outOfTurn: t('workout.start_workout'),
  }
  return {
    title: titles[start],
    color: 'green',
    onPress: () =>
      WorkoutPlanActions.startWorkoutPlanWorkout({
        workoutPlan,
        activeSession,
        nextWorkoutDay: day,
      }),
  }
}

const styles = StyleSheet.create({ content: { paddingTop: Spacing.Horizontal } })
