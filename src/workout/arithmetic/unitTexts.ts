/*
 * Writes headers and set values in the order of an exercise's units, which only the description of
 * sets reverses. Weights appear in the unit of the user store. It is read at each call without
 * subscribing, so a component that shows these texts does not render again just because the unit
 * changes.
 */
import type { SetUnit, WeightType, WorkoutExerciseDto } from '#/api'
import { useUserStore } from '#/auth/userStore'
import { i18n } from '#/localization/i18n'
import { distinct } from '#/utils/lists'
import { getUnitsWithoutWeightUnit, type UnitsHolder } from './exerciseUnits'
import type { NumberOrText } from './numbers'
import type { SetValues } from './repMax'
import { millisToMMSS } from './timeMask'
import { units } from './units'

type HeaderHolder = UnitsHolder & { weightType?: WeightType }

const weightUnit = () => useUserStore.getState().user.weightUnit

/**
 * Functions, so that the language and the weight unit are looked up when a header is written and
 * not when the module loads.
 */
const headers: Record<SetUnit, () => string> = {
  WEIGHT: weightUnit,
  BAND: () => i18n.t('workout.exercise_header.band'),
  REPS: () => i18n.t('exercise.reps'),
  TIME: () => i18n.t('workout.time'),
}

function getUnitHeaderText(unit: SetUnit): string {
  return headers[unit]().toUpperCase()
}

/** "KG x REPS"; assistance takes weight away, so it reads "-KG". */
export function getUnitsHeaderText({ units, weightType }: HeaderHolder): string {
  const texts = units.map((unit) => {
    const isAssistance = unit === 'WEIGHT' && weightType === 'ASSISTED_WEIGHT'
    return `${isAssistance ? '-' : ''}${getUnitHeaderText(unit)}`
  })
  // Equal headers are joined by a dash: TIME twice reads "TIME - TIME".
  return texts.join(distinct(texts).length > 1 ? ' x ' : ' - ')
}

export function getUnitsHeaderWithoutWeight({ units, weightType }: HeaderHolder): string {
  return getUnitsHeaderText({ units: getUnitsWithoutWeightUnit(units), weightType })
}

/** One value of a set; nothing for a time that is not given. */
export function getUnitValue(
  unit: SetUnit,
  { reps, weight }: SetValues,
  withUnit = true,
): NumberOrText {
  if (unit === 'REPS') return reps
  // A time is kept in reps, as milliseconds; zero counts as not given.
  if (unit === 'TIME') return reps ? millisToMMSS(reps) : undefined
  return units.printUnits(weightUnit(), weight, withUnit)
}

/** "80 x 10" */
export function getUnitValues(
  setUnits: readonly SetUnit[] | undefined,
  set: SetValues,
  withUnit = false,
): string {
  return (setUnits ?? []).map((unit) => getUnitValue(unit, set, withUnit)).join(' x ')
}

/** As lifters say it, repetitions first: "8x80, 6x85". */
export function describeSets({ sets, units }: Pick<WorkoutExerciseDto, 'sets' | 'units'>): string {
  // Copied first, since reverse() would turn round the exercise's own units.
  const order = [...units].reverse()
  return sets.map((set) => order.map((unit) => getUnitValue(unit, set, false)).join('x')).join(', ')
}
