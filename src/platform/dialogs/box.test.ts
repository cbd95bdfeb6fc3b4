/*
 * Follows requests through the queue in `box`, which belongs to the module: two wait for the first
 * host, one goes straight to it, and one waits for the second.
 */
import { expect, it, vi } from 'vitest'
import { box } from './box'

it('keeps requests until an alert box is there, and again after it has gone', () => {
  const first = vi.fn()
  const second = vi.fn()

  box.alert('Discard workout?')
  box.prompt('New folder')
  const signOut = box.setHost(first)
  box.alert('Sync failed')
  signOut()
  box.alert('Sign out?')
  box.setHost(second)

  const titles = (host: typeof first) => host.mock.calls.map(([request]) => request.title)
  expect(titles(first)).toEqual(['Discard workout?', 'New folder', 'Sync failed'])
  expect(titles(second)).toEqual(['Sign out?'])
})
