import { produce } from 'immer'
import { create } from 'zustand'
import type { UserData } from '#/auth/userData'
import { getCurrentUserId, useUserStore } from '#/auth/userStore'
import { storage } from '#/platform/storage'
import { errorReporter } from '#/services/logging/errorReporter'
import { logger } from '#/services/logging/logger'
import { persist } from '#/services/storage/persisted'
import { reportSaveFailure } from '#/services/storage/saveFailure'
import { globalMMKV, MMKVKeys } from '#/services/storage/settings'
import { maybe, repair } from '#/services/storage/shapes'
import { randomId } from '#/utils/ids'
import { toMap } from '#/utils/lists'
import { oncePerObject } from '#/utils/oncePerObject'
import { useExerciseStore } from '../exercises/exerciseStore'
import { useWorkoutLogStore } from '../history/historyStore'
import { renumber, repairSupersets } from '../rows/supersets'
import { surroundings } from '../surroundings'
import { isAnySetReadyToComplete } from '../validation/readiness'
import type { WorkoutContext, WorkoutEffect } from './context'
import { carryOut } from './effects'
import { routineInitState, workoutInitState } from './initialState'
import type { ExerciseProgress, WorkoutState } from './types'
import { type WorkoutAction, workoutReducer } from './workoutReducer'

/** Several actions make one change: the screen is told and the workout is saved once. */
type Dispatch = (actions: WorkoutAction | WorkoutAction[]) => void

export type WorkoutStore = ReturnType<typeof createWorkoutStore>

/** The lock screen belongs to the running workout, whatever is done in an editor meanwhile. */
const isLiveActivity = ({ type }: WorkoutEffect) =>
  type === 'restStarted' || type === 'activityOver'

function createWorkoutStore(initialState: WorkoutState, { isRunning = false } = {}) {
  const dispatch: Dispatch = (actions) => {
    const effects: WorkoutEffect[] = []
    const context = createContext(effects)
    let next: WorkoutState = store.getState()
    for (const action of [actions].flat()) {
      logger.log(action.type)
      next = workoutReducer(next, action, context)
    }
    store.setState(next)
    effects.filter((effect) => isRunning || !isLiveActivity(effect)).forEach(carryOut)
  }
  const store = create<WorkoutState & { dispatch: Dispatch }>()(() => ({
    ...initialState,
    dispatch,
  }))
  return Object.assign(store, { dispatch })
}

function createContext(effects: WorkoutEffect[]): WorkoutContext {
  const { exercises, oldMapping } = useExerciseStore.getState()
  return {
    now: Date.now(),
    newId: randomId,
    exercise: (id) => exercises[id],
    successors: oldMapping,
    storedRecord(exerciseId) {
      const records = recordsByExercise(oldMapping)(useWorkoutLogStore.getState().progresses)
      return records[oldMapping[exerciseId] ?? exerciseId]
    },
    history: (pupilId) =>
      pupilId ? surroundings.pupilHistory(pupilId) : useWorkoutLogStore.getState().history,
    suggestsResults: globalMMKV.getBoolean(MMKVKeys.WORKOUT_SETTINGS.RESULT_SUGGESTION) ?? false,
    weightUnit: useUserStore.getState().user.weightUnit,
    emit(effect) {
      effects.push(effect)
    },
    // Most actions need none, and it may take a search.
    get bodyWeight() {
      return surroundings.bodyWeight()
    },
  }
}

/** Workouts keep the ids they were logged with, but merged exercises have their records in common. */
const recordsByExercise = oncePerObject((oldMapping: Record<string, string>) =>
  oncePerObject((progresses: readonly ExerciseProgress[]) =>
    // The first of an exercise is its current one.
    toMap(progresses.toReversed(), ({ exerciseId }) => oldMapping[exerciseId] ?? exerciseId),
  ),
)

/** The running workout. It survives a restart of the app. */
export const useWorkoutStore = createWorkoutStore(workoutInitState, { isRunning: true })
/** A logged workout in its editor, or the workout that a coach logs for a pupil. */
export const useEditWorkoutStore = createWorkoutStore(workoutInitState)
export const useNewRoutineStore = createWorkoutStore(routineInitState)
export const useEditRoutineStore = createWorkoutStore(routineInitState)

const typed = (value: unknown) => value === null || typeof value !== 'object'
const result = { bandWeights: Array.isArray, reps: typed, weight: typed }
const setShape = {
  ...result,
  goal: maybe({ ...result, bandWeights: maybe(Array.isArray) }),
  prevResult: maybe({ ...result, units: Array.isArray }),
}
const shapes = {
  workout: {
    name: maybe(''),
    notes: maybe(''),
    startedAt: maybe(0),
    exercises: [{ exerciseId: '', units: Array.isArray, notes: maybe(''), sets: [setShape] }],
  },
  progresses: [{ exerciseId: '', set: {} }],
  planSession: maybe({ daySequence: 0 }),
} as const

/** Damaged rows are left out, and the others must know their places. */
const withoutGaps = ({ workout }: WorkoutState) => ({
  workout: produce(workout, ({ exercises }) => {
    repairSupersets(exercises)
    renumber(exercises)
  }),
})

persist(useWorkoutStore, {
  name: 'workout-storage',
  // All but `appState`: another window of the app may lie in the background while this one is used.
  fields: ['workout', 'progresses', 'timer', 'inProgress', 'workoutState', 'config', 'planSession'],
  shapes,
  complete: withoutGaps,
})

const interrupted = (userId: string) => `interrupted-workout.${userId}`
const interruptedFor = (pupilId: string) => `${interrupted(getCurrentUserId())}/${pupilId}`

/** Takes the good rest of a workout that was put aside. */
function bringBack(workout: string, store: WorkoutStore) {
  const report = () => errorReporter.capture(new Error('An interrupted workout is damaged.'))
  const found = repair(JSON.parse(workout), store.getState(), shapes, report) as WorkoutState
  store.setState({ ...found, ...withoutGaps(found) })
}

/** The running workout and those in editors. */
export const openWorkouts: UserData = {
  reset({ userId, isDeleted }) {
    const { stateStorage } = storage
    const running = useWorkoutStore.getState()
    if (userId && isDeleted) {
      const names = stateStorage.names().filter((name) => name.startsWith(interrupted(userId)))
      for (const name of names) stateStorage.removeItem(name)
    } else if (userId && running.inProgress) {
      // By then the app will be in another state.
      const workout = JSON.stringify({ ...running, appState: undefined })
      stateStorage.setItem(interrupted(userId), workout)
    }
    for (const store of [
      useWorkoutStore,
      useEditWorkoutStore,
      useNewRoutineStore,
      useEditRoutineStore,
    ]) {
      store.dispatch({ type: '@workout/RESET' })
      store.setState({ planSession: null })
    }
    // The lock screen would go on showing the workout of somebody who has left.
    if (running.inProgress) surroundings.stopActivity()
  },
  restore(userId) {
    const workout = storage.stateStorage.getItem(interrupted(userId))
    if (workout === null) return
    bringBack(workout, useWorkoutStore)
    storage.stateStorage.removeItem(interrupted(userId))
  },
}

useEditWorkoutStore.subscribe((edited) => {
  const { pupilId, exercises } = edited.workout
  if (!pupilId || !edited.inProgress) return
  const name = interruptedFor(pupilId)
  try {
    if (isAnySetReadyToComplete(exercises)) {
      storage.stateStorage.setItem(name, JSON.stringify(edited))
    } else storage.stateStorage.removeItem(name)
  } catch (failure) {
    errorReporter.capture(failure)
    reportSaveFailure()
  }
})

/** The device's copies of what a coach logs for pupils, each until it is saved or given up. */
export const pupilWorkouts = {
  find: (pupilId: string) => storage.stateStorage.getItem(interruptedFor(pupilId)),

  load(workout: string) {
    useEditWorkoutStore.dispatch({ type: '@workout/RESET' })
    bringBack(workout, useEditWorkoutStore)
  },

  drop(pupilId: string) {
    // Or the last changes of a closing editor would be kept again.
    useEditWorkoutStore.setState({ inProgress: false })
    storage.stateStorage.removeItem(interruptedFor(pupilId))
  },
}
