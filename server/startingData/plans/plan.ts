/*
 * Defines the short form in which plans are written, blocks of weeks of days of rows, and expands
 * it with toBlocks.
 */
import type {
  WorkoutProgramBlockDto,
  WorkoutProgramDayDto,
  WorkoutProgramDto,
} from '#/api/generated/plans'
import { type Rows, toExercises } from '../rows'

export interface Day {
  name: string
  rows: Rows
}

export interface Plan
  extends Pick<
    WorkoutProgramDto,
    | 'name'
    | 'description'
    | 'advancementLevels'
    | 'workoutTypes'
    | 'workoutGoals'
    | 'preferredGender'
    | 'loadIndicator'
  > {
  blocks: readonly { name: WorkoutProgramBlockDto['name']; weeks: readonly (readonly Day[])[] }[]
}

/** Weeks and days are counted across the whole plan. */
export function toBlocks({ blocks }: Plan): WorkoutProgramBlockDto[] {
  // The counters live outside the maps and carry on from block to block: after a block of four
  // weeks with three days each, the next one starts at week 5 and day 13.
  let weekCount = 0
  let dayCount = 0
  const toDay = ({ name, rows }: Day): WorkoutProgramDayDto => ({
    sequence: ++dayCount,
    name,
    exercises: toExercises(rows),
  })
  return blocks.map(({ name, weeks }, index) => ({
    sequence: index + 1,
    name,
    weeks: weeks.map((days) => ({ sequence: ++weekCount, days: days.map(toDay) })),
  }))
}
