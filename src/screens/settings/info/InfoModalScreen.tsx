/*
 * Shows a title, an optional subtitle, titled sections and an optional footnote in a scroll view.
 * All of it comes from the route's params; the screen keeps no state and translates nothing, so
 * callers pass texts that are ready to show.
 */
import { Fragment } from 'react'
import { StyleSheet } from 'react-native'
import type { ScreenProps } from '#/navigation/params/all'
import { BlurScrollView, Spacer, Text } from '#/ui'
import { Container } from '#/ui/components/pieces/Container'

/** A sheet that explains something, in its caller's words. */
export default function InfoModalScreen({ route }: ScreenProps<'InfoModal'>) {
  // `content` is mapped without a check, so it must be an array, though it may be empty. Its
  // section titles are React keys and must differ. A subtitle or footnote that is missing or empty
  // disappears together with the spacer above it.
  const { title, subtitle, content, footnote } = route.params
  return (
    <BlurScrollView>
      <Container>
        <Spacer x={4} />
        <Text role="heading" variant="title1" weight="700" style={styles.centred}>
          {title}
        </Text>
        {subtitle ? (
          <>
            <Spacer x={2} />
            <Text style={styles.centred}>{subtitle}</Text>
          </>
        ) : null}
        <Spacer x={2} />
        {content.map((section) => (
          <Fragment key={section.title}>
            <Text variant="headline" weight="600" color="secondary">
              {section.title}
            </Text>
            <Text>{section.description}</Text>
            <Spacer />
          </Fragment>
        ))}
        {footnote ? (
          <>
            <Spacer />
            <Text variant="subhead" weight="500" color="inactive" style={styles.footnote}>
              {footnote}
            </Text>
          </>
        ) : null}
        <Spacer x={2} />
      </Container>
    </BlurScrollView>
  )
}

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  footnote: { fontStyle: 'italic' },
})
