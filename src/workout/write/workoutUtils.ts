/*
 * Writes logged workouts through writeRecord and then does what has to follow. The record always
 * comes first, so that a later step can fail without losing it. Creating one also ends the running
 * workout, logs an event and exports to health. Editing or removing one passes the state before
 * and after to correctRoutine, so that the routine can follow.
 */
import type { WorkoutDto } from '#/api'
import { useUserStore } from '#/auth/userStore'
import { analytics } from '#/platform/analytics'
import { errorReporter } from '#/services/logging/errorReporter'
import { NOTIFICATION } from '#/services/notifications/ids'
import { LocalNotifications } from '#/services/notifications/localNotifications'
import { readBirthday } from '#/utils/birthdays'
import { useWorkoutLogStore } from '../history/historyStore'
import { correctRoutine } from '../routines/correctRoutine'
import type { WorkoutState } from '../state/types'
import { goOnFrom } from '../state/workoutEditors'
import { surroundings } from '../surroundings'
import { TriggerService } from '../triggers'
import { mapWorkoutStateToCreateWorkout } from '../wire/workoutMapping'
import { writeRecord } from './writeRecord'

/** The one way in which logged workouts are written: here at once, later to the backend. */
export const WorkoutUtils = {
  create(workout: WorkoutDto) {
    writeRecord('create', 'workout', workout)
    try {
      endRunningWorkout()
      analytics.logEvent('finish_workout', describe(workout))
      surroundings.exportToHealth(workout)
    } catch (failure) {
      // Passed on, the failure would make the user save the workout once more.
      errorReporter.capture(failure)
    }
  },

  update(edited: WorkoutDto | WorkoutState) {
    // A record has its `id` at the top level. The state of an editor keeps it under `workout`, and
    // has to be mapped first.
    if ('id' in edited) writeRecord('update', 'workout', edited)
    else {
      const workout = mapWorkoutStateToCreateWorkout(edited)
      const saved = writeRecord('update', 'workout', workout, { base: edited.workout.base })
      goOnFrom(saved)
      if (edited.workout.base) correctRoutine(edited.workout.base, saved)
    }
  },

  // For the routine, a removal is a correction after which no exercises are left.
  remove(workout: WorkoutDto) {
    const removed = writeRecord('delete', 'workout', workout)
    correctRoutine(removed, { ...removed, workoutExercises: [] })
  },
}

function endRunningWorkout() {
  const { FORGOT_WORKOUT, REST_TIMER, TIMER } = NOTIFICATION
  void LocalNotifications.cancelAllNotifications([FORGOT_WORKOUT, REST_TIMER, TIMER])
  TriggerService.cancelTrigger(REST_TIMER)
  surroundings.stopActivity()
}

/**
 * Runs after the record is written, so `workoutCount` includes this workout: the first one ever
 * reports 1.
 */
function describe(workout: WorkoutDto) {
  const { advancementLevel, dateBirth, gender } = useUserStore.getState().user
  return {
    durationTimestampMillis: workout.durationInMinutes * 60_000,
    advancementLevel,
    workoutCount: useWorkoutLogStore.getState().history.length,
    age: dateBirth && new Date().getFullYear() - readBirthday(dateBirth).getFullYear(),
    gender,
    series: workout.workoutExercises.length,
    workoutType: originOf(workout),
  }
}

/**
 * The order decides when several ids are set: a routine wins over a plan, and a plan over a
 * repeated workout.
 */
function originOf({ routineId, workoutPlanId, parentWorkoutId }: WorkoutDto) {
  if (routineId) return 'routine'
  if (workoutPlanId) return 'plan'
  return parentWorkoutId ? 'repeat' : 'custom'
}
