import type { OnboardingUserInfo, SocialProvider, UserDto } from '#/api/generated/account'
import type { Wire } from '#/api/runtime/json'
import { randomId } from '#/utils/ids'
import { simplifyQuery } from '#/utils/texts'
import type { Context } from '../../context'
import type { Database } from '../../database/database'
import { deleteImage, toImageDto } from '../images/images'
import { workoutFigures } from '../workouts/figures'
import { generateUserName } from './names'

/** What is stored of a user: their own record without what is counted, and what they don't see. */
export interface Account
  extends Omit<Wire<UserDto>, 'workoutCount' | 'weeklyStreak' | 'profilePhoto'> {
  /** "user", "demo", "coach_free" or "admin"; every text with "coach" in it means a coach. */
  role: string
  /** Name of the stored picture. */
  photo?: string
  country?: string
  appVersion?: string
  /** In which their app last asked, and in which they are told news. */
  language?: string
  height?: number | null
  phoneNumber?: string | null
  /** 0 after the first change, which doesn't count. */
  userNameChangedAt?: number
  displayNameChangedAt?: number
}

export function findAccount(database: Database, id: string): Account | undefined {
  const row = database.get<{ body: string }>`SELECT body FROM users WHERE id = ${id}`
  return row && JSON.parse(row.body)
}

/** Stores a new or a changed account, and gives it back. */
export function saveAccount({ database }: Pick<Context, 'database'>, account: Account): Account {
  const body = JSON.stringify(account)
  const names = simplifyQuery([account.userName, account.displayName].join('\n'))
  database.run`INSERT INTO users (id, body, names) VALUES (${account.id}, ${body}, ${names})
    ON CONFLICT (id) DO UPDATE SET body = excluded.body, names = excluded.names`
  return account
}

/** Also for pupils without a login, who get one when they register. */
export function createAccount(
  context: Context,
  { id = randomId(), email, provider }: { id?: string; email: string; provider: SocialProvider },
): Account {
  const noon = new Date(context.now).setHours(12, 0, 0, 0)
  const reminder = { enabled: true, period: 'WEEKLY', date: noon } as const
  return saveAccount(context, {
    id,
    role: 'user',
    userName: generateUserName(context.database),
    email,
    createdAt: context.now,
    provider,
    gender: 'Unknown',
    isPublicProfile: false,
    dateBirth: null,
    passedOnboarding: false,
    osType: 'Android',
    weightUnit: 'KG',
    notificationSettings: {
      weight: reminder,
      measurement: { ...reminder, period: 'MONTHLY' },
      trainingReminder: reminder,
      restTimerEnabled: true,
    },
    trainingSettings: {
      autoTimerEnabled: true,
      autoWorkoutNavigation: true,
      goalVisible: true,
      prevSetTimerVisible: true,
      autofillSetsEnabled: false,
    },
    userConsent: {
      marketing: false,
      monthlyReports: false,
      specialOffers: false,
      applicationNews: false,
    },
  })
}

/** The account with those answers that were given. Names, weights and roles have rules elsewhere. */
export function withAnswers(account: Account, info: Wire<OnboardingUserInfo>): Account {
  return {
    ...account,
    gender: info.gender ?? account.gender,
    dateBirth: info.dateBirth ?? account.dateBirth,
    height: info.height ?? account.height,
    phoneNumber: info.phoneNumber ?? account.phoneNumber,
    advancementLevel: info.workoutLevel ?? account.advancementLevel,
    workoutGoals: info.motivations ?? account.workoutGoals,
    preferredWorkout: info.preferedWorkout ?? account.preferredWorkout,
    otherPreferredWorkout: info.otherPreferedWorkout ?? account.otherPreferredWorkout,
    operatingMode: info.operatingMode ?? account.operatingMode,
    services: info.services ?? account.services,
    cooperationPlace: info.cooperationPlace ?? account.cooperationPlace,
  }
}

const ranks = ['user', 'demo', 'coach_free']

/** The higher one of both roles. */
export function raisedRole(current: string, wanted: 'demo' | 'coach_free'): string {
  const isRanked = ranks.includes(current)
  return isRanked && ranks.indexOf(wanted) > ranks.indexOf(current) ? wanted : current
}

export function replacePhoto(context: Context, account: Account, photo: string): Account {
  deleteImage(context, account.photo)
  return saveAccount(context, { ...account, photo })
}

export function toUserDto(context: Context, account: Account): Wire<UserDto> {
  const {
    role,
    photo,
    country,
    appVersion,
    language,
    height,
    phoneNumber,
    userNameChangedAt,
    displayNameChangedAt,
    ...user
  } = account
  return {
    ...user,
    ...workoutFigures(context, account.id),
    profilePhoto: toImageDto(context, photo),
  }
}
