import { create } from 'zustand'
import { useUserStore } from '#/auth/userStore'
import { useFirstDownload } from '#/services/firstDownload'
import { logger } from '#/services/logging/logger'
import { persist } from '#/services/storage/persisted'
import { globalMMKV, MMKVKeys } from '#/services/storage/settings'
import { randomId } from '#/utils/ids'
import { useExerciseStore } from '../exercises/exerciseStore'
import { useWorkoutLogStore } from '../history/historyStore'
import { setsToBeat } from '../history/setsToBeat'
import { surroundings } from '../surroundings'
import { useWorkoutLocalSettings } from '../trainingSettings'
import type { WorkoutContext, WorkoutEffect } from './context'
import { carryOut } from './effects'
import { routineInitState, workoutInitState } from './initialState'
import { withoutGaps, workoutShapes } from './storedShape'
import type { WorkoutState } from './types'
import { type WorkoutAction, workoutReducer } from './workoutReducer'

/** Several actions make one change: the screen is told and the workout is saved once. */
type Dispatch = (actions: WorkoutAction | WorkoutAction[]) => void

export type WorkoutStore = ReturnType<typeof createWorkoutStore>

/** The lock screen belongs to the running workout, whatever is done in an editor meanwhile. */
const isLiveActivity = ({ type }: WorkoutEffect) =>
  type === 'restStarted' || type === 'activityOver'

export function createWorkoutStore(initialState: WorkoutState, { isRunning = false } = {}) {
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
    hasHistory: !useFirstDownload.getState().isRunning,
    setsToBeat,
    history: (pupilId) =>
      pupilId ? surroundings.pupilHistory(pupilId) : useWorkoutLogStore.getState().history,
    hasBands: surroundings.hasBands,
    suggestsResults: globalMMKV.getBoolean(MMKVKeys.WORKOUT_SETTINGS.RESULT_SUGGESTION) ?? false,
    startsRests: useWorkoutLocalSettings.getState().settings.autoTimerEnabled,
    weightUnit: useUserStore.getState().user.weightUnit,
    emit(effect) {
      effects.push(effect)
    },
    // Most actions don't need the weight, and finding it may take a search.
    get bodyWeight() {
      return surroundings.bodyWeight()
    },
  }
}

/** The running workout. It survives a restart of the app. */
export const useWorkoutStore = createWorkoutStore(workoutInitState, { isRunning: true })
export const useNewRoutineStore = createWorkoutStore(routineInitState)
export const useEditRoutineStore = createWorkoutStore(routineInitState)

persist(useWorkoutStore, {
  name: 'workout-storage',
  // All but `appState`: another window of the app may lie in the background while this one is used.
  fields: ['workout', 'progresses', 'timer', 'inProgress', 'workoutState', 'config', 'planSession'],
  shapes: workoutShapes,
  complete: withoutGaps,
})
