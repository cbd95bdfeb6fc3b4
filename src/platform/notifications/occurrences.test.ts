/*
 * Checks the date arithmetic behind scheduled notes: the next time of a trigger, the day a phone
 * repeats on, and the moves after a flight or a missed time. Expected times are local ones, so the
 * stubbed zone has to be in force whenever a text is turned into a number.
 */
import { afterAll, beforeAll, expect, it, vi } from 'vitest'
import { clockOf, inThisZone, moveOn, nextTime, repeatDays } from './occurrences'

// The clocks change there on 29 March and 25 October 2026.
beforeAll(() => vi.stubEnv('TZ', 'Europe/Warsaw'))
afterAll(() => vi.unstubAllEnvs())

/**
 * A text without an offset is read in the zone of the moment. The tables below hold texts because
 * they are built before `beforeAll` sets the zone.
 */
const time = (text: string) => new Date(text).getTime()

// The steps count from the first time, not from the last one. From 31 January one month gives 28
// February, which is not after now, and two give 31 March; a month added to 28 February would give
// 28 March.
it.each([
  {
    name: 'keeps a first time that lies days ahead',
    trigger: { at: '2026-05-11T08:30', repeat: 'weekly' as const },
    now: '2026-05-04T07:00',
    next: '2026-05-11T08:30',
  },
  {
    name: 'skips the times that were missed',
    trigger: { at: '2026-05-04T08:30', repeat: 'weekly' as const },
    now: '2026-05-20T09:00',
    next: '2026-05-25T08:30',
  },
  {
    name: 'keeps the time of day when the clocks change',
    trigger: { at: '2026-03-28T12:00', repeat: 'daily' as const },
    now: '2026-03-28T12:00',
    next: '2026-03-29T12:00',
  },
  {
    name: 'returns to the 31st after a shorter month',
    trigger: { at: '2026-01-31T12:00', repeat: 'monthly' as const },
    now: '2026-02-28T12:00',
    next: '2026-03-31T12:00',
  },
])('$name', ({ trigger, now, next }) => {
  const found = nextTime({ ...trigger, at: time(trigger.at) }, 0, time(now))
  expect(found && new Date(found)).toEqual(new Date(next))
})

it('counts days from the time of scheduling', () => {
  // The clocks go back on 25 October, so 30 times 24 hours would end at 17:00.
  const next = nextTime({ everyDays: 30 }, time('2026-10-01T18:00'), time('2026-10-01T18:00'))
  expect(next && new Date(next)).toEqual(new Date('2026-10-31T18:00'))
})

// 4 May 2026 is a Monday.
it.each([
  { repeat: 'weekly', now: '2026-05-04T13:00', at: '2026-05-11T12:00', on: { weekday: 1 } },
  { repeat: 'weekly', now: '2026-05-04T10:00', at: '2026-05-11T12:00', on: { weekday: 0 } },
  { repeat: 'weekly', now: '2026-05-03T10:00', at: '2026-05-10T12:00', on: { weekday: 6 } },
  { repeat: 'monthly', now: '2026-05-04T13:00', at: '2026-06-04T12:00', on: { dayOfMonth: 4 } },
  { repeat: 'monthly', now: '2026-05-04T10:00', at: '2026-06-04T12:00', on: { dayOfMonth: 3 } },
  { repeat: 'monthly', now: '2026-05-01T10:00', at: '2026-06-01T12:00', on: { dayOfMonth: 28 } },
] as const)('a phone repeats $repeat from $at, asked on $now, on $on', (given) => {
  const { repeat, now, at, on } = given
  // For 11 May asked on 4 May at 10:00, a week earlier is 4 May 12:00, still ahead, so Monday 1
  // becomes Sunday 0. At 13:00 it is past and 1 stays.
  expect(repeatDays({ at: time(at), repeat }, time(now))).toMatchObject(on)
})

it('repeats at the same time of day after a flight, but ends a rest when it is over', () => {
  const [at, now] = [time('2026-05-05T08:00'), time('2026-05-05T19:00')]
  const schedule = (['daily', undefined] as const).map((repeat) => {
    const trigger = { at, repeat }
    return { note: { id: '' }, trigger, scheduledAt: 0, at, clock: clockOf(trigger) }
  })
  vi.stubEnv('TZ', 'America/Los_Angeles')
  const [reminder, rest] = schedule.map((entry) => inThisZone(entry, now))
  // Has to be read while Los Angeles is in force. 08:00 there on 5 May is 17:00 in Warsaw, already
  // past at 19:00, hence the 6th.
  const eightThere = time('2026-05-06T08:00')
  vi.stubEnv('TZ', 'Europe/Warsaw')
  expect([reminder?.at, rest?.at]).toEqual([eightThere, at])
})

it('drops a single note that is past and moves a repeating one on', () => {
  // It also serves as now: a note due at this very moment counts as past.
  const at = time('2026-05-04T08:00')
  const schedule = [
    { note: { id: 'single' }, trigger: { at }, scheduledAt: 0, at },
    { note: { id: 'daily' }, trigger: { at, repeat: 'daily' as const }, scheduledAt: 0, at },
  ]
  expect(moveOn(schedule, at)).toMatchObject([{ note: { id: 'daily' }, at: at + 86_400_000 }])
})
