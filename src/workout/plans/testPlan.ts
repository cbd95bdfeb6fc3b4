/*
 * Builds small plans and records of done days for tests. Blocks are numbered by their place, while
 * weeks and days are counted on through the whole plan, which is how done days are matched to
 * planned ones.
 */
import type { WorkoutProgramBlockDto, WorkoutProgramExerciseDto, WorkoutProgramSetDto } from '#/api'
import { range } from '#/utils/lists'

export function testPlanRow(
  exerciseId: string,
  sets: number,
  goal: Partial<WorkoutProgramSetDto> = {},
): WorkoutProgramExerciseDto {
  return {
    exerciseId,
    sequence: 1,
    isSuperset: false,
    metric: 'NOT_SET',
    units: ['WEIGHT', 'REPS'],
    sets: range(sets).map((index) => ({ sequence: index + 1, type: 'NORMAL', ...goal })),
  }
}

/** `[[3, 3], [2]]` is a block of two weeks of three days, then a block of one week of two. */
export function testBlocks(
  shape: number[][],
  rowsOf: (daySequence: number) => WorkoutProgramExerciseDto[] = () => [],
): WorkoutProgramBlockDto[] {
  // Shared by all blocks and never set back: [[3, 3], [2]] has weeks 1 to 3 and days 1 to 8.
  let [week, day] = [0, 0]
  // The count goes up before rowsOf is called, so that gets the new day's own number.
  const nextDay = () => ({
    sequence: ++day,
    exercises: rowsOf(day).map((row, index) => ({ ...row, sequence: index + 1 })),
  })
  return shape.map((weeks, index) => ({
    sequence: index + 1,
    name: {},
    weeks: weeks.map((days) => ({ sequence: ++week, days: range(days).map(nextDay) })),
  }))
}

/** Done days, each as "block week day". */
export const testDaySessions = (...days: string[]) =>
  days.map((text) => {
    const [blockNumber = 0, weekNumber = 0, dayNumber = 0] = text.split(' ').map(Number)
    return { blockNumber, weekNumber, dayNumber, workoutId: text, workoutProgramSessionId: '' }
  })
