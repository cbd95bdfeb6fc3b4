import { crash } from '#/platform/crash'
import type { Maybe, Off } from '../common'
import { registerWorker } from '../updates/serviceWorker'
import type { Note } from './types'

/** A note in the browser's tray, and whether a push message brought it. */
export interface Shown {
  note: Note
  isPush: boolean
}

/** Only a service worker can show notes that outlive the page; null where there is none. */
const worker = async () => ('Notification' in window ? registerWorker() : null)

export async function showNote(shown: Shown): Promise<boolean> {
  const tray = await worker()
  if (!tray || Notification.permission !== 'granted') return false
  const { id, title, body } = shown.note
  const options: NotificationOptions & { renotify: boolean } = {
    tag: id,
    // A replaced note is news all the same.
    renotify: true,
    data: shown,
  }
  if (title) options.body = body
  try {
    // At the first visit the worker may still be installing, and would refuse.
    await navigator.serviceWorker.ready
    await tray.showNotification(title ?? body ?? '', options)
    return true
  } catch (failure) {
    crash.capture(failure)
    return false
  }
}

export async function shownNotes(): Promise<{ note: Note; close(): void }[]> {
  const tray = await worker()
  const shown = (await tray?.getNotifications()) ?? []
  return shown.map((entry) => ({
    note: (entry.data as Shown).note,
    close: () => entry.close(),
  }))
}

/** Taps while a page of the app is open. */
export function onNotePress(listener: (pressed: Shown) => void): Off {
  if (!('serviceWorker' in navigator)) return () => {}
  const onMessage = ({ data }: MessageEvent<Shown>) => listener(data)
  navigator.serviceWorker.addEventListener('message', onMessage)
  return () => navigator.serviceWorker.removeEventListener('message', onMessage)
}

let initial: Promise<Maybe<Shown>> | undefined

/** The tap that opened this page. */
export function initialNotePress(): Promise<Maybe<Shown>> {
  initial ??= takeInitialPress()
  return initial
}

async function takeInitialPress(): Promise<Maybe<Shown>> {
  if (!('caches' in window)) return null
  const cache = await caches.open('notifications')
  const pressed = await cache.match('/pressed')
  await cache.delete('/pressed')
  return pressed ? pressed.json() : null
}
