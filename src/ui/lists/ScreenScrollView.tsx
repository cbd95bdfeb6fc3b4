import type { ComponentProps } from 'react'
import { ScrollView } from 'react-native'
import { readableWidth } from '../layout/readableWidth'
import { useRestAboveTabBar } from '../layout/tabBarHeight'
import { useEndOfPage } from '../layout/useEndOfPage'
import { type ScreenListOptions, useScreenInsets } from './useScreenInsets'

type ScrollViewProps = ComponentProps<typeof ScrollView>

/** The scroll area of a screen. It keeps the focused text field above the keyboard. */
export function ScreenScrollView(props: ScrollViewProps & ScreenListOptions) {
  return (
    <ScrollView
      automaticallyAdjustKeyboardInsets
      {...useScreenInsets(props)}
      style={[useRestAboveTabBar(), props.style]}
    />
  )
}

/** The same without the room for header and tab bar. */
export function KeyboardAwareScrollView(props: ScrollViewProps) {
  const endOfPage = useEndOfPage()
  return (
    <ScrollView
      automaticallyAdjustKeyboardInsets
      keyboardShouldPersistTaps="handled"
      {...props}
      style={[useRestAboveTabBar(), props.style]}
      contentContainerStyle={[readableWidth, endOfPage, props.contentContainerStyle]}
    />
  )
}
