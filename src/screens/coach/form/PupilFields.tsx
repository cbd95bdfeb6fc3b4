/*
 * Draws the part of the pupil form that describes the person: name, contact, birth date, height,
 * level and preferred training. Like the coach's part it holds no state, and passes each change up
 * as an object with one field. `isLocked` disables all rows but the name.
 */
import { useLocalize } from '#/localization/LocalizationContext'
import { Consts } from '#/services/constants'
import { advancementLevels, workoutTypes } from '#/services/profileLists'
import { Row } from '#/ui/components/rows/Row'
import { type FieldsProps, numberField, textField } from './fields'

/** Who the pupil is. All but the name is locked once the pupil has an account. */
export function PupilFields({ isLocked, ...props }: FieldsProps & { isLocked: boolean }) {
  // `props` still holds `form`, `problem` and `onChange` together, as `textField` and
  // `numberField` take them whole.
  const { form, onChange } = props
  // Both are optional. The pickers translate a value only if there is one, or they would look up a
  // text for `undefined`.
  const { advancementLevel, preferredTraining } = form
  const { t } = useLocalize()
  // The label is the placeholder while no date is set and becomes the title once there is one, so
  // that it isn't shown twice.
  const birthDate = t('coach.new_pupil.birth_date')

  // The asterisk marks the name and the email in their labels; it doesn't check them. The height
  // accepts a decimal, so its keyboard has a separator until the text contains a comma: "180"
  // still gets the decimal pad, "180," the plain number pad, which offers no second one. The
  // lengths limit what can be typed: 200 characters for the name, 254 for the email, 100 for the
  // phone number and 6 for the height.
  return (
    <Row.Group
      largeTitle={t('coach.new_pupil.pupil_details')}
      footerTitle={t('coach.new_pupil.pupil_details_edit_footer')}
    >
      <Row.Input
        {...textField(props, 'pupilName', `${t('coach.new_pupil.pupil_name')}*`)}
        autoComplete="given-name"
        maxLength={200}
      />
      <Row.Input
        {...textField(props, 'email', `${t('coach.new_pupil.email')}*`)}
        disabled={isLocked}
        keyboardType="email-address"
        autoCapitalize="none"
        maxLength={254}
      />
      <Row.Input
        {...textField(props, 'phoneNumber', t('coach.new_pupil.phone_number'))}
        disabled={isLocked}
        keyboardType="phone-pad"
        maxLength={100}
      />
      <Row.DatePicker
        rowVariant="input"
        disabled={isLocked}
        placeholder={birthDate}
        title={form.dateBirth && birthDate}
        value={form.dateBirth}
        minimumDate={Consts.user.MIN_BIRTH_DATE}
        maximumDate={Consts.user.MAX_BIRTH_DATE}
        onChange={(dateBirth) => onChange({ dateBirth })}
      />
      <Row.Input
        {...numberField(props, 'height', t('coach.new_pupil.height'))}
        disabled={isLocked}
        keyboardType={form.height?.includes(',') ? 'number-pad' : 'decimal-pad'}
        maxLength={6}
      />
      <Row.SheetPicker
        disabled={isLocked}
        title={t('coach.pupils.advancement_level')}
        items={advancementLevels.map((value) => ({
          value,
          title: t(`enums.advancement_level.${value}`),
        }))}
        value={advancementLevel}
        displayValue={advancementLevel && t(`enums.advancement_level.${advancementLevel}`)}
        onSelect={(level) => onChange({ advancementLevel: level })}
      />
      <Row.SheetPicker
        disabled={isLocked}
        title={t('workout.preferred_workout')}
        items={workoutTypes.map((value) => ({ value, title: t(`enums.workout_type.${value}`) }))}
        value={preferredTraining}
        displayValue={preferredTraining && t(`enums.workout_type.${preferredTraining}`)}
        onSelect={(type) => onChange({ preferredTraining: type })}
      />
    </Row.Group>
  )
}
