/*
 * Draws the row of column titles above the sets of an exercise and opens the sheet that belongs to
 * a tapped title. Which titles appear follows from columns, which ExerciseBlock hands to the set
 * rows as well, so both show the same cells in the same order. The name of the tapped column is
 * the only state: it picks a component from columnSheets, which stays until its onClose clears the
 * name.
 */
import dayjs from 'dayjs'
import { memo, useState } from 'react'
import { View } from 'react-native'
import type { ExerciseDto, ExerciseMetric } from '#/api'
import { cellStyles, setRowStyles, weRowStyles } from '#/features/sets/cellStyles'
import { setColumnTitle } from '#/features/sets/setColumnTitle'
import { toHeading } from '#/localization/heading'
import { useLocalize } from '#/localization/LocalizationContext'
import { labelled } from '#/localization/labelled'
import { useIntensityScale } from '#/state/preferences/workoutFlags'
import { useStyles } from '#/ui'
import { getUnitsHeaderText } from '#/workout/arithmetic/unitTexts'
import { useUnits } from '#/workout/arithmetic/useUnits'
import type { Columns } from './columns'
import { type ColumnName, columnSheets } from './sheets/columnSheets'
import { SheetExercise } from './sheets/SheetExercise'
import { WorkoutExerciseHeaderButton as Title } from './WorkoutExerciseHeaderButton'

interface Props {
  exerciseIndex: number
  exerciseDto: ExerciseDto
  metric: ExerciseMetric
  /**
   * In milliseconds, as dayjs reads a number. Null, undefined and 0 all lead to the general title
   * in place of a date.
   */
  goalDateTime: number | null | undefined
  columns: Columns
}

/** After more than a year a day would be taken for the latest of that name. */
function previousDate(time: number) {
  // Seen on 10 May, a time on 3 June of last year gives "3 Jun", while one on 2 April of last year
  // gives "Apr" and the year. The comparison is strict, so a time exactly one year back already
  // shows its year.
  const isRecent = dayjs(time).isAfter(dayjs().subtract(1, 'year'))
  return dayjs(time).format(isRecent ? 'D MMM' : 'MMM YYYY')
}

/** The titles over the set rows of an exercise. */
export const WorkoutExerciseHeader = memo(function WorkoutExerciseHeader(props: Props) {
  const { exerciseIndex, exerciseDto, metric, goalDateTime, columns } = props
  const { t } = useLocalize()
  const { unit } = useUnits()
  const { underlined } = useStyles(setRowStyles)
  const scale = useIntensityScale()
  // Undefined while no sheet is open. One name in place of a flag for each column means that two
  // of these sheets cannot be open at once.
  const [opened, open] = useState<ColumnName>()
  // Stays undefined along with opened, so the markup can test it directly. The capital letter
  // matters: JSX would take a lower-case name for a host element.
  const Sheet = opened && columnSheets[opened]
  // Full unit names for the popover of the results column, where they are joined: A and B read as
  // "A x B". The title itself comes from getUnitsHeaderText.
  const unitNames = columns.units.map((name) => toHeading(t(`enums.set_units.${name}`)))
  const previous = goalDateTime ? previousDate(goalDateTime) : t('workout.header_previous')

  // Its column has room for three letters and the chevron.
  const set = t('workout_set.set').toUpperCase()
  // The length of the translation decides about the chevron: four letters keep it, five drop it
  // and leave the room to the text. Screen readers get the separate workout.rest_time text
  // instead.
  const rest = t('exercise.next_rest_time').toUpperCase()
  // Built once and placed at one of two ends: last in the row when the column is a checkbox, first
  // otherwise. Cells in WorkoutSetRow places its label by the same test, and the two must agree,
  // or the titles stand over the wrong cells.
  const setTitle = (
    <Title styles={cellStyles.setCell} label={set} onPress={() => open('set')}>
      {setColumnTitle(t, 3)}
    </Title>
  )
  return (
    <View style={[weRowStyles.container, underlined]}>
      {!columns.checkbox && setTitle}
      {columns.previous && (
        <Title
          testID="workout-exercise-previous-results"
          styles={cellStyles.goalCell}
          onPress={() => open('previous')}
          popover={{
            title: t('tooltip.workout.previous_results_title'),
            description: t('tooltip.workout.previous_results_description'),
          }}
        >
          {previous.toUpperCase()}
        </Title>
      )}
      {columns.rest && (
        <Title
          testID="workout-exercise-previous-rest-time"
          styles={cellStyles.restCell}
          label={t('workout.rest_time')}
          hideChevron={rest.length > 4}
          isInMenu
          onPress={() => open('rest')}
          popover={{ title: t('workout.rest_time'), description: t('tooltip.workout.rest_time') }}
        >
          {rest}
        </Title>
      )}
      <Title
        testID="workout-exercise-current-results"
        styles={[cellStyles.achievedCell, columns.isWide && cellStyles.twoWideValues]}
        isInMenu
        onPress={() => open('target')}
        popover={{
          title: t('tooltip.workout.current_results_title'),
          description: `${labelled(t('settings.units'), unitNames.join(' x '))}\n\n${t('tooltip.workout.current_results_description')}`,
        }}
      >
        {getUnitsHeaderText({ units: columns.units, weightType: exerciseDto.weightType })}
      </Title>
      {columns.intensity && (
        <Title
          testID="workout-exercise-intensity"
          styles={cellStyles.rpeCell}
          onPress={() => open('intensity')}
          popover={{
            title: scale,
            description: t(scale === 'RPE' ? 'tooltip.workout.rpe' : 'tooltip.workout.rir'),
          }}
        >
          {scale}
        </Title>
      )}
      {columns.tempo && (
        <Title
          testID="workout-exercise-tempo"
          styles={cellStyles.tempoCell}
          hideChevron
          onPress={() => open('tempo')}
          popover={{
            title: t('tooltip.workout.tempo_title'),
            description: t('tooltip.workout.tempo_description'),
          }}
        >
          {t('workout_set.tempo_column').toUpperCase()}
        </Title>
      )}
      {columns.metric && (
        <Title
          testID="workout-exercise-metrics"
          styles={cellStyles.metricCell}
          onPress={() => open('metric')}
          popover={{
            title: t(`enums.exercise_metric_description.${metric}`),
            description: t(`enums.exercise_metric_hint.${metric}`),
          }}
        >
          {/* The title of the weight difference names kilograms. */}
          {t(`enums.exercise_metric.${metric}`)
            .toUpperCase()
            .replace(/\bKG\b/, unit)}
        </Title>
      )}
      {columns.checkbox && setTitle}
      {Sheet && (
        <SheetExercise index={exerciseIndex}>
          <Sheet exerciseDto={exerciseDto} onClose={() => open(undefined)} />
        </SheetExercise>
      )}
    </View>
  )
})
