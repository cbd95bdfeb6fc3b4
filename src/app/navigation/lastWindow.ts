import type { InitialState } from '@react-navigation/native'
import { navigationRef } from '#/navigation/navigationService'
import { paneOf, paneStates } from './panes'
import type { PaneStates, Tree } from './trail'

let screens: { root: Tree; panes: PaneStates } | undefined

/**
 * The system may take the window of an app that waits, and Android also does so to draw texts in another
 * weight. The app itself runs on, and opens its next window with the same screens.
 */
export const lastWindow = {
  /** To be called while its navigators are still there. */
  keep() {
    if (!navigationRef.isReady()) return
    screens = { root: navigationRef.getRootState() as Tree, panes: paneStates() }
  },

  reopen(): InitialState | undefined {
    if (!screens) return undefined
    for (const [tab, pane] of Object.entries(screens.panes)) paneOf(tab)!.waiting = screensOf(pane)
    return screensOf(screens.root)
  },

  forget() {
    screens = undefined
  },
}

/** Without what navigators have been told to show: they would show that again. */
const screensOf = ({ index, history, routes }: Tree): InitialState => ({
  index,
  history,
  routes: routes.map(({ key, name, params, state }) =>
    state ? { key, name, state: screensOf(state) } : { key, name, params },
  ),
})
