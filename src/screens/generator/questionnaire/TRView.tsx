/*
 * Lays out a step of the questionnaire: back icon, progress bar, question, and below it the
 * controls that the step passes as children. The header gets an empty title, since the question
 * stands in the page itself.
 */
import type { PropsWithChildren } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ProgressBar } from '#/features/charts/ProgressBar'
import { Header, icons, readableWidth, Text } from '#/ui'
import { useHeader } from '#/ui/components/screens/useHeader'
import { useLeave } from '#/ui/components/screens/useLeave'

interface Props extends PropsWithChildren {
  title: string
  subtitle?: string
  /** Going back from it closes the questionnaire. */
  isFirst?: boolean
}

export const MARGIN = 20

export function StepBackIcon({ isFirst }: Pick<Props, 'isFirst'>) {
  const { leave } = useLeave()
  // Only the picture differs: both arrows call leave.
  const arrow = isFirst ? icons.arrowDown : icons.arrowLeft
  return <Header.Icon {...arrow} size={30} direction="left" aria-label="Back" onPress={leave} />
}

/** A question, with its controls where the thumb is. */
export function TRView({ title, subtitle, isFirst, children }: Props) {
  // Goes into the bottom padding of the page: an inset of 34 gives 34 + 2 * 20 = 74.
  const { bottom } = useSafeAreaInsets()
  useHeader({ title: '', headerLeft: () => <StepBackIcon isFirst={isFirst} /> })
  return (
    <ScrollView
      contentInsetAdjustmentBehavior="automatic"
      contentContainerStyle={[readableWidth, styles.page, { paddingBottom: bottom + 2 * MARGIN }]}
    >
      <ProgressBar aria-label="Progress" start={10} end={100} style={styles.progress} />
      <View style={styles.question}>
        <Text role="heading" variant="largeTitle">
          {title}
        </Text>
        {subtitle && (
          <Text variant="footnote" weight="300">
            {subtitle}
          </Text>
        )}
      </View>
      {children}
    </ScrollView>
  )
}

/**
 * Both page and question grow: the page fills at least the height of the scroll view, and the
 * question takes the spare room with its text at the lower end, which pushes the controls down.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: MARGIN, paddingHorizontal: MARGIN },
  progress: { width: '60%', height: 50, alignSelf: 'center', justifyContent: 'center' },
  question: { flexGrow: 1, justifyContent: 'flex-end', gap: 8 },
})
