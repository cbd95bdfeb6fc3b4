import type { InitialState } from '@react-navigation/native'

/** A phone has no addresses to keep up, and its back button is the navigators' own business. */
export const browserHistory = {
  restore: (): InitialState | undefined => undefined,
  follow() {},
  forget() {},
}
