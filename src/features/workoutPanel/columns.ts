import { useMemo } from 'react'
import type { SetUnit } from '#/api'
import { useWorkoutConfigContext } from '#/features/keyboard/WorkoutConfigContext'
import { useWorkoutFlag } from '#/state/preferences/workoutFlags'
import { useWorkoutContext } from '#/workout/WorkoutStoreContext'

export type Columns = ReturnType<typeof useColumns>

/** What the title line and the set rows of an exercise show, and where the keyboard finds it. */
export function useColumns(units: readonly SetUnit[]) {
  const { goalVisible: previous, prevSetTimerVisible: rest } = useWorkoutConfigContext()
  const useWorkout = useWorkoutContext()
  // Asked once for all the cells: whoever listens to the store is called after every key.
  const isEditMode = useWorkout(({ config }) => config.isEditMode)
  const isRoutineMode = useWorkout(({ config }) => config.isRoutineMode)
  const showErrors = useWorkout(({ workoutState }) => workoutState.showErrors)
  const hasReps = units.includes('REPS')
  const intensity = useWorkoutFlag('showRpe') && hasReps && !isRoutineMode
  const tempo = useWorkoutFlag('showTempo') && hasReps
  const metric = useWorkoutFlag('showMetrics')
  const checkbox = !useWorkoutFlag('autoApproveSets')

  return useMemo(() => {
    const values = Number(rest)
    const afterValues = values + units.length
    const inputIndex = { values, intensity: afterValues, tempo: afterValues + Number(intensity) }
    const isWide = units.length === 2 && !hasReps
    const shown = { units, previous, rest, intensity, tempo, metric, checkbox }
    return { ...shown, inputIndex, isWide, isEditMode, isRoutineMode, showErrors }
  }, [
    units,
    hasReps,
    previous,
    rest,
    intensity,
    tempo,
    metric,
    checkbox,
    isEditMode,
    isRoutineMode,
    showErrors,
  ])
}
