import type { announce as Announce } from './announce'

/** A browser reads out what changes in a live region that was there before, so index.html has one. */
export const announce: typeof Announce = (text) => {
  const region = document.getElementById('announcement')
  if (region) region.textContent = text
}
