/*
 * Presses one switch several times without waiting, then checks that the screen and the backend
 * agree and that exactly the planned answers were used up.
 */
import { expect, it, vi } from 'vitest'
import { flip } from './flip'

vi.mock('./showRefusal')

it.each([
  { name: 'the last of quick changes holds', presses: 4, answers: [true, true], ends: false },
  { name: 'a change that was undone is not sent', presses: 3, answers: [true], ends: true },
  { name: 'two refused changes end where they began', presses: 2, answers: [false], ends: false },
  {
    name: 'a refused second change leaves the first',
    presses: 2,
    answers: [true, false],
    ends: true,
  },
])('$name', async ({ presses, answers, ends }) => {
  const state = { shown: false, stored: false }
  const left = [...answers]
  const handle = {
    show(value: boolean) {
      state.shown = value
    },
    async send(value: boolean) {
      if (!left.shift()) throw new TypeError('offline')
      state.stored = value
      return value
    },
  }
  // `flip` shows a value before it first waits, so four presses ask for true, false, true, false.
  // Only the first and the last are sent.
  await Promise.all(Array.from({ length: presses }, () => flip('any', !state.shown, handle)))
  expect({ ...state, left }).toEqual({ shown: ends, stored: ends, left: [] })
})
