import { expect, it } from 'vitest'
import { redact } from './redact'

const id = '3f2504e0-4f89-41d3-9a0c-0305e82c3301'
const jwt = 'eyJhbGciOiJIUzI1NiJ9.eyJzdWIiOiI3In0.c2lnbmF0dXJl'
const random = 'Zk3vQ-9xT2mB7pL0sW8dY5cR1nH6jF4gA_eKuXoVi2tE'

it.each([
  [
    'a query',
    'GET /Account/token/refresh?refreshToken=abc failed',
    'GET /Account/token/refresh failed',
  ],
  [
    'a link',
    `opened https://trenvo.test/?invitation=${jwt}, done`,
    'opened https://trenvo.test/ done',
  ],
  [
    'a fragment',
    'back at https://trenvo.test/#id_token=abc&state=1',
    'back at https://trenvo.test/',
  ],
  [
    'the name in a chat link',
    `trenvo://classic/messages/chat/${id}/Ann%20Lee/${id}`,
    `trenvo://classic/messages/chat/${id}/…/${id}`,
  ],
  ['an authorization', 'Authorization: Bearer abc.def', 'Authorization: Bearer [removed]'],
  ['a labelled secret', '{"refreshToken":"abc","id":7}', '{"refreshToken":"[removed]","id":7}'],
  ['an access token', `got ${jwt}`, 'got [removed]'],
  ['a push token', 'sent to ExponentPushToken[abc]', 'sent to ExponentPushToken[removed]'],
  ['a random key', `used ${random}`, 'used [removed]'],
  [
    'the data of a parser',
    `Unexpected token 'm', "my secret note" is not valid JSON`,
    `Unexpected token 'm' in JSON`,
  ],
])('cuts %s out of a text, and nothing more the second time', (_, text, expected) => {
  expect(redact.text(text)).toBe(expected)
  expect(redact.text(expected)).toBe(expected)
})

it.each([
  `Conflict detected during workout creation. Local id: ${id} Server id: ${id}`,
  `PUT /chat/${id}/message/${id}/delivered on private-user-${id}`,
  'at open (https://trenvo.test/js/WorkoutDetails-0f8fad5bd9cb469fa165b1d2c0e1a2b3.js:12:345)',
])('keeps what a report needs: %s', (text) => {
  expect(redact.text(text)).toBe(text)
})

it('keeps the place in a script whose address has a query', () => {
  expect(redact.text('at open (http://localhost/index.bundle?platform=web&dev=true:12:345)')).toBe(
    'at open (http://localhost/index.bundle:12:345)',
  )
})

it('leaves of route parameters only short identifiers', () => {
  const params = { id, chatId: 7, chatName: 'Ann', pupilId: random, workout: { id }, isNew: true }
  expect(redact.data({ from: 'ChatList', to: 'Chat', params })).toEqual({
    from: 'ChatList',
    to: 'Chat',
    params: { id, chatId: 7 },
  })
})

it('drops secrets and written words from records, at any depth', () => {
  const message = {
    id,
    content: 'See you at six',
    notes: ['sore knee'],
    sender: { authToken: 'x' },
  }
  const event = {
    eventName: 'new-message',
    content_type: 'workout',
    data: message,
    items: [message],
  }
  expect(redact.data(event)).toEqual({
    eventName: 'new-message',
    content_type: 'workout',
    items: [{ id, sender: {} }],
  })
})

it('survives a record that contains itself', () => {
  const record: Record<string, unknown> = { id }
  record.self = record
  expect(redact.data(record)).toMatchObject({ id, self: { id } })
})

it('describes a failed response without its body, headers and query', () => {
  const response = {
    method: 'POST',
    url: 'https://api.trenvo.test/Account/auth/google?token=abc',
    status: 404,
    code: 'user_not_found',
    headers: { authorization: 'Bearer abc' },
    body: '{"message":"No such user"}',
  }
  expect(redact.failure(response)).toEqual({
    title: 'Failed response',
    method: 'POST',
    path: '/Account/auth/google',
    status: 404,
    code: 'user_not_found',
  })
})
