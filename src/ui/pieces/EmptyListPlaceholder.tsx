/*
 * Gives the placeholder a box as high as the free part of the window and centres it there.
 */
import { HeaderHeightContext } from '@react-navigation/elements'
import { use } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { getTabBarHeight } from '../layout/tabBarHeight'
import { EmptyPlaceholder, type EmptyPlaceholderProps } from './EmptyPlaceholder'

/** An `EmptyPlaceholder` in the middle of what a screen's list leaves visible. */
export function EmptyListPlaceholder({ style, ...rest }: EmptyPlaceholderProps) {
  const { top, bottom } = useSafeAreaInsets()
  // Outside of a screen with a header the context has no value, and nothing is taken off.
  const headerHeight = use(HeaderHeightContext) ?? 0
  const window = useWindowDimensions()
  // A window of 800 with insets of 50 and 34, a tab bar of 60 and a header of 56 leaves 600.
  const height = window.height - top - bottom - getTabBarHeight() - headerHeight
  return (
    <View style={[styles.container, { height }, style]}>
      <EmptyPlaceholder {...rest} />
    </View>
  )
}

const styles = StyleSheet.create({
  container: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 15 },
})
