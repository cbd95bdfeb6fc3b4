import { i18n } from '#/localization/i18n'

/** Names a workout after the time of day, in the language in which the app now speaks. */
export function generateWorkoutName(now: Date | number = Date.now()): string {
  const hour = new Date(now).getHours()
  if (hour < 4 || hour >= 23) return i18n.t('workout_default_names.night_workout')
  if (hour < 12) return i18n.t('workout_default_names.morning_workout')
  if (hour < 18) return i18n.t('workout_default_names.afternoon_workout')
  return i18n.t('workout_default_names.evening_workout')
}
