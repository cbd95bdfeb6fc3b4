import { useState } from 'react'
import { typedKilos } from '#/workout/arithmetic/typedWeight'
import { units } from '#/workout/arithmetic/units'
import { useUnits } from '#/workout/arithmetic/useUnits'

/**
 * A weight as it is typed into a form. It follows the user's unit, which another device may change:
 * 81 kg would otherwise be saved as 81 lb.
 */
export function useWeightText<Text extends string | undefined>(initial: Text) {
  const { unit } = useUnits()
  const [typed, setTyped] = useState<{ text: Text | string; unit: typeof unit }>({
    text: initial,
    unit,
  })
  const setText = (text: string) => setTyped({ text, unit })

  if (!typed.text || typed.unit === unit) return [typed.text, setText] as const
  return [units.getCurrentUnit(unit, typedKilos(typed.unit, typed.text)), setText] as const
}
