// Brings the loader of the parts that `import()` names.
import 'expo'
// Listens for failures from here on, also those of the snapshots.
import '#/platform/crash'
import { completeSignIn } from '#/platform/signIn/popup'
import { storage } from '#/platform/storage'
import { keepAppOnDevice } from '#/platform/updates/serviceWorker'
import { LATE_SNAPSHOTS } from '#/services/storage/storeNames'
import { prepare } from './src/app/prepare'

// In the pop-up that a sign-in opened, this page only hands back the answer.
// After this script's own turn: for a stack trace that reaches into it, V8 parses all of it again.
if (!completeSignIn()) Promise.resolve().then(start).catch(reportError)

async function start() {
  // The others come later: src/app/restored.ts.
  const snapshots = storage.ready(LATE_SNAPSHOTS)
  void prepare()
  // Stores restore themselves while their modules load, so their snapshots have to be there first.
  await snapshots
  const { isDownloading } = await import('./src/app/start')
  keepAppOnDevice(isDownloading)
}
