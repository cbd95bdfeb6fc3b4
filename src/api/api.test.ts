/*
 * Runs the API client against a real HTTP server on this machine, which records what arrives and
 * answers with what the test has chosen. The token, the answer and the list of received requests
 * are shared by the server, the client and the tests, and are set anew before each test. So a test
 * sets the answer, calls an operation, and then checks both the request on the wire and the result
 * for the caller.
 */
import { once } from 'node:events'
import { createServer, type IncomingMessage } from 'node:http'
import type { AddressInfo } from 'node:net'
import { text } from 'node:stream/consumers'
import { afterAll, beforeAll, beforeEach, expect, it, vi } from 'vitest'
import { Api, configureApi, describeRequest, NotificationSettingsType } from './index'

let token: string | undefined
let answer: { status: number; body: string }
let received: { request: IncomingMessage; body: string }[]

const server = createServer(async (request, response) => {
  // Recorded before the answer goes out, so a test that has awaited its call finds the request in
  // the list.
  received.push({ request, body: await text(request) })
  response.writeHead(answer.status).end(answer.body)
})

beforeAll(async () => {
  // Port 0 lets the system pick a free one, which is known only once the server listens.
  await once(server.listen(0, '127.0.0.1'), 'listening')
  const { port } = server.address() as AddressInfo
  configureApi({
    basePath: `http://127.0.0.1:${port}`,
    // A function and not the value, so that a test can still change the token after this setup.
    accessToken: () => token,
    appVersion: () => '5.4.1',
    language: () => 'pl',
  })
})
afterAll(() => server.close())
beforeEach(() => {
  token = 'secret'
  // Valid JSON that converters such as `UserDtoFromJSON` hand back untouched, so a test of the
  // request alone needs no answer of its own.
  answer = { status: 200, body: 'null' }
  received = []
})

it.each([
  {
    what: 'only the query arguments given, under their wire names',
    call: () => Api.Account.accountNotificationPut(NotificationSettingsType.WEIGHT, false),
    sent: 'PUT /Account/notification?type=WEIGHT&Enabled=false',
  },
  {
    what: 'an identifier within its path segment',
    call: () => Api.Routine.routineIdGet('a/b c'),
    sent: 'GET /Routine/a%2Fb%20c',
  },
  {
    what: 'an identifier that would be a step up',
    // URL parsing takes `%2E%2E` for a step up as well. Hence the percent signs are encoded once
    // more, which gives `%252E%252E`.
    call: () => Api.Routine.routineIdGet('..'),
    sent: 'GET /Routine/%252E%252E',
  },
  {
    what: 'a bare text as JSON',
    call: () => Api.PostComment.postsPostIdCommentsCommentIdPut('c9', 'p1', 'say "hi"'),
    sent: 'PUT /posts/p1/comments/c9',
    body: '"say \\"hi\\""',
  },
  {
    what: 'a record with a DELETE',
    call: () => Api.Routine.routineFolderDelete({ id: 'f1' }),
    sent: 'DELETE /Routine/folder',
    body: '{"id":"f1"}',
  },
])('sends $what', async ({ call, sent, body = '' }) => {
  await call()
  const [{ request, body: receivedBody }] = received as [(typeof received)[0]]
  expect(`${request.method} ${request.url}`).toBe(sent)
  expect(receivedBody).toBe(body)
  expect(request.headers).toMatchObject({
    authorization: 'Bearer secret',
    'app-version': '5.4.1',
    'accept-language': 'pl',
  })
  expect(request.headers['content-type']).toBe(body ? 'application/json' : undefined)
})

it('sends a file as a part of a form', async () => {
  await Api.User.userImageUploadPut(new File(['bytes'], 'me.png', { type: 'image/png' }))
  // The boundary differs from request to request, so only the text before it is compared.
  expect(received[0]?.request.headers['content-type']).toMatch('multipart/form-data; boundary=')
  expect(received[0]?.body).toMatch(
    /name="File"; filename="me.png"\r\nContent-Type: image\/png\r\n\r\nbytes/,
  )
})

it('sends no token when there is none, or when the operation goes without', async () => {
  // The token is still 'secret' here, so the missing header is due to the operation. The second
  // call lacks it because the token is empty.
  await Api.DeviceInfo.deviceInfoPost({ deviceInfo: {} })
  token = ''
  await Api.User.userGet()
  expect(received.map(({ request }) => request.headers.authorization)).toEqual([
    undefined,
    undefined,
  ])
})

it('refuses a missing argument before anything is sent, the first one by name', async () => {
  const missing = undefined as unknown as string
  await expect(Api.Chat.chatChatIdMessageMessageIdReadPut(missing, missing)).rejects.toMatchObject({
    name: 'RequiredError',
    field: 'chatId',
    message:
      'Required parameter requestParameters.chatId was null or undefined when calling chatChatIdMessageMessageIdReadPut.',
  })
  expect(received).toEqual([])
})

it('throws a refusal as the response, unread although an observer has read its copy', async () => {
  answer = { status: 409, body: '{"code":"already_exists"}' }
  // The observer uses up the body of the response it gets. `getE` can read the failure below only
  // if that one has a body of its own.
  const observed = vi.fn(({ response }: { response: Response }) => response.json())
  const stop = Api.addListener('postResponse', observed)
  const failure = await Api.Cooperation.trainerPost({}).catch((error: unknown) => error)
  expect(failure).toBeInstanceOf(Response)
  expect(await Api.getE(failure)).toEqual({ code: 'already_exists' })
  expect(await observed.mock.results[0]?.value).toEqual({ code: 'already_exists' })
  expect(Api.getE(new Error('offline'))).toBeUndefined()

  stop()
  // Refused again, but after `stop`, so the count of observed responses has to stay at one.
  await Api.Cooperation.trainerPost({}).catch(() => {})
  expect(observed).toHaveBeenCalledTimes(1)
})

it('lets an observer replace the request and the response', async () => {
  const account = Api.User.withPreMiddleware(async ({ url, init }) => ({
    url: `${url}/me`,
    init,
  })).withPostMiddleware(async () => new Response('"replaced"'))
  // The quotes remain because this operation gives its answer as plain text, without parsing it as
  // JSON.
  await expect(account.userUsernameAvailableGet('ann')).resolves.toBe('"replaced"')
  expect(received[0]?.request.url).toBe('/User/ann/available/me')
})

it('rejects when the answer is not JSON', async () => {
  answer = { status: 200, body: '<html>' }
  await expect(Api.Workout.workoutGet()).rejects.toThrow(SyntaxError)
})

it('describes a request without its secrets', async () => {
  const described: string[] = []
  const stop = Api.addListener('preRequest', (request) => described.push(describeRequest(request)))
  await Api.Account.accountAuthApplePost('identity', 'LOGIN')
  await Api.Account.accountTokenRevokePost('refresh')
  // The emitter is shared by the whole module, so a listener left on it would also hear the
  // requests of later tests.
  stop()
  expect(described).toEqual([
    'POST /Account/auth/apple?token=***&action=LOGIN',
    'POST /Account/token/revoke?refreshToken=***',
  ])
})
