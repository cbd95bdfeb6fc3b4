/*
 * Runs the backend against a local HTTP server that records the push messages it gets, and checks
 * which account's phone is reached and how the message is cut.
 */
import { once } from 'node:events'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { json } from 'node:stream/consumers'
import { expect, it, onTestFinished } from 'vitest'
import { type Person, startTestBackend } from '../../testing/backend'

const PHONE = 'ExponentPushToken[phone]'

it('pushes to the phone of whoever has signed in on it last, also after a visit in a browser', async () => {
  const received: unknown[] = []
  const service = createServer(async (request, response) => {
    received.push(await json(request))
    response.end('{"data":{"status":"ok"}}')
  }).listen(0, '127.0.0.1')
  await once(service, 'listening')
  const { port } = service.address() as AddressInfo
  const backend = await startTestBackend({ pushServiceUrl: `http://127.0.0.1:${port}` })
  onTestFinished(async () => {
    await backend.stop()
    service.close()
  })
  const before = await backend.signUp('before')
  const owner = await backend.signUp('owner')
  const admin = await backend.signUp('admin', 'admin')
  const register = (person: Person, deviceToken: string) =>
    person.notifications.notificationTokenPost({ deviceToken, osType: 'IOS' })

  await register(before, PHONE)
  await register(owner, PHONE)
  await register(owner, 'a browser')
  await owner.notifications.notificationTokenDelete('a browser')
  // Names the phone, but is meant for `before`, who lost it when `owner` registered the same
  // token. Nothing of it may reach the service.
  await admin.notifications.notificationPost('Private', 'Hi', undefined, PHONE, before.id)
  await admin.notifications.notificationPost(
    '💪'.repeat(300),
    'Hi',
    'trenvo://p/ann',
    PHONE,
    owner.id,
  )

  // The cut counts whole characters: 300 emoji become 200, though each takes two UTF-16 units.
  // Comparing with a list of one also proves that the private message was not sent.
  const shown = { to: PHONE, title: 'Hi', body: '💪'.repeat(200), data: { link: 'trenvo://p/ann' } }
  await expect.poll(() => received).toMatchObject([shown])
})
