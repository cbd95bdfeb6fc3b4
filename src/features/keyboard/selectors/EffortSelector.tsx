import { StyleSheet } from 'react-native'
import { ButtonBase } from '../keys/ButtonBase'
import { KeyRow } from '../keys/KeyRow'
import type { EffortScale } from '../types'
import { effortChoices } from './choices'

interface Props {
  scale?: EffortScale
  /** An RPE, whichever scale is shown. */
  value?: number | null
  onSelect: (rpe: number | null) => void
}

/** The row of RPE or RIR values. A tap on the marked one clears the choice. */
export function EffortSelector({ scale = 'rpe', value, onSelect }: Props) {
  return (
    <KeyRow testID={`${scale}-selector`}>
      {effortChoices(scale).map(({ rpe, shown }) => (
        <ButtonBase
          key={rpe}
          variant={rpe === value ? 'primary' : 'secondary'}
          isSelected={rpe === value}
          label={String(shown)}
          textSize={20}
          style={styles.key}
          onPress={() => onSelect(rpe === value ? null : rpe)}
          testID={`rpe-keyboard-${shown}`}
        />
      ))}
    </KeyRow>
  )
}

const styles = StyleSheet.create({
  key: { marginHorizontal: 2 },
})
