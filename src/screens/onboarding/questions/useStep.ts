import { CommonActions, type RouteProp, useRoute } from '@react-navigation/native'
import { useState } from 'react'
import type { Answers, OnboardingParams } from '#/navigation/params/onboarding'
import { useStackNavigation } from '#/navigation/useStackNavigation'
import { placeOf, type Step } from './paths'

const useStepRoute = () => useRoute<RouteProp<Pick<OnboardingParams, Step>>>()

export function useStepPlace() {
  const { name, params } = useStepRoute()
  return placeOf(name, params?.data ?? {})
}

/**
 * A step hands on what it received plus its own answer, and nothing is kept anywhere else: going
 * back and answering anew drops all that was said on the abandoned branch.
 */
export function useStep() {
  const navigation = useStackNavigation()
  const { name, params } = useStepRoute()
  const [own, setOwn] = useState<Answers>()

  function answer(given: Answers) {
    const data = { ...params?.data, ...given }
    const { next } = placeOf(name, data)
    setOwn(given)
    if (next) navigation.dispatch(CommonActions.navigate(next, { data }))
  }

  return { answers: { ...params?.data, ...own }, answer }
}
