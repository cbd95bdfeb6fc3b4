// Written by `npm run generate` from the contract. Change it there.
import { BaseAPI } from '../runtime/baseApi'
import { exists, type Json, listOf, same, sameTyped } from '../runtime/json'
import { JSONApiResponse, VoidApiResponse } from '../runtime/responses'

/** One circumference. */
export interface BodyMeasurementDto {
  id: string
  /**
   * Both converters below copy this number as it stands. ChangeBodyMeasurement has a Date under
   * the same name, so a value read here must be wrapped in a Date before it goes into a change.
   */
  createdAt: number
  bodyPart: MeasureMuscleGroup
  circumference: number
}

/**
 * Builds a new object from the named members, so whatever else the JSON holds is dropped. There is
 * no check of presence or type: a missing circumference comes out as undefined although the
 * interface calls it required.
 */
export function BodyMeasurementDtoFromJSON(json: Json): BodyMeasurementDto {
  // Null and undefined come back unchanged, which the return type does not show. Converters that
  // nest others rely on this form to pass an absent value along without testing it first.
  if (json === null || json === undefined) return json
  // bodyPart is copied as the string it is, not looked up in MeasureMuscleGroup, so a value
  // outside that list passes through.
  return {
    id: json.id,
    createdAt: json.createdAt,
    bodyPart: json.bodyPart,
    circumference: json.circumference,
  }
}

/**
 * Gives the same result for true and false, because the second argument is not read.
 */
export function BodyMeasurementDtoFromJSONTyped(json: Json, _ignored: boolean): BodyMeasurementDto {
  return BodyMeasurementDtoFromJSON(json)
}

/**
 * Yields a plain object, not JSON text; turning it into a string is left to whoever takes the
 * result.
 */
export function BodyMeasurementDtoToJSON(value?: BodyMeasurementDto | null): Json {
  if (value === null || value === undefined) return value
  return {
    id: value.id,
    createdAt: value.createdAt,
    bodyPart: value.bodyPart,
    circumference: value.circumference,
  }
}

/**
 * Carries neither id nor createdAt. The caller first learns both from the BodyMeasurementDto that
 * bodyMeasurementPost returns.
 */
export interface CreateBodyMeasurement {
  bodyPart: MeasureMuscleGroup
  circumference: number
}

export function CreateBodyMeasurementFromJSON(json: Json): CreateBodyMeasurement {
  if (json === null || json === undefined) return json
  return {
    bodyPart: json.bodyPart,
    circumference: json.circumference,
  }
}

export function CreateBodyMeasurementFromJSONTyped(
  json: Json,
  _ignored: boolean,
): CreateBodyMeasurement {
  return CreateBodyMeasurementFromJSON(json)
}

/**
 * bodyMeasurementPostRaw sends what this returns. A member added to the interface alone would not
 * reach the request; it has to be copied here too.
 */
export function CreateBodyMeasurementToJSON(value?: CreateBodyMeasurement | null): Json {
  if (value === null || value === undefined) return value
  return {
    bodyPart: value.bodyPart,
    circumference: value.circumference,
  }
}

export interface ChangeBodyMeasurement {
  /**
   * The PUT path holds no id, so this member of the body is what tells which measurement is meant.
   */
  id: string
  bodyPart: MeasureMuscleGroup
  circumference: number
  /**
   * Can be a Date, null or undefined. On the way out the three stay distinct.
   */
  createdAt?: Date | null
}

export function ChangeBodyMeasurementFromJSON(json: Json): ChangeBodyMeasurement {
  if (json === null || json === undefined) return json
  // The date is built only after exists has agreed. Without that test new Date(undefined) would
  // give an Invalid Date, and new Date(null) would give the start of the Unix epoch, which looks
  // like a real value.
  return {
    id: json.id,
    bodyPart: json.bodyPart,
    circumference: json.circumference,
    createdAt: exists(json, 'createdAt') ? new Date(json.createdAt) : undefined,
  }
}

export function ChangeBodyMeasurementFromJSONTyped(
  json: Json,
  _ignored: boolean,
): ChangeBodyMeasurement {
  return ChangeBodyMeasurementFromJSON(json)
}

export function ChangeBodyMeasurementToJSON(value?: ChangeBodyMeasurement | null): Json {
  if (value === null || value === undefined) return value
  // The loose == null matches null and undefined alike, and the value itself is then handed on, so
  // null stays null. A Date is written in UTC: noon at two hours ahead of UTC becomes
  // T10:00:00.000Z. An Invalid Date makes toISOString throw a RangeError.
  return {
    id: value.id,
    bodyPart: value.bodyPart,
    circumference: value.circumference,
    createdAt: value.createdAt == null ? value.createdAt : value.createdAt.toISOString(),
  }
}

/** One entry of body weight. */
export interface WeightMeasurementDto {
  id: string
  createdAt: number
  weight: number
  /** The target at that time, null without one. */
  goal: number | null
  /** Percent. */
  bodyfat?: number | null
}

export function WeightMeasurementDtoFromJSON(json: Json): WeightMeasurementDto {
  if (json === null || json === undefined) return json
  // goal and bodyfat treat null differently. From { goal: null, bodyfat: null } comes a goal of
  // null, which the interface demands, and a bodyfat of undefined. A bodyfat of 0 stays 0, since
  // ?? reacts only to null and undefined.
  return {
    id: json.id,
    createdAt: json.createdAt,
    weight: json.weight,
    goal: json.goal,
    bodyfat: json.bodyfat ?? undefined,
  }
}

export function WeightMeasurementDtoFromJSONTyped(
  json: Json,
  _ignored: boolean,
): WeightMeasurementDto {
  return WeightMeasurementDtoFromJSON(json)
}

export function WeightMeasurementDtoToJSON(value?: WeightMeasurementDto | null): Json {
  if (value === null || value === undefined) return value
  return {
    id: value.id,
    createdAt: value.createdAt,
    weight: value.weight,
    goal: value.goal,
    bodyfat: value.bodyfat,
  }
}

export interface WeightMeasurementDtoPaged {
  /**
   * After WeightMeasurementDtoPagedFromJSON this is a value or undefined, because null is folded
   * into undefined there. The same holds for the other optional members of the page.
   */
  currentPage?: number | null
  resultsPerPage?: number | null
  totalPages?: number | null
  totalResults?: number | null
  items: WeightMeasurementDto[]
  empty?: boolean | null
}

export function WeightMeasurementDtoPagedFromJSON(json: Json): WeightMeasurementDtoPaged {
  if (json === null || json === undefined) return json
  // items must be present, since map on undefined throws a TypeError; the counters may be missing.
  // map also passes an index and the array, which the item converter ignores because it takes one
  // parameter.
  return {
    currentPage: json.currentPage ?? undefined,
    resultsPerPage: json.resultsPerPage ?? undefined,
    totalPages: json.totalPages ?? undefined,
    totalResults: json.totalResults ?? undefined,
    items: json.items.map(WeightMeasurementDtoFromJSON),
    empty: json.empty ?? undefined,
  }
}

export function WeightMeasurementDtoPagedFromJSONTyped(
  json: Json,
  _ignored: boolean,
): WeightMeasurementDtoPaged {
  return WeightMeasurementDtoPagedFromJSON(json)
}

export function WeightMeasurementDtoPagedToJSON(value?: WeightMeasurementDtoPaged | null): Json {
  if (value === null || value === undefined) return value
  // The result has no member empty, although the converter in the other direction reads one. An
  // object sent through both therefore comes back with empty undefined.
  return {
    currentPage: value.currentPage,
    resultsPerPage: value.resultsPerPage,
    totalPages: value.totalPages,
    totalResults: value.totalResults,
    items: value.items.map(WeightMeasurementDtoToJSON),
  }
}

export interface CreateWeightMeasurement {
  weight: number
  goal?: number | null
  bodyfat?: number | null
  /** Now, when left out. */
  createdAt?: Date
}

export function CreateWeightMeasurementFromJSON(json: Json): CreateWeightMeasurement {
  if (json === null || json === undefined) return json
  // A goal or bodyfat of null arrives as undefined, so after reading, null and left out can no
  // longer be told apart.
  return {
    weight: json.weight,
    goal: json.goal ?? undefined,
    bodyfat: json.bodyfat ?? undefined,
    createdAt: exists(json, 'createdAt') ? new Date(json.createdAt) : undefined,
  }
}

export function CreateWeightMeasurementFromJSONTyped(
  json: Json,
  _ignored: boolean,
): CreateWeightMeasurement {
  return CreateWeightMeasurementFromJSON(json)
}

export function CreateWeightMeasurementToJSON(value?: CreateWeightMeasurement | null): Json {
  if (value === null || value === undefined) return value
  // Here the test is against undefined alone, because the interface does not allow null for
  // createdAt. A null forced past the compiler would fail on the toISOString call.
  return {
    weight: value.weight,
    goal: value.goal,
    bodyfat: value.bodyfat,
    createdAt: value.createdAt === undefined ? undefined : value.createdAt.toISOString(),
  }
}

/** An entry's new values. */
export interface ChangeWeightMeasurement {
  /**
   * As id and the values are all optional, an empty object satisfies this type. The compiler does
   * not remind a caller to name the entry, unlike with ChangeBodyMeasurement.
   */
  id?: string | null
  weight?: number | null
  goal?: number | null
  bodyfat?: number | null
  /** The old one, when left out. */
  createdAt?: Date
}

export function ChangeWeightMeasurementFromJSON(json: Json): ChangeWeightMeasurement {
  if (json === null || json === undefined) return json
  return {
    id: json.id ?? undefined,
    weight: json.weight ?? undefined,
    goal: json.goal ?? undefined,
    bodyfat: json.bodyfat ?? undefined,
    createdAt: exists(json, 'createdAt') ? new Date(json.createdAt) : undefined,
  }
}

export function ChangeWeightMeasurementFromJSONTyped(
  json: Json,
  _ignored: boolean,
): ChangeWeightMeasurement {
  return ChangeWeightMeasurementFromJSON(json)
}

export function ChangeWeightMeasurementToJSON(value?: ChangeWeightMeasurement | null): Json {
  if (value === null || value === undefined) return value
  // Members left out stay undefined and null stays null; JSON.stringify drops the first and writes
  // the second. Given { id, weight: 80 }, goal and bodyfat are undefined here, and as
  // weightMeasurementPut clears what is left out, a caller who wants to keep them must pass the
  // old values again.
  return {
    id: value.id,
    weight: value.weight,
    goal: value.goal,
    bodyfat: value.bodyfat,
    createdAt: value.createdAt === undefined ? undefined : value.createdAt.toISOString(),
  }
}

/** Where a circumference is taken. */
export const MeasureMuscleGroup = {
  LEFT_BICEPS: 'LEFT_BICEPS',
  RIGHT_BICEPS: 'RIGHT_BICEPS',
  LEFT_FOREARMS: 'LEFT_FOREARMS',
  RIGHT_FOREARMS: 'RIGHT_FOREARMS',
  WRIST: 'WRIST',
  LEFT_CALF: 'LEFT_CALF',
  RIGHT_CALF: 'RIGHT_CALF',
  LEFT_HIGH_THIGH: 'LEFT_HIGH_THIGH',
  RIGHT_HIGH_THIGH: 'RIGHT_HIGH_THIGH',
  LEFT_LOWER_THIGH: 'LEFT_LOWER_THIGH',
  RIGHT_LOWER_THIGH: 'RIGHT_LOWER_THIGH',
  CHEST: 'CHEST',
  WAIST: 'WAIST',
  HIP: 'HIP',
  NECK: 'NECK',
  GLUTEUS: 'GLUTEUS',
  SHOULDERS: 'SHOULDERS',
  STOMACH: 'STOMACH',
} as const
/**
 * The union of the values of the constant above, under the same name. A new entry there widens the
 * type by itself; as const is what keeps the values literal instead of plain string.
 */
export type MeasureMuscleGroup = (typeof MeasureMuscleGroup)[keyof typeof MeasureMuscleGroup]
/**
 * Fixes the type argument without calling same, so this is that very function under a narrower
 * type. The DTO converters above do not go through it.
 */
export const MeasureMuscleGroupFromJSON = same<MeasureMuscleGroup>
export const MeasureMuscleGroupFromJSONTyped = sameTyped<MeasureMuscleGroup>
export const MeasureMuscleGroupToJSON = same<MeasureMuscleGroup>

/** Circumferences */
export class BodyMeasurementApi extends BaseAPI {
  /** The caller's measurements, newest first. */
  async bodyMeasurementGet(): Promise<BodyMeasurementDto[]> {
    // The parentheses make await finish the Raw call first; value() belongs to the wrapper it
    // resolves to, not to the promise.
    return (await this.bodyMeasurementGetRaw()).value()
  }

  /**
   * Stops one step earlier than bodyMeasurementGet and hands out the wrapper around the response,
   * for callers who want more than the converted list.
   */
  async bodyMeasurementGetRaw() {
    const response = await this.send({
      name: 'bodyMeasurementGet',
      method: 'GET',
      path: '/BodyMeasurement',
    })
    // listOf lifts the converter for one item to a whole array. Without it the array would be read
    // as a single measurement, and its id would be undefined.
    return new JSONApiResponse<BodyMeasurementDto[]>(response, listOf(BodyMeasurementDtoFromJSON))
  }

  /**
   * Adds a measurement, taken now.
   * @param targetUserId The pupil for whom a coach acts; the caller when left out.
   */
  async bodyMeasurementPost(
    createBodyMeasurement: CreateBodyMeasurement,
    targetUserId?: string,
  ): Promise<BodyMeasurementDto> {
    return (await this.bodyMeasurementPostRaw({ createBodyMeasurement, targetUserId })).value()
  }

  async bodyMeasurementPostRaw(args: {
    createBodyMeasurement: CreateBodyMeasurement
    targetUserId?: string
  }) {
    // The argument object is complete before send runs, so the converter sees a missing body
    // first. Its null test lets that case through as undefined instead of throwing, and send still
    // receives the entry under required.
    const response = await this.send({
      name: 'bodyMeasurementPost',
      method: 'POST',
      path: '/BodyMeasurement',
      required: { createBodyMeasurement: args.createBodyMeasurement },
      query: { targetUserId: args.targetUserId },
      json: CreateBodyMeasurementToJSON(args.createBodyMeasurement),
    })
    return new JSONApiResponse<BodyMeasurementDto>(response, BodyMeasurementDtoFromJSON)
  }

  /** Changes a measurement. */
  async bodyMeasurementPut(
    changeBodyMeasurement: ChangeBodyMeasurement,
  ): Promise<BodyMeasurementDto> {
    return (await this.bodyMeasurementPutRaw({ changeBodyMeasurement })).value()
  }

  async bodyMeasurementPutRaw(args: { changeBodyMeasurement: ChangeBodyMeasurement }) {
    // The body appears twice: under required as the caller gave it, with createdAt as a Date, and
    // under json in converted form, with createdAt as a string.
    const response = await this.send({
      name: 'bodyMeasurementPut',
      method: 'PUT',
      path: '/BodyMeasurement',
      required: { changeBodyMeasurement: args.changeBodyMeasurement },
      json: ChangeBodyMeasurementToJSON(args.changeBodyMeasurement),
    })
    return new JSONApiResponse<BodyMeasurementDto>(response, BodyMeasurementDtoFromJSON)
  }

  /** Deletes a measurement. */
  async bodyMeasurementDelete(id: string): Promise<void> {
    return (await this.bodyMeasurementDeleteRaw({ id })).value()
  }

  async bodyMeasurementDeleteRaw(args: { id: string }) {
    // id stands under required and under query. The path has no placeholder for it, so dropping
    // the query entry would leave the request without an id.
    const response = await this.send({
      name: 'bodyMeasurementDelete',
      method: 'DELETE',
      path: '/BodyMeasurement',
      required: { id: args.id },
      query: { id: args.id },
    })
    // No converter is passed, since the method promises no value.
    return new VoidApiResponse(response)
  }

  /** A pupil's measurements. */
  async bodyMeasurementUserIdGet(userId: string): Promise<BodyMeasurementDto[]> {
    return (await this.bodyMeasurementUserIdGetRaw({ userId })).value()
  }

  async bodyMeasurementUserIdGetRaw(args: { userId: string }) {
    // The path leaves here as a template. userId is given under required and nowhere else, and its
    // key has to match the name in braces.
    const response = await this.send({
      name: 'bodyMeasurementUserIdGet',
      method: 'GET',
      path: '/BodyMeasurement/{userId}',
      required: { userId: args.userId },
    })
    return new JSONApiResponse<BodyMeasurementDto[]>(response, listOf(BodyMeasurementDtoFromJSON))
  }

  /** A pupil's measurements, the same list as under /BodyMeasurement. */
  async v2MeasurementsUserIdGet(userId: string): Promise<BodyMeasurementDto[]> {
    return (await this.v2MeasurementsUserIdGetRaw({ userId })).value()
  }

  async v2MeasurementsUserIdGetRaw(args: { userId: string }) {
    // Differs from bodyMeasurementUserIdGetRaw in name and path only; both use the same list
    // converter, so a change to the DTO reaches both.
    const response = await this.send({
      name: 'v2MeasurementsUserIdGet',
      method: 'GET',
      path: '/v2/measurements/{userId}',
      required: { userId: args.userId },
    })
    return new JSONApiResponse<BodyMeasurementDto[]>(response, listOf(BodyMeasurementDtoFromJSON))
  }
}

/** Body weight, its goal and body fat */
export class WeightMeasurementApi extends BaseAPI {
  /**
   * One page of a user's entries, newest first.
   * @param userId A pupil of the caller; the caller when left out.
   * @param page Counts from 1; 0 is the first page too.
   * @param results Size of a page.
   */
  async weightMeasurementBrowseGet(
    userId?: string,
    orderBy?: string,
    sortOrder?: string,
    page?: number,
    results?: number,
  ): Promise<WeightMeasurementDtoPaged> {
    // Turns positions into names. To skip earlier arguments pass undefined: with (undefined,
    // undefined, undefined, 2, 20) the second page of 20 is asked for, entries 21 to 40.
    return (
      await this.weightMeasurementBrowseGetRaw({ userId, orderBy, sortOrder, page, results })
    ).value()
  }

  async weightMeasurementBrowseGetRaw(args: {
    userId?: string
    orderBy?: string
    sortOrder?: string
    page?: number
    results?: number
  }) {
    // The query names begin with a capital here, unlike targetUserId in the methods below.
    // Arguments left out are still handed over, as members with the value undefined.
    const response = await this.send({
      name: 'weightMeasurementBrowseGet',
      method: 'GET',
      path: '/WeightMeasurement/browse',
      query: {
        UserId: args.userId,
        OrderBy: args.orderBy,
        SortOrder: args.sortOrder,
        Page: args.page,
        Results: args.results,
      },
    })
    // No listOf, because the answer is one page object; its converter maps the entries inside
    // items.
    return new JSONApiResponse<WeightMeasurementDtoPaged>(
      response,
      WeightMeasurementDtoPagedFromJSON,
    )
  }

  /** The caller's entries, newest first. */
  async weightMeasurementGet(): Promise<WeightMeasurementDto[]> {
    return (await this.weightMeasurementGetRaw()).value()
  }

  async weightMeasurementGetRaw() {
    const response = await this.send({
      name: 'weightMeasurementGet',
      method: 'GET',
      path: '/WeightMeasurement',
    })
    // Unlike the browse method above, this one expects a bare array and gets no counters with it.
    return new JSONApiResponse<WeightMeasurementDto[]>(
      response,
      listOf(WeightMeasurementDtoFromJSON),
    )
  }

  /**
   * Adds an entry.
   * @param targetUserId The pupil for whom a coach acts; the caller when left out.
   */
  async weightMeasurementPost(
    createWeightMeasurement: CreateWeightMeasurement,
    targetUserId?: string,
  ): Promise<WeightMeasurementDto> {
    return (await this.weightMeasurementPostRaw({ createWeightMeasurement, targetUserId })).value()
  }

  async weightMeasurementPostRaw(args: {
    createWeightMeasurement: CreateWeightMeasurement
    targetUserId?: string
  }) {
    // targetUserId travels in the query, apart from the body, and is not under required, so
    // undefined is a valid value for it.
    const response = await this.send({
      name: 'weightMeasurementPost',
      method: 'POST',
      path: '/WeightMeasurement',
      required: { createWeightMeasurement: args.createWeightMeasurement },
      query: { targetUserId: args.targetUserId },
      json: CreateWeightMeasurementToJSON(args.createWeightMeasurement),
    })
    return new JSONApiResponse<WeightMeasurementDto>(response, WeightMeasurementDtoFromJSON)
  }

  /**
   * Changes an entry but not its date. A value left out is cleared.
   * @param targetUserId The pupil for whom a coach acts; the caller when left out.
   */
  async weightMeasurementPut(
    changeWeightMeasurement: ChangeWeightMeasurement,
    targetUserId?: string,
  ): Promise<WeightMeasurementDto> {
    return (await this.weightMeasurementPutRaw({ changeWeightMeasurement, targetUserId })).value()
  }

  async weightMeasurementPutRaw(args: {
    changeWeightMeasurement: ChangeWeightMeasurement
    targetUserId?: string
  }) {
    // The entry is named by the id inside the body; neither path nor query holds it.
    const response = await this.send({
      name: 'weightMeasurementPut',
      method: 'PUT',
      path: '/WeightMeasurement',
      required: { changeWeightMeasurement: args.changeWeightMeasurement },
      query: { targetUserId: args.targetUserId },
      json: ChangeWeightMeasurementToJSON(args.changeWeightMeasurement),
    })
    return new JSONApiResponse<WeightMeasurementDto>(response, WeightMeasurementDtoFromJSON)
  }

  /**
   * Deletes an entry.
   * @param targetUserId The pupil for whom a coach acts; the caller when left out.
   */
  async weightMeasurementDelete(id: string, targetUserId?: string): Promise<void> {
    return (await this.weightMeasurementDeleteRaw({ id, targetUserId })).value()
  }

  async weightMeasurementDeleteRaw(args: { id: string; targetUserId?: string }) {
    // id is passed as required, targetUserId only as a query value, which matches the optional
    // mark in args.
    const response = await this.send({
      name: 'weightMeasurementDelete',
      method: 'DELETE',
      path: '/WeightMeasurement',
      required: { id: args.id },
      query: { id: args.id, targetUserId: args.targetUserId },
    })
    return new VoidApiResponse(response)
  }
}
