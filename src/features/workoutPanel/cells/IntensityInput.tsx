/*
 * Shows the effort of a set in a cell of its own and sends a newly chosen one to the workout
 * store. A preference and the edit mode decide whether the cell is tracked, and from that follow
 * its prefix and its font style. The cell keeps no state: the text is worked out from the stored
 * RPE on every render.
 */
import { memo } from 'react'
import { View } from 'react-native'
import { WorkoutInput } from '#/features/keyboard/cells/WorkoutInput'
import type { InputPosition } from '#/features/keyboard/types'
import { cellStyles } from '#/features/sets/cellStyles'
import { useIntensityScale, useWorkoutFlag } from '#/state/preferences/workoutFlags'
import { useWorkoutContext } from '#/workout/WorkoutStoreContext'
import { inputStyles } from './cellProps'
import { useEffortText } from './useEffortText'

interface Props extends InputPosition {
  rpe: number | null
  isSuperset: boolean
  isEditMode: boolean
}

export const IntensityInput = memo(function IntensityInput(props: Props) {
  // What is left in "at" locates the set and is spread into the store actions, so the index of the
  // input is taken out and given to the input alone.
  const { rpe, isSuperset, isEditMode, inputIndex, ...at } = props
  const { dispatch } = useWorkoutContext()
  const scale = useIntensityScale()
  // Otherwise the effort is chosen together with the repetitions.
  const isTracked = useWorkoutFlag('intensitySeparatedInput') && !isEditMode
  const text = useEffortText(rpe, isTracked ? '' : '@')
  return (
    <View style={cellStyles.rpeCell}>
      <WorkoutInput
        {...at}
        inputIndex={inputIndex}
        label={scale}
        keyboardType="rpe"
        type={scale === 'RIR' ? 'rir' : 'rpe'}
        rpe={rpe}
        value={text}
        placeholder="-"
        disableTracking={!isTracked}
        isSecondary={isSuperset}
        onRPEChange={(chosen) => dispatch({ type: '@workout/SET_RPE', ...at, rpe: chosen })}
        onCopyUp={() => dispatch({ type: '@workout/SET_PREV_SET_RESULT', ...at })}
        style={inputStyles.box}
        fontStyle={!isTracked && inputStyles.aside}
      />
    </View>
  )
})
