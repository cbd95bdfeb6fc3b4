// The browser's history mirrors the app's: one entry for each screen that Back leads through. The
// app is always the one that knows; the browser only tells how many steps the user wants to go.
import { navigationRef } from '#/navigation/navigationService'
import { offerBack } from '#/platform/back/listeners'
import { useWorkoutKeyboardShown } from '#/ui/components/workoutKeyboardShown'
import { pathTo } from './addresses'
import { playEntrancesOnce } from './browserEntrances'
import { moveFocusTo } from './browserFocus'
import { openWhenSignedIn, placeOf } from './links'
import { type OpenScreens, openScreens, openTree, reopen } from './openScreens'
import { currentTrail, paneOf } from './panes'
import type { Place } from './places'
import { tabLayouts } from './stacks'
import { type PaneStates, type Tree, trailOf } from './trail'

/** One in the browser's history. It holds the screens for a reload. */
interface Entry extends OpenScreens {
  depth: number
  /** Lies beneath the first screen's own entry. */
  isFloor?: boolean
}

/**
 * A browser that has forgotten its oldest entries does not answer a move to them (Chromium 156). A busy
 * phone only answers late, and after this time that would pass for the user's own step back.
 */
const MOVE_TIME = 5000

const COVER = '[aria-modal=true], [role=dialog]'

const entry = (): Entry => ({ depth: 0, ...history.state })

let shownDepth = entry().depth
let shownAddress = location.href
let hasFloor = false
let ownMove: ReturnType<typeof setTimeout> | undefined
/** When the browser's Back or Forward has last changed the screen, on the clock of its events. */
let lastStep = 0

export const browserHistory = {
  /** The screens that were open when the page was reloaded. */
  restore: () => reopen(entry()),

  follow() {
    if (ownMove || !navigationRef.isReady()) return
    const surplus = entry().depth - (openTrail().length - 1)
    if (surplus <= 0) writeEntries(entry().depth)
    else moveBy(-surplus)
  },

  /** The next reload starts on the first screen. */
  forget: () => history.replaceState({ depth: entry().depth } satisfies Entry, '', '/'),
}

const openTrail = () => currentTrail(openTree())

function moveBy(steps: number) {
  ownMove = setTimeout(endOwnMove, MOVE_TIME)
  history.go(steps)
}

function endOwnMove() {
  clearTimeout(ownMove)
  ownMove = undefined
  // The app may have gone on meanwhile.
  writeEntries(Math.min(entry().depth, openTrail().length - 1))
}

playEntrancesOnce()

addEventListener('popstate', () => {
  if (!navigationRef.isReady()) return
  if (ownMove) return endOwnMove()
  takeStep()
  // React draws the other screen at the end of this turn, and until then taps are meant for the old one.
  queueMicrotask(() => {
    lastStep = performance.now()
  })
})

function takeStep() {
  if (entry().isFloor) {
    hasFloor = false
    if (shownDepth === 0) return isCovered() && offerBack() ? undefined : history.back()
  }
  const steps = entry().depth - shownDepth
  // An open sheet, menu, alert or keyboard takes the step. Its entry is returned to and not written
  // anew: Back skips entries that a page has added without being touched (Chromium 156).
  if (steps < 0 && isCovered() && offerBack()) return moveBy(-steps)
  // A screen without an address has left only that of one beneath it, which would close those above.
  if (steps > 0 && location.href !== shownAddress) openWhenSignedIn(placeOfEntry())
  for (let step = 0; step > steps; step--) goBack()
  setTimeout(() => {
    // A screen that has refused to leave is returned to in the same way.
    const refused = Math.min(-steps, openTrail().length - 1 - entry().depth)
    if (refused > 0 && !ownMove) moveBy(refused)
    else browserHistory.follow()
  })
}

// A page that hangs can answer Back before the taps that came first. They would open again what Back has
// closed (e2e/navigation.spec.ts).
addEventListener(
  'click',
  (event) => {
    // Keys and assistive technology press without a place, and right away.
    if (event.detail === 0 || event.timeStamp >= lastStep) return
    event.stopPropagation()
    event.preventDefault()
  },
  { capture: true },
)

// With a sheet open on the first screen Back would leave the app, as it has no entry to come from.
addEventListener('focusin', ({ target }) => {
  if (hasFloor || shownDepth > 0 || ownMove || !(target as Element).closest(COVER)) return
  hasFloor = true
  const { state } = history
  history.replaceState({ ...state, isFloor: true }, '')
  history.pushState(state, '')
})

/** The address of an entry may hold less than a reload would bring back. */
function placeOfEntry(): Place | undefined {
  const place = placeOf(location.href)
  const { root, panes = {} } = entry()
  const front = root && trailOf(root as Tree, panes as PaneStates).at(-1)
  return place && front?.name === place.name ? { ...place, params: front.params } : place
}

const isCovered = () => useWorkoutKeyboardShown.getState() || document.querySelector(COVER) !== null

function goBack() {
  const within = openTrail().at(-1)?.within
  const pane = typeof within === 'object' ? paneOf(within.tab)?.container : undefined
  if (pane?.canGoBack()) pane.goBack()
  else if (navigationRef.canGoBack()) navigationRef.goBack()
}

/** From the present entry up to the screen in front. */
function writeEntries(from: number) {
  const trail = openTrail()
  shownDepth = trail.length - 1
  let path = '/'
  trail.forEach((place, depth) => {
    const { within } = place
    // In a tab's pane it is the list beside it that a screen without an address stands for.
    if (typeof within === 'object' && within !== trail[depth - 1]?.within) {
      path = pathTo({ name: tabLayouts[within.tab].first, within }) ?? path
    }
    // Elsewhere a screen without an address keeps that of the screen beneath.
    path = pathTo(place) ?? path
    const state: Entry = depth === shownDepth ? { depth, ...openScreens() } : { depth }
    if (depth === from) history.replaceState(state, '', path)
    if (depth > from) history.pushState(state, '', path)
  })
  shownAddress = location.href
  const front = trail.at(-1)
  if (front) moveFocusTo(`${shownDepth} ${front.name}`)
  document.documentElement.dataset.screen = front?.name
}
