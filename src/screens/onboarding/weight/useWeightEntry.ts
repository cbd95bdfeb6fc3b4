import { useState } from 'react'
import { useUserStore } from '#/auth/userStore'
import { entryOf, inUnit, typedEntry } from './weightEntry'

/**
 * A weight that follows the user's unit. What was entered is kept as it was and converted only for
 * showing, so switching to and fro never wears it down.
 */
export function useWeightEntry(initKilograms: number, decimals: number) {
  const unit = useUserStore(({ user }) => user.weightUnit)
  const [entered, setEntered] = useState(() => entryOf(initKilograms, unit, decimals))
  return {
    entry: inUnit(entered, unit, decimals),
    enter: (text: string) => setEntered(typedEntry(text, unit)),
  }
}
