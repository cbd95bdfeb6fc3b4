import { StyleSheet, type TextProps } from 'react-native'
import { Text } from '#/ui'
import { LABEL_SIZE } from './axes'

export const LABEL_HEIGHT = 14

/** Its room was worked out beforehand, so it does not grow with the system's text size. */
export function AxisLabel({ style, ...rest }: TextProps) {
  return (
    <Text
      color="inactive"
      tabular
      numberOfLines={1}
      allowFontScaling={false}
      {...rest}
      style={[styles.label, style]}
    />
  )
}

const styles = StyleSheet.create({
  label: { position: 'absolute', letterSpacing: 0, fontSize: LABEL_SIZE, lineHeight: LABEL_HEIGHT },
})
