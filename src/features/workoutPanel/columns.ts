import { useMemo } from 'react'
import { useWindowDimensions } from 'react-native'
import { useShallow } from 'zustand/shallow'
import type { SetUnit } from '#/api'
import { useWorkoutConfigContext } from '#/features/keyboard/WorkoutConfigContext'
import { useWorkoutFlag } from '#/state/preferences/workoutFlags'
import { useWorkoutContext } from '#/workout/WorkoutStoreContext'

export type Columns = ReturnType<typeof useColumns>
export type StoreModes = ReturnType<typeof useStoreModes>

/** Asked once for all the cells: whoever listens to the store is called after every key. */
export function useStoreModes() {
  return useWorkoutContext()(
    useShallow(({ config: { isEditMode, isRoutineMode }, workoutState: { showErrors } }) => ({
      isEditMode,
      isRoutineMode,
      showErrors,
    })),
  )
}

/** What the title line and the set rows of an exercise show, and where the keyboard finds it. */
export function useColumns(units: readonly SetUnit[], { isRoutineMode }: StoreModes) {
  const { goalVisible, prevSetTimerVisible } = useWorkoutConfigContext()
  // In a page that is zoomed in, the results come first.
  const { width } = useWindowDimensions()
  const previous = goalVisible && width >= 300
  const rest = prevSetTimerVisible && width >= 180
  const hasReps = units.includes('REPS')
  const intensity = useWorkoutFlag('showRpe') && hasReps && !isRoutineMode && width >= 215
  const tempo = useWorkoutFlag('showTempo') && hasReps
  const metric = useWorkoutFlag('showMetrics') && width >= 260
  const checkbox = !useWorkoutFlag('autoApproveSets')

  return useMemo(() => {
    const values = Number(rest)
    const afterValues = values + units.length
    const inputIndex = { values, intensity: afterValues, tempo: afterValues + Number(intensity) }
    const isWide = units.length === 2 && !hasReps
    return { units, previous, rest, intensity, tempo, metric, checkbox, inputIndex, isWide }
  }, [units, hasReps, previous, rest, intensity, tempo, metric, checkbox])
}
