import { offerBack, onBack } from './listeners'
import type { Back } from './types'

addEventListener('keydown', (event) => {
  // Escape also leaves the suggestions of an input method, which is nobody's way back.
  if (event.key !== 'Escape' || event.defaultPrevented || event.isComposing) return
  if (offerBack()) event.preventDefault()
})

let isReleased = false

export const back: Back = {
  onBack,
  holdPage(wouldLose) {
    const ask = (event: Event) => {
      if (!isReleased && wouldLose()) event.preventDefault()
    }
    addEventListener('beforeunload', ask)
    return () => removeEventListener('beforeunload', ask)
  },
  releasePage() {
    isReleased = true
  },
}
