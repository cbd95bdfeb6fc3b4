import { requireOptionalNativeModule } from 'expo'
import { File } from 'expo-file-system'
import { liveActivity as standIn } from './standIn'
import type { LiveActivity, RestRecord } from './types'

const WORKOUT_LINK = 'trenvo://classic/training/new-workout'

/** In bytes. A photo would take more memory than the system gives a widget, and end the activity. */
const LARGEST_PICTURE = 150_000

/** Counts the changes, so that a picture that comes late brings no earlier rest back. */
let changes = 0

const load = async () => (await import('./RestActivity')).restActivities

async function show({ imageUrl, imagePreview, ...texts }: RestRecord, mayStart: boolean) {
  const change = ++changes
  const activities = await load()
  const props = { ...texts, startedAt: Date.now() }
  const end = new Date(Number(texts.timerEndTime))
  let [activity] = activities.getInstances()
  if (activity) await activity.update(props, end)
  else if (mayStart) activity = activities.start(props, WORKOUT_LINK, end)

  // The system refuses a picture that is much larger than its place.
  const source = imagePreview ?? imageUrl
  if (!activity || !source) return
  // Without a network the symbol stays.
  const picture = await share(source).catch(() => undefined)
  if (picture && change === changes) await activity.update({ ...props, picture }, end)
}

/** Puts a picture where the widget can read it, unless it is too large for one. */
async function share(source: string) {
  const { widgetsDirectory } = await import('expo-widgets')
  const shared = new File(widgetsDirectory, `${source.replace(/\W/g, '').slice(-60)}.jpg`)
  // The last change may still be fetching the same one.
  if (!shared.exists) await File.downloadFileAsync(source, shared, { idempotent: true })
  return shared.size > LARGEST_PICTURE ? undefined : shared.uri
}

const onLockScreen: LiveActivity = {
  start: (record) => show(record, true),
  update: (record) => show(record, false),
  async stop() {
    changes++
    await Promise.all((await load()).getInstances().map((activity) => activity.end('immediate')))
  },
}

export const liveActivity = requireOptionalNativeModule('ExpoWidgets') ? onLockScreen : standIn
