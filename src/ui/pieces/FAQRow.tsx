/*
 * Shows a question as a card that opens and closes when pressed. One piece of state drives the
 * chevron, the answer and what screen readers are told, so they can't disagree. The answer exists
 * only while the card is open.
 */
import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import Animated, { FadeIn, FadeOut, LinearTransition } from 'react-native-reanimated'
import { Radius } from '../layout/radius'
import { Text } from '../text/Text'
import * as Colors from '../theme/colors'
import { AnimatedChevron } from './AnimatedChevron'

interface Props {
  question: string
  /** A list is shown as bullet points. */
  answer: string | string[]
}

const BULLET = '•'
/**
 * `Pressable` doesn't take `layout` by itself; the wrapper lets the card animate its change of
 * height.
 */
const AnimatedPressable = Animated.createAnimatedComponent(Pressable)

/** A question that opens its answer. It looks the same in every palette. */
export function FAQRow({ question, answer }: Props) {
  // Belongs to this row: opening one leaves the others as they are, and a row that mounts again is
  // closed.
  const [isExpanded, setExpanded] = useState(false)
  // Mounting the answer changes the height at once, and the layout transition spreads that over
  // 300 ms while the answer fades. The items of a list are keyed by their text, so an answer must
  // not contain the same text twice.
  return (
    <AnimatedPressable
      role="button"
      aria-expanded={isExpanded}
      layout={LinearTransition.duration(300)}
      onPress={() => setExpanded(!isExpanded)}
      style={styles.row}
    >
      <View style={styles.head}>
        <Text.Native style={styles.question}>{question}</Text.Native>
        <AnimatedChevron expanded={isExpanded} />
      </View>
      {isExpanded && (
        <Animated.View entering={FadeIn} exiting={FadeOut} style={styles.body}>
          {Array.isArray(answer) ? (
            answer.map((item) => (
              <View key={item} style={styles.item}>
                <Text.Native style={[styles.answer, styles.bullet]}>{BULLET}</Text.Native>
                <Text.Native style={styles.answer}>{item}</Text.Native>
              </View>
            ))
          ) : (
            <Text.Native style={styles.answer}>{answer}</Text.Native>
          )}
        </Animated.View>
      )}
    </AnimatedPressable>
  )
}

/**
 * `flexShrink` makes long questions and answers wrap within the row; otherwise a question could
 * push the chevron out.
 */
const styles = StyleSheet.create({
  row: {
    padding: 12,
    marginBottom: 16,
    borderRadius: Radius.Medium,
    backgroundColor: Colors.setOpacity(Colors.GRAY_DARK_5, 0.8),
  },
  head: { flex: 1, flexDirection: 'row', justifyContent: 'space-between' },
  question: {
    flexShrink: 1,
    marginEnd: 5,
    fontSize: 17,
    fontWeight: '600',
    color: Colors.GRAY_LIGHT_3,
    textAlign: 'start',
  },
  body: { marginTop: 4 },
  item: { flexDirection: 'row', marginHorizontal: 6 },
  bullet: { marginEnd: 10, fontWeight: '500' },
  answer: { flexShrink: 1, marginTop: 2, color: Colors.GRAY_LIGHT_2, textAlign: 'start' },
})
