/*
 * Lets the user pick how the load of a plan's sets is expressed, and guards the change. A choice
 * goes to the store at once when nothing is lost by it, and after a confirmation when
 * losesIntensity says that the draft would lose intensities. The row shows the value it is given,
 * so an unconfirmed choice leaves it as it was.
 */
import type { ProgramLoadIndicator } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { confirmDestructive } from '#/services/feedback/actionSheet'
import { losesIntensity } from '#/state/plans/draft/detailEdits'
import { Row } from '#/ui/components/rows/Row'
import { useWorkoutProgramContextStore } from '../editorStore'

/**
 * The order here is the order in the sheet. The const assertion keeps the literal types, so each
 * first entry fits ProgramLoadIndicator.
 */
const indicators = [
  ['ONE_RM', 'workout_plans.load_indicator.indicator_hint.ONE_RM'],
  ['RIR', 'tooltip.workout.rir'],
  ['RPE', 'tooltip.workout.rpe'],
] as const

export function LoadIndicatorRow({ value }: { value?: ProgramLoadIndicator | null }) {
  const { t } = useLocalize()
  const { getState } = useWorkoutProgramContextStore()
  const nameOf = (indicator: ProgramLoadIndicator) =>
    t(`workout_plans.load_indicator.indicator.${indicator}`)

  function choose(chosen: ProgramLoadIndicator) {
    const { workoutPlan, setLoadIndicator } = getState()
    // Picking the current indicator again ends here, before any question is asked.
    if (chosen === workoutPlan.loadIndicator) return
    const change = () => setLoadIndicator(chosen)
    if (!losesIntensity(workoutPlan, chosen)) return change()
    confirmDestructive({
      title: t('workout_plans.load_indicator.loss_description', { indicator: nameOf(chosen) }),
      button: t('common.button.continue'),
      onConfirm: change,
    })
  }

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
        onSelect={choose}
      />
    </Row.Group>
  )
}
