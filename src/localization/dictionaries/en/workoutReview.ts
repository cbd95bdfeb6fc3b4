/**
 * Covers the English texts around a workout's start and end: choosing how to begin, sharing the
 * result, checking and saving it, and viewing its details. In the start sheet, a key with _desc or
 * _footer explains the option whose name it extends. The texts for saving carry most of the rules,
 * because they tell the user what happens to unfinished sets and to the routine behind the
 * workout.
 */
export const new_workout_sheet = {
  generate_schema: 'Generate Schema',
  generate_schema_desc:
    'Choose your goal and exercises, and quickly create a basic workout template. Adapt it to your needs by creating the perfect plan',
  new_workout: 'New Workout',
  new_workout_footer: 'Compose your workout by choosing individual exercises.',
  repeat_workout: 'Repeat Workout',
  repeat_workout_desc: 'Repeat Workout from Log',
  repeat_workout_from_routine: 'Repeat Workout from Routine',
}

/**
 * workout_created_with stops at 'with', so a name has to follow it. The clipboard message speaks
 * of copying as already done and asks the user to paste, so it fits only after the copy has
 * succeeded.
 */
export const share_workout = {
  copy_to_clipboard: 'Copy to clipboard',
  full_screen: 'Full screen',
  no_images_to_share: 'No images to share',
  other_share_options: 'Other share options',
  preview: 'Preview',
  select_content: 'Select Content',
  share_snapchat: 'Share on Snapchat',
  workout_copied_to_clipboard_message:
    'Workout has been copied to the clipboard. Paste it under the post/message.',
  workout_created_with: 'Workout created with',
}

/**
 * These texts offer two ways out of unfinished sets: going back to fill them in, or finishing and
 * losing them. The wording must keep the loss clear, since discard_invalid_sets removes data.
 * Changes to a routine are split as well: update_results covers rest times, reps, weights and
 * sets, while adding or removing exercises leads to a new Routine, for the reason given in
 * routine_modified_description_1. In routine_diff the counted nouns stand apart from 'Added' and
 * 'Removed', so two new exercises read 'Added' with '2 exercises'. hours is a bare number, as the
 * text supplies the noun.
 */
export const submit_workout = {
  all_workout_incorrect: 'No data',
  all_workout_incorrect_description: 'Complete the missing sets',
  clone_featured_routine_message:
    "To track your progress more effectively, you can clone this routine and make it your own. This way, you'll have the ability to customize it and monitor your improvements over time.",
  clone_this_routine: 'Clone Routine',
  complete: 'Back to the sets',
  complete_missing_sets: 'Complete the missing sets',
  create_new_routine: 'Create a new Routine',
  create_new_routine_for_workout_description:
    'You can create a new Routine from your current workout, which lets you keep better track of your achievements.',
  discard_invalid_sets: 'Discard invalid sets',
  enter_name_for_routine: 'Enter a name for the Routine',
  have_note_completed_all_series: "You haven't completed all the series.",
  have_note_completed_all_series_description:
    'Would you like to fill in the missing information or end the training and remove the incomplete series?',
  missing_sets_description:
    'You have empty sets. Do you want to finish the workout and delete them?',
  name_cannot_be_empty: 'Name cannot be empty',
  new_routine_will_be_created: 'A new Routine will be created',
  number_of_exercises: 'Number of Exercises',
  routine_diff: {
    added: 'Added',
    exercise: {
      few: '{{count}} exercises',
      one: '{{count}} exercise',
      other: '{{count}} exercises',
    },
    removed: 'Removed',
    reordered_exercises: 'Order of the exercises has been changed',
    set: {
      few: '{{count}} sets',
      one: '{{count}} set',
      other: '{{count}} sets',
    },
  },
  routine_has_been_modified: 'Routine has been modified',
  routine_modified_description_1:
    'Adding or removing exercises in the current Routine would cause a data discrepancy in volume charts.',
  routine_modified_description_2: 'Create a new Routine to track further achievements.',
  select_photo: 'Select Photo',
  share_workout_on_trenvo: 'Share workout on Trenvo',
  update_results: 'Update all results',
  update_results_description:
    'Updates rest times, reps, lifted weights, added/removed sets in the Routine from your current workout',
  workout_cant_be_longer: 'Workout cannot be longer than {{hours}} hours.',
  workout_name_is_required: 'Workout name is required',
}

export const workout_details = {
  achievements: 'Achievements',
  header: 'Workout Details',
  not_found: 'Workout not found',
  show_summary: 'Show summary',
}
