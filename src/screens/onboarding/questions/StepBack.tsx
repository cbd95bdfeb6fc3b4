import { StyleSheet, View } from 'react-native'
import { BrowserBackButton } from '#/navigation/BrowserBackButton'
import { useStackNavigation } from '#/navigation/useStackNavigation'
import { isWeb } from '#/platform/flags'
import { readableWidth, useTheme } from '#/ui'

/** A phone has its gesture or key for this, and an installed web app has neither. */
export function StepBack() {
  const { colors } = useTheme()
  const navigation = useStackNavigation()
  if (!isWeb || !navigation.canGoBack()) return null
  return (
    <View style={[readableWidth, styles.line]}>
      <View style={styles.arrow}>
        <BrowserBackButton tintColor={colors.Font} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  line: { zIndex: 1 },
  arrow: { position: 'absolute', top: 7, start: 0 },
})
