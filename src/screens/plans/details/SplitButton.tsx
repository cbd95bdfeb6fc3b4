/*
 * Draws a button that can end in a second, narrow arrow button, both in one row with a thin gap
 * and square corners where they meet. Without `onRightPress` just the main button is drawn, with
 * its own corners.
 */
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import { Button, type ButtonProps, icons } from '#/ui'

type Props = ButtonProps & {
  /** With it the button ends in an arrow, for other ways to do the same. */
  onRightPress?: () => void
}

export function SplitButton({ onRightPress, style, ...main }: Props) {
  const { t } = useLocalize()
  // The default is needed here because `styles[size]` sets the row's minimum height and the arrow
  // takes the same size: with no size given, the row is at least 46 high.
  const { size = 'large', color, variant } = main
  return (
    <View style={[styles.row, styles[size], style]}>
      <Button {...main} style={[styles.main, onRightPress && styles.joinedAtEnd]} />
      {onRightPress && (
        <Button
          {...{ size, color, variant }}
          aria-label={t('common.more_options')}
          leftIcon={{ ...icons.arrowDown, size: 20 }}
          style={styles.arrow}
          onPress={onRightPress}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 1 },
  small: { minHeight: 30 },
  medium: { minHeight: 40 },
  large: { minHeight: 46 },
  main: { flex: 1 },
  joinedAtEnd: { borderTopEndRadius: 0, borderBottomEndRadius: 0 },
  arrow: { minWidth: 52, borderTopStartRadius: 0, borderBottomStartRadius: 0 },
})
