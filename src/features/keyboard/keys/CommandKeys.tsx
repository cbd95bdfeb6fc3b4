/*
 * Draws the keys that give commands rather than digits, in two groups that a parent can place
 * apart. Both groups take each key's disabled state and press handler from useKeys, which follows
 * the timer's store, so a timer that starts or pauses redraws them in spite of memo. A press goes
 * to the controller as an object with the key's name.
 */
import { memo } from 'react'
import { useStore } from 'zustand'
import { useLocalize } from '#/localization/LocalizationContext'
import type { KeyboardController } from '../controller'
import { useWorkoutKeyboard } from '../grid/InputGridProvider'
import { isLocked } from '../keyRules'
import { TOP_KEY_HEIGHT } from '../measures'
import type { PlainKey } from '../types'
import { ButtonBase } from './ButtonBase'
import { CopyLastButton } from './CopyLastButton'
import { Blank, KeyRow } from './KeyRow'

export interface KeyOptions {
  /**
   * A hidden key leaves a Blank of its height, so the keys that remain keep their width and place.
   */
  hideCopyPrev?: boolean
  hideNavArrows?: boolean
}

interface Props {
  controller: KeyboardController
}

const TOP_KEY = { variant: 'transparent', height: TOP_KEY_HEIGHT } as const

/**
 * While the timer runs, isLocked disables all the keys drawn here; once it is paused, 'submit'
 * opens again and the others stay locked. The returned function calls no hook, so TopKeys may use
 * it inside map.
 */
function useKeys({ timer, press }: KeyboardController) {
  const status = useStore(timer.store, (state) => state.status)
  return (key: PlainKey) => ({ disabled: isLocked(key, status), onPress: () => press({ key }) })
}

/** Up, down and copy, above the pad. */
export const TopKeys = memo(function TopKeys(props: Props & KeyOptions) {
  const { controller, hideCopyPrev, hideNavArrows } = props
  const { t } = useLocalize()
  const keyOf = useKeys(controller)
  const { store } = useWorkoutKeyboard()
  // The selector gives a boolean, so moving from the second set to the third redraws nothing. With
  // no cell focused it is false, and copying is left to the timer's lock.
  const isFirstSet = useStore(store, ({ focused }) => focused?.position.setIndex === 0)
  // Its disabled state is joined with isFirstSet below, after the spread, which would otherwise
  // overwrite it.
  const copy = keyOf('copy-up')
  return (
    <KeyRow>
      {(['up', 'down'] as const).map((key) =>
        hideNavArrows ? (
          <Blank key={key} height={TOP_KEY_HEIGHT} />
        ) : (
          <ButtonBase
            key={key}
            {...TOP_KEY}
            {...keyOf(key)}
            label={t(`workout.keyboard.${key}`)}
            icon={{ type: 'SimpleLineIcons', name: `arrow-${key}`, size: 20 }}
            testID={`workout-keyboard-arrow-${key}`}
          />
        ),
      )}
      {hideCopyPrev ? (
        <Blank height={TOP_KEY_HEIGHT} />
      ) : (
        <CopyLastButton {...TOP_KEY} {...copy} disabled={copy.disabled || isFirstSet} />
      )}
    </KeyRow>
  )
})

/** Hide and done, at the head of the side column. */
export const ClosingKeys = memo(function ClosingKeys({ controller }: Props) {
  const { t } = useLocalize()
  const keyOf = useKeys(controller)
  return (
    <>
      <KeyRow>
        <ButtonBase
          {...TOP_KEY}
          {...keyOf('hide')}
          label={t('workout.keyboard.hide')}
          icon={{ type: 'MaterialIcons', name: 'keyboard-hide' }}
          testID="workout-keyboard-hide"
        />
      </KeyRow>
      <KeyRow>
        <ButtonBase
          {...keyOf('submit')}
          variant="secondary"
          label={t('common.button.done')}
          icon={{ type: 'MaterialIcons', name: 'done' }}
          testID="workout-keyboard-submit"
        />
      </KeyRow>
    </>
  )
})
