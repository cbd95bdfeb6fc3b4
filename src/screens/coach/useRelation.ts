import { useEffect, useState } from 'react'
import { errorReporter } from '#/services/logging/errorReporter'
import { pupilRelationSelector, usePupilStore } from '#/state/coach/pupilStore'

/** A link may name a pupil whom this device has not heard of yet, so the backend is asked once. */
export function useRelation(pupilId: string) {
  const relation = usePupilStore(pupilRelationSelector(pupilId))
  const [lookedFor, setLookedFor] = useState<string>()

  useEffect(() => {
    const store = usePupilStore.getState()
    if (pupilRelationSelector(pupilId)(store)) return setLookedFor(pupilId)
    void store
      .fetchPupilsAsync()
      .catch(errorReporter.capture)
      .then(() => setLookedFor(pupilId))
  }, [pupilId])

  return { relation, isLoading: !relation && lookedFor !== pupilId }
}
