import { expect, it } from 'vitest'
import { timeAgo } from './timeAgo'

it.each([
  { name: 'a comment from a clock that is ahead', time: '12:02', text: 'a few seconds ago' },
  { name: 'a comment of this morning', time: '09:00', text: '3 hours ago' },
  { name: 'a workout that is dated this evening', time: '18:00', text: 'in 6 hours' },
])('dates $name', ({ time, text }) => {
  expect(timeAgo(`2026-03-02T${time}`, '2026-03-02T12:00')).toBe(text)
})
