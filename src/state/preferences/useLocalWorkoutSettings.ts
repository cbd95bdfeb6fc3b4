/*
 * Collects the current workout settings and their setters into one object for a component. The
 * values are subscribed to one by one, so a change of any of them renders the component again.
 * Setters of columns go through `setColumn`, which may refuse, while the other flags are written
 * straight to storage.
 */
import { type Column, setColumn } from './columns'
import {
  setRpeOrRirMode,
  setWorkoutFlag,
  useIntensityScale,
  useWorkoutFlag,
  type WorkoutFlag,
} from './workoutFlags'

/** Every setting at once, for the places that switch them. A set row reads `useWorkoutFlag`. */
export function useLocalWorkoutSettings(goBackFirst = false) {
  // `goBackFirst` has an effect only when the limit refuses the column: it is then handed on with
  // the `limitReached` event.
  const column = (name: Column) => (isOn: boolean) => setColumn(name, isOn, goBackFirst)
  const flag = (name: WorkoutFlag) => (isOn: boolean) => setWorkoutFlag(name, isOn)

  // The account's two columns have setters here but no values.
  return {
    showRpe: useWorkoutFlag('showRpe'),
    showTempo: useWorkoutFlag('showTempo'),
    showMetrics: useWorkoutFlag('showMetrics'),
    intensityScale: useIntensityScale(),
    rpeAsEmoji: useWorkoutFlag('rpeAsEmoji'),
    intensitySeparatedInput: useWorkoutFlag('intensitySeparatedInput'),
    metricDiffFromPrevious: useWorkoutFlag('metricDiffFromPrevious'),
    autoApproveSets: useWorkoutFlag('autoApproveSets'),
    resultSuggestion: useWorkoutFlag('resultSuggestion'),
    timerSoundTicker: useWorkoutFlag('timerSoundTicker'),
    isAlwaysOn: useWorkoutFlag('isAlwaysOn'),

    setShowPreviousResults: column('goalVisible'),
    setShowRestTimer: column('prevSetTimerVisible'),
    setShowRpe: column('showRpe'),
    setShowTempo: column('showTempo'),
    setShowMetrics: column('showMetrics'),
    setRpeOrRirMode,
    onShowRpeAsEmoji: flag('rpeAsEmoji'),
    onIntensitySeparatedInput: flag('intensitySeparatedInput'),
    setMetricDiffFromPrevious: flag('metricDiffFromPrevious'),
    setAutoApproveSets: flag('autoApproveSets'),
    setResultSuggestions: flag('resultSuggestion'),
    setTimerSoundTicker: flag('timerSoundTicker'),
    setIsAlwaysOn: flag('isAlwaysOn'),
  }
}
