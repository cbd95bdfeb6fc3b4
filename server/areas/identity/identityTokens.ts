/*
 * Signs and reads the tokens that tell who somebody is. A provider with a keysUrl signs its own
 * tokens, and its keys are fetched; for one without, signIdentityToken signs and the same secret
 * key yields the public half for checking.
 */
import { createPrivateKey, createPublicKey } from 'node:crypto'
import {
  createLocalJWKSet,
  createRemoteJWKSet,
  type JSONWebKeySet,
  type JWTVerifyGetKey,
  jwtVerify,
  SignJWT,
} from 'jose'
import type { Services } from '../../context/context'
import type { Provider } from '../../host/settings'
import { Refusal } from '../../utils/refusal'

/**
 * Issuer and subject together identify a person. The email is empty if the token has none.
 */
export interface Identity {
  issuer: string
  subject: string
  email: string
}

const algorithm = 'ES256'

/** By address. Each remembers the keys that it has fetched. */
const remoteKeys = new Map<string, JWTVerifyGetKey>()

export function signIdentityToken(
  { secrets, settings, clock }: Services,
  provider: Provider,
  person: { subject: string; email: string; clientId?: string; nonce?: string },
): Promise<string> {
  // The first audience stands in for a missing clientId, so readIdentityToken accepts the token.
  const { issuer, audiences } = settings.identity[provider]
  const { subject, email, clientId = audiences[0]!, nonce } = person
  return new SignJWT({ email, nonce })
    .setProtectedHeader({ alg: algorithm })
    .setIssuer(issuer)
    .setAudience(clientId)
    .setSubject(subject)
    .setIssuedAt(new Date(clock()))
    .setExpirationTime(new Date(clock() + 10 * 60_000))
    .sign(createPrivateKey(secrets.identityKey))
}

export async function readIdentityToken(
  services: Services,
  provider: Provider,
  token: string,
): Promise<Identity> {
  const { issuer, audiences } = services.settings.identity[provider]
  try {
    // Requiring sub makes the payload.sub! below hold, and requiring exp keeps out tokens that
    // never end.
    const { payload } = await jwtVerify<{ email?: string }>(token, keysOf(services, provider), {
      issuer,
      audience: audiences,
      algorithms: [algorithm, 'RS256'],
      requiredClaims: ['sub', 'exp'],
      currentDate: new Date(services.clock()),
    })
    return { issuer, subject: payload.sub!, email: payload.email ?? '' }
  } catch {
    // Keys that cannot be fetched end here too, not only bad tokens.
    throw new Refusal('invalid_identity_token')
  }
}

export function publicKeys({ secrets }: Services): JSONWebKeySet {
  // Derived from the private key, so the export holds only the public part.
  const key = createPublicKey(secrets.identityKey).export({ format: 'jwk' })
  return { keys: [{ ...key, kty: 'EC', alg: algorithm, use: 'sig' }] }
}

function keysOf(services: Services, provider: Provider): JWTVerifyGetKey {
  const { keysUrl } = services.settings.identity[provider]
  if (!keysUrl) return createLocalJWKSet(publicKeys(services))
  const keys = remoteKeys.get(keysUrl) ?? createRemoteJWKSet(new URL(keysUrl))
  remoteKeys.set(keysUrl, keys)
  return keys
}
