/*
 * Draws one day of a plan: its name, a line for each exercise and, if there is a session, a mark
 * for done or open. Each exercise line looks up its own entry in the library and adds up its sets
 * into one total. That total is read as milliseconds for a timed exercise and as repetitions for
 * the others.
 */
import { StyleSheet, View } from 'react-native'
import type {
  WorkoutProgramDayDto,
  WorkoutProgramExerciseDto,
  WorkoutProgramSessionDtoV2,
} from '#/api'
import { ExerciseStyledContainer } from '#/features/sets/ExerciseStyledContainer'
import { useLocalize } from '#/localization/LocalizationContext'
import { Icon, ScreenDivider, Spacing, Text, useTheme } from '#/ui'
import { sum } from '#/utils/lists'
import { isTimeExercise } from '#/workout/arithmetic/exerciseUnits'
import { millisToMMSS } from '#/workout/arithmetic/timeMask'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { getExerciseName } from '#/workout/exercises/names'
import { getWorkoutName } from '#/workout/plans/planTexts'
import { dayMark, isDayDone } from './dayMark'

interface Props {
  workout: WorkoutProgramDayDto
  /** With it the day is marked as done or open. */
  session?: WorkoutProgramSessionDtoV2
}

export function WorkoutPlanDayInfo({ workout, session }: Props) {
  const { t } = useLocalize()
  const { colors } = useTheme()
  // Also asked without a session, but the answer is then not shown, since the icon below needs
  // one.
  const isDone = isDayDone(workout, session)
  // Gives the icon a spoken name, as a screen reader cannot tell a done day by its look. On an
  // open day `false` is spread instead, which adds no props.
  const doneLabel = { role: 'img', 'aria-label': t('common.button.done') } as const
  return (
    <>
      <View style={styles.day}>
        <View style={styles.texts}>
          <Text variant="headline">{getWorkoutName(workout)}</Text>
          <View>
            {workout.exercises.map((row) => (
              <ExerciseSummary key={row.sequence} row={row} />
            ))}
          </View>
        </View>
        {session && <Icon {...dayMark(isDone, colors)} {...(isDone && doneLabel)} size={30} />}
      </View>
      <ScreenDivider />
    </>
  )
}

/**
 * A component of its own, so that each line can call the store's hook for its exercise; a hook may
 * not be called inside the loop above.
 */
function ExerciseSummary({ row }: { row: WorkoutProgramExerciseDto }) {
  const { t } = useLocalize()
  // May be undefined when the library has no such exercise. The row itself then tells whether it
  // is timed.
  const exercise = useExerciseStore((state) => state.exercises[row.exerciseId])
  // A set counts with its lower bound, or with the upper one if the lower is 0 or missing. Three
  // sets of 8 to 12 make 24, not 36.
  const total = sum(row.sets, ({ minReps, maxReps }) => minReps || maxReps)
  // Chooses the plural form of the word, while `minutesText` writes the number. Three sets of
  // 45,000 ms make 135,000, which is 2 whole minutes. A single one makes 0 here, but is written as
  // 0:45.
  const minutes = Math.floor(total / 60_000)
  const count = row.sets.length
  return (
    <ExerciseStyledContainer
      hideDivider
      isSuperset={row.isSuperset}
      supersetStarts={row.supersetStarts}
      style={[styles.exercise, row.isSuperset && styles.inSuperset]}
    >
      <Text variant="subhead">{getExerciseName(exercise)}</Text>
      <Text variant="footnote" color="inactive">
        {isTimeExercise(exercise ?? row)
          ? t('workout_blocks.number_minutes_in_number_series', {
              minutesCount: minutesText(total),
              minutes: t('units.time.minutes', { count: minutes }),
              count,
            })
          : t('workout_blocks.number_reps_in_number_series', {
              reps: t('intl.counted.reps', { count: total }),
              count,
            })}
      </Text>
    </ExerciseStyledContainer>
  )
}

/** A short hold, such as 0:45, is more than no minutes. */
const minutesText = (millis: number) =>
  millis < 60_000 ? millisToMMSS(millis, '0:00') : Math.floor(millis / 60_000)

const styles = StyleSheet.create({
  day: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.Base,
    paddingVertical: 12,
    paddingHorizontal: Spacing.Horizontal,
  },
  texts: { flex: 1, gap: 4 },
  exercise: { paddingVertical: 3, backgroundColor: 'transparent' },
  inSuperset: { paddingHorizontal: Spacing.Base },
})
