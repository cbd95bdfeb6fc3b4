/*
 * Turns the answers into the user info for the API, with the birth date written by
 * `writeBirthday`.
 */
import type { OnboardingUserInfo } from '#/api'
import type { Answers } from '#/navigation/params/onboarding'
import { writeBirthday } from '#/utils/birthdays'

export function toUserInfo({ dateBirth, ...others }: Answers): OnboardingUserInfo {
  // Compared with undefined because 0 is a real date, the start of 1970.
  return dateBirth === undefined
    ? others
    : { ...others, dateBirth: writeBirthday(new Date(dateBirth)) }
}
