import { useMemo } from 'react'
import { useUserStore } from '#/auth/userStore'
import { useStoredNumber, useStoredRecord } from '#/services/storage/useStored'
import { initialInventory, type PlateInventoryItem } from './loading'
import { standardBar } from './plates'

/** The plates and the bar that the user owns. Each unit has its own, and nothing is converted. */
export function usePlateInventory() {
  const units = useUserStore(({ user }) => user.weightUnit)
  const [stored, setInventory] = useStoredRecord<PlateInventoryItem[]>(`${units}_plate_inventory`)
  const [barWeight = standardBar(units), setBarWeight] = useStoredNumber(`${units}_bar_inventory`)
  return useMemo(() => {
    const inventory = Array.isArray(stored) ? stored : initialInventory(units)
    return { units, inventory, setInventory, barWeight, setBarWeight }
  }, [units, stored, setInventory, barWeight, setBarWeight])
}
