import { hash } from 'node:crypto'

/** In characters. */
const CAPACITY = 32 * 1024 * 1024

interface Write {
  key: string
  /** Grows with every attempt under this key. NaN from apps that don't count them. */
  attempt: number
  content: unknown
}

/**
 * What the latest writes were answered. An answer can get lost on its way, and whoever then sends
 * the write again under the same key gets it once more, instead of a second record. With other
 * content the write is a new one, unless a later attempt has overtaken it.
 */
export class LatestAnswers {
  private readonly answers = new Map<string, { attempt: number; sent: string; text: string }>()
  private size = 0

  find({ key, attempt, content }: Write) {
    const known = this.answers.get(key)
    if (!known || attempt < known.attempt) return known?.text
    if (known.sent !== digest(content)) return undefined
    known.attempt = attempt
    return known.text
  }

  keep({ key, attempt, content }: Write, text: string) {
    this.forget(key)
    this.answers.set(key, { attempt, sent: digest(content), text })
    this.size += key.length + text.length
    for (const oldest of this.answers.keys()) {
      if (this.size <= CAPACITY) break
      this.forget(oldest)
    }
  }

  private forget(key: string) {
    const known = this.answers.get(key)
    if (!known) return
    this.answers.delete(key)
    this.size -= key.length + known.text.length
  }
}

const digest = (content: unknown) => hash('sha256', JSON.stringify([content]), 'base64url')
