/*
 * Rejects every completion with the code "failed", without a request.
 */
import { CodedError } from '../codedError'
import type { Ai } from './types'

export const ai: Ai = {
  configure() {},
  complete: () => Promise.reject(new CodedError('failed', 'There is no AI service here.')),
}
