import { StyleSheet, View } from 'react-native'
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
  const design = RemoteConfig.onboarding_design
  if (design === 'v3') return <AuthV3 />

  const backgroundColor = colors.isDark ? Colors.BLACK : Colors.WHITE
  return (
    <View
      style={[styles.screen, { backgroundColor, paddingBottom: Math.max(bottom, Spacing.Large) }]}
    >
      <View style={[readableWidth, styles.column]}>
        {design === 'v1' ? <AuthLogo /> : <Carousel />}
        <AuthFooter action={AuthAction.AUTO} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  column: { flex: 1, justifyContent: 'space-between' },
})
