/*
 * Shows the sets of one logged exercise as a table, with the notes under it. The table itself
 * knows nothing of exercises: useColumns decides which columns there are, and each column brings
 * its title, its width and a function that draws its cell for a given set. Header and rows walk
 * the same array, which keeps them aligned. Units, intensity scale and calculations come from
 * hooks and are used inside the cell functions.
 */
import { memo, type ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { ExerciseDto, WorkoutExerciseDto, WorkoutSetDto } from '#/api'
import { setColumnTitle } from '#/features/sets/setColumnTitle'
import { useLocalize } from '#/localization/LocalizationContext'
import { isIOS } from '#/platform/flags'
import { useIntensityScale } from '#/state/preferences/workoutFlags'
import { Divider, Tag, Text } from '#/ui'
import type { ThemedTextProps } from '#/ui/text/Text'
import { displayDurationSeconds } from '#/workout/arithmetic/durations'
import { isVolumeOrRepMaxType } from '#/workout/arithmetic/exerciseUnits'
import { intensityScaleUtils } from '#/workout/arithmetic/intensityScales'
import { getUnitsHeaderText } from '#/workout/arithmetic/unitTexts'
import { useUnits } from '#/workout/arithmetic/useUnits'
import { getSetSequence } from '#/workout/validation/setLabels'
import { useWeighedCalculator } from '../routePupil'
import { SetDetailsRow } from './SetDetailsRow'

interface Props {
  exercise: ExerciseDto | undefined
  workoutExercise: WorkoutExerciseDto
  /** Where a frame already says that it is a superset. */
  hideSupersetPrefix?: boolean
  style?: StyleProp<ViewStyle>
}

interface Column {
  /**
   * Doubles as the React key in the header and in each row, so two columns of one table must not
   * share a title.
   */
  title: string
  /** Its share of the width. */
  flex: number
  /**
   * Called once for each set while the table renders. It is a plain function and not a component,
   * so it must not call hooks.
   */
  cell(set: WorkoutSetDto): ReactNode
}

/** The sets of a logged exercise as a table, and its notes. */
export const SetDetailsComponent = memo(function SetDetailsComponent(props: Props) {
  const { workoutExercise: row, style } = props
  const columns = useColumns(props)
  // No columns means that the exercise is unknown. The notes go unshown then too, since they sit
  // below this return.
  if (columns.length === 0) return null
  return (
    <View style={style}>
      <View role="table">
        <View role="row" accessible={isIOS} style={styles.row}>
          {columns.map(({ title, flex }) => (
            <View key={title} role="columnheader" style={[styles.cell, { flex }]}>
              <Text
                variant="caption2"
                color="inactive"
                numberOfLines={1}
                allowFontScaling={false}
                style={styles.title}
              >
                {title}
              </Text>
            </View>
          ))}
        </View>
        <Divider spacing={2} />
        {row.sets.map((set) => (
          <View key={set.sequence} role="row" accessible={isIOS} style={styles.row}>
            {columns.map(({ title, flex, cell }) => (
              <View key={title} role="cell" style={[styles.cell, { flex }]}>
                {cell(set)}
              </View>
            ))}
          </View>
        ))}
      </View>
      {row.notes ? (
        <View>
          <Divider spacing={6} />
          <Text variant="footnote" size={14} color="inactive" style={styles.notes}>
            {row.notes}
          </Text>
        </View>
      ) : null}
    </View>
  )
})

function useColumns({ exercise, workoutExercise: row, hideSupersetPrefix }: Props): Column[] {
  const { t } = useLocalize()
  const { printRepMax } = useUnits()
  const { calculateRepMax, calculateVolume } = useWeighedCalculator()
  const scale = useIntensityScale()
  // Stays below the hooks, which have to run in the same order on every render, even while the
  // exercise is still missing.
  if (!exercise) return []

  // The small "@" figure after a set's values, in the scale the user has chosen. A missing or zero
  // rpe shows nothing, and neither does a conversion that ends in null. A converted value of 0 is
  // still drawn, as it is compared with null and not tested for truth.
  function effort({ rpe }: WorkoutSetDto) {
    const value = scale === 'RPE' ? rpe : intensityScaleUtils.getRIRFromRPE(rpe)
    if (!rpe || value === null) return null
    return (
      <Text variant="caption1" color="inactive" tabular>
        @{value}
      </Text>
    )
  }

  // Columns for any kind of exercise. Their flex adds up to 5.9, so the figures with a flex of 3
  // take about half of the width; with the three further columns the sum is 10.8 and their share
  // falls to about 28%.
  const always: Column[] = [
    {
      title: setColumnTitle(t),
      flex: 1.4,
      cell: (set) => (
        <Figure>
          {row.isSuperset && !hideSupersetPrefix && (
            <Text variant="footnote" color="secondary" weight="500">
              {'S '}
            </Text>
          )}
          {getSetSequence(set, row)}
        </Figure>
      ),
    },
    {
      title: getUnitsHeaderText({ units: row.units, weightType: exercise.weightType }),
      flex: 3,
      cell: (set) => (
        <>
          <SetDetailsRow set={set} units={row.units} />
          {effort(set)}
        </>
      ),
    },
    {
      title: t('exercise.next_rest_time').toUpperCase(),
      flex: 1.5,
      // A rest of 0 reads as "-", just like one that was not recorded.
      cell: ({ timer }) => <Figure>{timer ? displayDurationSeconds(timer) : '-'}</Figure>,
    },
  ]
  // Tempo, 1RM and volume are left out for exercises to which volume and rep max do not apply.
  if (!isVolumeOrRepMaxType(exercise)) return always

  return [
    ...always,
    {
      title: t('workout_set.tempo_column').toUpperCase(),
      flex: 1.6,
      cell: (set) => <Figure>{set.tempo || '-'}</Figure>,
    },
    {
      title: '1RM',
      flex: 1.5,
      // A best set gets the tag and the others a plain figure. If the calculation yields NaN for a
      // best set, the tag says "PR" in place of a number, so the record still shows.
      cell(set) {
        const repMax = calculateRepMax(set, exercise)
        const value = printRepMax(repMax)
        if (!set.isRepMaxBest) return <Figure>{value}</Figure>
        return <Tag.OneRepMax value={Number.isNaN(repMax) ? 'PR' : value} />
      },
    },
    {
      title: t('exercise.vol').toUpperCase(),
      flex: 1.8,
      // Spreading false adds no props, so an ordinary set keeps the muted look of Figure.
      cell: (set) => (
        <Figure {...(set.isVolumeBest && { color: 'secondary', weight: '700' })}>
          {printRepMax(calculateVolume(set, exercise))}
        </Figure>
      ),
    },
  ]
}

/**
 * The props come after the defaults, which lets a caller replace colour or variant, as the volume
 * column does.
 */
const Figure = (props: ThemedTextProps) => (
  <Text variant="footnote" color="inactive" tabular {...props} />
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 3 },
  cell: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 3,
  },
  // "KG x REPS" runs as the figures under it do, in Arabic too.
  title: { writingDirection: 'ltr' },
  notes: { marginHorizontal: 8 },
})
