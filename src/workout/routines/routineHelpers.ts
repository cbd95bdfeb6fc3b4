import type { RoutineDto } from '#/api'
import { numberOf } from '../creation/toRoutine'
import { partnerOf } from '../plans/planComparison'
import type { CurrentWorkout } from '../state/types'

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

/** The routine with the workout's rows, and what was done in them as its targets. Its notes stay. */
function updateRoutineResults(workout: CurrentWorkout, routine: RoutineDto): RoutineDto {
  return {
    ...routine,
    exercises: workout.exercises.map(({ key, goalDateTime, sets, ...row }, place, rows) => ({
      ...row,
      notes: partnerOf(rows, place, routine.exercises)?.notes,
      sets: sets.map(({ sequence, type, tempo, timer, reps, weight }) => ({
        sequence,
        type,
        tempo,
        timer,
        maxRestTimeMs: timer,
        maxReps: numberOf(reps),
        reps: null,
        weight: numberOf(weight),
      })),
    })),
  }
}

export const routineHelpers = { checkoutRoutineDiff, updateRoutineResults }
