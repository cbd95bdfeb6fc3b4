import type { SetUnit } from '#/api/generated/exercises'
import type { WorkoutProgramExerciseDto } from '#/api/generated/plans'
import type { SetType } from '#/api/generated/workouts'
import { range } from '#/utils/lists'
import { getDefaultMetricForExercise } from '#/workout/arithmetic/metrics'
import type { ExerciseKey } from '../library/exercises/all'
import { library } from '../library/library'

export interface WarmUp {
  reps: number
  intensity?: number
  rest: number
}

/** One exercise of a routine or of a plan's day. */
export interface Row {
  do: ExerciseKey
  sets: number
  /** The fewest and the most repetitions, or seconds where time is measured. */
  goal: number | readonly [number, number]
  /** Seconds before each set. */
  rest: number
  /** On the scale of the plan. */
  intensity?: number
  /** Lighter sets before the others. */
  warmUps?: readonly WarmUp[]
  /** Seconds down, at the bottom, up and at the top; X is as fast as possible. */
  tempo?: string
  notes?: string
}

export type Rows = readonly (Row | { superset: readonly Row[] })[]

export function toExercises(rows: Rows): WorkoutProgramExerciseDto[] {
  return rows
    .flatMap((row) => ('superset' in row ? row.superset.map(toMember) : toExercise(row)))
    .map((exercise, index) => ({ ...exercise, sequence: index + 1 }))
}

function toMember(row: Row, index: number, { length }: readonly Row[]) {
  const isAtEnd = index === 0 || index === length - 1
  return { ...toExercise(row), isSuperset: true, supersetStarts: isAtEnd ? index === 0 : null }
}

function toExercise({ warmUps = [], ...row }: Row): WorkoutProgramExerciseDto {
  const exercise = library[row.do]
  const { id, units } = exercise
  const sets = [
    ...warmUps.map(({ reps, ...set }) => toSet({ type: 'WARM_UP', goal: reps, ...set }, units)),
    ...range(row.sets).map(() => toSet({ type: 'NORMAL', ...row }, units)),
  ]
  return {
    exerciseId: id,
    sequence: 1,
    isSuperset: false,
    metric: getDefaultMetricForExercise(exercise),
    units,
    notes: row.notes,
    sets: sets.map((set, index) => ({ ...set, sequence: index + 1 })),
  }
}

type SetGoal = Pick<Row, 'goal' | 'rest' | 'intensity' | 'tempo'> & { type: SetType }

function toSet({ type, goal, rest, intensity, tempo }: SetGoal, units: SetUnit[]) {
  const [minReps, maxReps] = typeof goal === 'number' ? [goal, goal] : goal
  const unit = units.includes('TIME') ? 1000 : 1
  return {
    type,
    minReps: minReps * unit,
    maxReps: maxReps * unit,
    minRestTimeMs: rest * 1000,
    goalPercent: intensity,
    tempo,
  }
}
