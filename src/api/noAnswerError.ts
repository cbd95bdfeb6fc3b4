/** Nobody has answered, or not the backend: a connection that is up may still lead nowhere. */
export class NoAnswerError extends Error {
  override readonly name = 'NoAnswerError'
}
