/*
 * Takes the place of sign-in where there is none: signing in rejects, while configuring, signing
 * out and revoking succeed without effect.
 */
import type { SignIn } from './types'

const unavailable = () => Promise.reject(new Error('Sign-in is not available on this device'))

export const signIn: SignIn = {
  configure() {},
  google: {
    configure() {},
    signIn: unavailable,
    signOut: () => Promise.resolve(),
    revokeAccess: () => Promise.resolve(),
  },
  apple: { signIn: unavailable },
}
