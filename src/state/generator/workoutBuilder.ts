import type { ExerciseMetric } from '#/api'
import { generateWorkoutName } from '#/workout/defaultNames'
import { generateWarmUpSets } from '#/workout/warmUpSets'
import { type GeneratorWorkoutType, getRangesWorkoutTypeConfig } from './workoutTypes'

interface ExerciseRole {
  isAccessory: boolean
  workoutType?: GeneratorWorkoutType
}

/** These rests are a rule of their own: they are not those of `workoutTypeConfig`. */
const rules = {
  accessory: { restTimeMs: 90_000, metric: 'WEIGHT_DIFF' },
  endurance: { restTimeMs: 90_000, metric: 'VOLUME_INCREASE' },
  hypertrophy: { restTimeMs: 120_000, metric: 'VOLUME_INCREASE' },
  strength: { restTimeMs: 150_000, metric: 'ONE_REP_MAX' },
  power: { restTimeMs: 180_000, metric: 'ONE_REP_MAX' },
  default: { restTimeMs: 120_000, metric: 'TOTAL_VOLUME' },
} satisfies Record<string, { restTimeMs: number; metric: ExerciseMetric }>

const ruleFor = ({ isAccessory, workoutType }: ExerciseRole) =>
  rules[isAccessory ? 'accessory' : (workoutType ?? 'default')]

export const WorkoutBuilder = {
  getRestTimeForExerciseType: (role: ExerciseRole): number => ruleFor(role).restTimeMs,
  getMetricForExerciseType: (role: ExerciseRole): ExerciseMetric => ruleFor(role).metric,
  generateWorkoutName,
  generateWarmUpSets,
  getRangesWorkoutTypeConfig,
}
