/**
 * Holds the table of refusals, each code with its HTTP status and default message, and the error
 * that carries one of them through an operation. The keys of the table are also the type of the
 * codes, so a new refusal needs one entry here and nothing else.
 */
const refusals = {
  invalid_request: [400, 'The request is incomplete or unreadable.'],
  invalid_identity_token: [400, 'The sign-in provider’s token is not valid.'],
  common_password: [400, 'Too many people have this password. Choose another one.'],
  unauthorized: [401, 'Please sign in.'],
  invalid_refresh_token: [401, 'Please sign in again.'],
  account_deleted: [401, 'This account has been deleted.'],
  forbidden: [403, 'You may not do this.'],
  registration_closed: [403, 'New accounts are not accepted here.'],
  not_found: [404, 'There is no such record.'],
  user_not_found: [404, 'There is no account for this sign-in.'],
  already_exists: [409, 'This exists already.'],
  username_taken: [409, 'This user name is taken.'],
  username_change_cooldown: [409, 'A name can be changed once in 14 days.'],
  gone: [410, 'This record has been deleted since.'],
  too_large: [413, 'This is too large.'],
  invalid_extension: [415, 'Only JPEG, PNG and WebP pictures are accepted.'],
  too_many_attempts: [429, 'Too many wrong passwords. Try again in a quarter of an hour.'],
  busy: [429, 'Too many people are signing in. Try again in a moment.'],
  too_many_requests: [429, 'Too much at once. Try again in a moment.'],
  internal_error: [500, 'Something went wrong.'],
  unavailable: [503, 'The server is out of order. Its log says why.'],
} as const

export type RefusalCode = keyof typeof refusals

/** Thrown anywhere in an operation; undoes it and becomes the answer. */
export class Refusal extends Error {
  readonly code: RefusalCode
  readonly status: number

  /**
   * The default looks up the code given before it: `new Refusal('gone')` carries 410 and the
   * sentence of that entry. A message of one's own changes the text, but not the status.
   */
  constructor(code: RefusalCode, message: string = refusals[code][1]) {
    super(message)
    this.code = code
    this.status = refusals[code][0]
  }
}

/** For "get it or refuse": `found(database.get...)`. */
export function found<T>(record: T | undefined): T {
  // Only undefined counts as missing. Null, 0 and an empty text are handed on.
  if (record === undefined) throw new Refusal('not_found')
  return record
}
