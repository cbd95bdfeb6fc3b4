import { type NativeModule, requireNativeModule } from 'expo'
import { Asset } from 'expo-asset'
import type { Sound } from './types'

/** modules/signals, which tells why Android has its own. */
declare class Signals extends NativeModule {
  /** 0: the file is no sound. */
  load(path: string): number
  /** Lowers other apps meanwhile. */
  play(sound: number): void
}

const signals = requireNativeModule<Signals>('Signals')
const sounds = new Map<string, number>()

export const sound: Sound = {
  async load(key, file) {
    const { localUri } = await Asset.fromModule(file).downloadAsync()
    const loaded = localUri && signals.load(localUri.replace('file://', ''))
    if (!loaded) throw new Error(`${key} is no sound`)
    sounds.set(key, loaded)
  },
  play(key) {
    const loaded = sounds.get(key)
    if (loaded) signals.play(loaded)
  },
}
