import { NavigationRouteContext } from '@react-navigation/native'
import { createContext, use } from 'react'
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

/** The body weight of the person whose workout it is. */
export function useLiftersWeight() {
  const pupilId = usePupilId()
  const { lastWeight } = useWeightHelpers(pupilId)
  // Left out, a calculator would take the user's.
  return pupilId ? (lastWeight?.weight ?? 0) : lastWeight?.weight
}

export const useWeighedCalculator = () => useCalculator(useLiftersWeight())
