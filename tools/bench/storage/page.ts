// Runs in the browser: the app's history and queue, on the browser's real database.
import { storage } from '#/platform/storage'
import { LATE_SNAPSHOTS } from '#/services/storage/storeNames'
import { duration } from '../results'

type Saving = typeof import('./saving')
let app: Saving

export const restore = () =>
  duration(async () => {
    await storage.ready(LATE_SNAPSHOTS)
    app = await import('./saving')
    await app.restoreLateHistory()
  })

export const count = () => app.count()
export const fill = (count: number) => app.fill(count)
export const saveOne = () => app.saveOne()
export const quickestSave = () => app.quickestSave()
export const rest = () => app.untilStored()

export function saveAndReload() {
  // Later, so that whoever asked for it gets an answer from this page.
  setTimeout(() => {
    void app.saveOne()
    location.reload()
  })
}
