import { onReturn } from '../app/onReturn'
import { isAwakeWanted, keepAwake } from './wakeLock'

// Browsers let the screen sleep again whenever the page was hidden (Chromium 156).
onReturn(() => {
  if (isAwakeWanted()) void keepAwake.activate()
})

export { keepAwake }
