/*
 * Lets a coach enter a body measurement for a pupil: the form supplies the value and the key to
 * post it under, the route the body part and the pupil.
 */
import { Api, underKey } from '#/api'
import { AddMeasurementForm } from '#/features/body/AddMeasurementForm'
import type { ScreenProps } from '#/navigation/params/all'
import { usePupilName } from '../useRelation'

export default function PupilAddMeasurementScreen(props: ScreenProps<'PupilAddBodyMeasurement'>) {
  const { bodyPart, pupilId, onSubmit } = props.route.params
  // `onSubmit` from the route runs only after the post has succeeded; a failure goes back to the
  // form through the returned promise.
  const save = (circumference: number, key: string) =>
    underKey(Api.Measurement, key)
      .bodyMeasurementPost({ bodyPart, circumference }, pupilId)
      .then(onSubmit)
  return <AddMeasurementForm name={usePupilName(pupilId)} bodyPart={bodyPart} onSubmit={save} />
}
