import { app } from '#/platform/app'
import { MMKVKeys } from '#/services/storage/settings'
import { useStoredFlag } from '#/services/storage/useStored'
import type { Award } from '#/workout/arithmetic/counts'

const Keys = MMKVKeys.LOG_SETTINGS

const keys = {
  showExerciseList: Keys.SHOW_EXERCISE_LIST,
  showBestRepMax: Keys.SHOW_BEST_REP_MAX,
  showBestReps: Keys.SHOW_BEST_REPS,
  showBestWeight: Keys.SHOW_BEST_WEIGHT,
  showBestVolume: Keys.SHOW_BEST_VOLUME,
  showBestTime: Keys.SHOW_BEST_TIME,
}

export type LogsSetting = keyof typeof keys

/** A switch for what the rows of logged workouts show. All are on at first. */
export function useLogsSetting(name: LogsSetting) {
  const [isOn = true, setOn] = useStoredFlag(keys[name])
  return [isOn, setOn] as const
}

/** The names of exercises read this once, at the start, so a change restarts the app. */
export function useExercisesInEnglish() {
  const [isOn = false, store] = useStoredFlag(Keys.SHOW_EXERCISES_IN_ENGLISH)
  function setOn(value: boolean) {
    store(value)
    app.restart()
  }
  return [isOn, setOn] as const
}

export const useShownAwards = (): Record<Award['type'], boolean> => ({
  vol: useLogsSetting('showBestVolume')[0],
  '1rm': useLogsSetting('showBestRepMax')[0],
  weight: useLogsSetting('showBestWeight')[0],
  reps: useLogsSetting('showBestReps')[0],
  time: useLogsSetting('showBestTime')[0],
})
