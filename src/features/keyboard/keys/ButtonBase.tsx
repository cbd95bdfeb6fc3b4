import { StyleSheet } from 'react-native'
import { Icon, type IconSpec, Text } from '#/ui'
import { KeyGesture } from './KeyGesture'
import { type KeyProps, useKeyColor } from './keyStyles'

interface Props extends Omit<KeyProps, 'children'> {
  icon?: IconSpec
  /** What a key without an icon shows, if not its label. */
  text?: string
  textSize?: number
}

const SIZE = 25

export function ButtonBase({ icon, text, textSize = SIZE, ...key }: Props) {
  const color = useKeyColor(key.disabled)
  return (
    <KeyGesture {...key}>
      {icon ? (
        <Icon size={SIZE} {...icon} color={color} style={unmirrored} />
      ) : (
        <Text size={textSize} maxFontSizeMultiplier={1.2} style={{ color }}>
          {text ?? key.label}
        </Text>
      )}
    </KeyGesture>
  )
}

/** The keyboard is not turned round in Arabic, and neither are its icons. */
export const { unmirrored } = StyleSheet.create({ unmirrored: { transform: [{ scaleX: 1 }] } })
