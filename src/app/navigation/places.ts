import type { TabName } from '#/navigation/params/all'
import { holds, modalGroups, type TabSetName, tabLayouts, tabSets } from './stacks'

/** A screen and where it is shown: in a tab, in the modal stack, or on the root stack. */
export interface Place {
  name: string
  params?: object
  within?: { tabSet: TabSetName; tab: TabName } | 'Modal'
}

export const tabsOf = (tabSet: TabSetName) => tabSets[tabSet].tabs.map((tab) => ({ tabSet, tab }))

const otherTabSet = (shown: TabSetName) => (shown === 'Tabs' ? 'CoachTabs' : 'Tabs')

/**
 * Where a screen opens that no stack in front has. The modal stack comes first, since closing it
 * leaves the user where they were.
 */
export function homeOf(name: string, shown: TabSetName): Place['within'] {
  if (holds(modalGroups, name)) return 'Modal'
  return [...tabsOf(shown), ...tabsOf(otherTabSet(shown))].find(({ tab }) =>
    holds(tabLayouts[tab].groups, name),
  )
}

/**
 * The route of the root stack that leads to a place. A tab keeps its first screen beneath. One that
 * is not drawn yet is given both as its state: if a reload has brought it back, it would open with
 * what it had then, and drop the name of a screen.
 */
export function rootRouteTo(
  { name, params, within }: Place,
  drawnTabs: readonly string[] = [],
): { name: string; params?: object } {
  if (!within) return { name, params }
  if (within === 'Modal') return { name: 'Modal', params: { screen: name, params } }
  const { tabSet, tab } = within
  const { first } = tabLayouts[tab]
  const beneath = name === first ? [] : [{ name: first }]
  const inTab = drawnTabs.includes(tab)
    ? { screen: name, params, initial: false }
    : { state: { routes: [...beneath, { name, params }] } }
  return { name: tabSet, params: { screen: tab, params: inTab } }
}
