/*
 * Lists what each coaching screen must be given when it is opened; `undefined` marks those that
 * take nothing. Some routes hand over a callback through which the screen returns its result, and
 * a function does not survive being saved as JSON.
 */
import type {
  BodyMeasurementDto,
  MeasureMuscleGroup,
  WeightMeasurementDto,
  WorkoutProgramDto,
} from '#/api'
import type { WorkoutStore } from '#/workout/state/stores'

export interface CoachParams {
  CoachInvitation: { cooperationId: string; notificationId?: string }
  MigrateToTrainerIntro: undefined
  PupilList: undefined
  ArchivedPupils: undefined
  SearchPupil: undefined
  SortPupils: undefined
  GroupPupils: undefined
  /**
   * The outer `undefined` lets the route be opened by name alone; both ids are optional even when
   * an object is given.
   */
  NewPupil: { pupilRelationId?: string; pupilId?: string } | undefined
  FindCoach: undefined
  TrainerList: undefined
  WorkoutPlansModal: { onSelect(plan: WorkoutProgramDto): void }
  AssignPlan: { workoutPlanId: string; pupilId: string }
  PupilAddWeight: { pupilId: string; updateData?: WeightMeasurementDto }
  PupilAddBodyMeasurement: {
    pupilId: string
    bodyPart: MeasureMuscleGroup
    onSubmit(measurement: BodyMeasurementDto): void
  }
  PupilDetails: { pupilId: string; pupilName?: string }
  PupilWorkoutDetails: { pupilId: string; workoutId: string }
  NewPupilWorkout: { pupilId: string; isEditMode: boolean; editor: WorkoutStore }
  CoachPlans: undefined
}
