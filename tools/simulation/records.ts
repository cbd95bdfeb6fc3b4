import type { WorkoutProgramSessionDtoV2 } from '#/api'
import { testWorkout } from '#/workout/history/testWorkout'
import type { Entity, QueuedRecord } from '#/workout/queue/types'

// A record is known by its `createdAt`, because its id may change. Each version carries a label.

export function newRecord(
  entity: Entity,
  id: string,
  createdAt: number,
  plan: string,
): QueuedRecord {
  if (entity === 'workout') return testWorkout({ id, createdAt, startedAt: createdAt })
  if (entity === 'routine') return { id, createdAt, name: '', exercises: [] }
  const empty = { progresses: [], workoutProgramDaySessions: [] }
  return { id, createdAt, userId: '', workoutPlanId: plan, planStatus: 'Active', ...empty }
}

export const isSession = (record: QueuedRecord): record is WorkoutProgramSessionDtoV2 =>
  'planStatus' in record

/** The members of workouts and routines that are edited, each without regard to the other. */
export const parts = ['name', 'notes'] as const
export type Part = (typeof parts)[number]

export function labelled(record: QueuedRecord, label: string, part: Part = 'name'): QueuedRecord {
  if (!isSession(record)) return { ...record, [part]: label }
  const day = { blockNumber: 1, weekNumber: 1, dayNumber: 1, workoutId: label }
  const days = [...record.workoutProgramDaySessions, { ...day, workoutProgramSessionId: record.id }]
  return { ...record, workoutProgramDaySessions: days }
}

export const labelsOf = (record: QueuedRecord): string[] =>
  isSession(record)
    ? record.workoutProgramDaySessions.map(({ workoutId }) => workoutId)
    : parts.flatMap((part) => record[part] ?? [])
