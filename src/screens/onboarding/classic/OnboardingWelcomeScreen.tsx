/*
 * Greets the user and leads to the first classic question. The two lines and then the button fade
 * in one after another, and the sign-out link comes with the button. Nothing is answered here.
 */
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLocalize } from '#/localization/LocalizationContext'
import type { ScreenProps } from '#/navigation/params/all'
import { Button, Text, useTheme } from '#/ui'
import { ShinyElement } from '#/ui/components/pieces/ShinyElement'
import { inBrowser } from '#/ui/layout/unlayered'
import { AuthLogo } from '../AuthLogo'
import { Appearing } from '../questions/Appearing'
import { SignOutLink } from '../questions/SignOutLink'

/**
 * Milliseconds. The delays of 250, 1000 and 1750 lie exactly this far apart, so each part starts
 * as the one before it ends: 250 + 750 = 1000. Changing this alone makes the fades overlap or
 * leaves pauses.
 */
const FADE = 750

/**
 * Not a counted step, so it navigates by itself instead of through `answer`. The first question
 * opens without params, which `useStep` reads as no answers yet.
 */
export default function OnboardingWelcomeScreen({ navigation }: ScreenProps<'OnboardingWelcome'>) {
  const { t } = useLocalize()
  const { colors } = useTheme()
  const { bottom } = useSafeAreaInsets()
  return (
    <View
      style={[styles.screen, { backgroundColor: colors.Background, paddingBottom: bottom + 45 }]}
    >
      <AuthLogo style={styles.logo} />
      <View style={styles.greeting}>
        <Appearing delay={250} duration={FADE}>
          <ShinyElement iosOnly>
            <Text variant="title2" role="heading" style={styles.line}>
              {t('onboarding.welcome')}
            </Text>
          </ShinyElement>
        </Appearing>
        <Appearing delay={1000} duration={FADE}>
          <ShinyElement iosOnly>
            <Text variant="title2" weight="700" style={styles.line}>
              {t('onboarding.your_journey_begins_now')}
            </Text>
          </ShinyElement>
        </Appearing>
      </View>
      <Appearing delay={1750} duration={FADE} style={styles.start}>
        <ShinyElement backgroundColor={colors.Primary} containerStyle={styles.stretched}>
          <Button
            variant="outline"
            title={t('onboarding.press_to_start')}
            onPress={() => navigation.navigate('OnboardingAccountType')}
          />
        </ShinyElement>
        <SignOutLink />
      </Appearing>
    </View>
  )
}

/**
 * The start block takes 70% of the width up to 400: 273 on a screen 390 wide, and the cap holds
 * from about 572 on.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center' },
  logo: { overflow: 'hidden' },
  greeting: {
    flex: 1.5,
    gap: 4,
    paddingHorizontal: 30,
    // On a low screen the logo gives way, and not these lines to the button.
    ...inBrowser({ minHeight: 'min-content' }),
  },
  line: { textAlign: 'center' },
  start: { width: '70%', maxWidth: 400 },
  stretched: { alignItems: 'stretch' },
})
