/*
 * Draws a logged workout as a row: name, tags, notes and, if the user's settings ask for it, a
 * line for each exercise, with the date and sync state at the side. The content is built once and
 * then placed in one of two frames, a plain view inside a chat message or a touchable in a list.
 * User settings also decide which awards appear. A given text colour is handed to the name, the
 * notes, the exercise lines and the date, but not to the tags.
 */
import { memo } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { WorkoutDto } from '#/api'
import { toHeading } from '#/localization/heading'
import { useLocalize } from '#/localization/LocalizationContext'
import { useLogsSetting, useShownAwards } from '#/state/preferences/logsSettings'
import { contextMenuLongPressFix, Spacing, Tag, Text, ThemedTouchable, useTheme } from '#/ui'
import { SyncIcon } from '#/ui/components/cards/SyncIcon'
import { PaperDateComponent } from '#/ui/components/pieces/PaperDateComponent'
import { getAwards } from '#/workout/arithmetic/counts'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { AwardTags } from '../AwardTags'
import { setsLine } from '../setsLine'

interface Props {
  item: WorkoutDto
  /**
   * Receives the whole workout, so a list can pass one shared function to its rows.
   */
  onPress?: (workout: WorkoutDto) => void
  containerStyle?: StyleProp<ViewStyle>
  hideSync?: boolean
  /** In a chat's bubble, which answers the press itself. */
  isMessage?: boolean
  textColor?: string
}

/** A logged workout, wherever such are listed. */
export const WorkoutLogRow = memo(function WorkoutLogRow(props: Props) {
  const { item, onPress, containerStyle, hideSync, isMessage, textColor } = props
  const { t, moment } = useLocalize()
  const { colors } = useTheme()
  const [showsExercises] = useLogsSetting('showExerciseList')
  const shownAwards = useShownAwards()
  // Award types that the user has switched off are dropped here, before hasTags is worked out, so
  // hidden awards leave no empty line of tags.
  const awards = getAwards(item.workoutExercises).filter(({ type }) => shownAwards[type])
  // Boolean matters here: without it a workout with no ids and no awards would give the number 0,
  // which React Native would try to render outside a Text.
  const hasTags = Boolean(item.routineId || item.workoutPlanId || awards.length)
  const content = (
    <>
      <View style={styles.texts}>
        <Text variant="callout" weight="600" style={tinted(textColor)}>
          {item.name}
        </Text>
        {hasTags && (
          <AwardTags awards={awards}>
            {item.routineId ? (
              <Tag color="red" size="medium">
                {t('routine.routine')}
              </Tag>
            ) : null}
            {item.workoutPlanId ? (
              <Tag color="blue" size="medium">
                {toHeading(t('workout_plans.workout_plan'))}
              </Tag>
            ) : null}
          </AwardTags>
        )}
        {item.notes ? (
          <Text variant="footnote" color="inactive" numberOfLines={2} style={tinted(textColor)}>
            {item.notes}
          </Text>
        ) : null}
        {showsExercises && <WorkoutExerciseDetailsLogs workout={item} textColor={textColor} />}
      </View>
      <View style={styles.date}>
        <PaperDateComponent textColor={textColor}>{item.startedAt}</PaperDateComponent>
        {!hideSync && <SyncIcon item={item} />}
      </View>
    </>
  )
  // Ignores onPress, and hooks must stay above this return.
  if (isMessage) return <View style={[styles.row, containerStyle]}>{content}</View>
  // Without onPress the row is disabled but looks the same. The label gives screen readers the
  // name and the date.
  return (
    <ThemedTouchable
      {...contextMenuLongPressFix}
      testID="workout-log-row"
      aria-label={`${item.name} ${moment(item.startedAt).format('LL')}`}
      disabled={!onPress}
      onPress={() => onPress?.(item)}
      highlightColor={colors.Gray(6)}
      rippleColor={colors.Gray(3)}
      style={[styles.row, containerStyle]}
    >
      {content}
    </ThemedTouchable>
  )
})

/**
 * One line of text for each exercise in the order of the workout, joined into a single Text. The
 * exercise handed to setsLine is undefined while the store does not have it.
 */
export function WorkoutExerciseDetailsLogs(props: { workout: WorkoutDto; textColor?: string }) {
  const exercises = useExerciseStore((store) => store.exercises)
  const lines = props.workout.workoutExercises.map(({ sets, exerciseId }) =>
    setsLine(sets, exercises[exerciseId]),
  )
  return (
    <Text variant="footnote" weight="500" color="inactive" tabular style={tinted(props.textColor)}>
      {lines.join('\n')}
    </Text>
  )
}

/**
 * Gives no style at all without a colour, so the Text keeps the one from its own props.
 */
const tinted = (color: string | undefined) => (color ? { color } : undefined)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 12,
    paddingHorizontal: Spacing.Horizontal,
    paddingVertical: 12,
  },
  texts: { flex: 1, gap: 6 },
  date: { alignItems: 'center', gap: 4 },
})
