import { app } from '#/platform/app'
import { createTimers } from './deadlines'

// Browsers slow the timers of a hidden page down to one a minute, but not those of its workers
// (Chromium 156).
const source = 'onmessage = ({ data: delay }) => setTimeout(postMessage, delay, delay)'
let worker: Worker | undefined

export const timers = createTimers({
  // A computer that slept holds up workers as well.
  onHeldUp: app.onState,
  remind(delay, check) {
    worker ??= new Worker(URL.createObjectURL(new Blob([source], { type: 'text/javascript' })))
    worker.onmessage = check
    worker.postMessage(delay)
  },
})
