import { app } from '#/platform/app'
import { createTimers } from './deadlines'

/** A suspended app runs no timers: what fell due meanwhile comes when the user returns. */
export const timers = createTimers({
  onHeldUp: (check) =>
    app.onState((state) => {
      if (state === 'active') check()
    }),
})
