import { readableWidth } from '../layout/readableWidth'
import type { ScrollOptions } from '../layout/tabBarClearance'
import { useSafeAreaScrollStyles } from '../layout/useSafeAreaScrollStyles'

/** What the lists of a screen take beyond the properties of the list underneath. */
export type ScreenListOptions = Pick<ScrollOptions, 'contentInsets' | 'disableBottomTabHeight'>

/** A list's properties, with what centres its content and keeps it clear of header and tab bar. */
export function useScreenInsets<Props extends ScrollOptions>(props: Props) {
  const { contentInsets, disableBottomTabHeight, ...rest } = props
  const { contentInsets: contentInset, ...styles } = useSafeAreaScrollStyles(props)
  return {
    contentInsetAdjustmentBehavior: 'automatic' as const,
    // Otherwise a phone takes the first tap after a search for closing its keyboard.
    keyboardShouldPersistTaps: 'handled' as const,
    ...rest,
    ...styles,
    contentContainerStyle: [readableWidth, styles.contentContainerStyle],
    contentInset,
  }
}
