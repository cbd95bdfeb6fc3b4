/*
 * Draws the bar with the main button below a step. Apart from the title, which falls back to the
 * common "next" text, the props go straight to the button, so the step itself decides on press,
 * disabled and loading.
 */
import { StyleSheet, View } from 'react-native'
import Animated, { FadeIn } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLocalize } from '#/localization/LocalizationContext'
import { Button, Divider, readableWidth, Spacing } from '#/ui'
import { useCoveredHeight } from '#/ui/layout/useCoveredHeight'
import { CHOICES_DELAY } from '../questions/Appearing'
import type { FooterProps } from '../questions/page'

export function OnboardingFooter({ title, ...button }: FooterProps) {
  const { t } = useLocalize()
  const { bottom } = useSafeAreaInsets()
  const covered = useCoveredHeight()
  // The larger value and not the sum: an inset of 34 and a covered height of 300 give 300.
  return (
    <View style={{ paddingBottom: Math.max(bottom, covered) }}>
      <Divider />
      {/* As late as the choices, or a second press on the last step's button would answer this one. */}
      <Animated.View entering={FadeIn.delay(CHOICES_DELAY)} style={[readableWidth, styles.bar]}>
        <Button title={title ?? t('common.button.next')} {...button} />
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({ bar: { padding: Spacing.Horizontal } })
