/*
 * Estimates a one-rep max from a typed set and lists its percentages. Both inputs are kept as text
 * and handed to `percentagesOf` on each render, so the list follows every keystroke without a
 * button to calculate. The formula comes from storage and is shared by the heading row, the
 * checkboxes and the calculation. With empty or unusable input the rows stay in place and show 0.
 */
import { useState } from 'react'
import { DecimalRow } from '#/features/body/DecimalRow'
import { useLocalize } from '#/localization/LocalizationContext'
import { useStoredText } from '#/services/storage/useStored'
import { icons, ScreenScrollView, useTheme } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { formulas } from '#/workout/arithmetic/formulas'
import { useUnits } from '#/workout/arithmetic/useUnits'
import { FORMULA_KEYS, percentagesOf } from './percentages'

export default function OneRepMaxCalcScreen() {
  const { t } = useLocalize()
  const { colors } = useTheme()
  const { units } = useUnits()
  // Text rather than a number, so that an empty field or a half-typed decimal can be shown as it
  // stands.
  const [reps, setReps] = useState('')
  const [weight, setWeight] = useState('')
  // Only the formula row toggles this; choosing a formula leaves the list open.
  const [isChoosing, setChoosing] = useState(false)
  const [stored, choose] = useStoredText('one_rep_max_formula')
  // Stored text counts only if it names a known formula. Nothing stored, or a key that no longer
  // exists, falls back to 'average', so the lookups in `formulas` cannot miss.
  const formula = FORMULA_KEYS.find((key) => key === stored) ?? 'average'
  // Spread first into both inputs, so a prop written after it would take precedence.
  const field = { placeholder: t('common.enter_amount'), maxLength: 6 }

  return (
    <ScreenScrollView>
      <Row.Group title={t('one_rep_max.estimate_1rm_from_set')}>
        <Row.Input
          {...field}
          inputMode="numeric"
          title={t('exercise.repetitions')}
          value={reps}
          onChangeText={setReps}
        />
        <DecimalRow
          {...field}
          title={t('exercise.weight')}
          value={weight}
          onChangeText={(text) => setWeight(text.replace(',', '.'))}
        />
        <Row.Button
          title={t('one_rep_max.formula')}
          value={formulas[formula].name}
          icon={{ ...icons.math, color: colors.Tertiary }}
          navigationArrowPosition={isChoosing ? 'bottom' : 'right'}
          onPress={() => setChoosing(!isChoosing)}
        />
        {isChoosing &&
          FORMULA_KEYS.map((key) => (
            <Row.Checkbox
              key={key}
              title={formulas[key].name}
              checked={key === formula}
              onPress={() => choose(key)}
            />
          ))}
      </Row.Group>
      <Row.Group footerTitle={t('one_rep_max.disclaimer')}>
        {percentagesOf({ weight, reps }, formula).map((share) => (
          <Row.Button
            key={share.percent}
            testID={`percent-${share.percent}`}
            title={`${share.percent}%`}
            value={`${share.weight} ${units}`}
            titleStyles={{ color: colors.Inactive }}
            valueStyles={{ color: colors.Font }}
          />
        ))}
      </Row.Group>
    </ScreenScrollView>
  )
}
