/*
 * Takes one body measurement in centimetres as text and hands it to the caller as a number. The
 * text is the only state here: each render reads a number from it, and `useFormHeader` gets that
 * number only while it is valid. What the hook returns is spread into the row, so the field is
 * read-only during a save and the keyboard's submit key saves as well.
 */
import { useState } from 'react'
import type { MeasureMuscleGroup } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { isValidMeasure } from '#/state/body/validation'
import { ScreenScrollView, SectionSpacer } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { readNumber } from '#/workout/arithmetic/numbers'
import { DecimalRow } from './DecimalRow'
import { type Submit, useFormHeader } from './useFormHeader'

interface Props {
  /** Whose measurement it is, if not the user's own. */
  name?: string
  bodyPart: MeasureMuscleGroup
  /** The form closes when this resolves, and reports it when it rejects. */
  onSubmit: Submit<number>
}

export function AddMeasurementForm({ name, bodyPart, onSubmit }: Props) {
  const { t } = useLocalize()
  const [text, setText] = useState('')
  const title = t(`enums.mesure_muscle_group.${bodyPart}`)
  const typed = readNumber(text)
  // An undefined `result` disables Save and makes the submit key do nothing, so `onSubmit` is not
  // called with an invalid number.
  const field = useFormHeader({
    title,
    name,
    result: isValidMeasure(typed) ? typed : undefined,
    onSubmit,
  })

  return (
    <ScreenScrollView scrollEnabled={false}>
      <SectionSpacer />
      <Row.Group title={name}>
        <DecimalRow
          {...field}
          autoFocus
          aria-label={title}
          placeholder="cm"
          value={text}
          onChangeText={setText}
        />
      </Row.Group>
    </ScreenScrollView>
  )
}
