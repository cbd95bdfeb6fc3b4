import type { ComponentType } from 'react'
import { AppState, Dimensions, type LayoutRectangle, StyleSheet, View } from 'react-native'

/**
 * React Native starts before iOS has brought its window to the front, finds none to watch, and so takes the
 * screen for it. It would look again only when the app returns, not while a window is dragged to another size
 * (React Native 0.88).
 */
export function knowingItsWindow<Props extends object>(Root: ComponentType<Props>) {
  let size: LayoutRectangle | undefined

  function tellSize() {
    // In the background iOS also turns the window, to take pictures of it for the list of open apps.
    if (!size || AppState.currentState === 'background') return
    const { width, height } = size
    const window = Dimensions.get('window')
    if (window.width === width && window.height === height) return
    Dimensions.set({ screen: Dimensions.get('screen'), window: { ...window, width, height } })
  }

  AppState.addEventListener('change', tellSize)
  return (props: Props) => (
    <View
      style={styles.window}
      onLayout={({ nativeEvent }) => {
        size = nativeEvent.layout
        tellSize()
      }}
    >
      <Root {...props} />
    </View>
  )
}

const styles = StyleSheet.create({ window: { flex: 1 } })
