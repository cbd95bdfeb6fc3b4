import { generateKeyPairSync, randomBytes } from 'node:crypto'
import { existsSync, readFileSync, renameSync, writeFileSync } from 'node:fs'
import { dataFiles } from './dataFolder'
import type { Settings } from './settings'

const makers = {
  /** Signs access tokens and invitations. */
  tokenKey: randomText,
  realtimeSecret: randomText,
  /** The local sign-in page's private key, as PEM text. */
  identityKey: newSigningKey,
  /** For the accounts that a new database has. */
  administratorPassword: randomText,
  coachPassword: randomText,
  samplePassword: randomText,
}

export type Secrets = Record<keyof typeof makers, string>

/** Those of the settings; the others are made once and kept where only the owner can read them. */
export function readSecrets({ dataDir, secrets }: Settings): Secrets {
  const file = dataFiles(dataDir).secrets
  const before = existsSync(file) ? readFileSync(file, 'utf8') : '{}'
  const kept: Partial<Secrets> = JSON.parse(before)
  const read = (name: keyof Secrets) => {
    kept[name] ??= secrets[name] ? undefined : makers[name]()
    return secrets[name] || kept[name]!
  }
  const all = {
    tokenKey: read('tokenKey'),
    realtimeSecret: read('realtimeSecret'),
    identityKey: read('identityKey'),
    administratorPassword: read('administratorPassword'),
    coachPassword: read('coachPassword'),
    samplePassword: read('samplePassword'),
  }
  const after = JSON.stringify(kept, null, 2)
  if (after !== before) {
    // In place at once and whole: after a power cut, half a file would keep the backend from starting.
    const next = `${file}.next`
    writeFileSync(next, after, { mode: 0o600, flush: true })
    renameSync(next, file)
  }
  return all
}

function randomText(): string {
  return randomBytes(32).toString('base64url')
}

function newSigningKey(): string {
  const { privateKey } = generateKeyPairSync('ec', {
    namedCurve: 'P-256',
    publicKeyEncoding: { type: 'spki', format: 'pem' },
    privateKeyEncoding: { type: 'pkcs8', format: 'pem' },
  })
  return privateKey
}
