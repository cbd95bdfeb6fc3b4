import { HapticFeedback } from '#/services/haptics'
import type { CompactTimerState } from './timers/compactTimerControls'
import type { KeyPress, WorkoutKeyboardParams } from './types'

type Key = KeyPress['key']

/** A started timer holds the focus in its cell. Once it is paused, its time can be confirmed. */
export function isLocked(key: Key, status: CompactTimerState['status']) {
  if (status === 'idle' || key === 'time') return false
  return status === 'running' || key !== 'submit'
}

export function giveFeedback(key: Key, { keyboardType, mode }: WorkoutKeyboardParams) {
  if (key === 'hide') HapticFeedback.Trigger('impactMedium')
  else if (key === 'submit') HapticFeedback.TriggerIos('impactMedium')
  else if (key === 'copy-up') HapticFeedback.TriggerIos('notificationSuccess')
  else if (key === 'up' || key === 'down') HapticFeedback.TriggerIos('impactLight')
  // The wheel of rest times ticks by itself.
  else if (keyboardType !== 'timer' || mode !== 'seconds') HapticFeedback.TriggerIos('keyboardTap')
}
