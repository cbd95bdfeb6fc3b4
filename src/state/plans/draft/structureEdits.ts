import type {
  WorkoutPlanDraftBlock as Block,
  WorkoutPlanDraft as Plan,
  WorkoutPlanDraftWeek as Week,
} from '#/workout/plans/draft'
import { rangeSwapArray } from '#/workout/rows/moveRows'
import { type DayContent, type DayTemplate, dayFromTemplate, generatedDay, newDay } from './newDays'
import { type DayPlace, dayAt, type WeekPlace, weekAt } from './places'

/** The old positions, in their new order. */
type Order = readonly { index: number }[]

/** What is ticked goes to the end of `to`, in the order in which it was ticked. */
interface Move {
  from: number
  to: number
  indexes: readonly number[]
}

/** Changes to blocks, weeks and days. The store numbers the plan anew after each. */
export const structureEdits = {
  addBlock({ blocks }: Plan, source?: Block) {
    const weeks = source ? source.weeks.map(newWeek) : [newWeek()]
    blocks.push({ sequence: 0, name: { ...source?.name }, weeks })
  },

  removeBlock({ blocks }: Plan, blockIndex: number) {
    blocks.splice(blockIndex, 1)
  },

  reorderBlocks(plan: Plan, order: Order) {
    plan.blocks = inOrder(plan.blocks, order)
  },

  moveWeeksToBlock({ blocks }: Plan, { from, to, indexes }: Move) {
    move(blocks[from]?.weeks, blocks[to]?.weeks, indexes)
  },

  addWeek({ blocks }: Plan, blockIndex: number, source?: Week) {
    blocks[blockIndex]?.weeks.push(newWeek(source))
  },

  removeWeek({ blocks }: Plan, { blockIndex, weekIndex }: WeekPlace) {
    blocks[blockIndex]?.weeks.splice(weekIndex, 1)
  },

  reorderWeeks({ blocks }: Plan, blockIndex: number, order: Order) {
    const block = blocks[blockIndex]
    if (block) block.weeks = inOrder(block.weeks, order)
  },

  moveDaysToWeek({ blocks }: Plan, blockIndex: number, { from, to, indexes }: Move) {
    const weeks = blocks[blockIndex]?.weeks
    move(weeks?.[from]?.days, weeks?.[to]?.days, indexes)
  },

  /** Gives the position of the new day. */
  addWorkout(plan: Plan, at: WeekPlace, template: DayTemplate = { exercises: [] }) {
    return (weekAt(plan, at)?.days.push(dayFromTemplate(template)) ?? 0) - 1
  },

  addWorkoutUnit(plan: Plan, at: WeekPlace, unit: DayContent) {
    return (weekAt(plan, at)?.days.push(newDay(unit)) ?? 0) - 1
  },

  cloneWorkout(plan: Plan, at: DayPlace) {
    const day = dayAt(plan, at)
    if (day) weekAt(plan, at)?.days.push(newDay(day))
  },

  removeWorkout(plan: Plan, at: DayPlace) {
    weekAt(plan, at)?.days.splice(at.workoutIndex, 1)
  },

  reorderWorkouts(plan: Plan, at: WeekPlace, { from, to }: { from: number; to: number }) {
    rangeSwapArray(weekAt(plan, at)?.days ?? [], [from], [to])
  },

  /** Fills a block without days that stands right before the target, so that none is left empty. */
  generateMesocycle(
    { blocks }: Plan,
    weeks: readonly { units: readonly DayContent[] }[],
    { blockIndex }: { blockIndex: number },
  ) {
    const followsEmpty = blocks[blockIndex - 1]?.weeks.every(({ days }) => days.length === 0)
    const block = { sequence: 0, name: {}, weeks: weeks.map(({ units }) => generatedWeek(units)) }
    blocks.splice(followsEmpty ? blockIndex - 1 : blockIndex, 1, block)
  },

  /** Without a whole place it becomes the only week of the first block. */
  generateMicrocycle(
    { blocks }: Plan,
    units: readonly DayContent[],
    { blockIndex, weekIndex }: { blockIndex?: number | null; weekIndex?: number | null },
  ) {
    const week = generatedWeek(units)
    if (typeof blockIndex === 'number' && typeof weekIndex === 'number') {
      blocks[blockIndex]?.weeks.splice(weekIndex, 1, week)
    } else {
      blocks[0] = { sequence: 0, name: {}, ...blocks[0], weeks: [week] }
    }
  },
}

const newWeek = (source?: Week): Week => ({ sequence: 0, days: source?.days.map(newDay) ?? [] })

const generatedWeek = (units: readonly DayContent[]): Week => ({
  sequence: 0,
  days: units.map(generatedDay),
})

const inOrder = <Item>(items: Item[], order: Order) =>
  order.flatMap(({ index }) => items[index] ?? [])

/** `source` and `target` may be the same list. */
function move<Item>(
  source: Item[] | undefined,
  target: Item[] | undefined,
  indexes: Move['indexes'],
) {
  if (!source || !target) return
  const moved = indexes.flatMap((index) => source[index] ?? [])
  for (const item of moved) source.splice(source.indexOf(item), 1)
  target.push(...moved)
}
