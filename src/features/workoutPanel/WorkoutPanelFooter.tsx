/*
 * Ends the panel with buttons that add exercises or a superset and reorder them, then the host's
 * rows, then a summary. The buttons act on the store from the context: a pick ends in one
 * ADD_EXERCISES action, and reordering is given the store itself. The summary keeps its own copy
 * of the rows and renews it once the store has been quiet for a while.
 */
import { type PropsWithChildren, startTransition, useEffect, useState } from 'react'
import { View } from 'react-native'
import { workoutPanelStyles } from '#/features/sets/cellStyles'
import { useLocalize } from '#/localization/LocalizationContext'
import { Divider, icons } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { countExercises } from '#/workout/arithmetic/counts'
import { withShownValues } from '#/workout/creation/toRoutine'
import type { WorkoutState } from '#/workout/state/types'
import { useWorkoutContext } from '#/workout/WorkoutStoreContext'
import { CurrentWorkoutSummary } from './CurrentWorkoutSummary'
import { reorderExercises } from './reorderExercises'
import { sheetIcons } from './sheets/sheetIcons'
import { usePickExercises } from './usePickExercises'

/** How long the exercises have to stay as they are before the summary follows them. */
const QUIET = 600

/** What every panel ends with. The host's own rows, as children, stand above the summary. */
export function WorkoutPanelFooter({ children }: PropsWithChildren) {
  const { t } = useLocalize()
  const useWorkout = useWorkoutContext()
  const pickExercises = usePickExercises()
  // Selects a boolean, so an edit redraws the footer only when the answer flips. A count of 1
  // gives false and hides the button.
  const canReorder = useWorkout(({ workout }) => countExercises(workout.exercises) > 1)

  function add(superset: boolean) {
    pickExercises((picked) => {
      // A superset needs two exercises or more: if just one is picked, 1 > 1 is false and it is
      // added as a plain exercise.
      const isSuperset = superset && picked.exercises.length > 1
      useWorkout.dispatch({ type: '@workout/ADD_EXERCISES', ...picked, isSuperset })
    }, superset)
  }

  return (
    <View style={workoutPanelStyles.footerRoot}>
      <Divider />
      <Row.Group variant="primary">
        <Row.Button
          testID="add-exercise-button"
          title={t('exercise.add_exercise')}
          icon={icons.plus}
          onPress={() => add(false)}
        />
        <Row.Button
          testID="add-superset-button"
          title={t('workout.add_superset')}
          icon={icons.plus}
          onPress={() => add(true)}
        />
        {canReorder && (
          <Row.Button
            title={t('workout.reorder_exercises')}
            icon={sheetIcons.reorder}
            onPress={() => reorderExercises(useWorkout)}
          />
        )}
      </Row.Group>
      {children}
      <SettledSummary />
    </View>
  )
}

/** Two figures are too much to draw between the digits of a number. */
function SettledSummary() {
  // Takes the functions of the store and no selection, so a change in the store does not redraw
  // the summary by itself.
  const { getState, subscribe } = useWorkoutContext()
  const [rows, setRows] = useState(() => countedRows(getState()))
  useEffect(() => {
    // As a transition the update may be interrupted, so a key pressed meanwhile is handled first.
    const follow = () => startTransition(() => setRows(countedRows(getState())))
    // This first run, without the long wait, catches changes made between the first render and the
    // subscription.
    let timer = setTimeout(follow)
    // Each change starts the wait anew: changes at 0, 300 and 500 ms lead to one update at 1100
    // ms.
    const unsubscribe = subscribe(() => {
      clearTimeout(timer)
      timer = setTimeout(follow, QUIET)
    })
    // The timer has to go as well, or it could still set rows of the former store after the
    // context has changed.
    return () => {
      unsubscribe()
      clearTimeout(timer)
    }
  }, [getState, subscribe])
  return <CurrentWorkoutSummary workoutExercises={rows} />
}

/** In a routine, what a set only shows is planned as well. */
const countedRows = ({ config, workout: { exercises } }: WorkoutState) =>
  config.isRoutineMode
    ? exercises.map((row) => ({ ...row, sets: row.sets.map(withShownValues) }))
    : exercises
