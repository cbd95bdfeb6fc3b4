/*
 * Edits what the calculator may use: the weight of the bar and the number of plates of each kind.
 * Changes go to the inventory hook as they are made, so there is no save button. The bar's text is
 * kept apart from its weight, because a half-typed number must stay in the field.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import { HapticFeedback } from '#/services/haptics'
import { ScreenScrollView, Spacing, Text } from '#/ui'
import { WeightThemedInput } from '#/ui/components/pickers/WeightThemedInput'
import { readNumber } from '#/workout/arithmetic/numbers'
import { Barbell } from './Barbell'
import { OwnedPlate } from './OwnedPlate'
import { getPlates, type Plate } from './plates'
import { usePlateInventory } from './usePlateInventory'

export default function PlateInventoryScreen() {
  const { t } = useLocalize()
  const { units, inventory, setInventory, barWeight, setBarWeight } = usePlateInventory()
  // Opened by its address, the screen may be there before the user's unit is.
  const [barText = String(barWeight), setBarText] = useState<string>()

  // From the first change on, the field shows its own text, so it can be emptied without the
  // stored weight springing back. Text that gives no finite number, or a negative one, stays
  // visible while the last valid weight is kept.
  function changeBar(text: string) {
    setBarText(text.replace(',', '.'))
    const weight = readNumber(text)
    if (Number.isFinite(weight) && weight >= 0) setBarWeight(weight)
  }

  function changeCount(plate: Plate, count: number) {
    // Builds a new list with one entry replaced, found by its weight. The other entries are
    // carried over as they are.
    setInventory(
      inventory.map((item) => (item.weight === plate.weight ? { ...item, count } : item)),
    )
    HapticFeedback.PlateTrigger(plate)
  }

  // The cells follow the known plates of the unit, not the inventory. A plate without an entry
  // still has its cell, and its count is undefined.
  return (
    <ScreenScrollView contentContainerStyle={styles.content}>
      <Barbell height={30} />
      <View style={styles.bar}>
        <Text weight="500">{t('bar_calculator.barbell_weight')}</Text>
        <WeightThemedInput
          testID="bar-weight-input"
          aria-label={t('bar_calculator.barbell_weight')}
          width={60}
          maxLength={5}
          value={barText}
          onChangeText={changeBar}
        />
      </View>
      <View style={styles.grid}>
        {getPlates(units).map((plate) => (
          <OwnedPlate
            key={plate.weight}
            plate={plate}
            count={inventory.find(({ weight }) => weight === plate.weight)?.count}
            onChange={(count) => changeCount(plate, count)}
          />
        ))}
      </View>
    </ScreenScrollView>
  )
}

const styles = StyleSheet.create({
  content: { gap: Spacing.Base, paddingTop: Spacing.Base, paddingBottom: Spacing.Large },
  bar: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.Large,
  },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: Spacing.Base, marginTop: Spacing.Base },
})
