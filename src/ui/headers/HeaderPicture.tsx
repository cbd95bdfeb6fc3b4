import { LinearGradient } from 'expo-linear-gradient'
import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import { ScreenWidth } from '#/platform/flags'
import { ImageWithPreview } from '../images/ImageWithPreview'
import { setOpacity } from '../theme/colorMath'

interface Props {
  image: ComponentProps<typeof ImageWithPreview>['image']
  /** The picture fades into it. */
  color: string
  /** The fade begins further down. */
  isLate?: boolean
}

export function HeaderPicture({ image, color, isLate }: Props) {
  const fade = ['transparent', setOpacity(color, 0.6), color] as const
  return (
    <ImageWithPreview image={image} resizeMode="cover" style={styles.picture}>
      <LinearGradient colors={isLate ? ['transparent', ...fade] : fade} style={styles.gradient} />
    </ImageWithPreview>
  )
}

const HEIGHT = Math.min(ScreenWidth, 500)

const styles = StyleSheet.create({
  picture: { width: '100%', height: HEIGHT, justifyContent: 'flex-end' },
  gradient: { position: 'absolute', bottom: 0, width: '100%', height: HEIGHT * 0.8 },
})
