/*
 * Serves the sign-in page, takes the password that it posts, and publishes the keys for checking
 * the tokens. The GET route decides whether the page may be shown for the address that it should
 * return to. The POST route registers or checks a person and answers with a signed token. Both
 * first let checkClient turn away providers that have their own page. The turns and the counts of
 * wrong passwords live in memory, shared by both providers, and start empty with each call of
 * serveIdentityProvider.
 */
import type { FastifyInstance, FastifyReply } from 'fastify'
import type { Services } from '../../context/context'
import { publicUrlFor } from '../../context/publicUrl'
import { tellHost } from '../../host/hostProblem'
import type { Provider } from '../../host/settings'
import { Refusal } from '../../utils/refusal'
import { publicKeys, signIdentityToken } from './identityTokens'
import { networkOf } from './networkOf'
import { signInPage } from './page'
import { checkPassword, createPassword } from './passwords'
import { Turns } from './turns'
import { WrongPasswords } from './wrongPasswords'

/**
 * The schema also allows state and nonce, which the server does not read from the query.
 */
interface PageQuery {
  client_id?: string
  redirect_uri: string
  ui_locales?: string
}

interface Entry {
  email: string
  password: string
  register?: boolean
  clientId?: string
  nonce?: string
}

const text = { type: 'string', maxLength: 2000 }
const params = { type: 'object', properties: { provider: { enum: ['apple', 'google'] } } }

/**
 * Both http and https leave the same rest, which starts with the two slashes.
 */
const withoutScheme = (address: string) => address.replace(/^https?:/, '')

/** Stands in for the sign-in pages of Apple and Google: checks a password and signs a token. */
export function serveIdentityProvider(app: FastifyInstance, services: Services) {
  const { identity, identityRedirects, isRegistrationOpen } = services.settings
  const wrongPasswords = new WrongPasswords(services.clock)
  // Apart, so that no crowd of newcomers keeps a member waiting.
  const turns = { signIn: new Turns(), registration: new Turns() }

  function checkClient(provider: Provider, clientId: string | undefined) {
    const { audiences, keysUrl } = identity[provider]
    if (keysUrl) throw new Refusal('not_found', 'This provider has its own sign-in page.')
    // No client_id is fine: the token then gets the first audience.
    if (clientId !== undefined && !audiences.includes(clientId)) {
      throw new Refusal('invalid_request', 'The client_id is not among the accepted audiences.')
    }
  }

  app.get('/identity/keys', () => publicKeys(services))

  app.get<{ Params: { provider: Provider }; Querystring: PageQuery }>(
    '/identity/:provider',
    {
      schema: {
        params,
        querystring: {
          type: 'object',
          required: ['redirect_uri'],
          properties: {
            client_id: text,
            redirect_uri: text,
            state: text,
            nonce: text,
            ui_locales: text,
          },
        },
      },
      // In the app's pop-up it is a person who reads the answer.
      errorHandler(failure, request, reply) {
        // Programs get the failure as usual; only a browser gets a page with status 400.
        if (!request.headers.accept?.includes('text/html')) throw failure
        tellHost(failure.message)
        const { ui_locales: language } = request.query
        return sendPage(reply.code(400), signInPage(language, { isRefused: true }))
      },
    },
    (request, reply) => {
      const { params, query } = request
      checkClient(params.provider, query.client_id)
      const ownApp = `${publicUrlFor(request, services.settings)}/`
      // Behind a proxy that no setting names, only the scheme can differ.
      const isOwn = withoutScheme(query.redirect_uri) === withoutScheme(ownApp)
      // The listed redirects must match to the letter, scheme included.
      if (!isOwn && !identityRedirects.includes(query.redirect_uri)) {
        throw new Refusal(
          'invalid_request',
          `Nobody can sign in to the app at ${JSON.stringify(query.redirect_uri)}: the backend takes ` +
            `${ownApp} for its address. Let the proxy pass on Host and X-Forwarded-Proto, and name it ` +
            'in TRUSTED_PROXIES; or give the address in PUBLIC_URL.',
        )
      }
      return sendPage(reply, signInPage(query.ui_locales, { isRegistrationOpen }))
    },
  )

  app.post<{ Params: { provider: Provider }; Body: Entry }>(
    '/identity/:provider',
    {
      schema: {
        params,
        body: {
          type: 'object',
          required: ['email', 'password'],
          properties: {
            email: { type: 'string', format: 'email', maxLength: 254 },
            password: text,
            register: { type: 'boolean' },
            clientId: text,
            nonce: text,
          },
        },
      },
    },
    async ({ params: { provider }, body, ip }, reply) => {
      const { email, password, register, clientId, nonce } = body
      // Comes before the turns, so that a hopeless request costs no hashing and takes no place in
      // a line.
      checkClient(provider, clientId)
      if (register && !isRegistrationOpen) throw new Refusal('registration_closed')
      const credentials = { provider, email, password }
      const caller = networkOf(ip)
      // The limit is checked inside the turn, when the work begins, and not when the request
      // arrives. Registrations do not pass through it, as they check no existing password.
      const person = register
        ? await turns.registration.take(caller, () => createPassword(services, credentials))
        : await turns.signIn.take(caller, () =>
            wrongPasswords.limit({ email, caller }, () => checkPassword(services, credentials)),
          )
      // checkPassword also tries the other provider, so the person can belong to that one. Only
      // someone with the right password gets this far and learns which button to use.
      if (person.provider !== provider) {
        throw new Refusal('user_not_found', `This account signs in with ${person.provider}.`)
      }
      // The nonce goes into the token unchanged, so the app can match it to its own request.
      const idToken = await signIdentityToken(services, provider, { ...person, clientId, nonce })
      reply.header('cache-control', 'no-store')
      return { idToken }
    },
  )
}

/**
 * The policy forbids everything that it does not name. Scripts and styles must stand in the page
 * itself, and requests can go only to this server. As form-action is none, a plain form submit is
 * blocked and the page has to post by script.
 */
function sendPage(reply: FastifyReply, page: string) {
  return reply
    .type('text/html; charset=utf-8')
    .header('cache-control', 'no-store')
    .header('referrer-policy', 'no-referrer')
    .header(
      'content-security-policy',
      "default-src 'none'; style-src 'unsafe-inline'; script-src 'unsafe-inline'; " +
        "connect-src 'self'; base-uri 'none'; form-action 'none'; frame-ancestors 'none'",
    )
    .send(page)
}
