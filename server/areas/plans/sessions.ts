import type { WorkoutProgramSessionDtoV2 } from '#/api/generated/plans'
import { distinctByKey } from '#/utils/lists'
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

/**
 * Days and baselines are only ever added, so one that is missing was added on another device. A day
 * can get other numbers, by an edit of its plan.
 */
export function withEarlierWork(
  sent: WorkoutProgramSessionDtoV2,
  stored: WorkoutProgramSessionDtoV2 | undefined,
): WorkoutProgramSessionDtoV2 {
  if (!stored) return sent
  const days = sent.workoutProgramDaySessions
  const renumbered = stored.workoutProgramDaySessions.map(
    (day) => days.find(({ workoutId }) => workoutId === day.workoutId) ?? day,
  )
  return {
    ...sent,
    progresses: distinctByKey(
      [...sent.progresses, ...stored.progresses],
      ({ exerciseId }) => exerciseId,
    ),
    workoutProgramDaySessions: distinctByKey(
      [...renumbered, ...days],
      ({ workoutId }) => workoutId,
    ),
  }
}

/** A plan has one active session. The one that gives way keeps its days, and can be resumed. */
export function abandonOthers({ database }: Context, active: WorkoutProgramSessionDtoV2) {
  database.run`UPDATE planSessions SET body = json_set(body, '$.planStatus', 'Abandoned')
    WHERE userId = ${active.userId} AND id != ${active.id}
      AND body ->> 'workoutPlanId' = ${active.workoutPlanId} AND body ->> 'planStatus' = 'Active'`
}

/** The column counts: a pupil's records can move to another account. */
function toSession({ userId, body }: Row): WorkoutProgramSessionDtoV2 {
  const session = JSON.parse(body)
  // Sessions were once stored without it, and a device would take them for its own, unsent ones.
  return { syncedAt: session.updatedAt ?? session.createdAt, ...session, userId }
}
