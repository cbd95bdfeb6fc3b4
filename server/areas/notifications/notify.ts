import { hash } from 'node:crypto'
import { DATE_IN_MILIS } from '#/utils/dates'
import { randomId } from '#/utils/ids'
import { type Account, findListedAccount } from '../../context/account'
import type { Context } from '../../context/context'
import { nameOf } from '../profiles/profiles'
import { details, type Entry, type Subject, toCommonMembers, trimEntries } from './entries'
import { push } from './pushes'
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

/** When each news has rung last, the latest at the end. */
const rung = new Map<string, number>()
const mostKept = 100_000

/**
 * Puts an entry into a user's list and tells their apps, aloud only once a day: somebody may follow
 * and unfollow, or comment and delete it, again and again.
 */
export function notify(context: Context, { link, ...news }: News) {
  const { database, now } = context
  const { id: senderId } = news.from ?? context.user
  // A link ends with what lasts: the workout of a post that is shared anew, the post of a comment.
  const told = [senderId, news.to, news.text, link.split('/').at(-1), news.quote]
  const key = hash('sha256', told.join(' '))
  const entry = addEntry(context, news, key)
  const hasRung = now - (rung.get(key) ?? 0) < DATE_IN_MILIS.ONE_DAY
  pushEntry(context, entry, { link: `trenvo://${link}` }, hasRung)
  if (hasRung) return
  database.afterCommit(() => {
    rung.delete(key)
    rung.set(key, now)
    if (rung.size > mostKept) rung.delete(rung.keys().next().value!)
  })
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
export function repeatSilently(context: Context, news: Refresh): boolean {
  const { type, to, workoutId, assignmentId, commentId } = news
  const entry = context.database.get<Entry>`SELECT * FROM notifications
    WHERE type = ${type} AND userId = ${to}
      AND (workoutId = ${workoutId} OR assignmentId = ${assignmentId} OR commentId = ${commentId})`
  if (entry) pushEntry(context, entry, behaviorOf(news), true)
  return Boolean(entry)
}

/** Does the same for users without an entry: their apps don't list one that comes as read. */
export function refreshSilently(context: Context, news: Refresh & Pick<News, 'text'>) {
  if (repeatSilently(context, news)) return
  const entry = { ...newEntry(context, news), readDate: context.now }
  pushEntry(context, entry, behaviorOf(news), true)
}

const behaviorOf = ({ hasEnded }: Refresh): Record<string, string> =>
  hasEnded ? { 'entity-behavior': 'delete' } : {}

function newEntry(
  context: Context,
  { type, from = context.user, to, text, quote, ...subject }: Omit<News, 'link'>,
): Entry {
  const { database, now } = context
  const content = tell(findListedAccount(database, to), text, { name: nameOf(from), quote })
  const shown = { content, sentDate: now, readDate: null }
  return { id: randomId(), userId: to, senderId: from.id, type, ...shown, ...subject }
}

/**
 * The same news once more, such as from somebody who unfollows and follows again, takes the place of
 * the first and has its identifier: running apps would else list both. `newId` is for what has gone
 * in between, as with a comment that was deleted.
 */
function addEntry(context: Context, news: Omit<News, 'link'>, newId = randomId()): Entry {
  const { database } = context
  const entry = newEntry(context, news)
  const { userId, senderId, type, content, sentDate } = entry
  const { commentId, postId, relationId, assignmentId, workoutId } = entry
  // By itself SQLite 3.54 looks for it among all that the sender has ever told anybody.
  const known = database.value<string>`
    SELECT id FROM notifications INDEXED BY notificationsByTime
    WHERE senderId = ${senderId} AND userId = ${userId} AND type = ${type}
      AND concat(commentId, postId, relationId, assignmentId, workoutId) =
        concat(${commentId}, ${postId}, ${relationId}, ${assignmentId}, ${workoutId})`
  const id = known ?? newId
  database.run`INSERT OR REPLACE INTO notifications (id, userId, senderId, type, content, sentDate,
      commentId, postId, relationId, assignmentId, workoutId)
    VALUES (${id}, ${userId}, ${senderId}, ${type}, ${content}, ${sentDate},
      ${commentId}, ${postId}, ${relationId}, ${assignmentId}, ${workoutId})`
  trimEntries(database, userId)
  return { ...entry, id }
}

function pushEntry(
  context: Context,
  entry: Entry,
  data: Record<string, string>,
  isSilent = 'entity-behavior' in data,
) {
  // Pictures go without a host: the reader may reach the backend under another one than the caller.
  // And of the people in it the reader may see other things.
  const reader = findListedAccount(context.database, entry.userId)!
  const forReader = { ...context, publicUrl: '', user: reader }
  const notification = {
    ...toCommonMembers(forReader, entry),
    ...details[entry.type](forReader, entry),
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
