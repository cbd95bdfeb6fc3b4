/*
 * Builds a post's link once and gives it to the share sheet twice, within the message and as the
 * url. It translates through i18n directly, as hooks work only inside components.
 */
import type { WorkoutPostDto } from '#/api'
import { openShareSheet } from '#/features/share/openShareSheet'
import { i18n } from '#/localization/i18n'
import { LinkingBuilder } from '#/navigation/linkingBuilder'
import { displayDuration } from '#/workout/arithmetic/durations'

export const ShareUtils = {
  shareWorkoutPost({ id, workoutId, workout }: WorkoutPostDto) {
    const link = LinkingBuilder.post(id, workoutId)
    const message = i18n.t('share.workout_post.message', {
      workoutName: workout.name,
      duration: displayDuration(workout.durationInMinutes),
      link,
    })
    return openShareSheet({ message, url: link })
  },
}
