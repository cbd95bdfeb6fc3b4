/**
 * Lists the workout types and holds the ranges of repetitions, sets and rest for each, with a
 * `default` for when none is chosen. The small helpers turn short pairs of bounds into the records
 * that `getRangesWorkoutTypeConfig` hands out.
 */
export const generatorWorkoutTypes = ['endurance', 'hypertrophy', 'strength', 'power'] as const
/**
 * Derived from the list, so a type added there must also get an entry in `workoutTypeConfig`
 * before it compiles.
 */
export type GeneratorWorkoutType = (typeof generatorWorkoutTypes)[number]

export interface SetRanges {
  repsRange: { min: number; max: number }
  /** A new cycle set starts with the fewest. */
  setsRange: { min: number; max: number }
  /** What a cycle set gets when the parameters of a type are loaded. */
  sets: number
  /**
   * Also the length of a timed set, when it is the rest of the main sets.
   */
  restTimeMs: number
}

export interface WorkoutTypeRanges {
  /**
   * The main ranges lie directly in `main`, with those of its warm-ups nested beside them.
   */
  main: SetRanges & { warmup: SetRanges }
  accessory: SetRanges
}

type Bounds = [min: number, max: number]

const bounds = ([min, max]: Bounds) => ({ min, max })

/**
 * `usual` is given apart from the bounds: a main hypertrophy set starts with 3, the lower bound,
 * but gets 4 when the parameters are loaded.
 */
const ranges = (of: { reps: Bounds; sets: Bounds; usual: number; rest: number }): SetRanges => ({
  repsRange: bounds(of.reps),
  setsRange: bounds(of.sets),
  sets: of.usual,
  restTimeMs: of.rest,
})

/**
 * Accessory ranges differ between the types only in their repetitions.
 */
const accessory = (reps: Bounds) => ranges({ reps, sets: [2, 3], usual: 2, rest: 120_000 })

export const workoutTypeConfig: Record<GeneratorWorkoutType | 'default', WorkoutTypeRanges> = {
  endurance: {
    main: {
      ...ranges({ reps: [15, 25], sets: [2, 5], usual: 3, rest: 60_000 }),
      warmup: ranges({ reps: [15, 20], sets: [1, 2], usual: 1, rest: 30_000 }),
    },
    accessory: accessory([15, 20]),
  },
  hypertrophy: {
    main: {
      ...ranges({ reps: [6, 12], sets: [3, 5], usual: 4, rest: 180_000 }),
      warmup: ranges({ reps: [8, 12], sets: [1, 3], usual: 2, rest: 120_000 }),
    },
    accessory: accessory([8, 14]),
  },
  strength: {
    main: {
      ...ranges({ reps: [1, 6], sets: [3, 5], usual: 5, rest: 300_000 }),
      warmup: ranges({ reps: [10, 15], sets: [1, 4], usual: 2, rest: 120_000 }),
    },
    accessory: accessory([8, 14]),
  },
  power: {
    main: {
      ...ranges({ reps: [1, 3], sets: [3, 6], usual: 6, rest: 300_000 }),
      warmup: ranges({ reps: [3, 5], sets: [1, 6], usual: 2, rest: 180_000 }),
    },
    accessory: accessory([8, 14]),
  },
  default: {
    main: {
      ...ranges({ reps: [8, 12], sets: [3, 5], usual: 4, rest: 120_000 }),
      warmup: ranges({ reps: [10, 15], sets: [2, 6], usual: 2, rest: 60_000 }),
    },
    accessory: accessory([8, 20]),
  },
}

/**
 * No argument, no type and a type of null all lead to `default`. The result is the shared record
 * itself and not a copy, so callers must not change it.
 */
export const getRangesWorkoutTypeConfig = (of?: { workoutType?: GeneratorWorkoutType | null }) =>
  workoutTypeConfig[of?.workoutType ?? 'default']
