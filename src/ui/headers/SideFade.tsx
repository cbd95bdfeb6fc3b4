import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, useWindowDimensions } from 'react-native'
import { useContentWidth } from '../layout/readableWidth'
import { setOpacity } from '../theme/colorMath'

/** Lets a picture that is narrower than its window fade at both sides, instead of ending in hard edges. */
export function SideFade({ color }: { color: string }) {
  const isNarrower = useWindowDimensions().width > useContentWidth()
  if (!isNarrower) return null
  const clear = setOpacity(color, 0)
  return (
    <LinearGradient
      colors={[color, clear, clear, color]}
      locations={[0, 0.2, 0.8, 1]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={StyleSheet.absoluteFill}
    />
  )
}
