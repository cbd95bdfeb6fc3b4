import { type Refusal, refusalOf } from '#/api'

/** The backend is in trouble, or a proxy in front of it asks for patience. */
const mayPass = (status: number) => status >= 500 || status === 408 || status === 429

const UNAUTHORIZED = 401

/**
 * Why the backend will not have this record. Nothing when the record is not to blame: the same
 * request may then succeed later.
 */
export async function readRefusal(failure: unknown): Promise<Refusal | undefined> {
  if (!(failure instanceof Response)) return undefined
  if (mayPass(failure.status) || failure.status === UNAUTHORIZED) return undefined
  return (await refusalOf(failure)) ?? {}
}
