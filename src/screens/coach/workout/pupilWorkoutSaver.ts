import { Api, type WorkoutDto } from '#/api'
import { usePupilWeightMeasurementStore } from '#/state/body/pupilWeightStore'
import { takePupilWorkout } from '#/state/coach/pupilWorkoutLog'
import { baselinesOf } from '#/state/plans/baselines'
import { usePupilPlanSessionsStore } from '#/state/plans/pupilSessionStore'
import { WorkoutPlanSessionUtils } from '#/state/plans/sessionUtils'
import { isActive } from '#/workout/plans/planSessionStore'
import type { CurrentWorkout, PlanSessionMeta, WorkoutState } from '#/workout/state/types'
import { pupilWorkouts } from '#/workout/state/unfinishedWorkouts'
import { mapWorkoutStateToCreateWorkout } from '#/workout/wire/workoutMapping'

type Edited = Pick<WorkoutState, 'workout' | 'progresses' | 'planSession'>

export async function savePupilWorkoutChanges(pupilId: string, edited: Edited) {
  const edit = { ...mapWorkoutStateToCreateWorkout(edited), base: edited.workout.base }
  const stored = await Api.Workout.v2WorkoutPut(edit, pupilId)
  void takePupilWorkout(pupilId, stored)
}

/**
 * Gives the save of one new workout. Called again after a failure, it goes on at the failed step.
 * The workout brings its identifier, since a request may have arrived although its answer has not.
 */
export function pupilWorkoutSaver() {
  let stored: WorkoutDto | undefined
  /** What `stored` was made from: anything edited since has to be sent again. */
  let sent: CurrentWorkout | undefined

  async function storeWorkout(pupilId: string, edited: Edited) {
    if (stored && sent === edited.workout) return stored
    const record = mapWorkoutStateToCreateWorkout(edited)
    stored ??= await Api.Workout.v2WorkoutPost(record, pupilId)
    // A repeated creation is answered with what an earlier try has left, be it before a restart.
    if (stored.createdAt !== record.createdAt) {
      stored = await Api.Workout.v2WorkoutPut({ ...record, id: stored.id }, pupilId)
    }
    sent = edited.workout
    return stored
  }

  async function movePlanOn(
    pupilId: string,
    workout: WorkoutDto,
    planId: string,
    sessionMeta: PlanSessionMeta,
  ) {
    const { sessions, sync } = usePupilPlanSessionsStore.getState()
    const ofPlan = sessions[pupilId]?.[planId] ?? []
    const days = ofPlan.flatMap((session) => session.workoutProgramDaySessions)
    if (days.some((day) => day.workoutId === workout.id)) return

    const { createSession, updateSession } = WorkoutPlanSessionUtils
    const api = Api.WorkoutProgramSession
    const currentSession = ofPlan.find(isActive)
    if (currentSession) {
      const session = updateSession({ currentSession, sessionMeta, workout })
      sync(await api.v2WorkoutProgramSessionPut(session, pupilId))
    } else {
      const [newest] = usePupilWeightMeasurementStore.getState().getOrDefault(pupilId).items
      const session = createSession(baselinesOf(workout, newest?.weight), pupilId, planId)
      sync(await api.v2WorkoutProgramSessionPost({ ...session, id: workout.id }, pupilId))
    }
  }

  return async function save(pupilId: string, edited: Edited) {
    const workout = await storeWorkout(pupilId, edited)
    // A workout that was not started from a day of its plan has no day to tick off.
    if (workout.workoutPlanId && edited.planSession) {
      await movePlanOn(pupilId, workout, workout.workoutPlanId, edited.planSession)
    }
    void takePupilWorkout(pupilId, workout)
    pupilWorkouts.drop(pupilId)
    return workout
  }
}
