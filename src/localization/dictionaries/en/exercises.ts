/**
 * Holds the English texts for browsing, filtering, creating and picking exercises, split into one
 * object per area so that a screen can reach its wording by key path. Objects with keys such as
 * one, few and other are plural sets: a selector picks the form from a number, and the placeholder
 * then receives the value to show. In reps_plural the slot is {{range}}, not {{count}}, so the
 * number that picks the form and the text on display are separate: a range of "8-12" with the
 * other form gives "8-12 reps". A plural set must keep its other form, the general case in
 * English.
 */
export const exercise = {
  add_exercise: 'Add Exercise',
  add_exercises_from_logs: 'Add exercises from logs',
  add_new_exercise: 'Add new Exercise',
  alternative_exercises: 'Alternative Exercises',
  change_exercise: 'Change exercise',
  current_record: 'Current record',
  delete_exercise: 'Delete Exercise',
  double_counted_volume: 'Double Counted Volume',
  edit_exercise: 'Edit Exercise',
  exercise_is_missing: 'Exercise is missing',
  exercise_list: 'Exercise List',
  exercise_name: 'Exercise Name',
  exercise_name_in_english: 'Exercise name in English',
  exercise_plural: {
    few: 'Exercises',
    one: 'Exercise',
    other: 'Exercises',
    zero: 'Exercises',
  },
  exercises: 'Exercises',
  exercises_visibility: 'Exercise Visibility',
  filter: {
    active_filter: 'Active filters',
    count_selected: {
      few: 'Selected {{count}}',
      one: 'Selected {{count}}',
      other: 'Selected {{count}}',
    },
    no_active_filter: 'No active filters',
    select: 'Select',
  },
  hide_other_users_exercises: "Hide other users' exercises",
  historical_data: 'Historical Data',
  history: 'History',
  library: 'Library',
  muscle_group: 'Muscle Group',
  my_exercise_list: 'My exercise list',
  new_exercise: 'New Exercise',
  next_rest_time: 'Rest',
  no_exercises: 'No exercises',
  not_found: 'Exercise not found',
  notes: {
    clear_notes_button: 'Clear notes',
    clear_notes_description: 'Are you sure you want to clear the notes?',
  },
  performed_exercises: 'Performed exercises',
  primary_muscle: 'Primary Muscle',
  public_exercise: 'Public Exercise',
  record: 'Record',
  repetitions: 'Repetitions',
  reps: 'reps',
  reps_performed: 'Reps performed',
  reps_plural: { one: '{{range}} rep', other: '{{range}} reps' },
  search_exercises: 'Search Exercises',
  show_exercise: 'Show exercise',
  show_exercise_statistics: 'Show exercise statistics',
  this_exercise_is_created_by: 'This Exercise is verified by {{name}}.',
  verified_exercise: 'Verified Exercise',
  vol: 'Volume',
  volume: 'Volume',
  weight: 'Weight',
  weight_lifted: 'Weight lifted',
  weight_type: 'Weight Type',
}

/**
 * The number appears in each form of used_times, so a count of 1 gives "Used 1 time" and 5 gives
 * "Used 5 times". English plural rules choose between one and other; few repeats the text of
 * other, so a selector that asks for it still gets correct wording.
 */
export const exercise_details = {
  secondary_muscles: 'Secondary Muscles',
  trenvo_library: 'A Trenvo™ library exercise',
  used_times: {
    few: 'Used {{count}} times',
    one: 'Used {{count}} time',
    other: 'Used {{count}} times',
  },
}

/**
 * Filtering and sorting share this object: filter_tab and sorter_tab name the two tabs, while the
 * "By ..." entries and "Alphabetically" describe ways to arrange or narrow the list.
 */
export const exercise_filters = {
  alphabetically: 'Alphabetically',
  by_body_part: 'By Body Part',
  by_popularity: 'By Popularity',
  by_weight_type: 'By Weight Type',
  filter_tab: 'Filter',
  header: 'Filter',
  remove_filters: 'Remove filters',
  sorter_tab: 'Sort',
  subgroup: 'Subgroup',
}

/**
 * The keys under measure_unit contain hyphens, so they need quotes here and bracket access in
 * code, as in measure_unit['weight-reps']. They act as identifiers and stay untranslated, unlike
 * the descriptions beneath them. The bodyweight footer explains a multiplier: at 0.7, a person of
 * 80 kg doing push-ups lifts about 56 kg per repetition. Double volume is a different setting,
 * counting volume twice for single-arm or single-leg work, so 10 reps with 20 kg count as 400 kg
 * instead of 200. The locked footer names three fixed properties: name, weight type and unit of
 * measure.
 */
export const exercise_form = {
  bodyweight_involved: 'Body weight is involved',
  bodyweight_involved_footer:
    'This metric uses a bodyweight multiplier, e.g. for push-ups the lifted weight corresponds to approximately 70% of bodyweight, so the multiplier will be 0.7',
  copy_from_another_exercise: 'Copy from another exercise',
  description: 'Description',
  double_volume: 'Double volume',
  double_volume_footer: 'Volume counted twice for single arm/single leg exercises.',
  locked_footer:
    'Others already train with this exercise, so its name, weight type and unit of measure can no longer be changed.',
  measure_unit: {
    'band-reps': {
      description: '',
      short_description: 'Resistance band, Repetitions',
    },
    reps: {
      description: 'Isometric exercises, Dynamic Stretching, Sit-Ups',
      short_description: 'Repetitions',
    },
    time: {
      description: 'Timed exercises, e.g. static stretching, warm-up',
      short_description: 'Time',
    },
    'weight-reps': {
      description: 'Classic exercises like Bench Press, Dumbbell Row, etc.',
      short_description: 'Weight, Repetitions',
    },
    'weight-time': {
      description: 'Isometric exercises, Static Holds, e.g. Tabata, Plank',
      short_description: 'Weight, Time',
    },
  },
  muscle_groups: 'Muscle Groups',
  public_exercise_footer:
    'Trenvo can modify public exercises if they need correction and delete them if they already exist.',
  public_exercise_require_additional_translation:
    'A public exercise requires an additional translation',
  unit_of_measure: 'Unit of measure',
  validation: {
    body_part: 'Select at least one muscle group',
    measure_unit: 'Select unit of measure',
    name: 'Exercise name is missing',
    save_unexpected_error: 'Cannot save exercise, an unexpected error occurred',
    secondary_language: 'Translation is missing',
    weight_type: 'Select weight type',
  },
}

/**
 * Forms one and zero leave out the number, so a button reads "Add Exercise" for 0 or 1 and "Add 3
 * Exercises" for 3. The zero form takes effect only with a selector that treats 0 separately;
 * plain English plural rules put 0 under other, which would give "Add 0 Exercises".
 */
export const exercise_list = {
  add_exercises: {
    few: 'Add {{count}} Exercises',
    one: 'Add Exercise',
    other: 'Add {{count}} Exercises',
    zero: 'Add Exercise',
  },
}
