/*
 * Builds the page on which units are edited: a scrolling area for the children, an optional bar
 * below it and the keyboard for the set cells, all inside the keyboard's provider. The keyboard
 * gets the ref of the scrolling area and a callback for the exercises, which are numbered from 1.
 * Without a unit, that callback gives an empty list.
 */
import { type ComponentRef, type PropsWithChildren, type ReactNode, useRef } from 'react'
import { type ScrollView, StyleSheet, View } from 'react-native'
import { useKeyboardClearance } from '#/features/keyboard/measures'
import { WorkoutKeyboard } from '#/features/keyboard/WorkoutKeyboard'
import type { CycleExercise, CycleUnit } from '#/state/generator/records'
import { NestableScrollContainer } from '#/ui/lists/NestableDraggableFlatList'

interface Props extends PropsWithChildren {
  /** The unit on show. */
  getUnit(): CycleUnit | undefined
  /**
   * Stands outside the scrolling area, so it keeps its place while the page moves.
   */
  bar?: ReactNode
}

/** Supersets lose their marks, or the keyboard would alternate between their members. */
const getExercisesKeyboardArray = (exercises: readonly CycleExercise[] = []) =>
  exercises.map(({ sets }, index) => ({ sets, sequence: index + 1, isSuperset: false }))

/** The scrolling page of a screen that edits units, with its keyboard. */
export function EditorFrame({ getUnit, bar, children }: Props) {
  const list = useRef<ComponentRef<typeof ScrollView>>(null)
  // Goes on the content rather than on the frame, so it is scrolled along with the last rows.
  const paddingBottom = useKeyboardClearance()

  return (
    <WorkoutKeyboard.Provider>
      <View style={styles.screen}>
        <NestableScrollContainer
          ref={list}
          keyboardDismissMode="interactive"
          automaticallyAdjustKeyboardInsets
          contentContainerStyle={{ paddingBottom }}
        >
          {children}
        </NestableScrollContainer>
        {bar}
        <WorkoutKeyboard
          list={list}
          hideCopyPrev
          getExercises={() => getExercisesKeyboardArray(getUnit()?.exercises)}
        />
      </View>
    </WorkoutKeyboard.Provider>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1 } })
