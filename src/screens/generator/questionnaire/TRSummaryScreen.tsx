/*
 * Shows a fixed summary and, below it, the first week of a featured plan that is looked up by
 * name. The days and sets come from the plan, the pictures and names from the exercise store, so a
 * row needs both. Each row opens the details of its exercise.
 */
import { StyleSheet, View } from 'react-native'
import type { WorkoutProgramExerciseDto } from '#/api'
import { ExercisePicture } from '#/features/exercises/ExercisePicture'
import { Navigation } from '#/navigation/navigationService'
import { useStackNavigation } from '#/navigation/useStackNavigation'
import { useWorkoutPlanApiStore } from '#/state/plans/planStore'
import { Button, NavigationArrowIcon, ScreenScrollView, Spacing, Text, ThemedTouchable } from '#/ui'
import { useHeader } from '#/ui/components/screens/useHeader'
import { displayDurationSeconds } from '#/workout/arithmetic/durations'
import { isTimeExercise } from '#/workout/arithmetic/exerciseUnits'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { getExerciseName } from '#/workout/exercises/names'
import { getWorkoutName } from '#/workout/plans/planTexts'
import { MARGIN, StepBackIcon } from './TRView'

const facts = {
  Target: 'Getting stronger',
  Level: 'Average',
  'Days per week': '3',
  'Target area': 'Legs',
}

/** A trial for administrators: whatever the answers were, it shows the same week and saves nothing. */
export default function TRSummaryScreen() {
  // The name is an object of texts, and one text equal to this one is enough; a longer name that
  // merely contains it doesn't match. Without such a plan the result is undefined and the page
  // shows no days.
  const plan = useWorkoutPlanApiStore(({ featuredWorkoutPlans }) =>
    featuredWorkoutPlans.find(({ name }) => Object.values(name).includes('Ultimate Beginner')),
  )

  useHeader({
    title: '',
    headerLeft: () => <StepBackIcon />,
    headerRight: () => (
      <Button
        title="Get routine"
        size="medium"
        variant="outline"
        onPress={() => Navigation.navigate('TrenvoScreen')}
        style={styles.headerButton}
      />
    ),
  })

  // The heading and the facts don't depend on the plan. The optional chaining further down covers
  // a plan that is missing, or that has no block or no week.
  return (
    <ScreenScrollView contentContainerStyle={styles.page}>
      <View style={styles.section}>
        <Text role="heading" variant="largeTitle">
          Routine
        </Text>
        <Text variant="footnote" weight="300">
          Your workout routine is ready. A three day split with a focus on legs and getting
          stronger, that we think should be suitable for any fitness level. Feel free to customize
          this routine with your own exercises and workouts too.
        </Text>
      </View>
      <View style={styles.section}>
        {Object.entries(facts).map(([title, value]) => (
          <View key={title} style={styles.row}>
            <Text variant="footnote" weight="300" style={styles.texts}>
              {title}
            </Text>
            <Text variant="footnote" weight="500">
              {value}
            </Text>
          </View>
        ))}
      </View>
      {plan?.blocks[0]?.weeks[0]?.days.map((day) => (
        <View key={day.sequence} style={styles.section}>
          <Text role="heading" aria-level={2} variant="callout">
            {getWorkoutName(day)}
          </Text>
          {day.exercises.map((row) => (
            <PlannedExercise key={row.sequence} {...row} />
          ))}
        </View>
      ))}
    </ScreenScrollView>
  )
}

function PlannedExercise({ exerciseId, sets }: WorkoutProgramExerciseDto) {
  const navigation = useStackNavigation()
  const exercise = useExerciseStore(({ exercises }) => exercises[exerciseId])
  // An exercise that isn't in the store gets no row. The selector above keeps watching, so the row
  // appears once the exercise is there. This return has to stay below the hooks, as React needs
  // them called in the same order at each render.
  if (!exercise) return null
  // The first set stands for all of them: sets of 12, 10 and 8 read "3 sets x 12 reps".
  const most = sets[0]?.maxReps
  // For a timed exercise maxReps is shown as a duration instead of a count. With no sets, or a
  // maximum that is missing or 0, amount is falsy and the text ends after the number of sets.
  const amount = most && (isTimeExercise(exercise) ? displayDurationSeconds(most) : `${most} reps`)
  return (
    <ThemedTouchable
      onPress={() => navigation.navigate('ExerciseDetails', { id: exercise.id })}
      style={styles.row}
    >
      <ExercisePicture exercise={exercise} />
      <View style={styles.texts}>
        <Text variant="callout" weight="500">
          {getExerciseName(exercise)}
        </Text>
        <Text variant="footnote" color="inactive">
          {`${sets.length} sets${amount ? ` x ${amount}` : ''}`}
        </Text>
      </View>
      <NavigationArrowIcon />
    </ThemedTouchable>
  )
}

/**
 * In a row, texts takes the width that the other elements leave, which pushes the arrow or the
 * value to the far edge.
 */
const styles = StyleSheet.create({
  page: { gap: 30, padding: MARGIN },
  section: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1 },
  headerButton: { marginEnd: Spacing.Base },
})
