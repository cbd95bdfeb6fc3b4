import * as counts from './counts'
import * as exerciseUnits from './exerciseUnits'
import * as metrics from './metrics'
import * as unitTexts from './unitTexts'

/** For screens. Whatever runs without a signed-in user imports the single files instead. @public */
export const workoutExerciseHelpers = { ...exerciseUnits, ...metrics, ...counts, ...unitTexts }
