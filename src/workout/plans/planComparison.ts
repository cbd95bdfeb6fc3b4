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

/** In what a logged workout departs from the plan; empty if it was done as planned. */
export function compareWorkoutLogWithProgramDay(
  { workoutExercises }: { workoutExercises: readonly Row[] },
  { exercises }: Day,
) {
  const hasOtherSets = workoutExercises.some(({ sets }, place) => {
    const planned = partnerOf(workoutExercises, place, exercises)
    return planned && planned.sets.length !== sets.length
  })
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
