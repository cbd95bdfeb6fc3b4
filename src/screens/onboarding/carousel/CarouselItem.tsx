/*
 * Draws one slide: a picture, a gradient and side fade over it, and the texts at the bottom. Title
 * and description are moved by the shared scroll position, each at its own depth, and the
 * description also fades in once its slide is in place.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { Image, StyleSheet, View } from 'react-native'
import Animated from 'react-native-reanimated'
import { Colors, Spacing, Text, useTheme } from '#/ui'
import { SideFade } from '#/ui/headers/SideFade'
import { type SlidePosition, useParallax, useReveal } from './motion'
import type { Slide } from './slides'

export function CarouselItem({ slide, ...position }: SlidePosition & { slide: Slide }) {
  const { colors } = useTheme()
  // The depth is a share of the slide's width. At a width of 390 the title starts 312 away and the
  // description 429, so the description has further to travel and trails behind.
  const title = useParallax(position, 0.8)
  const description = useParallax(position, 1.1)
  const reveal = useReveal(position)
  // The four stops are spread evenly, so the veil is opaque from two thirds of the height. The
  // picture ends at 70%, which hides its lower edge.
  const veil = (opacity: number) => Colors.setOpacity(colors.Appearance, opacity)

  return (
    <View style={[styles.slide, { width: position.width }]}>
      <Image source={slide.images[colors.Mode]} style={styles.image} accessible={false} />
      <LinearGradient
        colors={[veil(0.4), veil(0.6), veil(1), veil(1)]}
        style={StyleSheet.absoluteFill}
      />
      <SideFade color={colors.Appearance} />
      <View style={styles.texts}>
        <Animated.View style={title}>
          <Text variant="title1" role="heading" style={styles.title}>
            {slide.title}
          </Text>
        </Animated.View>
        <Animated.View style={description}>
          <Animated.View style={reveal}>
            <Text variant="subhead" color="inactive">
              {slide.description}
            </Text>
          </Animated.View>
        </Animated.View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  // Texts that are still on their way would lengthen the list and stop it between two slides.
  slide: { height: '100%', overflow: 'hidden' },
  image: { width: '100%', height: '70%' },
  texts: { position: 'absolute', bottom: 0, start: 0, end: 0, padding: 16, gap: Spacing.Base },
  title: { fontStyle: 'italic', fontWeight: 'bold', fontSize: 32 },
})
