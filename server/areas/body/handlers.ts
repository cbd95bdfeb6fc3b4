/*
 * Answers requests about weights and body measurements. The weights are handed on to `weightsOf`
 * and the functions that change them, while measurements are read and written here in SQL. Lists
 * go out as a `StoredList` or a page, a write answers with the entry as stored, and a deletion
 * with nothing. Where a request names only the id of an entry, its row is loaded first, because
 * the owner in it is what access is checked against.
 */
import type { BodyMeasurementDto } from '#/api/generated/body'
import { ownerId, requireAccess } from '../../context/access'
import type { Context } from '../../context/context'
import { type ServerHandlers, StoredList } from '../../sync/storedList'
import { readPage } from '../../utils/paging'
import { found } from '../../utils/refusal'
import { addWeight, changeWeight, deleteWeight } from './weightChanges'
import { weightsOf } from './weights'

export const bodyHandlers = {
  weightMeasurementGet: (_, { database, user }) => StoredList.of(weightsOf(database, user.id)),

  weightMeasurementBrowseGet({ userId, ...page }, context) {
    const { database } = context
    const owner = ownerId(context, userId)
    // Counted for the same owner as the page is read for, so that total and rows belong together.
    // `count(*)` yields a row even for a user without weights, hence the `!`.
    const count = database.value<number>`SELECT count(*) FROM weights WHERE userId = ${owner}`!
    return readPage(page, count, (range) => weightsOf(database, owner, range))
  },

  weightMeasurementPost({ createWeightMeasurement: entry, targetUserId }, context) {
    return addWeight(context, ownerId(context, targetUserId), {
      createdAt: entry.createdAt ? Date.parse(entry.createdAt) : context.now,
      weight: entry.weight,
      goal: entry.goal ?? null,
      bodyfat: entry.bodyfat,
    })
  },

  weightMeasurementPut({ changeWeightMeasurement: { createdAt, ...change } }, context) {
    // The date is kept out of the spread because `changeWeight` wants milliseconds, not text;
    // `undefined` makes it keep the stored one.
    return changeWeight(context, {
      ...change,
      createdAt: createdAt ? Date.parse(createdAt) : undefined,
    })
  },

  weightMeasurementDelete: ({ id }, context) => deleteWeight(context, id),

  bodyMeasurementGet: (_, context) => measurementsOf(context, context.user.id),

  bodyMeasurementUserIdGet: ({ userId }, context) => measurementsOf(context, userId),

  v2MeasurementsUserIdGet: ({ userId }, context) => measurementsOf(context, userId),

  bodyMeasurementPost({ createBodyMeasurement, targetUserId }, context) {
    const { database, now: createdAt } = context
    const id = context.newId()
    const { bodyPart, circumference } = createBodyMeasurement
    database.run`INSERT OR REPLACE INTO measurements (id, userId, createdAt, bodyPart, circumference)
      VALUES (${id}, ${ownerId(context, targetUserId)}, ${createdAt}, ${bodyPart}, ${circumference})`
    return { id, createdAt, bodyPart, circumference }
  },

  bodyMeasurementPut({ changeBodyMeasurement }, context) {
    const { id, bodyPart, circumference } = changeBodyMeasurement
    const { userId, ...before } = found(findMeasurement(context, id))
    requireAccess(context, userId)
    // Only the date falls back to what is stored; body part and circumference are written as sent.
    const createdAt = changeBodyMeasurement.createdAt
      ? Date.parse(changeBodyMeasurement.createdAt)
      : before.createdAt
    context.database.run`UPDATE measurements
      SET bodyPart = ${bodyPart}, circumference = ${circumference}, createdAt = ${createdAt}
      WHERE id = ${id}`
    return { id, createdAt, bodyPart, circumference }
  },

  bodyMeasurementDelete({ id }, context) {
    const measurement = findMeasurement(context, id)
    // Deleting the same id again ends quietly here, as there is no owner left to check.
    if (!measurement) return
    requireAccess(context, measurement.userId)
    context.database.run`DELETE FROM measurements WHERE id = ${id}`
  },
} satisfies Partial<ServerHandlers>

function measurementsOf(context: Context, userId: string): StoredList {
  // Guards the three routes that read measurements, before the query runs.
  requireAccess(context, userId)
  return StoredList.of(context.database.all<BodyMeasurementDto>`
    SELECT id, createdAt, bodyPart, circumference FROM measurements WHERE userId = ${userId}
    ORDER BY createdAt DESC, rowid DESC`)
}

/**
 * Finds the row whoever owns it, so callers check `userId` before they change anything.
 */
function findMeasurement({ database }: Context, id: string) {
  return database.get<BodyMeasurementDto & { userId: string }>`
    SELECT * FROM measurements WHERE id = ${id}`
}
