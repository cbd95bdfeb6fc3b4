import type { WorkoutDto, WorkoutProgramDto, WorkoutProgramSessionDtoV2 } from '#/api'
import { Navigation } from '#/navigation/navigationService'
import { analytics } from '#/platform/analytics'
import { GlobalSpinner, withSpinner } from '#/services/feedback/globalSpinner'
import { reportFailure } from '#/services/feedback/reportFailure'
import { usePupilWeightMeasurementStore } from '#/state/body/pupilWeightStore'
import {
  datedRows,
  fetchPupilHistory,
  findChangedLog,
  openOwnSession,
  openPupilSession,
  previousResults,
} from '#/state/plans/planDayWorkout'
import type { Baseline } from '#/state/plans/sessionUtils'
import { distinct } from '#/utils/lists'
import { shouldCreateNewWorkoutAlert, WorkoutActions } from '#/workout/actions'
import type { RepMaxTestResult } from '#/workout/creation/repMaxTest'
import { WorkoutCreator } from '#/workout/creation/workoutCreator'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { useWorkoutLogStore } from '#/workout/history/historyStore'
import { findNextWorkout, type PlanDayPosition } from '#/workout/plans/planDays'
import { getExercisesForRequiredProgresses } from '#/workout/plans/planUtils'
import { useWorkoutStore } from '#/workout/state/stores'
import { pupilWorkouts } from '#/workout/state/unfinishedWorkouts'
import { surroundings } from '#/workout/surroundings'
import { mapWorkoutPlanInitialProgresses } from '#/workout/wire/planMapping'
import { maybeUseTempoOrIntensityAlert, promptWorkoutUpdate } from './startQuestions'

export interface PlanStart {
  workoutPlan: WorkoutProgramDto
  /** Of whoever trains. */
  activeSession?: WorkoutProgramSessionDtoV2
  /** A coach logs the workout for this pupil. */
  pupil?: { id: string }
  /** The first day that is not done, unless it is given. */
  nextWorkoutDay?: PlanDayPosition
}

export async function startPlanDay(start: PlanStart) {
  const { workoutPlan, activeSession, pupil } = start
  const day =
    start.nextWorkoutDay ??
    findNextWorkout(workoutPlan, activeSession?.workoutProgramDaySessions ?? [])
  if (!day) return
  const mayReplace = replacementOf(pupil)
  if (!(await mayReplace())) return

  const baselines = activeSession?.progresses ?? []
  const untested = pupil ? [] : await findUntested(day, baselines)
  if (untested.length > 0) {
    return Navigation.navigate('OneRepMaxTest', {
      exerciseIds: untested,
      isWorkoutProgram: true,
      async onSubmit(results: RepMaxTestResult[]) {
        if (!(await mayReplace())) return
        const tested = mapWorkoutPlanInitialProgresses(results)
        await createWorkoutPlan(start, day, [...baselines, ...tested], mayReplace).catch(
          reportFailure,
        )
      },
    })
  }
  const workout = await createWorkoutPlan(start, day, baselines, mayReplace)
  if (workout) maybeUseTempoOrIntensityAlert(workout)
}

/**
 * Gives the question whether the new workout may take the place of the present one. Asked again, it
 * is silent unless a workout has been started or logged on meanwhile, such as in another window.
 */
function replacementOf(pupil: PlanStart['pupil']) {
  const present = () => (pupil ? pupilWorkouts.find(pupil.id) : useWorkoutStore.getState().workout)
  let givenUp: unknown

  return async function mayReplace() {
    if (present() === givenUp) return true
    const isGivenUp = await shouldCreateNewWorkoutAlert(pupil)
    if (isGivenUp) givenUp = present()
    return isGivenUp
  }
}

/** An exercise that can't be fetched is left out of the test, as it will be of the workout. */
async function findUntested(day: PlanDayPosition, baselines: Baseline[]) {
  const ids = distinct(getExercisesForRequiredProgresses(day, baselines))
  const exercises = await useExerciseStore.getState().batchGetOrFetchAsync(ids)
  return ids.filter((id) => exercises[id])
}

const bodyWeightOf = ({ id }: { id: string }) =>
  usePupilWeightMeasurementStore.getState().pages[id]?.items[0]?.weight

/** Gives the workout that it has opened; none if the user thought better of it. */
async function createWorkoutPlan(
  start: PlanStart,
  day: PlanDayPosition,
  baselines: Baseline[],
  mayReplace: () => Promise<boolean>,
) {
  const { workoutPlan: plan, activeSession, pupil } = start
  // Before the session, so that whoever gives up waiting leaves none behind.
  const history = pupil
    ? await withSpinner(fetchPupilHistory(pupil.id))
    : useWorkoutLogStore.getState().history
  GlobalSpinner.show()
  try {
    const session = pupil
      ? await openPupilSession(plan, { pupilId: pupil.id, active: activeSession })
      : openOwnSession(plan, baselines)

    let lastLog: WorkoutDto | undefined
    const changedLog = findChangedLog({ plan, day, session, history })
    if (changedLog) {
      GlobalSpinner.hide()
      const answer = await promptWorkoutUpdate()
      // The session stays: it may hold a test that the user won't want to take again.
      if (answer === 'cancel' || !(await mayReplace())) return undefined
      if (answer === 'lastWorkout') lastLog = changedLog
    }

    const { blockSequence, weekSequence, daySequence, dayKey } = day
    analytics.logEvent('create_workout_from_plan', { id: plan.id, daySequence: daySequence + 1 })
    const previous = previousResults(day, history)
    const workout = await WorkoutCreator.createWorkoutFromPlan({
      workoutExercises: lastLog ? datedRows(lastLog) : previous,
      previousExercises: previous,
      workoutPlan: plan,
      nextWorkoutDay: day.workout,
      session,
      updateSetsAndExercises: lastLog !== undefined,
      undone: lastLog?.undone,
      bodyWeight: pupil ? bodyWeightOf(pupil) : surroundings.bodyWeight(),
    })
    const sessionMeta = { blockSequence, weekSequence, daySequence, dayKey }
    if (pupil) WorkoutActions.openPupilWorkout({ pupil, workout, sessionMeta })
    else {
      useWorkoutStore.dispatch({ type: '@workout/CREATE', workout, sessionMeta })
      Navigation.goBack()
      Navigation.navigate('NewWorkout')
    }
    return workout
  } finally {
    GlobalSpinner.hide()
  }
}
