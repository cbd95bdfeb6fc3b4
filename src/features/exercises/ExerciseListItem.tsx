/*
 * Draws one row of an exercise list: picture, name and caption, with a tick or a details button at
 * its end. The props choose the row's shape: onPress makes the content touchable, and selected
 * decides between tick and button. Caption reads the user's role and the stored sort mode through
 * hooks of its own, so a change of either redraws the captions although the memoised rows get the
 * same props.
 */
import { memo } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import type { ExerciseDto } from '#/api'
import { useRole } from '#/auth/authStore'
import { useLocalize } from '#/localization/LocalizationContext'
import {
  createStyleSheet,
  icons,
  Mixins,
  Radius,
  Spacing,
  Text,
  ThemedIcon,
  ThemedTouchable,
  useStyles,
} from '#/ui'
import { getExerciseName } from '#/workout/exercises/names'
import { exerciseCaption } from './caption'
import { ExercisePicture } from './ExercisePicture'
import { useSortMode } from './listSorter'

interface Props {
  exercise: ExerciseDto
  /**
   * Gets the exercise back, so one function can serve a whole list. Without it the content is a
   * plain view.
   */
  onPress?: (exercise: ExerciseDto) => void
  onInfoPress?: (exercise: ExerciseDto) => void
  /** Without the line above it. */
  first?: boolean
  /** Given at all, it makes the row a checkbox for screen readers. */
  selected?: boolean
  /** Administrators see in which languages it has a name. */
  showLocales?: boolean
  style?: StyleProp<ViewStyle>
}

export const ExerciseListItem = memo(function ExerciseListItem(props: Props) {
  const { exercise, onPress, onInfoPress, first, selected, showLocales, style } = props
  const { t } = useLocalize()
  const styles = useStyles(themed)
  const name = getExerciseName(exercise)
  // Tick and button share the spot styles.end, so a selected row gives up the button. With
  // selected false or undefined the button shows, as long as there is a handler for it.
  const hasInfo = onInfoPress && !selected

  const content = (
    <>
      <ExercisePicture exercise={exercise} />
      {/* The room for the button stays when a tick takes its place, so the name does not move. */}
      <View style={[styles.texts, (onInfoPress || selected) && styles.besideButton]}>
        <Text variant="callout" weight="500">
          {name}
        </Text>
        <Caption exercise={exercise} showLocales={showLocales} />
      </View>
      {selected && (
        <View style={styles.end}>
          <ThemedIcon type="MaterialCommunityIcons" name="check-circle" size={24} />
        </View>
      )}
    </>
  )

  // The details button is a sibling of the touchable and comes after it, so it lies on top and its
  // press does not also press the row. The tick is part of the content instead, and a press on it
  // counts for the row.
  return (
    <View style={[styles.row, selected && styles.selected, style]}>
      {!first && <View style={styles.line} />}
      {onPress ? (
        <ThemedTouchable
          role={selected === undefined ? 'button' : 'checkbox'}
          aria-checked={selected}
          aria-label={name}
          androidComponentType="gesture"
          onPress={() => onPress(exercise)}
          style={styles.content}
        >
          {content}
        </ThemedTouchable>
      ) : (
        <View style={styles.content}>{content}</View>
      )}
      {hasInfo && (
        <ThemedTouchable
          iosVariant="opacity"
          aria-label={`${t('common.details')}: ${name}`}
          onPress={() => onInfoPress(exercise)}
          style={styles.end}
        >
          <ThemedIcon inactive {...icons.info} size={22} />
        </ThemedTouchable>
      )}
    </View>
  )
})

function Caption({ exercise, showLocales }: Pick<Props, 'exercise' | 'showLocales'>) {
  const { isAdmin } = useRole()
  const [sorter] = useSortMode()
  const styles = useStyles(themed)
  return (
    <>
      <View style={styles.caption}>
        {exercise.isVerified && (
          <ThemedIcon secondary type="MaterialCommunityIcons" name="check-decagram" size={13} />
        )}
        <Text variant="caption2" weight="500" color="inactive" style={styles.captionText}>
          {exerciseCaption(exercise, sorter)}
        </Text>
        {isAdmin && !exercise.isPublic && (
          <ThemedIcon inactive type="MaterialIcons" name="public-off" size={13} />
        )}
      </View>
      {isAdmin && showLocales && (
        <Text variant="caption2" color="inactive">
          {Object.keys(exercise.translations).join(' ').toUpperCase()}
        </Text>
      )}
    </>
  )
}

/**
 * Side of the square spot at the row's end. It reaches Spacing.Base + 44 inwards, and the texts
 * stop Spacing.Horizontal + 44 - Spacing.Base from the edge, so a gap of Spacing.Horizontal - 2 *
 * Spacing.Base lies between them.
 */
const BUTTON = 44

/**
 * The end style sets no top: the row's justifyContent centres the button vertically, and the
 * content's alignItems does the same for the tick.
 */
const themed = createStyleSheet((colors) => ({
  row: { justifyContent: 'center', backgroundColor: colors.Background },
  selected: { backgroundColor: colors.BackgroundSecondary },
  line: {
    position: 'absolute',
    top: 0,
    start: Spacing.Horizontal,
    end: 0,
    height: Mixins.BORDER_WIDTH,
    backgroundColor: colors.Border,
  },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 58,
    paddingVertical: Spacing.Base,
    paddingHorizontal: Spacing.Horizontal,
  },
  texts: { flex: 1, gap: 3 },
  besideButton: { marginEnd: BUTTON - Spacing.Base },
  caption: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  captionText: { flexShrink: 1, letterSpacing: 0.3 },
  end: {
    position: 'absolute',
    end: Spacing.Base,
    width: BUTTON,
    height: BUTTON,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.Full,
  },
}))
