/*
 * Stacks a picture, a gradient and the caller's children in a rounded card that shrinks under a
 * press. The picture is taken out of the layout to fill the card, while the gradient lies over it
 * in normal flow and holds the children. Without an image the gradient and the children are still
 * drawn.
 */
import { LinearGradient } from 'expo-linear-gradient'
import type { ComponentProps, PropsWithChildren } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { ImageWithPreview } from '../../images/ImageWithPreview'
import { Radius } from '../../layout/radius'
import { contextMenuLongPressFix } from '../../menus/WrappedContextMenu'
import { setOpacity } from '../../theme/colorMath'
import { GRAY_DARK_6 } from '../../theme/colors'
import { useTheme } from '../../theme/ThemeContext'
import { TouchableSpring } from '../gestures/TouchableSpring'

interface Props {
  image?: ComponentProps<typeof ImageWithPreview>['image'] | null
  size?: 'medium' | 'large'
  onPress?: () => void
  testID?: string
  accessibilityLabel?: string
  /**
   * Comes after the absolute fill, so it can shift or resize the picture within the card.
   */
  imageStyle?: StyleProp<ViewStyle>
  rootStyle?: StyleProp<ViewStyle>
  gradientStyle?: StyleProp<ViewStyle>
}

/** A picture that fades towards the bottom, where its last child stands as a caption. */
export function ImageGradientCard(props: PropsWithChildren<Props>) {
  const { image, size = 'medium', imageStyle, rootStyle, gradientStyle, children } = props
  const { colors } = useTheme()
  // Dark in every palette, since captions are white; and not as dark as the screen, for an edge.
  const shade = colors.isDark ? colors.Gray(6) : GRAY_DARK_6
  // The gradient starts from the same shade at opacity 0, so only the opacity changes on the way
  // down and no other hue shows.
  return (
    <TouchableSpring
      {...contextMenuLongPressFix}
      aria-label={props.accessibilityLabel}
      testID={props.testID}
      style={[styles.card, styles[size], rootStyle]}
      onPress={props.onPress}
    >
      {image ? (
        <ImageWithPreview image={image} style={[StyleSheet.absoluteFill, imageStyle]} />
      ) : null}
      <LinearGradient
        colors={[setOpacity(shade, 0), shade]}
        style={[styles.gradient, gradientStyle]}
      >
        {children}
      </LinearGradient>
    </TouchableSpring>
  )
}

/**
 * `space-between` puts the first child at the top and the last at the bottom. A single child would
 * stand at the top, so a lone caption needs a `gradientStyle` that moves it down.
 */
const styles = StyleSheet.create({
  card: { borderRadius: Radius.Large, overflow: 'hidden', elevation: 3 },
  medium: { width: 220, height: 240 },
  large: { width: '100%', height: 280 },
  gradient: { flex: 1, padding: 10, justifyContent: 'space-between' },
})
