/*
 * Puts its children into a full-window overlay, inside a gesture root that fills it. With
 * `box-none` that root takes no touch itself, so only the children do.
 */
import { StyleSheet } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { FullWindowOverlay } from 'react-native-screens'
import type { TopWindowProps } from './TopWindow'

/** Lies above the modal screens that the system presents. */
export function TopWindow({ isModal = false, children }: TopWindowProps) {
  return (
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal={isModal}>
      <GestureHandlerRootView pointerEvents="box-none" style={StyleSheet.absoluteFill}>
        {children}
      </GestureHandlerRootView>
    </FullWindowOverlay>
  )
}
