import { PASSWORD } from '../../e2e/environment'

/** Who holds the phone. */
export const holder = { email: '' }

/** The system's browser, in which the holder answers the backend's sign-in page. */
export async function answerSignInPage(address: string) {
  const { origin, pathname, searchParams } = new URL(address)
  const response = await fetch(origin + pathname, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ ...holder, password: PASSWORD, nonce: searchParams.get('nonce') }),
  })
  const { idToken } = await response.json()
  const answer = `id_token=${idToken}&state=${searchParams.get('state')}`
  return { type: 'success', url: `${searchParams.get('redirect_uri')}#${answer}` }
}
