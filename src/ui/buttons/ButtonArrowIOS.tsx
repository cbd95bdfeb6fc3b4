/*
 * Lines up an optional value, in the primary colour unless given another, with an optional
 * chevron.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import { Icon } from '../icons/Icon'
import { Text } from '../text/Text'
import { useTheme } from '../theme/ThemeContext'

interface Props {
  /**
   * Only undefined leaves the value out; a 0 is shown.
   */
  value?: string | number
  color?: string
  valueStyles?: StyleProp<TextStyle>
  /**
   * Puts a margin of 20 in place of the arrow, so that the value stays roughly in line with those
   * of rows that have one.
   */
  arrowDisabled?: boolean
  /**
   * Takes the thin chevron of Entypo instead of the default set's. The value's text doesn't
   * change.
   */
  bold?: boolean
  size?: number
  /** Of the arrow. */
  style?: StyleProp<TextStyle>
}

/** The value and the arrow at the end of a row, which itself takes the press. */
export function ButtonArrowIOS(props: Props) {
  const { value, color, valueStyles, arrowDisabled, bold, size = 22, style } = props
  const { colors } = useTheme()
  const arrow = { size, color: colors.Gray(2), style }
  return (
    <View style={[styles.row, arrowDisabled && styles.withoutArrow]}>
      {value !== undefined && (
        <Text size={16} style={[styles.value, { color: color ?? colors.Primary }, valueStyles]}>
          {value}
        </Text>
      )}
      {!arrowDisabled &&
        (bold ? (
          <Icon type="Entypo" name="chevron-thin-right" {...arrow} />
        ) : (
          <Icon name="chevron-forward" {...arrow} />
        ))}
    </View>
  )
}

/**
 * The row may shrink, so a long value gives way to what stands before it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'flex-end', alignItems: 'center', flexShrink: 1 },
  withoutArrow: { marginEnd: 20 },
  value: { textAlign: 'center' },
})
