import type { Off } from '#/platform/common'

/** Ends several subscriptions as one. */
export const all =
  (...offs: Off[]): Off =>
  () => {
    for (const off of offs) off()
  }
