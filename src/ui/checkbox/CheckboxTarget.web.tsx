import { StyleSheet, View } from 'react-native'
import { pressByKey } from '../buttons/pressByKey'
import type { TargetProps } from './targetProps'

/** public/index.html gives it its pressed look. */
const SHRINKS = { dataSet: { shrinks: true } }

/** A plain click: a touchable would be drawn once more between the finger and the tick. */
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
