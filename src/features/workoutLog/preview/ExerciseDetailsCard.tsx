/*
 * Shows what a template asks for in one exercise: a heading that opens the exercise, then a line
 * for each set with its repetitions, intensity, weight, rest and tempo, and the notes last. The
 * texts come from shared helpers; this component decides which of them appear and how they are
 * joined. Unlike a logged row, a set here holds goals, such as a range of repetitions.
 */
import { StyleSheet, View } from 'react-native'
import type { ExerciseDto, ProgramLoadIndicator, WorkoutProgramSetDto } from '#/api'
import { ExercisePicture } from '#/features/exercises/ExercisePicture'
import { ExerciseStyledContainer } from '#/features/sets/ExerciseStyledContainer'
import { toPhrase } from '#/localization/sentence'
import { useStackNavigation } from '#/navigation/useStackNavigation'
import { Text } from '#/ui'
import { OpacityTouchable } from '#/ui/buttons/OpacityTouchable'
import { useUnits } from '#/workout/arithmetic/useUnits'
import { getExerciseName } from '#/workout/exercises/names'
import { displayIntensityValue } from '#/workout/plans/planTexts'
import { getSetSequence } from '#/workout/validation/setLabels'
import { printReps, printRest } from './goalTexts'
import { TargetChip } from './TargetChip'

/**
 * Just the fields the card reads, so rows of a routine and of a plan day both fit if they have
 * this shape.
 */
interface TemplateRow {
  isSuperset: boolean
  supersetStarts?: boolean | null
  notes?: string | null
  sets: readonly WorkoutProgramSetDto[]
}

interface Props {
  exercise: ExerciseDto | undefined
  workoutExercise: TemplateRow
  /** How a plan's intensity goals are read. */
  loadIndicator?: ProgramLoadIndicator | null
}

/** What a routine or a plan day asks of one exercise, set by set. */
export function ExerciseDetailsCard({ exercise, workoutExercise: row, loadIndicator }: Props) {
  const navigation = useStackNavigation()
  const { printUnits } = useUnits()
  // An exercise that is not known hides the whole card, its sets and notes included. The hooks
  // stand above this return so that they run on every render.
  if (!exercise) return null
  const showExercise = () =>
    navigation.navigate('Modal', { screen: 'ExerciseDetails', params: { id: exercise.id } })

  // In the goal line a weight of 0 or none is left out. Otherwise the sign depends on the
  // intensity before it: with a goalPercent of 80 the weight is added with "+", and without a
  // number it follows the repetitions after "×". The typeof check lets a goalPercent of 0 count as
  // a number too.
  return (
    <ExerciseStyledContainer
      variant="rounded"
      hideDivider
      isSuperset={row.isSuperset}
      supersetStarts={row.supersetStarts}
      style={[styles.card, row.isSuperset && styles.inSuperset]}
    >
      <OpacityTouchable onPress={showExercise} style={styles.heading}>
        <ExercisePicture exercise={exercise} size={40} />
        <Text weight="600" style={styles.name}>
          {getExerciseName(exercise)}
        </Text>
      </OpacityTouchable>
      {row.sets.map((set) => (
        <View key={set.sequence} style={styles.set}>
          <Text variant="subhead" color="inactive" tabular style={styles.label}>
            {getSetSequence(set, row)}.
          </Text>
          <View style={styles.goals}>
            <Text variant="subhead" tabular>
              {toPhrase(
                printReps(set.minReps, set.maxReps, exercise),
                displayIntensityValue(loadIndicator, set.goalPercent),
              )}
              {set.additionalWeight
                ? ` ${typeof set.goalPercent === 'number' ? '+' : '×'} ${printUnits(set.additionalWeight, true, 1)}`
                : ''}
            </Text>
            <TargetChip isRest text={printRest(set)} />
            {set.tempo ? (
              <Text variant="footnote" color="inactive" tabular>
                {set.tempo}
              </Text>
            ) : null}
          </View>
        </View>
      ))}
      {row.notes ? (
        <Text variant="footnote" size={14} color="inactive">
          {row.notes}
        </Text>
      ) : null}
    </ExerciseStyledContainer>
  )
}

/**
 * as const keeps 'row' and 'center' as literal types; widened to string, they would not fit the
 * style types once spread below.
 */
const line = { flexDirection: 'row', alignItems: 'center' } as const

/**
 * inSuperset comes after card in the style array, so its top padding of 2 replaces the 10 there.
 * The fixed width of label makes the goals of all sets start at the same place.
 */
const styles = StyleSheet.create({
  card: { padding: 10, gap: 6 },
  inSuperset: { paddingTop: 2 },
  heading: { ...line, gap: 10, minHeight: 44 },
  name: { flex: 1 },
  set: { flexDirection: 'row', gap: 10 },
  label: { width: 40, textAlign: 'center' },
  goals: { ...line, flex: 1, flexWrap: 'wrap', columnGap: 8, rowGap: 2 },
})
