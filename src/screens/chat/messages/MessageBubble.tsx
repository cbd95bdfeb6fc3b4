/*
 * Draws the coloured shape around a message and supplies the colours for what stands on it.
 * Whether the neighbours belong to the same group decides the margin and corners at the top and at
 * the bottom separately, and the sender decides which side those corners are on. `inkOf` and
 * `accentOf` are exported so that contents can match the background set here.
 */
import type { PropsWithChildren } from 'react'
import Animated from 'react-native-reanimated'
import { Colors, createStyleSheet, Radius, type ThemePalette, useStyles } from '#/ui'
import { KEEPS_COLOR } from '#/ui/theme/keepsColor'
import type { MessageStyleProps } from './messageStyle'
import { useReshaping } from './useReshaping'

export type BubbleShape = Pick<
  MessageStyleProps,
  'isMe' | 'isGroupedWithPrev' | 'isGroupedWithNext'
>

interface Props extends PropsWithChildren<BubbleShape> {
  isDeleted?: boolean
}

/** Where bubbles join, they move closer and their corners on the sender's side tighten. */
export function MessageBubble(props: Props) {
  const { isMe, isDeleted, isGroupedWithPrev, isGroupedWithNext, children } = props
  const styles = useStyles(themed)
  const reshaping = useReshaping(600)
  // The first bubble of a group has no joined neighbour above but one below: its top is `FREE`
  // with a margin of 6, its bottom `JOINED` with a margin of 1.
  const [top, bottom] = [isGroupedWithPrev ? JOINED : FREE, isGroupedWithNext ? JOINED : FREE]
  // The order of the styles matters: the grey of a deleted message has to come after the sender's
  // colour to replace it.
  return (
    <Animated.View
      style={[
        styles.bubble,
        isMe ? styles.own : styles.received,
        isDeleted && styles.deleted,
        reshaping,
        { marginTop: top.space, marginBottom: bottom.space },
        isMe
          ? { borderTopEndRadius: top.radius, borderBottomEndRadius: bottom.radius }
          : { borderTopStartRadius: top.radius, borderBottomStartRadius: bottom.radius },
      ]}
    >
      {children}
    </Animated.View>
  )
}

/** The colour of what a bubble holds. */
export const inkOf = (colors: ThemePalette, isMe: boolean) =>
  isMe && !colors.isDark ? colors.FontReverse : colors.Font

/** The primary colour, dark enough for the grey of a light bubble. */
export const accentOf = (colors: ThemePalette) =>
  colors.isDark ? colors.Primary : Colors.scaleLightness(colors.Primary, 0.85)

/**
 * The margins of neighbours add up: 1 + 1 = 2 between joined bubbles, 6 + 6 = 12 between free
 * ones.
 */
const JOINED = { radius: 2, space: 1 }
const FREE = { radius: Radius.XLarge, space: 6 }

const themed = createStyleSheet((colors) => ({
  bubble: { ...KEEPS_COLOR, paddingVertical: 8, paddingHorizontal: 14, borderRadius: FREE.radius },
  own: { backgroundColor: Colors.scaleLightness(colors.Primary, colors.isDark ? 0.3 : 0.6) },
  received: {
    backgroundColor: colors.isDark
      ? colors.Gray(5)
      : Colors.mix(colors.Gray(4), colors.Gray(5), 0.45),
  },
  deleted: { backgroundColor: colors.Gray(6) },
}))
