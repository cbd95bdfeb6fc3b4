/*
 * Draws one body site, either as a menu entry with its newest value or, while editing, as a row
 * with a check mark, move buttons and a drag handle. Both forms stay mounted, and transitions of
 * size and opacity lead from one to the other. Since invisible parts are still there, the row
 * switches off its touch and accessibility roles itself. Dragging is started by the handle alone,
 * through `drag` from the surrounding list.
 */
import { View } from 'react-native'
import Animated from 'react-native-reanimated'
import { isWeb } from '#/platform/flags'
import { HapticFeedback } from '#/services/haptics'
import type { MeasureBodyPartSetting } from '#/state/body/measurementStore'
import { siteName } from '#/state/body/overviewMessage'
import {
  Colors,
  createStyleSheet,
  Divider,
  type DraggableRowInfo,
  Icon,
  NavigationArrowIcon,
  Spacing,
  Text,
  useStyles,
  useTheme,
} from '#/ui'
import { Touchable } from '#/ui/buttons/Touchable'
import { besideBackSwipe } from '#/ui/lists/besideBackSwipe'
import { MOVE_BUTTONS_WIDTH, MoveButtons } from '#/ui/lists/MoveButtons'
import { placeSlider } from '#/ui/lists/placeSlider'

interface Props extends Omit<DraggableRowInfo<unknown>, 'item'> {
  site: MeasureBodyPartSetting
  /** In centimetres. */
  newest?: number
  isEditing: boolean
  onPress: () => void
}

/**
 * Used for the unfolding wrapper, the row and the handle alike. The wrapper clips what overflows,
 * so these heights have to change together.
 */
const HEIGHT = 45
const MARK_WIDTH = 36
const HANDLE_WIDTH = 60
/**
 * The sum of both controls at the end of the row. If one grows without this width, the unfolded
 * area cuts it off.
 */
const EDITING_WIDTH = MOVE_BUTTONS_WIDTH + HANDLE_WIDTH

/** Opens to its size and fades in, or the other way round. */
const unfolded = (isOpen: boolean, side: 'width' | 'height', size: number) => ({
  [side]: isOpen ? size : 0,
  opacity: isOpen ? 1 : 0,
  overflow: 'hidden' as const,
  transitionProperty: [side, 'opacity' as const],
  transitionDuration: 200,
})

export function SiteRow(props: Props) {
  const { site, newest, isEditing, isActive, drag, onPress } = props
  const { colors } = useTheme()
  const styles = useStyles(themed)
  // A hidden site appears only while editing, where it can be switched on again. Otherwise it
  // shrinks to height 0 but stays mounted, and is therefore also disabled and hidden from screen
  // readers.
  const isShown = site.visible || isEditing
  const name = siteName(site.name)
  // Only a missing value becomes a dash; a 0 would read "0 cm".
  const value = newest === undefined ? '-' : `${newest} cm`

  // Starts a drag as soon as the handle is touched, without a long press. The handle is still
  // mounted outside editing, with no width, so the mode is checked here too. An already active row
  // is not lifted twice.
  function lift() {
    if (!isEditing || isActive) return
    HapticFeedback.TriggerIos('impactMedium')
    drag()
  }

  // The site's visibility is announced only while editing, as pressed on the web and as selected
  // elsewhere. The value at the end fades but keeps its space, while the controls lie over it in
  // absolute position, so their unfolding does not squeeze the name. Only the check mark takes
  // part in the layout and pushes the name aside.
  return (
    <Animated.View aria-hidden={!isShown} style={unfolded(isShown, 'height', HEIGHT)}>
      <View style={[styles.row, isActive && styles.lifted]}>
        <Touchable
          aria-label={isEditing ? name : `${name}: ${value}`}
          {...(isEditing && { [isWeb ? 'aria-pressed' : 'aria-selected']: site.visible })}
          disabled={!isShown}
          hitSlop={besideBackSwipe()}
          onPress={onPress}
          style={styles.touchable}
          pressedStyle={styles.pressed}
        >
          {({ pressed }) => {
            // While pressed, the row is filled with the primary colour, so text and icons switch
            // to the background colour to stay readable.
            const ink = (resting: string) => (pressed ? colors.Background : resting)
            return (
              <>
                <Animated.View style={unfolded(isEditing, 'width', MARK_WIDTH)}>
                  <Icon
                    name={site.visible ? 'checkmark-circle' : 'ellipse-outline'}
                    size={24}
                    color={ink(site.visible ? colors.Primary : colors.Inactive)}
                    style={styles.mark}
                  />
                </Animated.View>
                <Text variant="callout" style={[styles.name, { color: ink(colors.Font) }]}>
                  {name}
                </Text>
                <Animated.View style={[styles.end, FADE, { opacity: isEditing ? 0 : 1 }]}>
                  <Text variant="callout" tabular style={{ color: ink(colors.Inactive) }}>
                    {value}
                  </Text>
                  <NavigationArrowIcon size={18} pressed={pressed} />
                </Animated.View>
              </>
            )
          }}
        </Touchable>
        <Animated.View style={[styles.handlePlace, unfolded(isEditing, 'width', EDITING_WIDTH)]}>
          {isEditing && <MoveButtons name={name} {...props} />}
          <View
            testID={`drag-handle-${site.name}`}
            {...(isWeb ? { onPointerDown: lift } : { onTouchStart: lift })}
            {...(!isWeb && isEditing && { accessible: true, ...placeSlider(name, props) })}
            style={styles.handle}
          >
            <Icon name="reorder-three-outline" size={30} color={colors.Gray(2)} />
          </View>
        </Animated.View>
        <Divider style={styles.divider} />
      </View>
    </Animated.View>
  )
}

const FADE = { transitionProperty: 'opacity', transitionDuration: 200 } as const

/**
 * The negative outlineOffset draws the focus outline inside the row, where the clipping wrapper
 * does not cut it off. `lifted` follows `row` in the style list and so replaces its translucent
 * background during a drag.
 */
const themed = createStyleSheet((colors) => ({
  row: { height: HEIGHT, backgroundColor: Colors.setOpacity(colors.Background, 0.8) },
  lifted: { backgroundColor: colors.BackgroundSecondary },
  touchable: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: Spacing.Horizontal,
    outlineOffset: -2,
  },
  pressed: { backgroundColor: colors.Primary },
  // A check mark reads the same in every direction.
  mark: { width: 24, transform: [] },
  name: { flex: 1 },
  end: { flexDirection: 'row', alignItems: 'center', gap: Spacing.Base },
  handlePlace: { position: 'absolute', end: 0, flexDirection: 'row' },
  handle: { width: HANDLE_WIDTH, height: HEIGHT, alignItems: 'center', justifyContent: 'center' },
  divider: { position: 'absolute', start: Spacing.Horizontal, end: 0, bottom: 0 },
}))
