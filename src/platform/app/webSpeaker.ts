const NAME = 'trenvo-speaker'

// Pages without a secure address have no locks, so each of them speaks for itself.
let isOurs = !navigator.locks
let isInLine = false
const untilTaken = new Promise<never>(() => {})

/** Of all windows of the app, the one last in view signals to the user what all of them know. */
export const isSpeaker = () => isOurs

function begin() {
  isOurs = true
  return untilTaken
}

function end() {
  isOurs = false
  standInLine()
}

/** For when the window that speaks is closed. */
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
  if (!isOurs && !document.hidden) {
    navigator.locks.request(NAME, { steal: true }, begin).catch(end)
  }
}

if (navigator.locks) {
  if (document.hidden) standInLine()
  comeIntoView()
  addEventListener('focus', comeIntoView)
  document.addEventListener('visibilitychange', comeIntoView)
}
