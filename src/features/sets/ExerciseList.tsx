import { type ComponentProps, type ComponentRef, Fragment, type ReactNode, useRef } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import type { GridShape } from '#/features/keyboard/grid/moves'
import { REST_TIMER_ROOM, useKeyboardMeasures } from '#/features/keyboard/measures'
import { WorkoutKeyboard } from '#/features/keyboard/WorkoutKeyboard'
import { isWeb } from '#/platform/flags'
import { readableWidth, SingleSwipeableProvider } from '#/ui'
import { useGrowth } from '#/ui/lists/useGrowth'
import { exerciseHeight } from './cellStyles'
import { isolation } from './isolation'

type KeyboardProps = ComponentProps<typeof WorkoutKeyboard>

interface Props
  extends ComponentProps<typeof ScrollView>,
    Pick<KeyboardProps, keyof GridShape | 'showTimer' | 'startAt'> {
  /** Only their order: the list itself has nothing to redraw when a key is pressed. */
  keys: string[]
  renderRow: (key: string, index: number) => ReactNode
  header?: ReactNode
  footer?: ReactNode
}

/** A page of exercises, and the keyboard on which their sets are typed. */
export function ExerciseList({ keys, renderRow, header, footer, startAt, ...others }: Props) {
  const { getExercises, isDone, isHalfTyped, placeToBegin, ...more } = others
  const { autoNavigation, showTimer, ...props } = more
  const list = useRef<ComponentRef<typeof ScrollView>>(null)
  const { inset } = useKeyboardMeasures()

  // An exercise is many cells. The one at which the list opens comes first, its neighbours in turn.
  const start = startAt?.exerciseIndex ?? 0
  const furthest = Math.max(start, keys.length - 1 - start)
  const reach = useGrowth(furthest + 1)
  const roomFor = (index: number) => exerciseHeight(getExercises()[index]?.sets.length ?? 0)

  return (
    <WorkoutKeyboard.Provider>
      <View style={styles.screen}>
        <SingleSwipeableProvider>
          <ScrollView
            {...props}
            ref={list}
            style={[isolation.box, showTimer && { marginBottom: inset + REST_TIMER_ROOM }]}
            // For phones, when an exercise further up turns out higher than the room for it.
            maintainVisibleContentPosition={
              reach > furthest ? undefined : { minIndexForVisible: 0 }
            }
            keyboardShouldPersistTaps="handled"
            keyboardDismissMode={isWeb ? undefined : 'interactive'}
            contentInsetAdjustmentBehavior="automatic"
            automaticallyAdjustKeyboardInsets
            contentContainerStyle={[readableWidth, props.contentContainerStyle]}
          >
            {header}
            {keys.map((key, index) => (
              <Fragment key={key}>
                {Math.abs(index - start) <= reach ? (
                  renderRow(key, index)
                ) : (
                  <View style={{ height: roomFor(index) }} />
                )}
              </Fragment>
            ))}
            {footer}
          </ScrollView>
        </SingleSwipeableProvider>
        <WorkoutKeyboard
          list={list}
          {...{ getExercises, isDone, isHalfTyped, placeToBegin }}
          {...{ autoNavigation, showTimer, startAt }}
        />
      </View>
    </WorkoutKeyboard.Provider>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1 } })
