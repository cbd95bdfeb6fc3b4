import { captureRef } from 'react-native-view-shot'
import type { Capture } from './types'

export const capture: Capture = {
  async view(ref) {
    const path = await captureRef(ref, { format: 'png' })
    // On iOS it is a bare path, which the share sheet doesn't take for a file (react-native-view-shot 6.1).
    return path.startsWith('/') ? `file://${path}` : path
  },
}
