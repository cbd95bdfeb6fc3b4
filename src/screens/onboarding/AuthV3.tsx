/*
 * Plays the opening of the v3 sign-in design: the hero sentence appears word by word, then a trial
 * button and a log-in link enter. Pressing the link swaps them for the sign-in footer, and Back
 * swaps them in again without the long wait. Two flags drive this: isLoggingIn picks the lower
 * half, and hasComeBack shortens the entrance delays. The delays are derived from the number of
 * words, so they follow the length of the translated sentence.
 */
import { type ComponentRef, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, {
  FadeInDown,
  FadeOutDown,
  LinearTransition,
  SlideInLeft,
  SlideInRight,
} from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { AuthAction } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { gap } from '#/localization/sentence'
import { useStackNavigation } from '#/navigation/useStackNavigation'
import { app } from '#/platform/app'
import { back } from '#/platform/back'
import { isWeb } from '#/platform/flags'
import { HapticFeedback } from '#/services/haptics'
import { Button, readableWidth, Text, useTheme } from '#/ui'
import { leaving } from '#/ui/layout/leaving'
import { AuthFooter } from './AuthFooter'
import { useAnimatedTitle } from './useAnimatedTitle'

/**
 * Milliseconds for each word of the hero sentence; the delays of the buttons build on it too.
 */
const WORD_TIME = 450

/** The ways in are lower than the buttons that take their place. */
const resizing = LinearTransition.duration(500)

/** The link that was pressed has gone, and a browser's Back goes to the dialog with the focus. */
function takeFocus(dialog: ComponentRef<typeof Animated.View> | null) {
  // React also calls a ref with null when the view goes, hence the optional call. On native
  // platforms nothing happens.
  if (isWeb) (dialog as HTMLElement | null)?.focus({ preventScroll: true })
}

/** A hero sentence that types itself, then the ways in. */
export function AuthV3() {
  const { t } = useLocalize()
  const { colors } = useTheme()
  const { bottom } = useSafeAreaInsets()
  // Split at spaces, so a translation without any counts as a single word and the buttons come
  // early.
  const words = t('auth.hero_v3').split(' ')
  const title = useAnimatedTitle(words, WORD_TIME)
  const navigation = useStackNavigation()
  const [isLoggingIn, setLoggingIn] = useState(false)
  // Set on the first return from the footer and never cleared while the component is mounted.
  const [hasComeBack, setComeBack] = useState(false)

  // The handler closes over isLoggingIn, so it is registered anew when that changes. What onBack
  // returns serves as the effect's cleanup.
  useEffect(
    () =>
      back.onBack(() => {
        // Takes Back only while the footer is open and this screen has the focus. Without the
        // focus check it would also swallow a Back meant for a screen opened above this one, such
        // as a terms page.
        if (!isLoggingIn || !navigation.isFocused()) return false
        setLoggingIn(false)
        setComeBack(true)
        return true
      }),
    [isLoggingIn, navigation],
  )

  // With six words this is 6 * 450 = 2700 ms, so the trial button enters after 3700 ms and the
  // log-in link after 4500. After a return they take 0 and 500 ms.
  const typed = hasComeBack ? 0 : words.length * WORD_TIME
  // Enters from the side where reading starts: the right in right-to-left languages, the left
  // otherwise.
  const fromStart = app.isRTL() ? SlideInRight : SlideInLeft

  function tryForFree() {
    HapticFeedback.Trigger('notificationSuccess')
    navigation.navigate('Ov3AccountType', { data: {} })
  }

  return (
    <View
      style={[
        readableWidth,
        styles.screen,
        { backgroundColor: colors.Background, paddingBottom: bottom + 45 },
      ]}
    >
      <Animated.View layout={resizing} style={styles.hero}>
        <Text variant="largeTitle" weight="700" style={styles.title} aria-label={t('auth.hero_v3')}>
          {title}
        </Text>
      </Animated.View>
      {isLoggingIn ? (
        <Animated.View
          key="footer"
          ref={takeFocus}
          role="dialog"
          aria-label={t('auth.login')}
          tabIndex={-1}
          exiting={leaving(FadeOutDown.duration(500))}
          style={styles.footer}
        >
          {/* Not on the dialog: a view that has yet to enter can't take the focus (Reanimated 4.7). */}
          <Animated.View entering={FadeInDown.duration(500)}>
            <AuthFooter action={AuthAction.LOGIN} textStyle={{ marginHorizontal: 20 }} />
          </Animated.View>
        </Animated.View>
      ) : (
        <Animated.View key="ways" layout={resizing} style={styles.ways}>
          <Animated.View
            entering={fromStart
              .delay(hasComeBack ? 0 : typed + 1000)
              .springify()
              .damping(20)
              .mass(1)}
          >
            <Button variant="outline" title={t('auth.try_for_free')} onPress={tryForFree} />
          </Animated.View>
          <Animated.View entering={FadeInDown.delay(hasComeBack ? 500 : typed + 1800)}>
            <Text
              color="inactive"
              role="button"
              style={styles.logIn}
              onPress={() => setLoggingIn(true)}
            >
              {t('auth.have_an_account')}
              {gap()}
              <Text.Native style={styles.underlined}>{t('auth.login')}</Text.Native>
            </Text>
          </Animated.View>
        </Animated.View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end', paddingHorizontal: 35 },
  // Of fixed height, so that the words don't push what stands below; a low screen has less room.
  hero: { height: 300, flexShrink: 1 },
  title: { fontSize: 45, lineHeight: 45 },
  footer: { outlineWidth: 0, outlineStyle: 'solid' },
  ways: { gap: 16 },
  logIn: { textAlign: 'center' },
  underlined: { textDecorationLine: 'underline' },
})
