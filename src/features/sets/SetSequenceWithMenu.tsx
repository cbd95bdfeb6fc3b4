/*
 * Shows the label of a set as a small badge and makes it the trigger of the type menu. The
 * touchable has no `onPress`, since the surrounding `SetSequenceContextMenu` does the opening and
 * passes the chosen type straight to the owner. A finished set turns the badge to the success
 * colour and has this added to its spoken name.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native'
import type { SetType } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { createStyleSheet, Radius, Text, useStyles } from '#/ui'
import { OpacityTouchable } from '#/ui/buttons/OpacityTouchable'
import { PASSED_BY_TAB } from '#/ui/buttons/passedByTab'
import { UNCLIPPED, UNLAYERED } from '#/ui/layout/unlayered'
import { KEEPS_COLOR } from '#/ui/theme/keepsColor'
import { cellStyles, ROW_PADDING } from './cellStyles'
import { SetSequenceContextMenu } from './SetSequenceContextMenu'

interface Props {
  /**
   * The visible text of the badge; assistive technology gets `name` instead.
   */
  sequence: string
  /** What a screen reader calls the set. */
  name: string
  currentType: SetType
  onSetTypeChange: (type: SetType) => void
  isDone?: boolean
  /** The menu of the set offers its types, too. */
  isInMenu?: boolean
  /** The column, where it is not that of the workout panel. */
  style?: StyleProp<ViewStyle>
}

/** The label of a set, which opens the menu of its types. */
export function SetSequenceWithMenu(props: Props) {
  const { sequence, name, currentType, onSetTypeChange, isDone, isInMenu } = props
  // The style sizes the menu, and the touchable fills it. The default is the workout panel's
  // column; a plan row passes its own.
  const { style = cellStyles.setCell } = props
  const { t } = useLocalize()
  const styles = useStyles(themed)
  // With `ROW_PADDING` as `hitSlop`, a cell 34 points high can be hit over 34 + 2 * 5 = 44 points,
  // the full height of its row.
  return (
    <SetSequenceContextMenu
      dropdownMenuMode
      selected={currentType}
      onSetTypeChange={onSetTypeChange}
      style={style}
    >
      <OpacityTouchable
        aria-label={isDone ? `${name}: ${t('common.button.done')}` : name}
        {...(isInMenu && PASSED_BY_TAB)}
        hitSlop={ROW_PADDING}
        style={styles.target}
      >
        <View style={[styles.badge, isDone && styles.done]}>
          <Text
            tabular
            variant="subhead"
            weight="600"
            numberOfLines={1}
            color={isDone ? 'appearance' : 'inactive'}
            style={UNCLIPPED}
          >
            {sequence}
          </Text>
        </View>
      </OpacityTouchable>
    </SetSequenceContextMenu>
  )
}

/**
 * The badge is a square of 26 points that grows sideways for a longer label.
 */
const themed = createStyleSheet(({ Success }) => ({
  target: { width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' },
  badge: {
    ...UNLAYERED,
    minWidth: 26,
    height: 26,
    paddingHorizontal: 2,
    borderRadius: Radius.Small,
    alignItems: 'center',
    justifyContent: 'center',
  },
  done: { ...KEEPS_COLOR, backgroundColor: Success },
}))
