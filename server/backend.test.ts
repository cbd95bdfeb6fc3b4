/*
 * Talks to a running backend over real HTTP and checks what holds for the server as a whole:
 * refusals, compression, CORS, health, logging, restarts and repeated writes. Most tests share one
 * backend and one signed-in person, created in beforeAll, so records and faults that a test leaves
 * behind are still there for the tests after it. The helpers below build requests, some of them
 * broken on purpose, and send adds the login to them. The restart test starts backends of its own
 * on a folder of its own.
 */
import { mkdtempSync, renameSync, rmSync, statSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterAll, beforeAll, describe, expect, it, onTestFinished, vi } from 'vitest'
import { BodyMeasurementApi, Configuration, withWriteKeys } from '#/api'
import { startBackend } from './backend'
import { dataFiles } from './host/dataFolder'
import { readSettings } from './host/settings'
import { type Person, refusal, startTestBackend } from './testing/backend'

const origin = 'https://app.example'

let backend: Awaited<ReturnType<typeof startTestBackend>>
let anna: Person
beforeAll(async () => {
  // The limits are small so that short bodies can exceed them: the JSON with 1000 times "x" is
  // 1008 bytes long, and png(2000) is twice what an image may have.
  backend = await startTestBackend({
    webOrigins: [origin],
    maxJsonBytes: 1000,
    maxImageBytes: 1000,
  })
  anna = await backend.signUp('anna', 'admin')
})
afterAll(() => backend.stop())

/**
 * The caller's headers are spread last, so an authorization among them replaces Anna's. They have
 * to be a plain object with lower-case names: spreading a Headers instance would copy nothing, and
 * "Authorization" would stand beside the default instead of replacing it.
 */
const send = (path: string, { headers, ...init }: RequestInit = {}) =>
  fetch(backend.url + path, {
    ...init,
    headers: { authorization: `Bearer ${anna.auth.token.token}`, ...headers },
  })

/**
 * A string goes out as it is, which lets a test send JSON that breaks off, such as '{"weight":'.
 */
const json = (method: string, body: unknown): RequestInit => ({
  method,
  headers: { 'content-type': 'application/json' },
  body: typeof body === 'string' ? body : JSON.stringify(body),
})

/**
 * No content type is set here, because fetch writes it itself for FormData, together with the
 * boundary it has chosen. One set by hand would lack that boundary.
 */
function form(part: string, content: Uint8Array<ArrayBuffer>): RequestInit {
  const body = new FormData()
  body.append(part, new Blob([content]))
  return { method: 'POST', body }
}

/**
 * Written by hand, because FormData can't produce it: the body ends in the middle of the file,
 * without the closing "--x--".
 */
const cutForm: RequestInit = {
  method: 'POST',
  headers: { 'content-type': 'multipart/form-data; boundary=x' },
  body: '--x\r\nContent-Disposition: form-data; name="Image"; filename="a.png"\r\n\r\nhalf a pict',
}

/**
 * The first eight bytes come from the table and the rest are 0, so png(9) is the table and one
 * zero. An upload of nine zeros is refused with 415, so the length alone does not make a picture.
 */
const png = (size: number) =>
  Uint8Array.from({ length: size }, (_, i) => [137, 80, 78, 71, 13, 10, 26, 10][i] ?? 0)

describe('every refusal has a code', () => {
  // The cases fail at different depths. The broken percent escape already fails in the router, and
  // the id of 20,000 characters outgrows Node's default limit of 16 KB for the request head, so no
  // route sees it. "/user" is unknown although "/User" exists, because paths are case-sensitive.
  it.each([
    { path: '/nowhere', answer: '404 not_found' },
    { path: '/user', answer: '404 not_found' },
    { path: '/Workout/%E0%A4%A', answer: '400 invalid_request' },
    { path: '/Workout/none', answer: '404 not_found' },
    { path: `/Workout?id=${'x'.repeat(20_000)}`, answer: '413 too_large' },
    { path: '/v2/workout?Page=two', answer: '400 invalid_request' },
    {
      path: '/User/consent?type=ALL&value=true',
      init: { method: 'PUT' },
      answer: '400 invalid_request',
    },
    { path: '/Workout', init: { method: 'DELETE' }, answer: '400 invalid_request' },
    { path: '/WeightMeasurement', init: json('POST', '{"weight":'), answer: '400 invalid_request' },
    {
      path: '/WeightMeasurement',
      init: json('POST', { weight: '80' }),
      answer: '400 invalid_request',
    },
    { path: '/WeightMeasurement', init: json('POST', {}), answer: '400 invalid_request' },
    {
      path: '/v2/routine',
      init: json('POST', { x: 'x'.repeat(1000) }),
      answer: '413 too_large',
    },
    { path: '/asset/image', init: json('POST', {}), answer: '400 invalid_request' },
    { path: '/asset/image', init: form('Other', png(9)), answer: '400 invalid_request' },
    { path: '/asset/image', init: cutForm, answer: '400 invalid_request' },
    { path: '/asset/image', init: form('Image', png(2000)), answer: '413 too_large' },
    {
      path: '/asset/image',
      init: form('Image', new Uint8Array(9)),
      answer: '415 invalid_extension',
    },
    { path: '/images/none', answer: '404 not_found' },
    { path: '/User', init: { headers: { authorization: 'Bearer x' } }, answer: '401 unauthorized' },
  ])('$path: $answer', async ({ path, init, answer }) => {
    const response = await send(path, init)
    // This throws when the body isn't JSON, so a refusal in plain text fails the test as well.
    const { code, message } = await response.json()
    expect(`${response.status} ${code}`).toBe(answer)
    expect(message).toBeTruthy()
  })
})

it('reads each path segment once', async () => {
  // The "%2F" is part of the id itself. In a path it travels as "%252F" and is "%2F" again after
  // one decoding; a second decoding would make it "/", and the routine would not be found.
  const id = 'a/b c%2F?é'
  const sent = { id, createdAt: 1, name: 'Odd', exercises: [] }
  await anna.routines.v2RoutinePost(sent)
  expect(await anna.routines.routineIdGet(id)).toMatchObject({ id, name: 'Odd' })
})

it('compresses a long answer for whoever can read that', async () => {
  // Five times 400 characters make 2000 for the notes alone, and the JSON around them lifts the
  // answer over the limit, which only a longer text passes.
  const notes = 'é'.repeat(400)
  for (const id of ['1', '2', '3', '4', '5']) {
    await anna.routines.v2RoutinePost({ id, createdAt: 1, name: 'Long', notes, exercises: [] })
  }
  const ask = async (encoding: string) => {
    const response = await send('/Routine', { headers: { 'accept-encoding': encoding } })
    return { encoding: response.headers.get('content-encoding'), routines: await response.json() }
  }
  // "identity" has to be said, because fetch otherwise offers encodings of its own. It also
  // unpacks a compressed answer by itself, so both calls must yield the same routines.
  const { encoding, routines } = await ask('identity')
  expect(encoding).toBeNull()
  expect(routines).toContainEqual(expect.objectContaining({ id: '5', notes }))
  expect(await ask('gzip, br')).toEqual({ encoding: 'gzip', routines })
})

it('serves without a login what must work without one, whatever token comes along', async () => {
  const headers = { authorization: 'Bearer expired' }
  const answers = ['/health', '/remote-config.json', '/identity/keys', '/VersionInfo/latest'].map(
    async (path) => (await send(path, { headers })).json(),
  )
  expect(await Promise.all(answers)).toEqual([
    { status: 'ok' },
    {},
    { keys: [expect.not.objectContaining({ d: expect.anything() })] },
    null,
  ])
  const device = json('POST', { deviceInfo: { uniqueId: 'phone' } })
  // The headers are merged once more because the property below replaces the one from device, and
  // the content type would be lost with it.
  const registered = await send('/device/info', {
    ...device,
    headers: { ...device.headers, ...headers },
  })
  expect([registered.status, await registered.text()]).toEqual([204, ''])
})

it('lets in the web app from its own origin only', async () => {
  const ask = async (from: string) => {
    // This is the preflight a browser sends before a PUT from another origin. Without the
    // allow-origin header in the answer it doesn't send the PUT at all.
    const response = await send('/User', {
      method: 'OPTIONS',
      headers: { origin: from, 'access-control-request-method': 'PUT' },
    })
    return response.headers.get('access-control-allow-origin')
  }
  expect(await ask(origin)).toBe(origin)
  expect(await ask('https://else.example')).toBeNull()
})

it('is not healthy while it can store nothing', async () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {})
  onTestFinished(() => log.mockRestore())
  const health = async () => (await send('/health')).status
  const elsewhere = `${backend.dataDir}-unmounted`
  // Moving the folder away under the running server stands in for a lost volume. It has to be back
  // before the test ends, since the following tests use the same backend.
  renameSync(backend.dataDir, elsewhere)
  expect([await health(), await health()]).toEqual([503, 503])
  renameSync(elsewhere, backend.dataDir)
  expect(await health()).toBe(200)
  // Exactly one line for two failed checks: a probe that asks again and again must not fill the
  // log with the same problem.
  expect(log.mock.calls).toEqual([[expect.stringContaining(backend.dataDir)]])
})

it('shows a picture to everybody who has its address', async () => {
  const uri = await anna.assets.assetImagePost(new Blob([png(20)]))
  // Plain fetch instead of send, so that no login goes along.
  const response = await fetch(uri)
  expect(response.headers.get('content-type')).toBe('image/png')
  expect(await response.bytes()).toEqual(png(20))
})

it('keeps accounts, logins and settings over a restart, and secrets to itself', async () => {
  const dataDir = mkdtempSync(join(tmpdir(), 'trenvo-'))
  const lines: string[] = []
  // Port 0 lets the system pick a free port, so the two starts can differ in their address and
  // each request needs the url of its own backend.
  const start = () =>
    startBackend({ ...readSettings({}), port: 0, dataDir }, { log: (line) => lines.push(line) })
  const enter = (url: string, path: string, body: object) =>
    fetch(url + path, json('POST', body)).then((response) => response.json())

  const before = await start()
  const password = 'correct horse'
  const { idToken } = await enter(before.url, '/identity/apple', {
    email: 'anna@example.com',
    password,
    register: true,
  })
  const { token } = await enter(before.url, `/Account/auth/apple?token=${idToken}`, {})
  await before.stop()
  writeFileSync(dataFiles(dataDir).remoteConfig, '{"design":"v1"}')

  const after = await start()
  // The token comes from the first backend. The second accepts it only if both the login and what
  // tokens are checked with have outlasted the stop.
  const headers = { authorization: `Bearer ${token.token}` }
  const user = await fetch(`${after.url}/User`, { headers }).then((response) => response.json())
  expect(user.email).toBe('anna@example.com')
  const config = await fetch(`${after.url}/remote-config.json`).then((response) => response.json())
  expect(config).toEqual({ design: 'v1' })
  await after.stop()

  // The mask keeps the permissions of group and others: 0o600 leaves 0, while 0o644 would leave
  // 0o044.
  expect(statSync(dataFiles(dataDir).secrets).mode & 0o077).toBe(0)
  // The id token was sent in the query, and the logged line shows the route's pattern without it.
  expect(lines).toContainEqual(expect.stringMatching(/^POST \/Account\/auth\/apple 200 \d+ ms$/))
  expect(lines.join()).not.toMatch(RegExp(`${idToken}|${password}|example.com`))
  rmSync(dataDir, { recursive: true })
})

it('logs why the database fails, but nothing of what was to be stored', async () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {})
  onTestFinished(() => log.mockRestore())
  // The trigger's message repeats the name of the band, as a database message may quote stored
  // values. The log must show the general reason and the stack instead. The trigger stays in the
  // shared database, so a later test that adds a band would fail.
  backend.database.exec(`CREATE TRIGGER broken BEFORE INSERT ON bands BEGIN
    SELECT raise(ABORT, 'My band'); END`)
  const band = { name: 'My band', weight: 10, color: 'red' }
  expect(await refusal(anna.bands.trainingBandPost(band))).toBe('500 internal_error')
  expect(log.mock.calls).toEqual([[expect.stringMatching(/^constraint failed\n {4}at /)]])
})

it('does not store a record twice that was sent again because its answer got lost', async () => {
  // Each request takes one entry: the first two answers are lost, and from the third on shift
  // gives undefined and the answer gets through.
  const losses = [true, true]
  const measurements = new BodyMeasurementApi(
    new Configuration({
      basePath: backend.url,
      accessToken: anna.auth.token.token,
      fetchApi: withWriteKeys(async (url, init) => {
        // The request has to reach the server before the error is thrown. The other way round
        // nothing would be stored, and the repetition would prove nothing.
        const answer = await fetch(url, init)
        if (losses.shift()) throw new TypeError('The connection broke')
        return answer
      }),
    }),
  )
  const add = () => measurements.bodyMeasurementPost({ bodyPart: 'WAIST', circumference: 90 })
  await expect(add()).rejects.toThrow('broke')
  await expect(add()).rejects.toThrow('broke')
  const other = await measurements.bodyMeasurementPost({ bodyPart: 'HIP', circumference: 95 })
  // The third attempt at the same record, with another one stored in between. Only two records may
  // exist now, the hip and a single waist, so this also relies on no earlier test having stored
  // measurements for Anna.
  const added = await add()
  const stored = await measurements.bodyMeasurementGet()
  expect(stored.map(({ id }) => id).sort()).toEqual([other.id, added.id].sort())
  // The same values once more are a new record.
  expect((await add()).id).not.toBe(added.id)
})
