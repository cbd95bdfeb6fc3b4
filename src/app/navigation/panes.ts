import { useWindowDimensions } from 'react-native'
import { create } from 'zustand'
import { Navigation, navigationRef } from '#/navigation/navigationService'
import type { Destination, TabName } from '#/navigation/params/all'
import { device } from '#/platform/device'
import { tabLayouts } from './stacks'
import { type PaneStates, type Tree, trailOf } from './trail'

interface Panes {
  /** Whether the window, on a tablet, is wide enough for a list with a detail pane beside it. */
  hasRoom: boolean
  /**
   * What the tabs that have been in front have. Behind another tab they keep it, with all that is
   * typed there, whatever becomes of the window.
   */
  tabs: Partial<Record<TabName, boolean>>
}

export const usePanes = create<Panes>(() => ({ hasRoom: device.build.isTabletDevice, tabs: {} }))

export const hasPane = (tab: TabName, { hasRoom, tabs } = usePanes.getState()) =>
  tabs[tab] ?? hasRoom

const LEAST_WIDTH = 600

export const useHasRoomForPanes = () => useWindowDimensions().width >= LEAST_WIDTH

export const paneOf = (tab: string) => tabLayouts[tab as TabName]?.pane?.navigator

export function paneStates(): PaneStates {
  const states = Object.keys(tabLayouts).flatMap((tab) => {
    const container = paneOf(tab)?.container
    return container?.isReady() ? [[tab, container.getRootState()]] : []
  })
  return Object.fromEntries(states)
}

export const currentTrail = (root = navigationRef.getRootState() as Tree) =>
  trailOf(root, paneStates())

/** For what needs more width than a list beside a pane has. */
export function navigateInPane(...destination: Destination) {
  const within = currentTrail().at(-1)?.within
  const pane = typeof within === 'object' ? paneOf(within.tab) : undefined
  if (pane?.isMounted()) pane.navigate(...destination)
  else Navigation.navigate(...destination)
}
