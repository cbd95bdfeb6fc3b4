import { CommonActions, type InitialState, type NavigationAction } from '@react-navigation/native'
import { RoleUtils } from '#/auth/authStore'
import { Navigation, OPEN_PLACE, shownTabSet } from '#/navigation/navigationService'
import { MasterNavigator } from '#/navigation/navigator'
import type { TabName } from '#/navigation/params/all'
import { routeOf } from '../routes/all'
import { hasPane } from './panes'
import { currentPhase } from './phase'
import { homeOf, type Place, rootRouteTo } from './places'
import { shownTabs, tabInFront } from './shownTabs'
import { holds, isTabSet, tabLayouts } from './stacks'

/** Opens a screen wherever the user is, in the other view if it belongs there. */
export async function openPlace(asked: Place) {
  const place = forThisUser(asked)
  if (!place) return
  const { within } = place
  if (typeof within === 'object') await Navigation.switchToCoach(within.tabSet === 'CoachTabs')
  const { name, params } = rootRouteTo(passToPane(place), drawnTabs())
  MasterNavigator.dispatch(CommonActions.navigate(name, params))
}

/** `openPlace` before anything is drawn: the app starts with the place, so that nothing else flashes by. */
export function startAtPlace(asked: Place): InitialState | undefined {
  const place = forThisUser(asked)
  if (!place) return undefined
  const { within } = place
  if (typeof within === 'object') void Navigation.switchToCoach(within.tabSet === 'CoachTabs')
  const route = rootRouteTo(passToPane(place))
  return { routes: isTabSet(route.name) ? [route] : [{ name: shownTabSet() }, route] }
}

/** For a navigation that none of the stacks in front could take. */
export function openAtHome({ type, payload }: NavigationAction) {
  const phase = currentPhase()
  if (!isTabSet(phase) || !['NAVIGATE', 'PUSH', OPEN_PLACE].includes(type)) return
  const { name, params, within = homeOf(name, phase) } = payload as Place
  if (within) void openPlace({ name, params, within })
}

/** Undefined for a place that is closed to the user. */
function forThisUser(place: Place): Place | undefined {
  const { name, within } = place
  if (routeOf(name)?.groups.every((group) => group === 'developer') && !RoleUtils.isAdmin()) return
  if (typeof within !== 'object') return place
  // Both views have the chats, so a chat is no reason to change the view.
  if (within.tab === 'MessagesTab')
    return { ...place, within: { ...within, tabSet: shownTabSet() } }
  return within.tabSet === 'CoachTabs' && !RoleUtils.isCoach() ? undefined : place
}

/** On a tablet the tab's pane shows what it can, beside the list where it was chosen. */
function passToPane(place: Place): Place {
  const { name, params, within } = place
  if (typeof within !== 'object' || !hasPane(within.tab)) return place
  const { pane, first } = tabLayouts[within.tab]
  if (!pane || name === first || !holds(pane.groups, name)) return place
  const isRoot = pane.navigator.roots.some((root) => root === name)
  pane.navigator.show(...(isRoot ? [] : [beneath(pane.first, params)]), { name, params })
  return { ...(besides(name, within.tab) ?? { name: first }), within }
}

/** The way back, by which the list also knows whose row to mark. */
const beneath = (first: string, params?: { pupilId?: string }) =>
  params?.pupilId ? { name: 'PupilDetails', params: { pupilId: params.pupilId } } : { name: first }

const drawnTabs = () =>
  shownTabs()
    ?.routes.filter(({ state }) => state)
    .map(({ name }) => name)

/**
 * What the tab's own stack shows, if the tab is in front. In a window that has become wider that can
 * be the screen which moves to the pane, and the one beneath it stays.
 */
function besides(name: string, tab: TabName) {
  const shown = tabInFront()
  const routes = shown?.name === tab ? shown.state?.routes : undefined
  const staying = routes?.findLast((route) => route.name !== name)
  return staying && { name: staying.name, params: staying.params }
}
