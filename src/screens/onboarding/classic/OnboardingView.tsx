/*
 * Lays out a classic step: background, back arrow and top title stay in place, while the question
 * and its choices scroll. The footer is drawn only when the step passes `footerProps`; other steps
 * answer by a tap on a choice.
 */
import { ScrollView, StyleSheet } from 'react-native'
import Animated, { FadeInUp } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLocalize } from '#/localization/LocalizationContext'
import { readableWidth, Spacing, Text } from '#/ui'
import { AboveKeyboard } from '../questions/AboveKeyboard'
import type { PageProps } from '../questions/page'
import { StepBack } from '../questions/StepBack'
import { OnboardingBackground } from './OnboardingBackground'
import { OnboardingFooter } from './OnboardingFooter'
import { OnboardTitle } from './OnboardTitle'

/** The page of every step. It scrolls when its content is higher than the window. */
export function OnboardingView({ title, footerProps, children }: PageProps) {
  const { t } = useLocalize()
  // Added to the content only without a footer, because `OnboardingFooter` already pads itself by
  // the inset; with both, the gap would be there twice.
  const { bottom } = useSafeAreaInsets()
  return (
    <AboveKeyboard>
      <OnboardingBackground />
      <StepBack />
      <OnboardTitle />
      <ScrollView
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[
          readableWidth,
          styles.content,
          { paddingBottom: Spacing.Large + (footerProps ? 0 : bottom) },
        ]}
      >
        <Animated.View entering={FadeInUp.delay(200).duration(500)}>
          <Text variant="largeTitle" weight="700" role="heading" style={styles.title}>
            {t(title)}
          </Text>
        </Animated.View>
        {children}
      </ScrollView>
      {footerProps && <OnboardingFooter {...footerProps} />}
    </AboveKeyboard>
  )
}

/**
 * `flexGrow` stretches short content to the height of the window, so that a child which grows as
 * well can centre itself, as the date picker does.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: Spacing.Horizontal },
  title: { marginTop: Spacing.Base, marginBottom: Spacing.Large },
})
