/*
 * Lets a coach add a weight entry for a pupil or change an existing one. The presence of
 * `updateData` in the route decides which: it fills in the form and makes `save` send an update
 * instead of a new entry. Either way the server's answer, not the form's input, goes into the
 * pupil weight store.
 */
import { useEffect } from 'react'
import { Api, underKey } from '#/api'
import { BodyWeightForm, type BodyWeightResult } from '#/features/body/BodyWeightForm'
import type { ScreenProps } from '#/navigation/params/all'
import { usePupilWeightMeasurementStore } from '#/state/body/pupilWeightStore'
import { useWeightHelpers } from '#/state/body/useBody'
import { refreshPupilPages } from '#/state/coach/pupilRecords'
import { usePupilName } from '../useRelation'

export default function PupilAddWeightScreen({ route }: ScreenProps<'PupilAddWeight'>) {
  const { pupilId, updateData } = route.params
  const { lastWeight } = useWeightHelpers(pupilId)

  // A new entry takes over the goal of the last, which the pupil may have changed since.
  useEffect(() => void refreshPupilPages(pupilId), [pupilId])

  // The form's `bodyFat` becomes `bodyfat` and its `date` the `createdAt` that the API expects.
  async function save({ weight, goal, bodyFat: bodyfat, date }: BodyWeightResult, key: string) {
    const { add, update } = usePupilWeightMeasurementStore.getState()
    const entry = { weight, goal, bodyfat, createdAt: new Date(date) }
    // In both branches the request is awaited before the store is touched, so a failed one leaves
    // it unchanged and rejects to the form. Only the new entry goes out under the form's key; an
    // update names the entry by its id.
    if (updateData) {
      const change = { id: updateData.id, ...entry }
      update(pupilId, await Api.Weight.weightMeasurementPut(change, pupilId))
    } else {
      add(pupilId, await underKey(Api.Weight, key).weightMeasurementPost(entry, pupilId))
    }
  }

  return (
    <BodyWeightForm
      name={usePupilName(pupilId)}
      initialState={updateData}
      previousData={lastWeight}
      onSubmit={save}
    />
  )
}
