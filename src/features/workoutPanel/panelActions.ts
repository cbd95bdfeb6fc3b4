import type { ExerciseDto, SetUnit } from '#/api'
import { keyboardCommands } from '#/features/keyboard/bus'
import type { TrackedPosition } from '#/features/keyboard/types'
import type { WorkoutPanelConfig } from '#/features/keyboard/WorkoutConfigContext'
import { i18n } from '#/localization/i18n'
import { dialogs } from '#/platform/dialogs'
import { HapticFeedback } from '#/services/haptics'
import { errorReporter } from '#/services/logging/errorReporter'
import { logger } from '#/services/logging/logger'
import { isAutoApproveSetsEnabled } from '#/state/preferences/workoutFlags'
import { differInUnits, hasPrevGoalValidUnits } from '#/workout/arithmetic/exerciseUnits'
import { readNumber } from '#/workout/arithmetic/numbers'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { getExerciseName } from '#/workout/exercises/names'
import { type ExerciseSetPosition, inWorkOrder } from '#/workout/rows/workOrder'
import { rowAt, setAt } from '#/workout/state/positions'
import type { WorkoutStore } from '#/workout/state/stores'
import type { WorkoutAction } from '#/workout/state/workoutReducer'
import {
  getIndexInvalidSet,
  isAnySetReadyToComplete,
  isSetReadyToComplete,
} from '#/workout/validation/readiness'
import { hasGoal, hasResult, isWeight } from './cells/results'
import { isWeightKnown, isWeightNext, isWhole } from './typingOrder'

/**
 * The set whose weight comes after its repetitions, also while something that was typed before is being
 * corrected.
 */
let askedForWeight: string | undefined

/** Whether the keypad stands in that weight. Whoever ticks the set there has none. */
let isInAskedWeight = false

/**
 * What takes more than one action. Each reads the store as it is, not as it was drawn: a hardware
 * keyboard is faster than the screen.
 */
export function createPanelActions(store: WorkoutStore, config: WorkoutPanelConfig) {
  const { dispatch, getState } = store

  const recordCheck = (exerciseIndex: number): WorkoutAction[] =>
    config.checkProgressEnabled ? [{ type: '@workout/CHECK_EXERCISE_PROGRESS', exerciseIndex }] : []

  const checkRecord = (exerciseIndex: number) => dispatch(recordCheck(exerciseIndex))

  function complete(at: ExerciseSetPosition) {
    dispatch({ type: '@workout/SCHEDULE_TIMER', ...at })
  }

  const lacksWeight = (at: ExerciseSetPosition) =>
    setAt(getState(), at).reps !== null && !isWhole(getState(), at)

  /** Typed repetitions were done with the weight that stands beside them. */
  function takeShownWeight(at: ExerciseSetPosition, isConfirmed = false) {
    if (lacksWeight(at)) dispatch({ type: '@workout/APPROVE_WEIGHT', ...at, isConfirmed })
  }

  const wasWeightAsked = (at: ExerciseSetPosition) => askedForWeight === setAt(getState(), at).key

  /** Whether nothing is left to type behind the weight of a set. */
  function lackedOnlyWeight(at: ExerciseSetPosition) {
    const { reps, repsCameFirst } = setAt(getState(), at)
    return reps !== null && (repsCameFirst || wasWeightAsked(at))
  }

  function goToMissingValue(at: ExerciseSetPosition) {
    const place = getIndexInvalidSet(setAt(getState(), at), rowAt(getState(), at.exerciseIndex))
    keyboardCommands.focusNextTrackedInput(at.exerciseIndex, at.setIndex, place)
    askedForWeight = lacksWeight(at) ? setAt(getState(), at).key : undefined
    isInAskedWeight = true
  }

  /** Whether a cell holds a value of a set that was done. */
  const isTyped = (cell: TrackedPosition) =>
    cell.place in rowAt(getState(), cell.exerciseIndex).units &&
    setAt(getState(), cell).reps !== null

  const isWeightToCome = (at: ExerciseSetPosition) =>
    wasWeightAsked(at) || isWeightNext(getState(), at)

  /** This is how a set that was done by mistake is taken back: not every panel has a checkbox. */
  function reopenIfErased(at: ExerciseSetPosition) {
    const set = setAt(getState(), at)
    // Without its bands, a set has a weight of 0.
    const isEmpty = !set.reps && !readNumber(set.weight)
    const isReady = isSetReadyToComplete(set, rowAt(getState(), at.exerciseIndex))
    if (!set.wasDone || (isReady && !isEmpty)) return
    dispatch({ type: '@workout/APPROVE_SET', ...at })
  }

  function submit(at: ExerciseSetPosition, unit: SetUnit) {
    if (isWeight(unit)) {
      const { reps, prevResult } = setAt(getState(), at)
      // Before the repetitions, ✓ only passes an empty weight if there was one the last time.
      const isConfirmed = reps !== null || !Number(prevResult?.weight)
      dispatch({ type: '@workout/APPROVE_WEIGHT', ...at, isConfirmed })
      if (isAutoApproveSetsEnabled() || lackedOnlyWeight(at)) complete(at)
    } else {
      dispatch({ type: '@workout/APPROVE_REPS', ...at, isEntered: true })
      if (!isWeightToCome(at)) takeShownWeight(at, isWeightKnown(getState(), at))
      complete(at)
      if (lacksWeight(at)) goToMissingValue(at)
    }
  }

  /** `next` is where the focus goes, if it stays in the list. */
  function leaveCell(at: ExerciseSetPosition, next?: TrackedPosition) {
    try {
      const { key } = setAt(getState(), at)
      const isGoingToWeight = next?.place === 0 && setAt(getState(), next).key === key
      const isCorrecting = next && isTyped(next)
      if (isCorrecting && lacksWeight(at) && (isGoingToWeight || isWeightToCome(at))) {
        askedForWeight = key
      } else takeShownWeight(at)
      isInAskedWeight = next?.place === 0 && wasWeightAsked(next)
      if (isAutoApproveSetsEnabled()) complete(at)
      reopenIfErased(at)
      if (!isCorrecting) leaveAskedSet()
    } catch (failure) {
      logger.warn(
        JSON.stringify({ at, row: getState().workout.exercises[at.exerciseIndex] }, null, 2),
      )
      errorReporter.capture(failure)
    }
    checkRecord(at.exerciseIndex)
  }

  /** Whoever goes on elsewhere, or puts the keypad away, has lifted the weight that is shown. */
  function leaveAskedSet() {
    const asked = [...inWorkOrder(getState().workout.exercises)].find(wasWeightAsked)
    askedForWeight = undefined
    if (asked && lacksWeight(asked)) leaveCell(asked)
  }

  return {
    leaveCell,

    changeExercise(rowKey: string, newExercise: ExerciseDto, pupilId?: string) {
      const { config, workout } = getState()
      const row = workout.exercises.find(({ key }) => key === rowKey)
      if (!row || row.exerciseId === newExercise.id) return

      /** While somebody chooses or answers, another window may have moved or removed the row. */
      function change(leavesFinished: boolean) {
        const exerciseIndex = getState().workout.exercises.findIndex(({ key }) => key === rowKey)
        if (exerciseIndex === -1) return
        const exercises = { exerciseIndex, newExercise, pupilId }
        dispatch({ type: '@workout/CHANGE_EXERCISE', ...exercises, leavesFinished })
        checkRecord(exerciseIndex)
      }
      const hasFinishedSets = !config.isRoutineMode && isAnySetReadyToComplete([row])
      if (!hasFinishedSets || differInUnits(row.units, newExercise.units)) return change(false)
      const exercise = getExerciseName(newExercise)
      dialogs.alert(i18n.t('alerts.were_sets_done_with_new_exercise', { exercise }), undefined, [
        { text: i18n.t('common.button.yes'), onPress: () => change(false) },
        { text: i18n.t('common.button.no'), onPress: () => change(true) },
        { text: i18n.t('common.button.cancel'), style: 'cancel' },
      ])
    },

    /** A set that was only corrected, or lacked only this value, is left behind, whatever else it holds. */
    submitCell(at: ExerciseSetPosition, unit: SetUnit) {
      const isDone = () => !getState().config.isEditMode && setAt(getState(), at).wasDone
      if (!isDone() && !(isWeight(unit) && lackedOnlyWeight(at))) return submit(at, unit)
      keyboardCommands.passTicked(at, () => {
        submit(at, unit)
        return isDone()
      })
    },

    toggleDone(at: ExerciseSetPosition) {
      const { wasDone, reps, goal } = setAt(getState(), at)
      // An empty cell for bands shows no 0 that could be meant.
      const hasBand = rowAt(getState(), at.exerciseIndex).units.includes('BAND')
      const isNoneMeant = wasWeightAsked(at) && isInAskedWeight && !hasBand
      const isWeightMeant = isNoneMeant || isWeightKnown(getState(), at)
      const isConfirmed = (reps !== null || hasGoal(goal, 'REPS')) && isWeightMeant
      const isDone = () => setAt(getState(), at).wasDone
      keyboardCommands.passTicked(at, () => {
        dispatch([
          { type: '@workout/APPROVE_REPS', ...at },
          { type: '@workout/APPROVE_WEIGHT', ...at, isConfirmed },
          { type: '@workout/APPROVE_SET', ...at },
          ...recordCheck(at.exerciseIndex),
        ])
        return isDone()
      })
      if (!wasDone && !isDone()) goToMissingValue(at)
    },

    copyPrevious(at: ExerciseSetPosition) {
      const { exercises } = useExerciseStore.getState()
      const { wasDone, prevResult } = setAt(getState(), at)
      const canCopy =
        !(wasDone || isWhole(getState(), at)) &&
        hasResult(prevResult) &&
        hasPrevGoalValidUnits(rowAt(getState(), at.exerciseIndex), (id) => exercises[id])
      HapticFeedback.TriggerIos(canCopy ? 'notificationSuccess' : 'notificationError')
      if (!canCopy) return
      // Whoever types goes on in the next set, as behind a tick.
      keyboardCommands.passTicked(at, () => {
        dispatch({ type: '@workout/SET_GOAL_RESULTS', ...at })
        if (isAutoApproveSetsEnabled()) complete(at)
        return true
      })
      checkRecord(at.exerciseIndex)
    },

    /** A first set takes the rest of the last set of the exercise above. */
    copyRest(at: ExerciseSetPosition) {
      const { exercises } = getState().workout
      const above =
        exercises[at.exerciseIndex]?.sets[at.setIndex - 1] ??
        exercises[at.exerciseIndex - 1]?.sets.at(-1)
      if (above?.timer)
        dispatch({ type: '@workout/SET_GOAL_TIMER', ...at, restTimeMs: above.timer })
    },

    removeSet(at: ExerciseSetPosition) {
      const { key } = rowAt(getState(), at.exerciseIndex)
      HapticFeedback.TriggerIos('keyboardTap')
      dispatch({ type: '@workout/REMOVE_SET', ...at, setId: setAt(getState(), at).key })
      // With its only set the exercise has gone, and another one may stand in its place.
      const index = getState().workout.exercises.findIndex((row) => row.key === key)
      if (index !== -1) checkRecord(index)
    },

    removeExercise(exerciseIndex: number) {
      HapticFeedback.TriggerIos('keyboardTap')
      dispatch({ type: '@workout/REMOVE_EXERCISE', exerciseIndex })
    },

    replaceMerged(exerciseIndex: number, successor: ExerciseDto) {
      dispatch({ type: '@workout/FOLLOW_MERGE', exerciseIndex, successor })
      checkRecord(exerciseIndex)
    },
  }
}
