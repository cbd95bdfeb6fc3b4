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
  if (icons) return <Icon {...icons[focused ? 0 : 1]} size={size} color={color} />
  return (
    <TrenvoIcon
      focused={focused}
      color={color}
      size={MARK_WIDTH}
      style={!isTablet && { marginTop: 9 }}
    />
  )
}
