import type { IntensityScale } from '#/state/preferences/workoutFlags'
import { intensityScaleUtils } from '#/workout/arithmetic/intensityScales'

/** As it is typed. The effort is an RPE on both scales. */
export interface LastSet {
  weight?: string | null
  reps?: string | null
  rpe?: number | null
}

/** The RPE table ends here. */
export const MOST_REPS = 12

export const hasTooManyReps = ({ reps }: LastSet) => Number(reps) > MOST_REPS

export const isComplete = (set: LastSet) =>
  Boolean(set.weight && Number(set.reps) && set.rpe) && !hasTooManyReps(set)

export const onScale = (rpe: number, scale: IntensityScale) =>
  String(scale === 'RPE' ? rpe : intensityScaleUtils.getRIRFromRPE(rpe))
