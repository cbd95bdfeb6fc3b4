import type { ComponentProps } from 'react'
import { ScrollView } from 'react-native'
import { readableWidth } from '../layout/readableWidth'
import { type ScreenListOptions, useScreenInsets } from './useScreenInsets'

type ScrollViewProps = ComponentProps<typeof ScrollView>

/** The scroll area of a screen. */
export function ScreenScrollView(props: ScrollViewProps & ScreenListOptions) {
  return <ScrollView {...useScreenInsets(props)} />
}

/** Keeps the focused text field above the on-screen keyboard, as browsers do by themselves. */
export function KeyboardAwareScrollView(props: ScrollViewProps) {
  return (
    <ScrollView
      automaticallyAdjustKeyboardInsets
      {...props}
      contentContainerStyle={[readableWidth, props.contentContainerStyle]}
    />
  )
}
