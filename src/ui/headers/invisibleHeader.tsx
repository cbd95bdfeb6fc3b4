/*
 * Builds the navigation options for headers that lie transparently over the content. The plain set
 * shows no background; the animated one adds a background and a title that both read the same
 * shared opacity and therefore fade together. Whoever owns that value drives the fade, from 0 for
 * hidden to 1 for fully visible.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import { StyleSheet, View } from 'react-native'
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated'
import { isIOS } from '#/platform/flags'
import { BlurViewIos } from '../images/BlurViewIos'
import { Text } from '../text/Text'
import { setOpacity } from '../theme/colorMath'
import type { ThemePalette } from '../theme/palette'

/** A header that leaves only the back button over the content. */
export const invisibleHeader: NativeStackNavigationOptions = {
  headerShown: true,
  headerTransparent: true,
  headerLargeTitleEnabled: false,
  headerBlurEffect: undefined,
  headerStyle: undefined,
  headerBackButtonDisplayMode: 'minimal',
  headerLargeStyle: { backgroundColor: 'transparent' },
}

interface Options {
  colors: ThemePalette
  animatedHeaderOpacity: SharedValue<number>
  headerTitle?: string
  /** Neither background nor title appear, however far the content scrolls. */
  disableHeader?: boolean
}

/** An invisible header whose background and title fade in with `animatedHeaderOpacity`. */
export function animatedInvisibleHeaderIos(options: Options): NativeStackNavigationOptions {
  // The empty title is needed, because without one the navigator falls back to the name of the
  // route.
  if (options.disableHeader) return { ...invisibleHeader, headerTitle: '' }
  return {
    ...invisibleHeader,
    // Options are made outside any component, where hooks may not run. The background and the
    // title are therefore components of their own, each with its own animated style.
    headerBackground: () => <AnimatedHeaderBackground {...options} />,
    headerTitle: () => <AnimatedHeaderTitle {...options} />,
  }
}

/**
 * Blurs only on iOS and only if the palette asks for a transparent header, with the background
 * colour at 0.7 opacity over it. Otherwise the header is a plain, opaque colour once it has faded
 * in.
 */
function AnimatedHeaderBackground({ colors, animatedHeaderOpacity }: Options) {
  const faded = useAnimatedStyle(() => ({ opacity: animatedHeaderOpacity.get() }))
  return (
    <Animated.View style={[StyleSheet.absoluteFill, faded]}>
      {isIOS && colors.TransparentHeader ? (
        <BlurViewIos
          blurType={colors.SheetBlurType}
          style={[StyleSheet.absoluteFill, { backgroundColor: setOpacity(colors.Background, 0.7) }]}
        />
      ) : (
        <View style={[StyleSheet.absoluteFill, { backgroundColor: colors.Background }]} />
      )}
    </Animated.View>
  )
}

function AnimatedHeaderTitle({ headerTitle, animatedHeaderOpacity }: Options) {
  // Read inside the animated style, the opacity changes without a new render of the title.
  const faded = useAnimatedStyle(() => ({ opacity: animatedHeaderOpacity.get() }))
  return (
    <Animated.View style={faded}>
      <Text weight="600" size={17} numberOfLines={1}>
        {headerTitle}
      </Text>
    </Animated.View>
  )
}
