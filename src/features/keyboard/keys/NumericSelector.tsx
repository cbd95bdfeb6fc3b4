/*
 * Draws three rows of digits and a last row with the corner key, zero and backspace. Every press
 * goes out through the one onPress, as the key's name. When keyboardType changes, the corner key
 * follows it while the memoized digits stay as they are, provided that the parent passes the same
 * onPress function again.
 */
import { memo, useMemo } from 'react'
import { useLocalize } from '#/localization/LocalizationContext'
import { icons } from '#/ui'
import type { Digit, KeyboardType, PressKey } from '../types'
import { ButtonBase } from './ButtonBase'
import { KeyRow } from './KeyRow'

interface Props {
  keyboardType: KeyboardType
  onPress: PressKey
}

const ROWS = [
  ['1', '2', '3'],
  ['4', '5', '6'],
  ['7', '8', '9'],
] as const

/** The pad of digits. Only the key in its corner depends on the cell. */
export const NumericSelector = memo(function NumericSelector({ keyboardType, onPress }: Props) {
  const { t } = useLocalize()
  return (
    <>
      {ROWS.map((digits) => (
        <KeyRow key={digits[0]}>
          {digits.map((digit) => (
            <DigitKey key={digit} digit={digit} onPress={onPress} />
          ))}
        </KeyRow>
      ))}
      <KeyRow>
        <CornerKey keyboardType={keyboardType} onPress={onPress} />
        <DigitKey digit="0" onPress={onPress} />
        <ButtonBase
          variant="transparent"
          label={t('workout.keyboard.backspace')}
          icon={icons.backspace}
          onPress={() => onPress({ key: 'Backspace' })}
          testID="workout-keyboard-backspace"
        />
      </KeyRow>
    </>
  )
})

const DigitKey = memo(function DigitKey({ digit, onPress }: { digit: Digit; onPress: PressKey }) {
  const { locale } = useLocalize()
  // The locale changes what is shown and read out; the key that is sent and the testID keep the
  // plain digit.
  const label = useMemo(() => Number(digit).toLocaleString(locale), [digit, locale])
  return (
    <ButtonBase
      label={label}
      onPress={() => onPress({ key: digit })}
      testID={`workout-keyboard-${digit}`}
    />
  )
})

function CornerKey({ keyboardType, onPress }: Props) {
  const { t } = useLocalize()
  // Tempo gets X here, 'numeric' gets the point, and any other type gets the point disabled and
  // unseen.
  if (keyboardType === 'tempo') {
    return (
      <ButtonBase
        variant="secondary"
        label="X"
        onPress={() => onPress({ key: 'X' })}
        testID="workout-keyboard-x"
      />
    )
  }
  // The key that has typed the point stays, or a screen reader would lose its place with it.
  const isOver = keyboardType !== 'numeric'
  // Opacity hides the face but leaves its slot in the row, so zero stays in the middle column. The
  // label is what a screen reader says, while text is what the key shows.
  return (
    <ButtonBase
      variant="transparent"
      label={t('workout.keyboard.decimal_point')}
      text="."
      disabled={isOver}
      style={isOver && { opacity: 0 }}
      onPress={() => onPress({ key: '.' })}
      testID="workout-keyboard-."
    />
  )
}
