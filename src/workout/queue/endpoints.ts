import { Api } from '#/api'
import type { Entity, OperationType, QueuedRecords, QueueOperation } from './types'

type Send<Entry> = (record: Entry) => Promise<Entry>
type Endpoints<Entry> = Record<'create' | 'update', Send<Entry>> & {
  delete(record: Entry): Promise<void>
}

const endpoints: { [Each in Entity]: Endpoints<QueuedRecords[Each]> } = {
  workout: {
    create: (workout) => Api.Workout.v2WorkoutPost(workout),
    update: (workout) => Api.Workout.v2WorkoutPut(workout),
    delete: ({ id }) => Api.Workout.workoutDelete(id),
  },
  routine: {
    create: (routine) => Api.Routine.v2RoutinePost(routine),
    update: (routine) => Api.Routine.v2RoutinePut(routine),
    delete: ({ id }) => Api.Routine.routineDelete(id),
  },
  'program-session': {
    create: (session) => Api.WorkoutProgramSession.v2WorkoutProgramSessionPost(session),
    update: (session) => Api.WorkoutProgramSession.v2WorkoutProgramSessionPut(session),
    delete: ({ id }) => Api.WorkoutProgramSession.v2WorkoutProgramSessionIdDelete(id),
  },
}

/** Resolves with the backend's copy; a deleted record has none. */
export async function send<Each extends Entity>({ entity, type, payload }: QueueOperation<Each>) {
  const endpoint = endpoints[entity]
  try {
    // What only another version of the app can have stored must not hold up the queue for ever.
    return (await endpoint?.[type]?.(payload)) || undefined
  } catch (failure) {
    if (type !== 'update' || !isUnknown(failure)) throw failure
    // Refused when it was new, or deleted on another device. What has been written since is wanted.
    const { id } = await endpoint.create(payload)
    // The backend answers a repeated creation with what it has.
    return endpoint.update({ ...payload, id })
  }
}

const isUnknown = (failure: unknown) => failure instanceof Response && failure.status === 404

export interface Delivery<Entry> {
  record: Entry
  /** The id under which the device knows the record. */
  localId: string
  type: OperationType
}

/** Where records go to be seen. The store that holds a kind of record enters itself as it loads. */
export const receivers: {
  [Each in Entity]?: (delivery: Delivery<QueuedRecords[Each]>) => void
} = {}

export function deliver<Each extends Entity>(
  { entity, type, payload }: QueueOperation<Each>,
  record: QueuedRecords[Each],
) {
  receivers[entity]?.({ record, localId: payload.id, type })
}
