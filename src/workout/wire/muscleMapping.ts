/*
 * Translates between the muscle picker, which lists muscles by group, and the flat lists and
 * objects of the API. Both ways out share one reading of the picker.
 */
import type { CreateExerciseMuscle, ExerciseDto } from '#/api'
import { type BodyPartSelection, BodyPartSelections } from '../muscles/muscleGroups'

type Involvements = ExerciseDto['exerciseMuscles']

/**
 * Null means not chosen and is left out, while an involvement of 0 is kept.
 */
export function mapMuscleSelectionToCommand(
  selections: readonly BodyPartSelection[],
): CreateExerciseMuscle[] {
  return selections.flatMap(({ musclesSelection }) =>
    musclesSelection.flatMap(({ muscle, involvement }) =>
      involvement === null ? [] : { muscle, involvement },
    ),
  )
}

export function mapMuscleSelectionToDictionary(
  selections: readonly BodyPartSelection[],
): Involvements {
  return Object.fromEntries(
    mapMuscleSelectionToCommand(selections).map(({ muscle, involvement }) => [muscle, involvement]),
  )
}

/**
 * Starts from the full list of groups, so muscles without a value appear with null, and a muscle
 * that the list lacks is dropped.
 */
export function mapMuscleInvolvementDtoToSelection(
  involvements: Involvements,
): BodyPartSelection[] {
  return BodyPartSelections.map(({ muscleGroup, musclesSelection }) => ({
    muscleGroup,
    musclesSelection: musclesSelection.map(({ muscle }) => ({
      muscle,
      involvement: involvements[muscle] ?? null,
    })),
  }))
}
