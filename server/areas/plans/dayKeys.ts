import type { CreateWorkoutProgram, CreateWorkoutProgramDay } from '#/api/generated/plans'
import { randomId } from '#/utils/ids'

type Day = CreateWorkoutProgramDay
type Plan = Pick<CreateWorkoutProgram, 'blocks'>

export const keyOf = ({ key, sequence }: Day) => key ?? String(sequence)

/**
 * Apps that were made before days had keys send a plan without them. Here each day gets its key back,
 * or everybody would lose what they have done of the plan. A week often repeats the one before it, so
 * a day is looked for only where the plan has changed: between the days that are as before.
 */
export function withKeysOf<Sent extends Plan>(before: Plan, sent: Sent): Sent {
  const [known, days] = [daysOf(before), daysOf(sent)]
  if (days.every(({ key }) => key)) return sent

  const keys = new Map<Day, string>()
  const match = (day: Day | undefined, old: Day | undefined) => {
    const isSame = Boolean(day && old && exercisesOf(day) === exercisesOf(old))
    if (isSame) keys.set(day!, keyOf(old!))
    return isSame
  }
  while (match(days[0], known[0])) {
    days.shift()
    known.shift()
  }
  while (match(days.at(-1), known.at(-1))) {
    days.pop()
    known.pop()
  }
  const changed = days.filter((day) => {
    const place = known.findIndex((old) => match(day, old))
    if (place >= 0) known.splice(place, 1)
    return place < 0
  })
  for (const [index, day] of changed.entries()) {
    const old = known[index]
    keys.set(day, old ? keyOf(old) : randomId())
  }

  const withKey = (day: Day) => ({ ...day, key: keys.get(day) })
  const blocks = sent.blocks.map((block) => ({
    ...block,
    weeks: block.weeks.map((week) => ({ ...week, days: week.days.map(withKey) })),
  }))
  return { ...sent, blocks }
}

const daysOf = ({ blocks }: Plan) =>
  blocks.flatMap(({ weeks }) => weeks.flatMap(({ days }) => days))

const exercisesOf = ({ exercises }: Day) => exercises.map(({ exerciseId }) => exerciseId).join()
