import type { announce as Announce } from './announce'

/**
 * A browser reads out what is added to a live region that was there before, so index.html has one. The same text
 * once more would be no change, unless it comes in an element of its own.
 */
export const announce: typeof Announce = (text) => {
  const message = document.createElement('p')
  message.textContent = text
  document.getElementById('announcement')?.replaceChildren(message)
}
