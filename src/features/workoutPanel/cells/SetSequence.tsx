import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { SetType } from '#/api'
import { cellStyles } from '#/features/sets/cellStyles'
import { SetSequenceWithMenu } from '#/features/sets/SetSequenceWithMenu'
import { MagicCheckbox } from '#/ui'
import type { ExerciseSetPosition } from '#/workout/rows/workOrder'
import { useWorkoutContext } from '#/workout/WorkoutStoreContext'
import { usePanelActions } from '../usePanelActions'

interface Props extends ExerciseSetPosition {
  label: string
  /** What a screen reader calls the set. */
  name: string
  type: SetType
  wasDone: boolean
  isCheckbox: boolean
  isEditMode: boolean
}

/** The label of a set: the menu of its types or, where sets are ticked by hand, its checkbox. */
export const SetSequence = memo(function SetSequence(props: Props) {
  const { label, name, type, wasDone, isCheckbox, isEditMode, ...at } = props
  const useWorkout = useWorkoutContext()
  const { toggleDone } = usePanelActions()
  if (isCheckbox) {
    return (
      <View style={cellStyles.setCell}>
        <MagicCheckbox
          isChecked={wasDone}
          sequence={label}
          name={name}
          onPress={() => toggleDone(at)}
          style={styles.checkbox}
        />
      </View>
    )
  }
  return (
    <SetSequenceWithMenu
      isInMenu
      sequence={label}
      name={name}
      currentType={type}
      isDone={wasDone && !isEditMode}
      onSetTypeChange={(setType) =>
        useWorkout.dispatch({ type: '@workout/SET_WORKOUT_SET_TYPE', ...at, setType })
      }
    />
  )
})

// Wider than its column, and on a phone it ends two points beyond the window: 44 are left to hit.
const styles = StyleSheet.create({ checkbox: { minWidth: 46 } })
