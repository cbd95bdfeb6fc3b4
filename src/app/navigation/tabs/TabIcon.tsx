import { StyleSheet, useWindowDimensions } from 'react-native'
import { device } from '#/platform/device'
import { Icon, type IconSpec, TrenvoIcon } from '#/ui'

interface Props {
  focused: boolean
  color: string
  size: number
}

const isTablet = device.build.isTabletDevice
const MARK_WIDTH = isTablet ? 46 : 56

/** The mark is wider than an icon, which matters where the label stands beside it. */
export const markStyle = isTablet ? { width: MARK_WIDTH } : undefined

/** A tab's icon. The tab in the middle, without one, carries the app's own mark. */
export function TabIcon({ icons, focused, color, size }: Props & { icons?: [IconSpec, IconSpec] }) {
  const { width, height } = useWindowDimensions()
  if (icons) return <Icon {...icons[focused ? 0 : 1]} size={size} color={color} />
  return (
    <TrenvoIcon
      focused={focused}
      color={color}
      size={MARK_WIDTH}
      // A phone's mark has no label below it. In a turned phone the labels stand beside the icons.
      style={[styles.mark, !isTablet && width < height && styles.withoutLabel]}
    />
  )
}

const styles = StyleSheet.create({
  // The bar's place for icons is less high, and a browser would draw the whole mark smaller.
  mark: { flexShrink: 0 },
  withoutLabel: { marginTop: 9 },
})
