/*
 * Draws the pressable heading of an exercise, with its name, caption, optional picture and, while
 * selecting, a check mark. It keeps no selection of its own: the caller passes the state in and
 * decides what a press does. The role changes with the mode, from button to checkbox, so that
 * assistive technology announces what a press will do.
 */
import { StyleSheet, View } from 'react-native'
import type { ExerciseDto } from '#/api'
import { exerciseCaption } from '#/features/exercises/caption'
import { ExercisePicture } from '#/features/exercises/ExercisePicture'
import { PANEL_MARGIN, weHeaderStyles } from '#/features/sets/cellStyles'
import { useLocalize } from '#/localization/LocalizationContext'
import { Text, ThemedIcon } from '#/ui'
import { OpacityTouchable } from '#/ui/buttons/OpacityTouchable'
import { getExerciseName } from '#/workout/exercises/names'
import { useCyclePanelActions } from './preferences'

interface Props {
  exercise: ExerciseDto
  isSelectMode: boolean
  /**
   * Has an effect in select mode alone; outside it there is no check mark and `aria-checked` stays
   * undefined.
   */
  isSelected: boolean
  onPress(): void
  /**
   * Fires after 500 ms, just ahead of the 520 ms after which the lists in `CycleUnitRow` take over
   * the finger. Raising the delay above theirs would upset that order.
   */
  onLongPress(): void
}

/** The title line of an exercise. */
export function ExerciseListItemBase({ exercise, isSelectMode, isSelected, ...presses }: Props) {
  const { t } = useLocalize()
  const { illustrationsVisible } = useCyclePanelActions()
  const name = getExerciseName(exercise)
  const remark = exercise.doubledVolume ? t('exercise_form.double_volume') : undefined
  return (
    <OpacityTouchable
      {...presses}
      testID="exercise-list-element"
      role={isSelectMode ? 'checkbox' : 'button'}
      aria-checked={isSelectMode ? isSelected : undefined}
      aria-label={name}
      yieldsToGestures
      delayLongPress={500}
      style={styles.line}
    >
      {illustrationsVisible && <ExercisePicture exercise={exercise} />}
      <View style={styles.texts}>
        <Text style={weHeaderStyles.exerciseNameText}>{name}</Text>
        <View style={styles.tags}>
          {exercise.isVerified && (
            <ThemedIcon secondary type="MaterialCommunityIcons" name="check-decagram" size={13} />
          )}
          <Text variant="caption2" weight="500" color="inactive" style={styles.texts}>
            {exerciseCaption(exercise, undefined, remark)}
          </Text>
        </View>
      </View>
      {isSelectMode && (
        <ThemedIcon
          type="MaterialCommunityIcons"
          name={isSelected ? 'check-circle' : 'checkbox-blank-circle-outline'}
          inactive={!isSelected}
          size={26}
        />
      )}
    </OpacityTouchable>
  )
}

/**
 * `texts` serves both the column and the caption within it. The negative outline offset draws the
 * outline inside the edges of the line.
 */
const styles = StyleSheet.create({
  line: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: PANEL_MARGIN,
    paddingHorizontal: PANEL_MARGIN,
    paddingTop: PANEL_MARGIN,
    paddingBottom: 2,
    outlineOffset: -2,
  },
  texts: { flex: 1, gap: 3 },
  tags: { flexDirection: 'row', alignItems: 'center', gap: 4 },
})
