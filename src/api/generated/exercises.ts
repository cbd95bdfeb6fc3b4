// Written by `npm run generate` from the contract. Change it there.
import { BaseAPI } from '../runtime/baseApi'
import type { FileReference } from '../runtime/configuration'
import { type Json, listOf, same, sameTyped } from '../runtime/json'
import { JSONApiResponse, VoidApiResponse } from '../runtime/responses'
import { type ImageDto, ImageDtoFromJSON, ImageDtoToJSON } from './account'

/** One exercise of the library. */
export interface ExerciseDto {
  id: string
  /** The part whose muscles have the largest sum of shares. */
  bodyPart: BodyPart
  /** Names by language code. */
  translations: Record<string, string>
  /** By language code: what people search by beside the names. Not stored. */
  searchWords?: Record<string, string> | null
  /** By language code. */
  descriptions?: Record<string, string> | null
  /** Checked by an administrator. Verified exercises are public. */
  isVerified: boolean
  /** Share of each muscle, 5 to 100 in steps of 5. */
  exerciseMuscles: Partial<Record<Muscle, number>>
  /** The author's user id. */
  addedBy?: string | null
  image?: ImageDto | null
  createdAt: number
  updatedAt?: number | null
  weightType: WeightType
  /** Volume counts twice: one arm or leg at a time. */
  doubledVolume: boolean
  usedCount: number
  /** The share of the body weight that is lifted too. */
  weightInvolvementPercent?: number | null
  isPublic: boolean
  /** Others have logged it: its names and what its sets count are no longer its author's to change. Not stored. */
  isLocked?: boolean | null
  /** The whole group of interchangeable exercises, this one included. */
  alternativeExerciseIds?: string[] | null
  units: SetUnit[]
}

export function ExerciseDtoFromJSON(json: Json): ExerciseDto {
  if (json === null || json === undefined) return json
  return {
    id: json.id,
    bodyPart: json.bodyPart,
    translations: json.translations,
    searchWords: json.searchWords ?? undefined,
    descriptions: json.descriptions ?? undefined,
    isVerified: json.isVerified,
    exerciseMuscles: json.exerciseMuscles,
    addedBy: json.addedBy ?? undefined,
    image: ImageDtoFromJSON(json.image ?? undefined),
    createdAt: json.createdAt,
    updatedAt: json.updatedAt ?? undefined,
    weightType: json.weightType,
    doubledVolume: json.doubledVolume,
    usedCount: json.usedCount,
    weightInvolvementPercent: json.weightInvolvementPercent ?? undefined,
    isPublic: json.isPublic,
    isLocked: json.isLocked ?? undefined,
    alternativeExerciseIds: json.alternativeExerciseIds ?? undefined,
    units: json.units.map(SetUnitFromJSON),
  }
}

export function ExerciseDtoFromJSONTyped(json: Json, _ignored: boolean): ExerciseDto {
  return ExerciseDtoFromJSON(json)
}

export function ExerciseDtoToJSON(value?: ExerciseDto | null): Json {
  if (value === null || value === undefined) return value
  return {
    id: value.id,
    bodyPart: value.bodyPart,
    translations: value.translations,
    searchWords: value.searchWords,
    descriptions: value.descriptions,
    isVerified: value.isVerified,
    exerciseMuscles: value.exerciseMuscles,
    addedBy: value.addedBy,
    image: ImageDtoToJSON(value.image),
    createdAt: value.createdAt,
    updatedAt: value.updatedAt,
    weightType: value.weightType,
    doubledVolume: value.doubledVolume,
    usedCount: value.usedCount,
    weightInvolvementPercent: value.weightInvolvementPercent,
    isPublic: value.isPublic,
    isLocked: value.isLocked,
    alternativeExerciseIds: value.alternativeExerciseIds,
    units: value.units.map(SetUnitToJSON),
  }
}

/** A new exercise. It has its names under `lang` and its muscles as a list. */
export interface CreateExercise {
  bodyPart: BodyPart
  exerciseMuscles?: CreateExerciseMuscle[] | null
  weightType: WeightType
  /** Names by language code; translations in ExerciseDto. */
  lang: Record<string, string>
  descriptions?: Record<string, string> | null
  doubledVolume?: boolean | null
  weightInvolvementPercent?: number | null
  isVerified?: boolean | null
  isPublic: boolean
  units?: SetUnit[] | null
}

export function CreateExerciseFromJSON(json: Json): CreateExercise {
  if (json === null || json === undefined) return json
  return {
    bodyPart: json.bodyPart,
    exerciseMuscles: json.exerciseMuscles?.map(CreateExerciseMuscleFromJSON),
    weightType: json.weightType,
    lang: json.lang,
    descriptions: json.descriptions ?? undefined,
    doubledVolume: json.doubledVolume ?? undefined,
    weightInvolvementPercent: json.weightInvolvementPercent ?? undefined,
    isVerified: json.isVerified ?? undefined,
    isPublic: json.isPublic,
    units: json.units?.map(SetUnitFromJSON),
  }
}

export function CreateExerciseFromJSONTyped(json: Json, _ignored: boolean): CreateExercise {
  return CreateExerciseFromJSON(json)
}

export function CreateExerciseToJSON(value?: CreateExercise | null): Json {
  if (value === null || value === undefined) return value
  return {
    bodyPart: value.bodyPart,
    exerciseMuscles: value.exerciseMuscles && value.exerciseMuscles.map(CreateExerciseMuscleToJSON),
    weightType: value.weightType,
    lang: value.lang,
    descriptions: value.descriptions,
    doubledVolume: value.doubledVolume,
    weightInvolvementPercent: value.weightInvolvementPercent,
    isVerified: value.isVerified,
    isPublic: value.isPublic,
    units: value.units && value.units.map(SetUnitToJSON),
  }
}

export interface CreateExerciseMuscle {
  muscle: Muscle
  /** 5 to 100 in steps of 5. */
  involvement: number
}

export function CreateExerciseMuscleFromJSON(json: Json): CreateExerciseMuscle {
  if (json === null || json === undefined) return json
  return {
    muscle: json.muscle,
    involvement: json.involvement,
  }
}

export function CreateExerciseMuscleFromJSONTyped(
  json: Json,
  _ignored: boolean,
): CreateExerciseMuscle {
  return CreateExerciseMuscleFromJSON(json)
}

export function CreateExerciseMuscleToJSON(value?: CreateExerciseMuscle | null): Json {
  if (value === null || value === undefined) return value
  return {
    muscle: value.muscle,
    involvement: value.involvement,
  }
}

/** Duplicates, and the exercise that takes their place. */
export interface MergeExerciseCommand {
  from: string[]
  /** The id that remains. */
  to: string
}

export function MergeExerciseCommandFromJSON(json: Json): MergeExerciseCommand {
  if (json === null || json === undefined) return json
  return {
    from: json.from,
    to: json.to,
  }
}

export function MergeExerciseCommandFromJSONTyped(
  json: Json,
  _ignored: boolean,
): MergeExerciseCommand {
  return MergeExerciseCommandFromJSON(json)
}

export function MergeExerciseCommandToJSON(value?: MergeExerciseCommand | null): Json {
  if (value === null || value === undefined) return value
  return {
    from: value.from,
    to: value.to,
  }
}

export const BodyPart = {
  CHEST: 'CHEST',
  BACK: 'BACK',
  SHOULDERS: 'SHOULDERS',
  LEGS: 'LEGS',
  BICEPS: 'BICEPS',
  TRICEPS: 'TRICEPS',
  FOREARMS: 'FOREARMS',
  ABS: 'ABS',
  GLUTEUS: 'GLUTEUS',
} as const
export type BodyPart = (typeof BodyPart)[keyof typeof BodyPart]
export const BodyPartFromJSON = same<BodyPart>
export const BodyPartFromJSONTyped = sameTyped<BodyPart>
export const BodyPartToJSON = same<BodyPart>

/** The languages of the app, in capitals. */
export const Locale = {
  PL: 'PL',
  EN: 'EN',
  DE: 'DE',
  RU: 'RU',
  PT: 'PT',
  FR: 'FR',
  IT: 'IT',
  ES: 'ES',
  ZH: 'ZH',
  JA: 'JA',
  AR: 'AR',
} as const
export type Locale = (typeof Locale)[keyof typeof Locale]
export const LocaleFromJSON = same<Locale>
export const LocaleFromJSONTyped = sameTyped<Locale>
export const LocaleToJSON = same<Locale>

/** The regions of the muscle figures. */
export const Muscle = {
  QUADRICEPS_VASTUS_MEDIALIS: 'QUADRICEPS_VASTUS_MEDIALIS',
  QUADRICEPS_VASTUS_LATERALIS: 'QUADRICEPS_VASTUS_LATERALIS',
  QUADRICEPS_RECTUS_FEMORIS: 'QUADRICEPS_RECTUS_FEMORIS',
  GLUTEUS_MAXIMUS: 'GLUTEUS_MAXIMUS',
  GLUTEUS_MEDIUS: 'GLUTEUS_MEDIUS',
  CLAVES_TRIBIALIS: 'CLAVES_TRIBIALIS',
  CLAVES_SOLEUS_MUSCLE: 'CLAVES_SOLEUS_MUSCLE',
  CLAVES_GASTROCNEMIUS: 'CLAVES_GASTROCNEMIUS',
  ADDUCTOR_MAGNUS: 'ADDUCTOR_MAGNUS',
  ADDUCTOR_LONGUS: 'ADDUCTOR_LONGUS',
  GRACILIS: 'GRACILIS',
  PECTINEUS: 'PECTINEUS',
  SEMIMEMBRANOSUS: 'SEMIMEMBRANOSUS',
  SEMITENDINOSUS: 'SEMITENDINOSUS',
  BICEPS_FEMORIS: 'BICEPS_FEMORIS',
  SARTORIUS: 'SARTORIUS',
  BACK_TRAPEZIUS_UPPER: 'BACK_TRAPEZIUS_UPPER',
  BACK_TRAPEZIUS_MIDDLE: 'BACK_TRAPEZIUS_MIDDLE',
  BACK_TRAPEZIUS_LOWER: 'BACK_TRAPEZIUS_LOWER',
  BACK_LATS: 'BACK_LATS',
  BACK_INFRASPINATUS: 'BACK_INFRASPINATUS',
  BACK_TERES_MINOR: 'BACK_TERES_MINOR',
  BACK_TERES_MAJOR: 'BACK_TERES_MAJOR',
  ERECTOR_SPINAE: 'ERECTOR_SPINAE',
  SHOULDERS_FRONT_PART: 'SHOULDERS_FRONT_PART',
  SHOULDERS_MIDDLE_PART: 'SHOULDERS_MIDDLE_PART',
  SHOULDERS_REAR_PART: 'SHOULDERS_REAR_PART',
  TRICEPS_LONG_HEAD: 'TRICEPS_LONG_HEAD',
  TRICEPS_LATERAL_HEAD: 'TRICEPS_LATERAL_HEAD',
  TRICEPS_MEDIAL_HEAD: 'TRICEPS_MEDIAL_HEAD',
  BICEPS_SHORT_HEAD: 'BICEPS_SHORT_HEAD',
  BICEPS_LONG_HEAD: 'BICEPS_LONG_HEAD',
  FOREARM_FLEXORS: 'FOREARM_FLEXORS',
  FOREARM_EXTENSORS: 'FOREARM_EXTENSORS',
  BRACHIORADIALIS: 'BRACHIORADIALIS',
  CHEST_UPPER: 'CHEST_UPPER',
  CHEST_MIDDLE: 'CHEST_MIDDLE',
  CHEST_LOWER: 'CHEST_LOWER',
  CHEST_BIG_SWING_MUSCLE: 'CHEST_BIG_SWING_MUSCLE',
  ABS_OBLIQUES: 'ABS_OBLIQUES',
  ABS_UPPER: 'ABS_UPPER',
  ABS_LOWER: 'ABS_LOWER',
} as const
export type Muscle = (typeof Muscle)[keyof typeof Muscle]
export const MuscleFromJSON = same<Muscle>
export const MuscleFromJSONTyped = sameTyped<Muscle>
export const MuscleToJSON = same<Muscle>

/** What a set records. An exercise has one or two of these. */
export const SetUnit = {
  WEIGHT: 'WEIGHT',
  REPS: 'REPS',
  BAND: 'BAND',
  TIME: 'TIME',
} as const
export type SetUnit = (typeof SetUnit)[keyof typeof SetUnit]
export const SetUnitFromJSON = same<SetUnit>
export const SetUnitFromJSONTyped = sameTyped<SetUnit>
export const SetUnitToJSON = same<SetUnit>

/** What the load is. */
export const WeightType = {
  WEIGHTED: 'WEIGHTED',
  BODYWEIGHT: 'BODYWEIGHT',
  MACHINE: 'MACHINE',
  BARBELL: 'BARBELL',
  DUMBBELL: 'DUMBBELL',
  BAND: 'BAND',
  ASSISTED_WEIGHT: 'ASSISTED_WEIGHT',
  UNWEIGHTED: 'UNWEIGHTED',
} as const
export type WeightType = (typeof WeightType)[keyof typeof WeightType]
export const WeightTypeFromJSON = same<WeightType>
export const WeightTypeFromJSONTyped = sameTyped<WeightType>
export const WeightTypeToJSON = same<WeightType>

/** The exercise library, with the tools that merge and group exercises */
export class ExerciseApi extends BaseAPI {
  /** Makes these exercises alternatives of each other and answers the group. */
  async alternativesPut(requestBody: string[]): Promise<string[]> {
    return (await this.alternativesPutRaw({ requestBody })).value()
  }

  async alternativesPutRaw(args: { requestBody: string[] }) {
    const response = await this.send({
      name: 'alternativesPut',
      method: 'PUT',
      path: '/alternatives',
      required: { requestBody: args.requestBody },
      json: args.requestBody,
    })
    return new JSONApiResponse<string[]>(response)
  }

  /**
   * The whole library: public exercises and the caller's own.
   * @param lang Changes nothing: names come in every language.
   */
  async exerciseGet(lang?: Locale): Promise<ExerciseDto[]> {
    return (await this.exerciseGetRaw({ lang })).value()
  }

  async exerciseGetRaw(args: { lang?: Locale }) {
    const response = await this.send({
      name: 'exerciseGet',
      method: 'GET',
      path: '/Exercise',
      query: { lang: args.lang },
    })
    return new JSONApiResponse<ExerciseDto[]>(response, listOf(ExerciseDtoFromJSON))
  }

  /** Adds an exercise. */
  async exercisePost(createExercise: CreateExercise): Promise<ExerciseDto> {
    return (await this.exercisePostRaw({ createExercise })).value()
  }

  async exercisePostRaw(args: { createExercise: CreateExercise }) {
    const response = await this.send({
      name: 'exercisePost',
      method: 'POST',
      path: '/Exercise',
      required: { createExercise: args.createExercise },
      json: CreateExerciseToJSON(args.createExercise),
    })
    return new JSONApiResponse<ExerciseDto>(response, ExerciseDtoFromJSON)
  }

  /**
   * Changes an exercise. Its picture, author and counts stay.
   * One that a restored backup lacks is the caller's, and comes back without its picture.
   */
  async exercisePut(exerciseDto: ExerciseDto): Promise<ExerciseDto> {
    return (await this.exercisePutRaw({ exerciseDto })).value()
  }

  async exercisePutRaw(args: { exerciseDto: ExerciseDto }) {
    const response = await this.send({
      name: 'exercisePut',
      method: 'PUT',
      path: '/Exercise',
      required: { exerciseDto: args.exerciseDto },
      json: ExerciseDtoToJSON(args.exerciseDto),
    })
    return new JSONApiResponse<ExerciseDto>(response, ExerciseDtoFromJSON)
  }

  /** One exercise, also one that the library no longer lists. */
  async exerciseIdGet(id: string): Promise<ExerciseDto> {
    return (await this.exerciseIdGetRaw({ id })).value()
  }

  async exerciseIdGetRaw(args: { id: string }) {
    const response = await this.send({
      name: 'exerciseIdGet',
      method: 'GET',
      path: '/Exercise/{id}',
      required: { id: args.id },
    })
    return new JSONApiResponse<ExerciseDto>(response, ExerciseDtoFromJSON)
  }

  /** Replaces an exercise's picture. */
  async exerciseIdImagePut(id: string, image?: Blob | FileReference): Promise<ExerciseDto> {
    return (await this.exerciseIdImagePutRaw({ id, image })).value()
  }

  async exerciseIdImagePutRaw(args: { id: string; image?: Blob | FileReference }) {
    const response = await this.send({
      name: 'exerciseIdImagePut',
      method: 'PUT',
      path: '/Exercise/{id}/image',
      required: { id: args.id },
      form: { Image: args.image },
    })
    return new JSONApiResponse<ExerciseDto>(response, ExerciseDtoFromJSON)
  }

  /** Sets or clears the caller's like. */
  async exerciseIdLikeLikePut(id: string, like: boolean): Promise<void> {
    return (await this.exerciseIdLikeLikePutRaw({ id, like })).value()
  }

  async exerciseIdLikeLikePutRaw(args: { id: string; like: boolean }) {
    const response = await this.send({
      name: 'exerciseIdLikeLikePut',
      method: 'PUT',
      path: '/Exercise/{id}/like/{like}',
      required: { id: args.id, like: args.like },
    })
    return new VoidApiResponse(response)
  }

  /** The id of every merged exercise, with the id of the one that took its place. */
  async mergeGet(): Promise<Record<string, string>> {
    return (await this.mergeGetRaw()).value()
  }

  async mergeGetRaw() {
    const response = await this.send({ name: 'mergeGet', method: 'GET', path: '/merge' })
    return new JSONApiResponse<Record<string, string>>(response)
  }

  /** Replaces duplicates by one exercise. */
  async mergePost(mergeExerciseCommand: MergeExerciseCommand): Promise<void> {
    return (await this.mergePostRaw({ mergeExerciseCommand })).value()
  }

  async mergePostRaw(args: { mergeExerciseCommand: MergeExerciseCommand }) {
    const response = await this.send({
      name: 'mergePost',
      method: 'POST',
      path: '/merge',
      required: { mergeExerciseCommand: args.mergeExerciseCommand },
      json: MergeExerciseCommandToJSON(args.mergeExerciseCommand),
    })
    return new VoidApiResponse(response)
  }

  /** Brings a merged exercise back. */
  async mergeIdDelete(id: string): Promise<void> {
    return (await this.mergeIdDeleteRaw({ id })).value()
  }

  async mergeIdDeleteRaw(args: { id: string }) {
    const response = await this.send({
      name: 'mergeIdDelete',
      method: 'DELETE',
      path: '/merge/{id}',
      required: { id: args.id },
    })
    return new VoidApiResponse(response)
  }
}
