import { useRoute } from '@react-navigation/native'
import { useMeasurementStore } from '#/state/body/measurementStore'
import { usePupilWeightMeasurementStore } from '#/state/body/pupilWeightStore'
import { useCalculator } from '#/workout/arithmetic/useCalculator'

/** Whose workout a coach is logging. Everywhere else there is none. */
export function usePupilId() {
  return (useRoute().params as { pupilId?: string } | undefined)?.pupilId
}

/** Counts with the body weight of the person whose workout it is. */
export function usePanelCalculator() {
  const pupilId = usePupilId()
  const own = useMeasurementStore(({ weightHistory }) => weightHistory[0]?.weight)
  const pupils = usePupilWeightMeasurementStore(
    (weights) => weights.getOrDefault(pupilId ?? '').items[0]?.weight,
  )
  // Left out, the calculator would take the coach's.
  return useCalculator(pupilId ? (pupils ?? 0) : own)
}
