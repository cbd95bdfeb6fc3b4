import { CodedError } from '../codedError'
import type { Ai } from './types'

const TIMEOUT = 60_000

let address = ''

/** Failures say nothing of their cause: a refusal quotes the key, and so does an invalid header. */
export const chatCompletions: Ai = {
  configure({ url }) {
    address = url
  },

  async complete(request, key) {
    // No header can carry such a key, so every request would fail without a word about the key.
    if (!/^[!-~]+$/.test(key)) throw new CodedError('key_refused', 'This cannot be a key.')
    try {
      const response = await fetch(address, {
        method: 'POST',
        headers: { Authorization: `Bearer ${key}`, 'Content-Type': 'application/json' },
        body: JSON.stringify(request),
        signal: AbortSignal.timeout(TIMEOUT),
      })
      if (!response.ok) {
        const code = response.status === 401 || response.status === 403 ? 'key_refused' : 'failed'
        throw new CodedError(code, `The AI service answered ${response.status}.`)
      }
      const text: unknown = (await response.json())?.choices?.[0]?.message?.content
      return typeof text === 'string' ? text : null
    } catch (failure) {
      if (failure instanceof CodedError) throw failure
      throw new CodedError('failed', 'The AI service gave no readable answer.')
    }
  },
}
