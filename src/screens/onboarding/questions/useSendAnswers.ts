import { useState } from 'react'
import { finishRegistration, updateOnboardingUserInfo } from '#/auth/onboarding'
import type { Answers } from '#/navigation/params/onboarding'
import { reportFailure } from '#/services/feedback/reportFailure'
import { toUserInfo } from './toUserInfo'

/** Nobody navigates afterwards: the root stack shows the tabs as soon as the user is onboarded. */
export function useSendAnswers() {
  const [isSending, setSending] = useState(false)

  async function send(answers: Answers) {
    if (isSending) return
    setSending(true)
    try {
      finishRegistration(await updateOnboardingUserInfo(toUserInfo(answers)))
    } catch (failure) {
      reportFailure(failure)
    } finally {
      setSending(false)
    }
  }

  return { send, isSending }
}
