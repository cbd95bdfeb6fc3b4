import type { FormProblem } from '#/state/coach/pupilForm'
import type { PupilFormData } from '#/workout/wire/pupilMapping'

export interface FieldsProps {
  form: PupilFormData
  problem?: { field: FormProblem['field']; text: string }
  onChange(fields: PupilFormData): void
}

type TextField = 'pupilName' | 'email' | 'phoneNumber' | 'height' | 'price'

/** Binds a row to a text of the form. */
export function textField(
  { form, problem, onChange }: FieldsProps,
  name: TextField,
  label: string,
) {
  return {
    value: form[name] ?? '',
    placeholder: label,
    problem: problem?.field === name ? problem : undefined,
    autoCorrect: false,
    onChangeText: (text: string) => onChange({ [name]: text }),
  }
}

/** A bare number doesn't say what it is, so a caption follows on the placeholder. */
export function numberField(props: FieldsProps, name: 'height' | 'price', label: string) {
  return { ...textField(props, name, label), title: props.form[name] ? label : undefined }
}
