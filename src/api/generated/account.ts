// Written by `npm run generate` from the contract. Change it there.
import { BaseAPI } from '../runtime/baseApi'
import type { FileReference } from '../runtime/configuration'
import { exists, type Json, mapValues, readDate, same, sameTyped } from '../runtime/json'
import { JSONApiResponse, TextApiResponse, VoidApiResponse } from '../runtime/responses'
import {
  type WeightMeasurementDto,
  WeightMeasurementDtoFromJSON,
  WeightMeasurementDtoToJSON,
} from './body'
import {
  type TrainingBandDto,
  TrainingBandDtoFromJSON,
  TrainingBandDtoToJSON,
  type TrainingSettingsDto,
  TrainingSettingsDtoFromJSON,
  TrainingSettingsDtoToJSON,
} from './training'

/** A login: the access token, and the one that renews it. */
export interface JsonWebToken {
  /**
   * Sent with requests as `Authorization: Bearer …`.
   */
  token: string
  /** When the access token ends. */
  expires: number
  /**
   * Goes to `accountTokenRefreshPost` for a new pair, or to `accountTokenRevokePost` to end the
   * login.
   */
  refreshToken: string
}

/**
 * Copies the known members by name, so anything else in the answer is dropped, and checks neither
 * their presence nor their types. Null and undefined come back as they are, which lets a caller
 * convert an optional member without asking first. The converters of the other records begin the
 * same way.
 */
export function JsonWebTokenFromJSON(json: Json): JsonWebToken {
  if (json === null || json === undefined) return json
  return {
    token: json.token,
    expires: json.expires,
    refreshToken: json.refreshToken,
  }
}

/**
 * Gives the same result as the plain form, whatever the second argument is.
 */
export function JsonWebTokenFromJSONTyped(json: Json, _ignored: boolean): JsonWebToken {
  return JsonWebTokenFromJSON(json)
}

/**
 * Keeps null and undefined apart, because they differ once written as JSON: a null member is sent,
 * an undefined one is left out.
 */
export function JsonWebTokenToJSON(value?: JsonWebToken | null): Json {
  if (value === null || value === undefined) return value
  return {
    token: value.token,
    expires: value.expires,
    refreshToken: value.refreshToken,
  }
}

/** All that the app needs after a sign-in. */
export interface SocialAuthDto {
  token: JsonWebToken
  user: UserDto
  notificationSettings: NotificationSettingsDto
  trainingSettings: TrainingSettingsDto
  /** Called userConsent in UserDto. */
  userConsents: UserConsentDto
  /** By id. */
  trainingBands: Record<string, TrainingBandDto>
  /** Those of waitingFor whose accounts were deleted. The device forgets them. */
  deletedUsers?: string[] | null
}

/**
 * Hands each nested record to its own converter. The bands go through `mapValues` because they are
 * a record by id and not a list. A null `deletedUsers` becomes undefined, so readers meet only one
 * form of "none".
 */
export function SocialAuthDtoFromJSON(json: Json): SocialAuthDto {
  if (json === null || json === undefined) return json
  return {
    token: JsonWebTokenFromJSON(json.token),
    user: UserDtoFromJSON(json.user),
    notificationSettings: NotificationSettingsDtoFromJSON(json.notificationSettings),
    trainingSettings: TrainingSettingsDtoFromJSON(json.trainingSettings),
    userConsents: UserConsentDtoFromJSON(json.userConsents),
    trainingBands: mapValues(json.trainingBands, TrainingBandDtoFromJSON),
    deletedUsers: json.deletedUsers ?? undefined,
  }
}

export function SocialAuthDtoFromJSONTyped(json: Json, _ignored: boolean): SocialAuthDto {
  return SocialAuthDtoFromJSON(json)
}

/**
 * The reverse of `SocialAuthDtoFromJSON`, except that a null `deletedUsers` stays null here, while
 * reading turns it into undefined.
 */
export function SocialAuthDtoToJSON(value?: SocialAuthDto | null): Json {
  if (value === null || value === undefined) return value
  return {
    token: JsonWebTokenToJSON(value.token),
    user: UserDtoToJSON(value.user),
    notificationSettings: NotificationSettingsDtoToJSON(value.notificationSettings),
    trainingSettings: TrainingSettingsDtoToJSON(value.trainingSettings),
    userConsents: UserConsentDtoToJSON(value.userConsents),
    trainingBands: mapValues(value.trainingBands, TrainingBandDtoToJSON),
    deletedUsers: value.deletedUsers,
  }
}

/** The signed-in user, as only they see it. */
export interface UserDto {
  id: string
  userName: string
  /**
   * Null is allowed by the type here and in the optional members below, but `UserDtoFromJSON`
   * gives undefined for null and for a missing member alike.
   */
  displayName?: string | null
  bio?: string | null
  profilePhoto?: ImageDto | null
  advancementLevel?: AdvancementLevel | null
  preferredWorkout?: WorkoutType | null
  operatingMode?: OperatingMode | null
  workoutGoals?: WorkoutGoal[] | null
  services?: TrainerServices[] | null
  /** In the user's own words. */
  otherPreferredWorkout?: string | null
  /** A coach's code. */
  trainerCodeValue?: string | null
  /** Handles under instagram, x, threads, youtube and tiktok; an empty text means none. */
  socialLinks?: Record<string, string> | null
  /** Where a coach meets pupils. */
  cooperationPlace?: string | null
  workoutCount: number
  /** Weeks in a row with a workout. */
  weeklyStreak: number
  email: string
  createdAt: number
  provider: SocialProvider
  gender: Gender
  isPublicProfile: boolean
  /** The midnight with which the day began where it was entered. Null when unknown, and never left out. */
  dateBirth: Date | null
  passedOnboarding: boolean
  /** Where push messages go. */
  deviceToken?: string | null
  /** The system of that device. */
  osType: OSType
  /** How weights are shown. On the wire they are kilograms. */
  weightUnit: WeightUnit
  /**
   * A record of the same kind also stands beside the user in SocialAuthDto, and so does one of the
   * training settings.
   */
  notificationSettings: NotificationSettingsDto
  trainingSettings: TrainingSettingsDto
  userConsent: UserConsentDto
}

/**
 * Turns null into undefined for optional members and leaves other values alone: a null `bio`
 * becomes undefined, an empty one stays empty. Required members are copied unchecked, so one that
 * is missing from the answer is undefined despite its type. Enumerated values are taken as they
 * come, unknown ones included. `dateBirth` has a reader of its own, because null has a meaning
 * there and must not turn into undefined.
 */
export function UserDtoFromJSON(json: Json): UserDto {
  if (json === null || json === undefined) return json
  return {
    id: json.id,
    userName: json.userName,
    displayName: json.displayName ?? undefined,
    bio: json.bio ?? undefined,
    profilePhoto: ImageDtoFromJSON(json.profilePhoto ?? undefined),
    advancementLevel: json.advancementLevel ?? undefined,
    preferredWorkout: json.preferredWorkout ?? undefined,
    operatingMode: json.operatingMode ?? undefined,
    workoutGoals: json.workoutGoals?.map(WorkoutGoalFromJSON),
    services: json.services?.map(TrainerServicesFromJSON),
    otherPreferredWorkout: json.otherPreferredWorkout ?? undefined,
    trainerCodeValue: json.trainerCodeValue ?? undefined,
    socialLinks: json.socialLinks ?? undefined,
    cooperationPlace: json.cooperationPlace ?? undefined,
    workoutCount: json.workoutCount,
    weeklyStreak: json.weeklyStreak,
    email: json.email,
    createdAt: json.createdAt,
    provider: json.provider,
    gender: json.gender,
    isPublicProfile: json.isPublicProfile,
    dateBirth: readDate(json.dateBirth),
    passedOnboarding: json.passedOnboarding,
    deviceToken: json.deviceToken ?? undefined,
    osType: json.osType,
    weightUnit: json.weightUnit,
    notificationSettings: NotificationSettingsDtoFromJSON(json.notificationSettings),
    trainingSettings: TrainingSettingsDtoFromJSON(json.trainingSettings),
    userConsent: UserConsentDtoFromJSON(json.userConsent),
  }
}

export function UserDtoFromJSONTyped(json: Json, _ignored: boolean): UserDto {
  return UserDtoFromJSON(json)
}

/**
 * Needs a Date or null in `dateBirth`: only null is tested, and undefined would throw at
 * `toISOString`. The date is written in UTC, so a birthday on 1 May, entered two hours east of it,
 * goes out as 30 April, 22:00. Lists that are null or undefined are passed on as such, and an
 * empty list is sent as an empty list.
 */
export function UserDtoToJSON(value?: UserDto | null): Json {
  if (value === null || value === undefined) return value
  return {
    id: value.id,
    userName: value.userName,
    displayName: value.displayName,
    bio: value.bio,
    profilePhoto: ImageDtoToJSON(value.profilePhoto),
    advancementLevel: value.advancementLevel,
    preferredWorkout: value.preferredWorkout,
    operatingMode: value.operatingMode,
    workoutGoals: value.workoutGoals && value.workoutGoals.map(WorkoutGoalToJSON),
    services: value.services && value.services.map(TrainerServicesToJSON),
    otherPreferredWorkout: value.otherPreferredWorkout,
    trainerCodeValue: value.trainerCodeValue,
    socialLinks: value.socialLinks,
    cooperationPlace: value.cooperationPlace,
    workoutCount: value.workoutCount,
    weeklyStreak: value.weeklyStreak,
    email: value.email,
    createdAt: value.createdAt,
    provider: value.provider,
    gender: value.gender,
    isPublicProfile: value.isPublicProfile,
    dateBirth: value.dateBirth === null ? null : value.dateBirth.toISOString(),
    passedOnboarding: value.passedOnboarding,
    deviceToken: value.deviceToken,
    osType: value.osType,
    weightUnit: value.weightUnit,
    notificationSettings: NotificationSettingsDtoToJSON(value.notificationSettings),
    trainingSettings: TrainingSettingsDtoToJSON(value.trainingSettings),
    userConsent: UserConsentDtoToJSON(value.userConsent),
  }
}

/** The account details that the user may change. */
export interface UpdateUserCommand {
  /**
   * As with the other members here, leaving it out and sending null are different requests. See
   * `UpdateUserCommandToJSON`.
   */
  weightUnit?: WeightUnit | null
  gender?: Gender | null
  userName?: string | null
  displayName?: string | null
  bio?: string | null
  advancementLevel?: AdvancementLevel | null
  preferredWorkout?: WorkoutType | null
  /** In the user's own words. */
  otherPreferredWorkout?: string | null
  workoutGoals?: WorkoutGoal[] | null
  operatingMode?: OperatingMode | null
  services?: TrainerServices[] | null
  /**
   * Has the form of `socialLinks` in UserDto, where an empty text means that there is no handle.
   */
  socialLinks?: Record<string, string> | null
  cooperationPlace?: string | null
}

/**
 * Null and a missing member both read as undefined here, whereas `UpdateUserCommandToJSON` passes
 * null on as null.
 */
export function UpdateUserCommandFromJSON(json: Json): UpdateUserCommand {
  if (json === null || json === undefined) return json
  return {
    weightUnit: json.weightUnit ?? undefined,
    gender: json.gender ?? undefined,
    userName: json.userName ?? undefined,
    displayName: json.displayName ?? undefined,
    bio: json.bio ?? undefined,
    advancementLevel: json.advancementLevel ?? undefined,
    preferredWorkout: json.preferredWorkout ?? undefined,
    otherPreferredWorkout: json.otherPreferredWorkout ?? undefined,
    workoutGoals: json.workoutGoals?.map(WorkoutGoalFromJSON),
    operatingMode: json.operatingMode ?? undefined,
    services: json.services?.map(TrainerServicesFromJSON),
    socialLinks: json.socialLinks ?? undefined,
    cooperationPlace: json.cooperationPlace ?? undefined,
  }
}

export function UpdateUserCommandFromJSONTyped(json: Json, _ignored: boolean): UpdateUserCommand {
  return UpdateUserCommandFromJSON(json)
}

/**
 * Members that are undefined disappear when the body is written, and that is how "left out"
 * reaches the backend: a command with `bio: 'x'` and an undefined `gender` is sent as
 * `{"bio":"x"}`. Filling such members with null or an empty text would turn them into changes. An
 * empty list of goals or services is truthy, so it is mapped and sent as `[]`.
 */
export function UpdateUserCommandToJSON(value?: UpdateUserCommand | null): Json {
  if (value === null || value === undefined) return value
  return {
    weightUnit: value.weightUnit,
    gender: value.gender,
    userName: value.userName,
    displayName: value.displayName,
    bio: value.bio,
    advancementLevel: value.advancementLevel,
    preferredWorkout: value.preferredWorkout,
    otherPreferredWorkout: value.otherPreferredWorkout,
    workoutGoals: value.workoutGoals && value.workoutGoals.map(WorkoutGoalToJSON),
    operatingMode: value.operatingMode,
    services: value.services && value.services.map(TrainerServicesToJSON),
    socialLinks: value.socialLinks,
    cooperationPlace: value.cooperationPlace,
  }
}

/** What the user agreed to. */
export interface UserConsentDto {
  /**
   * This consent and the three below are changed one at a time with `userConsentPut`, where
   * UserConsentType names them. `maid` has no name there, so that operation can't address it.
   */
  marketing: boolean
  monthlyReports: boolean
  specialOffers: boolean
  applicationNews: boolean
  /** The device's advertising identifier. */
  maid?: string | null
}

/**
 * The four consents are copied without a default. One that is missing from the answer is
 * undefined, which a plain condition treats like a refusal.
 */
export function UserConsentDtoFromJSON(json: Json): UserConsentDto {
  if (json === null || json === undefined) return json
  return {
    marketing: json.marketing,
    monthlyReports: json.monthlyReports,
    specialOffers: json.specialOffers,
    applicationNews: json.applicationNews,
    maid: json.maid ?? undefined,
  }
}

export function UserConsentDtoFromJSONTyped(json: Json, _ignored: boolean): UserConsentDto {
  return UserConsentDtoFromJSON(json)
}

/**
 * Sends all four consents as they are, so a record built by hand has to state each of them. An
 * undefined `maid` is left out of the JSON.
 */
export function UserConsentDtoToJSON(value?: UserConsentDto | null): Json {
  if (value === null || value === undefined) return value
  return {
    marketing: value.marketing,
    monthlyReports: value.monthlyReports,
    specialOffers: value.specialOffers,
    applicationNews: value.applicationNews,
    maid: value.maid,
  }
}

/** Answers of the onboarding, or the details that a coach enters for a pupil. Four members are named differently than in UserDto. */
export interface OnboardingUserInfo {
  gender?: Gender | null
  /**
   * May be left out, unlike in UserDto. `OnboardingUserInfoToJSON` therefore accepts undefined as
   * well as null.
   */
  dateBirth?: Date | null
  /** With goalWeight, the first entry of body weight. */
  weight?: number | null
  goalWeight?: number | null
  /** The chosen user name. */
  fullName?: string | null
  /**
   * UserDto has no member for the height, the phone number or the account type, so the user that
   * comes back from the onboarding does not show them.
   */
  height?: number | null
  phoneNumber?: string | null
  /** advancementLevel in UserDto. */
  workoutLevel?: AdvancementLevel | null
  /** workoutGoals in UserDto. */
  motivations?: WorkoutGoal[] | null
  /** preferredWorkout in UserDto. */
  preferedWorkout?: WorkoutType | null
  /** otherPreferredWorkout in UserDto. */
  otherPreferedWorkout?: string | null
  accountType?: AccountType | null
  operatingMode?: OperatingMode | null
  services?: TrainerServices[] | null
  /** From the invitation link of a coach. */
  trainerInvitationToken?: string | null
  cooperationPlace?: string | null
}

/**
 * The date is built only behind the `exists` test, because `new Date(null)` would be the start of
 * 1970 and `new Date(undefined)` an invalid date. The other members turn null into undefined, and
 * the lists do so through `?.`.
 */
export function OnboardingUserInfoFromJSON(json: Json): OnboardingUserInfo {
  if (json === null || json === undefined) return json
  return {
    gender: json.gender ?? undefined,
    dateBirth: exists(json, 'dateBirth') ? new Date(json.dateBirth) : undefined,
    weight: json.weight ?? undefined,
    goalWeight: json.goalWeight ?? undefined,
    fullName: json.fullName ?? undefined,
    height: json.height ?? undefined,
    phoneNumber: json.phoneNumber ?? undefined,
    workoutLevel: json.workoutLevel ?? undefined,
    motivations: json.motivations?.map(WorkoutGoalFromJSON),
    preferedWorkout: json.preferedWorkout ?? undefined,
    otherPreferedWorkout: json.otherPreferedWorkout ?? undefined,
    accountType: json.accountType ?? undefined,
    operatingMode: json.operatingMode ?? undefined,
    services: json.services?.map(TrainerServicesFromJSON),
    trainerInvitationToken: json.trainerInvitationToken ?? undefined,
    cooperationPlace: json.cooperationPlace ?? undefined,
  }
}

export function OnboardingUserInfoFromJSONTyped(json: Json, _ignored: boolean): OnboardingUserInfo {
  return OnboardingUserInfoFromJSON(json)
}

/**
 * The loose comparison with null also catches undefined and passes on whichever it was, so an
 * undefined date is left out of the JSON and a null one is sent as null. An invalid Date makes
 * `toISOString` throw a RangeError, before any request is sent.
 */
export function OnboardingUserInfoToJSON(value?: OnboardingUserInfo | null): Json {
  if (value === null || value === undefined) return value
  return {
    gender: value.gender,
    dateBirth: value.dateBirth == null ? value.dateBirth : value.dateBirth.toISOString(),
    weight: value.weight,
    goalWeight: value.goalWeight,
    fullName: value.fullName,
    height: value.height,
    phoneNumber: value.phoneNumber,
    workoutLevel: value.workoutLevel,
    motivations: value.motivations && value.motivations.map(WorkoutGoalToJSON),
    preferedWorkout: value.preferedWorkout,
    otherPreferedWorkout: value.otherPreferedWorkout,
    accountType: value.accountType,
    operatingMode: value.operatingMode,
    services: value.services && value.services.map(TrainerServicesToJSON),
    trainerInvitationToken: value.trainerInvitationToken,
    cooperationPlace: value.cooperationPlace,
  }
}

export interface OnboardingResponse {
  user: UserDto
  /** All entries of body weight. */
  weightMeasurement: WeightMeasurementDto[]
}

/**
 * The list of weights has to be there: an empty one is fine, but `map` throws a TypeError when it
 * is null or missing.
 */
export function OnboardingResponseFromJSON(json: Json): OnboardingResponse {
  if (json === null || json === undefined) return json
  return {
    user: UserDtoFromJSON(json.user),
    weightMeasurement: json.weightMeasurement.map(WeightMeasurementDtoFromJSON),
  }
}

export function OnboardingResponseFromJSONTyped(json: Json, _ignored: boolean): OnboardingResponse {
  return OnboardingResponseFromJSON(json)
}

/**
 * Needs the list of weights too, as there is no `?.` before `map`. The user in it must meet the
 * conditions of `UserDtoToJSON`.
 */
export function OnboardingResponseToJSON(value?: OnboardingResponse | null): Json {
  if (value === null || value === undefined) return value
  return {
    user: UserDtoToJSON(value.user),
    weightMeasurement: value.weightMeasurement.map(WeightMeasurementDtoToJSON),
  }
}

/** The reminders and the switch of the rest timer. */
export interface NotificationSettingsDto {
  /**
   * Changed with `accountNotificationPut` under the type WEIGHT. The two reminders below go by
   * MEASUREMENT and TRAINING_REMINDER.
   */
  weight: PushSettingsDto
  measurement: PushSettingsDto
  trainingReminder: PushSettingsDto
  /**
   * A bare switch with neither period nor time. Its type is REST_TIMER_ENABLED.
   */
  restTimerEnabled: boolean
}

/**
 * A reminder that is null or missing in the answer stays so, because `PushSettingsDtoFromJSON`
 * lets both through.
 */
export function NotificationSettingsDtoFromJSON(json: Json): NotificationSettingsDto {
  if (json === null || json === undefined) return json
  return {
    weight: PushSettingsDtoFromJSON(json.weight),
    measurement: PushSettingsDtoFromJSON(json.measurement),
    trainingReminder: PushSettingsDtoFromJSON(json.trainingReminder),
    restTimerEnabled: json.restTimerEnabled,
  }
}

export function NotificationSettingsDtoFromJSONTyped(
  json: Json,
  _ignored: boolean,
): NotificationSettingsDto {
  return NotificationSettingsDtoFromJSON(json)
}

/**
 * Writes the whole set of reminders. To change a single one, `accountNotificationPut` takes its
 * values as separate arguments instead of this record.
 */
export function NotificationSettingsDtoToJSON(value?: NotificationSettingsDto | null): Json {
  if (value === null || value === undefined) return value
  return {
    weight: PushSettingsDtoToJSON(value.weight),
    measurement: PushSettingsDtoToJSON(value.measurement),
    trainingReminder: PushSettingsDtoToJSON(value.trainingReminder),
    restTimerEnabled: value.restTimerEnabled,
  }
}

/** One reminder. */
export interface PushSettingsDto {
  enabled: boolean
  period: NotificationPeriod
  /** Only the time of day counts, in the zone that the milliseconds tell: 100 for UTC, and one more for each quarter of an hour to the east. */
  date: number
}

/**
 * Copies `date` to the millisecond, because its last three digits carry the zone: 108 means two
 * hours east of UTC, as 8 quarters of an hour are added to 100, and 080 means five hours west.
 * Rounding to whole seconds would lose that.
 */
export function PushSettingsDtoFromJSON(json: Json): PushSettingsDto {
  if (json === null || json === undefined) return json
  return {
    enabled: json.enabled,
    period: json.period,
    date: json.date,
  }
}

export function PushSettingsDtoFromJSONTyped(json: Json, _ignored: boolean): PushSettingsDto {
  return PushSettingsDtoFromJSON(json)
}

/**
 * Sends `date` as the same number. Code that computes a new time has to put the zone back into the
 * milliseconds first.
 */
export function PushSettingsDtoToJSON(value?: PushSettingsDto | null): Json {
  if (value === null || value === undefined) return value
  return {
    enabled: value.enabled,
    period: value.period,
    date: value.date,
  }
}

/** A stored picture. */
export interface ImageDto {
  uri: string
  /** The address of a small version. */
  preview: string
  previewBlur: number
}

/**
 * Gives undefined for undefined. `UserDtoFromJSON` relies on this: it turns a null photo into
 * undefined first and then calls this without a condition.
 */
export function ImageDtoFromJSON(json: Json): ImageDto {
  if (json === null || json === undefined) return json
  return {
    uri: json.uri,
    preview: json.preview,
    previewBlur: json.previewBlur,
  }
}

export function ImageDtoFromJSONTyped(json: Json, _ignored: boolean): ImageDto {
  return ImageDtoFromJSON(json)
}

/**
 * A null photo stays null and an undefined one stays undefined, so `UserDtoToJSON` can pass on
 * either.
 */
export function ImageDtoToJSON(value?: ImageDto | null): Json {
  if (value === null || value === undefined) return value
  return {
    uri: value.uri,
    preview: value.preview,
    previewBlur: value.previewBlur,
  }
}

/**
 * One name serves as a value and as a type: the object gives the members at run time, and the type
 * below is the union of their texts, 'USER', 'TRAINER' or 'DEMO'. Without `as const` that union
 * would widen to string. The other enumerations are built in the same way.
 */
export const AccountType = {
  USER: 'USER',
  TRAINER: 'TRAINER',
  DEMO: 'DEMO',
} as const
export type AccountType = (typeof AccountType)[keyof typeof AccountType]
/**
 * Only fixes the type parameter and calls nothing. Types are gone at run time and the list above
 * is not passed along, so a text that is not in the list can't be noticed here.
 */
export const AccountTypeFromJSON = same<AccountType>
export const AccountTypeFromJSONTyped = sameTyped<AccountType>
export const AccountTypeToJSON = same<AccountType>

/**
 * The type of `advancementLevel` in UserDto and of `workoutLevel` in OnboardingUserInfo.
 */
export const AdvancementLevel = {
  BEGINNER: 'BEGINNER',
  INTERMEDIATE: 'INTERMEDIATE',
  ADVANCED: 'ADVANCED',
} as const
export type AdvancementLevel = (typeof AdvancementLevel)[keyof typeof AdvancementLevel]
export const AdvancementLevelFromJSON = same<AdvancementLevel>
export const AdvancementLevelFromJSONTyped = sameTyped<AdvancementLevel>
export const AdvancementLevelToJSON = same<AdvancementLevel>

/** LOGIN fails without an account, REGISTER and AUTO create one. */
export const AuthAction = {
  AUTO: 'AUTO',
  LOGIN: 'LOGIN',
  REGISTER: 'REGISTER',
} as const
export type AuthAction = (typeof AuthAction)[keyof typeof AuthAction]
export const AuthActionFromJSON = same<AuthAction>
export const AuthActionFromJSONTyped = sameTyped<AuthAction>
export const AuthActionToJSON = same<AuthAction>

/**
 * The texts themselves travel on the wire, so their mixed case has to stay, although most
 * enumerations here are in capitals.
 */
export const Gender = {
  Male: 'Male',
  Female: 'Female',
  Unknown: 'Unknown',
} as const
export type Gender = (typeof Gender)[keyof typeof Gender]
export const GenderFromJSON = same<Gender>
export const GenderFromJSONTyped = sameTyped<Gender>
export const GenderToJSON = same<Gender>

export const NotificationPeriod = {
  DAILY: 'DAILY',
  WEEKLY: 'WEEKLY',
  MONTHLY: 'MONTHLY',
} as const
export type NotificationPeriod = (typeof NotificationPeriod)[keyof typeof NotificationPeriod]
export const NotificationPeriodFromJSON = same<NotificationPeriod>
export const NotificationPeriodFromJSONTyped = sameTyped<NotificationPeriod>
export const NotificationPeriodToJSON = same<NotificationPeriod>

/**
 * Names the members of NotificationSettingsDto for `accountNotificationPut`. A new reminder needs
 * an entry here as well as a member there.
 */
export const NotificationSettingsType = {
  WEIGHT: 'WEIGHT',
  MEASUREMENT: 'MEASUREMENT',
  TRAINING_REMINDER: 'TRAINING_REMINDER',
  REST_TIMER_ENABLED: 'REST_TIMER_ENABLED',
} as const
export type NotificationSettingsType =
  (typeof NotificationSettingsType)[keyof typeof NotificationSettingsType]
export const NotificationSettingsTypeFromJSON = same<NotificationSettingsType>
export const NotificationSettingsTypeFromJSONTyped = sameTyped<NotificationSettingsType>
export const NotificationSettingsTypeToJSON = same<NotificationSettingsType>

export const OperatingMode = {
  STATIONARY: 'STATIONARY',
  ONLINE: 'ONLINE',
  HYBRID: 'HYBRID',
} as const
export type OperatingMode = (typeof OperatingMode)[keyof typeof OperatingMode]
export const OperatingModeFromJSON = same<OperatingMode>
export const OperatingModeFromJSONTyped = sameTyped<OperatingMode>
export const OperatingModeToJSON = same<OperatingMode>

/**
 * The two are spelled differently, IOS in capitals and Android not. Compare with these members
 * instead of typing the text.
 */
export const OSType = {
  IOS: 'IOS',
  Android: 'Android',
} as const
export type OSType = (typeof OSType)[keyof typeof OSType]
export const OSTypeFromJSON = same<OSType>
export const OSTypeFromJSONTyped = sameTyped<OSType>
export const OSTypeToJSON = same<OSType>

/**
 * AccountApi signs in with Apple and Google only, but `provider` in UserDto can also be FACEBOOK,
 * so code that tells providers apart has to expect it.
 */
export const SocialProvider = {
  FACEBOOK: 'FACEBOOK',
  GOOGLE: 'GOOGLE',
  APPLE: 'APPLE',
} as const
export type SocialProvider = (typeof SocialProvider)[keyof typeof SocialProvider]
export const SocialProviderFromJSON = same<SocialProvider>
export const SocialProviderFromJSONTyped = sameTyped<SocialProvider>
export const SocialProviderToJSON = same<SocialProvider>

/**
 * A value stands for one service in spite of the plural name. A coach's whole offer is the list
 * `services`.
 */
export const TrainerServices = {
  ONLINE_GUIDANCE: 'ONLINE_GUIDANCE',
  TRAINING_PLAN: 'TRAINING_PLAN',
  DIET_PLAN: 'DIET_PLAN',
  PERSONAL_TRAINING: 'PERSONAL_TRAINING',
  CONSULTATION: 'CONSULTATION',
  RESEARCH_ANALYSIS: 'RESEARCH_ANALYSIS',
  PREPARATION_FOR_COMPETITION: 'PREPARATION_FOR_COMPETITION',
  LEARNING_TO_POSE: 'LEARNING_TO_POSE',
} as const
export type TrainerServices = (typeof TrainerServices)[keyof typeof TrainerServices]
export const TrainerServicesFromJSON = same<TrainerServices>
export const TrainerServicesFromJSONTyped = sameTyped<TrainerServices>
export const TrainerServicesToJSON = same<TrainerServices>

/**
 * Names the four switches of UserConsentDto for `userConsentPut`: MONTHLY_REPORTS is
 * `monthlyReports`, and so on.
 */
export const UserConsentType = {
  MARKETING: 'MARKETING',
  MONTHLY_REPORTS: 'MONTHLY_REPORTS',
  SPECIAL_OFFERS: 'SPECIAL_OFFERS',
  APPLICATION_NEWS: 'APPLICATION_NEWS',
} as const
export type UserConsentType = (typeof UserConsentType)[keyof typeof UserConsentType]
export const UserConsentTypeFromJSON = same<UserConsentType>
export const UserConsentTypeFromJSONTyped = sameTyped<UserConsentType>
export const UserConsentTypeToJSON = same<UserConsentType>

export const WeightUnit = {
  KG: 'KG',
  LB: 'LB',
} as const
export type WeightUnit = (typeof WeightUnit)[keyof typeof WeightUnit]
export const WeightUnitFromJSON = same<WeightUnit>
export const WeightUnitFromJSONTyped = sameTyped<WeightUnit>
export const WeightUnitToJSON = same<WeightUnit>

export const WorkoutGoal = {
  MORE_MUSCLES: 'MORE_MUSCLES',
  BUILDING_STRENGTH: 'BUILDING_STRENGTH',
  LOSS_WEIGHT: 'LOSS_WEIGHT',
  BODY_SHAPE_IMPROVEMENT: 'BODY_SHAPE_IMPROVEMENT',
  IMPROVE_HEALTH: 'IMPROVE_HEALTH',
  IMPROVE_RECORDS: 'IMPROVE_RECORDS',
  BOOST_LIBIDO: 'BOOST_LIBIDO',
  IMPROVE_PHYSICAL_FITNESS: 'IMPROVE_PHYSICAL_FITNESS',
} as const
export type WorkoutGoal = (typeof WorkoutGoal)[keyof typeof WorkoutGoal]
/**
 * Reads one goal at a time. The record converters map it over `workoutGoals` and `motivations`.
 */
export const WorkoutGoalFromJSON = same<WorkoutGoal>
export const WorkoutGoalFromJSONTyped = sameTyped<WorkoutGoal>
export const WorkoutGoalToJSON = same<WorkoutGoal>

export const WorkoutType = {
  VOLUME: 'VOLUME',
  POWERLIFTING: 'POWERLIFTING',
  CALISTHENICS: 'CALISTHENICS',
  CROSSFIT: 'CROSSFIT',
  FITNESS: 'FITNESS',
  FUNCTIONAL: 'FUNCTIONAL',
  STRENGTH: 'STRENGTH',
  BODYBUILDING: 'BODYBUILDING',
} as const
export type WorkoutType = (typeof WorkoutType)[keyof typeof WorkoutType]
export const WorkoutTypeFromJSON = same<WorkoutType>
export const WorkoutTypeFromJSONTyped = sameTyped<WorkoutType>
export const WorkoutTypeToJSON = same<WorkoutType>

/** Sign-in, onboarding, tokens and the account's switches */
export class AccountApi extends BaseAPI {
  /**
   * Signs in with an identity token of Apple.
   * @param action What to do without an account; AUTO when left out.
   * @param waitingFor Users for whom something waits on the device.
   */
  async accountAuthApplePost(
    token: string,
    action?: AuthAction,
    waitingFor?: string[],
  ): Promise<SocialAuthDto> {
    // The work is split in two, here as in the operations below: the Raw form sends the request
    // and wraps the response, and `value()` gives the converted body. When the backend refuses,
    // the promise rejects with the Response itself, from which `Api.getE` reads the reason.
    return (await this.accountAuthApplePostRaw({ token, action, waitingFor })).value()
  }

  async accountAuthApplePostRaw(args: {
    token: string
    action?: AuthAction
    waitingFor?: string[]
  }) {
    // `required` is checked before anything is sent, and the first member that is null or
    // undefined ends the call with a RequiredError that names it and the operation. It adds
    // nothing to the query, so the token is repeated there. An `action` or `waitingFor` that is
    // undefined is left out of the address.
    const response = await this.send({
      name: 'accountAuthApplePost',
      method: 'POST',
      path: '/Account/auth/apple',
      required: { token: args.token },
      query: { token: args.token, action: args.action, waitingFor: args.waitingFor },
    })
    // The converter is handed over as a function, because the body has not been read yet at this
    // point.
    return new JSONApiResponse<SocialAuthDto>(response, SocialAuthDtoFromJSON)
  }

  /**
   * Signs in with an identity token of Google.
   * @param action What to do without an account; AUTO when left out.
   * @param waitingFor Users for whom something waits on the device.
   */
  async accountAuthGooglePost(
    token: string,
    action?: AuthAction,
    waitingFor?: string[],
  ): Promise<SocialAuthDto> {
    return (await this.accountAuthGooglePostRaw({ token, action, waitingFor })).value()
  }

  async accountAuthGooglePostRaw(args: {
    token: string
    action?: AuthAction
    waitingFor?: string[]
  }) {
    // The token travels in the address. `describeRequest` masks it in logs by the parameter name
    // `token`, so another name here would need a change there too.
    const response = await this.send({
      name: 'accountAuthGooglePost',
      method: 'POST',
      path: '/Account/auth/google',
      required: { token: args.token },
      query: { token: args.token, action: args.action, waitingFor: args.waitingFor },
    })
    return new JSONApiResponse<SocialAuthDto>(response, SocialAuthDtoFromJSON)
  }

  /**
   * Changes the one reminder or switch that `type` names.
   * @param date When the reminder comes; only the time of day counts.
   */
  async accountNotificationPut(
    type: NotificationSettingsType,
    enabled: boolean,
    period?: NotificationPeriod,
    date?: Date,
  ): Promise<NotificationSettingsDto> {
    return (await this.accountNotificationPutRaw({ type, enabled, period, date })).value()
  }

  async accountNotificationPutRaw(args: {
    type: NotificationSettingsType
    enabled: boolean
    period?: NotificationPeriod
    date?: Date
  }) {
    // The wire names differ in case: `type` is small, while `Enabled`, `Period` and `Date` are
    // capitalized. Turning the weight reminder off gives `?type=WEIGHT&Enabled=false`. False
    // passes the check of `required`, since only null and undefined count as missing.
    const response = await this.send({
      name: 'accountNotificationPut',
      method: 'PUT',
      path: '/Account/notification',
      required: { type: args.type, enabled: args.enabled },
      query: { type: args.type, Enabled: args.enabled, Period: args.period, Date: args.date },
    })
    // The answer holds all reminders and the switch, not just the changed one, so it can replace
    // the settings that the caller has.
    return new JSONApiResponse<NotificationSettingsDto>(response, NotificationSettingsDtoFromJSON)
  }

  /** Stores the answers of the onboarding and ends it. */
  async accountOnboardingPut(onboardingUserInfo: OnboardingUserInfo): Promise<OnboardingResponse> {
    return (await this.accountOnboardingPutRaw({ onboardingUserInfo })).value()
  }

  async accountOnboardingPutRaw(args: { onboardingUserInfo: OnboardingUserInfo }) {
    // The record is required, but none of its members: `{}` passes the check and is sent as an
    // empty object. The check looks at the argument and not at the converted body.
    const response = await this.send({
      name: 'accountOnboardingPut',
      method: 'PUT',
      path: '/Account/onboarding',
      required: { onboardingUserInfo: args.onboardingUserInfo },
      json: OnboardingUserInfoToJSON(args.onboardingUserInfo),
    })
    // The weights come back beside the user, because UserDto has no member for them.
    return new JSONApiResponse<OnboardingResponse>(response, OnboardingResponseFromJSON)
  }

  /** Makes the profile public or private. */
  async accountSettingsPublicProfilePut(value: boolean): Promise<UserDto> {
    return (await this.accountSettingsPublicProfilePutRaw({ value })).value()
  }

  async accountSettingsPublicProfilePutRaw(args: { value: boolean }) {
    // Takes the wanted state and does not toggle, so repeating the call asks for the same state
    // again.
    const response = await this.send({
      name: 'accountSettingsPublicProfilePut',
      method: 'PUT',
      path: '/Account/settings/publicProfile',
      required: { value: args.value },
      query: { value: args.value },
    })
    return new JSONApiResponse<UserDto>(response, UserDtoFromJSON)
  }

  /** Exchanges a refresh token for a new pair of tokens. */
  async accountTokenRefreshPost(refreshToken: string): Promise<JsonWebToken> {
    // The answer brings a new refresh token as well. Store both: keeping only the access token
    // would leave the caller with the one that was just exchanged.
    return (await this.accountTokenRefreshPostRaw({ refreshToken })).value()
  }

  async accountTokenRefreshPostRaw(args: { refreshToken: string }) {
    // `describeRequest` masks `refreshToken` by this very name, so the name here and the pattern
    // there belong together.
    const response = await this.send({
      name: 'accountTokenRefreshPost',
      method: 'POST',
      path: '/Account/token/refresh',
      required: { refreshToken: args.refreshToken },
      query: { refreshToken: args.refreshToken },
    })
    return new JSONApiResponse<JsonWebToken>(response, JsonWebTokenFromJSON)
  }

  /** Ends a login. Always succeeds. */
  async accountTokenRevokePost(refreshToken: string): Promise<void> {
    return (await this.accountTokenRevokePostRaw({ refreshToken })).value()
  }

  async accountTokenRevokePostRaw(args: { refreshToken: string }) {
    const response = await this.send({
      name: 'accountTokenRevokePost',
      method: 'POST',
      path: '/Account/token/revoke',
      required: { refreshToken: args.refreshToken },
      query: { refreshToken: args.refreshToken },
    })
    // Takes no converter, because the caller gets no value from this operation.
    return new VoidApiResponse(response)
  }
}

/** The signed-in user's own record */
export class UserApi extends BaseAPI {
  /** Gives or withdraws one consent. */
  async userConsentPut(type: UserConsentType, value: boolean): Promise<UserConsentDto> {
    return (await this.userConsentPutRaw({ type, value })).value()
  }

  async userConsentPutRaw(args: { type: UserConsentType; value: boolean }) {
    // Withdrawing a consent sends `value=false`, which counts as given. Only null or undefined
    // would stop the call.
    const response = await this.send({
      name: 'userConsentPut',
      method: 'PUT',
      path: '/User/consent',
      required: { type: args.type, value: args.value },
      query: { type: args.type, value: args.value },
    })
    // The whole record comes back, including the consents that this call did not name.
    return new JSONApiResponse<UserConsentDto>(response, UserConsentDtoFromJSON)
  }

  /** The signed-in user. */
  async userGet(): Promise<UserDto> {
    return (await this.userGetRaw()).value()
  }

  async userGetRaw() {
    // Names no user and has nothing to check. The access token is what tells the backend whose
    // record is meant.
    const response = await this.send({ name: 'userGet', method: 'GET', path: '/User' })
    return new JSONApiResponse<UserDto>(response, UserDtoFromJSON)
  }

  /** Changes account details. A member left out keeps its value. */
  async userPut(updateUserCommand: UpdateUserCommand): Promise<UserDto> {
    return (await this.userPutRaw({ updateUserCommand })).value()
  }

  async userPutRaw(args: { updateUserCommand: UpdateUserCommand }) {
    // The command must be given but may be empty. Its undefined members do not reach the body,
    // which is what lets a caller change the `bio` alone.
    const response = await this.send({
      name: 'userPut',
      method: 'PUT',
      path: '/User',
      required: { updateUserCommand: args.updateUserCommand },
      json: UpdateUserCommandToJSON(args.updateUserCommand),
    })
    // Answers with the full user, so the caller needs no `userGet` after a change.
    return new JSONApiResponse<UserDto>(response, UserDtoFromJSON)
  }

  /** Replaces the profile photo. */
  async userImageUploadPut(file: Blob | FileReference): Promise<UserDto> {
    return (await this.userImageUploadPutRaw({ file })).value()
  }

  async userImageUploadPutRaw(args: { file: Blob | FileReference }) {
    // `form` instead of `json` sends the picture as multipart/form-data. The part is called `File`
    // with a capital, unlike the argument.
    const response = await this.send({
      name: 'userImageUploadPut',
      method: 'PUT',
      path: '/User/image/upload',
      required: { file: args.file },
      form: { File: args.file },
    })
    return new JSONApiResponse<UserDto>(response, UserDtoFromJSON)
  }

  /** Answers the text "true" when the name is free. */
  async userUsernameAvailableGet(username: string): Promise<string> {
    // Compare the result with the text "true". As a condition it would mislead, since any text
    // that is not empty is truthy, "false" included.
    return (await this.userUsernameAvailableGetRaw({ username })).value()
  }

  async userUsernameAvailableGetRaw(args: { username: string }) {
    // The name is given only under `required`, and from there it fills `{username}` in the path:
    // 'ann' leads to `/User/ann/available`. The key and the placeholder therefore have to be
    // spelled alike.
    const response = await this.send({
      name: 'userUsernameAvailableGet',
      method: 'GET',
      path: '/User/{username}/available',
      required: { username: args.username },
    })
    // Hands over the body as text, unparsed, so a body in quotation marks keeps them.
    return new TextApiResponse(response)
  }

  /** Deletes the caller's account for good, with all its records. */
  async userUsernameDelete(username: string): Promise<void> {
    // Expects the caller's own user name, as found in `userName` of UserDto, and not the id.
    return (await this.userUsernameDeleteRaw({ username })).value()
  }

  async userUsernameDeleteRaw(args: { username: string }) {
    // A missing name is refused before anything is sent, so the path can't go out without it.
    const response = await this.send({
      name: 'userUsernameDelete',
      method: 'DELETE',
      path: '/User/{username}',
      required: { username: args.username },
    })
    return new VoidApiResponse(response)
  }
}
