/*
 * A form that creates a training band, or updates the one that the route brings. The fields are
 * local state, from which each render derives `values`; as long as these are undefined, the save
 * button is disabled. Saving first compares the power with the other bands, then sends the request
 * under a spinner, and on success leaves the form and hands the saved band to `onCreated`.
 */
import { useRef, useState } from 'react'
import { ShortText } from '#/api'
import { DecimalRow } from '#/features/body/DecimalRow'
import { useLocalize } from '#/localization/LocalizationContext'
import { inBrackets, toPhrase } from '#/localization/sentence'
import type { ScreenProps } from '#/navigation/params/all'
import { withSpinner } from '#/services/feedback/globalSpinner'
import { reportFailure } from '#/services/feedback/reportFailure'
import { useBands, useTrainingBandStore } from '#/state/bands/bandStore'
import { Alert, Header, ScreenScrollView } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { useHeader } from '#/ui/components/screens/useHeader'
import { useUnsavedQuestion } from '#/ui/components/screens/useUnsavedQuestion'
import { randomId } from '#/utils/ids'
import { readNumber } from '#/workout/arithmetic/numbers'
import { KILOGRAM } from '#/workout/arithmetic/units'
import { useUnits } from '#/workout/arithmetic/useUnits'
import { ColorRow } from './ColorRow'

/** Adds a resistance band, or changes one. */
export default function NewTrainingBandScreen({ route }: ScreenProps<'NewTrainingBand'>) {
  const { band, onCreated } = route.params ?? {}
  const { t } = useLocalize()
  const { unit, units, printUnits } = useUnits()
  const { bands } = useBands()
  // One id for as long as the form is open, so that saving again after a failure sends the same
  // key.
  const [key] = useState(randomId)
  const [name, setName] = useState(band?.name ?? '')
  const [description, setDescription] = useState(band?.description ?? undefined)
  const [color, setColor] = useState(band?.color)
  // Undefined until the field is touched, which is not the same as empty: untouched keeps the
  // weight of the band, while emptied leaves no number to save.
  const [power, setPower] = useState<string>()
  // Once it was sent, the band that has this power may be this form's own, whose answer got lost.
  const sentPower = useRef<string>(undefined)
  const [powerProblem, setPowerProblem] = useState<{ text: string }>()
  // One text to compare with the state at opening. Restoring an old name makes the form unchanged
  // again, and an undefined field counts like an empty one, since `join` writes nothing for
  // either.
  const typed = [name, description, color, power].join('\n')
  const [openedWith] = useState(typed)
  const leaveSaved = useUnsavedQuestion(typed !== openedWith)

  // Sets know their bands by the exact power, so it is not rounded unless it is typed anew.
  const weight =
    power === undefined ? band?.weight : readNumber(power) * (unit === 'LB' ? KILOGRAM : 1)
  // A blank name, a missing colour or a weight that is zero, negative or not a number leaves this
  // undefined.
  const values =
    name.trim() && color && weight && weight > 0 ? { name, description, color, weight } : undefined

  const powerLabel = toPhrase(t('bands.band_power'), inBrackets(unit))

  // Compares powers as printed, so two weights that differ but read alike count as the same. The
  // band being edited is left out, or it would clash with itself.
  const isTaken = (weight: number) =>
    bands.some((held) => held.id !== band?.id && printUnits(held.weight) === printUnits(weight))

  function save() {
    if (!values) return Alert.alert(t('bands.invalid_values'))
    // A power that was already sent is not checked again: if the answer to a first try with 20 got
    // lost, the list may hold that very band, and a second try with 20 must still go through. When
    // a band is edited with its power untouched, both sides are undefined and the check is skipped
    // as well.
    if (power !== sentPower.current && isTaken(values.weight)) {
      return setPowerProblem({ text: t('bands.power_taken') })
    }
    // Has to follow the check, which would otherwise compare the power with itself and never run.
    sentPower.current = power
    const { createBand, updateBand } = useTrainingBandStore.getState()
    const request = band ? updateBand({ ...values, id: band.id }) : createBand(values, key)
    // On failure the form is not left, so the input is still there for another try. `onCreated`
    // also runs after an update if the route brought one.
    withSpinner(request).then((saved) => {
      leaveSaved()
      onCreated?.(saved)
    }, reportFailure)
  }

  // The complaint was about the previous power, so typing clears it.
  function changePower(text: string) {
    setPower(text)
    setPowerProblem(undefined)
  }

  useHeader({
    title: t(band ? 'bands.edit_band' : 'bands.new_training_band'),
    headerRight: () => <Header.Save disabled={!values} onPress={save} />,
  })

  return (
    <ScreenScrollView scrollEnabled={false}>
      <Row.Group>
        <Row.Input
          placeholder={t('bands.band_name')}
          maxLength={ShortText.maxLength}
          value={name}
          onChangeText={setName}
        />
        <Row.Input
          placeholder={t('bands.band_description_opt')}
          maxLength={ShortText.maxLength}
          value={description ?? ''}
          onChangeText={setDescription}
        />
        <DecimalRow
          placeholder={powerLabel}
          aria-label={powerLabel}
          title={weight ? units : undefined}
          value={power ?? (band ? String(printUnits(band.weight, false)) : '')}
          onChangeText={changePower}
          problem={powerProblem}
        />
        <ColorRow color={color} onChange={setColor} />
      </Row.Group>
    </ScreenScrollView>
  )
}
