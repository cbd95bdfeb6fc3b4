import { useExercisePicker } from '#/features/workoutPanel/useExercisePicker'
import { useLocalize } from '#/localization/LocalizationContext'
import type { UnitActions } from '#/state/generator/unitEdits'

/** The two ways of adding to a unit, for rows and for menus. */
export function useExerciseAdding({ addExercise }: UnitActions) {
  const { t } = useLocalize()
  const picker = useExercisePicker()
  const way = (title: string, superset: boolean) => ({
    title,
    onPress: () => picker.add((exercises) => addExercise(exercises, superset), superset),
  })
  return [way(t('exercise.add_exercise'), false), way(t('workout.add_superset'), true)]
}
