/*
 * Lays out the workout keyboard for the focused cell: a wide pad of keys or a panel, a narrow
 * column beside it, and for effort a selector below both. What is drawn follows from the params in
 * the keyboard's store, which Body and SideKeys turn into one of several inputs. Input goes back
 * through the controller's press, or through the focused cell's own for a band made on another
 * screen.
 */
import { memo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useStore } from 'zustand'
import { KeyboardRestPicker } from '#/features/pickers/KeyboardRestPicker'
import { LeftToRight } from '#/features/pickers/LeftToRight'
import { useLocalize } from '#/localization/LocalizationContext'
import { Navigation } from '#/navigation/navigationService'
import { HapticFeedback } from '#/services/haptics'
import type { KeyboardController } from './controller'
import { useWorkoutKeyboard } from './grid/InputGridProvider'
import { ButtonBase } from './keys/ButtonBase'
import { ClosingKeys, type KeyOptions, TopKeys } from './keys/CommandKeys'
import { IncrementDecrementButton } from './keys/IncrementDecrementButton'
import { Blank, KeyRow } from './keys/KeyRow'
import { NumericSelector } from './keys/NumericSelector'
import { BODY_HEIGHT, KEY_MARGIN, SLOT_HEIGHT } from './measures'
import { BandSelector } from './selectors/BandSelector'
import { toggleBand } from './selectors/choices'
import { EffortSelector } from './selectors/EffortSelector'
import { IntensityIndicatorDetails } from './selectors/IntensityIndicatorDetails'
import { CompactTimer } from './timers/CompactTimer'
import { TimerButtons } from './timers/TimerButtons'
import { isDuration, type WorkoutKeyboardParams } from './types'

interface Part {
  controller: KeyboardController
  params: WorkoutKeyboardParams
}

/** The keys and panels for the focused cell. A move of the focus redraws only those that change. */
export const BaseWorkoutKeyboard = memo(function BaseWorkoutKeyboard(
  props: KeyOptions & { controller: KeyboardController },
) {
  const { controller } = props
  const { store } = useWorkoutKeyboard()
  const params = useStore(store, (state) => state.params)
  const cell = useStore(store, ({ focused }) => focused)
  const { keyboardType, type, rpe } = params

  // A cell for repetitions may also take the effort, on a second page. Each begins with the digits.
  const [isEffortMode, setEffortMode] = useState(false)
  const [lastCell, setLastCell] = useState(cell)
  const hasEffortSwitch = keyboardType === 'number-pad-rpe'
  // Setting state while rendering makes React start over before it draws the children, so a new
  // cell does not flash the last one's effort page, as it could with an effect. When the focus is
  // lost there is no cell, and the page stays as it was.
  if (lastCell !== cell) {
    setLastCell(cell)
    if (cell) setEffortMode(false)
  }
  // An 'rpe' cell has no digits to go back to, so it shows the effort whatever the switch says.
  const showsEffort = keyboardType === 'rpe' || isEffortMode

  function switchPage() {
    HapticFeedback.TriggerIos('impactLight')
    setEffortMode(!isEffortMode)
  }

  return (
    <LeftToRight style={styles.root}>
      <KeyRow>
        <View style={styles.pad}>
          <TopKeys {...props} />
          <View style={showsEffort ? styles.bodyOverSelector : styles.body}>
            {showsEffort ? (
              <IntensityIndicatorDetails rpe={rpe} intensityIndicator={type} />
            ) : (
              <Body controller={controller} params={params} />
            )}
          </View>
        </View>

        <View style={styles.side}>
          <ClosingKeys controller={controller} />
          <SideKeys controller={controller} params={params} />
          {hasEffortSwitch && (
            <KeyRow>
              <ButtonBase
                variant={isEffortMode ? 'primary' : 'secondary'}
                label={(type ?? 'rpe').toUpperCase()}
                textSize={20}
                isSelected={isEffortMode}
                onPress={switchPage}
                testID="workout-keyboard-rpe"
              />
            </KeyRow>
          )}
        </View>
      </KeyRow>
      {showsEffort && (
        <EffortSelector
          scale={type}
          value={rpe}
          onSelect={(chosen) => controller.press({ key: 'RPE', rpe: chosen })}
        />
      )}
    </LeftToRight>
  )
})

/**
 * The order of the tests matters: a 'timer' cell in 'seconds' mode gets the picker and has to be
 * caught before the more general isDuration. What no test claims gets the digits.
 */
function Body({ controller: { press, timer }, params }: Part) {
  const { keyboardType, mode, duration = 0 } = params
  if (keyboardType === 'band') {
    return (
      <BandSelector
        selected={params.bands ?? []}
        onSelect={(bands) => press({ key: 'resistance-band', bands })}
      />
    )
  }
  if (keyboardType === 'timer' && mode === 'seconds') {
    return (
      <KeyboardRestPicker
        value={duration}
        onValueChange={(millis) => press({ key: 'time', millis })}
      />
    )
  }
  if (isDuration(keyboardType)) {
    return <CompactTimer timer={timer} keyboardType={keyboardType} onPress={press} />
  }
  return <NumericSelector keyboardType={keyboardType} onPress={press} />
}

function SideKeys({ controller: { press, timer }, params }: Part) {
  const { t } = useLocalize()
  const { store } = useWorkoutKeyboard()
  const { keyboardType, disableTimerAndStopwatch, showIncrementButtons } = params

  /** Whoever makes a band here is about to use it. The cell keeps the focus meanwhile. */
  function makeBand() {
    Navigation.navigate('NewTrainingBand', {
      onCreated({ weight }) {
        // Read now and not when the button was pressed, since the bands or the focus may have
        // changed while the other screen was open.
        const { focused, params } = store.getState()
        const selected = params.bands ?? []
        // The toggle serves only to add here. If the new band weighs 10 and a 10 is selected
        // already, nothing is sent. The same holds when toggleBand gives nothing or no cell has
        // the focus.
        const bands = selected.includes(weight) ? null : toggleBand(selected, weight)
        if (bands) focused?.press({ key: 'resistance-band', bands })
      },
    })
  }

  if (keyboardType === 'band') {
    return (
      <KeyRow>
        <ButtonBase
          variant="secondary"
          label={t('bands.new_training_band')}
          icon={{ name: 'add' }}
          onPress={makeBand}
        />
      </KeyRow>
    )
  }
  if (isDuration(keyboardType) && !disableTimerAndStopwatch) return <TimerButtons timer={timer} />
  // Duration cells get here only with timer and stopwatch disabled, and then have the step keys
  // even without showIncrementButtons. Other cells need that flag, or a blank fills the row.
  const hasSteps = showIncrementButtons || isDuration(keyboardType)
  return <KeyRow>{hasSteps ? <IncrementDecrementButton onPress={press} /> : <Blank />}</KeyRow>
}

/**
 * Pad and side share the width 3.5 to 1, so the side takes 1 / 4.5 of it, about 22 percent. On the
 * effort page the body gives up SLOT_HEIGHT to the selector below.
 */
const styles = StyleSheet.create({
  root: { padding: KEY_MARGIN },
  pad: { flex: 3.5 },
  side: { flex: 1 },
  body: { height: BODY_HEIGHT, justifyContent: 'center' },
  bodyOverSelector: { height: BODY_HEIGHT - SLOT_HEIGHT, justifyContent: 'center' },
})
