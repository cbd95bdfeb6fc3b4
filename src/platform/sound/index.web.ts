import { isSpeaker } from '../app/webSpeaker'
import type { Sound } from './types'

// Browsers allow sound only after a tap, and Safari asks for one per audio element, even when a
// timer plays it much later (WebKitGTK 2.50). One tap opens an audio context for all sounds for good.
let context: AudioContext | undefined
const buffers = new Map<string, AudioBuffer>()
const playing = new Map<string, AudioBufferSourceNode>()

function unlock() {
  context ??= new AudioContext()
  // A phone call or a locked screen interrupts it again.
  if (context.state !== 'running') context.resume().catch(() => {})
}
const unlocked = new Promise<void>((resolve) => {
  for (const gesture of ['click', 'touchend', 'keydown']) {
    addEventListener(gesture, () => resolve(unlock()), { capture: true, passive: true })
  }
})

export const sound: Sound = {
  async load(key, file) {
    // Until then nothing sounds, and a weak line has the first screen to bring.
    await unlocked
    const response = await fetch(String(file))
    if (!response.ok) throw new Error(`Sound ${key} not found: ${response.status}`)
    const decoder = new OfflineAudioContext(1, 1, 44_100)
    buffers.set(key, await decoder.decodeAudioData(await response.arrayBuffer()))
  },
  play(key) {
    const buffer = buffers.get(key)
    if (!buffer || context?.state !== 'running' || !isSpeaker()) return
    playing.get(key)?.stop()
    const source = context.createBufferSource()
    source.buffer = buffer
    source.connect(context.destination)
    source.start()
    playing.set(key, source)
  },
}
