import { Refusal } from '../utils/refusal'
import type { Context } from './context'

interface WithRole {
  role: string
}

export function isAdministrator({ role }: WithRole): boolean {
  return role === 'admin'
}

export function isCoach({ role }: WithRole): boolean {
  return role === 'admin' || role.includes('coach')
}

export function requireAdministrator({ user }: Context) {
  if (!isAdministrator(user)) throw new Refusal('forbidden')
}

/** The user, and their coach once they have accepted or while they have no login. */
export function hasAccess({ database, user }: Context, userId: string): boolean {
  if (userId === user.id) return true
  return Boolean(
    isCoach(user) &&
      database.get`SELECT 1 FROM relations WHERE trainerId = ${user.id} AND pupilId = ${userId} AND (
        invitationStatus = 'InvitationAccepted'
        OR NOT EXISTS (SELECT 1 FROM identities WHERE userId = pupilId)
      )`,
  )
}

export function requireAccess(context: Context, userId: string) {
  if (!hasAccess(context, userId)) throw new Refusal('forbidden')
}

/** Whose records an operation is about: the caller's own, or those of the pupil whom it names. */
export function ownerId(context: Context, targetId: string | null | undefined): string {
  const userId = targetId || context.user.id
  requireAccess(context, userId)
  return userId
}

interface SentRecord {
  contentType: 'Workout' | 'Routine' | 'WorkoutProgram'
  id: string
  ownerId: string
}

/** Whether the owner has sent the caller this record in a chat. */
export function wasSent({ database, user }: Context, { contentType, id, ownerId }: SentRecord) {
  return Boolean(
    database.get`SELECT 1 FROM messages JOIN chatParticipants USING (chatId)
      WHERE contentType = ${contentType} AND content = ${id}
        AND senderId = ${ownerId} AND userId = ${user.id}`,
  )
}

/** Whether the record has come to the caller from its owner, also by way of others in between. */
export function wasPassedOn({ database, user }: Context, { contentType, id, ownerId }: SentRecord) {
  return Boolean(
    database.get`WITH RECURSIVE readers (id) AS (
        SELECT ${ownerId}
        UNION
        SELECT userId FROM readers
          JOIN messages ON senderId = readers.id AND content = ${id} AND contentType = ${contentType}
          JOIN chatParticipants USING (chatId)
      )
      SELECT 1 FROM readers WHERE id = ${user.id}`,
  )
}
