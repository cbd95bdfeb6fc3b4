import { isIP } from 'node:net'
import { HostProblem } from './hostProblem'

export type Provider = 'apple' | 'google'

export interface IdentitySettings {
  issuer: string
  /** The clients whose tokens are accepted. The local sign-in page signs for the first by default. */
  audiences: string[]
  /** Where the provider publishes its keys. Without it the backend's own sign-in page stands in. */
  keysUrl?: string
}

export interface Settings {
  port: number
  host: string
  dataDir: string
  /** Address under which the app reaches the backend; without it, the one that each request names. */
  publicUrl?: string
  /** The folder of a built web app, which the backend then serves itself. */
  webBuild?: string
  /** The backend that this web app was built for, if it isn't the one that serves it. */
  webBackend?: string
  /** Origins of web apps served elsewhere. The first one is used for links that are sent to people. */
  webOrigins: string[]
  /**
   * Addresses of the proxies in front of the backend. Only they are believed about who calls, and
   * under which address.
   */
  trustedProxies: string[]
  /** Whether strangers can make themselves an account. */
  isRegistrationOpen: boolean
  accessTokenHours: number
  refreshTokenDays: number
  /** Most operations take less. */
  maxJsonBytes: number
  maxImageBytes: number
  identity: Record<Provider, IdentitySettings>
  /** The addresses to which the sign-in page may return, besides the backend's own web app. */
  identityRedirects: string[]
  /** Public; the app is built with the same one. */
  realtimeKey: string
  /** Where Expo's push service takes messages for phones. Without it they reach running apps only. */
  pushServiceUrl?: string
  /** For a project that lets nobody push without one. */
  pushServiceToken?: string
  /** Whether a new database gets a lifter with half a year of training, and more pupils. */
  withSamplePeople: boolean
  /** Those left out are made at the first start and kept in the data folder. */
  secrets: {
    tokenKey?: string
    realtimeSecret?: string
    identityKey?: string
    administratorPassword?: string
    coachPassword?: string
    samplePassword?: string
  }
}

const megabyte = 1024 * 1024

export function readSettings(env: Record<string, string | undefined>): Settings {
  const list = (name: string, fallback: string[]) =>
    env[name] ? env[name].split(',').map((item) => item.trim()) : fallback
  const number = (name: string, fallback: number) => {
    const value = Number(env[name] || fallback)
    if (Number.isNaN(value)) throw new HostProblem(`${name} must be a number.`)
    return value
  }
  // As it is copied out of a browser's address bar.
  const withoutSlash = (address: string) => address.replace(/\/+$/, '')
  const webOrigins = list('WEB_ORIGINS', env.WEB_BUILD ? [] : ['http://localhost:8081']).map(
    withoutSlash,
  )

  return {
    port: number('PORT', 4000),
    host: env.HOST || 'localhost',
    dataDir: env.DATA_DIR || 'data',
    publicUrl: withoutSlash(env.PUBLIC_URL ?? '') || undefined,
    webBuild: env.WEB_BUILD,
    webBackend: env.EXPO_PUBLIC_API_URL,
    webOrigins,
    trustedProxies: list('TRUSTED_PROXIES', []).map(requireAddress),
    // With any other text somebody means to close it.
    isRegistrationOpen: (env.REGISTRATION || 'on') === 'on',
    accessTokenHours: number('ACCESS_TOKEN_HOURS', 24),
    refreshTokenDays: number('REFRESH_TOKEN_DAYS', 90),
    maxJsonBytes: number('MAX_JSON_MB', 5) * megabyte,
    maxImageBytes: number('MAX_IMAGE_MB', 10) * megabyte,
    identity: {
      apple: {
        issuer: env.APPLE_ISSUER || 'trenvo-identity/apple',
        audiences: list('APPLE_AUDIENCES', ['trenvo']),
        keysUrl: env.APPLE_KEYS_URL,
      },
      google: {
        issuer: env.GOOGLE_ISSUER || 'trenvo-identity/google',
        audiences: list('GOOGLE_AUDIENCES', ['trenvo']),
        keysUrl: env.GOOGLE_KEYS_URL,
      },
    },
    identityRedirects: list('IDENTITY_REDIRECTS', [
      ...webOrigins.map((origin) => `${origin}/`),
      'trenvo://sign-in',
    ]),
    realtimeKey: env.REALTIME_KEY || '7c1f0a9be2d64835ac0e',
    pushServiceUrl: env.PUSH_SERVICE_URL,
    pushServiceToken: env.PUSH_SERVICE_TOKEN,
    withSamplePeople: env.SAMPLE_PEOPLE !== 'off',
    secrets: {
      tokenKey: env.TOKEN_KEY,
      realtimeSecret: env.REALTIME_SECRET,
      identityKey: env.IDENTITY_KEY,
      administratorPassword: env.ADMINISTRATOR_PASSWORD,
      coachPassword: env.COACH_PASSWORD,
      samplePassword: env.SAMPLE_PASSWORD,
    },
  }
}

/** An address, a range such as 10.0.0.0/8, or the name of one. */
function requireAddress(text: string): string {
  if (isIP(text.split('/')[0]!) || /^(loopback|linklocal|uniquelocal)$/.test(text)) return text
  throw new HostProblem(`TRUSTED_PROXIES takes addresses such as 127.0.0.1, not ${text}.`)
}
