import type { Back } from './types'

const listeners: (() => boolean)[] = []

addEventListener('keydown', (event) => {
  // Escape also leaves the suggestions of an input method, which is nobody's way back.
  if (event.key !== 'Escape' || event.defaultPrevented || event.isComposing) return
  if (listeners.toReversed().some((listener) => listener())) event.preventDefault()
})

export const back: Back = {
  onBack(listener) {
    // A function of its own, so that the same listener can sign in twice.
    const entry = () => listener()
    listeners.push(entry)
    return () => {
      if (listeners.includes(entry)) listeners.splice(listeners.indexOf(entry), 1)
    }
  },
}
