/**
 * To be called when a gesture begins. What is dragged stays under the mouse, so the browser would
 * take the release for a click on it (Chromium 156).
 */
export function swallowClick() {
  const listening = new AbortController()
  const options = { capture: true, signal: listening.signal }
  const end = () => setTimeout(() => listening.abort())
  addEventListener('click', (event) => event.stopPropagation(), options)
  addEventListener('pointerup', end, options)
  addEventListener('pointercancel', end, options)
  // If the release has come already, the next press ends the waiting.
  addEventListener('pointerdown', end, options)
}
