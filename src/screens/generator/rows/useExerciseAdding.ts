import type { ExerciseDto } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { useStackNavigation } from '#/navigation/useStackNavigation'
import type { UnitActions } from '#/state/generator/unitEdits'

/** The two ways of adding to a unit, for rows and for menus. */
export function useExerciseAdding({ addExercise }: UnitActions) {
  const { t } = useLocalize()
  const navigation = useStackNavigation()
  const way = (title: string, superset: boolean) => {
    const onSelect = (exercises: ExerciseDto[]) => addExercise(exercises, superset)
    const params = { multiselect: true, superset, onSelect } as const
    return {
      title,
      onPress: () => navigation.navigate('Modal', { screen: 'ExerciseList', params }),
    }
  }
  return [way(t('exercise.add_exercise'), false), way(t('workout.add_superset'), true)]
}
