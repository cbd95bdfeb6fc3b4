import type { InitialState } from '@react-navigation/native'
import type { TabName } from '#/navigation/params/all'
import { routeOf } from '../routes/all'
import { addressParams, owesAnswer } from './addresses'
import type { Place } from './places'
import { isTabSet, type TabSetName, tabLayouts } from './stacks'

/** The state of a navigator, mounted or only remembered. */
export interface Tree {
  index?: number
  /** Only tabs have one. */
  history?: unknown[]
  routes: { key?: string; name: string; params?: object; state?: Tree }[]
}

export type PaneStates = Partial<Record<TabName, Tree>>

/** The screens that Back leads through, the one in front last. */
export function trailOf(root: Tree, panes: PaneStates): Place[] {
  return root.routes.flatMap((route) => {
    if (isTabSet(route.name) && route.state) return trailOfTabs(route.name, route.state, panes)
    return trailOfStack([route], route.name === 'Modal' ? 'Modal' : undefined)
  })
}

function trailOfTabs(tabSet: TabSetName, { routes, history = [] }: Tree, panes: PaneStates) {
  return history.flatMap((visit) => {
    const route = routes.find(({ key }) => key === (visit as { key: string }).key)
    if (!route) return []
    const tab = route.name as TabName
    const within = { tabSet, tab }
    const own = trailOfStack(route.state?.routes ?? [{ name: tabLayouts[tab].first }], within)
    const [chosen, ...above] = trailOfStack(panes[tab]?.routes ?? [], within)
    // A pane's first screen has no way back: it stands for the list beside it.
    const isChosen = chosen && chosen.name !== tabLayouts[tab].pane?.first
    return [...(isChosen ? own.with(-1, chosen) : own), ...above]
  })
}

const trailOfStack = (routes: Tree['routes'], within: Place['within']): Place[] =>
  routes.flatMap(({ name, params, state }) =>
    state ? trailOfStack(state.routes, within) : { name, params, within },
  )

/** React Navigation 7.5 tells nothing of a tab that a reload has brought back until it is drawn. */
export function withUndrawn(shown: Tree, restored: Tree): Tree {
  const routes = shown.routes.map((route) => {
    const earlier = restored.routes.find(({ key }) => key === route.key)?.state
    if (!earlier) return route
    return { ...route, state: route.state ? withUndrawn(route.state, earlier) : earlier }
  })
  return { ...shown, routes }
}

/**
 * What a reload can bring back: the screens that can do with an address. What stands over one that
 * owes an answer goes with it.
 */
export function lasting({ routes, index, history }: Tree): InitialState | undefined {
  const kept: { key?: string; name: string; params?: object; state?: InitialState }[] = []
  for (const { key, name, params, state } of routes) {
    const isScreen = routeOf(name) !== undefined
    const route = isScreen
      ? { key, name, params: addressParams({ name, params }) }
      : { key, name, state: state && lasting(state) }
    const isLost = isScreen ? !route.params : name === 'Modal' && !route.state
    if (!isLost) kept.push(route)
    else if (!isScreen || owesAnswer(params)) break
  }
  if (kept.length === 0) return undefined
  return history ? { routes: kept, index, history } : { routes: kept }
}
