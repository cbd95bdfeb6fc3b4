import type { ComponentType } from 'react'
import { Dimensions, type LayoutChangeEvent, StyleSheet, View } from 'react-native'

/**
 * React Native starts before iOS has brought its window to the front, finds none to watch, and so takes the
 * screen for it. It would look again only when the app returns, not while a window is dragged to another size.
 */
export function knowingItsWindow<Props extends object>(Root: ComponentType<Props>) {
  return (props: Props) => (
    <View style={styles.window} onLayout={tellSize}>
      <Root {...props} />
    </View>
  )
}

function tellSize({ nativeEvent }: LayoutChangeEvent) {
  const { width, height } = nativeEvent.layout
  const window = Dimensions.get('window')
  if (window.width === width && window.height === height) return
  Dimensions.set({ screen: Dimensions.get('screen'), window: { ...window, width, height } })
}

const styles = StyleSheet.create({ window: { flex: 1 } })
