/*
 * Shows the tempo of a set in its own input and sends typed changes and the wish to copy from
 * above to the store. The cell keeps nothing itself: what was typed comes back through the tempo
 * prop.
 */
import { memo } from 'react'
import { View } from 'react-native'
import { TempoInput } from '#/features/keyboard/cells/TempoInput'
import type { InputPosition } from '#/features/keyboard/types'
import { cellStyles } from '#/features/sets/cellStyles'
import { useLocalize } from '#/localization/LocalizationContext'
import { useWorkoutContext } from '#/workout/WorkoutStoreContext'
import { inputStyles } from './cellProps'

interface Props extends InputPosition {
  tempo: string | null | undefined
  isSuperset: boolean
}

/**
 * The position without the input index goes into both actions, which find the set by it. The typed
 * tempo is passed on as the input reports it, null included.
 */
export const TempoCell = memo(function TempoCell({ tempo, isSuperset, inputIndex, ...at }: Props) {
  const { t } = useLocalize()
  const { dispatch } = useWorkoutContext()
  return (
    <View style={cellStyles.tempoCell}>
      <TempoInput
        {...at}
        inputIndex={inputIndex}
        label={t('workout_set.tempo')}
        value={tempo}
        disableTracking
        isSecondary={isSuperset}
        onChangeValue={(typed) => dispatch({ type: '@workout/SET_TEMPO', ...at, tempo: typed })}
        onCopyUp={() => dispatch({ type: '@workout/COPY_UP_TEMPO', ...at })}
        style={inputStyles.box}
        fontStyle={inputStyles.aside}
      />
    </View>
  )
})
