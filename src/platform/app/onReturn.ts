import { app } from '#/platform/app'
import type { Off } from '../common'

/** Each time the user comes back to the app. */
export const onReturn = (listener: () => void): Off =>
  app.onState((state) => {
    if (state === 'active') listener()
  })
