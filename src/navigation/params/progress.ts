/*
 * Lists what the screens for calculators, body measurements and analysis must be given, most of
 * them nothing.
 */
import type { BodyPart, MeasureMuscleGroup, WeightMeasurementDto } from '#/api'
import type { MuscleGroup } from '#/workout/muscles/muscleGroups'

export interface ProgressParams {
  LoadBarTab: undefined
  OneRepMaxCalculator: undefined
  PlateInventory: undefined
  RIRRPECalculator: undefined
  Weight: undefined
  /** Without an entry it adds one. */
  UpdateWeight: { updateData?: WeightMeasurementDto } | undefined
  BodyMeasureMenu: undefined
  /**
   * The same type is called `measurePart` here and `bodyPart` on the next route, so parameters
   * cannot be handed from one to the other unchanged.
   */
  BodyMeasurement: { measurePart: MeasureMuscleGroup }
  AddBodyMeasurement: { bodyPart: MeasureMuscleGroup }
  Analytics: undefined
  /** Without a pupil, the user's own. */
  AnalyticsPerformedExercises: { muscleGroup: MuscleGroup; pupilId?: string }
  TrainingVolume: undefined
  BodyPartVolume: { bodypart: BodyPart }
  ProgressiveOverload: undefined
  Statistics: undefined
  AdminAnalytics: undefined
}
