/*
 * Gives the compact timer its three keys: start or pause, stop, and the switch between countdown
 * and stopwatch. Labels, icons and disabled states follow from `timer.store`, and presses call the
 * timer's own controls, which change that store in turn.
 */
import { useStore } from 'zustand'
import { useLocalize } from '#/localization/LocalizationContext'
import type { HapticKind } from '#/platform/haptics/types'
import { HapticFeedback } from '#/services/haptics'
import { ButtonBase } from '../keys/ButtonBase'
import { KeyRow } from '../keys/KeyRow'
import type { CompactTimerControls } from './compactTimerControls'

const felt = (haptic: HapticKind, act: () => void) => () => {
  HapticFeedback.TriggerIos(haptic)
  act()
}

export function TimerButtons({ timer }: { timer: CompactTimerControls }) {
  const { t } = useLocalize()
  const status = useStore(timer.store, (state) => state.status)
  // Selecting single values spares the keys a redraw at each tick, which changes only `counted`.
  const isCountdown = useStore(timer.store, ({ mode }) => mode === 'timer')
  // A length of 0 blocks only the countdown; a stopwatch needs none.
  const hasNothingToCount = useStore(timer.store, ({ duration }) => duration === 0) && isCountdown
  // A paused timer counts as not running, so the first key offers start again, which resumes from
  // the held time.
  const isRunning = status === 'running'
  return (
    <>
      <KeyRow>
        <ButtonBase
          variant="secondary"
          label={t(isRunning ? 'workout.keyboard.pause' : 'workout.keyboard.start')}
          icon={{ name: isRunning ? 'pause' : 'play' }}
          disabled={hasNothingToCount}
          onPress={isRunning ? felt('impactMedium', timer.pause) : felt('impactLight', timer.start)}
        />
      </KeyRow>
      <KeyRow>
        <ButtonBase
          variant="secondary"
          label={t('workout.keyboard.stop')}
          icon={{ name: 'stop' }}
          disabled={status === 'idle'}
          onPress={felt('impactHeavy', timer.stop)}
        />
      </KeyRow>
      <KeyRow>
        <ButtonBase
          variant="secondary"
          label={t(isCountdown ? 'workout.keyboard.stopwatch' : 'workout.keyboard.timer')}
          icon={{ name: isCountdown ? 'stopwatch' : 'timer-outline' }}
          disabled={status !== 'idle'}
          onPress={timer.switchMode}
        />
      </KeyRow>
    </>
  )
}
