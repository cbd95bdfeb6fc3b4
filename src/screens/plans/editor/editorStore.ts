import { useNavigation } from '@react-navigation/native'
import { createContext, use, useEffect, useState } from 'react'
import type { PlanEditorStore, WorkoutProgramEditorState } from '#/state/plans/draft/draftStores'
import { all } from '#/utils/subscriptions'

/** The draft that the forms of a screen work on. */
export const WorkoutProgramStoreContext = createContext<PlanEditorStore | null>(null)

export function useWorkoutProgramContextStore() {
  const store = use(WorkoutProgramStoreContext)
  if (!store) throw new Error('useWorkoutProgramContext must be within WorkoutProgramStoreContext')
  return store
}

export function useWorkoutProgramStore<Value>(select: (state: WorkoutProgramEditorState) => Value) {
  return useWorkoutProgramContextStore()(select)
}

/**
 * The whole draft, for a screen that others are opened over. While it is covered it keeps what it
 * showed, so that a key in the day editor does not redraw the plan beneath.
 */
export function useDraftInFront() {
  const store = useWorkoutProgramContextStore()
  const navigation = useNavigation()
  const [, setSeen] = useState<unknown>()
  useEffect(() => {
    const follow = () => navigation.isFocused() && setSeen(store.getState().workoutPlan)
    return all(store.subscribe(follow), navigation.addListener('focus', follow))
  }, [store, navigation])
  return store.getState().workoutPlan
}
