import { useCallback, useState } from 'react'
import type { ExerciseDto } from '#/api'
import type { ExerciseListParams } from '#/navigation/params/exercises'
import { useStackNavigation } from '#/navigation/useStackNavigation'
import { systemKeyboard } from '#/platform/systemKeyboard'
import { HapticFeedback } from '#/services/haptics'
import { toggled } from '#/utils/lists'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'

/** What presses do in the list. Its rows always get the same callbacks, so a tap redraws one row. */
export function useChoice(params: ExerciseListParams) {
  const navigation = useStackNavigation()
  const [selectedIds, setSelectedIds] = useState(params.selectedIds ?? [])
  const { exercises, oldMapping } = useExerciseStore()
  // A refresh or a merge may have taken a selected exercise away.
  const selected = selectedIds.flatMap((id) => (oldMapping[id] ? [] : (exercises[id] ?? [])))

  const closeWith = useCallback(
    (handOver: () => void) => {
      // The second half of a double tap finds the list gone.
      if (!navigation.isFocused()) return
      navigation.goBack()
      handOver()
    },
    [navigation],
  )

  const choose = useCallback(
    (exercise: ExerciseDto) => {
      if (params.multiselect) {
        systemKeyboard.dismiss()
        HapticFeedback.TriggerIos('impactLight')
        setSelectedIds((ids) => toggled(ids, exercise.id))
      } else if (params.onSelect) closeWith(() => params.onSelect?.(exercise))
      else navigation.navigate('ExerciseDetails', { id: exercise.id })
    },
    [params, navigation, closeWith],
  )

  const showDetails = useCallback(
    (exercise: ExerciseDto) =>
      navigation.push('ExerciseDetails', {
        id: exercise.id,
        pupilId: params.pupilId,
        onAdd: () => choose(exercise),
      }),
    [params, navigation, choose],
  )

  return {
    selectedIds,
    selected,
    /** A superset that has lost a member since it was chosen is handed over all the same. */
    isReady: selected.length > 0 && (!params.superset || selectedIds.length > 1),
    choose,
    showDetails: params.onSelect && !params.disableDetails ? showDetails : undefined,
    create(exerciseName: string) {
      const onCreate = (exercise: ExerciseDto) => params.onSelect && choose(exercise)
      navigation.push('Modal', { screen: 'NewExercise', params: { exerciseName, onCreate } })
    },
    submit: () => closeWith(() => params.multiselect && params.onSelect?.(selected)),
  }
}
