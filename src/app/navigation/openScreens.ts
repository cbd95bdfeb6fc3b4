import type { InitialState } from '@react-navigation/native'
import { navigationRef } from '#/navigation/navigationService'
import type { TabName } from '#/navigation/params/all'
import { paneOf, paneStates } from './panes'
import { currentPhase } from './phase'
import { lasting, type Tree, withUndrawn } from './trail'

/** What is open, as far as it can be opened again. */
export interface OpenScreens {
  root?: InitialState
  panes?: Partial<Record<TabName, InitialState>>
}

let reopened: Tree = { routes: [] }

export const openTree = () => withUndrawn(navigationRef.getRootState() as Tree, reopened)

export function openScreens(): OpenScreens {
  const panes = Object.entries(paneStates()).map(([tab, state]) => [tab, lasting(state)])
  return { root: lasting(openTree()), panes: Object.fromEntries(panes) }
}

/** The state to start with. Nothing if the user has signed out since, or is in the other view. */
export function reopen({ root, panes = {} }: OpenScreens): InitialState | undefined {
  if (root?.routes[0]?.name !== currentPhase()) return undefined
  for (const [tab, state] of Object.entries(panes)) {
    const pane = paneOf(tab)
    if (pane) pane.waiting = state
  }
  reopened = root as Tree
  return root
}
