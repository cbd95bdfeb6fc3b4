import type { RoutineDto } from '#/api/generated/routines'
import type { Context } from '../../context/context'
import type { Database } from '../../database/database'
import { StoredList } from '../../sync/storedList'

interface Row {
  userId: string | null
  body: string
}

export interface StoredRoutine {
  /** Empty for a featured routine, which belongs to nobody. */
  userId: string
  routine: RoutineDto
}

export function findRoutine(database: Database, id: string): StoredRoutine | undefined {
  const row = database.get<Row>`SELECT userId, body FROM routines WHERE id = ${id}`
  return row && { userId: row.userId ?? '', routine: JSON.parse(row.body) }
}

/** Newest first. */
export function routinesOf(database: Database, userId: string): StoredList {
  const rows = database.all<{ id: string }>`
    SELECT id FROM routines WHERE userId = ${userId} ORDER BY createdAt DESC, rowid DESC`
  const read = (id: string) => database.value<string>`SELECT body FROM routines WHERE id = ${id}`
  return new StoredList(rows, read)
}

export function saveRoutine({ database }: Context, routine: RoutineDto): RoutineDto {
  const body = JSON.stringify(routine)
  database.run`INSERT INTO routines (id, userId, body) VALUES (${routine.id}, ${routine.userId}, ${body})
    ON CONFLICT (id) DO UPDATE SET body = excluded.body`
  return routine
}
