import { jwtDecode } from 'jwt-decode'
import { toTitleCase } from '#/utils/texts'

export const Role = {
  Admin: 'admin',
  User: 'user',
  CoachFree: 'coach_free',
  Demo: 'demo',
} as const

const ROLE_CLAIM = 'http://schemas.microsoft.com/ws/2008/06/identity/claims/role'

type HasRole = { role: string }

/** The role that the backend wrote into an access token; a token without one is an ordinary user's. */
export function getTokenRole(token: string): string {
  return jwtDecode<Record<string, string>>(token)[ROLE_CLAIM] || Role.User
}

export const isAdminSelector = ({ role }: HasRole) => role === Role.Admin

/** The backend has more kinds of coaches than the app names; all of them are treated alike. */
export const isCoachSelector = ({ role }: HasRole) => role === Role.Admin || role.includes('coach')

export const readableRoleSelector = ({ role }: HasRole) =>
  toTitleCase(role.toUpperCase().replace('_', ' '))
