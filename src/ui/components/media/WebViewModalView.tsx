/*
 * Shows a web page over the whole screen, with a spinner on top until the page has loaded or
 * failed.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { isIOS } from '#/platform/flags'
import { Spinner } from '../../feedback/Spinner'
import { HeaderBackdrop } from '../../headers/HeaderBackdrop'
import { useTheme } from '../../theme/ThemeContext'
import { WebPage, type WebPageProps } from './WebPage'

export function WebViewModalView(page: Omit<WebPageProps, 'onLoadEnd'>) {
  const { colors } = useTheme()
  // The address that has finished, not a flag: once `uri` changes, the two differ and the spinner
  // is back without any reset.
  const [loaded, setLoaded] = useState<string>()
  return (
    <View style={[styles.screen, { backgroundColor: colors.Gray(6) }]}>
      {isIOS && <HeaderBackdrop />}
      <WebPage {...page} onLoadEnd={() => setLoaded(page.uri)} />
      {loaded !== page.uri && <Spinner style={StyleSheet.absoluteFill} />}
    </View>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1 } })
