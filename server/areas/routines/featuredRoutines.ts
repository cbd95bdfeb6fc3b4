/*
 * Stores featured routines and turns them into DTOs. Each one lives in two rows: the routine
 * itself in routines, saved without a user, and the remaining details in featuredRoutines, which
 * points to the first by routineId. Creating and changing write both rows, then read them back
 * joined through findRow, so the answer is what is stored. Only the list is translated for the
 * reader here; creating and changing answer with the stored texts.
 */
import type { ImageDto } from '#/api/generated/account'
import type {
  CreateFeaturedRoutine,
  FeaturedRoutineDto,
  RoutineDto,
  UpdateFeaturedRoutine,
} from '#/api/generated/routines'
import { randomId } from '#/utils/ids'
import type { Context } from '../../context/context'
import { synced } from '../../sync/deviceRecords'
import { isNew } from '../../utils/newness'
import { found } from '../../utils/refusal'
import { deleteImage, plainImage, saveImage, toImageDto } from '../images/images'
import { inLanguageOf } from '../plans/catalogueTexts'
import { saveRoutine } from './routines'

interface Row {
  id: string
  routineId: string
  createdAt: number
  image: string | null
  body: string
  routine: string
}

export function allFeaturedRoutines(context: Context): FeaturedRoutineDto[] {
  const rows = context.database.all<Row>`
    SELECT featuredRoutines.*, routines.body AS routine
    FROM featuredRoutines JOIN routines ON routines.id = routineId
    ORDER BY featuredRoutines.createdAt DESC, featuredRoutines.rowid DESC`
  return rows.map((row) => {
    const featured = toDto(context, row)
    return { ...featured, routine: translated(context, featured.routine) }
  })
}

export function createFeaturedRoutine(
  context: Context,
  { routine, ...details }: CreateFeaturedRoutine,
): FeaturedRoutineDto {
  const { database, now } = context
  const id = randomId()
  const routineId = randomId()
  // The new id comes after the spread, so it wins over one sent along. This row has to exist
  // before findRow below, whose join drops a featured routine without its routine.
  saveFeatured(context, { ...routine, id: routineId, createdAt: now })
  database.run`INSERT INTO featuredRoutines (id, routineId, createdAt, body)
    VALUES (${id}, ${routineId}, ${now}, ${JSON.stringify(details)})`
  return toDto(context, findRow(context, id))
}

export function changeFeaturedRoutine(
  context: Context,
  { id, routine, ...details }: UpdateFeaturedRoutine,
): FeaturedRoutineDto {
  const { routineId, createdAt } = findRow(context, id)
  // The id stays: logged workouts name the routine by it.
  saveFeatured(context, { ...routine, id: routineId, createdAt, updatedAt: context.now })
  context.database.run`
    UPDATE featuredRoutines SET body = ${JSON.stringify(details)} WHERE id = ${id}`
  return toDto(context, findRow(context, id))
}

export function replaceFeaturedImage(
  context: Context,
  id: string,
  content: Uint8Array | undefined,
): ImageDto {
  // Refuses an unknown id before a picture is saved, and keeps the old name, so that the old
  // picture goes only once the row points to the new one.
  const before = findRow(context, id)
  const image = saveImage(context, content)
  context.database.run`UPDATE featuredRoutines SET image = ${image} WHERE id = ${id}`
  deleteImage(context, before.image)
  return toImageDto(context, image)
}

export function deleteFeaturedRoutine(context: Context, id: string) {
  const { database } = context
  // Read first, because the deletions below need the routine's id and the picture's name, which go
  // with the row.
  const row = database.get<Row>`SELECT routineId, image FROM featuredRoutines WHERE id = ${id}`
  if (!row) return
  database.run`DELETE FROM featuredRoutines WHERE id = ${id}`
  database.run`DELETE FROM routines WHERE id = ${row.routineId}`
  deleteImage(context, row.image)
}

function findRow({ database }: Context, id: string): Row {
  return found(
    database.get<Row>`
      SELECT featuredRoutines.*, routines.body AS routine
      FROM featuredRoutines JOIN routines ON routines.id = routineId
      WHERE featuredRoutines.id = ${id}`,
  )
}

/**
 * Leaving out the user is what makes a routine featured: JSON drops the undefined userId, and
 * routineIdGet opens a routine without an owner to everybody.
 */
function saveFeatured(context: Context, routine: RoutineDto) {
  saveRoutine(context, synced({ ...routine, userId: undefined }, context.now))
}

/**
 * The stored details are spread first, so the columns and computed values win over equal names in
 * them.
 */
function toDto(context: Context, { id, createdAt, image, body, routine }: Row): FeaturedRoutineDto {
  return {
    ...JSON.parse(body),
    id,
    createdAt,
    isNew: isNew(createdAt, context.now),
    image: toImageDto(context, image ?? plainImage),
    routine: JSON.parse(routine),
  }
}

export function translated(context: Context, routine: RoutineDto): RoutineDto {
  const { name, notes } = routine
  return { ...routine, name: inLanguageOf(context, name), notes: inLanguageOf(context, notes) }
}
