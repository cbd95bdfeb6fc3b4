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

/** The route of the root stack that leads to a place. A tab keeps its first screen beneath. */
export function rootRouteTo({ name, params, within }: Place): { name: string; params?: object } {
  if (!within) return { name, params }
  if (within === 'Modal') return { name: 'Modal', params: { screen: name, params } }
  const inTab = { screen: name, params, initial: false }
  return { name: within.tabSet, params: { screen: within.tab, params: inTab } }
}
