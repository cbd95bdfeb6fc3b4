/** In characters. */
const CAPACITY = 32 * 1024 * 1024

/**
 * What the latest writes were answered. An answer can get lost on its way, and whoever then sends
 * the write again under the same key gets it once more, instead of a second record.
 */
export class LatestAnswers {
  private readonly answers = new Map<string, string>()
  private size = 0

  find(write: string) {
    return this.answers.get(write)
  }

  keep(write: string, answer: string) {
    if (this.answers.has(write)) return
    this.answers.set(write, answer)
    this.size += write.length + answer.length
    for (const [oldest, text] of this.answers) {
      if (this.size <= CAPACITY) break
      this.answers.delete(oldest)
      this.size -= oldest.length + text.length
    }
  }
}
