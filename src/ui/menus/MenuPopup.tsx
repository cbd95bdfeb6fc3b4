/*
 * Shows a menu in a transparent modal, placed by its anchor, its own size and the room in the
 * window. The state `path` holds the places that led to the level in view: an entry with actions
 * of its own replaces it with a longer one, and going back cuts off the last place. The menu
 * starts out invisible, because its size is known only after the first layout, which stores it and
 * then starts the fade. An entry without a submenu closes the menu first and reports its place
 * afterwards.
 */
import { useState } from 'react'
import { Modal, Pressable, StyleSheet, useWindowDimensions } from 'react-native'
import Animated, {
  FadeIn,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { app } from '#/platform/app'
import type { MenuAnchor, PopupProps } from '#/platform/menu/types'
import { usePressBeside } from '../components/gestures/usePressBeside'
import { RowActions } from '../contexts/rowActions'
import { Radius } from '../layout/radius'
import { useCloseByBack } from '../layout/useCloseByBack'
import { curve } from '../theme/motion'
import { shadow } from '../theme/shadow'
import { createStyleSheet, useStyles } from '../theme/styleSheets'
import { MenuLevel } from './MenuLevel'
import { type MenuEntry, submenu } from './menuSections'
import { placeMenu } from './placeMenu'

const MARGIN = 8

/** An open menu over the whole window. A submenu takes the place of the menu above it. */
export function MenuPopup(props: PopupProps) {
  const { title, actions, isDropdown, onPress, onClose } = props
  const styles = useStyles(themed)
  const [path, setPath] = useState<readonly number[]>([])
  // All 0 until the first layout. `tallest` never shrinks while the menu is open: going from a
  // level 300 px high to one of 120 leaves it at 300, and `placeMenu` gets both heights.
  const [menu, setMenu] = useState({ width: 0, height: 0, tallest: 0 })
  const { anchor, room } = useWindowAreas(props.anchor)
  const pressBeside = usePressBeside(onClose)
  const presence = useSharedValue(0)
  const appearing = useAnimatedStyle(() => ({
    opacity: presence.get(),
    transform: [{ scale: 0.92 + 0.08 * presence.get() }],
  }))
  // The entry that opened this level, needed for its title. The path [1, 2] looks in the level at
  // [1] for place 2. At the top, place -1 finds nothing, and the menu's own title is used.
  const parent = submenu(actions, path.slice(0, -1))[path.at(-1) ?? -1]
  // Undefined at the top level, where there is no back row and the modal's request to close ends
  // the whole menu instead of one level.
  const leaveSubmenu = path.length > 0 ? () => setPath(path.slice(0, -1)) : undefined

  // The window hears Android's key by itself, but not the browser's Back.
  useCloseByBack(onClose)

  function press({ action, path: indexPath }: MenuEntry) {
    if (action.actions) return setPath(indexPath)
    onClose()
    // The place within the entry's own level. The whole path goes along only for deeper entries:
    // [1, 2] is reported as index 2 with its path, [2] as index 2 alone.
    const index = indexPath.at(-1) ?? 0
    // What the entry opens can take the focus only after the menu has given it back.
    setTimeout(() => onPress(indexPath.length > 1 ? { index, indexPath } : { index }))
  }

  return (
    <Modal transparent statusBarTranslucent onRequestClose={leaveSubmenu ?? onClose}>
      <Pressable style={StyleSheet.absoluteFill} tabIndex={-1} aria-hidden onPress={pressBeside} />
      {!isDropdown && anchor.height > 0 && (
        <Animated.View
          entering={FadeIn.duration(150)}
          style={[styles.spotlight, anchor]}
          pointerEvents="none"
        />
      )}
      <Animated.View
        style={[
          styles.menu,
          { maxHeight: room.height },
          placeMenu({ anchor, menu, tallest: menu.tallest, room }),
          appearing,
        ]}
        onLayout={({ nativeEvent: { layout } }) => {
          const { width, height } = layout
          // This runs again when a submenu changes the size. The fade is over by then and its
          // value already 1, so only the position follows.
          setMenu({ width, height, tallest: Math.max(height, menu.tallest) })
          presence.set(withTiming(1, { duration: 160, easing: curve }))
        }}
      >
        <RowActions actions={[]}>
          <MenuLevel
            key={path.join()}
            title={parent?.title ?? title}
            actions={submenu(actions, path)}
            path={path}
            onPress={press}
            onBack={leaveSubmenu}
          />
        </RowActions>
      </Animated.View>
    </Modal>
  )
}

/**
 * Turns the anchor's distance from the left into one from the side where lines begin: right to
 * left, in a window 400 wide, x 300 and width 60 give 40. The larger of the two side insets counts
 * on both sides, so the room is the same in either direction.
 */
function useWindowAreas({ x, y, width, height }: MenuAnchor) {
  const window = useWindowDimensions()
  const insets = useSafeAreaInsets()
  const start = app.isRTL() ? window.width - x - width : x
  const side = Math.max(insets.left, insets.right) + MARGIN
  return {
    anchor: { start, top: y, width, height },
    room: {
      start: side,
      top: insets.top + MARGIN,
      width: window.width - 2 * side,
      height: window.height - insets.top - insets.bottom - 2 * MARGIN,
    },
  }
}

/**
 * The spotlight darkens everything but the anchor: it has no fill, and its shadow spreads 4000 px
 * outwards without blur.
 */
const themed = createStyleSheet((colors) => ({
  spotlight: {
    position: 'absolute',
    borderRadius: Radius.Medium,
    boxShadow: '0 0 0 4000px rgba(0,0,0,0.4)',
  },
  menu: {
    position: 'absolute',
    minWidth: 220,
    maxWidth: 300,
    borderRadius: Radius.Large,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.Border,
    backgroundColor: colors.Gray(colors.isDark ? 5 : 6),
    overflow: 'hidden',
    ...shadow(12, 0.2),
  },
}))
