/*
 * Declares the sign-in screen and two separate questionnaires, each mounted as a group of its own.
 * The steps of a questionnaire take their group and their null address from a shared object,
 * `short` or `classic`, and add nothing but their loader. A setting for a whole questionnaire
 * therefore belongs in that object, and one for a single step after the spread.
 */
import type { OnboardingParams } from '#/navigation/params/onboarding'
import type { Route, Routes } from './route'

// No step has an address: its answers are gone after a reload, and the questionnaire starts anew.
const short = { groups: ['onboardingV3'], address: null } satisfies Partial<Route>
/**
 * Checked with `satisfies` instead of being annotated: as a plain Partial<Route>, `groups` would
 * count as possibly missing, and each route that spreads this object would fail to compile.
 */
const classic = {
  groups: ['onboarding'],
  address: null,
  options: { animation: 'fade' },
} satisfies Partial<Route>

/**
 * Auth alone is mounted while signed out and may show before the logged workouts are read. Its
 * `require` runs at the call of `load`, and the async function wraps the module in the promise
 * that Route asks for.
 */
export const onboardingRoutes = {
  Auth: {
    // A first screen: it comes with the main script.
    load: async (): Promise<typeof import('#/screens/onboarding/AuthScreen')> =>
      require('#/screens/onboarding/AuthScreen'),
    groups: ['signedOut'],
    needsNoHistory: true,
    address: null,
    options: { animation: 'fade' },
  },

  Ov3AccountType: {
    ...short,
    // The spread stands first, so a key written after it would win over the shared one.
    load: () => import('#/screens/onboarding/short/Ov3AccountTypeScreen'),
  },
  Ov3Gender: { ...short, load: () => import('#/screens/onboarding/short/Ov3GenderScreen') },
  Ov3OperatingMode: {
    ...short,
    load: () => import('#/screens/onboarding/short/Ov3OperatingModeScreen'),
  },
  Ov3Services: { ...short, load: () => import('#/screens/onboarding/short/Ov3ServicesScreen') },
  Ov3UserName: { ...short, load: () => import('#/screens/onboarding/short/Ov3UserNameScreen') },
  Ov3SignUp: { ...short, load: () => import('#/screens/onboarding/short/Ov3SignUpScreen') },

  OnboardingWelcome: {
    ...classic,
    load: () => import('#/screens/onboarding/classic/OnboardingWelcomeScreen'),
  },
  OnboardingAccountType: {
    ...classic,
    load: () => import('#/screens/onboarding/classic/OnboardingAccountTypeScreen'),
  },
  OnboardingOperatingMode: {
    ...classic,
    // The module is named after the work type, the route after the operating mode.
    load: () => import('#/screens/onboarding/classic/OnboardingWorkTypeScreen'),
  },
  OnboardingServices: {
    ...classic,
    load: () => import('#/screens/onboarding/classic/OnboardingServicesScreen'),
  },
  OnboardingGender: {
    ...classic,
    load: () => import('#/screens/onboarding/classic/OnboardingGenderScreen'),
  },
  OnboardingWorkoutType: {
    ...classic,
    load: () => import('#/screens/onboarding/classic/OnboardingWorkoutTypeScreen'),
  },
  OnboardingWorkoutLevel: {
    ...classic,
    load: () => import('#/screens/onboarding/classic/OnboardingWorkoutLevelScreen'),
  },
  OnboardingMotivation: {
    ...classic,
    load: () => import('#/screens/onboarding/classic/OnboardingMotivationScreen'),
  },
  OnboardingBirth: {
    ...classic,
    load: () => import('#/screens/onboarding/classic/OnboardingBirthScreen'),
  },
  OnboardingWeight: {
    ...classic,
    load: () => import('#/screens/onboarding/classic/OnboardingWeightScreen'),
  },
  OnboardingGoalWeight: {
    ...classic,
    load: () => import('#/screens/onboarding/classic/OnboardingGoalWeightScreen'),
  },
  OnboardingUserName: {
    ...classic,
    load: () => import('#/screens/onboarding/classic/OnboardingUserNameScreen'),
  },
} satisfies Routes<OnboardingParams>
