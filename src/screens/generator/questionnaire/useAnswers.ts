import { useRoute } from '@react-navigation/native'
import type { QuestionnaireParams, TRAnswers } from '#/navigation/params/generator'
import { useStackNavigation } from '#/navigation/useStackNavigation'

/** The answers live in the parameters of the steps, so going back drops the later ones. */
export function useAnswers() {
  const navigation = useStackNavigation()
  const answers: TRAnswers = useRoute().params ?? {}
  return {
    answers,
    note: (answer: TRAnswers) => navigation.setParams(answer),
    goOn: (step: keyof QuestionnaireParams, answer?: TRAnswers) =>
      navigation.navigate(step, { ...answers, ...answer }),
  }
}
