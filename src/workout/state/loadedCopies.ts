import type { RoutineDto, WorkoutDto } from '#/api'
import { loadAllExercises } from '../creation/knownRows'
import type { WorkoutStore } from './stores'
import type { CurrentWorkout } from './types'

/** Workouts and routines as their editors have loaded or saved them. */
const loadedCopies = new WeakMap<WorkoutStore, CurrentWorkout>()

export const markLoaded = (editor: WorkoutStore) =>
  void loadedCopies.set(editor, editor.getState().workout)

/** An erased text is as good as none. */
const contentOf = (workout: CurrentWorkout | undefined) =>
  JSON.stringify(workout, (_, value) => value || undefined)

/** What was typed and taken back is no change. */
export function isUnchanged(editor: WorkoutStore): boolean {
  const { workout } = editor.getState()
  const loaded = loadedCopies.get(editor)
  return loaded === workout || contentOf(loaded) === contentOf(workout)
}

/** Loads a newer copy, unless something was changed in the one that the editor holds. */
export async function followCopy(
  editor: WorkoutStore,
  newest: RoutineDto | WorkoutDto,
  isInFront: () => boolean,
  load: () => void,
) {
  const { workout } = editor.getState()
  const isNews = workout.id === newest.id && workout.syncedAt !== newest.syncedAt
  if (!isNews || !isUnchanged(editor)) return
  const rows = 'exercises' in newest ? newest.exercises : newest.workoutExercises
  if (!(await loadAllExercises(rows)) || editor.getState().workout !== workout) return
  // A screen above, such as the choice of another exercise, knows the rows by their places.
  const keepsPlaces = workout.exercises.every(
    ({ exerciseId }, place) => rows[place]?.exerciseId === exerciseId,
  )
  if (!keepsPlaces && !isInFront()) return
  load()
  markLoaded(editor)
}
