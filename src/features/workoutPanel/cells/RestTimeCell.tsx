/*
 * Draws the rest before a set as a timer input and marks the one that is up next. The outer
 * component watches the store and boils its state down to one boolean; the inner one draws the
 * input and sends off changes. Both are memoized, so a store change that leaves the boolean alone
 * doesn't reach the input. The search for the next set is shared by the cells through a function
 * that works once per state object.
 */
import { memo, useDeferredValue } from 'react'
import { View } from 'react-native'
import { WorkoutInput } from '#/features/keyboard/cells/WorkoutInput'
import { REST_STEP } from '#/features/pickers/restTimes'
import { cellStyles } from '#/features/sets/cellStyles'
import { useLocalize } from '#/localization/LocalizationContext'
import { createStyleSheet, useStyles } from '#/ui'
import { oncePerObject } from '#/utils/oncePerObject'
import type { ExerciseSetPosition } from '#/workout/rows/workOrder'
import { findSetAfterRest } from '#/workout/state/positions'
import { useWorkoutContext } from '#/workout/WorkoutStoreContext'
import { usePanelActions } from '../usePanelActions'
import { inputStyles } from './cellProps'

interface Props extends ExerciseSetPosition {
  value: number | null | undefined
  isSuperset: boolean
}

// Every rest cell asks after every key.
const nextSetOf = oncePerObject(findSetAfterRest)

/** The rest before a set. That of the set which is up next stands out. */
export const RestTimeCell = memo(function RestTimeCell(props: Props) {
  const isNext = useWorkoutContext()((state) => {
    const next = state.config.isEditMode ? null : nextSetOf(state)
    // Without a next set the first comparison sets undefined against a number and fails, so
    // next.setIndex is never read from null. Both indexes have to match: if set 2 of exercise 1 is
    // next, set 2 of exercise 0 is not.
    return next?.exerciseIndex === props.exerciseIndex && next.setIndex === props.setIndex
  })
  // A tick is painted first, and then what follows from it in other sets.
  return <RestInput {...props} isNext={useDeferredValue(isNext)} />
})

/**
 * The deferral depends on this memo. In the urgent render isNext still has its old value, the
 * props are equal and the input is skipped; without the memo it would be drawn twice.
 */
const RestInput = memo(function RestInput(props: Props & { isNext: boolean }) {
  const { value, isSuperset, isNext, ...at } = props
  const { t } = useLocalize()
  const styles = useStyles(themed)
  const { dispatch } = useWorkoutContext()
  const { copyRest } = usePanelActions()

  // The text holds milliseconds as digits, so "90000" is stored as 90000. Null and empty text
  // become 0, where parseInt alone would give NaN. A stored 0 goes back to the input as null and
  // reads as no rest.
  function change(text: string | null) {
    const restTimeMs = Number.parseInt(text || '0', 10)
    dispatch({ type: '@workout/SET_GOAL_TIMER', ...at, restTimeMs })
  }

  return (
    <View style={cellStyles.restCell}>
      <WorkoutInput
        {...at}
        inputIndex={0}
        label={t('workout.rest_time')}
        isInMenu
        keyboardType="timer"
        mode="seconds"
        format="0:00"
        minWidth={45}
        disableTracking
        disableTimerAndStopwatch
        incrementBy={REST_STEP}
        isSecondary={isSuperset}
        value={value ? String(value) : null}
        onChangeValue={change}
        onCopyUp={() => copyRest(at)}
        style={inputStyles.box}
        fontStyle={isNext ? styles.next : inputStyles.aside}
      />
    </View>
  )
})

/**
 * The size is that of the aside style, so a rest doesn't jump when its set comes up; weight and
 * colour mark it.
 */
const themed = createStyleSheet(({ Secondary }) => ({
  next: { fontSize: 15, fontWeight: '600', color: Secondary },
}))
