import { generateKeyPairSync, randomBytes } from 'node:crypto'
import { renameSync, writeFileSync } from 'node:fs'
import { dataFiles, readJson } from './dataFolder'
import { explained } from './hostProblem'
import type { Settings } from './settings'

const keys = {
  /** Signs access tokens and invitations. */
  tokenKey: randomText,
  realtimeSecret: randomText,
  /** The local sign-in page's private key, as PEM text. */
  identityKey: newSigningKey,
}

export type Secrets = Record<keyof typeof keys, string>

export const readSecrets = (settings: Settings): Secrets => keep(settings, keys)

type FirstPassword = 'administratorPassword' | 'coachPassword' | 'samplePassword'

/** For an account that a new database gets. One that is made later would let nobody in. */
export const readFirstPassword = (settings: Settings, name: FirstPassword): string =>
  keep(settings, { [name]: randomText } as Record<FirstPassword, () => string>)[name]

/** Those of the settings; the others are made once and kept where only the owner can read them. */
function keep<Name extends keyof Settings['secrets']>(
  { dataDir, secrets }: Settings,
  makers: Record<Name, () => string>,
) {
  const file = dataFiles(dataDir).secrets
  const kept = readKept(file)
  const names = Object.keys(makers) as Name[]
  const missing = names.filter((name) => !secrets[name] && !kept[name])
  for (const name of missing) kept[name] = makers[name]()
  if (missing.length > 0) write(file, kept)
  const entries = names.map((name) => [name, secrets[name] || kept[name]])
  return Object.fromEntries(entries) as Record<Name, string>
}

export const readKept = (file: string): Settings['secrets'] =>
  readJson(
    file,
    'Put the one of your last copy in its place. Without any, delete it: everybody then has to ' +
      'sign in again.',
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
