/*
 * Carries out one queued operation as a request to the backend and hands back the record that the
 * backend then holds. The entity selects a row of the table and the type selects the call in it.
 * An update may grow into three requests when the backend does not know the record. Every failure
 * but a 410 reaches the caller, which decides whether to wait or give up.
 */
import { Api } from '#/api'
import { sessionSignal } from '#/auth/session'
import type { Entity, QueuedRecords, QueueOperation } from './types'

type Edit<Entry> = Entry & { base?: Entry; isResult?: boolean }

interface Endpoints<Entry> {
  create(record: Entry): Promise<Entry>
  update(edit: Edit<Entry>): Promise<Entry>
  delete(id: string, key: string): Promise<void>
}

const endpoints: { [Each in Entity]: Endpoints<QueuedRecords[Each]> } = {
  workout: {
    create: (workout) => Api.Workout.v2WorkoutPost(workout),
    update: (workout) => Api.Workout.v2WorkoutPut(workout),
    delete: (id, key) => Api.Workout.workoutDelete(id, key),
  },
  routine: {
    create: (routine) => Api.Routine.v2RoutinePost(routine),
    update: (routine) => Api.Routine.v2RoutinePut(routine),
    delete: (id, key) => Api.Routine.routineDelete(id, key),
  },
  'program-session': {
    create: (session) => Api.WorkoutProgramSession.v2WorkoutProgramSessionPost(session),
    update: (session) => Api.WorkoutProgramSession.v2WorkoutProgramSessionPut(session),
    delete: (id, key) => Api.WorkoutProgramSession.v2WorkoutProgramSessionIdDelete(id, key),
  },
}

const NOT_FOUND = 404
const GONE = 410

const hasStatus = (failure: unknown, status: number) =>
  failure instanceof Response && failure.status === status

/** Resolves with the backend's copy; there is none if the record is deleted, by whomever. */
export async function send<Each extends Entity>(
  { entity, type, payload, base, isResult }: QueueOperation<Each>,
  key: string,
): Promise<QueuedRecords[Each] | undefined> {
  const endpoint = endpoints[entity]
  try {
    // The await inside the try matters: a promise returned bare would reject outside it, and the
    // 410 check below would never see the failure.
    if (type === 'create') return await endpoint.create(payload)
    if (type === 'update') return await update(endpoint, { ...payload, base, isResult })
    await endpoint.delete(payload.id, key)
  } catch (failure) {
    if (!hasStatus(failure, GONE)) throw failure
  }
  return undefined
}

async function update<Entry extends { id: string }>(endpoint: Endpoints<Entry>, edit: Edit<Entry>) {
  // Taken before the first request, so a sign-out during any of them is noticed and the next one
  // is not sent under another session.
  const session = sessionSignal()
  try {
    return await endpoint.update(edit)
  } catch (failure) {
    if (!hasStatus(failure, NOT_FOUND)) throw failure
  }
  // It was refused when it was new. What has been written since is wanted.
  session.throwIfAborted()
  // The id may differ from the one in the edit, so the last request has to use the id from this
  // answer.
  const { id } = await endpoint.create(edit)
  // The backend answers a repeated creation with what it has.
  session.throwIfAborted()
  return endpoint.update({ ...edit, id })
}
