import type { WorkoutDto } from '#/api'
import { withoutIncompleteSets } from '../validation/incompleteSets'
import { workoutInitState } from './initialState'
import { markLoaded } from './loadedCopies'
import { createWorkoutStore, type WorkoutStore } from './stores'

/** The editors of workouts that are on the screen or covered, the lowest first. */
export const openEditors: WorkoutStore[] = []

export const createWorkoutEditor = () => createWorkoutStore(workoutInitState)

/**
 * From an exercise's history a workout can be edited over its own editor. The upper one then goes on
 * with the corrections of the lower one.
 */
export function editorOf(workout: WorkoutDto): WorkoutStore {
  const open = openEditors.find((editor) => editor.getState().workout.id === workout.id)
  if (open) return open
  const editor = createWorkoutEditor()
  editor.dispatch({ type: '@workout/LOAD_WORKOUT_DTO', workout })
  markLoaded(editor)
  return editor
}

/** An editor that stays open after saving goes on from the saved copy. */
export function goOnFrom(saved: WorkoutDto) {
  const editor = openEditors.find((editor) => editor.getState().workout.id === saved.id)
  if (!editor) return
  const workout = { ...withoutIncompleteSets(editor.getState().workout), base: saved }
  editor.dispatch({ type: '@workout/SET_WORKOUT', workout })
  markLoaded(editor)
}
