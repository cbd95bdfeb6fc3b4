/*
 * Builds a toolbar over the bottom of its screen, with icons that fade in and out. BottomTab is
 * the bar itself and carries the icon and the free height as properties, so an editor gets all
 * three by one name.
 */
import { Children, type PropsWithChildren } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Animated, { FadeIn, FadeInDown, FadeOut, FadeOutDown } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { BlurViewIos } from '../../images/BlurViewIos'
import { leaving } from '../../layout/leaving'
import { readableWidth } from '../../layout/readableWidth'
import { Spacing } from '../../layout/spacing'
import { HeaderIcon, type HeaderIconProps } from '../../navHeaders/HeaderIcon'
import { useTheme } from '../../theme/ThemeContext'
import { useWorkoutKeyboardShown } from '../workoutKeyboardShown'

/** The bar of icons along the bottom of an editor. It steps aside for the workout keyboard. */
function Bar({ style, children }: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) {
  const { colors, NavigationTheme } = useTheme()
  const { bottom } = useSafeAreaInsets()
  // Stands below the other hooks, since React needs the same hooks in each render.
  if (useWorkoutKeyboardShown()) return null
  // An icon left out by null or false isn't counted. A lone icon would stand at the start under
  // space-between, so it is moved to the end.
  const isSingle = Children.toArray(children).length === 1
  // The safe area is padding inside the blur: the background reaches the edge of the screen while
  // the icons stay above it.
  return (
    <Animated.View entering={FadeInDown} exiting={leaving(FadeOutDown)} style={styles.bar}>
      <BlurViewIos
        blurType={colors.SheetBlurType}
        disabled={!colors.TransparentHeader}
        style={{ paddingBottom: bottom }}
        viewStyle={{ backgroundColor: NavigationTheme.colors.card }}
      >
        <View role="toolbar" style={[styles.row, isSingle && styles.single, style]}>
          {children}
        </View>
      </BlurViewIos>
    </Animated.View>
  )
}

/**
 * The caller's props come last and can replace the size and the container's style.
 */
function BarIcon(props: HeaderIconProps) {
  return (
    <Animated.View entering={FadeIn} exiting={leaving(FadeOut)}>
      <HeaderIcon size={26} containerStyle={styles.icon} {...props} />
    </Animated.View>
  )
}

export const BottomTab = Object.assign(Bar, {
  Icon: BarIcon,
  /** What a screen keeps free for the bar under its content. */
  insets: 42,
})

/**
 * The bar is placed absolutely and takes no room, so the content has to keep its insets free.
 */
const styles = StyleSheet.create({
  bar: { position: 'absolute', start: 0, end: 0, bottom: 0, zIndex: 99 },
  row: {
    ...readableWidth,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: Spacing.Horizontal,
  },
  single: { justifyContent: 'flex-end' },
  icon: { start: 0, end: 0, marginStart: 0, marginEnd: 0 },
})
