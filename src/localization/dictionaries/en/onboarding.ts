/**
 * Supplies the English texts for signing in and for the questions a new user answers afterwards.
 * The carousel slides have the keys '1' to '4', and JavaScript lists such integer-like keys in
 * ascending order, so the numbers fix the sequence however the entries are arranged here. The
 * sign-up notice stops after "agree to our", so the name of the terms has to follow it directly.
 * The {{provider}} slot takes a display name, and user_not_found offers to create an account when
 * an email address has no match.
 */
export const auth = {
  auth_apple_failed: 'Apple account login failed, please try again.',
  auth_complete_registration_subtitle: 'Choose an authentication method to complete registration',
  auth_error_title: 'Authentication error',
  auth_google_failed: 'Sign in with Google account failed, please try again.',
  by_signing_up_you_agree_to_our: 'By signing up you agree to our',
  carousel: {
    '1': {
      description:
        'Build a plan week by week, with sets, reps, tempo and rest for every exercise. Trenvo tells you what comes next, so you can focus on lifting.',
      title: 'Plan Every Training Week',
    },
    '2': {
      description:
        'Trenvo turns every workout into clear charts of your volume, records and body measurements. You always know what works and when to push harder.',
      title: 'See Your Progress Grow',
    },
    '3': {
      description:
        'Log your sets in seconds and keep your previous results in sight. Trenvo suggests your next weight, times your rest and celebrates every new record.',
      title: 'Lift With More Confidence',
    },
    '4': {
      description:
        'Trenvo keeps your workouts, routines and plans in one place, even when you are offline. Sign in, start a workout and write down your first set today.',
      title: 'Start Your Log Today',
    },
  },
  have_an_account: 'Already have an account?',
  hero_v3: 'A training log for people who train seriously.',
  hi: 'Hello, {{username}}!',
  login: 'Log in',
  sign_up_with: 'Log in with {{provider}}',
  try_for_free: 'Try for free',
  user_not_found: {
    create_account: 'Create account',
    description:
      "We couldn't find an account associated with this email address. Would you like to create a new account?",
    title: 'Account not found',
  },
}

/**
 * Keys and texts can differ here: enter_your_full_name asks for a nickname, in line with the
 * length message next to it. That message always uses the plural, so a count of 3 gives "at least
 * 3 characters" while a minimum of 1 would read wrongly.
 */
export const onboarding = {
  apple_health_permission_message:
    'Allow access to Apple Health to keep your body weight up to date.',
  enter_your_full_name: 'Enter your nickname',
  nickname_min_characters_message: 'Your nickname needs at least {{count}} characters.',
  press_to_start: 'Press to start',
  select_account_type: 'Select account type',
  select_operating_mode: 'Select operating mode',
  select_your_gender: 'Select your gender',
  set_date_of_birth: 'Enter your date of birth',
  swipe_up_to_learn_more: 'Swipe up to learn more',
  welcome: 'Welcome',
  what_is_your_date_of_birth: 'What is your date of birth?',
  what_is_your_target_weight: 'What is your target weight?',
  what_is_your_weight: 'What is your weight?',
  what_services_you_provide: 'What services do you provide?',
  what_workout_type_do_you_prefer: 'What workout type do you prefer?',
  whats_your_advancement_level: 'What is your advancement level?',
  whats_your_current_gym_goal: 'What is your current gym goal?',
  your_journey_begins_now: 'Your journey begins now',
}
