import type { WorkoutProgramDto } from '#/api'
import { getLocalizedValue } from '#/localization/localized'
import { arrGroupBy, orderByDescending } from '#/utils/lists'
import { finderOf } from '#/utils/texts'

type Entry = Pick<WorkoutProgramDto, 'name' | 'workoutGoals'>

/** The plans whose name holds the text, by their first goal; the largest group comes first. */
export function plansByGoal<Plan extends Entry>(plans: readonly Plan[], search: string) {
  const isFound = finderOf(search)
  const found = plans.filter(({ name }) => {
    const title = getLocalizedValue(name)
    return title && isFound(title)
  })
  const groups = arrGroupBy(found, ({ workoutGoals }) => workoutGoals[0])
  return orderByDescending(groups, ({ value }) => value.length)
}
