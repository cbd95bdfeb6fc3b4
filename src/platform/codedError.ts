/** A failure that callers tell apart by its code. */
export class CodedError extends Error {
  readonly code: string | number

  constructor(code: string | number, message: string) {
    super(message)
    this.name = 'CodedError'
    this.code = code
  }
}
