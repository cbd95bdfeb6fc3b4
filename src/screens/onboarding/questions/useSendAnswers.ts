import { finishRegistration, updateOnboardingUserInfo } from '#/auth/onboarding'
import type { Answers } from '#/navigation/params/onboarding'
import { useBusy } from '#/ui/buttons/useBusy'
import { toUserInfo } from './toUserInfo'

/** Nobody navigates afterwards: the root stack shows the tabs as soon as the user is onboarded. */
export function useSendAnswers() {
  const [isSending, run] = useBusy()

  async function send(answers: Answers) {
    if (isSending) return
    await run(() => updateOnboardingUserInfo(toUserInfo(answers)).then(finishRegistration))
  }

  return { send, isSending }
}
