/*
 * Works out what the lifter manages in each set of an exercise on a given day. `levelAt` turns
 * progress into a weight and a place in the repetition range, and `performSets` applies these to
 * the planned sets, with lighter warm-ups, tiredness and easy weeks. The random numbers come from
 * the caller, so the order of the draws is part of the result.
 */
import type { WorkoutProgramExerciseDto, WorkoutProgramSetDto } from '#/api/generated/plans'
import type { WorkoutSetDto } from '#/api/generated/workouts'
import { roundToStep } from '#/workout/arithmetic/numbers'
import type { ExerciseKey } from '../../library/exercises/all'
import { library } from '../../library/library'
import { sampleBands } from './body'
import { loads } from './program'

/** How the lifter is on one day. */
export interface Form {
  /** From 0 on the first day to 1 on the last. */
  progress: number
  isDeload: boolean
  /** From 0 to 1, new at each call. */
  chance: () => number
}

/**
 * Rows name exercises by their library id, while `loads` is written by key.
 */
const loadsById = new Map(
  Object.entries(loads).map(([key, load]) => [library[key as ExerciseKey].id, load]),
)

const warmUpShares = [0.5, 0.75]

/** Repetitions climb through their range; at its top the weight goes up, and they start again. */
export function levelAt(exerciseId: string, progress: number) {
  // For `benchPress` at progress 0.5, (84 - 65) * 0.5 / 2.5 is 3.8 steps: three full ones make
  // 72.5, and the remaining 0.8 is how far the repetitions have climbed.
  const load = loadsById.get(exerciseId)
  if (!load) return { weight: 0, step: 1, climbed: progress }
  const [from, to, step] = load
  const steps = ((to - from) * progress) / step
  return { weight: from + Math.floor(steps) * step, step, climbed: steps % 1 }
}

export function performSets(
  { exerciseId, units, sets }: WorkoutProgramExerciseDto,
  { progress, isDeload, chance }: Form,
): Omit<WorkoutSetDto, 'id'>[] {
  const { weight: fullWeight, step, climbed } = levelAt(exerciseId, progress)
  const unit = units.includes('TIME') ? 5000 : 1
  const warmUps = sets.filter(({ type }) => type === 'WARM_UP').length

  function repsOf({ minReps, maxReps }: WorkoutProgramSetDto, setsDone: number) {
    // A negative `setsDone` means a warm-up.
    if (isDeload || setsDone < 0) return minReps!
    const fresh = minReps! + (maxReps! - minReps!) * climbed
    // Each set done costs up to 0.7 of a unit, so later sets can end below `minReps`.
    return roundToStep(fresh - setsDone * chance() * unit * 0.7, unit)
  }

  return (isDeload ? sets.slice(0, -1) : sets).map((set, index) => {
    // Counts on the warm-ups being the first sets.
    const share = (isDeload ? 0.85 : 1) * (index < warmUps ? warmUpShares[index]! : 1)
    const weight = roundToStep(fullWeight * share, step)
    return {
      sequence: set.sequence,
      type: set.type,
      weight,
      reps: repsOf(set, index - warmUps),
      timer: roundToStep(set.minRestTimeMs! * (0.9 + chance() * 0.3), 1000),
      rpe: set.goalPercent,
      tempo: set.tempo,
      bandWeights: units.includes('BAND') ? bandsFor(weight) : [],
      bodyweight: 0,
      isProgress: false,
      isRepMaxBest: false,
      isVolumeBest: false,
      isWeightBest: false,
      isRepsBest: false,
    }
  })
}

function bandsFor(weight: number): number[] {
  // The heaviest band that still fits, then the same for what is left: 35 gives 20, 10 and 5. A
  // rest lighter than every band is dropped.
  const band = sampleBands.findLast((band) => band.weight <= weight)
  return band ? [band.weight, ...bandsFor(weight - band.weight)] : []
}
