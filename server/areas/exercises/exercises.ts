import type { ExerciseDto } from '#/api/generated/exercises'
import type { Context } from '../../context'
import type { Database } from '../../database/database'
import { toImageDto } from '../images/images'

/** What is stored of an exercise; its picture by name. */
export interface StoredExercise extends Omit<ExerciseDto, 'image' | 'usedCount'> {
  image?: string
}

interface Row {
  body: string
  usedCount: number
}

export function findExercise(database: Database, id: string): StoredExercise | undefined {
  const row = database.get<Row>`SELECT body FROM exercises WHERE id = ${id}`
  return row && JSON.parse(row.body)
}

/** Merged ones under the id of the one that they went to. */
export function keptExerciseId(database: Database, id: string): string {
  const row = database.get<{ mergedInto: string | null }>`
    SELECT mergedInto FROM exercises WHERE id = ${id}`
  return row?.mergedInto ?? id
}

export function saveExercise({ database }: Context, exercise: StoredExercise) {
  const body = JSON.stringify(exercise)
  database.run`INSERT INTO exercises (id, body) VALUES (${exercise.id}, ${body})
    ON CONFLICT (id) DO UPDATE SET body = excluded.body`
}

export function exerciseDto(context: Context, id: string): ExerciseDto | undefined {
  const row = context.database.get<Row>`
    SELECT body, baseCount + workoutCount AS usedCount FROM exercises WHERE id = ${id}`
  return row && toExerciseDto(context, row)
}

/** The library as the caller sees it, without merged exercises. */
export function library(context: Context, { isWhole }: { isWhole: boolean }): ExerciseDto[] {
  const rows = context.database.all<Row>`
    SELECT body, baseCount + workoutCount AS usedCount FROM exercises
    WHERE mergedInto IS NULL AND (isPublic OR addedBy = ${context.user.id} OR ${isWhole})
    ORDER BY rowid DESC`
  return rows.map((row) => toExerciseDto(context, row))
}

function toExerciseDto(context: Context, { body, usedCount }: Row): ExerciseDto {
  const exercise: StoredExercise = JSON.parse(body)
  return { ...exercise, usedCount, image: toImageDto(context, exercise.image) }
}
