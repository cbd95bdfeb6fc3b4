import { type ComponentProps, useEffect, useRef } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import { useShallow } from 'zustand/shallow'
import { REST_TIMER_GAP, REST_TIMER_HEIGHT } from '#/features/keyboard/measures'
import {
  WorkoutConfigContext,
  type WorkoutPanelConfig,
} from '#/features/keyboard/WorkoutConfigContext'
import { WorkoutKeyboard } from '#/features/keyboard/WorkoutKeyboard'
import { workoutPanelStyles } from '#/features/sets/cellStyles'
import { isolation } from '#/features/sets/isolation'
import { back } from '#/platform/back'
import { isWeb } from '#/platform/flags'
import { readableWidth, SingleSwipeableProvider } from '#/ui'
import { inBrowser } from '#/ui/layout/unlayered'
import { loadedCopies } from '#/workout/state/loadedCopies'
import { coveredEdits, useWorkoutStore } from '#/workout/state/stores'
import { useWorkoutContext } from '#/workout/WorkoutStoreContext'
import { WorkoutExerciseRow } from './WorkoutExerciseRow'

type ListProps = ComponentProps<typeof FlatList<string>>

interface Props extends Pick<ListProps, 'ListHeaderComponent'> {
  /** Its height also lets the last set rise above the keyboard. */
  ListFooterComponent: ListProps['ListFooterComponent']
  config: WorkoutPanelConfig
}

const renderRow = ({ item }: { item: string }) => <WorkoutExerciseRow rowKey={item} />
const itself = (key: string) => key

/**
 * The list on which workouts and routines are logged and edited, set by set. Its host chooses the
 * store with `WorkoutStoreContext`.
 */
export function WorkoutPanelContainer({ config, ...ends }: Props) {
  const useWorkout = useWorkoutContext()
  // Only the order of the rows: the list itself has nothing to redraw when a key is pressed.
  const keys = useWorkout(useShallow(({ workout }) => workout.exercises.map(({ key }) => key)))
  const isEditMode = useWorkout((state) => state.config.isEditMode)
  const list = useRef<FlatList<string>>(null)

  // What is in an editor is stored nowhere until it is saved.
  useEffect(() => {
    if (useWorkout === useWorkoutStore) return
    const { workout } = useWorkout.getState()
    // With the corrections of a covered editor this one only goes on.
    if (!coveredEdits.has(workout.id)) loadedCopies.add(workout)
    return back.holdPage(() => !loadedCopies.has(useWorkout.getState().workout))
  }, [useWorkout])

  return (
    <WorkoutConfigContext value={config}>
      <WorkoutKeyboard.Provider>
        <View style={styles.screen}>
          <SingleSwipeableProvider>
            <FlatList
              {...ends}
              ref={list}
              testID="scrollView"
              style={[isolation.box, styles.list]}
              data={keys}
              keyExtractor={itself}
              renderItem={renderRow}
              initialNumToRender={2}
              // An exercise is many cells, and a tap waits for the batch that is being drawn.
              maxToRenderPerBatch={1}
              updateCellsBatchingPeriod={0}
              // All are drawn in turn, and stay: a row that was dropped would take the focus with it.
              disableVirtualization
              onEndReachedThreshold={Number.POSITIVE_INFINITY}
              keyboardShouldPersistTaps="handled"
              keyboardDismissMode={isWeb ? undefined : 'interactive'}
              showsVerticalScrollIndicator={false}
              contentInsetAdjustmentBehavior="automatic"
              automaticallyAdjustKeyboardInsets
              scrollToOverflowEnabled
              contentContainerStyle={[readableWidth, workoutPanelStyles.container]}
            />
          </SingleSwipeableProvider>
          <WorkoutKeyboard
            list={list}
            showTimer={!isEditMode}
            autoNavigation={config.autoWorkoutNavigation}
            getExercises={() => useWorkout.getState().workout.exercises}
          />
        </View>
      </WorkoutKeyboard.Provider>
    </WorkoutConfigContext>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  // What takes the focus comes to rest above the timer, not behind it.
  list: inBrowser({ scrollPaddingBottom: REST_TIMER_HEIGHT + 2 * REST_TIMER_GAP }),
})
