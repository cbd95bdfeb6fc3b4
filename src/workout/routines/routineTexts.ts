/*
 * Turns the targets of a routine into text, as one message for the whole routine or as ranges for
 * a single row. Both read each set through `routineTargets` and leave the wording of reps to
 * `unitsFormatter`. The message lists warm-ups too, while the ranges drop them and reduce the
 * other sets to a minimum and a maximum.
 */
import type { ExerciseDto, RoutineDto, RoutineExerciseDto, WeightUnit } from '#/api'
import { distinct } from '#/utils/lists'
import { displayDurationSeconds } from '../arithmetic/durations'
import type { UnitsHolder } from '../arithmetic/exerciseUnits'
import { type NumberOrText, readNumber } from '../arithmetic/numbers'
import { unitsFormatter } from '../arithmetic/unitsFormatter'
import { routineTargets } from '../creation/routineTargets'
import { getExerciseName } from '../exercises/names'

/** The routine as a message: every exercise, and beneath it what each of its sets asks for. */
export function routineShareText(
  { name, exercises }: RoutineDto,
  library: Readonly<Record<string, ExerciseDto>>,
): string {
  const blocks = exercises.map((row) => {
    // A set without a rep target gives an empty list, which `flatMap` drops, so no stray space
    // appears in the line.
    const reps = row.sets.flatMap((set) => routineTargets(set).reps ?? [])
    const targets = reps.map((target) => unitsFormatter.format(target, row)).join(' ')
    return `${row.sequence}. ${getExerciseName(library[row.exerciseId])}\n${targets}`
  })
  return `${name}\n${blocks.join('\n')}`
}

/** What the working sets ask for, each from least to most; nothing where none of them says. */
export function targetRanges(
  { sets }: Pick<RoutineExerciseDto, 'sets'>,
  exercise: UnitsHolder,
  unit: WeightUnit,
) {
  const targets = sets.filter(({ type }) => type !== 'WARM_UP').map(routineTargets)
  const rest = boundsOf(targets.map(({ timer }) => timer))
  const reps = boundsOf(targets.map(({ reps }) => reps))
  const weight = boundsOf(targets.map(({ weight }) => weight))
  // Equal bounds collapse in `distinct`: 90,000 twice gives "1:30", while 0 and 60,000 give "0:00
  // - 1:00".
  return {
    rest: rest && distinct(rest).map(displayDurationSeconds).join(' - '),
    reps: reps && unitsFormatter.formatRangeRepsOrTime(...reps, exercise),
    weight: weight && unitsFormatter.formatRangeWeight(...weight, unit),
  }
}

function boundsOf(values: NumberOrText[]): [min: number, max: number] | undefined {
  const numbers = values.map(readNumber)
  // One non-zero number is enough for a range, and a missing value then counts as 0 in it. An
  // empty list gives undefined too, before `Math.min` could give Infinity.
  return numbers.some(Boolean) ? [Math.min(...numbers), Math.max(...numbers)] : undefined
}
