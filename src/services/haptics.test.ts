/*
 * Checks the steps of the plate impact: 20 is already heavy, 10 is already medium, and 1.25 falls
 * through both comparisons to light.
 */
import { expect, it, vi } from 'vitest'
import { haptics } from '#/platform/haptics'
import { HapticFeedback } from './haptics'

it.each([
  { weight: 20, kind: 'impactHeavy' },
  { weight: 15, kind: 'impactMedium' },
  { weight: 10, kind: 'impactMedium' },
  { weight: 1.25, kind: 'impactLight' },
])('answers a plate of $weight with $kind', ({ weight, kind }) => {
  const trigger = vi.spyOn(haptics, 'trigger')
  HapticFeedback.PlateTrigger({ weight })
  expect(trigger).toHaveBeenLastCalledWith(kind)
})
