import type { ProgramLoadIndicator } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { Row } from '#/ui/components/rows/Row'
import { useWorkoutProgramStore } from '../editorStore'

const indicators = [
  ['ONE_RM', 'workout_plans.load_indicator.indicator_hint.ONE_RM'],
  ['RIR', 'tooltip.workout.rir'],
  ['RPE', 'tooltip.workout.rpe'],
] as const

/** Choosing the plan's indicator again leaves the plan without one. */
export function LoadIndicatorRow({ value }: { value?: ProgramLoadIndicator | null }) {
  const { t } = useLocalize()
  const setLoadIndicator = useWorkoutProgramStore((state) => state.setLoadIndicator)
  const nameOf = (indicator: ProgramLoadIndicator) =>
    t(`workout_plans.load_indicator.indicator.${indicator}`)
  return (
    <Row.Group>
      <Row.SheetPicker
        title={t(
          value ? 'workout_plans.load_indicator.title' : 'workout_plans.select_load_indicator',
        )}
        headerOptions={{ subtitle: t('workout_plans.load_indicator.subtitle') }}
        items={indicators.map(([indicator, hint]) => ({
          value: indicator,
          title: nameOf(indicator),
          label: t(hint),
        }))}
        value={value ?? undefined}
        displayValue={value ? nameOf(value) : undefined}
        onSelect={(chosen: ProgramLoadIndicator) =>
          setLoadIndicator(chosen === value ? undefined : chosen)
        }
      />
    </Row.Group>
  )
}
