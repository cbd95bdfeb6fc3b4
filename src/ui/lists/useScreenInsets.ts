import { readableWidth } from '../layout/readableWidth'
import type { ScrollOptions } from '../layout/tabBarClearance'
import { useSafeAreaScrollStyles } from '../layout/useSafeAreaScrollStyles'

/** What the lists of a screen take beyond the properties of the list underneath. */
export interface ScreenListOptions
  extends Pick<ScrollOptions, 'contentInsets' | 'disableBottomTabHeight'> {
  /** The content fills a wide window instead of keeping a readable width. */
  fullWidth?: boolean
}

type ListProps = ScrollOptions & ScreenListOptions & { horizontal?: boolean | null }

/** A list's properties, with what centres its content and keeps it clear of header and tab bar. */
export function useScreenInsets<Props extends ListProps>(props: Props) {
  const { contentInsets, disableBottomTabHeight, fullWidth, ...rest } = props
  const { contentInsets: contentInset, ...styles } = useSafeAreaScrollStyles(props)
  return {
    contentInsetAdjustmentBehavior: 'automatic' as const,
    // Otherwise a phone takes the first tap after a search for closing its keyboard.
    keyboardShouldPersistTaps: 'handled' as const,
    ...rest,
    ...styles,
    contentContainerStyle: [
      !fullWidth && !props.horizontal && readableWidth,
      styles.contentContainerStyle,
    ],
    contentInset,
  }
}
