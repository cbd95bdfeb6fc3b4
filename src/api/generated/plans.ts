// Written by `npm run generate` from the contract. Change it there.
import { BaseAPI } from '../runtime/baseApi'
import type { FileReference } from '../runtime/configuration'
import { type Json, listOf, same, sameTyped } from '../runtime/json'
import { JSONApiResponse, TextApiResponse, VoidApiResponse } from '../runtime/responses'
import {
  type ImageDto,
  ImageDtoFromJSON,
  ImageDtoToJSON,
  type AdvancementLevel,
  AdvancementLevelFromJSON,
  AdvancementLevelToJSON,
  type Gender,
  type WorkoutGoal,
  WorkoutGoalFromJSON,
  WorkoutGoalToJSON,
  type WorkoutType,
  WorkoutTypeFromJSON,
  WorkoutTypeToJSON,
} from './account'
import {
  type WorkoutPlanAssignmentDto,
  WorkoutPlanAssignmentDtoFromJSON,
  WorkoutPlanAssignmentDtoToJSON,
} from './coaching'
import { type SetUnit, SetUnitFromJSON, SetUnitToJSON } from './exercises'
import {
  type FolderDto,
  FolderDtoFromJSON,
  type CreateFolderCommand,
  CreateFolderCommandToJSON,
  type UpdateFolderCommand,
  UpdateFolderCommandToJSON,
  type DeleteFolderCommand,
  DeleteFolderCommandToJSON,
  type MoveToFolderCommand,
  MoveToFolderCommandToJSON,
} from './routines'
import type { ExerciseMetric, SetType } from './workouts'

/** A plan: blocks of weeks of training days. */
export interface WorkoutProgramDto {
  /** By language code. */
  name: Record<string, string>
  /** By language code. */
  description: Record<string, string>
  blocks: WorkoutProgramBlockDto[]
  id: string
  createdAt: number
  image?: ImageDto | null
  /** True for two months. */
  isNew: boolean
  /** Offered to everybody. */
  isFeatured: boolean
  advancementLevels: AdvancementLevel[]
  workoutTypes: WorkoutType[]
  workoutGoals: WorkoutGoal[]
  /** Of the figure that shows its muscles. */
  preferredGender: Gender
  userId: string
  /** All for the owner, their own for a pupil. */
  assignments?: WorkoutPlanAssignmentDto[] | null
  /** Its folder. */
  workoutProgramFolderId?: string | null
  /** How goalPercent of its sets reads. */
  loadIndicator?: ProgramLoadIndicator | null
}

export function WorkoutProgramDtoFromJSON(json: Json): WorkoutProgramDto {
  if (json === null || json === undefined) return json
  return {
    name: json.name,
    description: json.description,
    blocks: json.blocks.map(WorkoutProgramBlockDtoFromJSON),
    id: json.id,
    createdAt: json.createdAt,
    image: ImageDtoFromJSON(json.image ?? undefined),
    isNew: json.isNew,
    isFeatured: json.isFeatured,
    advancementLevels: json.advancementLevels.map(AdvancementLevelFromJSON),
    workoutTypes: json.workoutTypes.map(WorkoutTypeFromJSON),
    workoutGoals: json.workoutGoals.map(WorkoutGoalFromJSON),
    preferredGender: json.preferredGender,
    userId: json.userId,
    assignments: json.assignments?.map(WorkoutPlanAssignmentDtoFromJSON),
    workoutProgramFolderId: json.workoutProgramFolderId ?? undefined,
    loadIndicator: json.loadIndicator ?? undefined,
  }
}

export function WorkoutProgramDtoFromJSONTyped(json: Json, _ignored: boolean): WorkoutProgramDto {
  return WorkoutProgramDtoFromJSON(json)
}

export function WorkoutProgramDtoToJSON(value?: WorkoutProgramDto | null): Json {
  if (value === null || value === undefined) return value
  return {
    name: value.name,
    description: value.description,
    blocks: value.blocks.map(WorkoutProgramBlockDtoToJSON),
    id: value.id,
    createdAt: value.createdAt,
    image: ImageDtoToJSON(value.image),
    isNew: value.isNew,
    isFeatured: value.isFeatured,
    advancementLevels: value.advancementLevels.map(AdvancementLevelToJSON),
    workoutTypes: value.workoutTypes.map(WorkoutTypeToJSON),
    workoutGoals: value.workoutGoals.map(WorkoutGoalToJSON),
    preferredGender: value.preferredGender,
    userId: value.userId,
    assignments: value.assignments && value.assignments.map(WorkoutPlanAssignmentDtoToJSON),
    workoutProgramFolderId: value.workoutProgramFolderId,
    loadIndicator: value.loadIndicator,
  }
}

export interface WorkoutProgramBlockDto {
  sequence: number
  /** By language code. */
  name: Record<string, string>
  weeks: WorkoutProgramWeekDto[]
}

export function WorkoutProgramBlockDtoFromJSON(json: Json): WorkoutProgramBlockDto {
  if (json === null || json === undefined) return json
  return {
    sequence: json.sequence,
    name: json.name,
    weeks: json.weeks.map(WorkoutProgramWeekDtoFromJSON),
  }
}

export function WorkoutProgramBlockDtoFromJSONTyped(
  json: Json,
  _ignored: boolean,
): WorkoutProgramBlockDto {
  return WorkoutProgramBlockDtoFromJSON(json)
}

export function WorkoutProgramBlockDtoToJSON(value?: WorkoutProgramBlockDto | null): Json {
  if (value === null || value === undefined) return value
  return {
    sequence: value.sequence,
    name: value.name,
    weeks: value.weeks.map(WorkoutProgramWeekDtoToJSON),
  }
}

export interface WorkoutProgramWeekDto {
  /** From 1 across the whole plan. */
  sequence: number
  days: WorkoutProgramDayDto[]
}

export function WorkoutProgramWeekDtoFromJSON(json: Json): WorkoutProgramWeekDto {
  if (json === null || json === undefined) return json
  return {
    sequence: json.sequence,
    days: json.days.map(WorkoutProgramDayDtoFromJSON),
  }
}

export function WorkoutProgramWeekDtoFromJSONTyped(
  json: Json,
  _ignored: boolean,
): WorkoutProgramWeekDto {
  return WorkoutProgramWeekDtoFromJSON(json)
}

export function WorkoutProgramWeekDtoToJSON(value?: WorkoutProgramWeekDto | null): Json {
  if (value === null || value === undefined) return value
  return {
    sequence: value.sequence,
    days: value.days.map(WorkoutProgramDayDtoToJSON),
  }
}

export interface WorkoutProgramDayDto {
  /** From 1 across the whole plan. */
  sequence: number
  /** Tells the day from the others through all edits of its plan. Without one, its sequence does. */
  key?: string | null
  name?: string | null
  exercises: WorkoutProgramExerciseDto[]
}

export function WorkoutProgramDayDtoFromJSON(json: Json): WorkoutProgramDayDto {
  if (json === null || json === undefined) return json
  return {
    sequence: json.sequence,
    key: json.key ?? undefined,
    name: json.name ?? undefined,
    exercises: json.exercises.map(WorkoutProgramExerciseDtoFromJSON),
  }
}

export function WorkoutProgramDayDtoFromJSONTyped(
  json: Json,
  _ignored: boolean,
): WorkoutProgramDayDto {
  return WorkoutProgramDayDtoFromJSON(json)
}

export function WorkoutProgramDayDtoToJSON(value?: WorkoutProgramDayDto | null): Json {
  if (value === null || value === undefined) return value
  return {
    sequence: value.sequence,
    key: value.key,
    name: value.name,
    exercises: value.exercises.map(WorkoutProgramExerciseDtoToJSON),
  }
}

/** One exercise of a day. As in WorkoutExerciseDto. */
export interface WorkoutProgramExerciseDto {
  exerciseId: string
  sequence: number
  isSuperset: boolean
  metric: ExerciseMetric
  units: SetUnit[]
  supersetStarts?: boolean | null
  notes?: string | null
  sets: WorkoutProgramSetDto[]
}

export function WorkoutProgramExerciseDtoFromJSON(json: Json): WorkoutProgramExerciseDto {
  if (json === null || json === undefined) return json
  return {
    exerciseId: json.exerciseId,
    sequence: json.sequence,
    isSuperset: json.isSuperset,
    metric: json.metric,
    units: json.units.map(SetUnitFromJSON),
    supersetStarts: json.supersetStarts ?? undefined,
    notes: json.notes ?? undefined,
    sets: json.sets.map(WorkoutProgramSetDtoFromJSON),
  }
}

export function WorkoutProgramExerciseDtoFromJSONTyped(
  json: Json,
  _ignored: boolean,
): WorkoutProgramExerciseDto {
  return WorkoutProgramExerciseDtoFromJSON(json)
}

export function WorkoutProgramExerciseDtoToJSON(value?: WorkoutProgramExerciseDto | null): Json {
  if (value === null || value === undefined) return value
  return {
    exerciseId: value.exerciseId,
    sequence: value.sequence,
    isSuperset: value.isSuperset,
    metric: value.metric,
    units: value.units.map(SetUnitToJSON),
    supersetStarts: value.supersetStarts,
    notes: value.notes,
    sets: value.sets.map(WorkoutProgramSetDtoToJSON),
  }
}

/** The targets of one set. */
export interface WorkoutProgramSetDto {
  sequence: number
  /** Without maxReps: at least so many. */
  minReps?: number | null
  maxReps?: number | null
  /** Rest before this set. */
  minRestTimeMs?: number | null
  maxRestTimeMs?: number | null
  tempo?: string | null
  type: SetType
  /** On the scale of the plan's loadIndicator; a percentage only for ONE_RM. */
  goalPercent?: number | null
  /** On top of what the intensity gives. */
  additionalWeight?: number | null
}

export function WorkoutProgramSetDtoFromJSON(json: Json): WorkoutProgramSetDto {
  if (json === null || json === undefined) return json
  return {
    sequence: json.sequence,
    minReps: json.minReps ?? undefined,
    maxReps: json.maxReps ?? undefined,
    minRestTimeMs: json.minRestTimeMs ?? undefined,
    maxRestTimeMs: json.maxRestTimeMs ?? undefined,
    tempo: json.tempo ?? undefined,
    type: json.type,
    goalPercent: json.goalPercent ?? undefined,
    additionalWeight: json.additionalWeight ?? undefined,
  }
}

export function WorkoutProgramSetDtoFromJSONTyped(
  json: Json,
  _ignored: boolean,
): WorkoutProgramSetDto {
  return WorkoutProgramSetDtoFromJSON(json)
}

export function WorkoutProgramSetDtoToJSON(value?: WorkoutProgramSetDto | null): Json {
  if (value === null || value === undefined) return value
  return {
    sequence: value.sequence,
    minReps: value.minReps,
    maxReps: value.maxReps,
    minRestTimeMs: value.minRestTimeMs,
    maxRestTimeMs: value.maxRestTimeMs,
    tempo: value.tempo,
    type: value.type,
    goalPercent: value.goalPercent,
    additionalWeight: value.additionalWeight,
  }
}

export interface CreateWorkoutProgram {
  /** By language code. */
  name: Record<string, string>
  /** By language code. */
  description: Record<string, string>
  /** Taken from administrators only. */
  isFeatured: boolean
  blocks: CreateWorkoutProgramBlock[]
  preferredGender?: Gender | null
  advancementLevels: AdvancementLevel[]
  workoutTypes: WorkoutType[]
  workoutGoals: WorkoutGoal[]
  /** The caller counts. */
  userId: string
  workoutProgramFolderId?: string | null
  loadIndicator?: ProgramLoadIndicator | null
}

export function CreateWorkoutProgramFromJSON(json: Json): CreateWorkoutProgram {
  if (json === null || json === undefined) return json
  return {
    name: json.name,
    description: json.description,
    isFeatured: json.isFeatured,
    blocks: json.blocks.map(CreateWorkoutProgramBlockFromJSON),
    preferredGender: json.preferredGender ?? undefined,
    advancementLevels: json.advancementLevels.map(AdvancementLevelFromJSON),
    workoutTypes: json.workoutTypes.map(WorkoutTypeFromJSON),
    workoutGoals: json.workoutGoals.map(WorkoutGoalFromJSON),
    userId: json.userId,
    workoutProgramFolderId: json.workoutProgramFolderId ?? undefined,
    loadIndicator: json.loadIndicator ?? undefined,
  }
}

export function CreateWorkoutProgramFromJSONTyped(
  json: Json,
  _ignored: boolean,
): CreateWorkoutProgram {
  return CreateWorkoutProgramFromJSON(json)
}

export function CreateWorkoutProgramToJSON(value?: CreateWorkoutProgram | null): Json {
  if (value === null || value === undefined) return value
  return {
    name: value.name,
    description: value.description,
    isFeatured: value.isFeatured,
    blocks: value.blocks.map(CreateWorkoutProgramBlockToJSON),
    preferredGender: value.preferredGender,
    advancementLevels: value.advancementLevels.map(AdvancementLevelToJSON),
    workoutTypes: value.workoutTypes.map(WorkoutTypeToJSON),
    workoutGoals: value.workoutGoals.map(WorkoutGoalToJSON),
    userId: value.userId,
    workoutProgramFolderId: value.workoutProgramFolderId,
    loadIndicator: value.loadIndicator,
  }
}

export interface UpdateWorkoutProgram {
  /** By language code. */
  name: Record<string, string>
  /** By language code. */
  description: Record<string, string>
  /** Taken from administrators only. */
  isFeatured: boolean
  blocks: CreateWorkoutProgramBlock[]
  preferredGender?: Gender | null
  advancementLevels: AdvancementLevel[]
  workoutTypes: WorkoutType[]
  workoutGoals: WorkoutGoal[]
  /** The caller counts. */
  userId: string
  workoutProgramFolderId?: string | null
  loadIndicator?: ProgramLoadIndicator | null
  id: string
}

export function UpdateWorkoutProgramFromJSON(json: Json): UpdateWorkoutProgram {
  if (json === null || json === undefined) return json
  return {
    name: json.name,
    description: json.description,
    isFeatured: json.isFeatured,
    blocks: json.blocks.map(CreateWorkoutProgramBlockFromJSON),
    preferredGender: json.preferredGender ?? undefined,
    advancementLevels: json.advancementLevels.map(AdvancementLevelFromJSON),
    workoutTypes: json.workoutTypes.map(WorkoutTypeFromJSON),
    workoutGoals: json.workoutGoals.map(WorkoutGoalFromJSON),
    userId: json.userId,
    workoutProgramFolderId: json.workoutProgramFolderId ?? undefined,
    loadIndicator: json.loadIndicator ?? undefined,
    id: json.id,
  }
}

export function UpdateWorkoutProgramFromJSONTyped(
  json: Json,
  _ignored: boolean,
): UpdateWorkoutProgram {
  return UpdateWorkoutProgramFromJSON(json)
}

export function UpdateWorkoutProgramToJSON(value?: UpdateWorkoutProgram | null): Json {
  if (value === null || value === undefined) return value
  return {
    name: value.name,
    description: value.description,
    isFeatured: value.isFeatured,
    blocks: value.blocks.map(CreateWorkoutProgramBlockToJSON),
    preferredGender: value.preferredGender,
    advancementLevels: value.advancementLevels.map(AdvancementLevelToJSON),
    workoutTypes: value.workoutTypes.map(WorkoutTypeToJSON),
    workoutGoals: value.workoutGoals.map(WorkoutGoalToJSON),
    userId: value.userId,
    workoutProgramFolderId: value.workoutProgramFolderId,
    loadIndicator: value.loadIndicator,
    id: value.id,
  }
}

export interface CreateWorkoutProgramBlock {
  sequence: number
  /** By language code. */
  name: Record<string, string>
  weeks: CreateWorkoutProgramWeek[]
}

export function CreateWorkoutProgramBlockFromJSON(json: Json): CreateWorkoutProgramBlock {
  if (json === null || json === undefined) return json
  return {
    sequence: json.sequence,
    name: json.name,
    weeks: json.weeks.map(CreateWorkoutProgramWeekFromJSON),
  }
}

export function CreateWorkoutProgramBlockFromJSONTyped(
  json: Json,
  _ignored: boolean,
): CreateWorkoutProgramBlock {
  return CreateWorkoutProgramBlockFromJSON(json)
}

export function CreateWorkoutProgramBlockToJSON(value?: CreateWorkoutProgramBlock | null): Json {
  if (value === null || value === undefined) return value
  return {
    sequence: value.sequence,
    name: value.name,
    weeks: value.weeks.map(CreateWorkoutProgramWeekToJSON),
  }
}

export interface CreateWorkoutProgramWeek {
  /** From 1 across the whole plan. */
  sequence: number
  days: CreateWorkoutProgramDay[]
}

export function CreateWorkoutProgramWeekFromJSON(json: Json): CreateWorkoutProgramWeek {
  if (json === null || json === undefined) return json
  return {
    sequence: json.sequence,
    days: json.days.map(CreateWorkoutProgramDayFromJSON),
  }
}

export function CreateWorkoutProgramWeekFromJSONTyped(
  json: Json,
  _ignored: boolean,
): CreateWorkoutProgramWeek {
  return CreateWorkoutProgramWeekFromJSON(json)
}

export function CreateWorkoutProgramWeekToJSON(value?: CreateWorkoutProgramWeek | null): Json {
  if (value === null || value === undefined) return value
  return {
    sequence: value.sequence,
    days: value.days.map(CreateWorkoutProgramDayToJSON),
  }
}

export interface CreateWorkoutProgramDay {
  /** From 1 across the whole plan. */
  sequence: number
  /** Tells the day from the others through all edits of its plan. Without one, its sequence does. */
  key?: string | null
  name?: string | null
  exercises: CreateWorkoutProgramExercise[]
}

export function CreateWorkoutProgramDayFromJSON(json: Json): CreateWorkoutProgramDay {
  if (json === null || json === undefined) return json
  return {
    sequence: json.sequence,
    key: json.key ?? undefined,
    name: json.name ?? undefined,
    exercises: json.exercises.map(CreateWorkoutProgramExerciseFromJSON),
  }
}

export function CreateWorkoutProgramDayFromJSONTyped(
  json: Json,
  _ignored: boolean,
): CreateWorkoutProgramDay {
  return CreateWorkoutProgramDayFromJSON(json)
}

export function CreateWorkoutProgramDayToJSON(value?: CreateWorkoutProgramDay | null): Json {
  if (value === null || value === undefined) return value
  return {
    sequence: value.sequence,
    key: value.key,
    name: value.name,
    exercises: value.exercises.map(CreateWorkoutProgramExerciseToJSON),
  }
}

export interface CreateWorkoutProgramExercise {
  exerciseId: string
  sequence: number
  isSuperset: boolean
  metric: ExerciseMetric
  units: SetUnit[]
  supersetStarts?: boolean | null
  notes?: string | null
  sets: CreateWorkoutProgramSet[]
}

export function CreateWorkoutProgramExerciseFromJSON(json: Json): CreateWorkoutProgramExercise {
  if (json === null || json === undefined) return json
  return {
    exerciseId: json.exerciseId,
    sequence: json.sequence,
    isSuperset: json.isSuperset,
    metric: json.metric,
    units: json.units.map(SetUnitFromJSON),
    supersetStarts: json.supersetStarts ?? undefined,
    notes: json.notes ?? undefined,
    sets: json.sets.map(CreateWorkoutProgramSetFromJSON),
  }
}

export function CreateWorkoutProgramExerciseFromJSONTyped(
  json: Json,
  _ignored: boolean,
): CreateWorkoutProgramExercise {
  return CreateWorkoutProgramExerciseFromJSON(json)
}

export function CreateWorkoutProgramExerciseToJSON(
  value?: CreateWorkoutProgramExercise | null,
): Json {
  if (value === null || value === undefined) return value
  return {
    exerciseId: value.exerciseId,
    sequence: value.sequence,
    isSuperset: value.isSuperset,
    metric: value.metric,
    units: value.units.map(SetUnitToJSON),
    supersetStarts: value.supersetStarts,
    notes: value.notes,
    sets: value.sets.map(CreateWorkoutProgramSetToJSON),
  }
}

export interface CreateWorkoutProgramSet {
  sequence: number
  /** Without maxReps: at least so many. */
  minReps?: number | null
  maxReps?: number | null
  /** Rest before this set. */
  minRestTimeMs?: number | null
  maxRestTimeMs?: number | null
  tempo?: string | null
  type: SetType
  /** On the scale of the plan's loadIndicator; a percentage only for ONE_RM. */
  goalPercent?: number | null
  /** On top of what the intensity gives. */
  additionalWeight?: number | null
}

export function CreateWorkoutProgramSetFromJSON(json: Json): CreateWorkoutProgramSet {
  if (json === null || json === undefined) return json
  return {
    sequence: json.sequence,
    minReps: json.minReps ?? undefined,
    maxReps: json.maxReps ?? undefined,
    minRestTimeMs: json.minRestTimeMs ?? undefined,
    maxRestTimeMs: json.maxRestTimeMs ?? undefined,
    tempo: json.tempo ?? undefined,
    type: json.type,
    goalPercent: json.goalPercent ?? undefined,
    additionalWeight: json.additionalWeight ?? undefined,
  }
}

export function CreateWorkoutProgramSetFromJSONTyped(
  json: Json,
  _ignored: boolean,
): CreateWorkoutProgramSet {
  return CreateWorkoutProgramSetFromJSON(json)
}

export function CreateWorkoutProgramSetToJSON(value?: CreateWorkoutProgramSet | null): Json {
  if (value === null || value === undefined) return value
  return {
    sequence: value.sequence,
    minReps: value.minReps,
    maxReps: value.maxReps,
    minRestTimeMs: value.minRestTimeMs,
    maxRestTimeMs: value.maxRestTimeMs,
    tempo: value.tempo,
    type: value.type,
    goalPercent: value.goalPercent,
    additionalWeight: value.additionalWeight,
  }
}

/** One user's run through one plan. At most one per plan is active. */
export interface WorkoutProgramSessionDtoV2 {
  /** Made by the app. The backend may answer with another one. */
  id: string
  workoutPlanId: string
  createdAt: number
  updatedAt?: number | null
  syncedAt?: number | null
  userId: string
  planStatus: WorkoutProgramSessionStatus
  /** Of an exercise the first counts. What it corrects is sent behind it. */
  progresses: WorkoutPlanProgressDto[]
  /** In the order in which the days were done. */
  workoutProgramDaySessions: WorkoutPlanDaySessionDto[]
}

export function WorkoutProgramSessionDtoV2FromJSON(json: Json): WorkoutProgramSessionDtoV2 {
  if (json === null || json === undefined) return json
  return {
    id: json.id,
    workoutPlanId: json.workoutPlanId,
    createdAt: json.createdAt,
    updatedAt: json.updatedAt ?? undefined,
    syncedAt: json.syncedAt ?? undefined,
    userId: json.userId,
    planStatus: json.planStatus,
    progresses: json.progresses.map(WorkoutPlanProgressDtoFromJSON),
    workoutProgramDaySessions: json.workoutProgramDaySessions.map(WorkoutPlanDaySessionDtoFromJSON),
  }
}

export function WorkoutProgramSessionDtoV2FromJSONTyped(
  json: Json,
  _ignored: boolean,
): WorkoutProgramSessionDtoV2 {
  return WorkoutProgramSessionDtoV2FromJSON(json)
}

export function WorkoutProgramSessionDtoV2ToJSON(value?: WorkoutProgramSessionDtoV2 | null): Json {
  if (value === null || value === undefined) return value
  return {
    id: value.id,
    workoutPlanId: value.workoutPlanId,
    createdAt: value.createdAt,
    updatedAt: value.updatedAt,
    syncedAt: value.syncedAt,
    userId: value.userId,
    planStatus: value.planStatus,
    progresses: value.progresses.map(WorkoutPlanProgressDtoToJSON),
    workoutProgramDaySessions: value.workoutProgramDaySessions.map(WorkoutPlanDaySessionDtoToJSON),
  }
}

/** A day of the plan that was done, and the workout that did it. */
export interface WorkoutPlanDaySessionDto {
  /** The sequence of the day; weekNumber and blockNumber likewise. */
  dayNumber: number
  /** The day's key, or its sequence as a text. An edit of the plan that the device has not heard of can have given the day another number. */
  dayKey?: string | null
  weekNumber: number
  blockNumber: number
  workoutProgramSessionId: string
  workoutId: string
}

export function WorkoutPlanDaySessionDtoFromJSON(json: Json): WorkoutPlanDaySessionDto {
  if (json === null || json === undefined) return json
  return {
    dayNumber: json.dayNumber,
    dayKey: json.dayKey ?? undefined,
    weekNumber: json.weekNumber,
    blockNumber: json.blockNumber,
    workoutProgramSessionId: json.workoutProgramSessionId,
    workoutId: json.workoutId,
  }
}

export function WorkoutPlanDaySessionDtoFromJSONTyped(
  json: Json,
  _ignored: boolean,
): WorkoutPlanDaySessionDto {
  return WorkoutPlanDaySessionDtoFromJSON(json)
}

export function WorkoutPlanDaySessionDtoToJSON(value?: WorkoutPlanDaySessionDto | null): Json {
  if (value === null || value === undefined) return value
  return {
    dayNumber: value.dayNumber,
    dayKey: value.dayKey,
    weekNumber: value.weekNumber,
    blockNumber: value.blockNumber,
    workoutProgramSessionId: value.workoutProgramSessionId,
    workoutId: value.workoutId,
  }
}

/** What the user can lift; the plan's weights are computed from it. */
export interface WorkoutPlanProgressDto {
  createdAt: number
  exerciseId: string
  reps: number
  weight: number
}

export function WorkoutPlanProgressDtoFromJSON(json: Json): WorkoutPlanProgressDto {
  if (json === null || json === undefined) return json
  return {
    createdAt: json.createdAt,
    exerciseId: json.exerciseId,
    reps: json.reps,
    weight: json.weight,
  }
}

export function WorkoutPlanProgressDtoFromJSONTyped(
  json: Json,
  _ignored: boolean,
): WorkoutPlanProgressDto {
  return WorkoutPlanProgressDtoFromJSON(json)
}

export function WorkoutPlanProgressDtoToJSON(value?: WorkoutPlanProgressDto | null): Json {
  if (value === null || value === undefined) return value
  return {
    createdAt: value.createdAt,
    exerciseId: value.exerciseId,
    reps: value.reps,
    weight: value.weight,
  }
}

/** The scale of a plan's intensities. */
export const ProgramLoadIndicator = {
  ONE_RM: 'ONE_RM',
  RPE: 'RPE',
  RIR: 'RIR',
} as const
export type ProgramLoadIndicator = (typeof ProgramLoadIndicator)[keyof typeof ProgramLoadIndicator]
export const ProgramLoadIndicatorFromJSON = same<ProgramLoadIndicator>
export const ProgramLoadIndicatorFromJSONTyped = sameTyped<ProgramLoadIndicator>
export const ProgramLoadIndicatorToJSON = same<ProgramLoadIndicator>

/** Paused is reserved: nothing sets it yet. */
export const WorkoutProgramSessionStatus = {
  Active: 'Active',
  Paused: 'Paused',
  Abandoned: 'Abandoned',
  Completed: 'Completed',
} as const
export type WorkoutProgramSessionStatus =
  (typeof WorkoutProgramSessionStatus)[keyof typeof WorkoutProgramSessionStatus]
export const WorkoutProgramSessionStatusFromJSON = same<WorkoutProgramSessionStatus>
export const WorkoutProgramSessionStatusFromJSONTyped = sameTyped<WorkoutProgramSessionStatus>
export const WorkoutProgramSessionStatusToJSON = same<WorkoutProgramSessionStatus>

/** Training plans of several weeks, and their folders */
export class WorkoutProgramApi extends BaseAPI {
  /** The caller's own, the featured and the assigned plans, in one list. */
  async workoutProgramGet(): Promise<WorkoutProgramDto[]> {
    return (await this.workoutProgramGetRaw()).value()
  }

  async workoutProgramGetRaw() {
    const response = await this.send({
      name: 'workoutProgramGet',
      method: 'GET',
      path: '/workout/program',
    })
    return new JSONApiResponse<WorkoutProgramDto[]>(response, listOf(WorkoutProgramDtoFromJSON))
  }

  /** Adds a plan. */
  async workoutProgramPost(
    createWorkoutProgram?: CreateWorkoutProgram,
  ): Promise<WorkoutProgramDto> {
    return (await this.workoutProgramPostRaw({ createWorkoutProgram })).value()
  }

  async workoutProgramPostRaw(args: { createWorkoutProgram?: CreateWorkoutProgram }) {
    const response = await this.send({
      name: 'workoutProgramPost',
      method: 'POST',
      path: '/workout/program',
      json: CreateWorkoutProgramToJSON(args.createWorkoutProgram),
    })
    return new JSONApiResponse<WorkoutProgramDto>(response, WorkoutProgramDtoFromJSON)
  }

  /** Replaces the content of a plan. Picture, owner and assignments stay. */
  async workoutProgramPut(updateWorkoutProgram?: UpdateWorkoutProgram): Promise<WorkoutProgramDto> {
    return (await this.workoutProgramPutRaw({ updateWorkoutProgram })).value()
  }

  async workoutProgramPutRaw(args: { updateWorkoutProgram?: UpdateWorkoutProgram }) {
    const response = await this.send({
      name: 'workoutProgramPut',
      method: 'PUT',
      path: '/workout/program',
      json: UpdateWorkoutProgramToJSON(args.updateWorkoutProgram),
    })
    return new JSONApiResponse<WorkoutProgramDto>(response, WorkoutProgramDtoFromJSON)
  }

  /** Deletes a plan. */
  async workoutProgramDelete(id?: string): Promise<void> {
    return (await this.workoutProgramDeleteRaw({ id })).value()
  }

  async workoutProgramDeleteRaw(args: { id?: string }) {
    const response = await this.send({
      name: 'workoutProgramDelete',
      method: 'DELETE',
      path: '/workout/program',
      query: { id: args.id },
    })
    return new VoidApiResponse(response)
  }

  /** The ids of the favourite plans. */
  async workoutProgramFavoritesGet(): Promise<string[]> {
    return (await this.workoutProgramFavoritesGetRaw()).value()
  }

  async workoutProgramFavoritesGetRaw() {
    const response = await this.send({
      name: 'workoutProgramFavoritesGet',
      method: 'GET',
      path: '/workout/program/favorites',
    })
    return new JSONApiResponse<string[]>(response)
  }

  /** Adds a folder. */
  async workoutProgramFolderPost(createFolderCommand: CreateFolderCommand): Promise<FolderDto> {
    return (await this.workoutProgramFolderPostRaw({ createFolderCommand })).value()
  }

  async workoutProgramFolderPostRaw(args: { createFolderCommand: CreateFolderCommand }) {
    const response = await this.send({
      name: 'workoutProgramFolderPost',
      method: 'POST',
      path: '/workout/program/folder',
      required: { createFolderCommand: args.createFolderCommand },
      json: CreateFolderCommandToJSON(args.createFolderCommand),
    })
    return new JSONApiResponse<FolderDto>(response, FolderDtoFromJSON)
  }

  /** Renames a folder. */
  async workoutProgramFolderPut(updateFolderCommand: UpdateFolderCommand): Promise<FolderDto> {
    return (await this.workoutProgramFolderPutRaw({ updateFolderCommand })).value()
  }

  async workoutProgramFolderPutRaw(args: { updateFolderCommand: UpdateFolderCommand }) {
    const response = await this.send({
      name: 'workoutProgramFolderPut',
      method: 'PUT',
      path: '/workout/program/folder',
      required: { updateFolderCommand: args.updateFolderCommand },
      json: UpdateFolderCommandToJSON(args.updateFolderCommand),
    })
    return new JSONApiResponse<FolderDto>(response, FolderDtoFromJSON)
  }

  /** Deletes a folder; its plans stay. */
  async workoutProgramFolderDelete(deleteFolderCommand: DeleteFolderCommand): Promise<void> {
    return (await this.workoutProgramFolderDeleteRaw({ deleteFolderCommand })).value()
  }

  async workoutProgramFolderDeleteRaw(args: { deleteFolderCommand: DeleteFolderCommand }) {
    const response = await this.send({
      name: 'workoutProgramFolderDelete',
      method: 'DELETE',
      path: '/workout/program/folder',
      required: { deleteFolderCommand: args.deleteFolderCommand },
      json: DeleteFolderCommandToJSON(args.deleteFolderCommand),
    })
    return new VoidApiResponse(response)
  }

  /** Puts a plan into a folder. */
  async workoutProgramFolderMovePut(moveToFolderCommand: MoveToFolderCommand): Promise<void> {
    return (await this.workoutProgramFolderMovePutRaw({ moveToFolderCommand })).value()
  }

  async workoutProgramFolderMovePutRaw(args: { moveToFolderCommand: MoveToFolderCommand }) {
    const response = await this.send({
      name: 'workoutProgramFolderMovePut',
      method: 'PUT',
      path: '/workout/program/folder/move',
      required: { moveToFolderCommand: args.moveToFolderCommand },
      json: MoveToFolderCommandToJSON(args.moveToFolderCommand),
    })
    return new VoidApiResponse(response)
  }

  /** The folders of plans. */
  async workoutProgramFoldersGet(): Promise<FolderDto[]> {
    return (await this.workoutProgramFoldersGetRaw()).value()
  }

  async workoutProgramFoldersGetRaw() {
    const response = await this.send({
      name: 'workoutProgramFoldersGet',
      method: 'GET',
      path: '/workout/program/folders',
    })
    return new JSONApiResponse<FolderDto[]>(response, listOf(FolderDtoFromJSON))
  }

  /** Marks a plan as favourite, or removes the mark. The text answered has no meaning. */
  async workoutProgramIdFavoritePut(id: string): Promise<string> {
    return (await this.workoutProgramIdFavoritePutRaw({ id })).value()
  }

  async workoutProgramIdFavoritePutRaw(args: { id: string }) {
    const response = await this.send({
      name: 'workoutProgramIdFavoritePut',
      method: 'PUT',
      path: '/workout/program/{id}/favorite',
      required: { id: args.id },
    })
    return new TextApiResponse(response)
  }

  /** One plan. */
  async workoutProgramIdGet(id: string): Promise<WorkoutProgramDto> {
    return (await this.workoutProgramIdGetRaw({ id })).value()
  }

  async workoutProgramIdGetRaw(args: { id: string }) {
    const response = await this.send({
      name: 'workoutProgramIdGet',
      method: 'GET',
      path: '/workout/program/{id}',
      required: { id: args.id },
    })
    return new JSONApiResponse<WorkoutProgramDto>(response, WorkoutProgramDtoFromJSON)
  }

  /** Replaces a plan's picture. */
  async workoutProgramIdImagePost(id: string, image?: Blob | FileReference): Promise<ImageDto> {
    return (await this.workoutProgramIdImagePostRaw({ id, image })).value()
  }

  async workoutProgramIdImagePostRaw(args: { id: string; image?: Blob | FileReference }) {
    const response = await this.send({
      name: 'workoutProgramIdImagePost',
      method: 'POST',
      path: '/workout/program/{id}/image',
      required: { id: args.id },
      form: { Image: args.image },
    })
    return new JSONApiResponse<ImageDto>(response, ImageDtoFromJSON)
  }

  /** Removes a plan's picture. */
  async workoutProgramIdImageDelete(id: string): Promise<void> {
    return (await this.workoutProgramIdImageDeleteRaw({ id })).value()
  }

  async workoutProgramIdImageDeleteRaw(args: { id: string }) {
    const response = await this.send({
      name: 'workoutProgramIdImageDelete',
      method: 'DELETE',
      path: '/workout/program/{id}/image',
      required: { id: args.id },
    })
    return new VoidApiResponse(response)
  }
}

/** A user's runs through plans */
export class WorkoutProgramSessionApi extends BaseAPI {
  /**
   * A pupil's runs through plans.
   * @param targetUserId The pupil for whom a coach acts; the caller when left out.
   */
  async v2WorkoutProgramSessionCoachGet(
    targetUserId?: string,
  ): Promise<WorkoutProgramSessionDtoV2[]> {
    return (await this.v2WorkoutProgramSessionCoachGetRaw({ targetUserId })).value()
  }

  async v2WorkoutProgramSessionCoachGetRaw(args: { targetUserId?: string }) {
    const response = await this.send({
      name: 'v2WorkoutProgramSessionCoachGet',
      method: 'GET',
      path: '/v2/workout/program/session/coach',
      query: { targetUserId: args.targetUserId },
    })
    return new JSONApiResponse<WorkoutProgramSessionDtoV2[]>(
      response,
      listOf(WorkoutProgramSessionDtoV2FromJSON),
    )
  }

  /** The caller's runs through plans. */
  async v2WorkoutProgramSessionGet(): Promise<WorkoutProgramSessionDtoV2[]> {
    return (await this.v2WorkoutProgramSessionGetRaw()).value()
  }

  async v2WorkoutProgramSessionGetRaw() {
    const response = await this.send({
      name: 'v2WorkoutProgramSessionGet',
      method: 'GET',
      path: '/v2/workout/program/session',
    })
    return new JSONApiResponse<WorkoutProgramSessionDtoV2[]>(
      response,
      listOf(WorkoutProgramSessionDtoV2FromJSON),
    )
  }

  /**
   * Starts a run. Sending it again answers the stored one.
   * @param targetUserId The pupil for whom a coach acts; the caller when left out.
   */
  async v2WorkoutProgramSessionPost(
    workoutProgramSessionDtoV2: WorkoutProgramSessionDtoV2,
    targetUserId?: string,
  ): Promise<WorkoutProgramSessionDtoV2> {
    return (
      await this.v2WorkoutProgramSessionPostRaw({ workoutProgramSessionDtoV2, targetUserId })
    ).value()
  }

  async v2WorkoutProgramSessionPostRaw(args: {
    workoutProgramSessionDtoV2: WorkoutProgramSessionDtoV2
    targetUserId?: string
  }) {
    const response = await this.send({
      name: 'v2WorkoutProgramSessionPost',
      method: 'POST',
      path: '/v2/workout/program/session',
      required: { workoutProgramSessionDtoV2: args.workoutProgramSessionDtoV2 },
      query: { targetUserId: args.targetUserId },
      json: WorkoutProgramSessionDtoV2ToJSON(args.workoutProgramSessionDtoV2),
    })
    return new JSONApiResponse<WorkoutProgramSessionDtoV2>(
      response,
      WorkoutProgramSessionDtoV2FromJSON,
    )
  }

  /**
   * Replaces a run.
   * @param targetUserId The pupil for whom a coach acts; the caller when left out.
   */
  async v2WorkoutProgramSessionPut(
    workoutProgramSessionDtoV2: WorkoutProgramSessionDtoV2,
    targetUserId?: string,
  ): Promise<WorkoutProgramSessionDtoV2> {
    return (
      await this.v2WorkoutProgramSessionPutRaw({ workoutProgramSessionDtoV2, targetUserId })
    ).value()
  }

  async v2WorkoutProgramSessionPutRaw(args: {
    workoutProgramSessionDtoV2: WorkoutProgramSessionDtoV2
    targetUserId?: string
  }) {
    const response = await this.send({
      name: 'v2WorkoutProgramSessionPut',
      method: 'PUT',
      path: '/v2/workout/program/session',
      required: { workoutProgramSessionDtoV2: args.workoutProgramSessionDtoV2 },
      query: { targetUserId: args.targetUserId },
      json: WorkoutProgramSessionDtoV2ToJSON(args.workoutProgramSessionDtoV2),
    })
    return new JSONApiResponse<WorkoutProgramSessionDtoV2>(
      response,
      WorkoutProgramSessionDtoV2FromJSON,
    )
  }

  /**
   * Deletes a run.
   * @param key Tells a repeated deletion from a new one.
   */
  async v2WorkoutProgramSessionIdDelete(id: string, key?: string): Promise<void> {
    return (await this.v2WorkoutProgramSessionIdDeleteRaw({ id, key })).value()
  }

  async v2WorkoutProgramSessionIdDeleteRaw(args: { id: string; key?: string }) {
    const response = await this.send({
      name: 'v2WorkoutProgramSessionIdDelete',
      method: 'DELETE',
      path: '/v2/workout/program/session/{id}',
      required: { id: args.id },
      query: { key: args.key },
    })
    return new VoidApiResponse(response)
  }
}
