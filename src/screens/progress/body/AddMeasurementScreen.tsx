/*
 * Opens the form for a new measurement of the site named in the route. An unknown site gets a
 * notice instead, so the store's add action only receives sites that passed the check.
 */
import { AddMeasurementForm } from '#/features/body/AddMeasurementForm'
import type { ScreenProps } from '#/navigation/params/all'
import { useMeasurementStore } from '#/state/body/measurementStore'
import { isKnownSite, UnknownSite } from './UnknownSite'

export default function AddMeasurementScreen({ route }: ScreenProps<'AddBodyMeasurement'>) {
  const { bodyPart } = route.params
  const add = useMeasurementStore((store) => store.addBodyMeasurement)
  if (!isKnownSite(bodyPart)) return <UnknownSite />
  const save = (value: number, key: string) => add(bodyPart, value, key)
  return <AddMeasurementForm bodyPart={bodyPart} onSubmit={save} />
}
