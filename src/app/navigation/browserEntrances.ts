// A screen that is covered is only hidden, and a browser starts every animation in it anew when it
// shows again. So an entrance is taken off its element once it is over, or cut short.

const ENTRANCE = /^(Fade|Slide|Zoom)In|^REA-ENTERING/

function forgetEntrance({ target, animationName }: AnimationEvent) {
  if (!(target instanceof HTMLElement) || !ENTRANCE.test(animationName)) return
  if (target.style.animationName !== animationName) return
  target.style.animationName = ''
  // Reanimated 4.7 keeps an element invisible until its entrance begins.
  target.style.visibility = ''
}

export function playEntrancesOnce() {
  addEventListener('animationend', forgetEntrance)
  addEventListener('animationcancel', forgetEntrance)
}
