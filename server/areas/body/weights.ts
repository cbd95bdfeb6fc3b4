/*
 * Reads a user's weights, whole or in part; the newest one comes from the same query, so both
 * follow one order.
 */
import type { WeightMeasurementDto } from '#/api/generated/body'
import type { Database } from '../../database/database'
import { everything } from '../../utils/paging'

/** Newest first. */
export function weightsOf(
  database: Database,
  userId: string,
  { limit, offset } = everything,
): WeightMeasurementDto[] {
  // Entries with equal dates are ordered by `rowid`, which keeps pages from overlapping.
  return database.all<WeightMeasurementDto>`
    SELECT id, createdAt, weight, goal, bodyfat FROM weights WHERE userId = ${userId}
    ORDER BY createdAt DESC, rowid DESC LIMIT ${limit} OFFSET ${offset}`
}

export function newestWeight(database: Database, userId: string): WeightMeasurementDto | undefined {
  return weightsOf(database, userId, { limit: 1, offset: 0 })[0]
}
