import { setStringAsync } from 'expo-clipboard'
import type { Clipboard } from './types'

export const clipboard: Clipboard = {
  async setText(text) {
    // Outside the catch: a rejected text rejects, a failed copy gives false.
    const ready = await text
    return setStringAsync(ready).catch(() => false)
  },
}
