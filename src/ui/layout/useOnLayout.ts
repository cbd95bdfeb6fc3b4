import { useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'

/** The last layout of the view that gets `onLayout`. */
export function useOnLayout() {
  const [layout, setLayout] = useState({ width: 0, height: 0, x: 0, y: 0 })
  const onLayout = (event: LayoutChangeEvent) => setLayout(event.nativeEvent.layout)
  return { ...layout, onLayout }
}
