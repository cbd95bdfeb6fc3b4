/*
 * Describes by example what a running workout looks like, and accepts a pasted text only if its
 * JSON fits. The shapes check kinds of values and not ranges, and fields they don't name pass
 * unchecked, since the parsed object is returned as it is.
 */
import { ExerciseMetric, SetType, SetUnit } from '#/api'
import { fits, maybe, oneOf, type Shape } from '#/services/storage/shapes'
import { parseRecord } from '#/services/storage/useStored'
import type { CurrentWorkout, WorkoutSetState } from '#/workout/state/types'

/**
 * Lets null and a missing field through as well, which a bare `''` would refuse.
 */
const text = maybe('')
const number = maybe(0)
const units = [oneOf(...Object.values(SetUnit))] as const
const result = { reps: text, weight: text, rpe: number }

const setShape: Shape<WorkoutSetState> = {
  ...result,
  key: '',
  sequence: 0,
  type: oneOf(...Object.values(SetType)),
  wasDone: false,
  bandWeights: [0],
  tempo: text,
  timer: number,
  goal: maybe({ ...result, minReps: text, maxReps: text, bandWeights: maybe([0]) }),
  prevResult: maybe({ ...result, bandWeights: [0], units }),
}

const workoutShape: Shape<CurrentWorkout> = {
  id: text,
  name: text,
  notes: text,
  startedAt: number,
  durationInMinutes: number,
  exercises: [
    {
      key: '',
      exerciseId: '',
      metric: oneOf(...Object.values(ExerciseMetric)),
      units,
      isSuperset: false,
      sequence: 0,
      notes: text,
      sets: [setShape],
    },
  ],
}

/** Undefined for a text that is not a running workout as JSON. */
export function readPastedWorkout(pasted: string) {
  const workout = parseRecord<CurrentWorkout>(pasted)
  // Unreadable text has become undefined by now, which `fits` refuses because the shape asks for a
  // record.
  return fits(workout, workoutShape) ? workout : undefined
}
