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

/** Beside the icons, labels need the width of a turned phone. A page zoomed in to 400 % is low, but narrow. */
export const useLabelsBelow = () => {
  const { width, height } = useWindowDimensions()
  return !isTablet && (width < height || width < 480)
}

/** A tab's icon. The tab in the middle, without one, carries the app's own mark. */
export function TabIcon({ icons, focused, color, size }: Props & { icons?: [IconSpec, IconSpec] }) {
  const hasLabelsBelow = useLabelsBelow()
  if (icons) return <Icon {...icons[focused ? 0 : 1]} size={size} color={color} />
  return (
    <TrenvoIcon
      focused={focused}
      color={color}
      size={MARK_WIDTH}
      // The mark has no label below it.
      style={[styles.mark, hasLabelsBelow && styles.withoutLabel]}
    />
  )
}

const styles = StyleSheet.create({
  // The bar's place for icons is less high, and a browser would draw the whole mark smaller (Chromium 156).
  mark: { flexShrink: 0 },
  withoutLabel: { marginTop: 9 },
})
