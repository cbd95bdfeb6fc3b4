import { useIsInView } from '#/navigation/isInFront'
import { pupilRelationSelector, usePupilStore } from '#/state/coach/pupilStore'
import { PupilUtils } from '#/state/coach/pupilUtils'
import { useLookup } from '#/ui/components/screens/useLookup'

/**
 * The backend is asked each time: a link may name a pupil whom this device has not heard of yet, and
 * the coach may have changed or ended the relation on another one.
 */
export function useRelation(pupilId: string) {
  const relation = usePupilStore(pupilRelationSelector(pupilId))
  // Beside the list the screen stays open while the coach changes the relation on the phone.
  const isInView = useIsInView()
  const { fetchPupilsAsync } = usePupilStore.getState()
  const { isLoading, retry } = useLookup(pupilId, fetchPupilsAsync, isInView)
  return { relation, isLoading, retry }
}

export const usePupilName = (pupilId: string) =>
  usePupilStore((store) => {
    const relation = pupilRelationSelector(pupilId)(store)
    return relation && PupilUtils.getPupilName(relation)
  })
