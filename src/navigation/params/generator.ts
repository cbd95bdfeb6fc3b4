import type { ProgramLoadIndicator } from '#/api'
import type { GeneratorWorkoutType, WorkoutTypeRanges } from '#/state/generator/workoutTypes'
import type { DayContent } from '#/state/plans/draft/newDays'
import type { WorkoutPlanDraftExercise } from '#/workout/plans/draft'

/** Where the cycle goes in the plan's draft: into a week, or without `weekIndex` a whole block. */
export interface PlanCycleGeneratorParams {
  isEditMode: boolean
  loadIndicator?: ProgramLoadIndicator
  blockIndex: number
  weekIndex: number | null
}

interface UnitGeneratorParams {
  loadIndicator?: ProgramLoadIndicator
  /** It also closes the generator's two screens. */
  onGenerate(unit: DayContent): void
}

/** The answers that the questionnaire has got so far. */
export interface TRAnswers {
  overallGoal?: 'gain' | 'lose'
  specificGoal?: 'visible' | 'stronger' | 'bigger' | 'leaner'
  focus?: 'arms' | 'chest' | 'back' | 'legs' | 'burn' | 'core' | 'none'
  /** Centimetres. */
  height?: number
  /** Kilograms. */
  weight?: number
  age?: number
  trainingPlace?: 'gym' | 'home'
  daysPerWeek?: number
}

export interface QuestionnaireParams {
  TROverallGoal: TRAnswers | undefined
  TRSpecificGoal: TRAnswers
  TRFocus: TRAnswers
  TRHeight: TRAnswers
  TRWeight: TRAnswers
  TRAge: TRAnswers
  TRTrainingPlace: TRAnswers
  TRDaysPerWeek: TRAnswers
  TRSummary: TRAnswers
}

export interface GeneratorParams extends QuestionnaireParams {
  PlanCycleGenerator: PlanCycleGeneratorParams
  PlanCycleTemplates: PlanCycleGeneratorParams
  MicrocycleDetails: PlanCycleGeneratorParams
  MesocycleDetails: PlanCycleGeneratorParams
  ParametersList: { onSelect?(ranges: WorkoutTypeRanges): void }
  UnitGeneratorWorkoutType: UnitGeneratorParams
  UnitGenerator: UnitGeneratorParams & { workoutType: GeneratorWorkoutType }
  SinglePlanUnit: { onSubmit?(exercises: WorkoutPlanDraftExercise[]): void } | undefined
}
