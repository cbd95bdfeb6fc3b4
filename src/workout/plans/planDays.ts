import type {
  WorkoutPlanDaySessionDto,
  WorkoutProgramDayDto,
  WorkoutProgramDto,
  WorkoutProgramSessionDtoV2,
  WorkoutProgramWeekDto,
} from '#/api'
import { oncePerObject } from '#/utils/oncePerObject'
import type { PlanSessionMeta } from '../state/types'
import { compareProgramDay } from './planComparison'

type Plan = Pick<WorkoutProgramDto, 'blocks'>
type DaySession = WorkoutPlanDaySessionDto

/** Counted from 0, each within what holds it. */
export interface DayIndexes {
  blockIndex: number
  weekIndex: number
  dayIndex: number
}

/** Unlike the indexes, the sequences of weeks and days run over the whole plan. */
export interface PlanDayPosition extends DayIndexes, PlanSessionMeta {
  workout: WorkoutProgramDayDto
  week: WorkoutProgramWeekDto
}

/** All days of a plan, in the order in which they are trained. */
export const planDays = oncePerObject(({ blocks }: Plan): readonly PlanDayPosition[] =>
  blocks.flatMap((block, blockIndex) =>
    block.weeks.flatMap((week, weekIndex) =>
      week.days.map((workout, dayIndex) => ({
        workout,
        week,
        blockIndex,
        weekIndex,
        dayIndex,
        blockSequence: block.sequence,
        weekSequence: week.sequence,
        daySequence: workout.sequence,
        dayKey: workout.key ?? String(workout.sequence),
      })),
    ),
  ),
)

export const planExercises = (plan: Plan) =>
  planDays(plan).flatMap(({ workout }) => workout.exercises)

export const countWeeks = ({ blocks }: Plan) => blocks.flatMap(({ weeks }) => weeks).length

export function findDay(plan: Plan, { blockIndex, weekIndex, dayIndex }: DayIndexes) {
  return planDays(plan).find(
    (day) =>
      day.blockIndex === blockIndex && day.weekIndex === weekIndex && day.dayIndex === dayIndex,
  )
}

/** The record that this day was done. */
export function findDaySession(day: PlanSessionMeta, done: readonly DaySession[] = []) {
  return done.find(
    ({ blockNumber, weekNumber, dayNumber }) =>
      blockNumber === day.blockSequence &&
      weekNumber === day.weekSequence &&
      dayNumber === day.daySequence,
  )
}

/** The first day that is not done, else the last. A plan without days has none. */
export function findNextWorkout(plan: Plan, done?: readonly DaySession[]) {
  if (!done) return beginning(plan)
  const days = planDays(plan)
  return days.find((day) => !findDaySession(day, done)) ?? days.at(-1)
}

/** The day that was done last, else the first. */
export function findCurrentWorkout(plan: Plan, last?: DaySession) {
  const day = planDays(plan).find(({ daySequence }) => daySequence === last?.dayNumber)
  return day ?? beginning(plan)
}

function beginning(plan: Plan): PlanDayPosition | undefined {
  const [first] = planDays(plan)
  return first && { ...first, blockSequence: 1, weekSequence: 1, daySequence: 1 }
}

/** The latest earlier day with the same exercises and numbers of sets. */
export function findPreviousMatchingWorkout(plan: Plan, day: WorkoutProgramDayDto) {
  const isMatch = ({ workout }: PlanDayPosition) =>
    workout.sequence < day.sequence && compareProgramDay(workout, day)
  return planDays(plan).findLast(isMatch) ?? null
}

/** For each day of the plan, whether it is done. */
export function getCompletedSessions(session: WorkoutProgramSessionDtoV2 | undefined, plan: Plan) {
  return planDays(plan).map((day) => !!findDaySession(day, session?.workoutProgramDaySessions))
}

type Blocks<Day> = readonly { weeks: readonly { days: readonly Day[] }[] }[]

/** A place in a saved plan or in a draft. */
interface Place<Day> extends DayIndexes {
  blocks: Blocks<Day>
}

/** Steps never skip an empty week or block: one that leads there has no `workout`. */
export function getNextWorkout<Day>({ blocks, blockIndex, weekIndex, dayIndex }: Place<Day>) {
  const weeks = blocks[blockIndex]?.weeks ?? []
  const stepTo = stepper(blocks)
  if (weeks[weekIndex]?.days[dayIndex + 1]) return stepTo(blockIndex, weekIndex, dayIndex + 1)
  if (weeks[weekIndex + 1]) return stepTo(blockIndex, weekIndex + 1, 0)
  return blocks[blockIndex + 1] ? stepTo(blockIndex + 1, 0, 0) : null
}

export function getPreviousWorkout<Day>({ blocks, blockIndex, weekIndex, dayIndex }: Place<Day>) {
  const stepTo = stepper(blocks)
  const endOf = (block: number, week: number) =>
    stepTo(block, week, (blocks[block]?.weeks[week]?.days.length ?? 0) - 1)
  if (dayIndex > 0) return stepTo(blockIndex, weekIndex, dayIndex - 1)
  if (weekIndex > 0) return endOf(blockIndex, weekIndex - 1)
  const before = blocks[blockIndex - 1]
  return before ? endOf(blockIndex - 1, before.weeks.length - 1) : null
}

function stepper<Day>(blocks: Blocks<Day>) {
  return (blockIndex: number, weekIndex: number, dayIndex: number) => ({
    workout: blocks[blockIndex]?.weeks[weekIndex]?.days[dayIndex],
    blockIndex,
    weekIndex,
    dayIndex,
  })
}
