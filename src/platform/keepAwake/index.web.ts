import { isAwakeWanted, keepAwake } from './wakeLock'

// Browsers let the screen sleep again whenever the page was hidden.
document.addEventListener('visibilitychange', () => {
  if (document.visibilityState === 'visible' && isAwakeWanted()) void keepAwake.activate()
})

export { keepAwake }
