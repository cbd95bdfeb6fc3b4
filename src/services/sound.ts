/*
 * Loads two bundled sounds and plays one only after its own load has succeeded. `initialize`
 * starts the loads without waiting for them, each success adds its key to `loaded`, and
 * `playSound` looks there first: a call that comes too early is logged and stays silent.
 */
import { sound } from '#/platform/sound'
import { timers } from '#/platform/timers'
import beep from '../../assets/sounds/beep.wav'
import timeEnd1 from '../../assets/sounds/time_end_1.mp3'
import { logger } from './logging/logger'

const SOUNDS = {
  BEEP: 'beep.wav',
  TIME_END_1: 'time_end_1.mp3',
} as const

type SoundKey = keyof typeof SOUNDS

const loaded = new Set<SoundKey>()

async function load(key: SoundKey, file: string | number) {
  try {
    await sound.load(key, file)
    loaded.add(key)
    logger.info(`${SOUNDS[key]} sound initialized`)
  } catch (failure) {
    // The failure ends here, so the loads that nobody awaits can't reject unhandled.
    logger.error(`${SOUNDS[key]} sound initialization failed`, failure)
  }
}

export const Sound = {
  initialize() {
    logger.info('Initializing sounds...')
    void load('BEEP', beep)
    void load('TIME_END_1', timeEnd1)
  },

  /** "BEEP" counts down the last four seconds of a rest: it sounds after one, two and three. */
  playSound(key: SoundKey) {
    if (!loaded.has(key)) {
      logger.error('Sound', key, 'not found')
    } else if (key === 'BEEP') {
      // Each delay counts from the call, not from the beep before it.
      for (const delay of [1000, 2000, 3000]) timers.setTimeout(() => sound.play(key), delay)
    } else {
      sound.play(key)
    }
  },
}
