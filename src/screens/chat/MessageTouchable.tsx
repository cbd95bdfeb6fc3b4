import { isAndroid } from '#/platform/flags'
import { contextMenuLongPressFix } from '#/ui'
import { OpacityTouchable } from '#/ui/buttons/OpacityTouchable'
import type { TouchableProps } from '#/ui/buttons/touchableProps'

/** What can be pressed in a message, which also has a menu and can be swiped. */
export function MessageTouchable(props: TouchableProps) {
  return (
    <OpacityTouchable
      {...contextMenuLongPressFix}
      // On Android the gestures' surface would take a held finger from the menu (gesture-handler 3.3).
      // There a swipe ends every press anyway.
      yieldsToGestures={!isAndroid}
      {...props}
    />
  )
}
