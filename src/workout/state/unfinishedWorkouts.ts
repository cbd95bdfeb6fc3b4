import type { UserData } from '#/auth/userData'
import { getCurrentUserId } from '#/auth/userStore'
import { storage } from '#/platform/storage'
import { errorReporter } from '#/services/logging/errorReporter'
import { reportSaveFailure } from '#/services/storage/saveFailure'
import { repair } from '#/services/storage/shapes'
import { randomId } from '#/utils/ids'
import { surroundings } from '../surroundings'
import { isAnySetReadyToComplete } from '../validation/readiness'
import { withoutGaps, workoutShapes } from './storedShape'
import {
  useEditRoutineStore,
  useNewRoutineStore,
  useWorkoutStore,
  type WorkoutStore,
} from './stores'
import type { WorkoutState } from './types'
import { createWorkoutEditor, openEditors } from './workoutEditors'

const interrupted = (userId: string) => `interrupted-workout.${userId}`
const interruptedFor = (pupilId: string) => `${interrupted(getCurrentUserId())}/${pupilId}`

/** A workout that was put aside, without its damaged parts. */
function read(workout: string, initial: WorkoutState): WorkoutState {
  const report = () => errorReporter.capture(new Error('An interrupted workout is damaged.'))
  const found = repair(JSON.parse(workout), initial, workoutShapes, report) as WorkoutState
  return { ...found, ...withoutGaps(found) }
}

const bringBack = (workout: string, store: WorkoutStore) =>
  store.setState(read(workout, store.getState()))

/** The running workout and those in editors. */
export const openWorkouts: UserData = {
  hasUnsent() {
    const isForPupil = (name: string) => name.startsWith(interruptedFor(''))
    return useWorkoutStore.getState().inProgress || storage.stateStorage.names().some(isForPupil)
  },
  reset({ userId, isDeleted }) {
    const { stateStorage } = storage
    const running = useWorkoutStore.getState()
    if (userId && isDeleted) {
      const names = stateStorage.names().filter((name) => name.startsWith(interrupted(userId)))
      for (const name of names) stateStorage.removeItem(name)
    } else if (userId && running.inProgress) {
      // The app's state will be another one when the workout returns.
      const workout = JSON.stringify({ ...running, appState: undefined })
      stateStorage.setItem(interrupted(userId), workout)
    }
    const editors = [...openEditors, useNewRoutineStore, useEditRoutineStore]
    for (const store of [useWorkoutStore, ...editors]) {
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

const nameOf = ({ inProgress, workout }: WorkoutState) =>
  inProgress && workout.pupilId ? interruptedFor(workout.pupilId) : ''

/** What another window has written is not written again, or the two would go on for ever. */
let isFollowing = false

function keep(edited: WorkoutState) {
  const name = nameOf(edited)
  if (!name || isFollowing) return
  try {
    storage.stateStorage.setItem(name, JSON.stringify(edited))
  } catch (failure) {
    errorReporter.capture(failure)
    reportSaveFailure()
  }
}

function endedElsewhere(open: WorkoutState): WorkoutState {
  const { workout } = open
  if (isAnySetReadyToComplete(workout.exercises)) return { ...open, inProgress: false }
  // An empty editor closes without leaving a copy, and must not close those in the other windows. One
  // that slept may lack sets that were saved, and needs a new id not to save over them.
  return { ...open, workout: { ...workout, reservedIds: { workoutId: randomId() } } }
}

// A pupil's workout may be open in several windows. Saved or given up in one, it is over in all.
storage.stateStorage.onForeignChange((names) => {
  isFollowing = true
  for (const editor of openEditors) {
    const open = editor.getState()
    if (!names.includes(nameOf(open))) continue
    const kept = storage.stateStorage.getItem(nameOf(open))
    editor.setState(kept === null ? endedElsewhere(open) : read(kept, open))
  }
  isFollowing = false
})

const editorsFor = (pupilId: string) =>
  openEditors.filter((editor) => editor.getState().workout.pupilId === pupilId)

/** The device's copies of what a coach logs for pupils, each until it is saved or given up. */
export const pupilWorkouts = {
  /** A workout without exercises is not worth a question. */
  find(pupilId: string) {
    const kept = storage.stateStorage.getItem(interruptedFor(pupilId))
    return kept && (JSON.parse(kept) as WorkoutState).workout.exercises.length > 0 ? kept : null
  },

  createEditor(kept?: string) {
    const editor = createWorkoutEditor()
    if (kept) bringBack(kept, editor)
    editor.subscribe(keep)
    return editor
  },

  /** By registering, a pupil gets another identifier. */
  rename(from: string, pupilId: string) {
    for (const { setState } of editorsFor(from)) {
      setState(({ workout }) => ({ workout: { ...workout, pupilId } }))
    }
    const kept = pupilWorkouts.find(from)
    if (kept === null) return
    const edited: WorkoutState = JSON.parse(kept)
    const renamed = { ...edited, workout: { ...edited.workout, pupilId } }
    storage.stateStorage.setItem(interruptedFor(pupilId), JSON.stringify(renamed))
    storage.stateStorage.removeItem(interruptedFor(from))
  },

  drop(pupilId: string) {
    // Or an editor that closes would store its last changes once more.
    for (const { setState } of editorsFor(pupilId)) setState({ inProgress: false })
    storage.stateStorage.removeItem(interruptedFor(pupilId))
  },
}
