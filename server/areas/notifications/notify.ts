import { randomId } from '#/utils/ids'
import type { Context } from '../../context'
import { push } from '../../realtime/pushes'
import { type Account, findAccount } from '../account/accounts'
import { nameOf } from '../profiles/profiles'
import { details, type Entry, type Subject, toCommonMembers } from './entries'
import { type NewsText, tell } from './texts'

interface News extends Subject {
  type: Entry['type']
  /** Who caused it; the caller when left out. */
  from?: Account
  to: string
  text: NewsText
  /** The comment's words or the workout's name, in the texts that end with one. */
  quote?: string
  /** What a tap opens, behind "trenvo://". */
  link: string
}

/** Puts an entry into a user's list and tells their running apps. */
export function notify(context: Context, { link, ...news }: News) {
  const entry = addEntry(context, news)
  pushEntry(context, entry, { link: `trenvo://${link}` })
}

/** Takes a relation away from the other side's apps. Call it while the relation still exists. */
export function notifyOfEnd(context: Context, relationId: string, userId: string) {
  const { database, user } = context
  const shown = database.get<Entry>`SELECT * FROM notifications
    WHERE relationId = ${relationId} AND userId = ${userId} ORDER BY sentDate DESC LIMIT 1`
  const entry =
    shown ??
    addEntry(context, {
      type: 'TrainerPupil',
      to: userId,
      text: 'ended',
      relationId,
    })
  const link = `trenvo://p/${user.userName}`
  pushEntry(context, entry, { link, 'entity-behavior': 'delete' })
}

interface Refresh extends Omit<News, 'text' | 'link'> {
  /** The subject is about to be deleted. */
  hasEnded?: boolean
}

/** Lets a user's running apps fetch again what an entry of theirs is about. False without an entry. */
export function repeatSilently(
  context: Context,
  { type, to, workoutId, assignmentId, hasEnded }: Refresh,
): boolean {
  const entry = context.database.get<Entry>`SELECT * FROM notifications
    WHERE type = ${type} AND userId = ${to}
      AND (workoutId = ${workoutId} OR assignmentId = ${assignmentId})`
  if (entry) pushEntry(context, entry, hasEnded ? { 'entity-behavior': 'delete' } : {}, true)
  return Boolean(entry)
}

/** The same for what may have no entry, and gets none that lasts. */
export function refreshSilently(context: Context, news: Refresh & Pick<News, 'text'>) {
  if (repeatSilently(context, news)) return
  const { id } = addEntry(context, news)
  context.database.run`UPDATE notifications SET readDate = ${context.now} WHERE id = ${id}`
  repeatSilently(context, news)
  context.database.run`DELETE FROM notifications WHERE id = ${id}`
}

function addEntry(
  context: Context,
  { type, from = context.user, to, text, quote, ...subject }: Omit<News, 'link'>,
): Entry {
  const { database, now } = context
  const { commentId, postId, relationId, assignmentId, workoutId } = subject
  const id = randomId()
  const content = tell(findAccount(database, to), text, { name: nameOf(from), quote })
  database.run`INSERT INTO notifications (id, userId, senderId, type, content, sentDate,
      commentId, postId, relationId, assignmentId, workoutId)
    VALUES (${id}, ${to}, ${from.id}, ${type}, ${content}, ${now},
      ${commentId}, ${postId}, ${relationId}, ${assignmentId}, ${workoutId})`
  return database.get<Entry>`SELECT * FROM notifications WHERE id = ${id}`!
}

function pushEntry(
  context: Context,
  entry: Entry,
  data: Record<string, string>,
  isSilent = 'entity-behavior' in data,
) {
  const notification = {
    ...toCommonMembers(context, entry),
    ...details[entry.type](context, entry),
    ...('entity-behavior' in data && { isRead: true, isDeleted: true }),
  }
  context.database.afterCommit(() =>
    push(context, entry.userId, {
      title: 'Trenvo',
      body: entry.content,
      isSilent,
      data: { notification: JSON.stringify(notification), ...data },
    }),
  )
}
