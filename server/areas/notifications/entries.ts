import type { UserNotificationBaseDto } from '#/api/generated/notifications'
import type { Context } from '../../context'
import type { Database } from '../../database/database'
import { findRelation, toCooperation } from '../coaching/relations'
import { findAssignment } from '../plans/assignments'
import { profileOf } from '../profiles/profiles'
import { findComment, toCommentDto } from '../social/comments'
import { followStatus } from '../social/follows'

/** What an entry is about; which of them it has depends on its kind. */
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

/** What each kind has beside the common members. The subjects are there: entries go with them. */
export const details = {
  Follow: ({ database }: Context, { senderId, userId }: Entry) => ({
    status: followStatus(database, { followerId: senderId, followedId: userId }),
  }),
  Comment(context: Context, { commentId }: Entry) {
    const comment = findComment(context.database, commentId!)!
    return { commentId: comment.id, comment: toCommentDto(context, comment) }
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
    const assignment = findAssignment(database, assignmentId!)!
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

/**
 * Newest first. Other people fill this list, so it has an end, and of each kind it names only the
 * last news from each sender: nobody can push those of others out.
 */
export function entriesOf(database: Database, userId: string): Entry[] {
  return database.all<Entry>`SELECT *, max(rowid) AS place FROM notifications
    WHERE userId = ${userId} GROUP BY senderId, type
    ORDER BY sentDate DESC, place DESC LIMIT 500`
}
