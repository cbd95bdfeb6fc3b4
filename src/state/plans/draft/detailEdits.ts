/*
 * Changes the details of a plan draft: its texts, its tags and folder, and the scale of its
 * intensities. Plain fields share one setter, while a change of scale walks through the sets and
 * converts their intensities. `losesIntensity` only reads, and has to be asked before that change,
 * as it starts from the scale the plan still has.
 */
import type { ProgramLoadIndicator } from '#/api'
import type { LocalizedText } from '#/localization/localized'
import { convertIntensity } from '#/workout/arithmetic/intensityScales'
import { readNumber } from '#/workout/arithmetic/numbers'
import type { WorkoutPlanDraft as Plan, WorkoutPlanDraftSet } from '#/workout/plans/draft'
import { allDays } from './places'

const allSets = (plan: Plan) =>
  allDays(plan).flatMap(({ exercises }) => exercises.flatMap(({ sets }) => sets))

/**
 * The text may have a decimal comma, as in "1,5". An empty one gives null, while "0" is still a
 * value. A lower bound that is missing or 0 gives way to the upper one.
 */
const intensityOf = ({ goalPercent, minReps, maxReps }: WorkoutPlanDraftSet) => ({
  value: goalPercent ? readNumber(goalPercent) : null,
  reps: minReps || maxReps,
})

/** Whether some intensity would not come back if the plan were given its own scale again. */
export function losesIntensity(plan: Plan, to: ProgramLoadIndicator): boolean {
  const from = plan.loadIndicator
  if (!from) return false
  return allSets(plan).some((set) => {
    const { value, reps } = intensityOf(set)
    const converted = convertIntensity({ from, to, value, reps })
    // RIR 1.5 becomes RPE 8.5 and comes back as 1.5, so nothing is lost. A value without a match
    // on the new scale can't come back.
    return convertIntensity({ from: to, to: from, value: converted, reps }) !== value
  })
}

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
    // Read before it is overwritten, since the conversion needs both scales.
    const from = plan.loadIndicator
    plan.loadIndicator = to
    if (!from) return
    for (const set of allSets(plan)) {
      // Intensities are stored as text: `?.` keeps a 0 as "0" and lets a missing result clear the
      // field.
      set.goalPercent = convertIntensity({ from, to, ...intensityOf(set) })?.toString()
    }
  },
}

function setter<Field extends keyof Plan>(field: Field) {
  return (plan: Plan, value: Plan[Field]) => {
    plan[field] = value
  }
}

/**
 * Clearing a text removes its language, so a name that is typed and emptied again is back to {}.
 */
function write(texts: LocalizedText, language: string, text: string) {
  if (text) texts[language] = text
  else delete texts[language]
}
