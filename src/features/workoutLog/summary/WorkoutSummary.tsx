/*
 * Composes the summary of a workout from the header, the records, the muscle figure and the
 * comparison. Its own task is to find the earlier workout that the comparison needs, which it
 * takes from the history store. The other parts are given the workout itself and read what else
 * they need from their own hooks.
 */
import { useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Gender, WorkoutDto } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { useTheme } from '#/ui'
import { bodyOnPage } from '#/visualization/onLight'
import { FullVisualization } from '#/visualization/Visualization'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { useWorkoutLogStore } from '#/workout/history/historyStore'
import { findParentWorkout } from '#/workout/validation/logComparison'
import { useLiftersWeight } from '../routePupil'
import { Section } from '../Section'
import { ExerciseSummaryComparison } from './ExerciseSummaryComparison'
import { RecordsCard } from './RecordsCard'
import { WorkoutSummaryHeader } from './WorkoutSummaryHeader'

interface Props {
  workout: WorkoutDto
  gender?: Gender | null
}

/** What a workout has brought: totals, records, muscles, and how it compares with last time. */
export function WorkoutSummary({ workout, gender }: Props) {
  const { t } = useLocalize()
  const { colors } = useTheme()
  const bodyWeight = useLiftersWeight()
  const history = useWorkoutLogStore((store) => store.history)
  const successors = useExerciseStore((store) => store.oldMapping)
  // Somebody else's workout has no last time among the user's own.
  const isOwn = history.some(({ id }) => id === workout.id)
  // The search gets the whole history, so it is repeated only when one of these four values
  // changes. For somebody else's workout it is skipped, and the comparison gets undefined.
  const parent = useMemo(
    () => (isOwn ? findParentWorkout(workout, history, successors) : undefined),
    [isOwn, workout, history, successors],
  )
  return (
    <View>
      <WorkoutSummaryHeader curr={workout} />
      <RecordsCard workout={workout} />
      <Section title={t('visualization.header')}>
        <FullVisualization
          involvement={workout.workoutExercises}
          gender={gender}
          bodyWeight={bodyWeight}
          height={340}
          style={bodyOnPage(colors)}
          containerStyle={styles.figures}
        />
      </Section>
      <ExerciseSummaryComparison curr={workout} prev={parent} />
    </View>
  )
}

const styles = StyleSheet.create({ figures: { justifyContent: 'space-evenly', marginTop: 0 } })
