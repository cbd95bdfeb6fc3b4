/*
 * Lists the entries of `questions` in their order, each question in bold above its answer, with a
 * divider before the first entry and after each one. The question is also the React key, so no two
 * entries may have the same wording.
 */
import { Fragment } from 'react'
import { StyleSheet, View } from 'react-native'
import { ScreenDivider, ScreenScrollView, Spacing, Text } from '#/ui'
import { questions } from './questions'

export default function FAQScreen() {
  return (
    <ScreenScrollView tabIndex={0}>
      <View>
        <ScreenDivider />
        {questions.map(({ question, answer }) => (
          <Fragment key={question}>
            <View style={styles.entry}>
              <Text variant="title3" weight="bold">
                {question}
              </Text>
              <Text weight="300" color="inactive">
                {answer}
              </Text>
            </View>
            <ScreenDivider />
          </Fragment>
        ))}
      </View>
    </ScreenScrollView>
  )
}

const styles = StyleSheet.create({ entry: { gap: 4, padding: Spacing.Horizontal } })
