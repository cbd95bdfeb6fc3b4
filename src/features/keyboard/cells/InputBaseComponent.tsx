import { type ComponentRef, memo, type Ref, use } from 'react'
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native'
import { isTablet, isWeb } from '#/platform/flags'
import { createStyleSheet, Radius, Text, useStyles } from '#/ui'
import { isByKeyboard } from '#/ui/buttons/isByKeyboard'
import { PASSED_BY_TAB } from '#/ui/buttons/passedByTab'
import { Touchable } from '#/ui/buttons/Touchable'
import { UNLAYERED } from '#/ui/layout/unlayered'
import { setOpacity } from '#/ui/theme/colorMath'
import { EDGE, KEEPS_COLOR } from '#/ui/theme/keepsColor'
import type { KeyboardType } from '../types'
import { Cursor } from './Cursor'
import { SetName, spokenWith } from './setName'
import { useSpoken } from './useSpoken'

export const minWidthInputTypes: Record<KeyboardType, number> = {
  'number-pad-rpe': 33,
  timer: 55,
  numeric: 58,
  'number-pad': 58,
  band: 58,
  'number-timer': 55,
  rpe: 36,
  tempo: 46,
}

type ByFocus<Style> = StyleProp<Style> | ((state: { focused: boolean }) => StyleProp<Style>)

export interface CellLook {
  /** What a screen reader says before the value: "Weight". */
  label: string
  /** What it says after the value, where the label doesn't tell: "kg". */
  unit?: string
  /** The menu of the set changes the value, too. */
  isInMenu?: boolean
  /** Ignores taps, and is passed by on the way up and down. */
  disabled?: boolean
  /** Is passed by on the way forwards and backwards, and looks less like a field. */
  disableTracking?: boolean
  /** For the background of a superset. */
  isSecondary?: boolean
  style?: ByFocus<ViewStyle>
  fontStyle?: ByFocus<TextStyle>
  testID?: string
}

interface Props extends CellLook {
  ref: Ref<ComponentRef<typeof View>>
  value: string
  /** Otherwise `value` is a placeholder. */
  hasValue: boolean
  focused: boolean
  /** The next digit takes the value's place. */
  isSelected: boolean
  isError: boolean
  disableCursor?: boolean
  minWidth: number
  onPress: () => void
  /** A hardware keyboard has brought the system's focus here. */
  onTab: () => void
}

/** Up to the edges of the row. */
const HIT_SLOP = { top: 4, bottom: 4, left: 5, right: 5 }

/** The box of a cell. A key draws all cells of its set again, but most of their boxes stay. */
export const InputBaseComponent = memo(function InputBaseComponent(props: Props) {
  const { ref, value, hasValue, minWidth, onPress, onTab } = props
  const { focused, isSelected, isError, disableCursor } = props
  const { label, unit, disabled, disableTracking, isSecondary, style, fontStyle, testID } = props
  const styles = useStyles(themed)
  // An empty cell shows its unit itself, or nothing.
  const measure = unit && value && value !== unit ? `${value} ${unit}` : value
  const spoken = spokenWith(use(SetName), `${label}: ${measure}`)
  useSpoken(spoken, focused)

  return (
    <Touchable
      ref={ref}
      testID={testID}
      aria-label={spoken}
      {...(isWeb ? { 'aria-current': focused } : { 'aria-selected': focused })}
      {...(props.isInMenu && PASSED_BY_TAB)}
      disabled={disabled}
      hitSlop={HIT_SLOP}
      yieldsToGestures
      onPress={onPress}
      onFocus={(event) => isByKeyboard(event) && onTab()}
      style={[
        styles.box,
        { minWidth },
        !disableTracking && (isSecondary ? styles.restingSecondary : styles.resting),
        typeof style === 'function' ? style({ focused }) : style,
        (focused || isError) && (isSecondary ? styles.markedSecondary : styles.marked),
        focused && styles.focused,
      ]}
    >
      {(focused || isError) && <View style={[styles.frame, !focused && styles.errorFrame]} />}
      <View style={!focused && !isError && UNLAYERED}>
        <Text
          tabular
          variant="callout"
          weight="500"
          numberOfLines={1}
          color={textColor(props)}
          style={[
            styles.text,
            isSelected && styles.selected,
            typeof fontStyle === 'function' ? fontStyle({ focused }) : fontStyle,
          ]}
        >
          {value || ' '}
        </Text>
        {focused && !isSelected && !disableCursor && <Cursor side={hasValue ? 'right' : 'left'} />}
      </View>
    </Touchable>
  )
})

function textColor({ disabled, disableTracking, hasValue, focused }: Props) {
  if (disabled) return 'inactive'
  if (!hasValue) return 'gray1'
  return disableTracking && !focused ? 'inactive' : undefined
}

const themed = createStyleSheet(({ isDark, Gray, Primary, Secondary }) => ({
  box: {
    minHeight: isTablet ? 30 : 26,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.Small,
    borderCurve: 'continuous',
  },
  resting: { ...EDGE, backgroundColor: Gray(isDark ? 5 : 6) },
  restingSecondary: { ...EDGE, backgroundColor: Gray(isDark ? 4 : 5) },
  marked: { backgroundColor: Gray(6) },
  markedSecondary: { backgroundColor: Gray(isDark ? 5 : 6) },
  // The frame marks the focus; a browser would draw a second one.
  focused: { outlineWidth: 0, outlineStyle: 'solid' },
  // A border of the box itself would move the text.
  frame: {
    position: 'absolute',
    inset: 0,
    borderRadius: Radius.Small,
    borderWidth: 2,
    borderColor: Secondary,
  },
  errorFrame: { borderWidth: 1.3, borderStyle: 'dotted', borderColor: Primary },
  text: { textAlign: 'center', writingDirection: 'ltr' },
  selected: { backgroundColor: setOpacity(Secondary, 0.35), ...KEEPS_COLOR },
}))
