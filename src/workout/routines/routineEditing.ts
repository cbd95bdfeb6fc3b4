import type { RoutineDto, RoutineSetDto } from '#/api'
import { routineTargets } from '../creation/routineTargets'
import { createRoutineFromWorkout } from '../creation/toRoutine'
import { isUnchanged, markLoaded } from '../state/loadedCopies'
import { useNewRoutineStore, type WorkoutStore } from '../state/stores'

interface Origin {
  routine: RoutineDto
  /**
   * The stored sets behind the editor's, by key. A cell holds one number where the routine may hold
   * a range, such as 8 to 12 repetitions.
   */
  sets: Map<string, RoutineSetDto | undefined>
}

const origins = new WeakMap<WorkoutStore, Origin>()

/** Throws if an exercise of the routine is not on the device. */
export function loadIntoEditor(editor: WorkoutStore, routine: RoutineDto) {
  editor.dispatch({ type: '@workout/LOAD_ROUTINE', payload: routine })
  const keys = setKeys(editor).flat()
  const sets = routine.exercises.flatMap(({ sets }) => sets)
  markLoaded(editor)
  origins.set(editor, { routine, sets: new Map(keys.map((key, place) => [key, sets[place]])) })
}

/** Whether the new routine holds what was neither saved nor discarded. An untouched copy is not worth a question. */
export function isRoutineBegun() {
  const { exercises, name, notes } = useNewRoutineStore.getState().workout
  return Boolean(exercises.length || name || notes) && !isUnchanged(useNewRoutineStore)
}

/** The routine as the editor has loaded it. */
export const loadedRoutine = (editor: WorkoutStore) => origins.get(editor)!.routine

/** What the editor shows, with the repetitions and rests that nobody changed as they were stored. */
export function routineInEditor(editor: WorkoutStore): RoutineDto {
  const { workout } = editor.getState()
  const routine = createRoutineFromWorkout(workout, workout)
  const stored = setKeys(editor).map((keys) =>
    keys.map((key) => origins.get(editor)?.sets.get(key)),
  )
  return {
    ...routine,
    exercises: routine.exercises.map((row, rowPlace) => ({
      ...row,
      sets: row.sets.map((set, place) => withUnchanged(set, stored[rowPlace]?.[place])),
    })),
  }
}

function withUnchanged(set: RoutineSetDto, stored?: RoutineSetDto): RoutineSetDto {
  if (!stored) return set
  const [now, before] = [routineTargets(set), routineTargets(stored)]
  const { reps, minReps, maxReps, timer, minRestTimeMs, maxRestTimeMs } = stored
  return {
    ...set,
    ...(now.reps === before.reps && { reps, minReps, maxReps }),
    ...(now.timer === before.timer && { timer, minRestTimeMs, maxRestTimeMs }),
  }
}

const setKeys = (editor: WorkoutStore) =>
  editor.getState().workout.exercises.map(({ sets }) => sets.map(({ key }) => key))
