import type { WorkoutDto } from '#/api/generated/workouts'
import type { Context } from '../../context'
import type { Database } from '../../database/database'
import { StoredList } from '../../storedList'

interface Row {
  userId: string
  body: string
}

export interface StoredWorkout {
  userId: string
  workout: WorkoutDto
}

export function findWorkout(database: Database, id: string): StoredWorkout | undefined {
  const row = database.get<Row>`SELECT userId, body FROM workouts WHERE id = ${id}`
  return row && { userId: row.userId, workout: JSON.parse(row.body) }
}

/** Newest first, as the following list. */
export function historyOf(database: Database, userId: string): StoredList {
  const rows = database.all<Row>`SELECT body FROM workouts WHERE userId = ${userId}
    ORDER BY startedAt DESC, id DESC`
  return new StoredList(rows.map(({ body }) => body))
}

export function workoutsOf(
  database: Database,
  userId: string,
  { limit, offset }: { limit: number; offset: number },
): WorkoutDto[] {
  const rows = database.all<Row>`SELECT body FROM workouts WHERE userId = ${userId}
    ORDER BY startedAt DESC, id DESC LIMIT ${limit} OFFSET ${offset}`
  return rows.map(({ body }) => JSON.parse(body))
}

export function saveWorkout({ database }: Context, userId: string, workout: WorkoutDto) {
  const body = JSON.stringify(workout)
  database.run`INSERT INTO workouts (id, userId, body) VALUES (${workout.id}, ${userId}, ${body})
    ON CONFLICT (id) DO UPDATE SET body = excluded.body`
}
