import { links } from '#/platform/links'
import { routeOf } from '../routes/all'
import { lazyScreen } from './lazyScreen'
import { placeOf } from './links'
import { currentPhase } from './phase'
import { isTabSet, tabLayouts, tabSets } from './stacks'

/** Fetches the code of the screen that will most likely come first, while its navigators are drawn. */
export async function preloadFirstScreen() {
  const name = await firstScreen()
  const route = name && routeOf(name)
  if (!route) return
  // After a failure the screen asks again itself, and tells the user.
  await lazyScreen(route)
    .preload()
    .catch(() => {})
}

async function firstScreen() {
  const phase = currentPhase()
  if (phase === 'signedOut') return 'Auth'
  if (!isTabSet(phase)) return undefined
  return placeOf(await links.getInitialURL())?.name ?? tabLayouts[tabSets[phase].first].first
}
