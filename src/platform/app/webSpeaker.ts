const NAME = 'trenvo-speaker'

// Pages without a secure address have no locks, so each of them speaks for itself.
let isOurs = !navigator.locks
let isInLine = false
const untilTaken = new Promise<never>(() => {})

/**
 * Of all windows of the app, the one last in view signals to the user what all of them know. Browsers
 * keep a window silent until something is pressed in it, so until then it leaves that to another
 * (Chromium 156, Firefox 153, WebKitGTK 2.50).
 */
export const isSpeaker = () => isOurs

function begin() {
  isOurs = true
  return untilTaken
}

function end() {
  isOurs = false
  standInLine()
}

/** For when no window speaks, or the one that does is closed. */
function standInLine() {
  if (isInLine) return
  isInLine = true
  const take = () => {
    isInLine = false
    return begin()
  }
  navigator.locks.request(NAME, take).catch(end)
}

function comeIntoView() {
  const maySound = navigator.userActivation?.hasBeenActive ?? true
  if (!isOurs && !document.hidden && maySound) {
    navigator.locks.request(NAME, { steal: true }, begin).catch(end)
  }
}

if (navigator.locks) {
  standInLine()
  addEventListener('focus', comeIntoView)
  addEventListener('click', comeIntoView, { capture: true })
  document.addEventListener('visibilitychange', comeIntoView)
}
