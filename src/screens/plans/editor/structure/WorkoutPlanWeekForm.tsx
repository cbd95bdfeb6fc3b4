/*
 * Shows the days of one week as a draggable list, with a button below it that opens the sheet for
 * adding another. The days come in as props, and a finished drag goes to the editor store's
 * reorderWorkouts together with the week's place. Whether the days are being reordered is local
 * state, passed down to each day form.
 */
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { cellStyles } from '#/features/sets/cellStyles'
import { useLocalize } from '#/localization/LocalizationContext'
import { HapticFeedback } from '#/services/haptics'
import type { WeekPlace } from '#/state/plans/draft/places'
import { Divider, ThemedIcon } from '#/ui'
import { OpacityTouchable } from '#/ui/buttons/OpacityTouchable'
import { LargeHeaderRow } from '#/ui/components/rows/LargeHeaderRow'
import { Row } from '#/ui/components/rows/Row'
import type { SheetHandle } from '#/ui/components/sheets/BottomSheet'
import { NestableDraggableFlatList } from '#/ui/lists/NestableDraggableFlatList'
import type { WorkoutPlanDraft, WorkoutPlanDraftWeek } from '#/workout/plans/draft'
import { useWorkoutProgramStore } from '../editorStore'
import { WorkoutPlanDayForm } from './WorkoutPlanDayForm'
import { WorkoutPlanWeekBottomSheet } from './WorkoutPlanWeekBottomSheet'

interface Props extends WeekPlace, Pick<WorkoutPlanDraft, 'loadIndicator'> {
  week: WorkoutPlanDraftWeek
}

/**
 * `at` is whatever the named props leave over, by type the week's place. It is spread into the day
 * forms and the sheet, so a new prop that they should not get must be named here.
 */
export function WorkoutPlanWeekForm({ week, loadIndicator, ...at }: Props) {
  const { t } = useLocalize()
  const reorderWorkouts = useWorkoutProgramStore((state) => state.reorderWorkouts)
  const sheet = useRef<SheetHandle>(null)
  // Only the wish; whether the list is in that mode also depends on the number of days.
  const [wantsToReorder, setWantsToReorder] = useState(false)
  const canReorder = week.days.length > 1
  // Derived, so the mode ends by itself when deleting leaves one day, without an effect that
  // resets the state. The wish remains: with a second day the mode is on again.
  const isReordering = canReorder && wantsToReorder

  function toggleReordering() {
    HapticFeedback.TriggerIos('impactMedium')
    // Negates what is shown and not the stored wish, so a tap changes what the user sees.
    setWantsToReorder(!isReordering)
  }

  return (
    <>
      <View style={styles.header}>
        <LargeHeaderRow hideSeparator title={t('workout_blocks.workout_units')} />
        {canReorder && (
          <OpacityTouchable
            aria-label={t('workout_blocks.reorder_workouts')}
            aria-pressed={isReordering}
            onPress={toggleReordering}
            style={[cellStyles.iconContainer, styles.toggle]}
          >
            <ThemedIcon name="swap-vertical" size={22} secondary={isReordering} />
          </OpacityTouchable>
        )}
      </View>
      <Divider />
      <NestableDraggableFlatList
        data={week.days}
        keyExtractor={({ key }) => key}
        // A day of eight exercises fills half a screen, and a tap on a tab waits for the first ones.
        initialNumToRender={2}
        onDragEnd={(move) => reorderWorkouts(at, move)}
        renderItem={({ item, index, ...row }) => (
          <WorkoutPlanDayForm
            {...at}
            {...row}
            {...{ loadIndicator, isReordering }}
            workout={item}
            workoutIndex={index}
          />
        )}
      />
      <Row.Group variant="primary">
        <Row.Button
          isPreferred
          title={t('workout_blocks.add_workout')}
          icon={{ name: 'add-outline' }}
          onPress={() => sheet.current?.open()}
        />
      </Row.Group>
      <WorkoutPlanWeekBottomSheet {...at} week={week} bottomSheet={sheet} />
    </>
  )
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  toggle: { marginEnd: 6 },
})
