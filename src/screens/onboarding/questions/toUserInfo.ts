import type { OnboardingUserInfo } from '#/api'
import type { Answers } from '#/navigation/params/onboarding'

export function toUserInfo({ dateBirth, ...others }: Answers): OnboardingUserInfo {
  return dateBirth === undefined ? others : { ...others, dateBirth: new Date(dateBirth) }
}
