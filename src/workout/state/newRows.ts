import type { ExerciseDto, WorkoutDto } from '#/api'
import { range } from '#/utils/lists'
import { getDefaultMetricForExercise } from '../arithmetic/metrics'
import { getExercisesWithPrevious, type LoggedRow } from '../creation/loggedRows'
import { recreateSet } from '../creation/recreateSet'
import { createRow } from './building'
import type { WorkoutContext } from './context'
import type { WorkoutExerciseState, WorkoutSetState } from './types'

export interface PickedExercises {
  exercises: readonly ExerciseDto[]
  /** Newest first. */
  history: readonly WorkoutDto[]
  /** Whether the new sets are those of each exercise's last log. */
  autofillSetsEnabled: boolean
}

interface PickedExercise {
  exercise: ExerciseDto
  /** Metric and notes come from the last log in any case. */
  log: LoggedRow | undefined
  /** The same log, if the sets come from it as well. */
  filled: LoggedRow | undefined
}

export function pickExercises(
  { exercises, history, autofillSetsEnabled }: PickedExercises,
  { successors }: WorkoutContext,
): PickedExercise[] {
  return getExercisesWithPrevious(exercises, history, successors).map(({ exercise, log }) => ({
    exercise,
    log,
    filled: autofillSetsEnabled ? log : undefined,
  }))
}

export function longestLog(picks: readonly PickedExercise[]): number {
  return Math.max(...picks.map(({ filled }) => filled?.row.sets.length ?? 0))
}

export function createPlainRows(newId: () => string, picks: readonly PickedExercise[]) {
  return picks.map((pick) => {
    const previous = pick.filled?.row.sets ?? []
    const createSet = recreateSet(newId, pick.filled?.row, pick.exercise)
    return rowFor(
      newId,
      pick,
      previous.length ? previous.map(createSet) : [createSet(undefined, 0)],
    )
  })
}

/** Members of a superset have equally many sets. Only the goals of the last one name a rest. */
export function createSupersetRows(
  newId: () => string,
  picks: readonly PickedExercise[],
  setCount: number,
) {
  return picks.map((pick, index) => {
    const createSet = recreateSet(newId, pick.filled?.row, pick.exercise)
    const sets = range(Math.max(setCount, 1)).map((position) => {
      const previous = pick.filled?.row.sets[position]
      const timer = index === picks.length - 1 ? previous?.timer : null
      const set = createSet(previous, position)
      return { ...set, goal: { ...set.goal, timer } }
    })
    return rowFor(newId, pick, sets)
  })
}

function rowFor(
  newId: () => string,
  { exercise, log, filled }: PickedExercise,
  sets: WorkoutSetState[],
): WorkoutExerciseState {
  const row = createRow(newId, {
    exerciseId: exercise.id,
    metric: log?.row.metric ?? getDefaultMetricForExercise(exercise),
    units: exercise.units,
    isSuperset: false,
    sequence: 0,
    notes: log?.row.notes,
  })
  return { ...row, goalDateTime: filled?.workout.startedAt ?? null, sets }
}
