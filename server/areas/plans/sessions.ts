import type { WorkoutProgramSessionDtoV2 } from '#/api/generated/plans'
import type { Context } from '../../context'
import type { Database } from '../../database/database'

interface Row {
  userId: string
  body: string
}

export function findSession(
  database: Database,
  id: string,
): WorkoutProgramSessionDtoV2 | undefined {
  const row = database.get<Row>`SELECT userId, body FROM planSessions WHERE id = ${id}`
  return row && toSession(row)
}

/** Newest first. */
export function sessionsOf(database: Database, userId: string): WorkoutProgramSessionDtoV2[] {
  return database.all<Row>`SELECT userId, body FROM planSessions WHERE userId = ${userId}
    ORDER BY createdAt DESC, rowid DESC`.map(toSession)
}

export function saveSession(
  { database }: Context,
  session: WorkoutProgramSessionDtoV2,
): WorkoutProgramSessionDtoV2 {
  const { id, userId } = session
  const days = session.workoutProgramDaySessions
  const saved = {
    ...session,
    // The id can be another one than the device has written into the days.
    workoutProgramDaySessions: days.map((day) => ({ ...day, workoutProgramSessionId: id })),
  }
  database.run`INSERT INTO planSessions (id, userId, body)
    VALUES (${id}, ${userId}, ${JSON.stringify(saved)})
    ON CONFLICT (id) DO UPDATE SET body = excluded.body`
  return saved
}

/** The column counts: a pupil's records can move to another account. */
function toSession({ userId, body }: Row): WorkoutProgramSessionDtoV2 {
  return { ...JSON.parse(body), userId }
}
