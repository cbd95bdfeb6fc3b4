/*
 * Saves the body weight form in one of two ways: an entry in the route params is rewritten under
 * its own id, otherwise a new one is added and then passed on to the health service.
 */
import { BodyWeightForm, type BodyWeightResult } from '#/features/body/BodyWeightForm'
import type { ScreenProps } from '#/navigation/params/all'
import { HealthService } from '#/state/body/healthService'
import { useMeasurementStore } from '#/state/body/measurementStore'

export default function UpdateWeightScreen({ route }: ScreenProps<'UpdateWeight'>) {
  const edited = route.params?.updateData
  const newest = useMeasurementStore((store) => store.weightHistory[0])

  async function save({ weight, goal, bodyFat: bodyfat, date }: BodyWeightResult, key: string) {
    const { addWeight, updateWeight } = useMeasurementStore.getState()
    if (edited) return updateWeight({ id: edited.id, weight, goal, bodyfat, createdAt: date })
    // Awaited first, so a rejected add ends the save before anything reaches the health service.
    // That second call is not waited for, and the form doesn't learn its outcome.
    await addWeight({ weight, goal, bodyfat, date }, key)
    void HealthService.saveWeightMeasurement(weight, date, bodyfat)
  }

  return <BodyWeightForm initialState={edited} previousData={newest} onSubmit={save} />
}
