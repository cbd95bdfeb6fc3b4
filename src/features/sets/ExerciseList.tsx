import { type ComponentProps, useRef } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import { REST_TIMER_ROOM, useKeyboardMeasures } from '#/features/keyboard/measures'
import { WorkoutKeyboard } from '#/features/keyboard/WorkoutKeyboard'
import { isWeb } from '#/platform/flags'
import { readableWidth, SingleSwipeableProvider } from '#/ui'
import { isolation } from './isolation'

type ListProps = ComponentProps<typeof FlatList<string>>
type KeyboardProps = ComponentProps<typeof WorkoutKeyboard>

interface Props
  extends Omit<ListProps, 'data'>,
    Pick<KeyboardProps, 'getExercises' | 'autoNavigation' | 'showTimer' | 'startAt'> {
  /** Only their order: the list itself has nothing to redraw when a key is pressed. */
  keys: string[]
}

const itself = (key: string) => key

/** A page of exercises, and the keyboard on which their sets are typed. */
export function ExerciseList({ keys, startAt, ...others }: Props) {
  const { getExercises, autoNavigation, showTimer, ...props } = others
  const list = useRef<FlatList<string>>(null)
  const { inset } = useKeyboardMeasures()
  return (
    <WorkoutKeyboard.Provider>
      <View style={styles.screen}>
        <SingleSwipeableProvider>
          <FlatList
            {...props}
            ref={list}
            style={[isolation.box, showTimer && { marginBottom: inset + REST_TIMER_ROOM }]}
            data={keys}
            keyExtractor={itself}
            initialNumToRender={Math.max(2, (startAt?.exerciseIndex ?? 0) + 1)}
            // An exercise is many cells, and a tap waits for the batch that is being drawn.
            maxToRenderPerBatch={1}
            updateCellsBatchingPeriod={0}
            // All are drawn in turn, and stay: a row that was dropped would take the focus with it.
            disableVirtualization
            onEndReachedThreshold={Number.POSITIVE_INFINITY}
            keyboardShouldPersistTaps="handled"
            keyboardDismissMode={isWeb ? undefined : 'interactive'}
            contentInsetAdjustmentBehavior="automatic"
            automaticallyAdjustKeyboardInsets
            contentContainerStyle={[readableWidth, props.contentContainerStyle]}
          />
        </SingleSwipeableProvider>
        <WorkoutKeyboard list={list} {...{ getExercises, autoNavigation, showTimer, startAt }} />
      </View>
    </WorkoutKeyboard.Provider>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1 } })
