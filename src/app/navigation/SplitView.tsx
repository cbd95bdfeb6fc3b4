import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { SIDEBAR_WIDTH } from '#/navigation/navigator'
import { isWeb } from '#/platform/flags'
import { SplitViewContextProvider, useTheme } from '#/ui'
import { useHasRoomForPanes } from './panes'

interface Props {
  master: ReactNode
  /** Without it the list has the whole width. */
  detail: ReactNode
  containerStyle?: StyleProp<ViewStyle>
}

/** A list and its chosen item side by side; where only one has room, the item covers the list. */
export function SplitView({ master, detail, containerStyle }: Props) {
  const { Mixins } = useTheme()
  const isCovered = !useHasRoomForPanes()
  const { left, right } = useSafeAreaInsets()
  // In a browser, also a phone on its side has panes, and a camera at one end of them.
  const sides = isWeb && detail ? { paddingHorizontal: Math.max(left, right) } : undefined
  const masterStyle = [styles.master, Mixins.border.right, isCovered && styles.covered]
  return (
    <SplitViewContextProvider isSplit={Boolean(detail)}>
      <View style={[styles.row, sides, containerStyle]}>
        <View style={detail ? masterStyle : styles.whole}>{master}</View>
        {detail ? <View style={styles.detail}>{detail}</View> : null}
      </View>
    </SplitViewContextProvider>
  )
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row' },
  master: { flex: 1, maxWidth: SIDEBAR_WIDTH },
  covered: { display: 'none' },
  whole: { flex: 1 },
  detail: { flex: 1, overflow: 'hidden' },
})
