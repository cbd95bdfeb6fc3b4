/*
 * Keeps each workout as JSON text beside its id and owner. A lookup by id parses that text, while
 * a history gathers only the ids and hands over a function that fetches a body by its id.
 */
import type { WorkoutDto } from '#/api/generated/workouts'
import type { Context } from '../../context/context'
import type { Database } from '../../database/database'
import { StoredList } from '../../sync/storedList'
import { everything, type PageArguments, type Range, readPage } from '../../utils/paging'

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

/** Newest first. */
export function historyOf(database: Database, userId: string, page?: PageArguments): StoredList {
  // The id settles the order of equal start times, so that pages of an unchanged history neither
  // repeat nor skip a workout.
  const idsOf = ({ limit, offset }: Range) =>
    database.all<{ id: string }>`SELECT id FROM workouts WHERE userId = ${userId}
      ORDER BY startedAt DESC, id DESC LIMIT ${limit} OFFSET ${offset}`
  // In the very text in which they are stored: to parse and write it again would take longer.
  const read = (id: string) => database.value<string>`SELECT body FROM workouts WHERE id = ${id}`
  if (!page) return new StoredList(idsOf(everything), read)
  // A count gives a row even for a user without workouts, namely 0, hence the assertion.
  const count = database.value<number>`SELECT count(*) FROM workouts WHERE userId = ${userId}`!
  const { items, ...rest } = readPage(page, count, idsOf)
  return new StoredList(items, read, rest)
}

/**
 * For an id that exists, only the body is replaced: the row keeps its first owner, whatever userId
 * is passed.
 */
export function saveWorkout({ database }: Context, userId: string, workout: WorkoutDto) {
  const body = JSON.stringify(workout)
  database.run`INSERT INTO workouts (id, userId, body) VALUES (${workout.id}, ${userId}, ${body})
    ON CONFLICT (id) DO UPDATE SET body = excluded.body`
}
