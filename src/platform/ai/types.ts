import type { Maybe } from '../common'

/** The body of a chat completion, in the service's own words. */
export interface CompletionRequest {
  model: string
  messages: { role: 'system' | 'user' | 'assistant'; content: string }[]
  max_tokens?: number
  temperature?: number
  top_p?: number
  frequency_penalty?: number
  presence_penalty?: number
}

export interface Ai {
  configure(options: { url: string }): void
  /** The text of the first choice. Rejects with the `code` "key_refused" or "failed". */
  complete(request: CompletionRequest, key: string): Promise<Maybe<string>>
}
