import { useEffect, useState } from 'react'
import { useIsInView } from '#/navigation/isInFront'
import { errorReporter } from '#/services/logging/errorReporter'
import { pupilRelationSelector, usePupilStore } from '#/state/coach/pupilStore'

/**
 * The backend is asked each time: a link may name a pupil whom this device has not heard of yet, and
 * the coach may have changed or ended the relation on another one.
 */
export function useRelation(pupilId: string) {
  const relation = usePupilStore(pupilRelationSelector(pupilId))
  const [lookedFor, setLookedFor] = useState<string>()
  // Beside the list the screen stays open, while the coach goes on with the phone.
  const isInView = useIsInView()

  useEffect(() => {
    if (!isInView) return
    void usePupilStore
      .getState()
      .fetchPupilsAsync()
      .catch(errorReporter.capture)
      .then(() => setLookedFor(pupilId))
  }, [pupilId, isInView])

  return { relation, isLoading: !relation && lookedFor !== pupilId }
}
