/*
 * Chooses the sign-in design from the remote configuration. The value v3 gets a screen of its own;
 * v1 shows the logo and any other value the carousel, both above the same footer in a scrolling
 * page.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { AuthAction } from '#/api'
import { RemoteConfig } from '#/services/remoteConfig'
import { Colors, readableWidth, Spacing, useTheme } from '#/ui'
import { AuthFooter } from './AuthFooter'
import { AuthLogo } from './AuthLogo'
import { AuthV3 } from './AuthV3'
import { Carousel } from './carousel/Carousel'

/** Where everybody without a session starts; the remote configuration picks the design. */
export default function AuthScreen() {
  const { colors } = useTheme()
  const { bottom } = useSafeAreaInsets()
  // Below 500 the page gets a minimum height of 520, so a window 400 high scrolls instead of
  // squeezing its content.
  const isNarrow = useWindowDimensions().width < 500
  const design = RemoteConfig.onboarding_design
  // Returns after the hooks above, so that their order doesn't depend on the design.
  if (design === 'v3') return <AuthV3 />

  const backgroundColor = colors.isDark ? Colors.BLACK : Colors.WHITE
  return (
    <ScrollView
      alwaysBounceVertical={false}
      style={{ backgroundColor }}
      contentContainerStyle={[
        styles.screen,
        isNarrow && styles.narrow,
        { paddingBottom: Math.max(bottom, Spacing.Large) },
      ]}
    >
      <View style={[readableWidth, styles.column]}>
        {design === 'v1' ? <AuthLogo /> : <Carousel />}
        <AuthFooter action={AuthAction.AUTO} />
      </View>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  screen: { flexGrow: 1 },
  // Enlarged four times, the page has no room for the texts above the buttons, and scrolls.
  narrow: { minHeight: 520 },
  column: { flex: 1, justifyContent: 'space-between' },
})
