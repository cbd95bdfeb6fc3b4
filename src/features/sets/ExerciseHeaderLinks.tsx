/*
 * Lays out an exercise's title line: the name, then a history button, then the children. The name
 * can be pressed only if `onExercisePress` is given, and the history button appears only with
 * `onHistoryPress`. The web gets a heading around a button, while on a phone the button itself has
 * the role of a heading.
 */
import type { PropsWithChildren } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import type { ExerciseDto } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { isWeb } from '#/platform/flags'
import { Text, ThemedIcon } from '#/ui'
import { OpacityTouchable } from '#/ui/buttons/OpacityTouchable'
import { PASSED_BY_TAB } from '#/ui/buttons/passedByTab'
import { getExerciseName } from '#/workout/exercises/names'
import { cellStyles, PANEL_MARGIN, weHeaderStyles } from './cellStyles'

interface Props extends PropsWithChildren {
  /**
   * May be undefined; `getExerciseName` then settles which text stands here.
   */
  exerciseDto: ExerciseDto | undefined
  textStyle?: StyleProp<TextStyle>
  iconContainerStyle?: StyleProp<ViewStyle>
  onExercisePress?: () => void
  /** The menu of the exercise does what a press on its name does, too. */
  isInMenu?: boolean
  onHistoryPress?: () => void
}

/** The title line of an exercise. Further buttons, as children, stand at its end. */
export function ExerciseHeaderLinks(props: Props) {
  const { exerciseDto, textStyle, iconContainerStyle } = props
  const { onExercisePress, isInMenu, onHistoryPress } = props
  const { t } = useLocalize()
  // Built once for both branches below, so the name looks the same whether or not it can be
  // pressed.
  const name = (
    <Text style={[weHeaderStyles.exerciseNameText, styles.name, textStyle]}>
      {getExerciseName(exerciseDto)}
    </Text>
  )
  // With `isInMenu` the name also takes the `PASSED_BY_TAB` props, since the menu around it
  // already offers the same press.
  return (
    <View style={weHeaderStyles.container}>
      <View {...(isWeb && HEADING)} style={styles.heading}>
        {onExercisePress ? (
          <OpacityTouchable
            // A phone's screen reader knows the button itself as a heading, and presses it as well.
            role={isWeb ? 'button' : 'heading'}
            {...(isInMenu && PASSED_BY_TAB)}
            yieldsToGestures
            onPress={onExercisePress}
            style={styles.link}
          >
            {name}
          </OpacityTouchable>
        ) : (
          <View style={styles.link}>{name}</View>
        )}
      </View>
      {onHistoryPress && (
        <OpacityTouchable
          testID="workout-exercise-history"
          aria-label={t('exercise.history')}
          yieldsToGestures
          onPress={onHistoryPress}
          style={[cellStyles.iconContainer, iconContainerStyle]}
        >
          <ThemedIcon type="MaterialIcons" name="history" size={22} />
        </OpacityTouchable>
      )}
      {props.children}
    </View>
  )
}

/**
 * Used on the web only. An element has one role at a time, so the heading lies on the outer view
 * and the button on the one inside it.
 */
const HEADING = { role: 'heading', 'aria-level': 2 } as const

/**
 * `heading` takes the width that the buttons leave and the full height of the line. `link` grows
 * to fill it, so that a press beside the text counts, too.
 */
const styles = StyleSheet.create({
  heading: { flex: 1, alignSelf: 'stretch' },
  link: { flexGrow: 1, justifyContent: 'center', paddingVertical: 6 },
  name: { marginStart: PANEL_MARGIN },
})
