/*
 * Reaches the onboarding screens by pressing through the ones before them. All stops begin at `/`,
 * so only the visitor, the remote configuration and the presses tell them apart. `classic` turns
 * text keys into a stop for a newcomer, and `short` adds a configuration to the same stop. Presses
 * build on one another, so a question added to the app shifts the stops after it.
 */
import type { onboardingRoutes } from '#/app/routes/onboarding'
import type { TextKey } from '#/localization/translate'
import type { Stop, Tour } from './stop'

const START = 'onboarding.press_to_start'
const NEXT = 'common.button.next'
const FEMALE = 'enums.gender.Female'

/**
 * Answers in the order in which the screens ask. `slice(0, 2)` presses start and the account type,
 * which leaves the gender question open. Motivation takes a goal and then `NEXT`, so the step from
 * there to birth is from 5 to 7.
 */
const lifter: TextKey[] = [
  START,
  'enums.account_type.USER.title',
  FEMALE,
  'enums.workout_type.STRENGTH',
  'enums.advancement_level.BEGINNER',
  'enums.workout_goal.MORE_MUSCLES',
  NEXT,
  NEXT,
  NEXT,
  NEXT,
]
const TRAINER = 'enums.account_type.TRAINER.title'
const ONLINE = 'enums.operating_mode.ONLINE.title'

const classic = (...presses: TextKey[]): Stop => ({
  as: 'newcomer',
  at: '/',
  async steps({ page, t, press }) {
    for (const key of presses) {
      // Its shine is a second copy of the text, which takes no presses.
      if (key === START)
        await page
          .getByRole('button', { name: t(key) })
          .first()
          .click()
      else await press(key)
    }
    // The choices come in after a pause, which the tour would take for the end of all movement.
    await page.waitForTimeout(1000)
  },
})

/**
 * Spreading keeps the visitor, address and steps of `classic`, with its closing pause.
 */
const short = (...presses: TextKey[]): Stop => ({
  ...classic(...presses),
  remoteConfig: { onboarding_design: 'v3' },
})

export const onboardingTour: Tour<typeof onboardingRoutes> = {
  Auth: { as: 'nobody', at: '/' },

  Ov3AccountType: short(),
  Ov3Gender: short(TRAINER),
  Ov3OperatingMode: short(TRAINER, FEMALE),
  Ov3Services: short(TRAINER, FEMALE, ONLINE),
  Ov3UserName: short('enums.account_type.USER.title', FEMALE),
  Ov3SignUp: {
    ...short(),
    as: 'nobody',
    // These replace the steps that `short()` brought, since nobody is signed in and the way starts
    // at the sign-up button.
    async steps({ page, t, press }) {
      await press('auth.try_for_free')
      await press('enums.account_type.USER.title')
      await press(FEMALE)
      await page.getByLabel(t('settings.username')).fill('nora.lifts')
      await press(NEXT)
    },
  },

  OnboardingWelcome: classic(),
  OnboardingAccountType: classic(...lifter.slice(0, 1)),
  OnboardingOperatingMode: classic(START, TRAINER),
  OnboardingServices: classic(START, TRAINER, ONLINE),
  OnboardingGender: classic(...lifter.slice(0, 2)),
  OnboardingWorkoutType: classic(...lifter.slice(0, 3)),
  OnboardingWorkoutLevel: classic(...lifter.slice(0, 4)),
  OnboardingMotivation: classic(...lifter.slice(0, 5)),
  OnboardingBirth: classic(...lifter.slice(0, 7)),
  OnboardingWeight: classic(...lifter.slice(0, 8)),
  OnboardingGoalWeight: classic(...lifter.slice(0, 9)),
  OnboardingUserName: classic(...lifter),
}
