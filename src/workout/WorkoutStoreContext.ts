import { createContext, useContext } from 'react'
import type { WorkoutStore } from './state/stores'

/** Hands one of the four workout stores to the screens below. */
export const WorkoutStoreContext = createContext<WorkoutStore | null>(null)

export function useWorkoutContext(): WorkoutStore {
  const store = useContext(WorkoutStoreContext)
  if (!store) throw new Error('useWorkoutContext must be within WorkoutStoreContext')
  return store
}
