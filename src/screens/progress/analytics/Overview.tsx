/*
 * Renders one card per body part that compares its training volume of two months. useLastMonths
 * supplies the workouts of both months and the `compare` function. The numbers are worked out
 * here, already in the user's unit, and `compare` turns them into the message and bars of the
 * card.
 */
import { memo } from 'react'
import { BodyPart, type WorkoutDto } from '#/api'
import { ComparisonCard, FLAME } from '#/features/charts/overview/ComparisonCard'
import { useCalculatorOf } from '#/features/charts/useCalculatorOf'
import { useLocalize } from '#/localization/LocalizationContext'
import { sum } from '#/utils/lists'
import { roundTo } from '#/workout/arithmetic/numbers'
import { useUnits } from '#/workout/arithmetic/useUnits'
import { useLastMonths } from './useLastMonths'
import { rowsOfBodyPart } from './volumes'

/** Each body part's volume of last month against the month before. */
export const Overview = memo(function Overview() {
  const { t } = useLocalize()
  const { getCurrentUnit } = useUnits()
  const calculator = useCalculatorOf()
  const { months, compare } = useLastMonths()

  function compareMonths(bodyPart: BodyPart) {
    const rowsOf = (workouts: WorkoutDto[]) =>
      workouts.flatMap((workout) => rowsOfBodyPart(workout, bodyPart, calculator))
    const rows = rowsOf(months.current)
    // No rows at all gives undefined, which `compare` reports as missing data. Rows that add up to
    // 0 stay a real 0 and are compared.
    const current = rows.length > 0 ? volumeOf(rows) : undefined
    return compare(current, volumeOf(rowsOf(months.prev)))
  }

  function volumeOf(rows: WorkoutDto['workoutExercises']) {
    // Each set is converted and rounded before adding, and the sum is rounded again because adding
    // decimals can leave a tail: 0.1 + 0.2 gives 0.30000000000000004, which becomes 0.3.
    const volumes = rows.flatMap(({ sets, exerciseId }) =>
      sets.map((set) => getCurrentUnit(calculator.calcSetVolume(set, exerciseId), 2)),
    )
    return roundTo(sum(volumes), 2)
  }

  return Object.values(BodyPart).map((bodyPart, index) => (
    <ComparisonCard
      key={bodyPart}
      header={index === 0 ? t('analytics.overview.title') : undefined}
      title={t(`enums.body_part.${bodyPart}`)}
      icon={FLAME}
      background="secondary"
      {...compareMonths(bodyPart)}
    />
  ))
})
