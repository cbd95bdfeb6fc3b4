/*
 * Draws the fading bar beside the text of a focused cell. It is positioned absolutely, so it takes
 * no room and moves no digit.
 */
import { memo } from 'react'
import Animated, { css } from 'react-native-reanimated'
import { app } from '#/platform/app'
import { Radius, useTheme } from '#/ui'

/** Figures run from left to right in every language, and so does their cursor. */
export const Cursor = memo(function Cursor({ side }: { side: 'left' | 'right' }) {
  const { colors } = useTheme()
  // In a right-to-left layout `end` is the left edge, so a cursor on the right needs `start`
  // there.
  const isAtEnd = (side === 'right') !== app.isRTL()
  return (
    <Animated.View
      style={[
        styles.bar,
        isAtEnd ? styles.end : styles.start,
        { backgroundColor: colors.Secondary },
      ]}
    />
  )
})

const styles = css.create({
  bar: {
    position: 'absolute',
    top: '10%',
    height: '80%',
    width: 2,
    borderRadius: Radius.Full,
    animationName: css.keyframes({ '50%': { opacity: 1 }, to: { opacity: 0 } }),
    animationDuration: 1000,
    animationIterationCount: 'infinite',
  },
  start: { start: -2 },
  end: { end: -2 },
})
