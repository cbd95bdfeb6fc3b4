/*
 * Computes the next state of the session from the current one and an action, without side effects.
 * The store replaces its state with the result, so each case has to return a complete state.
 * Signing in and refreshing read the role from the token, while other actions can change it
 * without a new token.
 */
import { type JsonWebToken, type SocialAuthDto, type UserConsentDto, UserConsentType } from '#/api'
import { getTokenRole, Role } from './roles'

export interface AuthState {
  /** null: signed out. */
  token: JsonWebToken | null
  role: string
  userConsents: UserConsentDto
}

export type AuthAction =
  | { type: '@auth/USER_AUTHORIZE_SUC'; payload: SocialAuthDto }
  | { type: '@auth/REFRESH_TOKEN_SUC'; payload: JsonWebToken }
  | { type: '@auth/ONBOARDING_ROLE'; role: string }
  | { type: '@auth/USER_CONSENTS_SUC'; payload: UserConsentDto }
  | { type: '@auth/UPDATE_USER_CONSENT_REQ'; consentType: UserConsentType; value: boolean }
  | { type: '@auth/REVOKE_ROLES' }
  | { type: '@auth/RESET' }

export const signedOut: AuthState = {
  token: null,
  role: Role.User,
  userConsents: {
    applicationNews: false,
    marketing: false,
    monthlyReports: false,
    specialOffers: false,
  },
}

/**
 * `satisfies` makes the compiler demand a field for each consent type.
 */
const consentFields = {
  [UserConsentType.APPLICATION_NEWS]: 'applicationNews',
  [UserConsentType.MARKETING]: 'marketing',
  [UserConsentType.MONTHLY_REPORTS]: 'monthlyReports',
  [UserConsentType.SPECIAL_OFFERS]: 'specialOffers',
} as const satisfies Record<UserConsentType, keyof UserConsentDto>

export function authReducer(state: AuthState, action: AuthAction): AuthState {
  switch (action.type) {
    case '@auth/USER_AUTHORIZE_SUC': {
      const { token, userConsents } = action.payload
      // Built without the old state, so nothing of an earlier session is carried over.
      return { token, role: getTokenRole(token.token), userConsents }
    }
    case '@auth/REFRESH_TOKEN_SUC':
      // Replaces a role set by onboarding or revoking with the one in the new token.
      return { ...state, token: action.payload, role: getTokenRole(action.payload.token) }
    case '@auth/ONBOARDING_ROLE':
      return { ...state, role: action.role }
    case '@auth/USER_CONSENTS_SUC':
      return { ...state, userConsents: action.payload }
    case '@auth/UPDATE_USER_CONSENT_REQ': {
      const field = consentFields[action.consentType]
      // Without this, an unknown type arriving at run time would be stored under the key
      // "undefined".
      if (!field) throw new Error(`Unsupported consent type: ${action.consentType}`)
      return { ...state, userConsents: { ...state.userConsents, [field]: action.value } }
    }
    case '@auth/REVOKE_ROLES':
      // The token stays, so the user remains signed in.
      return { ...state, role: Role.User }
    case '@auth/RESET':
      return signedOut
    default:
      return state
  }
}
