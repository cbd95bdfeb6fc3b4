/*
 * Keeps one player per key and starts it from the beginning at each `play`. A player takes its key
 * only once its file is loaded, so a failed `load` leaves the earlier sound in place, and `play`
 * does nothing for a key that has none.
 */
import { type AudioPlayer, createAudioPlayer, setAudioModeAsync } from 'expo-audio'
import { crash } from '#/platform/crash'
import type { Sound } from './types'

const players = new Map<string, AudioPlayer>()

setAudioModeAsync({
  playsInSilentMode: true,
  shouldPlayInBackground: true,
  interruptionMode: 'mixWithOthers',
}).catch(crash.capture)

export const sound: Sound = {
  async load(key, file) {
    const player = createAudioPlayer(file)
    try {
      await loaded(player)
    } catch (failure) {
      // Players from `createAudioPlayer` are not released by themselves.
      player.remove()
      throw failure
    }
    players.get(key)?.remove()
    players.set(key, player)
  },
  play(key) {
    const player = players.get(key)
    if (!player) return
    // A player that has finished stays at its end and would not sound again without this.
    player
      .seekTo(0)
      .then(() => player.play())
      .catch(crash.capture)
  },
}

function loaded(player: AudioPlayer): Promise<void> {
  if (player.isLoaded) return Promise.resolve()
  return new Promise((resolve, reject) => {
    const subscription = player.addListener('playbackStatusUpdate', ({ isLoaded, error }) => {
      if (!isLoaded && !error) return
      subscription.remove()
      if (error) reject(new Error(error))
      else resolve()
    })
  })
}
