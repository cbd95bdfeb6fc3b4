import type { WorkoutProgramDto } from '#/api'
import { getCurrentUserId } from '#/auth/userStore'
import { getLocalizedLanguage, type LocalizedText } from '#/localization/localized'

export const canEditWorkoutProgram = ({ userId }: WorkoutProgramDto) =>
  userId === getCurrentUserId()

export function isPlanFromCoach(plan: WorkoutProgramDto): boolean {
  const isAssigned = plan.assignments?.some(({ userId }) => userId === getCurrentUserId())
  return Boolean(isAssigned) && !canEditWorkoutProgram(plan)
}

/** Anybody's plan, as the content of a new one for the current user. */
export function ownCopy(plan: WorkoutProgramDto): WorkoutProgramDto {
  return {
    ...plan,
    userId: getCurrentUserId(),
    isFeatured: false,
    // Another user's folder means nothing here.
    workoutProgramFolderId: canEditWorkoutProgram(plan) ? plan.workoutProgramFolderId : undefined,
  }
}

/** "Push" becomes "Push Copy 1", and that "Push Copy 2", in the language that is shown. */
export function nameOfCopy(name: LocalizedText): LocalizedText {
  const language = getLocalizedLanguage(name)
  if (language === null) return name
  const [, base, count = 0] = /^(.*?)(?: Copy (\d+))?$/s.exec(name[language] ?? '') ?? []
  return { ...name, [language]: `${base} Copy ${Number(count) + 1}` }
}
