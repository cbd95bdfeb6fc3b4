/*
 * Checks `timeAgo` against a fixed present, in English and then with Arabic plurals.
 */
import dayjs from 'dayjs'
import { afterEach, expect, it } from 'vitest'
import { loadDateLocale } from './dateLocales'
import { timeAgo } from './timeAgo'

// The locale of dayjs is global, so the Arabic cases would otherwise leak into later ones.
afterEach(() => void dayjs.locale('en'))

// Full days are counted by midnights: 38 hours from 07:00 on the 2nd cross one, 34 hours from
// 21:00 cross two.
it.each([
  { name: 'a comment from a clock that is ahead', time: '12:02', text: 'a few seconds ago' },
  { name: 'a comment of this morning', time: '09:00', text: '3 hours ago' },
  { name: 'a workout that is dated this evening', time: '18:00', text: 'in 6 hours' },
  { name: 'a workout 38 hours later', time: '07:00', now: '03T21:00', text: 'a day ago' },
  { name: 'a workout 34 hours later', time: '21:00', now: '04T07:00', text: '2 days ago' },
])('dates $name', ({ time, now = '02T12:00', text }) => {
  expect(timeAgo(`2026-03-02T${time}`, `2026-03-${now}`)).toBe(text)
})

it.each([
  { time: '11:59:40', text: 'منذ ثوانٍ' },
  { time: '11:58', text: 'منذ دقيقتين' },
  { time: '11:52', text: 'منذ 8 دقائق' },
  { time: '11:30', text: 'منذ 30 دقيقة' },
])('counts the time since $time as Arabic does', async ({ time, text }) => {
  // The locale must be set before the call, since `timeAgo` takes none.
  dayjs.locale(await loadDateLocale('ar'))
  expect(timeAgo(`2026-03-02T${time}`, '2026-03-02T12:00')).toBe(text)
})
