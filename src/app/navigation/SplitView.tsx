import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { SIDEBAR_WIDTH } from '#/navigation/navigator'
import { SplitViewContextProvider, useTheme } from '#/ui'

interface Props {
  master: ReactNode
  detail: ReactNode
  containerStyle?: StyleProp<ViewStyle>
}

/** A list and its chosen item side by side. */
export function SplitView({ master, detail, containerStyle }: Props) {
  const { Mixins } = useTheme()
  return (
    <SplitViewContextProvider>
      <View style={[styles.row, containerStyle]}>
        <View style={[styles.master, Mixins.border.right]}>{master}</View>
        <View style={styles.detail}>{detail}</View>
      </View>
    </SplitViewContextProvider>
  )
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row' },
  master: { flex: 1, maxWidth: SIDEBAR_WIDTH },
  detail: { flex: 1, overflow: 'hidden' },
})
