/*
 * Draws a list as a turning wheel on top of useWheel, which supplies the column's offset scrollY,
 * the row to light, the chosen index, the gesture and turnBy. Touches go through the gesture,
 * while the mouse wheel, keys and screen reader steps go through turnBy. The animated styles
 * follow scrollY and row on their own, and the memoized rows are reused when React renders with
 * the same inputs.
 */
import { type ReactNode, useMemo } from 'react'
import {
  type KeyDownEvent,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'
import { GestureDetector } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle } from 'react-native-reanimated'
import { isWeb } from '#/platform/flags'
import { Text, useTheme } from '#/ui'
import { CLIPPED } from '#/ui/components/clipped'
import { readerSteps } from '#/ui/components/gestures/readerSteps'
import { wheelKeys } from '#/ui/components/pickers/wheelKeys'
import type { WheelItem } from './geometry'
import { useMouseWheel } from './useMouseWheel'
import { useWheel, type WheelOptions } from './useWheel'

/**
 * The two sizes are taken out of the wheel's options and added back as optional, since MagicPicker
 * fills in defaults before it calls useWheel.
 */
export interface MagicPickerProps<Item extends WheelItem>
  extends Omit<WheelOptions<Item>, 'itemHeight' | 'height'> {
  /** What a screen reader calls the wheel. */
  label: string
  displayValue?: (item: Item) => string
  itemHeight?: number
  height?: number
  /** "mask" lights what lies in the middle band, "color" the whole row that is nearest to it. */
  animationVariant?: 'mask' | 'color'
  /** Of the rows that are not lit. */
  overlayColor?: string
  hideDividers?: boolean
  /** Stands beside the chosen row. */
  AccessoryComponent?: ReactNode
  accessoryStyle?: StyleProp<ViewStyle>
  itemStyle?: StyleProp<ViewStyle>
  fontStyle?: StyleProp<TextStyle>
  style?: StyleProp<ViewStyle>
}

/**
 * Sets of props to spread into a picker. At 300 with rows of 60, 'large' has room for five rows;
 * at 180 with rows of 90, 'huge' shows one whole row and half of each neighbour.
 */
export const magicPickerStyle = {
  large: { itemHeight: 60, height: 300, fontStyle: { fontSize: 50, textAlign: 'center' } },
  huge: {
    animationVariant: 'color',
    hideDividers: true,
    itemHeight: 90,
    height: 180,
    fontStyle: { fontSize: 75, writingDirection: 'ltr' },
  },
} as const

/**
 * A wheel to drag, fling or tap. Its rows are drawn twice, dim and lit, and a window shows a part of
 * the lit ones: turning it moves three views and redraws none.
 */
export function MagicPicker<Item extends WheelItem>(props: MagicPickerProps<Item>) {
  const { colors } = useTheme()
  const { label, items, displayValue = String, itemHeight = 55, height = 600 } = props
  const { animationVariant = 'mask', overlayColor = colors.Gray(2), itemStyle, fontStyle } = props
  const { hideDividers, AccessoryComponent, accessoryStyle, style } = props
  // The sizes come after the spread, so that the defaults replace sizes that were left undefined.
  const { scrollY, row, chosen, gesture, turnBy } = useWheel({ ...props, itemHeight, height })
  const surface = useMouseWheel(turnBy)
  // The place of the middle row: a height of 300 with rows of 60 gives a top of 120. The same
  // number pads the column, so row 0 lies in the band when scrollY is 0.
  const band = { top: (height - itemHeight) / 2, height: itemHeight }

  // The two columns may differ in colour only, or the lit text would not cover the dim text. Items
  // serve as keys and must be unique. A displayValue, itemStyle or fontStyle that is created anew
  // on each render defeats the memo and rebuilds both columns.
  const [dimRows, litRows] = useMemo(
    () =>
      [overlayColor, colors.Font].map((color) =>
        items.map((item) => (
          <View key={item} style={[styles.item, { height: itemHeight }, itemStyle]}>
            <Text
              variant="title0"
              tabular
              numberOfLines={1}
              allowFontScaling={false}
              style={[fontStyle, { color }]}
            >
              {displayValue(item)}
            </Text>
          </View>
        )),
      ),
    [items, displayValue, itemHeight, itemStyle, fontStyle, overlayColor, colors.Font],
  )

  const isMask = animationVariant === 'mask'
  const dimColumn = useAnimatedStyle(() => ({ transform: [{ translateY: scrollY.get() }] }))
  // With 'mask' the window stays in the band and the column turns behind it. With 'color' the
  // window travels with its row and the column inside is moved back: for rows of 90, row 2 and
  // scrollY -170, the window is at 10 and the column at -180 within it, together -170, exactly
  // over the dim column.
  const litWindow = useAnimatedStyle(() => ({
    transform: [{ translateY: isMask ? 0 : scrollY.get() + row.get() * itemHeight }],
  }))
  const litColumn = useAnimatedStyle(() => ({
    transform: [{ translateY: isMask ? scrollY.get() : -row.get() * itemHeight }],
  }))

  function pressKey(event: KeyDownEvent) {
    const rows = wheelKeys[event.nativeEvent.key]
    if (rows === undefined) return
    event.preventDefault()
    turnBy(rows)
  }

  // Undefined when the list is empty or has become shorter than the chosen index, in which case no
  // value text is given.
  const item = items[chosen]
  const lineColor = colors.isDark ? colors.Border : colors.Gray(3)
  // Both columns are hidden from screen readers, which would otherwise meet each row twice. The
  // empty surface on top takes the gestures, focus and keys, and speaks for the wheel.
  return (
    <View style={[{ height }, style]}>
      <View aria-hidden style={[{ height, paddingTop: band.top }, CLIPPED]}>
        <Animated.View style={dimColumn}>{dimRows}</Animated.View>
        <Animated.View style={[styles.band, band, CLIPPED, litWindow]}>
          <Animated.View style={litColumn}>{litRows}</Animated.View>
        </Animated.View>
        {!hideDividers && (
          <View style={[styles.band, band, styles.lines, { borderColor: lineColor }]} />
        )}
      </View>
      <GestureDetector gesture={gesture}>
        <View
          ref={surface}
          accessible
          collapsable={false}
          tabIndex={0}
          role={isWeb ? 'spinbutton' : 'slider'}
          aria-label={label}
          aria-valuenow={chosen}
          aria-valuetext={item === undefined ? undefined : displayValue(item)}
          {...readerSteps(turnBy)}
          onKeyDown={pressKey}
          style={styles.surface}
        />
      </GestureDetector>
      {AccessoryComponent && (
        <View style={[styles.accessory, accessoryStyle]}>{AccessoryComponent}</View>
      )}
    </View>
  )
}

/**
 * With box-none the accessory's container lets touches through to the wheel, while a button inside
 * it can still be pressed.
 */
const styles = StyleSheet.create({
  item: { justifyContent: 'center' },
  band: { position: 'absolute', start: 0, end: 0 },
  lines: { borderTopWidth: StyleSheet.hairlineWidth, borderBottomWidth: StyleSheet.hairlineWidth },
  surface: { position: 'absolute', inset: 0, outlineOffset: -2 },
  accessory: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    end: 0,
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
})
