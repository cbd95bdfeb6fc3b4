import type { CreateWorkoutProgram, CreateWorkoutProgramDay } from '#/api/generated/plans'
import { randomId } from '#/utils/ids'

type Day = CreateWorkoutProgramDay
type Plan = Pick<CreateWorkoutProgram, 'blocks'>

export const keyOf = ({ key, sequence }: Day) => key ?? String(sequence)

/** What a day of the old plan and one of the new plan have in common, the surest sign first. */
const SIGNS = [['exercises', 'week'], ['exercises'], ['week'], []] as const

/**
 * Apps that were made before days had keys send a plan without them. Here each day gets its key back,
 * or everybody would lose what they have done of the plan. A week often repeats the one before it, so
 * a day is looked for only where the plan has changed: between the days that are as before.
 */
export function withKeysOf<Sent extends Plan>(before: Plan, sent: Sent): Sent {
  const [known, places] = [placesOf(before), placesOf(sent)]
  if (places.every(({ day }) => day.key)) return sent

  const keys = new Map<Day, string>()
  while (places[0] && places[0].exercises === known[0]?.exercises)
    keys.set(places.shift()!.day, keyOf(known.shift()!.day))
  while (places[0] && places.at(-1)!.exercises === known.at(-1)?.exercises)
    keys.set(places.pop()!.day, keyOf(known.pop()!.day))

  const left = new Set(known)
  for (const signs of SIGNS) {
    const signOf = (place: (typeof known)[0]) => signs.map((sign) => place[sign]).join(' ')
    // The last first, because the next of its group is taken from the end.
    const alike = Map.groupBy([...left].reverse(), signOf)
    for (const place of places) {
      const old = keys.has(place.day) ? undefined : alike.get(signOf(place))?.pop()
      if (!old) continue
      keys.set(place.day, keyOf(old.day))
      left.delete(old)
    }
  }

  const withKey = (day: Day) => ({ ...day, key: keys.get(day) ?? randomId() })
  const blocks = sent.blocks.map((block) => ({
    ...block,
    weeks: block.weeks.map((week) => ({ ...week, days: week.days.map(withKey) })),
  }))
  return { ...sent, blocks }
}

const placesOf = ({ blocks }: Plan) =>
  blocks.flatMap(({ weeks }) =>
    weeks.flatMap(({ sequence: week, days }) =>
      days.map((day) => ({ day, week, exercises: exercisesOf(day) })),
    ),
  )

const exercisesOf = ({ exercises }: Day) => exercises.map(({ exerciseId }) => exerciseId).join()
