import type { UserNotificationBaseDto } from '#/api/generated/notifications'
import type { Context } from '../../context/context'
import type { Database } from '../../database/database'
import { findRelation, toCooperation } from '../coaching/relations'
import { findAssignment } from '../plans/assignments'
import { profileOf } from '../profiles/profiles'
import { findComment, toCommentDto } from '../social/comments'
import { followStatus } from '../social/follows'
import { shorten } from './texts'

/** What an entry is about. Its type decides which of these it has. */
export interface Subject {
  commentId?: string | null
  postId?: string | null
  relationId?: string | null
  assignmentId?: string | null
  workoutId?: string | null
}

export interface Entry extends Subject {
  id: string
  userId: string
  senderId: string
  type: keyof typeof details
  content: string
  sentDate: number
  readDate: number | null
}

/**
 * What each type has beside the common members. No entry outlives its subject, so that is there, but
 * without long texts and likes: whoever opens the entry fetches the record itself.
 */
export const details = {
  Follow: ({ database }: Context, { senderId, userId }: Entry) => ({
    status: followStatus(database, { followerId: senderId, followedId: userId }),
  }),
  Comment(context: Context, { commentId }: Entry) {
    const comment = findComment(context.database, commentId!)!
    const beginning = { ...comment, content: shorten(comment.content) }
    return { commentId: comment.id, comment: toCommentDto(context, beginning, []) }
  },
  Post: (_: Context, { postId }: Entry) => ({ socialPostId: postId! }),
  TrainerPupil(context: Context, { relationId, userId }: Entry) {
    const relation = findRelation(context.database, relationId!)!
    return {
      trainerPupilId: relation.id,
      trainerPupil: toCooperation(context, relation, userId),
    }
  },
  PlanAssignment({ database }: Context, { assignmentId }: Entry) {
    const { notes, ...assignment } = findAssignment(database, assignmentId!)!
    return { workoutProgramAssignmentId: assignment.id, workoutProgramAssignment: assignment }
  },
  PupilWorkout: (_: Context, { workoutId }: Entry) => ({ workoutId: workoutId! }),
  TrainerWorkout: (_: Context, { workoutId }: Entry) => ({ workoutId: workoutId! }),
}

export function toCommonMembers(context: Context, entry: Entry): UserNotificationBaseDto {
  const { id, type, senderId, content, sentDate, readDate } = entry
  return {
    notificationType: type,
    id,
    sender: profileOf(context, senderId),
    content,
    isRead: readDate !== null,
    isDeleted: false,
    isSent: true,
    sentDate,
    readDate,
  }
}

/** Other people fill a user's list, so it has an end. */
const maxEntries = 500

/** Newest first. */
export function entriesOf(database: Database, userId: string): Entry[] {
  return database.all<Entry>`SELECT * FROM notifications WHERE userId = ${userId}
    ORDER BY sentDate DESC, rowid DESC LIMIT ${maxEntries}`
}

/**
 * From a full list goes what its sender has followed up with the most news of the same kind. Were it
 * simply the oldest, one person's comments could push a coach's invitation out.
 */
export function trimEntries(database: Database, userId: string) {
  const count = database.value<number>`
    SELECT count(*) FROM notifications WHERE userId = ${userId}`!
  if (count <= maxEntries) return
  // A hundred at once: whoever has a thousand followers fills a thousand lists.
  database.run`DELETE FROM notifications WHERE id IN (
    SELECT id FROM notifications WHERE userId = ${userId} ORDER BY
      row_number() OVER (PARTITION BY senderId, type ORDER BY sentDate DESC, rowid DESC),
      sentDate DESC
    LIMIT -1 OFFSET ${maxEntries - 100})`
}
