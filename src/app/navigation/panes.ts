import { useWindowDimensions } from 'react-native'
import { create } from 'zustand'
import { navigationRef } from '#/navigation/navigationService'
import type { TabName } from '#/navigation/params/all'
import { device } from '#/platform/device'
import { tabLayouts } from './stacks'
import { type PaneStates, type Tree, trailOf } from './trail'

/** Whether lists have a detail pane beside them: on a tablet, unless its window is too narrow. */
export const useHasPanes = create(() => device.build.isTabletDevice)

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

export const currentTrail = () => trailOf(navigationRef.getRootState() as Tree, paneStates())
