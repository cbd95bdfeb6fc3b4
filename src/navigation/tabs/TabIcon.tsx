import { device } from '#/platform/device'
import { Icon, type IconSpec, TrenvoIcon } from '#/ui'

interface Props {
  focused: boolean
  color: string
  size: number
}

const isTablet = device.build.isTabletDevice

/** A tab's icon. The tab in the middle, without one, carries the app's own mark. */
export function TabIcon({ icons, focused, color, size }: Props & { icons?: [IconSpec, IconSpec] }) {
  if (icons) return <Icon {...icons[focused ? 0 : 1]} size={size} color={color} />
  return (
    <TrenvoIcon
      focused={focused}
      color={color}
      size={isTablet ? 50 : 66}
      style={isTablet ? { marginEnd: 12 } : { marginTop: 9 }}
    />
  )
}
