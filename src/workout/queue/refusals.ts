import { type Refusal, refusalOf } from '#/api'

/** Sign in again, ask again, ask later: these say nothing about the record. */
const unrelated = [401, 408, 429]

/**
 * Why the backend will not have this record. Nothing when it gave no answer or is in trouble
 * itself: the same request may then succeed later.
 */
export async function readRefusal(failure: unknown): Promise<Refusal | undefined> {
  if (!(failure instanceof Response)) return undefined
  if (failure.status >= 500 || unrelated.includes(failure.status)) return undefined
  return (await refusalOf(failure)) ?? {}
}
