import { generateKeyPairSync, randomBytes } from 'node:crypto'
import { renameSync, writeFileSync } from 'node:fs'
import { dataFiles, readJson } from './dataFolder'
import { explained } from './hostProblem'
import type { Settings } from './settings'

export type Secrets = ReturnType<typeof readSecrets>

export const readSecrets = (settings: Settings) => ({
  /** Signs access tokens and invitations. */
  tokenKey: readSecret(settings, 'tokenKey'),
  realtimeSecret: readSecret(settings, 'realtimeSecret'),
  /** The local sign-in page's private key, as PEM text. */
  identityKey: readSecret(settings, 'identityKey', newSigningKey),
})

/**
 * The one in the settings, or one that is made once and kept where only the owner can read it. Ask
 * for passwords only while a new database gets its accounts: made later, they would let nobody in.
 */
export function readSecret(
  { dataDir, secrets }: Settings,
  name: keyof Settings['secrets'],
  make = randomText,
): string {
  const file = dataFiles(dataDir).secrets
  const kept = readKept(file)
  const known = secrets[name] || kept[name]
  if (known) return known
  const made = make()
  write(file, { ...kept, [name]: made })
  return made
}

export const readKept = (file: string): Settings['secrets'] =>
  readJson(
    file,
    'Put the one of your last copy in its place. Without any, delete it: only the links by which ' +
      'coaches have invited pupils then end.',
  )

/** In place at once and whole: after a power cut, half a file would keep the backend from starting. */
function write(file: string, kept: Settings['secrets']) {
  const next = `${file}.next`
  const forAnotherPassword = 'npm run backend:password -- admin@trenvo.example'
  try {
    const content = JSON.stringify({ forAnotherPassword, ...kept }, null, 2)
    writeFileSync(next, content, { mode: 0o600, flush: true })
    renameSync(next, file)
  } catch (failure) {
    throw explained(failure, file)
  }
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
