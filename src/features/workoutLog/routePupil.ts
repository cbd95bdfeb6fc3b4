import { NavigationRouteContext } from '@react-navigation/native'
import { createContext, use } from 'react'
import { usePupilWeightMeasurementStore } from '#/state/body/pupilWeightStore'
import { useWeightHelpers } from '#/state/body/useBody'
import { pupilRelationSelector, usePupilStore } from '#/state/coach/pupilStore'
import { useCalculator } from '#/workout/arithmetic/useCalculator'

/** Around a workout that somebody else has published or sent: that person's id. */
export const LifterContext = createContext<string | undefined>(undefined)

/** Whose workout is logged or read, if not the user's own. */
export function usePupilId() {
  const params = use(NavigationRouteContext)?.params as { pupilId?: string } | undefined
  return use(LifterContext) ?? params?.pupilId
}

export function usePupilsGender() {
  const pupilId = usePupilId()
  return usePupilStore((state) =>
    pupilId ? pupilRelationSelector(pupilId)(state)?.pupil.gender : undefined,
  )
}

/**
 * The body weight of the person whose workout it is. Only a coach may know a pupil's: for others it
 * is not a number, and neither are the figures in which it counts.
 */
export function useLiftersWeight() {
  const pupilId = usePupilId()
  const { lastWeight } = useWeightHelpers(pupilId)
  const isLoaded = usePupilWeightMeasurementStore(
    ({ getOrDefault }) => getOrDefault(pupilId ?? '').currentPage > 1,
  )
  if (lastWeight || !pupilId) return lastWeight?.weight
  return isLoaded ? 0 : Number.NaN
}

export const useWeighedCalculator = () => useCalculator(useLiftersWeight())
