import { StyleSheet, View } from 'react-native'
import { pressByKey } from '../buttons/pressByKey'
import type { TargetProps } from './targetProps'

/** public/index.html makes what has this mark shrink while it is pressed. */
const SHRINKS = { dataSet: { shrinks: true } }

/** Plain clicks: a `Touchable` would first draw itself as pressed, and the tick would come late. */
export function CheckboxTarget({ onPress, disabled, style, ...rest }: TargetProps) {
  const presses = { ...SHRINKS, tabIndex: 0, onClick: onPress, onKeyDown: pressByKey } as const
  return (
    <View
      role="checkbox"
      aria-disabled={disabled}
      {...rest}
      {...(!disabled && presses)}
      style={[!disabled && styles.enabled, style]}
    />
  )
}

const enabled: object = { cursor: 'pointer', touchAction: 'manipulation', userSelect: 'none' }
const styles = StyleSheet.create({ enabled })
