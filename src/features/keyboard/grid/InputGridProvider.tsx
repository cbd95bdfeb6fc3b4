/*
 * Creates one input grid for each provider and hands it down through a context.
 */
import { createContext, type PropsWithChildren, useContext, useState } from 'react'
import { createInputGrid, type InputGrid } from './inputGrid'

const WorkoutInputRefsContext = createContext<InputGrid | null>(null)

/** Stands around a list of cells and its keyboard. */
export function WorkoutKeyboardInputRefsProvider({ children }: PropsWithChildren) {
  // The function is passed, not called, so React makes the grid once and keeps it through later
  // drawings.
  const [grid] = useState(createInputGrid)
  return <WorkoutInputRefsContext value={grid}>{children}</WorkoutInputRefsContext>
}

export function useWorkoutKeyboard(): InputGrid {
  const grid = useContext(WorkoutInputRefsContext)
  if (!grid) throw new Error('useInputRefs must be within WorkoutInputRefsContext')
  return grid
}
