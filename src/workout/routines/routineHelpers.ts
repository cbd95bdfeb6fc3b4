import type { RoutineDto, RoutineExerciseDto, RoutineSetDto } from '#/api'
import { differInUnits } from '../arithmetic/exerciseUnits'
import { joinResults } from '../arithmetic/joinEdits'
import { routineTargets } from '../creation/routineTargets'
import { numberOf } from '../creation/toRoutine'
import { partnerOf } from '../plans/planComparison'
import { plannedOf } from '../state/building'
import type { CurrentWorkout, WorkoutExerciseState, WorkoutSetState } from '../state/types'
import { isAdded, withoutIncompleteSets } from '../validation/incompleteSets'
import { isSetReadyToComplete } from '../validation/readiness'
import { pairSets } from './pairSets'

/** How a workout differs from the routine that it was started from. */
export interface RoutineDiff {
  addsExercises: number
  removesExercises: number
  /** Sets are counted exercise by exercise, so added and removed ones don't cancel out. */
  addsSets: number
  removesSets: number
  /** Some place of the routine holds another exercise, or none. */
  reorderExercises: boolean
}

interface Rows {
  exercises: readonly { exerciseId: string; sets: readonly unknown[] }[]
}

export const keepsExercises = (diff: RoutineDiff | undefined) =>
  diff?.addsExercises === 0 && diff.removesExercises === 0

function checkoutRoutineDiff(workout: Rows, routine?: Rows | null): RoutineDiff | undefined {
  if (!routine) return undefined
  const diff = { removesExercises: 0, addsSets: 0, removesSets: 0 }
  // An exercise may occur twice: each row of the workout stands for one of the routine at most.
  const unmatched = [...workout.exercises]
  for (const planned of routine.exercises) {
    const done = unmatched.find(({ exerciseId }) => exerciseId === planned.exerciseId)
    if (done) {
      unmatched.splice(unmatched.indexOf(done), 1)
      diff.addsSets += Math.max(0, done.sets.length - planned.sets.length)
      diff.removesSets += Math.max(0, planned.sets.length - done.sets.length)
    } else diff.removesExercises++
  }
  return {
    ...diff,
    addsExercises: unmatched.length,
    reorderExercises: routine.exercises.some(
      ({ exerciseId }, place) => workout.exercises[place]?.exerciseId !== exerciseId,
    ),
  }
}

/** In what the workout departs from its routine on purpose. */
function findChanges(workout: CurrentWorkout, routine?: RoutineDto): RoutineDiff | undefined {
  const planned = routine && (workout.routineAtStart ?? routine)
  return checkoutRoutineDiff(withoutIncompleteSets(workout, planned?.exercises), planned)
}

/**
 * What was done are the targets. All that is as the set has asked for it stays as the routine holds it, and
 * so does a set that was left undone.
 */
function toRoutineSet(set: WorkoutSetState, row: WorkoutExerciseState, own?: RoutineSetDto) {
  const { sequence, type, tempo, timer } = set
  const isDone = isSetReadyToComplete(set, row)
  const reps = numberOf(set.reps)
  const hasOtherRest = !own || routineTargets(own).timer !== timer
  return {
    ...own,
    sequence,
    type,
    tempo,
    ...(hasOtherRest && { timer, minRestTimeMs: undefined, maxRestTimeMs: timer }),
    ...(isDone && reps !== own?.reps && { reps: null, minReps: undefined, maxReps: reps }),
    ...(isDone && { weight: numberOf(set.weight) }),
  }
}

/** For each set its own in the routine. An added one has none yet, unless the whole exercise was added anew. */
function ownSets({ sets, units }: WorkoutExerciseState, planned?: RoutineExerciseDto) {
  const asked = sets.every(isAdded) ? sets : sets.filter((set) => !isAdded(set))
  const targets = planned && !differInUnits(planned.units, units) ? planned.sets : []
  const pairs = pairSets(asked, targets, (target, { goal }) => {
    const { reps, weight } = routineTargets(target)
    const aims = goal && plannedOf(goal)
    // What the routine leaves open has its aim from elsewhere.
    return (reps ?? aims?.reps) === aims?.reps && (weight ?? aims?.weight) === aims?.weight
  })
  const own = new Map(pairs)
  return sets.map((set) => own.get(set))
}

/** The routine with what the workout has changed. What was changed in it meanwhile stays. */
function updateRoutineResults(workout: CurrentWorkout, routine: RoutineDto): RoutineDto {
  const base = workout.routineAtStart ?? routine
  return joinResults({ base, edit: withResults(workout, base), stored: routine })
}

/** The routine with the workout's rows, and what was done in them as its targets. Its notes stay. */
function withResults(workout: CurrentWorkout, routine: RoutineDto): RoutineDto {
  const { exercises } = withoutIncompleteSets(workout, routine.exercises)
  if (!keepsExercises(checkoutRoutineDiff({ exercises }, routine))) {
    return updateSharedSets(exercises, routine)
  }
  return {
    ...routine,
    exercises: exercises.map((done, place) => {
      const { key, partOf, asked, goalDateTime, ...row } = done
      const planned = partnerOf(exercises, place, routine.exercises)
      const own = ownSets(done, planned)
      return {
        ...row,
        notes: planned?.notes,
        sets: row.sets.map((set, index) => toRoutineSet(set, done, own[index])),
      }
    }),
  }
}

/**
 * Who replaces an exercise for a day, be it after its first set, wants the routine to stay as it is but
 * for the results.
 */
function updateSharedSets(done: readonly WorkoutExerciseState[], routine: RoutineDto): RoutineDto {
  const exercises = routine.exercises.map((planned, place) => {
    const row = partnerOf(routine.exercises, place, done)
    if (!row) return planned
    const own = ownSets(row, planned)
    const sets = planned.sets.map((set) => {
      const trained = row.sets[own.indexOf(set)]
      return trained ? { ...toRoutineSet(trained, row, set), sequence: set.sequence } : set
    })
    return { ...planned, sets }
  })
  return { ...routine, exercises }
}

export const routineHelpers = { checkoutRoutineDiff, findChanges, updateRoutineResults }
