/*
 * Puts its children into a `FullWindowOverlay`. That is a native window apart from the app's root
 * view, so gestures inside need a `GestureHandlerRootView` of their own.
 */
import type { PropsWithChildren } from 'react'
import { StyleSheet } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { FullWindowOverlay } from 'react-native-screens'

/** Lies above the modal screens that the system presents. */
export function TopWindow({ children }: PropsWithChildren) {
  return (
    <FullWindowOverlay>
      <GestureHandlerRootView style={StyleSheet.absoluteFill}>{children}</GestureHandlerRootView>
    </FullWindowOverlay>
  )
}
