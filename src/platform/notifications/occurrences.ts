import dayjs from 'dayjs'
import type { Maybe } from '../common'
import type { Note, Trigger } from './types'

export interface Scheduled {
  note: Note
  trigger: Trigger
  scheduledAt: number
  /** The next time. */
  at: number
  /** What clocks show when a repeating note first comes. */
  clock?: string
}

type Dated = Extract<Trigger, { at: number }>

const steps = {
  daily: { size: 1, unit: 'day' },
  weekly: { size: 7, unit: 'day' },
  monthly: { size: 1, unit: 'month' },
} as const

/** Repeats keep their time of day when the clocks change, and their day after shorter months. */
export function nextTime(trigger: Trigger, scheduledAt: number, now: number): Maybe<number> {
  const isDated = 'at' in trigger
  if (isDated && trigger.at > now) return trigger.at
  if (isDated && !trigger.repeat) return null
  const start = dayjs(isDated ? trigger.at : scheduledAt)
  const step = isDated
    ? steps[trigger.repeat ?? 'daily']
    : { size: trigger.everyDays, unit: 'day' as const }
  for (let size = step.size; ; size += step.size) {
    const time = start.add(size, step.unit).valueOf()
    if (time > now) return time
  }
}

export const clockOf = (trigger: Trigger) =>
  'at' in trigger && trigger.repeat
    ? dayjs(trigger.at).format('YYYY-MM-DDTHH:mm:ss.SSS')
    : undefined

/** Repeats keep their time of day when the device travels, as those of a phone's system do. */
export function inThisZone(entry: Scheduled, now: number): Scheduled {
  const { trigger, scheduledAt, clock } = entry
  if (!clock || clock === clockOf(trigger)) return entry
  const moved = { ...trigger, at: dayjs(clock).valueOf() }
  return { ...entry, trigger: moved, at: nextTime(moved, scheduledAt, now) ?? entry.at }
}

/**
 * Where a phone's system repeats a note that first comes at `at`. It begins with the next day that
 * fits. If that is today, a whole period too early, the day before it is taken.
 */
export function repeatDays({ at, repeat = 'daily' }: Dated, now = Date.now()) {
  const first = dayjs(at)
  const { size, unit } = steps[repeat]
  const early = first.subtract(size, unit).isAfter(now) ? 1 : 0
  return {
    /** From Sunday, which is 0. */
    weekday: (first.day() + 7 - early) % 7,
    // Before the first of a month comes the last day that every month has.
    dayOfMonth: first.date() - early || 28,
  }
}

/** Drops what is past and moves repeats on to their next time. */
export function moveOn(schedule: Scheduled[], now: number): Scheduled[] {
  return schedule.flatMap((entry) => {
    const at = entry.at > now ? entry.at : nextTime(entry.trigger, entry.scheduledAt, now)
    return at === null ? [] : [{ ...entry, at }]
  })
}
