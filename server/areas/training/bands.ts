/*
 * Reads one user's training bands, oldest first; the row number settles the order of equal
 * creation times.
 */
import type { TrainingBandDto } from '#/api/generated/training'
import type { Database } from '../../database/database'

export function bandsOf(database: Database, userId: string): TrainingBandDto[] {
  return database.all<TrainingBandDto>`
    SELECT id, createdAt, updatedAt, name, description, weight, color FROM bands
    WHERE userId = ${userId} ORDER BY createdAt, rowid`
}
