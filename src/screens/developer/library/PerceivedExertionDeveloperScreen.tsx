/*
 * Previews the exertion scale above the controls for its props. Each control writes a stored
 * setting, and the stored value comes back as the prop of the preview, so the choices are kept in
 * storage rather than in this screen.
 */
import { StyleSheet } from 'react-native'
import { storage } from '#/platform/storage'
import { useStoredFlag, useStoredNumber } from '#/services/storage/useStored'
import { Row, ScreenScrollView, Spacing } from '../kit'
import { PerceivedExertion } from './PerceivedExertion'

const settings = storage.instance('developer')

export default function PerceivedExertionDeveloperScreen() {
  // The defaults in these lines apply as long as a setting has no stored value.
  const [min = 50, setMin] = useStoredNumber('perceivedExertionMinSafeRange', settings)
  const [max = 60, setMax] = useStoredNumber('perceivedExertionMaxSafeRange', settings)
  const [start = 85, setStart] = useStoredNumber('perceivedExertionDefaultValue', settings)
  const [isDisabled = false, setDisabled] = useStoredFlag('perceivedExertionDisabled', settings)
  const [isInteractive = false, setInteractive] = useStoredFlag(
    'perceivedExertionInteractiveOnMount',
    settings,
  )
  // Shared limits of the three sliders. It is spread first so that the range sliders can override
  // one end: with 50 and 60 stored, the minimum can go from 0 to 60 and the maximum from 50 to
  // 100, and the two never cross. Values are saved when the thumb is let go.
  const percent = { minimumValue: 0, maximumValue: 100, step: 1 }

  return (
    <ScreenScrollView>
      <PerceivedExertion
        defaultValue={start}
        minSafeRange={min}
        maxSafeRange={max}
        disabled={isDisabled}
        interactiveOnMount={isInteractive}
        style={styles.scale}
      />
      <Row.Group>
        <Row.Slider
          {...percent}
          title="Min Safe Range"
          maximumValue={max}
          value={min}
          onSlidingComplete={setMin}
        />
        <Row.Slider
          {...percent}
          title="Max Safe Range"
          minimumValue={min}
          value={max}
          onSlidingComplete={setMax}
        />
        <Row.Slider {...percent} title="Initial Value" value={start} onSlidingComplete={setStart} />
        <Row.Switch title="Disabled" value={isDisabled} onChange={setDisabled} />
        <Row.Switch title="Interactive On Mount" value={isInteractive} onChange={setInteractive} />
      </Row.Group>
    </ScreenScrollView>
  )
}

const styles = StyleSheet.create({ scale: { padding: Spacing.Horizontal } })
