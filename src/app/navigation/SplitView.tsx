import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { SIDEBAR_WIDTH } from '#/navigation/navigator'
import { SplitViewContextProvider, useTheme } from '#/ui'

interface Props {
  master: ReactNode
  /** Without it the list has the whole width. */
  detail: ReactNode
  containerStyle?: StyleProp<ViewStyle>
}

/** A list and its chosen item side by side. */
export function SplitView({ master, detail, containerStyle }: Props) {
  const { Mixins } = useTheme()
  return (
    <SplitViewContextProvider isSplit={Boolean(detail)}>
      <View style={[styles.row, containerStyle]}>
        <View style={detail ? [styles.master, Mixins.border.right] : styles.whole}>{master}</View>
        {detail ? <View style={styles.detail}>{detail}</View> : null}
      </View>
    </SplitViewContextProvider>
  )
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row' },
  master: { flex: 1, maxWidth: SIDEBAR_WIDTH },
  whole: { flex: 1 },
  detail: { flex: 1, overflow: 'hidden' },
})
