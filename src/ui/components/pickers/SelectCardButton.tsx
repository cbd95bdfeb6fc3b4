/*
 * Draws an answer as a card: a line with icon, title and value, and a subtitle below. It holds no
 * state: a press is passed on through `onPress`, and the owner answers with a new `selected`.
 * Screen readers meet a checkbox with one label for the whole card.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { systemKeyboard } from '#/platform/systemKeyboard'
import { HapticFeedback } from '#/services/haptics'
import { OpacityTouchable } from '../../buttons/OpacityTouchable'
import { Radius } from '../../layout/radius'
import { Text } from '../../text/Text'
import { createStyleSheet, useStyles } from '../../theme/styleSheets'

interface Props {
  title: string
  onPress: () => void
  selected?: boolean
  subtitle?: string
  /** A short text before the title, such as an emoji. */
  icon?: string
  /** Stands at the end: a rank, say. */
  value?: string | number
  style?: StyleProp<ViewStyle>
}

/** An answer on a screen that asks one question. */
export function SelectCardButton(props: Props) {
  // An empty subtitle or a `value` of 0 counts as none, on the card and in its label. The title
  // "Tea" with the value 2 is read as "Tea, 2"; the icon is left out.
  const { title, onPress, selected = false, subtitle, icon, value, style } = props
  const styles = useStyles(themed)

  function press() {
    HapticFeedback.TriggerIos('impactLight')
    // Before `onPress`, so that the keyboard is told to go even if the answer leads to another
    // screen.
    systemKeyboard.dismiss()
    onPress()
  }

  return (
    <OpacityTouchable
      role="checkbox"
      aria-checked={selected}
      aria-label={[title, value, subtitle].filter(Boolean).join(', ')}
      onPress={press}
      style={[styles.card, selected && styles.selected, style]}
    >
      <View style={styles.line}>
        {icon ? <Text size={18}>{icon}</Text> : null}
        <Text size={18} weight="500" style={styles.title}>
          {title}
        </Text>
        {value ? (
          <Text size={18} weight="600" tabular>
            {value}
          </Text>
        ) : null}
      </View>
      {subtitle ? (
        <Text variant="subhead" color="inactive">
          {subtitle}
        </Text>
      ) : null}
    </OpacityTouchable>
  )
}

/**
 * The border is there in the color of the card even when it is not selected. Selecting only
 * recolors it, and nothing shifts by its 2 points.
 */
const themed = createStyleSheet((colors) => ({
  card: {
    gap: 4,
    marginTop: 10,
    paddingVertical: 12,
    paddingHorizontal: 15,
    borderRadius: Radius.Large,
    borderWidth: 2,
    borderColor: colors.Gray(6),
    backgroundColor: colors.Gray(6),
  },
  selected: { borderColor: colors.Primary },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { flex: 1, minWidth: 0 },
}))
