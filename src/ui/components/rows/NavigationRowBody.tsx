/*
 * Builds the inside of a navigation row in two layers. The outer one is a touchable if there is an
 * `onPress`, and otherwise a plain element. The inner one lays out icon, title, label, value and
 * arrow, and settles their colours from the row's state and from the `ink` that the touchable
 * passes down.
 */
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import { isIOS } from '#/platform/flags'
import { RowElement } from '../../contexts/rowActions'
import { NavigationArrowIcon } from '../../icons/NavigationArrowIcon'
import { Text } from '../../text/Text'
import { useTheme } from '../../theme/ThemeContext'
import { isIconProps, type RowIcon } from './NavIcon'
import { RowContent } from './RowContent'
import { RowTouchable } from './RowTouchable'
import { type RowGroupProps, type RowPlace, variantColor } from './rowPlace'

export interface NavigationRowProps extends RowGroupProps {
  title?: string
  /** Without it the row only shows its value. */
  onPress?: () => void
  icon?: RowIcon
  /** Stands at the end. */
  value?: string | number
  /** Not iOS, where a value has one line. Left out, it takes as many as it needs. */
  valueLines?: number
  /** A second line. */
  label?: string
  labelNumberOfLines?: number
  /** The title takes the colour of the variant, as the icon always does. */
  isPreferred?: boolean
  /**
   * A row without `onPress` has no arrow, whatever this says.
   */
  hideArrow?: boolean
  /** "bottom" for a row that unfolds what is under it. */
  navigationArrowPosition?: 'right' | 'bottom'
  titleStyles?: StyleProp<TextStyle>
  valueStyles?: StyleProp<TextStyle>
  style?: StyleProp<ViewStyle>
  testID?: string
}

/**
 * The caller has already split the props with `useRowProps`, so the keys of the place come only
 * inside `place`.
 */
interface Props extends Omit<NavigationRowProps, keyof RowPlace> {
  place: RowPlace
  isSwipeable?: boolean
}

/** A navigation row without its frame. */
export function NavigationRowBody(props: Props) {
  const { place, onPress, disabled, style, testID, isSwipeable } = props
  // `hideArrow` stands after the spread and so overrules the one in the props.
  if (!onPress) {
    return (
      <RowElement testID={testID} style={style}>
        <Content {...props} hideArrow />
      </RowElement>
    )
  }
  // The handler is wrapped so that it gets no arguments from the touchable.
  return (
    <RowTouchable
      {...{ place, disabled, style, testID }}
      androidComponentType={isSwipeable ? 'gesture' : undefined}
      onPress={() => onPress()}
    >
      {({ ink }) => <Content {...props} ink={ink} />}
    </RowTouchable>
  )
}

function Content(props: Props & { ink?: string }) {
  const { icon, title, label, labelNumberOfLines, value, variant, disabled, ink } = props
  const { colors } = useTheme()
  const accent = variantColor(colors, variant)
  // Overrides the colours of icon, title and value, and `ink` goes before the inactive colour. The
  // label follows `ink` alone.
  const forced = ink ?? (disabled ? colors.Inactive : undefined)
  // A danger row colours its title even when it is not preferred. If such a row is disabled,
  // `forced` still wins and the title turns inactive.
  const titleColor = props.isPreferred || variant === 'danger' ? accent : undefined
  // The value is compared with undefined and the empty string, so that 0 is shown. A bare `value
  // &&` would leave the 0 outside a `Text`, which React Native does not allow.
  return (
    <RowContent
      {...{ icon, title, label, labelNumberOfLines }}
      iconColor={forced ?? (isIconProps(icon) ? icon.color : undefined) ?? accent}
      titleStyle={[{ color: forced ?? titleColor ?? colors.Font }, props.titleStyles]}
      labelColor={ink}
    >
      {value !== undefined && value !== '' && (
        <Text
          variant="callout"
          color="primary"
          tabular
          numberOfLines={isIOS ? 1 : props.valueLines}
          style={[styles.value, props.valueStyles, forced !== undefined && { color: forced }]}
        >
          {value}
        </Text>
      )}
      {!props.hideArrow && (
        <NavigationArrowIcon
          navigationArrowPosition={props.navigationArrowPosition}
          isNewDesign={props.place.isNewDesign}
          pressed={ink !== undefined}
          style={styles.arrow}
        />
      )}
    </RowContent>
  )
}

/**
 * A long value stops at 55% of the width and leaves the rest to the title. The negative margin
 * moves the arrow 4 closer to the end edge.
 */
const styles = StyleSheet.create({
  value: { maxWidth: '55%', paddingVertical: 8, textAlign: 'end' },
  arrow: { marginStart: 4, marginEnd: -4 },
})
