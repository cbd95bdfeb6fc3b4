import { useLayoutEffect } from 'react'
import { navigationRef } from '#/navigation/navigationService'
import { device } from '#/platform/device'
import { browserHistory } from './browserHistory'
import { openPlace } from './openPlace'
import { currentTrail, paneOf, useHasPanes, useHasRoomForPanes } from './panes'
import type { Place } from './places'
import { tabLayouts } from './stacks'

/**
 * A window can become too narrow for its panes, and wide again: the screen in front moves along. A
 * page that began narrow stays as it is, or turning a phone would close what is being typed.
 */
export function usePanesByWidth() {
  const isWide = useHasRoomForPanes()
  useLayoutEffect(() => {
    hasRoom = isWide
    fitPanes()
  }, [isWide])
}

let hasRoom = useHasPanes.getState()

/** Also to be called after each navigation: a screen that had to stay may have been left. */
export function fitPanes() {
  if (!device.build.isTabletDevice || hasRoom === useHasPanes.getState()) return
  const front = navigationRef.isReady() ? currentTrail().at(-1) : undefined
  if (!front || canMove(front)) void showPanes(front)
}

/** Moving builds a screen anew. What stacks on a chosen item is mostly a form, with something typed. */
function canMove({ name, within }: Place) {
  // What covers the tabs keeps its place, and the panes have time until it is closed.
  if (typeof within !== 'object') return false
  const { first, pane } = tabLayouts[within.tab]
  const movable: string[] = pane ? [first, pane.first, ...pane.navigator.roots] : [name]
  return movable.includes(name)
}

async function showPanes(front?: Place) {
  useHasPanes.setState(hasRoom)
  // After this turn the panes have come or gone.
  await undefined
  if (typeof front?.within === 'object' && paneOf(front.within.tab)) void openPlace(front)
  else browserHistory.follow()
}
