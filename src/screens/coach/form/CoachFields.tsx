/*
 * Draws the part of the pupil form with the price, the two dates, the injuries and the notes. It
 * keeps no state: values come from `form`, and each row reports only its own field through
 * `onChange`.
 */
import { LongText } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { Row } from '#/ui/components/rows/Row'
import { type FieldsProps, numberField } from './fields'

/** What the coach keeps about the pupil. */
export function CoachFields(props: FieldsProps) {
  const { form, onChange } = props
  const { t } = useLocalize()
  // Both dates start from the same moment, which is taken anew at each render.
  const now = new Date()
  // The placeholder is the same for both long texts, so the title has to name the field, on screen
  // and to a screen reader.
  const note = (title: string) => ({
    headerTitle: title,
    'aria-label': title,
    placeholder: t('workout.add_notes'),
    multiline: true,
    maxLength: LongText.maxLength,
  })

  // A text missing from the form is given to its input as an empty string, which keeps the input
  // controlled.
  return (
    <Row.Group largeTitle={t('coach.new_pupil.additional_information')}>
      <Row.Input
        {...numberField(props, 'price', t('coach.new_pupil.price'))}
        keyboardType="number-pad"
        maxLength={12}
      />
      <Row.DatePicker
        mode="datetime"
        title={t('coach.new_pupil.contact_date')}
        value={form.contactDate}
        minimumDate={now}
        onChange={(contactDate) => onChange({ contactDate })}
      />
      <Row.DatePicker
        title={t('coach.new_pupil.payment_date')}
        value={form.paymentDate}
        minimumDate={now}
        onChange={(paymentDate) => onChange({ paymentDate })}
      />
      <Row.Input
        {...note(t('coach.new_pupil.injuries_and_posture_defects'))}
        value={form.injuriesAndPosture ?? ''}
        onChangeText={(injuriesAndPosture) => onChange({ injuriesAndPosture })}
      />
      <Row.Input
        {...note(t('coach.new_pupil.notes'))}
        value={form.notes ?? ''}
        onChangeText={(notes) => onChange({ notes })}
      />
    </Row.Group>
  )
}
