/*
 * Draws a horizontal row of training bands as checkboxes and hands the new list of chosen weights
 * to `onSelect` after a tap. The row joins the present bands, heaviest first and one per weight,
 * with chosen weights that no present band has any more. The component keeps no choice of its own:
 * the ticks follow from `selected`, so a tap shows only once the caller passes the new list back.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import { useBands } from '#/state/bands/bandStore'
import { Alert, EmptyPlaceholder, Icon, Spacing, Text, useColor } from '#/ui'
import { Touchable } from '#/ui/buttons/Touchable'
import { useUnits } from '#/workout/arithmetic/useUnits'
import { unmirrored } from '../keys/ButtonBase'
import { type FingerPress, isSecondHalf } from '../secondPress'
import { BandLoop } from './BandLoop'
import { heaviestFirst, MAX_BANDS, toggleBand } from './choices'

interface Props {
  /** Weights in kilograms: no two bands of a user have the same. */
  selected: readonly number[]
  onSelect: (weights: number[]) => void
}

export function BandSelector({ selected, onSelect }: Props) {
  const { t } = useLocalize()
  const { bands } = useBands()
  const { printUnits } = useUnits()
  const goneColor = useColor('inactive')
  // A set keeps bands that were deleted or given another weight since: they can still be taken back.
  const gone = selected
    .filter((weight) => !bands.some((band) => band.weight === weight))
    .map((weight) => ({ weight, color: goneColor }))
  // The digits of a hardware keyboard count the present ones alone, so those come first.
  const offered = [...heaviestFirst(bands), ...gone]
  if (offered.length === 0) return <EmptyPlaceholder title={t('bands.no_training_bands')} />

  // With five bands chosen, a tap on a sixth gets null from `toggleBand`, so the choice stays and
  // the alert appears; a tap on a chosen one still takes it out. Taking out the last gives an
  // empty list, which is truthy and so still reaches `onSelect`.
  function toggle(weight: number) {
    const next = toggleBand(selected, weight)
    if (next) onSelect(next)
    else Alert.alert(t('bands.max_resistance_band_count', { count: MAX_BANDS }))
  }

  // A weight can serve as the key: `heaviestFirst` keeps one band per weight, and a gone weight
  // equals none of those.
  return (
    <ScrollView horizontal contentContainerStyle={styles.row}>
      {offered.map(({ weight, color }) => (
        <Touchable
          key={weight}
          role="checkbox"
          aria-checked={selected.includes(weight)}
          aria-label={printUnits(weight)}
          onPress={(press?: FingerPress) => isSecondHalf(press?.nativeEvent) || toggle(weight)}
          style={styles.choice}
          pressedStyle={styles.pressed}
        >
          <Text variant="subhead" tabular>
            {printUnits(weight)}
          </Text>
          <View>
            <BandLoop weight={weight} color={color} width={30} height={80} />
            {selected.includes(weight) && (
              <View style={[StyleSheet.absoluteFill, styles.mark]}>
                <Icon type="AntDesign" name="check" size={20} style={unmirrored} />
              </View>
            )}
          </View>
        </Touchable>
      ))}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  row: { flexGrow: 1, justifyContent: 'center', alignItems: 'center' },
  choice: { minWidth: 44, alignItems: 'center', gap: 5, padding: Spacing.Base },
  pressed: { opacity: 0.5 },
  mark: { alignItems: 'center', justifyContent: 'center' },
})
