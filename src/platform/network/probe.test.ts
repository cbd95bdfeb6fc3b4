/*
 * Plays the system and the backend against the probe. The mocked package hands over the two
 * callbacks that the probe registers: tell reports a connection, and reachabilityTest judges a
 * response.
 */
import type { NetInfoConfiguration } from '@react-native-community/netinfo'
import { expect, it, vi } from 'vitest'
import { network } from './probe'

/**
 * Mock factories run before the imports, so what they share with the test must be hoisted too.
 */
const system = vi.hoisted(() => ({
  tell: (_state: { isConnected: boolean; isInternetReachable: boolean | null }) => {},
  probe: {} as Pick<NetInfoConfiguration, 'reachabilityTest'>,
}))

vi.mock('@react-native-community/netinfo', () => ({
  configure: (settings: NetInfoConfiguration) => Object.assign(system.probe, settings),
  addEventListener(listener: typeof system.tell) {
    system.tell = listener
    return () => {}
  },
}))

it("goes by the backend's answer, whatever the system thinks of the internet", async () => {
  network.configure({ url: '', method: 'GET', status: 200, timeout: 0 })
  const answer = (status: number, type = 'application/json') =>
    system.probe.reachabilityTest(new Response(null, { status, headers: { 'content-type': type } }))

  system.tell({ isConnected: true, isInternetReachable: true })
  // The system's yes is not enough, as no answer has come yet.
  expect(network.state()).toEqual({ connected: true, reachable: false })
  await answer(200)
  expect(network.state().reachable).toBe(true)

  // As Android does when a VPN is switched on.
  system.tell({ isConnected: true, isInternetReachable: false })
  // The system's no has just set reachable to false; the same successful answer must raise it
  // again.
  await answer(200)
  expect(network.state().reachable).toBe(true)

  await answer(502)
  expect(network.state().reachable).toBe(false)

  // Back to true first, so that the false below comes from the content type alone.
  await answer(200)
  await answer(200, 'text/html')
  expect(network.state().reachable).toBe(false)
})
