/*
 * Builds the panel's actions from the workout store and config, and keeps the same object until
 * either of them changes.
 */
import { useMemo } from 'react'
import { useWorkoutConfigContext } from '#/features/keyboard/WorkoutConfigContext'
import { useWorkoutContext } from '#/workout/WorkoutStoreContext'
import { createPanelActions } from './panelActions'

export function usePanelActions() {
  const store = useWorkoutContext()
  const config = useWorkoutConfigContext()
  return useMemo(() => createPanelActions(store, config), [store, config])
}
