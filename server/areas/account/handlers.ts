/*
 * Answers the requests about logins, onboarding, settings, the profile and its deletion. Most
 * changes follow one path: copy `context.user`, replace some members, hand the copy to
 * `saveAccount` and reply with what it returns. Rules for names, roles and tokens are in the
 * neighbouring modules, whose refusals end a request before the account is saved. Other areas
 * learn of events through `context.announce`.
 */
import type { OnboardingUserInfo, UpdateUserCommand } from '#/api/generated/account'
import type { Handlers } from '#/api/generated/server/handlers'
import type { Wire } from '#/api/runtime/json'
import { type Account, findAccount, removeAccounts, saveAccount } from '../../context/account'
import type { Context } from '../../context/context'
import { isBlank } from '../../utils/blank'
import { Refusal } from '../../utils/refusal'
import { addWeight } from '../body/weightChanges'
import { newestWeight, weightsOf } from '../body/weights'
import { saveImage } from '../images/images'
import {
  deleteAccount,
  raisedRole,
  replacePhoto,
  toUserDto,
  wasDeleted,
  withAnswers,
} from './accounts'
import { changeDisplayName, changeUserName, chooseName, isFree, isUserName } from './names'
import { signIn } from './signIn'
import { endLogin, renewRefreshToken, signTokens, userOf } from './tokens'

/**
 * REST_TIMER_ENABLED is missing because it is a plain switch without period or date. The literal
 * types let the result index the settings.
 */
const settingNames = {
  WEIGHT: 'weight',
  MEASUREMENT: 'measurement',
  TRAINING_REMINDER: 'trainingReminder',
} as const

const consentNames = {
  MARKETING: 'marketing',
  MONTHLY_REPORTS: 'monthlyReports',
  SPECIAL_OFFERS: 'specialOffers',
  APPLICATION_NEWS: 'applicationNews',
} as const

export const accountHandlers = {
  accountAuthApplePost: async (args, context) => signIn({ provider: 'apple', ...args }, context),

  accountAuthGooglePost: async (args, context) => signIn({ provider: 'google', ...args }, context),

  async accountTokenRefreshPost({ refreshToken }, context) {
    const { database } = context
    // A refused token and a vanished account end in the same branch below, after the transaction
    // is over.
    const renewed = database.transaction(() => renewRefreshToken(context, refreshToken))
    const account = renewed && findAccount(database, renewed.userId)
    if (!account) {
      // The difference matters to devices: on a deleted account they throw away what they hold,
      // while an invalid token only ends the login.
      const isDeleted = wasDeleted(context, userOf(refreshToken))
      throw new Refusal(isDeleted ? 'account_deleted' : 'invalid_refresh_token')
    }
    return signTokens(context, account, renewed)
  },

  accountTokenRevokePost: ({ refreshToken }, context) => endLogin(context, refreshToken),

  accountOnboardingPut({ onboardingUserInfo }, context) {
    const { database, user } = context
    finishOnboarding(context, onboardingUserInfo)
    return {
      user: toUserDto(context, findAccount(database, user.id)!),
      weightMeasurement: weightsOf(database, user.id),
    }
  },

  accountNotificationPut({ type, enabled, period, date }, context) {
    const { user } = context
    const notificationSettings = { ...user.notificationSettings }
    if (type === 'REST_TIMER_ENABLED') {
      notificationSettings.restTimerEnabled = enabled
    } else {
      const before = notificationSettings[settingNames[type]]
      // A new object, since the copy above is shallow and still shares its reminders with
      // `context.user`. A missing period or date keeps the former one.
      notificationSettings[settingNames[type]] = {
        enabled,
        period: period ?? before.period,
        date: date ? Date.parse(date) : before.date,
      }
    }
    return saveAccount(context, { ...user, notificationSettings }).notificationSettings
  },

  accountSettingsPublicProfilePut({ value }, context) {
    const { user } = context
    // Only the step from public to closed is announced, not a repeated "closed".
    if (user.isPublicProfile && !value) context.announce('profileClosed', {})
    return toUserDto(context, saveAccount(context, { ...user, isPublicProfile: value }))
  },

  userConsentPut({ type, value }, context) {
    const { user } = context
    const userConsent = { ...user.userConsent, [consentNames[type]]: value }
    return saveAccount(context, { ...user, userConsent }).userConsent
  },

  userGet: (_, context) => toUserDto(context, context.user),

  userPut: ({ updateUserCommand }, context) =>
    toUserDto(context, saveAccount(context, changeUser(context, updateUserCommand))),

  userImageUploadPut({ file }, context) {
    const { user } = context
    // The new picture is stored before the old one is deleted, so a file that `saveImage` refuses
    // leaves the old photo in place.
    return toUserDto(context, replacePhoto(context, user, saveImage(context, file, user.id)))
  },

  // The caller's own present name counts as taken too.
  userUsernameAvailableGet: ({ username }, { database }) =>
    String(isUserName(username) && isFree(database, username)),

  userUsernameDelete({ username }, context) {
    const { database, user } = context
    // Compared exactly, capitals included, unlike the search for free names.
    if (username !== user.userName) throw new Refusal('forbidden')
    // Pupils without a login are records of their coach.
    const pupils = database.all<Account>`SELECT id FROM users
      WHERE id NOT IN (SELECT userId FROM identities)
        AND id IN (SELECT pupilId FROM relations WHERE trainerId = ${user.id})`
    // Pupils go first, as they are found only through their relation to this coach. If it stops
    // here, the coach's account isn't marked as deleted yet, and the request can be repeated.
    context.doInTurns(removeAccounts(context, pupils))
    // Announced while the account still exists.
    context.announce('accountDeleted', {})
    deleteAccount(context)
  },
} satisfies Partial<Handlers<Context>>

function finishOnboarding(context: Context, info: Wire<OnboardingUserInfo>) {
  const { database, now, user } = context
  // Without a goal, null is stored. The default makes a repeated answer equal to it; undefined
  // would differ and add the weight again.
  const { accountType, fullName, weight, goalWeight: goal = null } = info
  const account = { ...withAnswers(user, info), passedOnboarding: true }
  if (accountType === 'TRAINER') account.role = raisedRole(user.role, 'coach_free')
  if (accountType === 'DEMO') account.role = raisedRole(user.role, 'demo')
  // `chooseName` looks at `context.user`, not at this copy, where the onboarding already counts as
  // passed. Otherwise the first choice would be treated as a change. A missing or blank name
  // spreads nothing.
  saveAccount(context, {
    ...account,
    ...(fullName && !isBlank(fullName) && chooseName(context, fullName)),
  })

  // Only the newest entry is compared: 80 with goal 75 sent twice gives one entry, but 80 with
  // goal 70 after it gives another, and so does 80 with 75 once 79 has been entered.
  const newest = newestWeight(database, user.id)
  // The answers come again when the first time got no reply.
  if (weight && !(newest?.weight === weight && newest.goal === goal)) {
    addWeight(context, user.id, { createdAt: now, weight, goal })
  }
  if (info.trainerInvitationToken) {
    context.announce('invitationBrought', { token: info.trainerInvitationToken })
  }
}

/** Null clears a member, except those that every user has. */
function changeUser(context: Context, command: Wire<UpdateUserCommand>): Account {
  const { user } = context
  // The four members taken out need rules; the rest overwrite the account as they are, null
  // included. For the display name null is a wish to clear it, so only undefined means "left out",
  // whereas an empty or null user name changes nothing.
  const { userName, displayName, weightUnit, gender, ...details } = command
  const changed: Account = {
    ...user,
    ...details,
    weightUnit: weightUnit ?? user.weightUnit,
    gender: gender ?? user.gender,
    ...(userName && changeUserName(context, userName)),
    ...(displayName !== undefined && changeDisplayName(context, displayName)),
  }
  // Both must come in this same command, with at least one service; what is stored already doesn't
  // count. Clearing them later doesn't lower the role.
  if (command.operatingMode && command.services?.length) {
    changed.role = raisedRole(user.role, 'coach_free')
  }
  return changed
}
