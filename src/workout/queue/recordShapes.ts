/*
 * Says which fields a queued or stored record must have before the app shows or sends it. The
 * record shapes serve two ends: their keys give the list of entities, and isOperation picks one of
 * them by the entity that an operation names, which itemShape then uses for a whole queue item.
 */
import type { Shape } from '#/services/storage/shapes'
import { fits, isFields, maybe, oneOf } from '#/services/storage/shapes'
import type { Entity, QueuedRecords } from './types'

const row = { exerciseId: '', units: Array.isArray }

/** What a stored record needs to be shown and sent. A later kind may name records of an earlier one. */
export const recordShapes: { [Each in Entity]: Shape<QueuedRecords[Each]> } = {
  routine: { id: '', name: maybe(''), exercises: [{ ...row, sets: [{}] }] },
  workout: {
    id: '',
    name: maybe(''),
    startedAt: maybe(0),
    workoutExercises: [{ ...row, sets: [{ bandWeights: Array.isArray }] }],
  },
  'program-session': {
    id: '',
    workoutPlanId: '',
    progresses: [{}],
    workoutProgramDaySessions: [{}],
  },
}

/**
 * Keeps the order of recordShapes, so a walk over it, as in queueForgotten, meets routines before
 * workouts.
 */
export const entities = Object.keys(recordShapes) as Entity[]

function isOperation(operation: unknown) {
  if (!isFields(operation) || !oneOf('create', 'update', 'delete')(operation.type)) return false
  // The cast proves nothing about stored data: an unknown entity finds no shape here, and the next
  // line turns it down.
  const shape = recordShapes[operation.entity as Entity]
  return isFields(shape) && fits(operation.payload, shape)
}

export const itemShape = {
  operation: isOperation,
  retries: 0,
  key: maybe(''),
  userId: maybe(''),
  localId: maybe(''),
}
