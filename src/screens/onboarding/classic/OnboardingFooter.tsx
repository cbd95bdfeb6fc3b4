import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { FadeIn } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLocalize } from '#/localization/LocalizationContext'
import { isWeb } from '#/platform/flags'
import { systemKeyboard } from '#/platform/systemKeyboard'
import { Button, Divider, readableWidth, Spacing } from '#/ui'
import { CHOICES_DELAY } from '../questions/Appearing'
import type { FooterProps } from '../questions/page'

export function OnboardingFooter({ title, ...button }: FooterProps) {
  const { t } = useLocalize()
  const { bottom } = useSafeAreaInsets()
  const covered = useBrowserKeyboardHeight()
  return (
    <View style={{ paddingBottom: Math.max(bottom, covered) }}>
      <Divider />
      {/* It comes with the choices: a second press on the last step's must not answer this one. */}
      <Animated.View entering={FadeIn.delay(CHOICES_DELAY)} style={[readableWidth, styles.bar]}>
        <Button title={title ?? t('common.button.next')} {...button} />
      </Animated.View>
    </View>
  )
}

/** A browser keeps the focused field in view, but lays its keyboard over all that is below. */
function useBrowserKeyboardHeight() {
  const [height, setHeight] = useState(0)
  useEffect(() => {
    if (!isWeb) return
    const offShow = systemKeyboard.onDidShow((size) => setHeight(size.height))
    const offHide = systemKeyboard.onHide(() => setHeight(0))
    return () => {
      offShow()
      offHide()
    }
  }, [])
  return height
}

const styles = StyleSheet.create({ bar: { padding: Spacing.Horizontal } })
