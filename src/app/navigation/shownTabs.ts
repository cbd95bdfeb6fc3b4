import { navigationRef } from '#/navigation/navigationService'
import type { Tree } from './trail'

const root = () => (navigationRef.isReady() ? (navigationRef.getRootState() as Tree) : undefined)

/** The tabs, also while something covers them; none before the user has signed in. */
export const shownTabs = () => root()?.routes[0]?.state

/** This tab has no state before it is drawn. */
export function tabInFront() {
  const tabs = shownTabs()
  return tabs?.routes[tabs.index ?? 0]
}

/** Whether a tab shows the screen that it begins with, and nothing covers it. */
export function isFirstScreenInFront() {
  const tab = tabInFront()
  return tab !== undefined && (tab.state?.routes.length ?? 1) === 1 && root()?.routes.length === 1
}
