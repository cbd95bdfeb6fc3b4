/** The user has signed out before the answer came: nobody waits for it, and it is no fault. */
export class SessionEndedError extends Error {
  override readonly name = 'SessionEndedError'
}
