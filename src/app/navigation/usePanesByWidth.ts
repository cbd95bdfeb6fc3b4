import { useLayoutEffect } from 'react'
import { navigationRef } from '#/navigation/navigationService'
import type { TabName } from '#/navigation/params/all'
import { device } from '#/platform/device'
import { openPlace } from './openPlace'
import { currentTrail, hasPane, useHasRoomForPanes, usePanes } from './panes'
import type { Place } from './places'
import { tabLayouts } from './stacks'

/**
 * A window can become too narrow for its panes, and wide again: the screen in front moves along. A
 * page that began narrow stays as it is, or turning a phone would close what is being typed.
 */
export function usePanesByWidth() {
  const isWide = useHasRoomForPanes()
  useLayoutEffect(() => {
    usePanes.setState({ hasRoom: device.build.isTabletDevice && isWide })
    fitPanes()
  }, [isWide])
}

/** Also to be called after each navigation: another tab may have come, or a form may be closed. */
export function fitPanes() {
  const front = navigationRef.isReady() ? currentTrail().at(-1) : undefined
  // What covers the tabs keeps its place, and the pane has time until it is closed.
  if (typeof front?.within !== 'object') return
  const { tab } = front.within
  const { first, pane } = tabLayouts[tab]
  if (!pane) return
  const roots: readonly string[] = pane.navigator.roots
  const { hasRoom } = usePanes.getState()
  // A page that began narrow can be reloaded in a wide window, with a chosen item over its list.
  const isOverList = hasRoom && roots.includes(navigationRef.getCurrentRoute()?.name ?? '')
  if (hasPane(tab) === hasRoom && !isOverList) return setPane(tab, hasRoom)
  // Moving builds a screen anew. What stacks on a chosen item is mostly a form, with something typed.
  if ([first, pane.first, ...roots].includes(front.name)) void movePane(front, tab, hasRoom)
}

const setPane = (tab: TabName, isThere: boolean) =>
  usePanes.setState(({ tabs }) => ({ tabs: { ...tabs, [tab]: isThere } }))

async function movePane(front: Place, tab: TabName, isThere: boolean) {
  setPane(tab, isThere)
  // After this turn the pane has come or gone.
  await undefined
  void openPlace(front)
}
