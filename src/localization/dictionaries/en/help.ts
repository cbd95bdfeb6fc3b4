/**
 * Gives the English texts for the photo picker, the help and error-report screens, and the app
 * information page. The three objects do not refer to each other, so each can be edited on its own
 * as long as its keys stay the same.
 */
export const camera_roll = {
  empty_gallery: 'No photos or videos',
  limited_access: 'Trenvo can only see the photos and videos you have selected.',
}

/**
 * Several entries read as parts of one error report: describe_error asks what the user was doing,
 * comments_error marks where to write, and stack_trace heads the technical details. Keep the
 * prompt ahead of the placeholder, since the first ends in a colon that leads into the answer.
 */
export const help = {
  about_description:
    'Trenvo is a training log for people who want to get stronger and see it in numbers. With Trenvo you log your workouts in seconds, follow workout plans, keep an eye on your weight and body measurements and share your progress with friends or your coach. We lift too, so we build Trenvo the way we want to use it ourselves, and we read every message you send us.',
  account_issue: 'Account Issue',
  application_error: 'Application Error',
  bug_report: 'Bug Report',
  comments_error: '(Your comments here)',
  contact: 'Contact',
  describe_error: 'Please describe what you were doing when the error occurred:',
  drop_five_star: 'Drop a five-star review',
  error_on_screen: 'Error on screen',
  header: 'Help',
  other: 'Support / Other',
  recalculate_records: 'Recalculate Records',
  share_app_with_friends: 'Share the app with friends',
  share_qr_code_of_app: 'Share QR code of the app',
  show_your_support: 'Show your support',
  stack_trace: 'Stack Trace',
  still_need_help: 'Still need help?',
  support: 'Support',
  translation_issue: 'Translation Issue',
  troubleshooting: 'Troubleshooting',
  tutorial: {
    play_workout_plan_creator_tutorial: 'Play the workout plan creator tutorial',
    play_workout_tracker_tutorial: 'Play workout log tutorial',
    tutorials: 'Tutorials',
  },
  version: 'version',
}

/**
 * Headings for legal pages, library credits, the beta programme and new ideas; they hold titles
 * only, not the documents themselves.
 */
export const information = {
  about_trenvo: 'About Trenvo',
  have_an_idea_share_it: 'New idea',
  header: 'Information',
  join_test_flight: 'Join the Trenvo TestFlight',
  open_source_libraries: 'Open Source Libraries',
  privacy_policy: 'Privacy Policy',
  terms_of_service: 'Terms of Service',
}
