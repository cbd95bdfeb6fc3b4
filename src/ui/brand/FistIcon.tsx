/*
 * Draws a fist as a single filled path in a box of 24 by 24, scaled to `size`; without a colour,
 * or with an empty one, it takes the theme's font colour.
 */
import { Path, Svg } from 'react-native-svg'
import { useTheme } from '../theme/ThemeContext'

/**
 * From left to right. The middle two reach up to 3.4, the outer ones only to 4.5 and 4.7.
 */
const fingers = [
  'M2.5 6.5a2 2 0 0 1 2-2h.3a2 2 0 0 1 2 2v4.6a1 1 0 0 1-1 1H3.5a1 1 0 0 1-1-1z',
  'M7.4 5.4a2 2 0 0 1 2-2h.3a2 2 0 0 1 2 2v5.7a1 1 0 0 1-1 1H8.4a1 1 0 0 1-1-1z',
  'M12.3 5.4a2 2 0 0 1 2-2h.3a2 2 0 0 1 2 2v5.7a1 1 0 0 1-1 1h-2.3a1 1 0 0 1-1-1z',
  'M17.2 6.7a2 2 0 0 1 2-2h.3a2 2 0 0 1 2 2v4.4a1 1 0 0 1-1 1h-2.3a1 1 0 0 1-1-1z',
]
const thumb = 'M2.5 14.8a2.1 2.1 0 0 1 2.1-2.1h8.2a2.1 2.1 0 0 1 0 4.2H4.6a2.1 2.1 0 0 1-2.1-2.1z'
const palm = `M15.5 12.7h4.9a1.1 1.1 0 0 1 1.1 1.1v1.4c0 2.2-1.2 3.4-2.7 4.3v1.9a1 1 0 0 1-1 1H7.2
  a1 1 0 0 1-1-1v-1.9c-.9-.5-1.7-1.1-2.2-2h8.9c1.9 0 3.2-1.4 3.2-3 0-.7-.2-1.3-.6-1.8z`
/**
 * Each piece starts with an absolute M and closes with z, so they join without a separator and
 * none shifts the next.
 */
const fist = [...fingers, thumb, palm].join('')

export function FistIcon({ size = 26, color }: { size?: number; color?: string }) {
  const { colors } = useTheme()
  return (
    <Svg viewBox="0 0 24 24" width={size} height={size}>
      <Path d={fist} fill={color || colors.Font} />
    </Svg>
  )
}
