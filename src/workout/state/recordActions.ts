import type { ExerciseDto } from '#/api'
import { max } from '#/utils/lists'
import { calculateRepMax, type SetValues } from '../arithmetic/repMax'
import { mapSet } from '../wire/workoutMapping'
import type { WorkoutContext } from './context'
import type { ExerciseProgress, WorkoutExerciseState, WorkoutState } from './types'

/** Personal records. */
export const recordActions = {
  '@workout/CHECK_EXERCISE_PROGRESS'(
    state: WorkoutState,
    { exerciseIndex }: { exerciseIndex: number },
    context: WorkoutContext,
  ) {
    if (state.config.isEditMode || state.config.isRoutineMode) return
    const row = state.workout.exercises[exerciseIndex]
    if (!row) return context.emit({ type: 'rowMissing' })
    const exercise = context.exercise(row.exerciseId)
    if (exercise) checkRecord(state, row, exercise, context)
  },

  '@workout/SET_CURRENT_PROGRESS'(
    state: WorkoutState,
    { progress }: { progress: ExerciseProgress },
  ) {
    setRecord(state, progress)
  },
}

/** The row holds a record as long as its best set beats the history and the workout's other rows. */
function checkRecord(
  state: WorkoutState,
  row: WorkoutExerciseState,
  exercise: ExerciseDto,
  { now, bodyWeight, storedRecord, emit }: WorkoutContext,
) {
  const repMaxOf = (set: SetValues | undefined) => calculateRepMax(set, bodyWeight, exercise) || 0
  const isOwn = ({ workoutExerciseId }: ExerciseProgress) => workoutExerciseId === row.key
  const own = state.progresses.find(isOwn)
  const other = state.progresses.find(
    (record) => record.exerciseId === row.exerciseId && !isOwn(record),
  )
  const best = max(row.sets, repMaxOf)
  const repMax = repMaxOf(best)
  const toBeat = Math.max(repMaxOf(storedRecord(row.exerciseId)?.set), repMaxOf(other?.set))

  if (!best || repMax <= toBeat) return dropRecord(state, isOwn)
  if (own?.set.id === best.key) return
  setRecord(state, {
    workoutExerciseId: row.key,
    exerciseId: row.exerciseId,
    createdAt: now,
    set: mapSet(best),
  })
  emit({ type: 'newRecord', exercise, repMax })
}

function setRecord(state: WorkoutState, record: ExerciseProgress) {
  dropRecord(state, ({ exerciseId }) => exerciseId === record.exerciseId)
  state.progresses.push(record)
}

export function dropRecord(state: WorkoutState, isMeant: (record: ExerciseProgress) => boolean) {
  const index = state.progresses.findIndex(isMeant)
  if (index !== -1) state.progresses.splice(index, 1)
}
