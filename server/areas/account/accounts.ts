import { hash } from 'node:crypto'
import type { OnboardingUserInfo, SocialProvider, UserDto } from '#/api/generated/account'
import type { Wire } from '#/api/runtime/json'
import { randomId } from '#/utils/ids'
import { type Account, removeAccounts, saveAccount } from '../../context/account'
import type { Context } from '../../context/context'
import { deleteImage, toImageDto } from '../images/images'
import { workoutFigures } from '../workouts/figures'
import { generateUserName } from './names'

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

const digestOf = (userId: string) => hash('sha256', userId, 'base64url')

/** In one transaction: devices throw away what they hold of an account that counts as deleted. */
export function deleteAccount(context: Context) {
  const { database, user } = context
  database.run`INSERT OR IGNORE INTO deletedAccounts VALUES (${digestOf(user.id)})`
  context.doInTurns(removeAccounts(context, [user]))
}

/**
 * False for an account that a restored backup lacks: its owner's devices still have all of it. Earlier
 * versions could stop between the mark and the deletion, so the mark alone doesn't tell.
 */
export const wasDeleted = ({ database }: Pick<Context, 'database'>, userId: string) =>
  Boolean(database.get`SELECT 1 FROM deletedAccounts WHERE digest = ${digestOf(userId)}
    AND NOT EXISTS (SELECT 1 FROM identities WHERE userId = ${userId})`)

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
