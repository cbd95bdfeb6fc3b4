/*
 * Renders three sliders that set the weight added or taken by one press, for barbells, for
 * dumbbells and for machines and other weights. The values live in useIncrementButtonState and
 * change while the thumb moves, whereas tracking waits until it is let go.
 */
import { StyleSheet } from 'react-native'
import { useIncrementButtonState } from '#/features/keyboard/useIncrementButtonState'
import { useLocalize } from '#/localization/LocalizationContext'
import { toList } from '#/localization/sentence'
import { trackSettingChange } from '#/state/preferences/workoutFlags'
import { Row } from '#/ui/components/rows/Row'
import { useUnits } from '#/workout/arithmetic/useUnits'

/**
 * The smallest increment and also the distance between two stops, in the lifter's own unit and not
 * converted.
 */
const STEP = { KG: 0.25, LB: 0.5 }

/** By how much the keyboard's plus and minus change a weight. */
export function IncrementRows() {
  const { t } = useLocalize()
  const { unit, units } = useUnits()
  const increments = useIncrementButtonState()
  const step = STEP[unit]

  // The range is counted in steps, so it suits both units: 20 steps reach 5 kg or 10 lb, 10 steps
  // reach 2.5 kg or 5 lb. It begins at one step, since an increment of 0 would make the buttons do
  // nothing.
  const slider = (steps: number, event: string) => ({
    step,
    minimumValue: step,
    maximumValue: steps * step,
    valueStyle: styles.value,
    formatValue: (value: number) => `${value} ${units}`,
    onSlidingComplete: (value: number) => trackSettingChange(event, String(value)),
  })

  return (
    <Row.Group
      largeTitle={t('workout_settings.increment_weight_button')}
      footerTitle={t('workout_settings.increment_weight_button_footer')}
    >
      <Row.Slider
        {...slider(20, 'barbel_increment')}
        title={t('enums.weight_type.BARBELL')}
        value={increments.barbel}
        onValueChange={increments.setBarbelValue}
      />
      <Row.Slider
        {...slider(10, 'dumbbell_increment')}
        title={t('enums.weight_type.DUMBBELL')}
        value={increments.dumbbell}
        onValueChange={increments.setDumbbellValue}
      />
      <Row.Slider
        {...slider(20, 'machine_and_other_increment')}
        title={toList([t('enums.weight_type.MACHINE'), t('enums.weight_type.WEIGHTED')])}
        value={increments.machineAndOther}
        onValueChange={increments.setMachineAndOtherValue}
      />
    </Row.Group>
  )
}

// Room for the longest, so that the track keeps its length under the finger.
const styles = StyleSheet.create({ value: { minWidth: 60 } })
