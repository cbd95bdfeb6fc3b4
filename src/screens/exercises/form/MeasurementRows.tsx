/*
 * Renders the measurement part of the exercise form. It keeps no state of its own: it reads the
 * form, writes through `setState` and opens the choosers. The chosen measure is looked up in the
 * constants, and that entry decides which of the rows beneath appear.
 */
import { useLocalize } from '#/localization/LocalizationContext'
import { Consts } from '#/services/constants'
import { Row } from '#/ui/components/rows/Row'
import { type ExerciseFormState, withBodyweight } from './formState'
import type { Choosers, SetForm } from './useChoosers'

interface Props {
  state: ExerciseFormState
  setState: SetForm
  choose: Choosers
  /**
   * Locks the unit row alone, whereas `state.isLocked` disables the whole group below it.
   */
  isUnitLocked: boolean
}

/** The unit of measure, and what depends on it. */
export function MeasurementRows({ state, setState, choose, isUnitLocked }: Props) {
  // An absent percentage means that body weight is not involved: the switch is off and the slider
  // hidden. The slider starts at 10, so dragging it cannot turn the switch off. It displays a
  // multiplier, so 50 reads "0.50" and 100 reads "1.0".
  const { measure, weightType, weightInvolvementPercent: percent } = state
  const { t } = useLocalize()
  // Stays undefined until a measure is chosen, which hides the bodyweight rows and the weight
  // type; the double volume switch remains.
  const unit = measure && Consts.unitOfMeasure[measure]
  const offersBodyweight = unit?.canSetBodyweightInvolvement
  // Stands in for a missing unit or weight type. The weight type row needs more than one option to
  // appear, because `withMeasure` fills in a sole option itself.
  const unchosen = t('exercise.filter.select')
  return (
    <>
      <Row.Group>
        <Row.Button
          title={t('exercise_form.unit_of_measure')}
          value={measure ? t(`exercise_form.measure_unit.${measure}.short_description`) : unchosen}
          disabled={isUnitLocked}
          onPress={choose.measure}
        />
      </Row.Group>
      <Row.Group disabled={state.isLocked}>
        {offersBodyweight && (
          <Row.Switch
            title={t('exercise_form.bodyweight_involved')}
            label={t('exercise_form.bodyweight_involved_footer')}
            value={Boolean(percent)}
            onChange={(isOn) => setState((form) => withBodyweight(form, isOn))}
          />
        )}
        {offersBodyweight && percent ? (
          <Row.Slider
            title={t('bodyweight.bodyweight_multiplier')}
            minimumValue={10}
            maximumValue={100}
            step={5}
            value={percent}
            formatValue={(value) => (Math.trunc(value) / 100).toPrecision(2)}
            onValueChange={(weightInvolvementPercent) =>
              setState((form) => ({ ...form, weightInvolvementPercent }))
            }
          />
        ) : null}
        {unit && unit.weightTypes.length > 1 && (
          <Row.Button
            title={t('exercise.weight_type')}
            value={weightType ? t(`enums.weight_type.${weightType}`) : unchosen}
            onPress={choose.weightType}
          />
        )}
        <Row.Switch
          title={t('exercise_form.double_volume')}
          label={t('exercise_form.double_volume_footer')}
          value={state.doubledVolume}
          onChange={(doubledVolume) => setState((form) => ({ ...form, doubledVolume }))}
        />
      </Row.Group>
    </>
  )
}
