/*
 * Times two things against a history of 5,000 workouts: creating a workout from a routine, and the
 * single actions that log its sets. The stores are filled directly, without a backend or a screen.
 * The last workout created stays in the workout store, and the actions are then dispatched to it.
 */
import { range, toMap } from '#/utils/lists'
import { WorkoutCreator } from '#/workout/creation/workoutCreator'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { testExercise } from '#/workout/exercises/testExercise'
import { useWorkoutLogStore } from '#/workout/history/historyStore'
import { testWorkout } from '#/workout/history/testWorkout'
import { testRoutine, testRoutineRow } from '#/workout/routines/testRoutine'
import { useWorkoutStore } from '#/workout/state/stores'
import type { WorkoutAction } from '#/workout/state/workoutReducer'
import { mapProgressFromHistory } from '#/workout/wire/recordMapping'
import { median, type Result } from './results'

const exercises = range(300).map((index) => testExercise({ id: `exercise ${index}` }))
const exerciseIds = exercises.map(({ id }) => id)

/**
 * Newest first, one day apart. The steps of 7 and 11 spread the six exercises over all 300:
 * workout 50 gets numbers 50, 61, 72, 83, 94 and 105.
 */
const history = range(5000).map((index) =>
  testWorkout({
    id: `workout ${index}`,
    startedAt: Date.now() - index * 86_400_000,
    records: range(6).map((row) => exerciseIds[(index * 7 + row * 11) % exerciseIds.length]!),
  }),
)

const sets = range(4).map(() => ({ maxReps: 8, timer: 90_000 }))
const routine = testRoutine({
  exercises: exerciseIds
    .slice(0, 15)
    .map((exerciseId, index) => testRoutineRow(exerciseId, sets, { sequence: index + 1 })),
})

export async function benchWorkout(): Promise<Result[]> {
  useExerciseStore.setState({ exercises: toMap(exercises, ({ id }) => id) })
  // Derived from the same history, so that both parts of the store agree.
  useWorkoutLogStore.setState({ progresses: history.flatMap(mapProgressFromHistory) })

  const creations: number[] = []
  for (const _ of range(30)) {
    // A list of its own, as after a sync: nothing that was found out about the last one helps.
    useWorkoutLogStore.setState({ history: [...history] })
    const start = performance.now()
    const workout = await WorkoutCreator.createRoutineWorkout(routine)
    creations.push(performance.now() - start)
    // Outside the clock, but needed: without a current workout the actions below would have
    // nothing to change.
    useWorkoutStore.dispatch({ type: '@workout/CREATE', workout })
  }

  // 15 exercises with 4 sets and 4 actions each make 240 actions. They run in order on one state,
  // so later ones meet the sets already logged.
  const actions = routine.exercises.flatMap((row, exerciseIndex) =>
    row.sets.flatMap((_, setIndex) => logSet(exerciseIndex, setIndex)),
  )
  const durations = actions.map((action) => {
    const start = performance.now()
    useWorkoutStore.dispatch(action)
    return performance.now() - start
  })

  return [
    { name: 'Previous results for a new workout', value: median(creations), unit: 'ms', goal: 10 },
    { name: 'Workout action', value: median(durations), unit: 'ms', goal: 1 },
  ]
}

/** What the panel sends for one set. */
function logSet(exerciseIndex: number, setIndex: number): WorkoutAction[] {
  // Reps rise with the set, from 6 to 9, and are sent as text like the weight.
  const set = { exerciseIndex, setIndex }
  return [
    { type: '@workout/SET_WEIGHT', ...set, weight: '100' },
    { type: '@workout/SET_REPS', ...set, reps: String(6 + setIndex) },
    { type: '@workout/SCHEDULE_TIMER', ...set },
    { type: '@workout/CHECK_EXERCISE_PROGRESS', exerciseIndex },
  ]
}
