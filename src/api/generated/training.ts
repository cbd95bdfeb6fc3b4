// Written by `npm run generate` from the contract. Change it there.
import { BaseAPI } from '../runtime/baseApi'
import { type Json, listOf } from '../runtime/json'
import { JSONApiResponse, VoidApiResponse } from '../runtime/responses'

/** A resistance band. */
export interface TrainingBandDto {
  id: string
  createdAt: number
  /**
   * Null is allowed by the type, but TrainingBandDtoFromJSON turns it into undefined, so a test
   * for `=== null` misses an absent value on a band read that way.
   */
  updatedAt?: number | null
  name: string
  description?: string | null
  /** Its resistance. */
  weight: number
  /** In RGB notation. */
  color: string
}

/**
 * Copies the listed fields into a new object, so any other property of the JSON is dropped. Values
 * are not checked: a missing name comes out as undefined although the type promises a string. An
 * optional field added to the interface but not here still compiles and is silently lost.
 */
export function TrainingBandDtoFromJSON(json: Json): TrainingBandDto {
  // Null and undefined go back unchanged, despite the return type, because the property reads
  // below would throw on them.
  if (json === null || json === undefined) return json
  // `??` replaces only null and undefined: a description of null becomes undefined, while '' stays
  // '' and an updatedAt of 0 stays 0.
  return {
    id: json.id,
    createdAt: json.createdAt,
    updatedAt: json.updatedAt ?? undefined,
    name: json.name,
    description: json.description ?? undefined,
    weight: json.weight,
    color: json.color,
  }
}

/**
 * The second argument has no effect; true and false give the same result.
 */
export function TrainingBandDtoFromJSONTyped(json: Json, _ignored: boolean): TrainingBandDto {
  return TrainingBandDtoFromJSON(json)
}

/**
 * Unlike the reading direction, this keeps null as null. A description of null stays in the result
 * as null and a missing one as undefined; JSON.stringify writes the first and leaves out the
 * second.
 */
export function TrainingBandDtoToJSON(value?: TrainingBandDto | null): Json {
  if (value === null || value === undefined) return value
  return {
    id: value.id,
    createdAt: value.createdAt,
    updatedAt: value.updatedAt,
    name: value.name,
    description: value.description,
    weight: value.weight,
    color: value.color,
  }
}

/**
 * Carries no id or createdAt. A caller finds those on the TrainingBandDto that trainingBandPost
 * resolves to.
 */
export interface CreateBand {
  name: string
  weight: number
  color: string
  description?: string | null
}

export function CreateBandFromJSON(json: Json): CreateBand {
  if (json === null || json === undefined) return json
  return {
    name: json.name,
    weight: json.weight,
    color: json.color,
    description: json.description ?? undefined,
  }
}

export function CreateBandFromJSONTyped(json: Json, _ignored: boolean): CreateBand {
  return CreateBandFromJSON(json)
}

export function CreateBandToJSON(value?: CreateBand | null): Json {
  if (value === null || value === undefined) return value
  return {
    name: value.name,
    weight: value.weight,
    color: value.color,
    description: value.description,
  }
}

/**
 * Name, weight and color are required even when only one of them changes, so the caller has to
 * fill in the current values of the others.
 */
export interface UpdateBand {
  name: string
  weight: number
  color: string
  description?: string | null
  id: string
}

export function UpdateBandFromJSON(json: Json): UpdateBand {
  if (json === null || json === undefined) return json
  return {
    name: json.name,
    weight: json.weight,
    color: json.color,
    description: json.description ?? undefined,
    id: json.id,
  }
}

export function UpdateBandFromJSONTyped(json: Json, _ignored: boolean): UpdateBand {
  return UpdateBandFromJSON(json)
}

/**
 * The id must stay among these fields: the path used by trainingBandPutRaw does not contain it, so
 * the body is what identifies the band.
 */
export function UpdateBandToJSON(value?: UpdateBand | null): Json {
  if (value === null || value === undefined) return value
  return {
    name: value.name,
    weight: value.weight,
    color: value.color,
    description: value.description,
    id: value.id,
  }
}

/** The switches of the workout panel. */
export interface TrainingSettingsDto {
  /** A finished set starts the rest timer. */
  autoTimerEnabled: boolean
  /** Erasing in an empty field goes to the one before. */
  autoWorkoutNavigation: boolean
  /** Shows the column of previous results. */
  goalVisible: boolean
  /** Shows the column of rest times. */
  prevSetTimerVisible: boolean
  /** An added exercise gets the sets of its last workout. */
  autofillSetsEnabled: boolean
}

/**
 * There are no defaults here. A switch missing from the JSON comes out as undefined, which is
 * falsy in a condition but fails a test for `=== false`.
 */
export function TrainingSettingsDtoFromJSON(json: Json): TrainingSettingsDto {
  if (json === null || json === undefined) return json
  return {
    autoTimerEnabled: json.autoTimerEnabled,
    autoWorkoutNavigation: json.autoWorkoutNavigation,
    goalVisible: json.goalVisible,
    prevSetTimerVisible: json.prevSetTimerVisible,
    autofillSetsEnabled: json.autofillSetsEnabled,
  }
}

export function TrainingSettingsDtoFromJSONTyped(
  json: Json,
  _ignored: boolean,
): TrainingSettingsDto {
  return TrainingSettingsDtoFromJSON(json)
}

export function TrainingSettingsDtoToJSON(value?: TrainingSettingsDto | null): Json {
  if (value === null || value === undefined) return value
  return {
    autoTimerEnabled: value.autoTimerEnabled,
    autoWorkoutNavigation: value.autoWorkoutNavigation,
    goalVisible: value.goalVisible,
    prevSetTimerVisible: value.prevSetTimerVisible,
    autofillSetsEnabled: value.autofillSetsEnabled,
  }
}

/**
 * Has the same five fields as TrainingSettingsDto, so TypeScript accepts settings that were read
 * as a command. To flip one switch, pass `{ ...settings, goalVisible: false }`; the other four
 * keep their values.
 */
export interface UpdateTrainingSettingsCommand {
  autoTimerEnabled: boolean
  autoWorkoutNavigation: boolean
  goalVisible: boolean
  prevSetTimerVisible: boolean
  autofillSetsEnabled: boolean
}

export function UpdateTrainingSettingsCommandFromJSON(json: Json): UpdateTrainingSettingsCommand {
  if (json === null || json === undefined) return json
  return {
    autoTimerEnabled: json.autoTimerEnabled,
    autoWorkoutNavigation: json.autoWorkoutNavigation,
    goalVisible: json.goalVisible,
    prevSetTimerVisible: json.prevSetTimerVisible,
    autofillSetsEnabled: json.autofillSetsEnabled,
  }
}

export function UpdateTrainingSettingsCommandFromJSONTyped(
  json: Json,
  _ignored: boolean,
): UpdateTrainingSettingsCommand {
  return UpdateTrainingSettingsCommandFromJSON(json)
}

/**
 * Picks the five switches by name, so extra properties on a wider object passed as a command do
 * not reach the body.
 */
export function UpdateTrainingSettingsCommandToJSON(
  value?: UpdateTrainingSettingsCommand | null,
): Json {
  if (value === null || value === undefined) return value
  return {
    autoTimerEnabled: value.autoTimerEnabled,
    autoWorkoutNavigation: value.autoWorkoutNavigation,
    goalVisible: value.goalVisible,
    prevSetTimerVisible: value.prevSetTimerVisible,
    autofillSetsEnabled: value.autofillSetsEnabled,
  }
}

/** Resistance bands */
export class TrainingBandApi extends BaseAPI {
  /** The caller's bands, oldest first. */
  async trainingBandGet(): Promise<TrainingBandDto[]> {
    // The parentheses matter: without them value() would be called on the promise instead of on
    // the response it resolves to.
    return (await this.trainingBandGetRaw()).value()
  }

  /**
   * Resolves to the response wrapper, for callers that need more than the converted value. A
   * rejection of send passes through here and through trainingBandGet, since neither catches it.
   */
  async trainingBandGetRaw() {
    const response = await this.send({
      name: 'trainingBandGet',
      method: 'GET',
      path: '/TrainingBand',
    })
    // The converter handles a single band while the answer is an array, hence listOf.
    return new JSONApiResponse<TrainingBandDto[]>(response, listOf(TrainingBandDtoFromJSON))
  }

  /** Adds a band. */
  async trainingBandPost(createBand: CreateBand): Promise<TrainingBandDto> {
    return (await this.trainingBandPostRaw({ createBand })).value()
  }

  /**
   * The band is passed twice: unconverted under required, keyed by its parameter name, and
   * converted as the body. CreateBandToJSON hands undefined back instead of throwing, so the
   * conversion does not stop a missing argument.
   */
  async trainingBandPostRaw(args: { createBand: CreateBand }) {
    const response = await this.send({
      name: 'trainingBandPost',
      method: 'POST',
      path: '/TrainingBand',
      required: { createBand: args.createBand },
      json: CreateBandToJSON(args.createBand),
    })
    // The band comes from the answer, not from the argument, so use the result for later updates:
    // it has the id.
    return new JSONApiResponse<TrainingBandDto>(response, TrainingBandDtoFromJSON)
  }

  /** Changes a band. */
  async trainingBandPut(updateBand: UpdateBand): Promise<TrainingBandDto> {
    return (await this.trainingBandPutRaw({ updateBand })).value()
  }

  async trainingBandPutRaw(args: { updateBand: UpdateBand }) {
    const response = await this.send({
      name: 'trainingBandPut',
      method: 'PUT',
      path: '/TrainingBand',
      required: { updateBand: args.updateBand },
      json: UpdateBandToJSON(args.updateBand),
    })
    return new JSONApiResponse<TrainingBandDto>(response, TrainingBandDtoFromJSON)
  }

  /** Deletes a band. */
  async trainingBandDelete(bandId: string): Promise<void> {
    return (await this.trainingBandDeleteRaw({ bandId })).value()
  }

  /**
   * The id travels in the query, not in the path or a body, and is also listed under required.
   */
  async trainingBandDeleteRaw(args: { bandId: string }) {
    const response = await this.send({
      name: 'trainingBandDelete',
      method: 'DELETE',
      path: '/TrainingBand',
      required: { bandId: args.bandId },
      query: { bandId: args.bandId },
    })
    // No converter is passed, as there is no result to read.
    return new VoidApiResponse(response)
  }
}

/** Switches of the workout panel */
export class TrainingSettingsApi extends BaseAPI {
  /** The switches. */
  async trainingSettingsGet(): Promise<TrainingSettingsDto> {
    return (await this.trainingSettingsGetRaw()).value()
  }

  async trainingSettingsGetRaw() {
    const response = await this.send({
      name: 'trainingSettingsGet',
      method: 'GET',
      path: '/TrainingSettings',
    })
    return new JSONApiResponse<TrainingSettingsDto>(response, TrainingSettingsDtoFromJSON)
  }

  /** Replaces all switches. */
  async trainingSettingsPut(
    updateTrainingSettingsCommand: UpdateTrainingSettingsCommand,
  ): Promise<TrainingSettingsDto> {
    return (await this.trainingSettingsPutRaw({ updateTrainingSettingsCommand })).value()
  }

  /**
   * The answer is read as TrainingSettingsDto, so the caller gets the switches as the backend
   * reports them, not an echo of its command.
   */
  async trainingSettingsPutRaw(args: {
    updateTrainingSettingsCommand: UpdateTrainingSettingsCommand
  }) {
    const response = await this.send({
      name: 'trainingSettingsPut',
      method: 'PUT',
      path: '/TrainingSettings',
      required: { updateTrainingSettingsCommand: args.updateTrainingSettingsCommand },
      json: UpdateTrainingSettingsCommandToJSON(args.updateTrainingSettingsCommand),
    })
    return new JSONApiResponse<TrainingSettingsDto>(response, TrainingSettingsDtoFromJSON)
  }
}
