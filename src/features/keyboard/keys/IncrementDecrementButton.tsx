/*
 * Draws a minus and a plus key that send 'decrement' and 'increment' through the same onPress.
 * They come without a wrapper, so each is a flex child of the parent, which has to be a row for
 * them to stand side by side.
 */
import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import type { PressKey } from '../types'
import { ButtonBase } from './ButtonBase'

/** Two keys in the place of one. */
export const IncrementDecrementButton = memo(function IncrementDecrementButton({
  onPress,
}: {
  onPress: PressKey
}) {
  const { t } = useLocalize()
  return (
    <>
      <ButtonBase
        variant="secondary"
        label={t('workout.keyboard.decrease')}
        icon={{ name: 'remove' }}
        style={styles.minus}
        onPress={() => onPress({ key: 'decrement' })}
        testID="workout-keyboard-decrement"
      />
      <ButtonBase
        variant="secondary"
        label={t('workout.keyboard.increase')}
        icon={{ name: 'add' }}
        style={styles.plus}
        onPress={() => onPress({ key: 'increment' })}
        testID="workout-keyboard-increment"
      />
    </>
  )
})

/**
 * The inner margins replace KEY_MARGIN on that side, so the faces are 1 apart instead of 6.
 */
const styles = StyleSheet.create({
  minus: { marginRight: 0.5, borderTopRightRadius: 0, borderBottomRightRadius: 0 },
  plus: { marginLeft: 0.5, borderTopLeftRadius: 0, borderBottomLeftRadius: 0 },
})
