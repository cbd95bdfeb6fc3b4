import { Touchable } from './Touchable'
import type { TouchableProps } from './touchableProps'

/** Fades while it is pressed, on every platform. */
export function OpacityTouchable(props: TouchableProps) {
  return <Touchable pressedStyle={{ opacity: 0.5 }} delayLongPress={250} {...props} />
}
