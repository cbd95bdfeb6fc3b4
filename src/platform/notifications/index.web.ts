import { app } from '#/platform/app'
import { storage } from '#/platform/storage'
import { timers } from '#/platform/timers'
import type { TimerHandle } from '#/platform/timers/types'
import { isSpeaker } from '../app/webSpeaker'
import { initialNotePress, onNotePress, showNote, shownNotes } from './browser'
import { clockOf, inThisZone, moveOn, nextTime, type Scheduled } from './occurrences'
import type { Notifications } from './types'

const DAY = 24 * 60 * 60 * 1000
const store = storage.instance('notifications')

function readSchedule() {
  const schedule: Scheduled[] = JSON.parse(store.getString('schedule') ?? '[]')
  return schedule.map((entry) => inThisZone(entry, Date.now()))
}

function saveSchedule(schedule: Scheduled[]) {
  store.set('schedule', JSON.stringify(schedule))
  setAlarm()
}

let alarm: TimerHandle | undefined

function setAlarm() {
  timers.clear(alarm)
  const next = Math.min(...readSchedule().map(({ at }) => at))
  // Browsers fire timers of more than 24 days at once (Chromium 156, Firefox 153, WebKitGTK 2.50).
  const delay = Math.min(Math.max(next - Date.now(), 0), DAY)
  alarm = next === Infinity ? undefined : timers.setTimeout(ring, delay)
}

function ring() {
  const now = Date.now()
  const schedule = readSchedule()
  const due = schedule.filter(({ at }) => at <= now)
  // The window that speaks for all shows the notes. Its change of the schedule sets the next alarm here.
  if (due.length > 0 && !isSpeaker()) return
  saveSchedule(moveOn(schedule, now))
  for (const { note } of due) {
    if (!note.isForAbsent || app.state() !== 'active') void notifications.show(note)
  }
}

// What came due while no page was open is dropped.
saveSchedule(moveOn(readSchedule(), Date.now()))
// Another window of the app has changed the schedule, and may close before it is due.
addEventListener('storage', setAlarm)

/**
 * Firefox and Safari let only a press ask the user, so a question of the app's own waits for the next
 * (Firefox 153, WebKitGTK 2.50).
 */
async function pressed() {
  if (navigator.userActivation?.isActive) return
  await new Promise((resolve) => addEventListener('click', resolve, { capture: true, once: true }))
}

const isAmong = (ids?: string[]) => (id: string) => !ids || ids.includes(id)

export const notifications: Notifications = {
  async requestPermission() {
    if (!('Notification' in window)) return 'denied'
    if (Notification.permission === 'default') await pressed()
    return (await Notification.requestPermission()) === 'granted' ? 'authorized' : 'denied'
  },
  createChannel: async ({ id }) => id,
  show: (note) => showNote({ note, isPush: false }),
  async schedule(note, trigger) {
    const scheduledAt = Date.now()
    const at = nextTime(trigger, scheduledAt, scheduledAt)
    const others = readSchedule().filter((entry) => entry.note.id !== note.id)
    saveSchedule(
      at === null
        ? others
        : [...others, { note, trigger, scheduledAt, at, clock: clockOf(trigger) }],
    )
    return at !== null
  },
  async cancelScheduled(ids) {
    const isCancelled = isAmong(ids)
    const schedule = readSchedule()
    const kept = schedule.filter(({ note }) => !isCancelled(note.id))
    if (kept.length < schedule.length) saveSchedule(kept)
  },
  async dismiss(ids) {
    const isDismissed = isAmong(ids)
    for (const { note, close } of await shownNotes()) if (isDismissed(note.id)) close()
  },
  displayed: async () => (await shownNotes()).map(({ note }) => note),
  scheduled: async () => readSchedule().map(({ note }) => note),
  onPress: (listener) =>
    onNotePress(({ note, isPush }) => {
      if (!isPush) listener(note)
    }),
  async getInitial() {
    const pressed = await initialNotePress()
    return pressed && !pressed.isPush ? pressed.note : null
  },
}
