/*
 * Shows one kind of plate with its count and the buttons to change it. The count belongs to the
 * caller: a press computes the new number and hands it to onChange, and the cell changes only when
 * that number comes back as a prop.
 */
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import { Text, ThemedIcon } from '#/ui'
import { OpacityTouchable } from '#/ui/buttons/OpacityTouchable'
import { useIsTight } from '#/ui/layout/useIsTight'
import { useLiveText } from '#/ui/text/useLiveText'
import { PlateFace } from './PlateFace'
import type { Plate } from './plates'
import { useDrawingWidth } from './useDrawingWidth'

interface Props {
  plate: Plate
  /**
   * Undefined when the inventory has no entry for the plate. The number then stays blank, while
   * the buttons reckon with 0.
   */
  count?: number
  onChange: (count: number) => void
}

/**
 * A bar carries the same on both sides, and loadTheBar uses whole pairs only, so a single plate
 * would change nothing.
 */
const PAIR = 2

/** A cell of the inventory, whose count changes by pairs. */
export function OwnedPlate({ plate, count, onChange }: Props) {
  const { t } = useLocalize()
  const size = 0.3 * useDrawingWidth()
  const owned = count ?? 0
  const name = `${plate.weight} ${plate.units}`
  const live = useLiveText(count?.toString())
  // Below a pair the minus button is disabled, so the count can't turn negative. An odd count
  // stays odd: 3 goes to 1 or 5, and at 1 only adding is left.
  return (
    <View style={[styles.cell, useIsTight() && styles.line]}>
      <PlateFace plate={plate} size={size} />
      <View style={styles.stepper}>
        <OpacityTouchable
          testID={`plate-${plate.weight}-decrement`}
          aria-label={`${t('common.button.delete')} ${name}`}
          disabled={owned < PAIR}
          onPress={() => onChange(owned - PAIR)}
          style={styles.button}
        >
          <ThemedIcon name="remove-circle-outline" size={28} inactive={owned < PAIR} />
        </OpacityTouchable>
        <Text
          {...live}
          variant="headline"
          color={owned === 0 ? 'inactive' : undefined}
          tabular
          style={styles.count}
        >
          {count}
        </Text>
        <OpacityTouchable
          testID={`plate-${plate.weight}-increment`}
          aria-label={`${t('common.button.add')} ${name}`}
          onPress={() => onChange(owned + PAIR)}
          style={styles.button}
        >
          <ThemedIcon name="add-circle-outline" size={28} />
        </OpacityTouchable>
      </View>
    </View>
  )
}

/**
 * Three cells of 33.33% come to just under the full width, so they fit in a row without wrapping.
 * In a tight layout each cell takes a row of its own.
 */
const styles = StyleSheet.create({
  cell: { width: '33.33%', alignItems: 'center' },
  line: { width: '100%' },
  stepper: { flexDirection: 'row', alignItems: 'center' },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  count: { minWidth: 22, textAlign: 'center' },
})
