import { localCrash } from './local'

// From the first moment, because stores restore before the app starts.
addEventListener('error', ({ error }) => {
  // Without an error it is a notice of the browser, such as of a slow ResizeObserver (Chromium 156).
  if (error) localCrash.capture(error)
})
addEventListener('unhandledrejection', ({ reason }) => localCrash.capture(reason))

export { localCrash as crash }
