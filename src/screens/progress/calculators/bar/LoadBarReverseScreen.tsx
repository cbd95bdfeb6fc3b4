/*
 * Adds up a bar that the user loads by tapping plates. The plates of one side are the only state,
 * and the total, the drawing and the counts in the picker all follow from it. A plate enters
 * through add, which checks the room on the sleeve, and leaves by undo, by a press on the drawing
 * or by clearing.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { WeightUnit } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { HapticFeedback } from '#/services/haptics'
import { Alert, ScreenScrollView, SmallButton, Spacing, Text } from '#/ui'
import { useLiveText } from '#/ui/text/useLiveText'
import { toTitleCase } from '#/utils/texts'
import { Barbell } from './Barbell'
import { fitsOnSleeve, totalWeight } from './loading'
import { PlatePicker } from './PlatePicker'
import { getPlates, type Plate, standardBar } from './plates'

/** What a loaded bar weighs. It may be anybody's, so the user's own plates and bar don't count. */
export function LoadBarReverseScreen({ unit }: { unit: WeightUnit }) {
  const { t } = useLocalize()
  // Ordered from the collar outwards, with one item for each plate, so equal plates appear
  // repeatedly.
  const [side, setSide] = useState<Plate[]>([])
  const outermost = side.at(-1)

  function add(plate: Plate) {
    // Tested before it is stored, so the state never holds more than the sleeve takes. Removing
    // plates can't break that, which is why the other paths don't check.
    const loaded = [...side, plate]
    if (!fitsOnSleeve(loaded)) return Alert.alert(t('bar_calculator.to_many_plates'))
    HapticFeedback.PlateTrigger(plate)
    setSide(loaded)
  }

  // Takes off the plate that was added last, as add appends at the outer end. On an empty side
  // there is no haptic, and the slice stays empty.
  function undo() {
    if (outermost) HapticFeedback.PlateTrigger(outermost)
    setSide(side.slice(0, -1))
  }

  // The side counts twice and the bar once: 20 and 10 on a bar of 20 make 2 × 30 + 20 = 80.
  const total = `${totalWeight(side, standardBar(unit))} ${unit}`
  const live = useLiveText(total)

  return (
    <ScreenScrollView contentContainerStyle={styles.content}>
      <View style={styles.top}>
        <Barbell
          value={side}
          onRemove={(removed) => setSide(side.filter((_, index) => index !== removed))}
        />
        <View style={styles.buttons}>
          <SmallButton
            title={toTitleCase(t('common.button.undo'))}
            disabled={!outermost}
            onPress={undo}
          />
          <SmallButton
            title={t('common.button.clear')}
            disabled={!outermost}
            onPress={() => setSide([])}
          />
        </View>
      </View>
      <Text testID="bar-total" {...live} variant="largeTitle" tabular style={styles.total}>
        {total}
      </Text>
      <PlatePicker plates={getPlates(unit)} values={side} onSelect={add} />
    </ScreenScrollView>
  )
}

const styles = StyleSheet.create({
  content: {
    gap: Spacing.Large,
    paddingTop: Spacing.Large,
    paddingBottom: Spacing.Large,
    paddingHorizontal: Spacing.Horizontal,
  },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Spacing.Large },
  buttons: { flexShrink: 1, minWidth: 80, gap: Spacing.Base },
  total: { textAlign: 'center' },
})
