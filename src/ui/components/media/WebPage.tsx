import { type PropsWithChildren, useReducer } from 'react'
import { StyleSheet, View } from 'react-native'
import { WebView } from 'react-native-webview'
import { Spinner } from '../../feedback/Spinner'
import { useTheme } from '../../theme/ThemeContext'
import { Unreachable } from '../screens/Unreachable'

export interface WebPageProps {
  uri: string
  /** What a screen reader calls the page. */
  title?: string
  /** The page is there, or has failed. */
  onLoadEnd: () => void
}

export function WebPage({ uri, title, onLoadEnd }: WebPageProps) {
  const [retries, retry] = useReducer((count: number) => count + 1, 0)
  return (
    <WebView
      key={retries}
      source={{ uri }}
      accessibilityLabel={title}
      pullToRefreshEnabled={false}
      style={styles.page}
      onLoadEnd={onLoadEnd}
      renderError={() => (
        <Cover>
          <Unreachable isBelowRecords onRetry={retry} />
        </Cover>
      )}
      // During the first attempt the caller shows that the page loads.
      startInLoadingState={retries > 0}
      renderLoading={() => (
        <Cover>
          <Spinner />
        </Cover>
      )}
    />
  )
}

/** Hides the system's own page about an error. */
function Cover({ children }: PropsWithChildren) {
  const { colors } = useTheme()
  return <View style={[styles.cover, { backgroundColor: colors.Gray(6) }]}>{children}</View>
}

const styles = StyleSheet.create({
  page: { backgroundColor: 'transparent' },
  cover: { ...StyleSheet.absoluteFill, justifyContent: 'center' },
})
