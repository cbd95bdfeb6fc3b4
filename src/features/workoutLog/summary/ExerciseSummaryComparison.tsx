/*
 * Lays the exercises of a workout beside their earlier counterparts, set by set, with the change
 * in volume for each set and each exercise. The outer component has getWorkoutComparison pair the
 * exercises and hands each pair to a card, which pairs the sets through ofSameKind. Both levels
 * take their volume functions from the same hook, so the differences of the sets and those of the
 * exercises rest on the same body weight.
 */
import { View } from 'react-native'
import type { WorkoutDto } from '#/api'
import { ExercisePicture } from '#/features/exercises/ExercisePicture'
import { useLocalize } from '#/localization/LocalizationContext'
import { labelled } from '#/localization/labelled'
import { timeAgo } from '#/localization/timeAgo'
import { createStyleSheet, Divider, Radius, Tag, Text, useStyles } from '#/ui'
import { useUnits } from '#/workout/arithmetic/useUnits'
import { ofSameKind } from '#/workout/creation/setAims'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { getExerciseName } from '#/workout/exercises/names'
import { useRoutineStore } from '#/workout/routines/routineStore'
import {
  type ExerciseComparison,
  type findParentWorkout,
  getWorkoutComparison,
} from '#/workout/validation/logComparison'
import { getSetSequence } from '#/workout/validation/setLabels'
import { SetDetailsRow } from '../details/SetDetailsRow'
import { useWeighedCalculator } from '../routePupil'
import { Section } from '../Section'
import { UpDownValueWithArrow } from './UpDownValueWithArrow'

interface Props {
  curr: WorkoutDto
  /**
   * Undefined for a workout outside the user's own history, as WorkoutSummary passes it. The line
   * with the time of the previous training is then left out.
   */
  prev: ReturnType<typeof findParentWorkout>
}

/** Every set beside the one that stood in its place last time. */
export function ExerciseSummaryComparison({ curr, prev }: Props) {
  const { t } = useLocalize()
  const exercises = useExerciseStore((store) => store.exercises)
  // The routine's present name goes before the one stored with the workout, which serves only when
  // the routine is not found.
  const routineName = useRoutineStore(
    ({ routines }) => routines.find(({ id }) => id === curr.routineId)?.name,
  )
  const { calcWorkoutExerciseVolume } = useWeighedCalculator()
  const comparisons = getWorkoutComparison(curr, prev, exercises, calcWorkoutExerciseVolume)
  return (
    <Section title={t('common.details')}>
      <View>
        <Text variant="subhead" weight="700">
          {routineName ?? curr.name}
        </Text>
        {prev && (
          <Text variant="subhead" color="inactive">
            {labelled(t('workout.prev_training'), timeAgo(prev.startedAt))}
          </Text>
        )}
      </View>
      {comparisons.map((comparison) => (
        <ComparedExercise
          key={comparison.currEx.sequence}
          {...comparison}
          isOfOther={comparison.prevEx?.startedAt !== prev?.startedAt}
        />
      ))}
    </Section>
  )
}

/**
 * The card of one exercise. Its earlier sets may come from another workout than the one dated
 * under the title, and isOfOther then makes the heading show their own age. The flag is also true
 * when there is a previous workout but no earlier sets, so the heading checks prevEx as well.
 */
function ComparedExercise(comparison: ExerciseComparison & { isOfOther: boolean }) {
  const { exercise, currEx, prevEx, currExVolume, valueDiff, isOfOther } = comparison
  const { t, locale } = useLocalize()
  const styles = useStyles(themed)
  const { printUnits } = useUnits()
  const { calculateVolume } = useWeighedCalculator()
  // A comparison without a known exercise gets no card. The check has to follow the hooks, because
  // the exercise may turn up on a later render.
  if (!exercise) return null
  return (
    <View testID="compared-exercise" style={styles.card}>
      <View style={[styles.line, styles.heading]}>
        <ExercisePicture exercise={exercise} size={28} />
        <Text variant="callout" weight="700" style={styles.values}>
          {getExerciseName(exercise)}
        </Text>
        {isOfOther && prevEx?.startedAt && (
          <Text variant="footnote" color="inactive">
            {timeAgo(prevEx.startedAt)}
          </Text>
        )}
      </View>
      {currEx.sets.map((set, index) => {
        // The counterpart is found by its place within `same`, not by the row's index. A place
        // past the end gives undefined: with two earlier sets, place 2 has nothing before it, and
        // the middle column stays empty.
        const { place, same } = ofSameKind(currEx.sets, index, prevEx?.sets ?? [])
        const before = same[place]
        // Undefined without a counterpart, which the arrow component turns into 0 and does not
        // draw. A volume of 500 after one of 400 gives 100, a gain.
        const gain = before && calculateVolume(set, exercise) - calculateVolume(before, exercise)
        return (
          <View key={set.sequence}>
            <View style={styles.line}>
              <Text variant="footnote" color="inactive" tabular style={styles.label}>
                {getSetSequence(set, currEx)}
              </Text>
              <View style={styles.values}>
                {before && prevEx && (
                  <SetDetailsRow set={before} units={prevEx.units} fontStyle={styles.previous} />
                )}
              </View>
              <View style={styles.values}>
                <SetDetailsRow set={set} units={currEx.units} fontStyle={styles.current} />
              </View>
              <View style={styles.difference}>
                <UpDownValueWithArrow value={gain} />
              </View>
              <View style={styles.record}>{set.isRepMaxBest && <Tag.OneRepMax value="PR" />}</View>
            </View>
            <Divider />
          </View>
        )
      })}
      <View style={styles.line}>
        <Text variant="subhead" color="inactive" style={[styles.values, styles.underLabel]}>
          {labelled(t('exercise.volume'))}
        </Text>
        <Text variant="subhead" color="inactive" weight="600" tabular style={styles.values}>
          {printUnits(currExVolume, true, 2, locale)}
        </Text>
        <View style={styles.difference}>
          <UpDownValueWithArrow value={valueDiff} weight="600" />
        </View>
        <View style={styles.record} />
      </View>
    </View>
  )
}

/**
 * Shared by the label column and by the margin in the bottom row that makes up for it. If the two
 * differed, the total volume would no longer stand under the current sets.
 */
const LABEL_WIDTH = 25

/**
 * The three columns with flex 2 share the remaining width equally. The record column keeps its 24
 * points even when empty, so the differences line up in rows with and without a record.
 */
const themed = createStyleSheet((colors) => ({
  card: {
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: Radius.Large,
    backgroundColor: colors.Gray(6),
  },
  line: { flexDirection: 'row', alignItems: 'center', minHeight: 32 },
  heading: { gap: 8, paddingVertical: 8 },
  label: { width: LABEL_WIDTH },
  underLabel: { marginEnd: LABEL_WIDTH },
  values: { flex: 2 },
  difference: { flex: 2 },
  record: { width: 24, flexDirection: 'row', justifyContent: 'flex-end' },
  previous: { fontSize: 15, color: colors.Inactive },
  current: { fontSize: 15, color: colors.Font },
}))
