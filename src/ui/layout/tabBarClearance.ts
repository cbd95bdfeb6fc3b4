import { type Insets, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'

export interface ScrollStyles {
  contentContainerStyle?: StyleProp<ViewStyle>
  scrollIndicatorInsets?: Insets
  contentInsets?: Insets
}

export interface ScrollOptions extends ScrollStyles {
  /** An inverted list is drawn upside down, so its top faces the tab bar. */
  inverted?: boolean | null
  disableBottomTabHeight?: boolean
}

interface Surroundings {
  isIOS: boolean
  tabBarHeight: number
  /** The safe area's, which only iOS adds to a list by itself. */
  bottomInset: number
}

/** Keeps the end of a list clear of the tab bar, which lies over the content. */
export function clearTabBar(options: ScrollOptions, surroundings: Surroundings): ScrollStyles {
  const { contentContainerStyle, scrollIndicatorInsets, contentInsets, inverted } = options
  const { isIOS, tabBarHeight, bottomInset } = surroundings
  const allowance = inverted || !isIOS ? tabBarHeight : tabBarHeight - bottomInset
  const inset = { [inverted ? 'top' : 'bottom']: options.disableBottomTabHeight ? 0 : allowance }

  if (isIOS) {
    return {
      contentContainerStyle,
      scrollIndicatorInsets,
      contentInsets: { ...contentInsets, ...inset },
    }
  }

  const style = StyleSheet.flatten(contentContainerStyle) ?? {}
  const { paddingBottom = 0 } = style
  const padding = typeof paddingBottom === 'number' ? allowance + paddingBottom : paddingBottom
  return {
    contentContainerStyle: { ...style, [inverted ? 'paddingTop' : 'paddingBottom']: padding },
    scrollIndicatorInsets: { ...scrollIndicatorInsets, ...inset },
    contentInsets,
  }
}
