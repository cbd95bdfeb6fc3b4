/*
 * Answers the app's calls about a user's list of notifications and about the device that their
 * pushes go to. Reading starts from the newest entries and sorts them by type, with details from
 * entries.ts. Calls for a single entry go through ownEntry first, so the statements after it need
 * only the identifier. The device token is part of the account and is written with saveAccount.
 */
import type { UserNotificationBaseDto } from '#/api/generated/notifications'
import type { Handlers } from '#/api/generated/server/handlers'
import { requireAdministrator } from '../../context/access'
import { saveAccount } from '../../context/account'
import type { Context } from '../../context/context'
import { found, Refusal } from '../../utils/refusal'
import { details, type Entry, entriesOf, toCommonMembers } from './entries'
import { push } from './pushes'
import { isPhoneToken } from './pushService'

export const notificationHandlers = {
  // Identifiers and lists come from the same rows, read once. Parting them by type loses their
  // common order, which orderedNotificationIds keeps, newest first.
  notificationGet(_, context) {
    const entries = entriesOf(context.database, context.user.id)
    const list = <Details>(
      type: Entry['type'],
      read: (context: Context, entry: Entry) => Details,
    ): (UserNotificationBaseDto & Details)[] =>
      entries
        .filter((entry) => entry.type === type)
        .map((entry) => ({ ...toCommonMembers(context, entry), ...read(context, entry) }))
    return {
      orderedNotificationIds: entries.map(({ id }) => id),
      followNotifications: list('Follow', details.Follow),
      commentNotifications: list('Comment', details.Comment),
      postNotifications: list('Post', details.Post),
      trainerPupilNotifications: list('TrainerPupil', relationInBrief),
      planAssignmentNotifications: list('PlanAssignment', details.PlanAssignment),
      pupilWorkoutNotifications: list('PupilWorkout', details.PupilWorkout),
      trainerWorkoutNotifications: list('TrainerWorkout', details.TrainerWorkout),
      // For kinds without a record of their own, which a later version may bring.
      otherNotifications: [],
    }
  },

  // Only unread entries are touched, so one read earlier keeps its first readDate.
  notificationPut(_, { database, now, user }) {
    database.run`UPDATE notifications SET readDate = ${now}
      WHERE userId = ${user.id} AND readDate IS NULL`
  },

  notificationNotificationIdPut({ notificationId }, context) {
    const { id } = found(ownEntry(context, notificationId))
    context.database.run`UPDATE notifications SET readDate = ${context.now} WHERE id = ${id}`
  },

  notificationNotificationIdUnreadPut({ notificationId }, context) {
    const { id } = found(ownEntry(context, notificationId))
    context.database.run`UPDATE notifications SET readDate = NULL WHERE id = ${id}`
  },

  // Without found, unlike the two above: deleting an entry that is already gone ends quietly.
  notificationNotificationIdDelete({ notificationId }, context) {
    const entry = ownEntry(context, notificationId)
    context.database.run`DELETE FROM notifications WHERE id = ${entry?.id}`
  },

  // The answer is the text "true" or "false", by what push returns.
  notificationPost({ body = '', title = '', link, userId }, context) {
    requireAdministrator(context)
    if (!userId) throw new Refusal('invalid_request', 'To whom?')
    return String(push(context, userId, { title, body, data: link ? { link } : {} }))
  },

  // A phone's token moves to the caller from whichever account had it. A browser's token is stored
  // only while the account has no phone token.
  notificationTokenPost({ pushSingleNotificationCommand }, context) {
    const { user, database } = context
    const { deviceToken, osType } = pushSingleNotificationCommand
    if (isPhoneToken(deviceToken)) {
      // Whoever had this phone before may have signed out without a network.
      database.run`UPDATE users SET body = json_remove(body, '$.deviceToken')
        WHERE body ->> 'deviceToken' = ${deviceToken}`
    } else if (isPhoneToken(user.deviceToken)) {
      // A visit in a browser must not silence the phone.
      return
    }
    saveAccount(context, { ...user, deviceToken, osType: osType ?? user.osType })
  },

  // A token other than the stored one belongs to a device that has been replaced since, so the
  // newer one stays. Without a token the stored one goes, whichever it is.
  notificationTokenDelete({ deviceToken }, context) {
    const { user } = context
    if (deviceToken && deviceToken !== user.deviceToken) return
    saveAccount(context, { ...user, deviceToken: undefined })
  },
} satisfies Partial<Handlers<Context>>

/** Apps take a relation whole from its push, and from the list only how it stands. */
function relationInBrief(context: Context, entry: Entry) {
  const { trainerPupilId, trainerPupil } = details.TrainerPupil(context, entry)
  const { notes, injuries, ...relation } = trainerPupil
  return { trainerPupilId, trainerPupil: relation }
}

/**
 * Somebody else's entry is refused, a missing one comes back as undefined: each caller decides
 * what that means.
 */
function ownEntry({ database, user }: Context, id: string): Entry | undefined {
  const entry = database.get<Entry>`SELECT * FROM notifications WHERE id = ${id}`
  if (entry && entry.userId !== user.id) throw new Refusal('forbidden')
  return entry
}
