import { LinearGradient } from 'expo-linear-gradient'
import type { ComponentProps } from 'react'
import { StyleSheet, useWindowDimensions } from 'react-native'
import { ImageWithPreview } from '../images/ImageWithPreview'
import { setOpacity } from '../theme/colorMath'
import { useTheme } from '../theme/ThemeContext'
import { SideFade } from './SideFade'

interface Props {
  image: ComponentProps<typeof ImageWithPreview>['image']
  /** The picture fades into it. */
  color: string
  /** The fade begins further down. */
  isLate?: boolean
}

/** On a phone that lies on its side, a square would push all that follows out of sight. */
export function useHeaderPictureHeight() {
  const { width, height } = useWindowDimensions()
  return Math.min(width, 500, 0.7 * height)
}

export function HeaderPicture({ image, color, isLate }: Props) {
  const { isDark } = useTheme().colors
  const height = useHeaderPictureHeight()
  const clear = setOpacity(color, 0)
  const fade = [clear, setOpacity(color, isDark ? 0.6 : 0.75), color] as const
  return (
    <ImageWithPreview image={image} resizeMode="cover" style={[styles.picture, { height }]}>
      {/* The back arrow has to show on any picture, and so has a dark title. */}
      <LinearGradient colors={[setOpacity(color, 0.7), clear]} style={styles.veil} />
      <LinearGradient
        colors={fade}
        locations={isDark ? (isLate ? LATE : EVEN) : STEEP}
        style={styles.gradient}
      />
      <SideFade color={color} />
    </ImageWithPreview>
  )
}

const EVEN = [0, 0.5, 1] as const
const LATE = [1 / 3, 2 / 3, 1] as const
/** A light veil turns a photo to fog, so it begins just above the title. */
const STEEP = [0.25, 0.5, 1] as const

const styles = StyleSheet.create({
  picture: { width: '100%', justifyContent: 'flex-end' },
  veil: { position: 'absolute', top: 0, width: '100%', height: 100 },
  gradient: { position: 'absolute', bottom: 0, width: '100%', height: '80%' },
})
