import type { ProgramLoadIndicator } from '#/api'
import type { LocalizedText } from '#/localization/localized'
import { convertIntensity } from '#/workout/arithmetic/intensityScales'
import { readNumber } from '#/workout/arithmetic/numbers'
import type { WorkoutPlanDraft as Plan } from '#/workout/plans/draft'
import { allDays } from './places'

/** Changes to what a plan says of itself. */
export const detailEdits = {
  setName: (plan: Plan, language: string, text: string) => write(plan.name, language, text),

  setDescription(plan: Plan, language: string, text: string) {
    plan.description ??= {}
    write(plan.description, language, text)
  },

  setBlockName({ blocks }: Plan, blockIndex: number, language: string, text: string) {
    const block = blocks[blockIndex]
    if (block) block.name = { ...block.name, [language]: text }
  },

  setAdvancementLevels: setter('advancementLevels'),
  setWorkoutGoals: setter('workoutGoals'),
  setWorkoutTypes: setter('workoutTypes'),
  setPreferredGender: setter('preferredGender'),
  setIsFeatured: setter('isFeatured'),
  setImage: setter('image'),
  changeFolder: setter('workoutProgramFolderId'),

  /** An intensity that the new scale has no place for is cleared. */
  setLoadIndicator(plan: Plan, to: ProgramLoadIndicator | undefined) {
    const from = plan.loadIndicator
    plan.loadIndicator = to
    if (!from) return
    const exercises = allDays(plan).flatMap((day) => day.exercises)
    for (const set of exercises.flatMap(({ sets }) => sets)) {
      const value = set.goalPercent ? readNumber(set.goalPercent) : null
      set.goalPercent = convertIntensity({ from, to, value })?.toString()
    }
  },
}

function setter<Field extends keyof Plan>(field: Field) {
  return (plan: Plan, value: Plan[Field]) => {
    plan[field] = value
  }
}

function write(texts: LocalizedText, language: string, text: string) {
  if (text) texts[language] = text
  else delete texts[language]
}
