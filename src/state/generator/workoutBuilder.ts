/*
 * Picks the rest time and the metric of an exercise from one table of rules, by its role in the
 * workout. Both getters go through `ruleFor`, so the two values come from the same rule.
 */
import type { ExerciseMetric } from '#/api'
import type { GeneratorWorkoutType } from './workoutTypes'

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

/**
 * Accessory comes first: in a power workout such an exercise rests 90_000 and not 180_000. A main
 * exercise without a type gets `default`.
 */
const ruleFor = ({ isAccessory, workoutType }: ExerciseRole) =>
  rules[isAccessory ? 'accessory' : (workoutType ?? 'default')]

export const getRestTimeForExerciseType = (role: ExerciseRole): number => ruleFor(role).restTimeMs

export const getMetricForExerciseType = (role: ExerciseRole): ExerciseMetric => ruleFor(role).metric
