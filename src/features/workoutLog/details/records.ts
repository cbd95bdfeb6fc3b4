import type { WorkoutDto, WorkoutExerciseDto, WorkoutSetDto } from '#/api'
import { i18n } from '#/localization/i18n'
import { getUnitsWithoutWeightUnit } from '#/workout/arithmetic/exerciseUnits'
import { getUnitValues } from '#/workout/arithmetic/unitTexts'

const isRecord = (set: WorkoutSetDto) =>
  set.isRepMaxBest || set.isVolumeBest || set.isWeightBest || set.isRepsBest

/** The backend finds the records: a workout that has not been there yet has none. */
export const rowsWithRecords = ({ workoutExercises }: WorkoutDto) =>
  workoutExercises.filter(({ sets }) => sets.some(isRecord))

/** Of a row with a record: "80 kg x 8", or "26 reps" where nothing was added to the body. */
export function describeBestSet({ sets, units }: WorkoutExerciseDto): string {
  const best = sets.find((set) => set.isRepMaxBest) ?? sets.find(isRecord)
  if (!best) return ''
  const shown = best.weight ? units : getUnitsWithoutWeightUnit(units)
  if (shown.length > 1 || shown[0] !== 'REPS') return getUnitValues(shown, best, true)
  return i18n.t('intl.counted.reps', { count: best.reps ?? 0 })
}
