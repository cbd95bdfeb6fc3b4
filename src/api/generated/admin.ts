// Written by `npm run generate` from the contract. Change it there.
import { BaseAPI } from '../runtime/baseApi'
import { type Json, listOf, readDate } from '../runtime/json'
import { JSONApiResponse } from '../runtime/responses'
import { type PublicProfileBaseDto, PublicProfileBaseDtoFromJSON } from './social'

/** The figures of one day. */
export interface UserAnalyticsDetailsDto {
  /**
   * The one field of this record that changes type on the way: a string from readDate's side of
   * the JSON becomes a Date here, and ToJSON turns it back into text. The other fields are copied
   * as they come.
   */
  dayDate: Date
  /**
   * Nothing in the converters checks this against installsAndroid plus installsIOS; the three
   * numbers are carried independently.
   */
  installs: number
  installsAndroid: number
  installsIOS: number
  males: number
  females: number
  malesCoach: number
  femalesCoach: number
  /** Installs that led to no account. */
  unregistered: number
  registered: number
  workouts: number
  routines: number
  measurements: number
  exercises: number
  /** Entries of body weight. */
  weights: number
  enabledNotificationPermissions: number
  /** In the users' own words. */
  otherPreferedWorkouts: unknown
  /** Installs by two-letter code. */
  countries: Record<string, number>
  /**
   * The spelling is also the JSON key that both converters read and write, so renaming it in the
   * interface and converters alone would make the value undefined after reading.
   */
  preferedWorkouts: Record<string, number>
  motivations: Record<string, number>
  appVersions: Record<string, number>
  /** Installs by country and OSType. */
  countriesOSType: Record<string, Record<string, number>>
}

/**
 * Builds a new object key by key, so properties of the JSON that are not listed here are dropped.
 * A listed key that is absent ends up as undefined, because the plain fields are copied without
 * any check.
 */
export function UserAnalyticsDetailsDtoFromJSON(json: Json): UserAnalyticsDetailsDto {
  // Null and undefined pass straight through, so a caller can receive either one although the
  // return type does not mention them. Without this, reading json.dayDate would throw.
  if (json === null || json === undefined) return json
  // The copy is shallow: maps such as countries and countriesOSType are the same objects as in the
  // JSON, so changing one in the result changes the source too.
  return {
    dayDate: readDate(json.dayDate),
    installs: json.installs,
    installsAndroid: json.installsAndroid,
    installsIOS: json.installsIOS,
    males: json.males,
    females: json.females,
    malesCoach: json.malesCoach,
    femalesCoach: json.femalesCoach,
    unregistered: json.unregistered,
    registered: json.registered,
    workouts: json.workouts,
    routines: json.routines,
    measurements: json.measurements,
    exercises: json.exercises,
    weights: json.weights,
    enabledNotificationPermissions: json.enabledNotificationPermissions,
    otherPreferedWorkouts: json.otherPreferedWorkouts,
    countries: json.countries,
    preferedWorkouts: json.preferedWorkouts,
    motivations: json.motivations,
    appVersions: json.appVersions,
    countriesOSType: json.countriesOSType,
  }
}

/**
 * Gives the same result whether the second argument is true or false, since it is not passed on.
 */
export function UserAnalyticsDetailsDtoFromJSONTyped(
  json: Json,
  _ignored: boolean,
): UserAnalyticsDetailsDto {
  return UserAnalyticsDetailsDtoFromJSON(json)
}

/**
 * Reverses the FromJSON conversion and yields a plain object, not text; turning it into a string
 * is left to the caller.
 */
export function UserAnalyticsDetailsDtoToJSON(value?: UserAnalyticsDetailsDto | null): Json {
  if (value === null || value === undefined) return value
  // A null dayDate is kept as null, but any other value must be a valid Date, because toISOString
  // throws a RangeError on an invalid one. The text is in UTC: local midnight on 5 March at UTC+2
  // is written as 4 March, 22:00:00.000Z, so the calendar day can shift.
  return {
    dayDate: value.dayDate === null ? null : value.dayDate.toISOString(),
    installs: value.installs,
    installsAndroid: value.installsAndroid,
    installsIOS: value.installsIOS,
    males: value.males,
    females: value.females,
    malesCoach: value.malesCoach,
    femalesCoach: value.femalesCoach,
    unregistered: value.unregistered,
    registered: value.registered,
    workouts: value.workouts,
    routines: value.routines,
    measurements: value.measurements,
    exercises: value.exercises,
    weights: value.weights,
    enabledNotificationPermissions: value.enabledNotificationPermissions,
    otherPreferedWorkouts: value.otherPreferedWorkouts,
    countries: value.countries,
    preferedWorkouts: value.preferedWorkouts,
    motivations: value.motivations,
    appVersions: value.appVersions,
    countriesOSType: value.countriesOSType,
  }
}

/** The totals of the service. */
export interface TotalSummaryAnalyticsDto {
  totalUsers: number
  totalWorkouts: number
  totalRoutines: number
  totalMeasurements: number
  totalWeights: number
  todayActiveUsers: number
  todaysNewUsersWorkouts: number
  /**
   * Typed unknown, as are the two fields after it, so code that uses them must narrow the type
   * first. The converters hand them over by reference without looking inside.
   */
  dayOfWeekWorkouts: unknown
  usersByAge: unknown
  usersWithMoreThan5WorkoutsByAge: unknown
}

/**
 * No field needs converting here, so this is a key-by-key copy that drops unlisted properties.
 */
export function TotalSummaryAnalyticsDtoFromJSON(json: Json): TotalSummaryAnalyticsDto {
  if (json === null || json === undefined) return json
  return {
    totalUsers: json.totalUsers,
    totalWorkouts: json.totalWorkouts,
    totalRoutines: json.totalRoutines,
    totalMeasurements: json.totalMeasurements,
    totalWeights: json.totalWeights,
    todayActiveUsers: json.todayActiveUsers,
    todaysNewUsersWorkouts: json.todaysNewUsersWorkouts,
    dayOfWeekWorkouts: json.dayOfWeekWorkouts,
    usersByAge: json.usersByAge,
    usersWithMoreThan5WorkoutsByAge: json.usersWithMoreThan5WorkoutsByAge,
  }
}

export function TotalSummaryAnalyticsDtoFromJSONTyped(
  json: Json,
  _ignored: boolean,
): TotalSummaryAnalyticsDto {
  return TotalSummaryAnalyticsDtoFromJSON(json)
}

/**
 * Mirrors the reading side with the same keys. A field added to the interface has to be added in
 * both functions, or it is lost in one direction.
 */
export function TotalSummaryAnalyticsDtoToJSON(value?: TotalSummaryAnalyticsDto | null): Json {
  if (value === null || value === undefined) return value
  return {
    totalUsers: value.totalUsers,
    totalWorkouts: value.totalWorkouts,
    totalRoutines: value.totalRoutines,
    totalMeasurements: value.totalMeasurements,
    totalWeights: value.totalWeights,
    todayActiveUsers: value.todayActiveUsers,
    todaysNewUsersWorkouts: value.todaysNewUsersWorkouts,
    dayOfWeekWorkouts: value.dayOfWeekWorkouts,
    usersByAge: value.usersByAge,
    usersWithMoreThan5WorkoutsByAge: value.usersWithMoreThan5WorkoutsByAge,
  }
}

/** Live counters. */
export interface UserCounterSummaryDto {
  totalUsers: number
  usersWithWorkout: number
  iosUsers: number
  androidUsers: number
  usersNotPassedOnboarding: number
}

/**
 * An absent counter becomes undefined, not 0, so sums over the result would give NaN.
 */
export function UserCounterSummaryDtoFromJSON(json: Json): UserCounterSummaryDto {
  if (json === null || json === undefined) return json
  return {
    totalUsers: json.totalUsers,
    usersWithWorkout: json.usersWithWorkout,
    iosUsers: json.iosUsers,
    androidUsers: json.androidUsers,
    usersNotPassedOnboarding: json.usersNotPassedOnboarding,
  }
}

export function UserCounterSummaryDtoFromJSONTyped(
  json: Json,
  _ignored: boolean,
): UserCounterSummaryDto {
  return UserCounterSummaryDtoFromJSON(json)
}

/**
 * Null and undefined come back as they are, which lets an optional value be passed without a check
 * beforehand.
 */
export function UserCounterSummaryDtoToJSON(value?: UserCounterSummaryDto | null): Json {
  if (value === null || value === undefined) return value
  return {
    totalUsers: value.totalUsers,
    usersWithWorkout: value.usersWithWorkout,
    iosUsers: value.iosUsers,
    androidUsers: value.androidUsers,
    usersNotPassedOnboarding: value.usersNotPassedOnboarding,
  }
}

/** Figures about the whole service, for administrators */
export class AdminApi extends BaseAPI {
  /** Totals since the beginning. */
  async adminAnalyticsTotalGet(): Promise<TotalSummaryAnalyticsDto> {
    // Two waits happen in turn: the inner await gets the wrapped response, then the promise from
    // value() supplies the converted result. A rejection in either step reaches the caller, as
    // nothing is caught here.
    return (await this.adminAnalyticsTotalGetRaw()).value()
  }

  /**
   * Use this variant when the response wrapper itself is needed; the method above unwraps it.
   */
  async adminAnalyticsTotalGetRaw() {
    const response = await this.send({
      name: 'adminAnalyticsTotalGet',
      method: 'GET',
      path: '/Admin/analytics/total',
    })
    // The converter is passed as a function, not called here, so this method returns without
    // having converted anything itself.
    return new JSONApiResponse<TotalSummaryAnalyticsDto>(response, TotalSummaryAnalyticsDtoFromJSON)
  }

  /** One record per day, oldest first. */
  async adminUsersAnalyticsGet(): Promise<UserAnalyticsDetailsDto[]> {
    return (await this.adminUsersAnalyticsGetRaw()).value()
  }

  /**
   * No parameter limits the range of days, so the request carries no filter.
   */
  async adminUsersAnalyticsGetRaw() {
    const response = await this.send({
      name: 'adminUsersAnalyticsGet',
      method: 'GET',
      path: '/Admin/users/analytics',
    })
    // The body is a list, so the single-record converter is wrapped in listOf. No sorting is done
    // here; the order of days is taken from the response.
    return new JSONApiResponse<UserAnalyticsDetailsDto[]>(
      response,
      listOf(UserAnalyticsDetailsDtoFromJSON),
    )
  }

  /** New coaches to whom the caller has not written yet. */
  async adminUsersCoachWelcomeGet(): Promise<PublicProfileBaseDto[]> {
    return (await this.adminUsersCoachWelcomeGetRaw()).value()
  }

  async adminUsersCoachWelcomeGetRaw() {
    const response = await this.send({
      name: 'adminUsersCoachWelcomeGet',
      method: 'GET',
      path: '/Admin/users/coach/welcome',
    })
    // The record converter comes from the social module, so a change to the profile's shape
    // belongs there.
    return new JSONApiResponse<PublicProfileBaseDto[]>(
      response,
      listOf(PublicProfileBaseDtoFromJSON),
    )
  }

  /** Live counters, asked every few seconds. */
  async adminUsersCounterSummaryGet(): Promise<UserCounterSummaryDto> {
    // Holds no timer and keeps no earlier result: each call goes through send again, and the
    // repeating is up to the caller.
    return (await this.adminUsersCounterSummaryGetRaw()).value()
  }

  async adminUsersCounterSummaryGetRaw() {
    const response = await this.send({
      name: 'adminUsersCounterSummaryGet',
      method: 'GET',
      path: '/Admin/users/counter_summary',
    })
    // The body is a single object, so the converter is passed directly, without listOf.
    return new JSONApiResponse<UserCounterSummaryDto>(response, UserCounterSummaryDtoFromJSON)
  }
}
