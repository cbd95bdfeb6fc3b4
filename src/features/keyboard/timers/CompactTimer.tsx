/*
 * Fills the timer's area with one of three faces, chosen from the state in `timer.store` and the
 * keyboard type. A stopwatch, or a countdown that is running or paused, shows its time; an idle
 * countdown shows wheels for the `timer` keyboard and digits for others. Wheels report to
 * `timer.choose`, digits to `onPress`.
 */
import { StyleSheet, View } from 'react-native'
import Animated, { FadeIn } from 'react-native-reanimated'
import { useStore } from 'zustand'
import { MagicRestTimePicker } from '#/features/pickers/MagicRestTimePicker'
import { useLocalize } from '#/localization/LocalizationContext'
import { Text } from '#/ui'
import { range } from '#/utils/lists'
import { millisToMMSS } from '#/workout/arithmetic/timeMask'
import { NumericSelector } from '../keys/NumericSelector'
import type { KeyboardType, PressKey } from '../types'
import type { CompactTimerControls } from './compactTimerControls'
import { ProgressCircle } from './ProgressCircle'

interface Props {
  timer: CompactTimerControls
  keyboardType: KeyboardType
  onPress: PressKey
}

const SIXTY = range(60)

/** Shows the time while it runs, and before that the digits or wheels that choose it. */
export function CompactTimer({ timer, keyboardType, onPress }: Props) {
  // `counted` includes the second in progress, so a countdown of 30 seconds shows 29 left right
  // after its start. `start` refuses a duration of 0, so the ring's division has a proper divisor.
  const { mode, status, duration, counted } = useStore(timer.store)
  if (mode === 'stopwatch' || status !== 'idle') {
    return (
      <Animated.View key={mode} entering={FadeIn} style={styles.face}>
        {mode === 'timer' && <ProgressCircle progress={counted / duration} />}
        <Text role="timer" size={60} weight="200" tabular allowFontScaling={false}>
          {millisToMMSS(mode === 'timer' ? duration - counted : counted)}
        </Text>
      </Animated.View>
    )
  }
  if (keyboardType === 'timer') return <DurationWheels value={duration} onChange={timer.choose} />
  return <NumericSelector keyboardType={keyboardType} onPress={onPress} />
}

/**
 * Each wheel changes its own part and keeps the other. From 95,000 ms the wheels show 1 and 35;
 * choosing 2 minutes reports (2 * 60 + 35) * 1000 = 155,000.
 */
function DurationWheels({ value, onChange }: { value: number; onChange: (ms: number) => void }) {
  const { t } = useLocalize()
  const minutes = Math.floor(value / 60_000)
  const seconds = Math.floor(value / 1000) % 60
  return (
    <View style={styles.wheels}>
      <MagicRestTimePicker
        label={t('workout.keyboard.minutes')}
        items={SIXTY}
        value={minutes}
        onScrollComplete={(chosen) => onChange((chosen * 60 + seconds) * 1000)}
        style={styles.wheel}
      />
      <Text size={25}>:</Text>
      <MagicRestTimePicker
        label={t('workout.keyboard.seconds')}
        items={SIXTY}
        value={seconds}
        onScrollComplete={(chosen) => onChange((minutes * 60 + chosen) * 1000)}
        style={styles.wheel}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  face: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  wheels: { flexDirection: 'row', alignItems: 'center' },
  wheel: { flex: 1 },
})
