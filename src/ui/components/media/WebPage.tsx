import { StyleSheet } from 'react-native'
import { WebView } from 'react-native-webview'

export interface WebPageProps {
  uri: string
  /** What a screen reader calls the page. */
  title?: string
  /** The page is there, or has failed. */
  onLoadEnd: () => void
}

export function WebPage({ uri, title, onLoadEnd }: WebPageProps) {
  return (
    <WebView
      source={{ uri }}
      accessibilityLabel={title}
      pullToRefreshEnabled={false}
      style={styles.page}
      onLoadEnd={onLoadEnd}
    />
  )
}

const styles = StyleSheet.create({ page: { backgroundColor: 'transparent' } })
