import type { RoutineDto, WorkoutDto } from '#/api'
import { loadAllExercises } from '../creation/knownRows'
import { useEditWorkoutStore, type WorkoutStore } from './stores'
import type { CurrentWorkout } from './types'

/** Workouts and routines as their editors loaded them, by id. */
const loadedCopies = new Map<string | null, CurrentWorkout>()

export const markLoaded = (workout: CurrentWorkout) => void loadedCopies.set(workout.id, workout)

/** An erased text is as good as none. */
const contentOf = (workout: CurrentWorkout | undefined) =>
  JSON.stringify(workout, (_, value) => value || undefined)

/** What was typed and taken back is no change. */
export function isUnchanged(workout: CurrentWorkout): boolean {
  const loaded = loadedCopies.get(workout.id)
  return loaded === workout || contentOf(loaded) === contentOf(workout)
}

/** An editor below may go on with the same workout: from what was saved in this one. */
export function goOnFrom(saved: WorkoutDto) {
  useEditWorkoutStore.setState(({ workout }) => ({ workout: { ...workout, base: saved } }))
  markLoaded(useEditWorkoutStore.getState().workout)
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
  if (!isNews || !isUnchanged(workout)) return
  const rows = 'exercises' in newest ? newest.exercises : newest.workoutExercises
  if (!(await loadAllExercises(rows)) || editor.getState().workout !== workout) return
  // A screen above, such as the choice of another exercise, knows the rows by their places.
  const keepsPlaces = workout.exercises.every(
    ({ exerciseId }, place) => rows[place]?.exerciseId === exerciseId,
  )
  if (!keepsPlaces && !isInFront()) return
  load()
  markLoaded(editor.getState().workout)
}
