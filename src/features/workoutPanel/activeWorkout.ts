/*
 * Passes the current rest to the platform's live activity: started with the names and titles,
 * updated with a new record, and stopped. The calls return nothing, so a caller can neither wait
 * for them nor learn of a failure. A rejected promise ends at the error reporter.
 */
import { i18n } from '#/localization/i18n'
import { liveActivity } from '#/platform/liveActivity'
import type { RestRecord } from '#/platform/liveActivity/types'
import { errorReporter } from '#/services/logging/errorReporter'
import { getExerciseName } from '#/workout/exercises/names'
import type { LiveActivity } from '#/workout/state/context'

/** The rest on the lock screen. Nothing here fails: the workout goes on without it. */
export const ActiveWorkout = {
  startActivity({ exercise, workoutName, timerEndTime, setSequence }: LiveActivity) {
    liveActivity
      .start({
        workoutName,
        exerciseName: getExerciseName(exercise),
        timerEndTime: String(timerEndTime),
        setSequence: String(setSequence),
        imageUrl: exercise.image?.uri ?? undefined,
        imagePreview: exercise.image?.preview ?? undefined,
        expandedCenterTitle: i18n.t('dynamicIsland.centerTitle'),
        expandedLeadingTitle: i18n.t('workout_set.set'),
      })
      .catch(errorReporter.capture)
  },

  updateActivity(record: Omit<RestRecord, 'timerEndTime'> & { timerEndTime: Date }) {
    // Milliseconds as digits: a date 90 seconds after the epoch becomes '90000'. String(date)
    // would give a readable date instead. The property stands after the spread, so that this text
    // replaces the Date in the record.
    const timerEndTime = String(record.timerEndTime.getTime())
    liveActivity.update({ ...record, timerEndTime }).catch(errorReporter.capture)
  },

  stopActivity() {
    liveActivity.stop().catch(errorReporter.capture)
  },
}
