import { useLayoutEffect } from 'react'
import { useWindowDimensions } from 'react-native'
import { navigationRef } from '#/navigation/navigationService'
import { device } from '#/platform/device'
import { browserHistory } from './browserHistory'
import { openPlace } from './openPlace'
import { currentTrail, paneOf, useHasPanes } from './panes'

const LEAST_WIDTH = 600

/**
 * A window can become too narrow for its panes, and wide again: the screen in front moves along. A
 * page that began narrow stays as it is, or turning a phone would close what is being typed.
 */
export function usePanesByWidth() {
  const hasRoom = useWindowDimensions().width >= LEAST_WIDTH
  useLayoutEffect(() => {
    if (device.build.isTabletDevice) void showPanes(hasRoom)
  }, [hasRoom])
}

async function showPanes(hasRoom: boolean) {
  if (hasRoom === useHasPanes.getState()) return
  const front = navigationRef.isReady() ? currentTrail().at(-1) : undefined
  useHasPanes.setState(hasRoom)
  // After this turn the panes have come or gone.
  await undefined
  if (typeof front?.within === 'object' && paneOf(front.within.tab)) void openPlace(front)
  else browserHistory.follow()
}
