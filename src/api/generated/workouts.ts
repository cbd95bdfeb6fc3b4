// Written by `npm run generate` from the contract. Change it there.
import { BaseAPI } from '../runtime/baseApi'
import { type Json, listOf, same, sameTyped } from '../runtime/json'
import { JSONApiResponse, VoidApiResponse } from '../runtime/responses'
import { type SetUnit, SetUnitFromJSON, SetUnitToJSON } from './exercises'

/** One logged workout. The app makes it, offline if need be, and sends it later. */
export interface WorkoutDto {
  /** When the app built the record. */
  createdAt: number
  /** Last change on the device. */
  updatedAt?: number | null
  /** Set by the backend at every accepted write. Without it the workout exists only on the device. */
  syncedAt?: number | null
  /** Made by the app. The backend may answer with another one. */
  id: string
  startedAt: number
  workoutExercises: WorkoutExerciseDto[]
  name: string
  notes?: string | null
  durationInMinutes: number
  /** The routine it started from. */
  routineId?: string | null
  /** The routine it started from and departed from. With other exercises it has no place in that one's charts, but is its last time all the same. */
  changedRoutineId?: string | null
  /** The plan it belongs to. */
  workoutPlanId?: string | null
  /** How many sets have isRepMaxBest. The four counters come from the backend; the app sends 0. */
  repMaxBestCount: number
  volumeBestCount: number
  weightBestCount: number
  repsBestCount: number
  /** The workout that this one repeats. */
  parentWorkoutId?: string | null
  /** The exercise of each set that was left undone. Such sets are not logged, but the plan's next day like this one must not take them for removed. */
  undone?: string[] | null
}

export function WorkoutDtoFromJSON(json: Json): WorkoutDto {
  if (json === null || json === undefined) return json
  return {
    createdAt: json.createdAt,
    updatedAt: json.updatedAt ?? undefined,
    syncedAt: json.syncedAt ?? undefined,
    id: json.id,
    startedAt: json.startedAt,
    workoutExercises: json.workoutExercises.map(WorkoutExerciseDtoFromJSON),
    name: json.name,
    notes: json.notes ?? undefined,
    durationInMinutes: json.durationInMinutes,
    routineId: json.routineId ?? undefined,
    changedRoutineId: json.changedRoutineId ?? undefined,
    workoutPlanId: json.workoutPlanId ?? undefined,
    repMaxBestCount: json.repMaxBestCount,
    volumeBestCount: json.volumeBestCount,
    weightBestCount: json.weightBestCount,
    repsBestCount: json.repsBestCount,
    parentWorkoutId: json.parentWorkoutId ?? undefined,
    undone: json.undone ?? undefined,
  }
}

export function WorkoutDtoFromJSONTyped(json: Json, _ignored: boolean): WorkoutDto {
  return WorkoutDtoFromJSON(json)
}

export function WorkoutDtoToJSON(value?: WorkoutDto | null): Json {
  if (value === null || value === undefined) return value
  return {
    createdAt: value.createdAt,
    updatedAt: value.updatedAt,
    syncedAt: value.syncedAt,
    id: value.id,
    startedAt: value.startedAt,
    workoutExercises: value.workoutExercises.map(WorkoutExerciseDtoToJSON),
    name: value.name,
    notes: value.notes,
    durationInMinutes: value.durationInMinutes,
    routineId: value.routineId,
    changedRoutineId: value.changedRoutineId,
    workoutPlanId: value.workoutPlanId,
    repMaxBestCount: value.repMaxBestCount,
    volumeBestCount: value.volumeBestCount,
    weightBestCount: value.weightBestCount,
    repsBestCount: value.repsBestCount,
    parentWorkoutId: value.parentWorkoutId,
    undone: value.undone,
  }
}

/** A workout as it was edited. */
export interface WorkoutEdit {
  /** When the app built the record. */
  createdAt: number
  /** Last change on the device. */
  updatedAt?: number | null
  /** Set by the backend at every accepted write. Without it the workout exists only on the device. */
  syncedAt?: number | null
  /** Made by the app. The backend may answer with another one. */
  id: string
  startedAt: number
  workoutExercises: WorkoutExerciseDto[]
  name: string
  notes?: string | null
  durationInMinutes: number
  /** The routine it started from. */
  routineId?: string | null
  /** The routine it started from and departed from. With other exercises it has no place in that one's charts, but is its last time all the same. */
  changedRoutineId?: string | null
  /** The plan it belongs to. */
  workoutPlanId?: string | null
  /** How many sets have isRepMaxBest. The four counters come from the backend; the app sends 0. */
  repMaxBestCount: number
  volumeBestCount: number
  weightBestCount: number
  repsBestCount: number
  /** The workout that this one repeats. */
  parentWorkoutId?: string | null
  /** The exercise of each set that was left undone. Such sets are not logged, but the plan's next day like this one must not take them for removed. */
  undone?: string[] | null
  /** The copy from which it was edited. */
  base?: WorkoutDto | null
}

export function WorkoutEditFromJSON(json: Json): WorkoutEdit {
  if (json === null || json === undefined) return json
  return {
    createdAt: json.createdAt,
    updatedAt: json.updatedAt ?? undefined,
    syncedAt: json.syncedAt ?? undefined,
    id: json.id,
    startedAt: json.startedAt,
    workoutExercises: json.workoutExercises.map(WorkoutExerciseDtoFromJSON),
    name: json.name,
    notes: json.notes ?? undefined,
    durationInMinutes: json.durationInMinutes,
    routineId: json.routineId ?? undefined,
    changedRoutineId: json.changedRoutineId ?? undefined,
    workoutPlanId: json.workoutPlanId ?? undefined,
    repMaxBestCount: json.repMaxBestCount,
    volumeBestCount: json.volumeBestCount,
    weightBestCount: json.weightBestCount,
    repsBestCount: json.repsBestCount,
    parentWorkoutId: json.parentWorkoutId ?? undefined,
    undone: json.undone ?? undefined,
    base: WorkoutDtoFromJSON(json.base ?? undefined),
  }
}

export function WorkoutEditFromJSONTyped(json: Json, _ignored: boolean): WorkoutEdit {
  return WorkoutEditFromJSON(json)
}

export function WorkoutEditToJSON(value?: WorkoutEdit | null): Json {
  if (value === null || value === undefined) return value
  return {
    createdAt: value.createdAt,
    updatedAt: value.updatedAt,
    syncedAt: value.syncedAt,
    id: value.id,
    startedAt: value.startedAt,
    workoutExercises: value.workoutExercises.map(WorkoutExerciseDtoToJSON),
    name: value.name,
    notes: value.notes,
    durationInMinutes: value.durationInMinutes,
    routineId: value.routineId,
    changedRoutineId: value.changedRoutineId,
    workoutPlanId: value.workoutPlanId,
    repMaxBestCount: value.repMaxBestCount,
    volumeBestCount: value.volumeBestCount,
    weightBestCount: value.weightBestCount,
    repsBestCount: value.repsBestCount,
    parentWorkoutId: value.parentWorkoutId,
    undone: value.undone,
    base: WorkoutDtoToJSON(value.base),
  }
}

/** One exercise of a workout, with its sets. */
export interface WorkoutExerciseDto {
  exerciseId: string
  /** From 1, in the order of the list. */
  sequence: number
  isSuperset: boolean
  metric: ExerciseMetric
  units: SetUnit[]
  /** True on the first exercise of a superset, false on its last, null on all others. */
  supersetStarts?: boolean | null
  notes?: string | null
  id: string
  sets: WorkoutSetDto[]
}

export function WorkoutExerciseDtoFromJSON(json: Json): WorkoutExerciseDto {
  if (json === null || json === undefined) return json
  return {
    exerciseId: json.exerciseId,
    sequence: json.sequence,
    isSuperset: json.isSuperset,
    metric: json.metric,
    units: json.units.map(SetUnitFromJSON),
    supersetStarts: json.supersetStarts ?? undefined,
    notes: json.notes ?? undefined,
    id: json.id,
    sets: json.sets.map(WorkoutSetDtoFromJSON),
  }
}

export function WorkoutExerciseDtoFromJSONTyped(json: Json, _ignored: boolean): WorkoutExerciseDto {
  return WorkoutExerciseDtoFromJSON(json)
}

export function WorkoutExerciseDtoToJSON(value?: WorkoutExerciseDto | null): Json {
  if (value === null || value === undefined) return value
  return {
    exerciseId: value.exerciseId,
    sequence: value.sequence,
    isSuperset: value.isSuperset,
    metric: value.metric,
    units: value.units.map(SetUnitToJSON),
    supersetStarts: value.supersetStarts,
    notes: value.notes,
    id: value.id,
    sets: value.sets.map(WorkoutSetDtoToJSON),
  }
}

/** One set. */
export interface WorkoutSetDto {
  id: string
  /** The id with which it was logged. Each edit of the workout gives it another id. */
  origin?: string | null
  /** From 1, in the order of the list. */
  sequence: number
  /** The app saw a personal record while the workout ran. */
  isProgress: boolean
  weight: number
  type: SetType
  /** Milliseconds when the exercise is measured in time. */
  reps: number
  /** Rest before this set. */
  timer: number
  /** Perceived exertion, 6 to 10 in steps of 0.5. */
  rpe?: number | null
  /** Four characters, digits or X. */
  tempo?: string | null
  /** One per band; weight is their sum. */
  bandWeights: number[]
  /** Unused; the app sends 0. */
  bodyweight: number
  /** Best estimated one-rep max so far. The four flags come from the backend; the app sends false. */
  isRepMaxBest: boolean
  isVolumeBest: boolean
  isWeightBest: boolean
  /** Most repetitions, or the longest time. */
  isRepsBest: boolean
}

export function WorkoutSetDtoFromJSON(json: Json): WorkoutSetDto {
  if (json === null || json === undefined) return json
  return {
    id: json.id,
    origin: json.origin ?? undefined,
    sequence: json.sequence,
    isProgress: json.isProgress,
    weight: json.weight,
    type: json.type,
    reps: json.reps,
    timer: json.timer,
    rpe: json.rpe ?? undefined,
    tempo: json.tempo ?? undefined,
    bandWeights: json.bandWeights,
    bodyweight: json.bodyweight,
    isRepMaxBest: json.isRepMaxBest,
    isVolumeBest: json.isVolumeBest,
    isWeightBest: json.isWeightBest,
    isRepsBest: json.isRepsBest,
  }
}

export function WorkoutSetDtoFromJSONTyped(json: Json, _ignored: boolean): WorkoutSetDto {
  return WorkoutSetDtoFromJSON(json)
}

export function WorkoutSetDtoToJSON(value?: WorkoutSetDto | null): Json {
  if (value === null || value === undefined) return value
  return {
    id: value.id,
    origin: value.origin,
    sequence: value.sequence,
    isProgress: value.isProgress,
    weight: value.weight,
    type: value.type,
    reps: value.reps,
    timer: value.timer,
    rpe: value.rpe,
    tempo: value.tempo,
    bandWeights: value.bandWeights,
    bodyweight: value.bodyweight,
    isRepMaxBest: value.isRepMaxBest,
    isVolumeBest: value.isVolumeBest,
    isWeightBest: value.isWeightBest,
    isRepsBest: value.isRepsBest,
  }
}

export interface WorkoutDtoPaged {
  currentPage?: number | null
  resultsPerPage?: number | null
  totalPages?: number | null
  totalResults?: number | null
  items: WorkoutDto[]
  empty?: boolean | null
}

export function WorkoutDtoPagedFromJSON(json: Json): WorkoutDtoPaged {
  if (json === null || json === undefined) return json
  return {
    currentPage: json.currentPage ?? undefined,
    resultsPerPage: json.resultsPerPage ?? undefined,
    totalPages: json.totalPages ?? undefined,
    totalResults: json.totalResults ?? undefined,
    items: json.items.map(WorkoutDtoFromJSON),
    empty: json.empty ?? undefined,
  }
}

export function WorkoutDtoPagedFromJSONTyped(json: Json, _ignored: boolean): WorkoutDtoPaged {
  return WorkoutDtoPagedFromJSON(json)
}

export function WorkoutDtoPagedToJSON(value?: WorkoutDtoPaged | null): Json {
  if (value === null || value === undefined) return value
  return {
    currentPage: value.currentPage,
    resultsPerPage: value.resultsPerPage,
    totalPages: value.totalPages,
    totalResults: value.totalResults,
    items: value.items.map(WorkoutDtoToJSON),
  }
}

/** What the workout panel compares for an exercise. */
export const ExerciseMetric = {
  NOT_SET: 'NOT_SET',
  ONE_REP_MAX: 'ONE_REP_MAX',
  TOTAL_VOLUME: 'TOTAL_VOLUME',
  VOLUME_INCREASE: 'VOLUME_INCREASE',
  REPS_DIFF: 'REPS_DIFF',
  WEIGHT_DIFF: 'WEIGHT_DIFF',
  TIME_DIFF: 'TIME_DIFF',
  INTENSITY_ONE_REP_MAX: 'INTENSITY_ONE_REP_MAX',
} as const
export type ExerciseMetric = (typeof ExerciseMetric)[keyof typeof ExerciseMetric]
export const ExerciseMetricFromJSON = same<ExerciseMetric>
export const ExerciseMetricFromJSONTyped = sameTyped<ExerciseMetric>
export const ExerciseMetricToJSON = same<ExerciseMetric>

export const SetType = {
  NORMAL: 'NORMAL',
  WARM_UP: 'WARM_UP',
  DROPSET: 'DROPSET',
  MYO_REPS: 'MYO_REPS',
} as const
export type SetType = (typeof SetType)[keyof typeof SetType]
export const SetTypeFromJSON = same<SetType>
export const SetTypeFromJSONTyped = sameTyped<SetType>
export const SetTypeToJSON = same<SetType>

/** Logged workouts */
export class WorkoutApi extends BaseAPI {
  /**
   * One page of a user's workouts, newest first.
   * @param userId A pupil of the caller; the caller when left out.
   * @param page Counts from 1; 0 is the first page too.
   * @param results Size of a page.
   */
  async v2WorkoutGet(
    userId?: string,
    orderBy?: string,
    sortOrder?: string,
    page?: number,
    results?: number,
  ): Promise<WorkoutDtoPaged> {
    return (await this.v2WorkoutGetRaw({ userId, orderBy, sortOrder, page, results })).value()
  }

  async v2WorkoutGetRaw(args: {
    userId?: string
    orderBy?: string
    sortOrder?: string
    page?: number
    results?: number
  }) {
    const response = await this.send({
      name: 'v2WorkoutGet',
      method: 'GET',
      path: '/v2/workout',
      query: {
        UserId: args.userId,
        OrderBy: args.orderBy,
        SortOrder: args.sortOrder,
        Page: args.page,
        Results: args.results,
      },
    })
    return new JSONApiResponse<WorkoutDtoPaged>(response, WorkoutDtoPagedFromJSON)
  }

  /**
   * Logs a workout. Sending it again answers the stored one.
   * @param targetUserId The pupil for whom a coach acts; the caller when left out.
   */
  async v2WorkoutPost(workoutDto: WorkoutDto, targetUserId?: string): Promise<WorkoutDto> {
    return (await this.v2WorkoutPostRaw({ workoutDto, targetUserId })).value()
  }

  async v2WorkoutPostRaw(args: { workoutDto: WorkoutDto; targetUserId?: string }) {
    const response = await this.send({
      name: 'v2WorkoutPost',
      method: 'POST',
      path: '/v2/workout',
      required: { workoutDto: args.workoutDto },
      query: { targetUserId: args.targetUserId },
      json: WorkoutDtoToJSON(args.workoutDto),
    })
    return new JSONApiResponse<WorkoutDto>(response, WorkoutDtoFromJSON)
  }

  /**
   * Changes a workout.
   * What somebody else has changed since the edit's base stays, unless the edit changes it too.
   * @param targetUserId The pupil for whom a coach acts; the caller when left out.
   */
  async v2WorkoutPut(workoutDto: WorkoutEdit, targetUserId?: string): Promise<WorkoutDto> {
    return (await this.v2WorkoutPutRaw({ workoutDto, targetUserId })).value()
  }

  async v2WorkoutPutRaw(args: { workoutDto: WorkoutEdit; targetUserId?: string }) {
    const response = await this.send({
      name: 'v2WorkoutPut',
      method: 'PUT',
      path: '/v2/workout',
      required: { workoutDto: args.workoutDto },
      query: { targetUserId: args.targetUserId },
      json: WorkoutEditToJSON(args.workoutDto),
    })
    return new JSONApiResponse<WorkoutDto>(response, WorkoutDtoFromJSON)
  }

  /** The caller's whole history, newest first. */
  async workoutGet(): Promise<WorkoutDto[]> {
    return (await this.workoutGetRaw()).value()
  }

  async workoutGetRaw() {
    const response = await this.send({ name: 'workoutGet', method: 'GET', path: '/Workout' })
    return new JSONApiResponse<WorkoutDto[]>(response, listOf(WorkoutDtoFromJSON))
  }

  /**
   * Deletes a workout.
   * @param key Tells a repeated deletion from a new one.
   */
  async workoutDelete(id?: string, key?: string): Promise<void> {
    return (await this.workoutDeleteRaw({ id, key })).value()
  }

  async workoutDeleteRaw(args: { id?: string; key?: string }) {
    const response = await this.send({
      name: 'workoutDelete',
      method: 'DELETE',
      path: '/Workout',
      query: { id: args.id, key: args.key },
    })
    return new VoidApiResponse(response)
  }

  /** Recomputes the records of all workouts and answers the whole history. */
  async workoutEqualizeProgressesV2Post(): Promise<WorkoutDto[]> {
    return (await this.workoutEqualizeProgressesV2PostRaw()).value()
  }

  async workoutEqualizeProgressesV2PostRaw() {
    const response = await this.send({
      name: 'workoutEqualizeProgressesV2Post',
      method: 'POST',
      path: '/Workout/equalize/progressesV2',
    })
    return new JSONApiResponse<WorkoutDto[]>(response, listOf(WorkoutDtoFromJSON))
  }

  /** One workout: an own one, a pupil's, or one received in a chat. */
  async workoutIdGet(id: string): Promise<WorkoutDto> {
    return (await this.workoutIdGetRaw({ id })).value()
  }

  async workoutIdGetRaw(args: { id: string }) {
    const response = await this.send({
      name: 'workoutIdGet',
      method: 'GET',
      path: '/Workout/{id}',
      required: { id: args.id },
    })
    return new JSONApiResponse<WorkoutDto>(response, WorkoutDtoFromJSON)
  }
}
