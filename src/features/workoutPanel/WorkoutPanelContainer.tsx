import { type ReactNode, useState } from 'react'
import { useShallow } from 'zustand/shallow'
import {
  WorkoutConfigContext,
  type WorkoutPanelConfig,
} from '#/features/keyboard/WorkoutConfigContext'
import { workoutPanelStyles } from '#/features/sets/cellStyles'
import { ExerciseList } from '#/features/sets/ExerciseList'
import { findPlaceToGoOn } from '#/workout/rows/workOrder'
import { useWorkoutStore } from '#/workout/state/stores'
import { useWorkoutContext } from '#/workout/WorkoutStoreContext'
import { isHalfTyped, isSettled, placeToBegin } from './typingOrder'
import { WorkoutExerciseRow } from './WorkoutExerciseRow'

interface Props {
  header: ReactNode
  /** Its height also lets the last set rise above the keyboard. */
  footer: ReactNode
  config: WorkoutPanelConfig
}

/**
 * The list on which workouts and routines are logged and edited, set by set. Its host chooses the
 * store with `WorkoutStoreContext`.
 */
export function WorkoutPanelContainer({ config, ...ends }: Props) {
  const useWorkout = useWorkoutContext()
  const keys = useWorkout(useShallow(({ workout }) => workout.exercises.map(({ key }) => key)))
  const isEditMode = useWorkout((state) => state.config.isEditMode)
  const [startAt] = useState(() =>
    useWorkout === useWorkoutStore
      ? findPlaceToGoOn(useWorkout.getState().workout.exercises)
      : undefined,
  )

  return (
    <WorkoutConfigContext value={config}>
      <ExerciseList
        {...ends}
        keys={keys}
        renderRow={(key) => <WorkoutExerciseRow rowKey={key} />}
        testID="scrollView"
        showsVerticalScrollIndicator={false}
        scrollToOverflowEnabled
        contentContainerStyle={workoutPanelStyles.container}
        showTimer={!isEditMode}
        startAt={startAt}
        autoNavigation={config.autoWorkoutNavigation}
        getExercises={() => useWorkout.getState().workout.exercises}
        // Not by its tick: an editor sets none, and whoever ticks by hand may do so later.
        isDone={(at) => isSettled(useWorkout.getState(), at)}
        isHalfTyped={(at) => isHalfTyped(useWorkout.getState(), at)}
        placeToBegin={(at) => placeToBegin(useWorkout.getState(), at)}
      />
    </WorkoutConfigContext>
  )
}
