import type { ExerciseDto } from '#/api/generated/exercises'
import { isAdministrator } from '../../context/access'
import type { Context } from '../../context/context'
import type { Database } from '../../database/database'
import { searchWords } from '../../library/searchWords/searchWords'
import { toImageDto } from '../images/images'

/** What is stored of an exercise; its picture by name. */
export interface StoredExercise
  extends Omit<ExerciseDto, 'image' | 'usedCount' | 'searchWords' | 'isLocked'> {
  image?: string
}

interface Row {
  body: string
  usedCount: number
}

export function findExercise(database: Database, id: string): StoredExercise | undefined {
  const body = database.value<string>`SELECT body FROM exercises WHERE id = ${id}`
  return body && JSON.parse(body)
}

/** The id itself, or that of the exercise into which this one was merged. */
export function keptExerciseId(database: Database, id: string): string {
  return database.value<string | null>`SELECT mergedInto FROM exercises WHERE id = ${id}` ?? id
}

export function saveExercise({ database }: Context, exercise: StoredExercise) {
  const body = JSON.stringify(exercise)
  database.run`INSERT INTO exercises (id, body) VALUES (${exercise.id}, ${body})
    ON CONFLICT (id) DO UPDATE SET body = excluded.body`
}

export function isLogged(database: Database, id: string): boolean {
  return Boolean(database.get`SELECT 1 FROM exerciseLogs WHERE exerciseId = ${id}`)
}

/** Whether the caller has made it, and others have logged it. A coach's pupils do so with any. */
export function isLocked({ database, user }: Context, { id, addedBy }: StoredExercise) {
  if (addedBy !== user.id || isAdministrator(user)) return false
  const keptId = keptExerciseId(database, id)
  // In two parts, because SQLite 3.54 goes through all of the caller's own logs for "userId <> ...".
  return Boolean(database.get`
    SELECT 1 FROM exerciseLogs WHERE exerciseId = ${keptId} AND userId < ${user.id}
    UNION ALL SELECT 1 FROM exerciseLogs WHERE exerciseId = ${keptId} AND userId > ${user.id} LIMIT 1`)
}

export function exerciseDto(context: Context, id: string): ExerciseDto | undefined {
  const row = context.database.get<Row>`
    SELECT body, baseCount + workoutCount AS usedCount FROM exercises WHERE id = ${id}`
  return row && toExerciseDto(context, row)
}

/** Of the exercises that other users have made. Each has a quota, but accounts cost nothing. */
const maxForeignBytes = 2 ** 20

/**
 * The library as the caller sees it, without merged exercises. Of those that other users have made
 * it holds the ones that are logged most.
 */
export function library(context: Context, { isWhole }: { isWhole: boolean }): ExerciseDto[] {
  const { database, user } = context
  const rows = database.all<Row>`WITH visible AS (
      SELECT rowid AS place, workoutCount AS uses,
        iif(addedBy = ${user.id} OR body ->> 'isVerified', 0, octet_length(body)) AS foreignBytes
      FROM exercises
      WHERE mergedInto IS NULL AND (isPublic OR addedBy = ${user.id} OR ${isWhole})
    ), counted AS (SELECT *, sum(foreignBytes) OVER (ORDER BY uses DESC, place) AS soFar FROM visible)
    SELECT body, baseCount + workoutCount AS usedCount
    FROM counted JOIN exercises ON exercises.rowid = place
    WHERE foreignBytes = 0 OR soFar <= ${maxForeignBytes}
    ORDER BY place DESC`
  return rows.map((row) => toExerciseDto(context, row))
}

function toExerciseDto(context: Context, { body, usedCount }: Row): ExerciseDto {
  const exercise: StoredExercise = JSON.parse(body)
  return {
    ...exercise,
    searchWords: searchWords.get(exercise.id),
    usedCount,
    isLocked: isLocked(context, exercise) || undefined,
    image: toImageDto(context, exercise.image),
  }
}
