// From the start, or the first signal would come before this window knows whether it speaks.
import './webSpeaker'
import { back } from '#/platform/back'
import { appearance } from './appearance'
import type { App } from './types'
import { direction } from './webDirection'

const FADE = 250

/**
 * A browser page is either hidden or not, so "inactive" does not occur here.
 */
const state = () => (document.hidden ? 'background' : 'active')

export const app: App = {
  ...appearance,
  ...direction,
  state,
  onState(listener) {
    const tell = () => listener(state())
    document.addEventListener('visibilitychange', tell)
    return () => document.removeEventListener('visibilitychange', tell)
  },
  // With "?detox=1" in the address, "detox" gives "1"; an absent name gives null.
  startArgument: (name) => new URLSearchParams(location.search).get(name),
  restart() {
    // Must come before the reload, or a page still held would make the browser ask first.
    back.releasePage()
    location.reload()
  },
  exit: () => false,
  setLanguage(code) {
    document.documentElement.lang = code
  },
  async hideLaunchScreen({ fade }) {
    const picture = document.getElementById('launch-screen')
    if (!picture) return
    // Presses reach the app beneath while the picture fades.
    picture.style.pointerEvents = 'none'
    // Waits for the fade to end, or the removal below would cut it short.
    if (fade) await picture.animate({ opacity: 0 }, { duration: FADE, fill: 'forwards' }).finished
    picture.remove()
  },
  setStatusBar() {},
  setButtonBar() {},
  silenceWarnings() {},
}
