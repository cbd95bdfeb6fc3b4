/**
 * Collects the English texts for moments that interrupt the user: confirmations, failures, forced
 * updates, short notices and rejected input. The exports are independent, and the same situation
 * can be worded in more than one of them, as with a taken user name. Placeholders in double braces
 * are filled by the caller and must keep their names. In workout_in_progress_description the
 * number follows a colon, so 'Finished sets: 1' and 'Finished sets: 5' both read correctly without
 * plural forms.
 */
export const alerts = {
  delete_band_description: 'Are you sure you want to delete the workout band?',
  delete_block_description: 'Are you sure you want to delete this block?',
  delete_current_workout: 'Delete the current workout?',
  delete_folder_description:
    'Deleting this Folder will move all Routines to the ungrouped routines section',
  delete_folder_message: 'Are you sure you want to delete the Folder?',
  delete_post_description: 'Are you sure you want to delete this post?',
  delete_post_title: 'Delete post',
  delete_routine_description: 'Are you sure you want to delete the Routine?',
  delete_template_description: 'Are you sure you want to delete this template?',
  delete_training_description: 'Are you sure you want to delete workout {{name}}?',
  delete_week_description: 'Are you sure you want to delete this week?',
  delete_workout_description: 'Are you sure you want to delete the current workout?',
  delete_workout_plan_description: 'Are you sure you want to delete the workout plan?',
  discard_routine_description: 'Are you sure you want to discard this Routine?',
  do_you_like_this_app: 'Do you like this app?',
  do_you_want_load_new_sets: 'Do you want to load new sets?',
  folder_already_exists: 'A folder with this name already exists',
  load_latest_goals_description: 'This will overwrite the current goals',
  load_latest_goals_title: 'Are you sure you want to load the latest goals?',
  log_out_offline_description: 'You need an Internet connection to log in.',
  log_out_unsent_description: 'The rest stays on this device until you log in here again.',
  log_out_unsent_title: 'Not everything has been sent yet',
  not_implemented_title: 'This functionality is coming soon',
  remove_follower_description: 'Are you sure you want to remove {{name}} from your follower list?',
  remove_follower_title: 'Remove follower',
  were_sets_done_with_new_exercise: 'Were the finished sets done with {{exercise}}?',
  workout_in_progress_description:
    'You started another workout on {{day}}: {{workout}}\nFinished sets: {{count}}\n\nDo you want to abandon it and start a new one?',
}

/**
 * The doubled backslash in content is needed to draw the shrug's left arm: JavaScript turns \\_
 * into \_, whereas a single backslash before the underscore would vanish. Double quotes let the
 * apostrophes stand unescaped. {{store}} receives the store's name, so one string serves every
 * platform.
 */
export const error_boundary = {
  content:
    "Oops, something went wrong!\nDon't worry, it's not your fault.\n\nIt looks like our code got lost somewhere between the squat rack and the dumbbells ¯\\_(ツ)_/¯ Please get in touch and tell us what you were doing when it happened.\n\nWe promise to fix it as fast as we can.\n\nSee you at the next set,\nthe Trenvo team ;)",
  leave_review_on_store: 'Leave feedback on the {{store}}',
  reload_app: 'Reload app',
  text_me: 'Text me',
}

/**
 * Titles and explanations are separate keys here, as in cannot_save_title with cannot_save_message
 * and logged_out with logged_out_description, and they are meant to be shown together. The 14 days
 * in username_change_cooldown are part of the sentence, so a different waiting period means
 * editing the text. username_taken has the same wording as validation.error.username_taken, and
 * both need the same edit to stay alike.
 */
export const errors = {
  cannot_save_title: 'Nothing is being saved on this device',
  cannot_save_message:
    'Its storage is full or blocked. What has not been synced will be lost when you close the app. Free up some space or allow this site to store data, then open the app again.',
  could_not_connect_with_server: 'Could not connect with the server.\nPlease try again later.',
  display_name_can_not_be_empty: 'Display name cannot be empty',
  enable_photo_permissions_in_settings: 'Enable photo permissions in settings',
  gone: 'This has been deleted meanwhile',
  invalid_extension: 'Invalid extension',
  logged_out: 'You have been logged out',
  logged_out_description: 'Please log in again.',
  network_error: 'Network Error',
  permission_denied: 'Permission denied',
  registration_closed: 'This server takes no new accounts.',
  too_large: 'The file is too large',
  user_name_can_not_be_empty: 'User name cannot be empty',
  username_change_cooldown: 'Username change is possible every 14 days.',
  username_taken: 'This name is already taken.',
}

/**
 * Contains no placeholders, so it can be shown without passing any values; the app name is written
 * out in the sentence.
 */
export const not_supported_version = {
  description:
    "You're using a version of Trenvo that's no longer supported. Please update to the newest app version to use Trenvo. Thanks!",
  title: 'Update Required',
}

/**
 * A key with a _description partner forms a heading and body, while the invitation and access
 * messages stand alone as complete sentences. something_went_wrong_description and
 * unexpected_error_description are equal today but separate keys, so changing one leaves the other
 * as it is.
 */
export const toast = {
  invitation_has_been_canceled: 'The invitation has been canceled',
  invitation_has_been_sent: 'Invitation has been sent',
  no_access_to_this_resource: "You don't have access to this resource",
  server_is_down: 'Server is down',
  server_is_down_description: 'We are working on it. Please try again later.',
  something_went_wrong: 'Something went wrong',
  something_went_wrong_description: 'Please try again later.',
  unexpected_error: 'Unexpected error',
  unexpected_error_description: 'Please try again later.',
}

/**
 * Each user name rule has its own message, so the user learns which one was broken. By their
 * wording, '1234' meets the minimum of 4 characters but fails only_numbers, and 'a..b' uses
 * allowed characters but fails multiple_dots_in_a_row. The minimum is written into the text and
 * has to match the check that triggers it. The workout plan error is separate from these rules,
 * and {{email}} is supplied by the caller.
 */
export const validation = {
  error: {
    allowed_characters:
      'User name can only contain letters (a-z, A-Z), numbers, underscores and dots',
    ends_with_dot: 'User name cannot end with a dot',
    error_while_saving_workout_plan: 'An error occurred while saving the workout plan.',
    min_length: 'User name must be at least 4 characters',
    multiple_dots_in_a_row: 'User name cannot contain two or more dots in a row',
    only_numbers: 'User name cannot contain only numbers',
    please_contact_support: 'Please try again or contact our technical support at {{email}}.',
    starts_with_dot: 'User name cannot start with a dot',
    username_taken: 'This name is already taken.',
  },
}
