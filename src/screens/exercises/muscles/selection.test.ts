/*
 * Toggles the same group twice, feeding the first result into the second call; the abdominal share
 * outside the group must survive both.
 */
import { expect, it } from 'vitest'
import { BodySchema } from '#/workout/muscles/muscleGroups'
import { toggleMuscles } from './selection'

it('completes a partly selected group, and clears a whole one', () => {
  const completed = toggleMuscles({ BICEPS_LONG_HEAD: 70, ABS_UPPER: 5 }, BodySchema.BICEPS)
  expect(completed).toEqual({ BICEPS_LONG_HEAD: 70, BICEPS_SHORT_HEAD: 50, ABS_UPPER: 5 })
  expect(toggleMuscles(completed, BodySchema.BICEPS)).toEqual({ ABS_UPPER: 5 })
})
