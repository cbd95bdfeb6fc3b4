const START_DELAY = 500
const KEY_TIME = 1
const BLINK_TIME = 100
/** The banner's lines follow each other without a blink. */
const QUICK_LINES = 4

export interface Frame {
  /** What there is to see of each text. */
  shown: string[]
  milliseconds: number
}

/** Types the texts out, one after the other, as a terminal would. */
export function* typing(texts: string[]): Generator<Frame, void> {
  const shown = texts.map(() => '')
  yield { shown: [...shown], milliseconds: START_DELAY }

  for (const [field, text] of texts.entries()) {
    const frame = (milliseconds: number, cursor = '') => ({
      shown: shown.map((typed, index) => (index === field ? typed + cursor : typed)),
      milliseconds,
    })
    for (const [index, line] of text.split('\n').entries()) {
      for (const character of index > 0 ? `\n${line}` : line) {
        shown[field] += character
        yield frame(KEY_TIME)
      }
      if (index < QUICK_LINES) continue
      yield frame(BLINK_TIME, '_')
      yield frame(BLINK_TIME)
    }
  }
}
