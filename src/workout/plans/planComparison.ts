interface Row {
  exerciseId: string
  sets: readonly unknown[]
}

interface Day {
  exercises: readonly Row[]
}

/** Finds the row's exercise among others: where it occurs a second time, the second one. */
export function partnerOf<Other extends { exerciseId: string }>(
  rows: readonly { exerciseId: string }[],
  place: number,
  others: readonly Other[],
): Other | undefined {
  const isSame = ({ exerciseId }: { exerciseId: string }) => exerciseId === rows[place]?.exerciseId
  return others.filter(isSame)[rows.slice(0, place).filter(isSame).length]
}

/** The same exercises in the same order, each with as many sets. */
export function compareProgramDay(first: Day, second: Day): boolean {
  return (
    haveSameExercises(first.exercises, second.exercises) &&
    first.exercises.every(({ sets }, index) => sets.length === second.exercises[index]?.sets.length)
  )
}

interface Log {
  workoutExercises: readonly Row[]
  undone?: readonly string[] | null
}

/** How many sets of an exercise were left undone in a logged workout. */
export const countUndone = ({ undone }: Pick<Log, 'undone'>, exerciseId: string) =>
  undone?.filter((id) => id === exerciseId).length ?? 0

/**
 * In what a logged workout departs from the plan on purpose; empty if all that was done in it was done
 * as planned.
 */
export function compareWorkoutLogWithProgramDay(log: Log, day: Day) {
  const { workoutExercises } = log
  const hasOtherSets = workoutExercises.some(({ exerciseId, sets }, place) => {
    const planned = partnerOf(workoutExercises, place, day.exercises)?.sets.length ?? sets.length
    return planned < sets.length || planned > sets.length + countUndone(log, exerciseId)
  })
  const exercises = day.exercises.filter(
    ({ exerciseId }, place) =>
      partnerOf(day.exercises, place, workoutExercises) || !countUndone(log, exerciseId),
  )
  const differences: ('different_exercises' | 'different_sets')[] = []
  if (!haveSameExercises(workoutExercises, exercises)) differences.push('different_exercises')
  if (hasOtherSets) differences.push('different_sets')
  return differences
}

function haveSameExercises(first: readonly Row[], second: readonly Row[]) {
  return (
    first.length === second.length &&
    first.every(({ exerciseId }, index) => exerciseId === second[index]?.exerciseId)
  )
}
