/*
 * What the native and the browser's checkbox target must both accept.
 */
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

export interface TargetProps {
  'aria-label': string
  'aria-checked': boolean
  onPress: () => void
  disabled?: boolean
  style?: StyleProp<ViewStyle>
  children: ReactNode
}
