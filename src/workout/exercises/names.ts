import type { ExerciseDto } from '#/api'
import { i18n } from '#/localization/i18n'
import { DEFAULT_LANG } from '#/localization/languages'
import { getLocalizedValue, type LocalizedText } from '#/localization/localized'
import { globalMMKV, MMKVKeys } from '#/services/storage/settings'

// Read once: changing this setting restarts the app.
const prefersEnglish = globalMMKV.getBoolean(MMKVKeys.LOG_SETTINGS.SHOW_EXERCISES_IN_ENGLISH)

/** Says that it is loading while there is no exercise yet. */
export function getExerciseName(exercise: ExerciseDto | null | undefined): string {
  if (!exercise) return i18n.t('common.loading')
  return readText(exercise.translations) ?? ''
}

export function getExerciseDescription(exercise: ExerciseDto | null | undefined): string | null {
  return readText(exercise?.descriptions)
}

function readText(texts: LocalizedText | null | undefined) {
  return (prefersEnglish && texts?.[DEFAULT_LANG]) || getLocalizedValue(texts)
}
