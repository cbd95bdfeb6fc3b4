import { create } from 'zustand'

/** Set by the workout keyboard, for the bars at the bottom edge that make room for it. */
export const useWorkoutKeyboardShown = create<boolean>(() => false)
