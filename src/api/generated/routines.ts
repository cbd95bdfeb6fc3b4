// Written by `npm run generate` from the contract. Change it there.
import { BaseAPI } from '../runtime/baseApi'
import type { FileReference } from '../runtime/configuration'
import { type Json, listOf } from '../runtime/json'
import { JSONApiResponse, VoidApiResponse } from '../runtime/responses'
import {
  type ImageDto,
  ImageDtoFromJSON,
  ImageDtoToJSON,
  type AdvancementLevel,
  type WorkoutGoal,
  type WorkoutType,
} from './account'
import { type SetUnit, SetUnitFromJSON, SetUnitToJSON } from './exercises'
import type { ExerciseMetric, SetType } from './workouts'

/** A template from which workouts start. Stored and sent like workouts. */
export interface RoutineDto {
  /**
   * Set by whoever builds the object, since it is not optional here. CreateRoutine has no such
   * field, so a routine sent in that shape carries no time of creation.
   */
  createdAt: number
  updatedAt?: number | null
  syncedAt?: number | null
  id: string
  userId?: string | null
  name: string
  notes?: string | null
  lastUsedAt?: number | null
  /** Its folder. */
  routineGroupId?: string | null
  /**
   * Must be an array, even if empty: both converters call map on it without a check, so a missing
   * list throws a TypeError while an empty one stays empty.
   */
  exercises: RoutineExerciseDto[]
}

/**
 * Builds a fresh object from named fields, so a key that isn't listed here is dropped. A new field
 * of the contract stays invisible to callers until it is in the interface and in both converters.
 * Required fields are copied unchecked; only the list of exercises is converted further, item by
 * item.
 */
export function RoutineDtoFromJSON(json: Json): RoutineDto {
  // Null and undefined come back as they are, although the return type doesn't say so. The guard
  // keeps the property reads below from throwing, and it lets a parent pass on an optional nested
  // value, as RoutineEditFromJSON does with base.
  if (json === null || json === undefined) return json
  return {
    createdAt: json.createdAt,
    updatedAt: json.updatedAt ?? undefined,
    syncedAt: json.syncedAt ?? undefined,
    id: json.id,
    userId: json.userId ?? undefined,
    name: json.name,
    notes: json.notes ?? undefined,
    lastUsedAt: json.lastUsedAt ?? undefined,
    routineGroupId: json.routineGroupId ?? undefined,
    exercises: json.exercises.map(RoutineExerciseDtoFromJSON),
  }
}

/**
 * Gives the same result as RoutineDtoFromJSON whatever the second argument is; the other
 * FromJSONTyped functions here follow the same pattern.
 */
export function RoutineDtoFromJSONTyped(json: Json, _ignored: boolean): RoutineDto {
  return RoutineDtoFromJSON(json)
}

/**
 * Mirror of RoutineDtoFromJSON with one difference: optional fields keep their null.
 * JSON.stringify writes a null but leaves out an undefined, so notes: null is sent as null while
 * unset notes vanish from the body. A null that was read with RoutineDtoFromJSON has become
 * undefined and is therefore left out when the routine is sent back.
 */
export function RoutineDtoToJSON(value?: RoutineDto | null): Json {
  if (value === null || value === undefined) return value
  return {
    createdAt: value.createdAt,
    updatedAt: value.updatedAt,
    syncedAt: value.syncedAt,
    id: value.id,
    userId: value.userId,
    name: value.name,
    notes: value.notes,
    lastUsedAt: value.lastUsedAt,
    routineGroupId: value.routineGroupId,
    exercises: value.exercises.map(RoutineExerciseDtoToJSON),
  }
}

/** A routine as it was edited. */
export interface RoutineEdit {
  createdAt: number
  updatedAt?: number | null
  syncedAt?: number | null
  id: string
  userId?: string | null
  name: string
  notes?: string | null
  lastUsedAt?: number | null
  /** Its folder. */
  routineGroupId?: string | null
  /**
   * The full list after the edit, in the same shape as in RoutineDto; it is not a list of
   * differences. What was there before travels separately in base.
   */
  exercises: RoutineExerciseDto[]
  /** The copy from which it was edited. */
  base?: RoutineDto | null
  /** It holds what was done in a workout. Unlike an edit by hand it brings back nothing that was deleted meanwhile. */
  isResult?: boolean | null
}

/**
 * Reads the fields of a routine and the two extra ones. The fallback uses ?? and not ||, so
 * isResult: false stays false and only null turns into undefined.
 */
export function RoutineEditFromJSON(json: Json): RoutineEdit {
  if (json === null || json === undefined) return json
  return {
    createdAt: json.createdAt,
    updatedAt: json.updatedAt ?? undefined,
    syncedAt: json.syncedAt ?? undefined,
    id: json.id,
    userId: json.userId ?? undefined,
    name: json.name,
    notes: json.notes ?? undefined,
    lastUsedAt: json.lastUsedAt ?? undefined,
    routineGroupId: json.routineGroupId ?? undefined,
    exercises: json.exercises.map(RoutineExerciseDtoFromJSON),
    base: RoutineDtoFromJSON(json.base ?? undefined),
    isResult: json.isResult ?? undefined,
  }
}

export function RoutineEditFromJSONTyped(json: Json, _ignored: boolean): RoutineEdit {
  return RoutineEditFromJSON(json)
}

/**
 * Needed for edits because RoutineDtoToJSON would silently drop base and isResult. The base goes
 * through RoutineDtoToJSON, so it is a plain routine without a base of its own and edits can't
 * nest. An absent base stays absent, and a null one stays null.
 */
export function RoutineEditToJSON(value?: RoutineEdit | null): Json {
  if (value === null || value === undefined) return value
  return {
    createdAt: value.createdAt,
    updatedAt: value.updatedAt,
    syncedAt: value.syncedAt,
    id: value.id,
    userId: value.userId,
    name: value.name,
    notes: value.notes,
    lastUsedAt: value.lastUsedAt,
    routineGroupId: value.routineGroupId,
    exercises: value.exercises.map(RoutineExerciseDtoToJSON),
    base: RoutineDtoToJSON(value.base),
    isResult: value.isResult,
  }
}

/** One exercise of a routine. As in WorkoutExerciseDto. */
export interface RoutineExerciseDto {
  /**
   * Refers to the exercise by id only. Its name and other details are not part of a routine and
   * have to be looked up elsewhere.
   */
  exerciseId: string
  /**
   * Position is stored as data, apart from the place in the array. The converters keep the array
   * order and neither sort nor renumber, so code that moves an exercise has to keep both in step.
   */
  sequence: number
  isSuperset: boolean
  metric: ExerciseMetric
  /**
   * A list that must be present, as the converters map over it without a check. Each entry goes
   * through the SetUnit converters, unlike metric, which is copied as it is.
   */
  units: SetUnit[]
  supersetStarts?: boolean | null
  notes?: string | null
  sets: RoutineSetDto[]
}

/**
 * Middle step of reading a routine: called once for each exercise by RoutineDtoFromJSON and
 * RoutineEditFromJSON, and itself calling RoutineSetDtoFromJSON for each set. A missing units or
 * sets list throws here and makes the whole routine fail to convert.
 */
export function RoutineExerciseDtoFromJSON(json: Json): RoutineExerciseDto {
  if (json === null || json === undefined) return json
  return {
    exerciseId: json.exerciseId,
    sequence: json.sequence,
    isSuperset: json.isSuperset,
    metric: json.metric,
    units: json.units.map(SetUnitFromJSON),
    supersetStarts: json.supersetStarts ?? undefined,
    notes: json.notes ?? undefined,
    sets: json.sets.map(RoutineSetDtoFromJSON),
  }
}

export function RoutineExerciseDtoFromJSONTyped(json: Json, _ignored: boolean): RoutineExerciseDto {
  return RoutineExerciseDtoFromJSON(json)
}

/**
 * Middle step of writing, shared by routines and edits, so a field added here reaches
 * v2RoutinePost, v2RoutinePut and the base of an edit at once. supersetStarts keeps the difference
 * between false, null and unset.
 */
export function RoutineExerciseDtoToJSON(value?: RoutineExerciseDto | null): Json {
  if (value === null || value === undefined) return value
  return {
    exerciseId: value.exerciseId,
    sequence: value.sequence,
    isSuperset: value.isSuperset,
    metric: value.metric,
    units: value.units.map(SetUnitToJSON),
    supersetStarts: value.supersetStarts,
    notes: value.notes,
    sets: value.sets.map(RoutineSetDtoToJSON),
  }
}

/** The targets of one set. */
export interface RoutineSetDto {
  /**
   * Position among the sets of its exercise, kept as data. The converters copy it without
   * comparing it to the index in the array.
   */
  sequence: number
  /** Milliseconds when the exercise is measured in time; so are maxReps and reps. */
  minReps?: number | null
  /**
   * Upper end of the target range. For an exercise measured in time, a target of 30 to 45 seconds
   * is minReps 30000 and maxReps 45000; for a counted one, 8 to 12 repetitions are simply 8 and
   * 12. Nothing here checks that the minimum is not above the maximum.
   */
  maxReps?: number | null
  /**
   * Lower bound of the rest in milliseconds, so 90 seconds are 90000. It may be unset while
   * maxRestTimeMs is set, which then is the rest itself and not a bound.
   */
  minRestTimeMs?: number | null
  /** Rest before this set, or its upper bound. */
  maxRestTimeMs?: number | null
  /** Four characters, digits or X. */
  tempo?: string | null
  /**
   * The one field besides sequence that each set must have; the targets may all be unset.
   */
  type: SetType
  weight?: number | null
  /** Rest before this set. */
  timer?: number | null
  /** As done, when the routine comes from a workout. */
  reps?: number | null
}

/**
 * Lowest level of reading. Because of ??, a zero survives: with weight: 0 and reps: null the
 * result has weight 0 and reps undefined. With || the weight would be lost as well, and a set with
 * no load would look like one without a weight.
 */
export function RoutineSetDtoFromJSON(json: Json): RoutineSetDto {
  if (json === null || json === undefined) return json
  return {
    sequence: json.sequence,
    minReps: json.minReps ?? undefined,
    maxReps: json.maxReps ?? undefined,
    minRestTimeMs: json.minRestTimeMs ?? undefined,
    maxRestTimeMs: json.maxRestTimeMs ?? undefined,
    tempo: json.tempo ?? undefined,
    type: json.type,
    weight: json.weight ?? undefined,
    timer: json.timer ?? undefined,
    reps: json.reps ?? undefined,
  }
}

export function RoutineSetDtoFromJSONTyped(json: Json, _ignored: boolean): RoutineSetDto {
  return RoutineSetDtoFromJSON(json)
}

/**
 * Copies numbers without rounding or converting them, so values must already be in the units of
 * the interface. Zero and null are written as they are; an undefined target disappears when the
 * body is stringified.
 */
export function RoutineSetDtoToJSON(value?: RoutineSetDto | null): Json {
  if (value === null || value === undefined) return value
  return {
    sequence: value.sequence,
    minReps: value.minReps,
    maxReps: value.maxReps,
    minRestTimeMs: value.minRestTimeMs,
    maxRestTimeMs: value.maxRestTimeMs,
    tempo: value.tempo,
    type: value.type,
    weight: value.weight,
    timer: value.timer,
    reps: value.reps,
  }
}

/** A folder of routines or of plans. */
export interface FolderDto {
  /**
   * Used as groupId when something is moved into the folder. Folders hold no list of their
   * contents; a routine points to its folder through routineGroupId.
   */
  id: string
  name: string
}

/**
 * Reads one folder, both for the list from routineGroupGet and for the single answer after adding
 * or renaming. Both fields are required and copied unchecked.
 */
export function FolderDtoFromJSON(json: Json): FolderDto {
  if (json === null || json === undefined) return json
  return {
    id: json.id,
    name: json.name,
  }
}

export function FolderDtoFromJSONTyped(json: Json, _ignored: boolean): FolderDto {
  return FolderDtoFromJSON(json)
}

/**
 * Writes the plain folder. The calls that change folders don't use it; they send commands, which
 * have their own converters.
 */
export function FolderDtoToJSON(value?: FolderDto | null): Json {
  if (value === null || value === undefined) return value
  return {
    id: value.id,
    name: value.name,
  }
}

/**
 * Has no id, so the id of a new folder is known only from the FolderDto that routineFolderPost
 * answers.
 */
export interface CreateFolderCommand {
  name: string
  /** Reserved; the caller counts. */
  userId?: string | null
}

/**
 * Reading direction of the command: a null userId becomes undefined, while name is copied without
 * a check for an empty text.
 */
export function CreateFolderCommandFromJSON(json: Json): CreateFolderCommand {
  if (json === null || json === undefined) return json
  return {
    name: json.name,
    userId: json.userId ?? undefined,
  }
}

export function CreateFolderCommandFromJSONTyped(
  json: Json,
  _ignored: boolean,
): CreateFolderCommand {
  return CreateFolderCommandFromJSON(json)
}

/**
 * Lists its fields by name, which matters because an UpdateFolderCommand also fits this parameter
 * type: its id would be left out of the body without any error.
 */
export function CreateFolderCommandToJSON(value?: CreateFolderCommand | null): Json {
  if (value === null || value === undefined) return value
  return {
    name: value.name,
    userId: value.userId,
  }
}

/**
 * The same fields as for creating, plus the id. name is required here too, so a rename always
 * states the full new name.
 */
export interface UpdateFolderCommand {
  name: string
  /** Reserved; the caller counts. */
  userId?: string | null
  /**
   * Says which folder is renamed. It travels in the body, as the path /Routine/folder has no place
   * for it.
   */
  id: string
}

export function UpdateFolderCommandFromJSON(json: Json): UpdateFolderCommand {
  if (json === null || json === undefined) return json
  return {
    name: json.name,
    userId: json.userId ?? undefined,
    id: json.id,
  }
}

export function UpdateFolderCommandFromJSONTyped(
  json: Json,
  _ignored: boolean,
): UpdateFolderCommand {
  return UpdateFolderCommandFromJSON(json)
}

/**
 * Has to write id along with name, since the body is the only part of the PUT request that
 * identifies the folder.
 */
export function UpdateFolderCommandToJSON(value?: UpdateFolderCommand | null): Json {
  if (value === null || value === undefined) return value
  return {
    name: value.name,
    userId: value.userId,
    id: value.id,
  }
}

/**
 * Identifies the folder to delete. It is sent as a JSON body with the DELETE request, unlike the
 * id in routineDelete, which goes into the query.
 */
export interface DeleteFolderCommand {
  id: string
  /** Reserved; the caller counts. */
  userId?: string | null
}

export function DeleteFolderCommandFromJSON(json: Json): DeleteFolderCommand {
  if (json === null || json === undefined) return json
  return {
    id: json.id,
    userId: json.userId ?? undefined,
  }
}

export function DeleteFolderCommandFromJSONTyped(
  json: Json,
  _ignored: boolean,
): DeleteFolderCommand {
  return DeleteFolderCommandFromJSON(json)
}

/**
 * Writes only id and userId. An UpdateFolderCommand also fits the type, and its name would be
 * dropped here.
 */
export function DeleteFolderCommandToJSON(value?: DeleteFolderCommand | null): Json {
  if (value === null || value === undefined) return value
  return {
    id: value.id,
    userId: value.userId,
  }
}

/** Which routine goes into which folder. */
export interface MoveRoutineToFolderCommand {
  /** Reserved; the caller counts. */
  userId?: string | null
  /** The folder. */
  groupId: string
  /**
   * The routine to move. Both ids are plain strings, so the compiler can't notice when routineId
   * and groupId are swapped.
   */
  routineId: string
}

/**
 * Turns a null userId into undefined and copies both ids as they come, without checking that they
 * are there.
 */
export function MoveRoutineToFolderCommandFromJSON(json: Json): MoveRoutineToFolderCommand {
  if (json === null || json === undefined) return json
  return {
    userId: json.userId ?? undefined,
    groupId: json.groupId,
    routineId: json.routineId,
  }
}

export function MoveRoutineToFolderCommandFromJSONTyped(
  json: Json,
  _ignored: boolean,
): MoveRoutineToFolderCommand {
  return MoveRoutineToFolderCommandFromJSON(json)
}

/**
 * Produces the body for routineFolderMovePut. As groupId is a required string, the command can
 * name a folder to go into but can't express taking a routine out of its folder.
 */
export function MoveRoutineToFolderCommandToJSON(value?: MoveRoutineToFolderCommand | null): Json {
  if (value === null || value === undefined) return value
  return {
    userId: value.userId,
    groupId: value.groupId,
    routineId: value.routineId,
  }
}

/** Which plan goes into which folder. */
export interface MoveToFolderCommand {
  /** Reserved; the caller counts. */
  userId?: string | null
  /** The folder. */
  groupId: string
  /** The plan. */
  entityId: string
}

/**
 * Same steps as for moving a routine, but the moved thing is read from entityId. The two commands
 * are not interchangeable because of that key.
 */
export function MoveToFolderCommandFromJSON(json: Json): MoveToFolderCommand {
  if (json === null || json === undefined) return json
  return {
    userId: json.userId ?? undefined,
    groupId: json.groupId,
    entityId: json.entityId,
  }
}

export function MoveToFolderCommandFromJSONTyped(
  json: Json,
  _ignored: boolean,
): MoveToFolderCommand {
  return MoveToFolderCommandFromJSON(json)
}

/**
 * Writes the key entityId, where the command for routines writes routineId. Renaming the property
 * in the interface alone would not be enough: the key in this object is what goes into the body.
 */
export function MoveToFolderCommandToJSON(value?: MoveToFolderCommand | null): Json {
  if (value === null || value === undefined) return value
  return {
    userId: value.userId,
    groupId: value.groupId,
    entityId: value.entityId,
  }
}

/** A curated routine. */
export interface FeaturedRoutineDto {
  /**
   * Id of the featured entry, separate from the id of the routine inside it. Changing, withdrawing
   * and setting the picture take this one, not routine.id.
   */
  id: string
  createdAt: number
  image: ImageDto
  /** True for two months. */
  isNew: boolean
  /**
   * Set by the creator and changeable later, as it is also a field of CreateFeaturedRoutine and
   * UpdateFeaturedRoutine; isNew is not.
   */
  isPublic: boolean
  advancementLevel: AdvancementLevel
  workoutType: WorkoutType
  workoutGoal: WorkoutGoal
  /**
   * The complete routine is embedded, with its exercises and sets, so showing a featured routine
   * takes no second request.
   */
  routine: RoutineDto
}

/**
 * Hands the picture and the routine to their own converters and copies the rest. The level, type
 * and goal are copied without a check against the known values, so a value that is new on the
 * server arrives here unchanged despite the declared type.
 */
export function FeaturedRoutineDtoFromJSON(json: Json): FeaturedRoutineDto {
  if (json === null || json === undefined) return json
  return {
    id: json.id,
    createdAt: json.createdAt,
    image: ImageDtoFromJSON(json.image),
    isNew: json.isNew,
    isPublic: json.isPublic,
    advancementLevel: json.advancementLevel,
    workoutType: json.workoutType,
    workoutGoal: json.workoutGoal,
    routine: RoutineDtoFromJSON(json.routine),
  }
}

export function FeaturedRoutineDtoFromJSONTyped(json: Json, _ignored: boolean): FeaturedRoutineDto {
  return FeaturedRoutineDtoFromJSON(json)
}

/**
 * Writes the full entry including id, picture and isNew. Publishing and changing use the
 * converters of their commands instead, which leave those server answers out or, for a change, add
 * only the id.
 */
export function FeaturedRoutineDtoToJSON(value?: FeaturedRoutineDto | null): Json {
  if (value === null || value === undefined) return value
  return {
    id: value.id,
    createdAt: value.createdAt,
    image: ImageDtoToJSON(value.image),
    isNew: value.isNew,
    isPublic: value.isPublic,
    advancementLevel: value.advancementLevel,
    workoutType: value.workoutType,
    workoutGoal: value.workoutGoal,
    routine: RoutineDtoToJSON(value.routine),
  }
}

/**
 * What a caller supplies to publish. The id, createdAt, image and isNew are absent and come back
 * in the FeaturedRoutineDto. The picture has its own call, featuredRoutineIdImagePost, which needs
 * that id and so can only follow.
 */
export interface CreateFeaturedRoutine {
  isPublic: boolean
  advancementLevel: AdvancementLevel
  workoutType: WorkoutType
  workoutGoal: WorkoutGoal
  /**
   * The shape without id and times. A stored RoutineDto fits this type as well;
   * CreateRoutineToJSON then writes only the fields of CreateRoutine, so its id and times don't
   * travel.
   */
  routine: CreateRoutine
}

/**
 * Converts the nested routine with CreateRoutineFromJSON and not RoutineDtoFromJSON; the latter
 * would add keys such as id and createdAt with undefined values.
 */
export function CreateFeaturedRoutineFromJSON(json: Json): CreateFeaturedRoutine {
  if (json === null || json === undefined) return json
  return {
    isPublic: json.isPublic,
    advancementLevel: json.advancementLevel,
    workoutType: json.workoutType,
    workoutGoal: json.workoutGoal,
    routine: CreateRoutineFromJSON(json.routine),
  }
}

export function CreateFeaturedRoutineFromJSONTyped(
  json: Json,
  _ignored: boolean,
): CreateFeaturedRoutine {
  return CreateFeaturedRoutineFromJSON(json)
}

/**
 * Starts the chain that writes the body: from here to CreateRoutineToJSON, then to each exercise
 * and each set. Each level picks its fields by name.
 */
export function CreateFeaturedRoutineToJSON(value?: CreateFeaturedRoutine | null): Json {
  if (value === null || value === undefined) return value
  return {
    isPublic: value.isPublic,
    advancementLevel: value.advancementLevel,
    workoutType: value.workoutType,
    workoutGoal: value.workoutGoal,
    routine: CreateRoutineToJSON(value.routine),
  }
}

/**
 * Holds the whole content again, not only what changed: all fields are required, so a caller who
 * alters just the level must still supply the routine with its exercises.
 */
export interface UpdateFeaturedRoutine {
  isPublic: boolean
  advancementLevel: AdvancementLevel
  workoutType: WorkoutType
  workoutGoal: WorkoutGoal
  routine: CreateRoutine
  /**
   * The id of the featured entry. The routine inside has none, being a CreateRoutine.
   */
  id: string
}

export function UpdateFeaturedRoutineFromJSON(json: Json): UpdateFeaturedRoutine {
  if (json === null || json === undefined) return json
  return {
    isPublic: json.isPublic,
    advancementLevel: json.advancementLevel,
    workoutType: json.workoutType,
    workoutGoal: json.workoutGoal,
    routine: CreateRoutineFromJSON(json.routine),
    id: json.id,
  }
}

export function UpdateFeaturedRoutineFromJSONTyped(
  json: Json,
  _ignored: boolean,
): UpdateFeaturedRoutine {
  return UpdateFeaturedRoutineFromJSON(json)
}

/**
 * The same body as for publishing plus id, which has to be in it because the path /FeaturedRoutine
 * is the same for each entry.
 */
export function UpdateFeaturedRoutineToJSON(value?: UpdateFeaturedRoutine | null): Json {
  if (value === null || value === undefined) return value
  return {
    isPublic: value.isPublic,
    advancementLevel: value.advancementLevel,
    workoutType: value.workoutType,
    workoutGoal: value.workoutGoal,
    routine: CreateRoutineToJSON(value.routine),
    id: value.id,
  }
}

/** A routine without id and times. */
export interface CreateRoutine {
  name: string
  notes?: string | null
  /** Reserved; the caller counts. */
  userId?: string | null
  /**
   * The folder to put it in, given by id. Null is written to the body as null, while unset is left
   * out.
   */
  routineGroupId?: string | null
  /**
   * Required even when there are none, in which case it is an empty array; both converters call
   * map on it directly.
   */
  exercises: CreateRoutineExercise[]
}

/**
 * Reads a routine in its reduced shape. If the JSON holds a full routine, its id, times and
 * lastUsedAt are skipped because they are not listed.
 */
export function CreateRoutineFromJSON(json: Json): CreateRoutine {
  if (json === null || json === undefined) return json
  return {
    name: json.name,
    notes: json.notes ?? undefined,
    userId: json.userId ?? undefined,
    routineGroupId: json.routineGroupId ?? undefined,
    exercises: json.exercises.map(CreateRoutineExerciseFromJSON),
  }
}

export function CreateRoutineFromJSONTyped(json: Json, _ignored: boolean): CreateRoutine {
  return CreateRoutineFromJSON(json)
}

/**
 * Acts as a filter when it is given a stored routine: of an object with id, createdAt and name,
 * only name and the other fields listed here get into the body.
 */
export function CreateRoutineToJSON(value?: CreateRoutine | null): Json {
  if (value === null || value === undefined) return value
  return {
    name: value.name,
    notes: value.notes,
    userId: value.userId,
    routineGroupId: value.routineGroupId,
    exercises: value.exercises.map(CreateRoutineExerciseToJSON),
  }
}

/**
 * Matches RoutineExerciseDto field for field, so either can be passed for the other. A field added
 * to only one of them can break that or get lost when a stored routine is published.
 */
export interface CreateRoutineExercise {
  exerciseId: string
  sequence: number
  isSuperset: boolean
  metric: ExerciseMetric
  units: SetUnit[]
  supersetStarts?: boolean | null
  notes?: string | null
  sets: CreateRoutineSet[]
}

/**
 * Needs both units and sets to be arrays. Null elements inside the sets list don't throw; the
 * converter of a set returns them unchanged.
 */
export function CreateRoutineExerciseFromJSON(json: Json): CreateRoutineExercise {
  if (json === null || json === undefined) return json
  return {
    exerciseId: json.exerciseId,
    sequence: json.sequence,
    isSuperset: json.isSuperset,
    metric: json.metric,
    units: json.units.map(SetUnitFromJSON),
    supersetStarts: json.supersetStarts ?? undefined,
    notes: json.notes ?? undefined,
    sets: json.sets.map(CreateRoutineSetFromJSON),
  }
}

export function CreateRoutineExerciseFromJSONTyped(
  json: Json,
  _ignored: boolean,
): CreateRoutineExercise {
  return CreateRoutineExerciseFromJSON(json)
}

/**
 * Writes the exercises of a published routine. Order is kept as given, and sequence is written as
 * it stands even when it disagrees with the place in the array.
 */
export function CreateRoutineExerciseToJSON(value?: CreateRoutineExercise | null): Json {
  if (value === null || value === undefined) return value
  return {
    exerciseId: value.exerciseId,
    sequence: value.sequence,
    isSuperset: value.isSuperset,
    metric: value.metric,
    units: value.units.map(SetUnitToJSON),
    supersetStarts: value.supersetStarts,
    notes: value.notes,
    sets: value.sets.map(CreateRoutineSetToJSON),
  }
}

/**
 * Same fields and types as RoutineSetDto, which is why the sets of a stored routine can be used
 * here without conversion.
 */
export interface CreateRoutineSet {
  sequence: number
  minReps?: number | null
  maxReps?: number | null
  minRestTimeMs?: number | null
  maxRestTimeMs?: number | null
  tempo?: string | null
  type: SetType
  weight?: number | null
  timer?: number | null
  reps?: number | null
}

/**
 * Null targets become undefined while zeros stay: maxReps: 0 gives 0, maxReps: null gives
 * undefined. Callers can thus test for undefined alone after reading.
 */
export function CreateRoutineSetFromJSON(json: Json): CreateRoutineSet {
  if (json === null || json === undefined) return json
  return {
    sequence: json.sequence,
    minReps: json.minReps ?? undefined,
    maxReps: json.maxReps ?? undefined,
    minRestTimeMs: json.minRestTimeMs ?? undefined,
    maxRestTimeMs: json.maxRestTimeMs ?? undefined,
    tempo: json.tempo ?? undefined,
    type: json.type,
    weight: json.weight ?? undefined,
    timer: json.timer ?? undefined,
    reps: json.reps ?? undefined,
  }
}

export function CreateRoutineSetFromJSONTyped(json: Json, _ignored: boolean): CreateRoutineSet {
  return CreateRoutineSetFromJSON(json)
}

/**
 * Last level of the chain that starts in CreateFeaturedRoutineToJSON or
 * UpdateFeaturedRoutineToJSON. A field missing from this list would be lost in both calls without
 * an error.
 */
export function CreateRoutineSetToJSON(value?: CreateRoutineSet | null): Json {
  if (value === null || value === undefined) return value
  return {
    sequence: value.sequence,
    minReps: value.minReps,
    maxReps: value.maxReps,
    minRestTimeMs: value.minRestTimeMs,
    maxRestTimeMs: value.maxRestTimeMs,
    tempo: value.tempo,
    type: value.type,
    weight: value.weight,
    timer: value.timer,
    reps: value.reps,
  }
}

/** Templates of workouts, and their folders */
export class RoutineApi extends BaseAPI {
  /** The caller's routines. */
  async routineGet(): Promise<RoutineDto[]> {
    // The inner await is needed first: value() belongs to the response wrapper, not to the
    // promise. The other plain methods follow the same two steps, sending through their Raw twin
    // and then taking the value.
    return (await this.routineGetRaw()).value()
  }

  /**
   * For callers who want the response wrapper and not just the result. A failure in send is not
   * caught here, so it rejects this method and the plain one alike.
   */
  async routineGetRaw() {
    const response = await this.send({ name: 'routineGet', method: 'GET', path: '/Routine' })
    // The answer is an array, so the converter for one routine is wrapped with listOf. Passing
    // RoutineDtoFromJSON alone would read fields such as name from the array itself.
    return new JSONApiResponse<RoutineDto[]>(response, listOf(RoutineDtoFromJSON))
  }

  /**
   * Deletes a routine.
   * @param key Tells a repeated deletion from a new one.
   */
  async routineDelete(id: string, key?: string): Promise<void> {
    return (await this.routineDeleteRaw({ id, key })).value()
  }

  /**
   * The id is given twice on purpose: required names what must be present, query is what goes into
   * the address. key is only in the query, because it may be unset. To have a repeated deletion
   * recognised, a caller must pass the same key again.
   */
  async routineDeleteRaw(args: { id: string; key?: string }) {
    const response = await this.send({
      name: 'routineDelete',
      method: 'DELETE',
      path: '/Routine',
      required: { id: args.id },
      query: { id: args.id, key: args.key },
    })
    return new VoidApiResponse(response)
  }

  /** Adds a folder. */
  async routineFolderPost(createFolderCommand: CreateFolderCommand): Promise<FolderDto> {
    return (await this.routineFolderPostRaw({ createFolderCommand })).value()
  }

  /**
   * Raw methods with a body list the command under required and its converted form under json. The
   * converter returns undefined for a missing command, so required is the entry that tells send
   * the argument itself is needed.
   */
  async routineFolderPostRaw(args: { createFolderCommand: CreateFolderCommand }) {
    const response = await this.send({
      name: 'routineFolderPost',
      method: 'POST',
      path: '/Routine/folder',
      required: { createFolderCommand: args.createFolderCommand },
      json: CreateFolderCommandToJSON(args.createFolderCommand),
    })
    return new JSONApiResponse<FolderDto>(response, FolderDtoFromJSON)
  }

  /** Renames a folder. */
  async routineFolderPut(updateFolderCommand: UpdateFolderCommand): Promise<FolderDto> {
    return (await this.routineFolderPutRaw({ updateFolderCommand })).value()
  }

  /**
   * Shares its path with adding and deleting a folder; only the HTTP method and the body tell the
   * three apart.
   */
  async routineFolderPutRaw(args: { updateFolderCommand: UpdateFolderCommand }) {
    const response = await this.send({
      name: 'routineFolderPut',
      method: 'PUT',
      path: '/Routine/folder',
      required: { updateFolderCommand: args.updateFolderCommand },
      json: UpdateFolderCommandToJSON(args.updateFolderCommand),
    })
    return new JSONApiResponse<FolderDto>(response, FolderDtoFromJSON)
  }

  /** Deletes a folder; its routines stay. */
  async routineFolderDelete(deleteFolderCommand: DeleteFolderCommand): Promise<void> {
    return (await this.routineFolderDeleteRaw({ deleteFolderCommand })).value()
  }

  /**
   * Answers with VoidApiResponse, so there is no folder to read back. Routines held in memory may
   * still carry the deleted id in routineGroupId; nothing here updates them.
   */
  async routineFolderDeleteRaw(args: { deleteFolderCommand: DeleteFolderCommand }) {
    const response = await this.send({
      name: 'routineFolderDelete',
      method: 'DELETE',
      path: '/Routine/folder',
      required: { deleteFolderCommand: args.deleteFolderCommand },
      json: DeleteFolderCommandToJSON(args.deleteFolderCommand),
    })
    return new VoidApiResponse(response)
  }

  /** Puts a routine into a folder. */
  async routineFolderMovePut(
    moveRoutineToFolderCommand: MoveRoutineToFolderCommand,
  ): Promise<RoutineDto> {
    return (await this.routineFolderMovePutRaw({ moveRoutineToFolderCommand })).value()
  }

  /**
   * The answer is the moved routine and not the folder, hence RoutineDtoFromJSON. Callers can
   * replace their copy of the routine with it.
   */
  async routineFolderMovePutRaw(args: { moveRoutineToFolderCommand: MoveRoutineToFolderCommand }) {
    const response = await this.send({
      name: 'routineFolderMovePut',
      method: 'PUT',
      path: '/Routine/folder/move',
      required: { moveRoutineToFolderCommand: args.moveRoutineToFolderCommand },
      json: MoveRoutineToFolderCommandToJSON(args.moveRoutineToFolderCommand),
    })
    return new JSONApiResponse<RoutineDto>(response, RoutineDtoFromJSON)
  }

  /** The folders of routines. */
  async routineGroupGet(): Promise<FolderDto[]> {
    return (await this.routineGroupGetRaw()).value()
  }

  /**
   * Returns folders with id and name only. To show what is in them, match each id with the
   * routineGroupId of the routines from routineGet.
   */
  async routineGroupGetRaw() {
    const response = await this.send({
      name: 'routineGroupGet',
      method: 'GET',
      path: '/Routine/group',
    })
    return new JSONApiResponse<FolderDto[]>(response, listOf(FolderDtoFromJSON))
  }

  /** One routine: an own one, or one received in a chat. */
  async routineIdGet(id: string): Promise<RoutineDto> {
    return (await this.routineIdGetRaw({ id })).value()
  }

  /**
   * The path holds the placeholder {id} and there is no query, so required is the only place from
   * which send can take the value. The key there has to be spelled like the placeholder.
   */
  async routineIdGetRaw(args: { id: string }) {
    const response = await this.send({
      name: 'routineIdGet',
      method: 'GET',
      path: '/Routine/{id}',
      required: { id: args.id },
    })
    return new JSONApiResponse<RoutineDto>(response, RoutineDtoFromJSON)
  }

  /** Adds a routine. Sending it again answers the stored one. */
  async v2RoutinePost(routineDto: RoutineDto): Promise<RoutineDto> {
    return (await this.v2RoutinePostRaw({ routineDto })).value()
  }

  /**
   * Sends a full RoutineDto, so the id and createdAt are chosen before the request. A retry should
   * pass the same object: with a new id it would no longer be the same routine. An edit also fits
   * the parameter type, but its base and isResult would be dropped.
   */
  async v2RoutinePostRaw(args: { routineDto: RoutineDto }) {
    const response = await this.send({
      name: 'v2RoutinePost',
      method: 'POST',
      path: '/v2/routine',
      required: { routineDto: args.routineDto },
      json: RoutineDtoToJSON(args.routineDto),
    })
    return new JSONApiResponse<RoutineDto>(response, RoutineDtoFromJSON)
  }

  /** Changes a routine, as v2WorkoutPut does a workout. */
  async v2RoutinePut(routineDto: RoutineEdit): Promise<RoutineDto> {
    return (await this.v2RoutinePutRaw({ routineDto })).value()
  }

  /**
   * The argument is called routineDto yet holds a RoutineEdit, and RoutineEditToJSON is what gets
   * base and isResult into the body. A plain RoutineDto is accepted too, as both extras are
   * optional. The answer is a RoutineDto without them, so it can serve as the base of the next
   * edit.
   */
  async v2RoutinePutRaw(args: { routineDto: RoutineEdit }) {
    const response = await this.send({
      name: 'v2RoutinePut',
      method: 'PUT',
      path: '/v2/routine',
      required: { routineDto: args.routineDto },
      json: RoutineEditToJSON(args.routineDto),
    })
    return new JSONApiResponse<RoutineDto>(response, RoutineDtoFromJSON)
  }
}

/** Curated routines for everybody */
export class FeaturedRoutineApi extends BaseAPI {
  /** All featured routines. */
  async featuredRoutineGet(): Promise<FeaturedRoutineDto[]> {
    return (await this.featuredRoutineGetRaw()).value()
  }

  /**
   * Takes no filter or page, and converts each entry with its embedded routine, so one entry
   * without a list of exercises makes reading the whole list fail.
   */
  async featuredRoutineGetRaw() {
    const response = await this.send({
      name: 'featuredRoutineGet',
      method: 'GET',
      path: '/FeaturedRoutine',
    })
    return new JSONApiResponse<FeaturedRoutineDto[]>(response, listOf(FeaturedRoutineDtoFromJSON))
  }

  /** Publishes a routine. */
  async featuredRoutinePost(
    createFeaturedRoutine: CreateFeaturedRoutine,
  ): Promise<FeaturedRoutineDto> {
    return (await this.featuredRoutinePostRaw({ createFeaturedRoutine })).value()
  }

  /**
   * The command goes out without an id, and the answer brings the full entry. Keep its id for a
   * later change, withdrawal or picture.
   */
  async featuredRoutinePostRaw(args: { createFeaturedRoutine: CreateFeaturedRoutine }) {
    const response = await this.send({
      name: 'featuredRoutinePost',
      method: 'POST',
      path: '/FeaturedRoutine',
      required: { createFeaturedRoutine: args.createFeaturedRoutine },
      json: CreateFeaturedRoutineToJSON(args.createFeaturedRoutine),
    })
    return new JSONApiResponse<FeaturedRoutineDto>(response, FeaturedRoutineDtoFromJSON)
  }

  /** Changes a featured routine. */
  async featuredRoutinePut(
    updateFeaturedRoutine: UpdateFeaturedRoutine,
  ): Promise<FeaturedRoutineDto> {
    return (await this.featuredRoutinePutRaw({ updateFeaturedRoutine })).value()
  }

  /**
   * The id is inside the command and is not passed separately. The answer is the entry as a
   * FeaturedRoutineDto, which includes the picture although the command has none.
   */
  async featuredRoutinePutRaw(args: { updateFeaturedRoutine: UpdateFeaturedRoutine }) {
    const response = await this.send({
      name: 'featuredRoutinePut',
      method: 'PUT',
      path: '/FeaturedRoutine',
      required: { updateFeaturedRoutine: args.updateFeaturedRoutine },
      json: UpdateFeaturedRoutineToJSON(args.updateFeaturedRoutine),
    })
    return new JSONApiResponse<FeaturedRoutineDto>(response, FeaturedRoutineDtoFromJSON)
  }

  /** Withdraws a featured routine. */
  async featuredRoutineDelete(id?: string): Promise<void> {
    return (await this.featuredRoutineDeleteRaw({ id })).value()
  }

  /**
   * The id goes into the query only and may be undefined by its type, so there is no required
   * entry as in routineDeleteRaw.
   */
  async featuredRoutineDeleteRaw(args: { id?: string }) {
    const response = await this.send({
      name: 'featuredRoutineDelete',
      method: 'DELETE',
      path: '/FeaturedRoutine',
      query: { id: args.id },
    })
    return new VoidApiResponse(response)
  }

  /** Replaces the picture of a featured routine. */
  async featuredRoutineIdImagePost(id: string, image?: Blob | FileReference): Promise<ImageDto> {
    return (await this.featuredRoutineIdImagePostRaw({ id, image })).value()
  }

  /**
   * Sends a form and not JSON, since the picture is a Blob or a file reference. The form field is
   * Image with a capital letter, unlike the argument image. The id fills the placeholder in the
   * path, and the answer is just the new ImageDto, so a caller has to put it into its own copy of
   * the featured routine.
   */
  async featuredRoutineIdImagePostRaw(args: { id: string; image?: Blob | FileReference }) {
    const response = await this.send({
      name: 'featuredRoutineIdImagePost',
      method: 'POST',
      path: '/FeaturedRoutine/{id}/image',
      required: { id: args.id },
      form: { Image: args.image },
    })
    return new JSONApiResponse<ImageDto>(response, ImageDtoFromJSON)
  }
}
