import { NavigationRouteContext } from '@react-navigation/native'
import { use } from 'react'
import { useWeightHelpers } from '#/state/body/useBody'
import { pupilRelationSelector, usePupilStore } from '#/state/coach/pupilStore'
import { useCalculator } from '#/workout/arithmetic/useCalculator'

/** Whose workout a coach is logging or reading. Everywhere else there is none. */
export function usePupilId() {
  return (use(NavigationRouteContext)?.params as { pupilId?: string } | undefined)?.pupilId
}

export function usePupilsGender() {
  const pupilId = usePupilId()
  return usePupilStore((state) =>
    pupilId ? pupilRelationSelector(pupilId)(state)?.pupil.gender : undefined,
  )
}

/** The body weight of the person whose workout it is. */
export function useLiftersWeight() {
  const pupilId = usePupilId()
  const { lastWeight } = useWeightHelpers(pupilId)
  // Left out, a calculator would take the coach's.
  return pupilId ? (lastWeight?.weight ?? 0) : lastWeight?.weight
}

export const useWeighedCalculator = () => useCalculator(useLiftersWeight())
