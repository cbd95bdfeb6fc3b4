/*
 * Reads assignments from `assignmentRecords`, either those of a plan or a single one by its id.
 */
import type { WorkoutPlanAssignmentDto } from '#/api/generated/coaching'
import type { Wire } from '#/api/runtime/json'
import type { Database } from '../../database/database'

/**
 * Rows are not mapped here, so the columns must bear the field names of this type.
 */
export type Assignment = Wire<WorkoutPlanAssignmentDto>

/** Newest first. */
export function assignmentsOf(database: Database, planId: string): Assignment[] {
  return database.all<Assignment>`
    SELECT * FROM assignmentRecords WHERE workoutProgramId = ${planId} ORDER BY assignedAt DESC`
}

export function findAssignment(database: Database, id: string): Assignment | undefined {
  return database.get<Assignment>`SELECT * FROM assignmentRecords WHERE id = ${id}`
}
