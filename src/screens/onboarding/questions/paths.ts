/*
 * Defines the order of the steps for both questionnaires and both kinds of account. `useStep` asks
 * `placeOf` for the next step after each answer, so reordering a list here changes the navigation.
 */
import type { Answers, OnboardingParams } from '#/navigation/params/onboarding'

export type Step = Exclude<keyof OnboardingParams, 'Auth' | 'OnboardingWelcome' | 'Ov3SignUp'>

const classic: Record<'lifter' | 'trainer', Step[]> = {
  lifter: [
    'OnboardingAccountType',
    'OnboardingGender',
    'OnboardingWorkoutType',
    'OnboardingWorkoutLevel',
    'OnboardingMotivation',
    'OnboardingBirth',
    'OnboardingWeight',
    'OnboardingGoalWeight',
    'OnboardingUserName',
  ],
  trainer: [
    'OnboardingAccountType',
    'OnboardingOperatingMode',
    'OnboardingServices',
    'OnboardingGender',
    'OnboardingBirth',
    'OnboardingUserName',
  ],
}

const short: typeof classic = {
  lifter: ['Ov3AccountType', 'Ov3Gender', 'Ov3UserName'],
  trainer: ['Ov3AccountType', 'Ov3Gender', 'Ov3OperatingMode', 'Ov3Services', 'Ov3UserName'],
}

/** Where a step stands on the path that the answers call for, counted from 1. */
export function placeOf(step: Step, { accountType }: Answers) {
  // The short trainer list contains the short lifter steps too, so this one check is enough. It
  // breaks if a step is added to the short lifter path alone.
  const flow = short.trainer.includes(step) ? short : classic
  const path = accountType === 'TRAINER' ? flow.trainer : flow.lifter
  // Counted from 1, this is also the index of the following step. For a trainer on
  // `OnboardingGender`: current 4 of 6, next `path[4]`, `OnboardingBirth`. On the last step `next`
  // is undefined.
  const current = path.indexOf(step) + 1
  return { current, total: path.length, next: path[current] }
}
