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
  /** Metric, notes and last results come from it in any case. */
  log: LoggedRow | undefined
  /** Whether the number of the sets and their aims don't. */
  isPlain: boolean
}

export function pickExercises(
  { exercises, history, autofillSetsEnabled }: PickedExercises,
  { successors }: WorkoutContext,
): PickedExercise[] {
  return getExercisesWithPrevious(exercises, history, successors).map(({ exercise, log }) => ({
    exercise,
    log,
    isPlain: !autofillSetsEnabled,
  }))
}

const setCountOf = ({ log, isPlain }: PickedExercise) => (!isPlain && log?.row.sets.length) || 1

export function longestLog(picks: readonly PickedExercise[]): number {
  return Math.max(...picks.map(setCountOf))
}

export function createPlainRows(newId: () => string, picks: readonly PickedExercise[]) {
  return picks.map((pick) => {
    const createSet = recreateSet(newId, pick.log?.row, pick.isPlain)
    return rowFor(newId, pick, range(setCountOf(pick)).map(createSet))
  })
}

/** Members of a superset have equally many sets. Only the goals of the last one name a rest. */
export function createSupersetRows(
  newId: () => string,
  picks: readonly PickedExercise[],
  setCount: number,
) {
  return picks.map((pick, index) => {
    const createSet = recreateSet(newId, pick.log?.row, pick.isPlain)
    const sets = range(Math.max(setCount, 1)).map((position) => {
      const set = createSet(position)
      const timer = index === picks.length - 1 ? set.timer : null
      return { ...set, goal: { ...set.goal, timer } }
    })
    return rowFor(newId, pick, sets)
  })
}

function rowFor(
  newId: () => string,
  { exercise, log }: PickedExercise,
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
  return { ...row, goalDateTime: log?.workout.startedAt ?? null, sets }
}
