/*
 * Keeps the device's workout switches in MMKV, driven by a table that gives each flag its key, its
 * initial value and, for some, an analytics name. Reads fall back to the initial value until
 * something is stored; writes store first and then report. The hooks subscribe to the storage, so
 * components follow a write made anywhere, while the plain getters serve code outside React. The
 * intensity scale lies beside the flags as a string, and its changes are not reported.
 */
import { useSyncExternalStore } from 'react'
import { analytics } from '#/platform/analytics'
import { globalMMKV, MMKVKeys } from '#/services/storage/settings'

const Keys = MMKVKeys.WORKOUT_SETTINGS

interface Flag {
  key: string
  initial: boolean
  /** Its name in the analytics; without one a change is not reported. */
  event?: string
}

/**
 * `satisfies` checks the entries but keeps their names, from which `WorkoutFlag` is derived.
 */
const flags = {
  showRpe: { key: Keys.SHOW_RPE, initial: true, event: 'show_rpe' },
  showTempo: { key: Keys.SHOW_TEMPO, initial: false, event: 'show_tempo' },
  showMetrics: { key: Keys.SHOW_METRICS, initial: true, event: 'show_metrics' },
  rpeAsEmoji: { key: Keys.RPE_AS_EMOJI, initial: false, event: 'show_rpe_as_emoji' },
  intensitySeparatedInput: {
    key: Keys.INTENSITY_SEPARATED_INPUT,
    initial: false,
    event: 'intensity_as_separated_input',
  },
  metricDiffFromPrevious: { key: Keys.METRIC_DIFF_FROM_PREVIOUS, initial: true },
  autoApproveSets: { key: Keys.AUTO_APPROVE_SETS, initial: true, event: 'auto_approve_sets' },
  resultSuggestion: { key: Keys.RESULT_SUGGESTION, initial: false, event: 'weight_suggestions' },
  timerSoundTicker: { key: Keys.TIMER_SOUND_TICKER, initial: true },
  isAlwaysOn: { key: Keys.ALWAYS_ON, initial: false, event: 'keep_screen_on' },
} satisfies Record<string, Flag>

/** The switches for logging a workout that belong to the device, not to the account. */
export type WorkoutFlag = keyof typeof flags

export function getWorkoutFlag(name: WorkoutFlag): boolean {
  // A stored false has to win over an initial true, hence `??` and not `||`: `showMetrics` is true
  // with nothing stored and false once switched off.
  return globalMMKV.getBoolean(flags[name].key) ?? flags[name].initial
}

export function useWorkoutFlag(name: WorkoutFlag): boolean {
  // The subscription names no key, but React compares the booleans, so a write to another key does
  // not render the component again.
  return useSyncExternalStore(globalMMKV.onChange, () => getWorkoutFlag(name))
}

/** A column of the set rows is switched with `setColumn`, which knows how many fit. */
export function setWorkoutFlag(name: WorkoutFlag, isOn: boolean) {
  // The annotation is needed because some entries have no `event`, and without it the property
  // could not be read from all of them.
  const { key, event }: Flag = flags[name]
  globalMMKV.set(key, isOn)
  if (event) trackSettingChange(event, String(isOn))
}

export const useFlagSwitch = (name: WorkoutFlag) => ({
  value: useWorkoutFlag(name),
  // This writes without counting columns, so it is not for `showRpe`, `showTempo` or
  // `showMetrics`.
  onChange: (isOn: boolean) => setWorkoutFlag(name, isOn),
})

export function trackSettingChange(name: string, value: string) {
  analytics.logEvent('workout_setting_changed', { name, value })
}

/**
 * These read the storage at the moment of the call. A component that must follow changes needs
 * `useWorkoutFlag`.
 */
export const isTimerTickerSoundEnabled = () => getWorkoutFlag('timerSoundTicker')
export const isAutoApproveSetsEnabled = () => getWorkoutFlag('autoApproveSets')
export const isTempoEnabled = () => getWorkoutFlag('showTempo')
export const isIntensityEnabled = () => getWorkoutFlag('showRpe')

/** How intensity is shown and entered. Sets always store it as RPE. */
export type IntensityScale = 'RPE' | 'RIR'

export function getIntensityScale(): IntensityScale {
  // Anything but a stored 'RPE' counts as RIR, also when nothing has been chosen yet.
  return globalMMKV.getString(Keys.INTENSITY_INDICATOR) === 'RPE' ? 'RPE' : 'RIR'
}

export function useIntensityScale() {
  return useSyncExternalStore(globalMMKV.onChange, getIntensityScale)
}

export function setRpeOrRirMode(scale: IntensityScale) {
  globalMMKV.set(Keys.INTENSITY_INDICATOR, scale)
}
