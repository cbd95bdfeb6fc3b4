/*
 * Runs the web flow without a browser: a fake `visit` reads state and nonce from the page's
 * address and returns whatever answer the test makes of them. Counted ids make these values
 * predictable, so a test can build an answer that fits its request, or one that does not.
 */
import { expect, it } from 'vitest'
import { createWebFlow } from './webFlow'

const encode = (claims: object) => Buffer.from(JSON.stringify(claims)).toString('base64url')
/**
 * The flow looks for the nonce in the middle part; the last one is mere filler.
 */
const tokenFor = (nonce: string) => `${encode({ alg: 'RS256' })}.${encode({ nonce })}.signature`

/** Signs in with a page that returns what `answer` makes of the state and nonce it was sent. */
function signInWith(answer: (sent: { state: string; nonce: string }) => object | null) {
  let ids = 0
  const flow = createWebFlow({
    redirectUri: 'https://app.example/',
    newId: () => `id-${++ids}`,
    // Leaves out `check`, so nothing is fetched from the backend's `/keys`.
    async visit(url) {
      const { state = '', nonce = '', redirect_uri } = Object.fromEntries(new URL(url).searchParams)
      const returned = answer({ state, nonce })
      // Null goes through as a closed page; an object becomes the fragment, which `readToken`
      // takes apart.
      return returned && `${redirect_uri}#${new URLSearchParams({ ...returned })}`
    },
  })
  flow.configure({ identityUrl: 'https://backend.example/identity' })
  return flow
}

it('gives the identity token that belongs to the request', async () => {
  const flow = signInWith(({ state, nonce }) => ({ state, id_token: tokenFor(nonce) }))
  // Each request draws its state first and its nonce second: `id-1` and `id-2` here, `id-3` and
  // `id-4` for Google below.
  expect(await flow.apple.signIn()).toEqual({ token: tokenFor('id-2') })
  expect(await flow.google.signIn()).toEqual({
    type: 'success',
    data: { idToken: tokenFor('id-4') },
  })
})

it.each([
  { name: 'a closed page', answer: () => null },
  { name: 'a refusal by the user', answer: () => ({ error: 'cancelled' }) },
])('takes $name for a cancellation', async ({ answer }) => {
  // The refusal carries no state, and needs none: `readToken` looks at the error before it
  // compares states.
  const flow = signInWith(answer)
  expect(await flow.google.signIn()).toEqual({ type: 'cancelled' })
  await expect(flow.apple.signIn()).rejects.toMatchObject({ code: 1000 })
})

it.each([
  {
    name: 'the state of another request',
    answer: ({ nonce }: { nonce: string }) => ({ state: 'other', id_token: tokenFor(nonce) }),
  },
  {
    name: 'a token made for another request',
    answer: ({ state }: { state: string }) => ({ state, id_token: tokenFor('other') }),
  },
  { name: 'no token', answer: ({ state }: { state: string }) => ({ state }) },
])('refuses an answer with $name', async ({ answer }) => {
  const flow = signInWith(answer)
  await expect(flow.google.signIn()).rejects.toMatchObject({ code: 'foreign_answer' })
  await expect(flow.apple.signIn()).rejects.toMatchObject({ code: 'foreign_answer' })
})
