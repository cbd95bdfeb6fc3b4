import type { OnboardingUserInfo } from '#/api'

/** The date of birth travels in milliseconds: parameters have to be plain data. */
export type Answers = Omit<OnboardingUserInfo, 'dateBirth'> & { dateBirth?: number }

/** What the steps before have gathered. */
type Step = { data: Answers }

export interface OnboardingParams {
  Auth: undefined

  Ov3AccountType: Step | undefined
  Ov3Gender: Step
  Ov3OperatingMode: Step
  Ov3Services: Step
  Ov3UserName: Step
  Ov3SignUp: Step

  OnboardingWelcome: undefined
  OnboardingAccountType: undefined
  OnboardingOperatingMode: Step
  OnboardingServices: Step
  OnboardingGender: Step
  OnboardingWorkoutType: Step
  OnboardingWorkoutLevel: Step
  OnboardingMotivation: Step
  OnboardingBirth: Step
  OnboardingWeight: Step
  OnboardingGoalWeight: Step
  OnboardingUserName: Step
}
