import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import { Text, useContentWidth } from '#/ui'
import { UNCLIPPED } from '#/ui/layout/unlayered'
import { clamp } from '#/utils/clamp'

interface Props extends ComponentProps<typeof Text> {
  children: string
  /** Of the row's width that the text may take. */
  share: number
}

const LARGEST = 15
const SMALLEST = 9
/** Of a digit, in font sizes; blanks and points are narrower. */
const DIGIT_WIDTH = 0.58

/** Figures that shrink to their column. It is worked out, as react-native-web 0.21 can't fit a text. */
export function FittedText({ share, children, ...text }: Props) {
  const narrow = children.match(/[ .:]/g)?.length ?? 0
  const unseen = children.match(/\u200f/g)?.length ?? 0
  const digits = children.length - unseen - narrow / 2
  const fitting = (useContentWidth() * share) / (digits * DIGIT_WIDTH)
  const size = clamp(Math.floor(fitting), SMALLEST, LARGEST)
  return (
    <Text
      tabular
      numberOfLines={1}
      ellipsizeMode="clip"
      size={size}
      style={[styles.text, fitting >= SMALLEST && styles.fitting]}
      {...text}
    >
      {children}
    </Text>
  )
}

const styles = StyleSheet.create({
  text: { writingDirection: 'ltr', lineHeight: 20 },
  fitting: UNCLIPPED,
})
