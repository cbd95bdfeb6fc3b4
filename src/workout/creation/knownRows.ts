import type { ExerciseDto } from '#/api'
import { i18n } from '#/localization/i18n'
import { Toast } from '#/services/feedback/toast'
import { renumber, type SupersetRow } from '../arithmetic/supersets'
import { useExerciseStore } from '../exercises/exerciseStore'
import { removeExerciseOrSuperset } from '../rows/removeRows'

interface SourceRow extends SupersetRow {
  exerciseId: string
}

type KnownRow<Row> = Row & { exercise: ExerciseDto }

export async function loadExercises(rows: readonly { exerciseId: string }[]) {
  const ids = rows.map(({ exerciseId }) => exerciseId)
  return useExerciseStore.getState().batchGetOrFetchAsync(ids)
}

/** For editors, which would save the record without the missing rows. Tells the user of them. */
export async function loadAllExercises(rows: readonly { exerciseId: string }[]): Promise<boolean> {
  const exercises = await loadExercises(rows)
  const hasAll = rows.every(({ exerciseId }) => exercises[exerciseId])
  if (!hasAll) Toast.error({ text: i18n.t('exercise.not_found') })
  return hasAll
}

/** Copies of the rows, with their exercises. What can't be had is left out, and the user is told. */
export function keepKnownRows<Row extends SourceRow>(
  rows: readonly Row[],
  exercises: Readonly<Record<string, ExerciseDto>>,
): KnownRow<Row>[] {
  const kept = rows.map((row) => ({ ...row, exercise: exercises[row.exerciseId] }))
  renumber(kept)
  for (const row of kept.filter(({ exercise }) => !exercise)) {
    removeExerciseOrSuperset(kept, kept.indexOf(row))
  }
  if (kept.length < rows.length) Toast.warning({ text: i18n.t('exercise.not_found') })
  return kept.filter((row): row is typeof row & KnownRow<Row> => row.exercise !== undefined)
}
