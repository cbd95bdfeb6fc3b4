import type { RoutineDto, WorkoutDto, WorkoutProgramSessionDtoV2 } from '#/api'

export type OperationType = 'create' | 'update' | 'delete'

/** What is made without a network. From here the compiler leads to all places that a new kind needs. */
export interface QueuedRecords {
  workout: WorkoutDto
  routine: RoutineDto
  'program-session': WorkoutProgramSessionDtoV2
}

export type Entity = keyof QueuedRecords

export type QueuedRecord = QueuedRecords[Entity]

/** A write that the device has made and the backend has not confirmed yet. It holds the whole record. */
export type QueueOperation<Each extends Entity = Entity> = {
  [Kind in Each]: {
    type: OperationType
    entity: Kind
    payload: QueuedRecords[Kind]
    /** The copy that an update was made from: the backend then sees what it changes. */
    base?: QueuedRecords[Kind]
    /** The update holds what was done, and brings back nothing that was deleted elsewhere. */
    isResult?: boolean
  }
}[Each]

export interface QueueItem {
  /** Tells it from all others, in every window of the app. */
  key: string
  /** Higher than all that its window knew: the lowest is sent first, by whichever window. */
  turn: number
  operation: QueueOperation
  /** Refusals so far. */
  retries: number
  /** Whose record it is: only the signed-in user's operations are sent. */
  userId: string
  /** Set before the first request: the backend may have the record even if no answer came. */
  wasTried?: boolean
  /** The id that the record had on the device, once the backend has given it another. */
  localId?: string
}

export interface FailedOperation extends QueueItem {
  error: { code: string | null; message?: string }
}
