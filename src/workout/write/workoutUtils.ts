import type { WorkoutDto } from '#/api'
import { useUserStore } from '#/auth/userStore'
import { analytics } from '#/platform/analytics'
import { errorReporter } from '#/services/logging/errorReporter'
import { useWorkoutLogStore } from '../history/historyStore'
import { useQueueStore } from '../queue/queueStore'
import type { OperationType } from '../queue/types'
import type { WorkoutState } from '../state/types'
import { surroundings } from '../surroundings'
import { TriggerService } from '../triggers'
import { NOTIFICATION } from '../wire/reminderMapping'
import { mapWorkoutStateToCreateWorkout } from '../wire/workoutMapping'
import { editRecord, withCurrentIds } from './editRecord'

/** The one way in which logged workouts are written: here at once, later to the backend. */
export const WorkoutUtils = {
  create(workout: WorkoutDto) {
    save('create', withCurrentIds(workout))
    try {
      endRunningWorkout()
      analytics.logEvent('finish_workout', describe(workout))
      surroundings.exportToHealth(workout)
    } catch (failure) {
      // Passed on, it would make the user save once more what is saved already.
      errorReporter.capture(failure)
    }
  },

  update(edited: WorkoutDto | WorkoutState) {
    const workout = 'id' in edited ? edited : mapWorkoutStateToCreateWorkout(edited)
    save('update', editRecord(workout, useWorkoutLogStore.getState().history))
  },

  remove(workout: WorkoutDto) {
    const current = withCurrentIds(workout)
    enqueue('delete', current)
    useWorkoutLogStore.getState().delete(current)
  },
}

function save(type: OperationType, workout: WorkoutDto) {
  enqueue(type, workout)
  useWorkoutLogStore.getState().sync(workout, workout.id)
}

function enqueue(type: OperationType, payload: WorkoutDto) {
  useQueueStore.getState().addOperationToQueue({ type, entity: 'workout', payload })
}

function endRunningWorkout() {
  const { FORGOT_WORKOUT, REST_TIMER, TIMER } = NOTIFICATION
  surroundings.cancelNotifications([FORGOT_WORKOUT, REST_TIMER, TIMER])
  TriggerService.cancelTrigger(REST_TIMER)
  surroundings.stopActivity()
}

function describe(workout: WorkoutDto) {
  const { advancementLevel, dateBirth, gender } = useUserStore.getState().user
  return {
    durationTimestampMillis: workout.durationInMinutes * 60_000,
    advancementLevel,
    workoutCount: useWorkoutLogStore.getState().history.length,
    age: dateBirth && new Date().getFullYear() - new Date(dateBirth).getFullYear(),
    gender,
    series: workout.workoutExercises.length,
    workoutType: originOf(workout),
  }
}

function originOf({ routineId, workoutPlanId, parentWorkoutId }: WorkoutDto) {
  if (routineId) return 'routine'
  if (workoutPlanId) return 'plan'
  return parentWorkoutId ? 'repeat' : 'custom'
}
