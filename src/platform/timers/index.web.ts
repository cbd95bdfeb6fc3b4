import { app } from '#/platform/app'
import { createTimers } from './deadlines'

// Browsers slow the timers of a hidden page down to one a minute, but not those of its workers.
const source = 'onmessage = ({ data: delay }) => setTimeout(postMessage, delay, delay)'
const worker = new Worker(URL.createObjectURL(new Blob([source], { type: 'text/javascript' })))

export const timers = createTimers({
  onHeldUp(check) {
    worker.onmessage = check
    // A computer that slept holds up workers as well.
    app.onState(check)
  },
  remind: (delay) => worker.postMessage(delay),
})
