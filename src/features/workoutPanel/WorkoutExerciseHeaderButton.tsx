/*
 * Draws one column title as a button in a cell of fixed height, wrapped in a tooltip when there is
 * something to explain. A tap closes the keyboard and gives haptic feedback before the caller's
 * handler runs. The column styles go to whichever element is outermost, so the cell is laid out
 * alike with and without the tooltip.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { keyboardCommands } from '#/features/keyboard/bus'
import { ColumnTitleText } from '#/features/sets/SetTemplateTitles'
import { HapticFeedback } from '#/services/haptics'
import { Icon, useTheme } from '#/ui'
import { OpacityTouchable } from '#/ui/buttons/OpacityTouchable'
import { PASSED_BY_TAB } from '#/ui/buttons/passedByTab'
import { Tooltip } from '#/ui/components/tooltip/Tooltip'
import { inCellOrder } from './inCellOrder'

interface Props {
  /**
   * A string and not any node, because it also serves as the default label and goes through
   * inCellOrder.
   */
  children: string
  /** For screen readers, where the title is cut short. */
  label?: string
  /** The column. */
  styles: StyleProp<ViewStyle>
  onPress: () => void
  /**
   * Its description doubles as the accessibility hint; without a popover there is neither tooltip
   * nor hint.
   */
  popover?: { title: string; description: string }
  hideChevron?: boolean
  /** The menu of the exercise changes the column, too. */
  isInMenu?: boolean
  testID?: string
}

const HEIGHT = 28
/**
 * Asks for 8 points of touch area above the button and 4 below, 28 + 8 + 4 = 40 in all, without
 * moving the layout.
 */
const HIT_SLOP = { top: 8, bottom: 4 }

/** The title of a column. A tap changes the column, a long press explains it. */
export function WorkoutExerciseHeaderButton(props: Props) {
  const { children, label = children, onPress, popover, hideChevron, isInMenu, testID } = props
  const { colors } = useTheme()
  // The shared style comes last, so its height and direction win over those passed in.
  const column = [props.styles, styles.column]

  function press() {
    keyboardCommands.dismiss()
    HapticFeedback.TriggerIos('impactLight')
    onPress()
  }

  const button = (
    <OpacityTouchable
      testID={testID}
      aria-label={label}
      accessibilityHint={popover?.description}
      {...(isInMenu && PASSED_BY_TAB)}
      hitSlop={HIT_SLOP}
      yieldsToGestures
      onPress={press}
      style={styles.button}
    >
      <ColumnTitleText style={styles.title}>{inCellOrder(children)}</ColumnTitleText>
      {!hideChevron && <Icon name="chevron-down" size={11} color={colors.Inactive} />}
    </OpacityTouchable>
  )
  if (!popover) return <View style={column}>{button}</View>
  return (
    <Tooltip actionType="longPress" showOverlay popover={popover} rootStyles={column}>
      {button}
    </Tooltip>
  )
}

const styles = StyleSheet.create({
  column: { height: HEIGHT, flexDirection: 'column', alignItems: 'stretch' },
  button: {
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    // The first set covers what lies below.
    outlineOffset: -2,
  },
  title: { flexShrink: 1, lineHeight: 16 },
})
