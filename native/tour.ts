import { beforeAll, describe, expect, jest, test } from '@jest/globals'
import { screen } from '@testing-library/react-native'
import { logout } from '#/auth/signOut'
import type { ScreenName } from '#/navigation/params/all'
import { RemoteConfig } from '#/services/remoteConfig'
import { signUp } from '../e2e/accounts'
import { tour } from '../e2e/tour/all'
import { loadSample, type Sample } from '../e2e/tour/sample'
import type { Stop } from '../e2e/tour/stop'
import { close, launch, perform, screensInFront, signIn, takeComplaints } from './app'
import { served } from './device/network'
import { behindKeyboard, unreachableButtons } from './reach'
import { steps } from './steps'

// The browser's steps come with the tour's table, and are never taken here.
jest.mock('@playwright/test', () => ({}))

type Visitor = NonNullable<Stop['as']>

const stopAt = (name: ScreenName) => tour[name]!
const visitorAt = (name: ScreenName) => stopAt(name).as ?? 'lifter'

/** Files run side by side, tests do not: each of four files takes its quarter of the routes. */
export function quarterOfRoutes(number: 1 | 2 | 3 | 4) {
  const all = (Object.keys(tour) as ScreenName[])
    .filter((name) => !stopAt(name).isWide)
    .sort((a, b) => visitorAt(a).localeCompare(visitorAt(b)))
  const size = Math.ceil(all.length / 4)
  return all.slice((number - 1) * size, number * size)
}

/** Opens each of the routes in a newly started app, as the person who visits it in the tour. */
export function visit(routes: ScreenName[]) {
  let sample: Sample

  beforeAll(async () => {
    sample = await loadSample()
  })

  describe.each([...new Set(routes.map(visitorAt))])('%s', (visitor) => {
    beforeAll(async () => {
      await configureRemotely()
      await launch()
      await perform(logout)
      if (visitor !== 'nobody') await signIn(await emailOf(visitor, sample))
      await close()
    })

    test.each(routes.filter((name) => visitorAt(name) === visitor))('%s', async (name) => {
      const { at, remoteConfig } = stopAt(name)
      await configureRemotely(remoteConfig)
      await launch(typeof at === 'string' ? at : at(sample))
      await steps[name]?.(sample)

      // This one crashes on purpose.
      if (name === 'ErrorBoundary') {
        expect(screen.getByTestId('crash-screen')).toBeDefined()
        takeComplaints()
      } else {
        expect(screensInFront()).toContain(name)
        expect(unreachableButtons()).toEqual([])
        expect(behindKeyboard()).toEqual([])
      }
    })
  })
}

function configureRemotely(values: Stop['remoteConfig'] = {}) {
  served.set('/remote-config.json', values)
  return new RemoteConfig().initialize()
}

async function emailOf(visitor: Exclude<Visitor, 'nobody'>, sample: Sample) {
  if (visitor === 'newcomer') return (await signUp({ onboarded: false })).email
  return (visitor === 'administrator' ? await signUp({ role: visitor }) : sample[visitor]).email
}
