/**
 * Holds the English texts for the progress screens: analytics, resistance bands, the barbell
 * calculator, bodyweight, the period overview, the RIR/RPE calculator and statistics. It is plain
 * data, so a text with {{name}} markers is only a template, and each marker name must match the
 * value supplied for it. Several texts are sentence fragments that are put inside or beside other
 * texts, so changing one means reading the whole sentence again. For example, sum_unit_period_dif
 * with unit 'kg', period 'week' and diff 'has increased' reads 'Sum of kg in the last week has
 * increased compared to the previous one'; the diff has to bring its own verb.
 */
export const analytics = {
  header: 'Analytics',
  overview: {
    title: 'Overview',
  },
  sum: 'Sum',
  sum_unit_period_dif:
    'Sum of {{unit}} in the last {{period}} {{diff}} compared to the previous one',
  volumes: 'volume',
  weekly_muscle_volume: 'Weekly muscle volume',
}

/**
 * The band limit comes in through {{count}}, so 5 gives 'You can choose up to 5 resistance bands'.
 * There are no plural forms here, and the noun stays the same for every count. The whats_new
 * changelog spells the limit out as the word five, so that text does not follow a changed count.
 * power_taken tells the user that power is what has to differ between bands, not the name or the
 * color.
 */
export const bands = {
  add_first_band_description: 'Add your first resistance band by pressing +',
  band_description_opt: 'Band description (optional)',
  band_name: 'Band name',
  band_power: 'Band power',
  choose_band_color: 'Choose a band color',
  edit_band: 'Edit band',
  max_resistance_band_count: 'You can choose up to {{count}} resistance bands',
  invalid_values: 'Values are invalid.',
  new_training_band: 'New resistance band',
  no_training_bands: 'No resistance bands',
  power_taken: 'You already have a band with this power.',
  select_resistance_bands: 'Select resistance bands',
  training_bands: 'Resistance bands',
}

/**
 * available_weight_is adds no unit of its own, so the value has to carry one: '100 kg' gives
 * 'Available weight is 100 kg', while a bare 100 would leave the reader without a unit.
 * plates_per_side labels the load of one end of the bar, so a figure shown under it must not be
 * the total of both ends.
 */
export const bar_calculator = {
  available_weight_is: 'Available weight is {{weight}}',
  barbell: 'Barbell',
  barbell_weight: 'Barbell Weight',
  calculation: 'Calculation',
  enter_weight: 'Enter Weight',
  plates_per_side: 'Plates per side',
  title: 'Load The Barbell',
  to_many_plates: 'Too many plates',
  your_weights: 'Your Weights',
}

/**
 * UP, DOWN and EQUAL are the possible endings for weight_overview_description_start, and their
 * uppercase spelling is part of the lookup key. With UP and a value of '2 kg', the two halves read
 * 'Your weight increased' and 'by 2 kg'. EQUAL already completes the sentence as 'Your weight has
 * not changed', so the 'by {{value}}' half does not fit after it. body_fat_short contains the
 * percent sign itself, so percent must be a bare number: 15 gives '15% BF'.
 */
export const bodyweight = {
  add_bodyweight_measurement: 'Add bodyweight measurement',
  add_measurement: 'Add measurement',
  add_weight: 'Add weight',
  average_weight: 'Average weight',
  body_fat_level: 'Body fat level',
  body_fat_short: '{{percent}}% BF',
  body_measurement: 'Body Measurement',
  bodyweight_involvement: 'Bodyweight involvement',
  bodyweight_multiplier: 'Bodyweight Multiplier',
  cant_remove_last_weight: "You can't remove your only weight entry.",
  DOWN: 'decreased',
  EQUAL: 'has not changed',
  goal_achieved: 'Goal achieved',
  last_measurement: 'Last measurement',
  max_weight: 'Highest weight',
  measurements: 'Measurements',
  min_weight: 'Lowest weight',
  percentage_body_weight_involvement: 'Bodyweight involvement in percent',
  start_point: 'Start Point',
  to_goal: 'to goal',
  UP: 'increased',
  update_weight: 'Update Weight',
  weight: 'Weight',
  weight_measurements: 'Weight measurements',
  weight_overview_description_end: 'by {{value}}',
  weight_overview_description_start: 'Your weight {{increase}}',
  your_weight: 'Your weight',
}

/**
 * Words for higher and lower exist here in three grammatical forms that cannot be swapped.
 * last_measurement_diff needs the plain adjective, since isHigher takes a word and not a boolean:
 * 'Waist: 2 cm higher than before.' progresses.overview already contains 'has', so it takes
 * 'increased', whereas 'has increased' from sections would double the verb. The unit cm is fixed
 * in the text, so diff must be in centimeters. months needs its noun, as in '3 months'. no_earlier
 * and sections share the keys Daily, Weekly, Monthly and Yearly, so one period value can select
 * from both; rename them together.
 */
export const overview = {
  bodypart: 'Body part',
  higher: 'higher',
  last_month: 'last month',
  lower: 'lower',
  measurements: {
    forgotten_measurement: '{{bodyPart}} measurements have not been recorded for a long time.',
    last_measurement_diff: '{{bodyPart}}: {{diff}} cm {{isHigher}} than before.',
    no_measurements_message:
      "You haven't added any measurements yet. Add your first measurements and track your progress.",
    no_measurements_since: 'No measurements have been recorded for {{months}}.',
  },
  no_earlier: {
    Daily: 'There is no earlier day to compare with yet',
    Monthly: 'There is no earlier month to compare with yet',
    Weekly: 'There is no earlier week to compare with yet',
    Yearly: 'There is no earlier year to compare with yet',
  },
  not_changed: 'unchanged',
  progresses: {
    higher: 'increased',
    lower: 'decreased',
    no_progresses_in: 'There has been no progress {{in}}',
    overview: 'The amount of progression {{thisOrLast}} has {{diff}} compared to the previous one',
  },
  sections: {
    Daily: 'day',
    decreased: 'has decreased',
    incerased: 'has increased',
    Monthly: 'month',
    the_same: 'is the same',
    Weekly: 'week',
    Yearly: 'year',
  },
}

/**
 * The limit of 12 repetitions is written into both the key and the text, without a marker. A
 * different limit therefore needs a new text, and a new key if the name is to stay true. The
 * footer puts quotation marks around {{feature_name}}, so the name must be passed without them and
 * should match the label the user sees in the log settings.
 */
export const rpe_rir_calculator = {
  description:
    'Estimate what weight you can lift at different combinations of weights and repetitions.',
  feature_in_workout_tracker_footer:
    "This calculator is embedded in the workout log under the '{{feature_name}}' feature in the log settings. By providing RIR/RPE and number of repetitions, the app automatically calculates the suggested weight - you don't have to come back here and do it manually.",
  last_set: 'Last set',
  min_weight_increment: 'Minimum weight increment',
  next_set: 'Next set',
  number_of_reps_cannot_exceed_12: 'Number of repetitions cannot exceed 12',
  title: 'RIR/RPE Calculator',
}

/**
 * total_weight_lifted_is ends in 'is' and has no marker, so the amount has to be shown after it,
 * while total_weight_lifted works as a label by itself. weight_left_overview takes the remaining
 * amount with its unit: '5 kg' gives 'There are 5 kg left to achieve your goal!'. The keys speak
 * of series where the English text says sets; both mean the same thing here.
 */
export const statistics = {
  average_duration: 'Average duration',
  average_reps_per_set: 'Average reps per set',
  average_sets_per_exercise: 'Average sets per exercise',
  best_1rm: 'Best one rep max',
  best_volume_in_exercise: 'Best volume in exercise',
  since_last_measurement: 'since the last measurement',
  statistics: 'Statistics',
  total_exercises: 'Total exercises',
  total_reps: 'Total reps',
  total_series: 'Total sets',
  total_time_spent_on_gym: 'Total time spent at the gym',
  total_volume: 'Total volume',
  total_weight: 'Total Weight',
  total_weight_lifted: 'Total weight lifted',
  total_weight_lifted_is: 'Total weight lifted is',
  weight_left_overview: 'There are {{value}} left to achieve your goal!',
  you_have_higher_workout_volume_last_month_rather_than_previous_month:
    'You had a higher workout volume last month than the previous month',
  you_have_lower_workout_volume_last_month_rather_than_previous_month:
    'You had a lower workout volume last month than the previous month',
  your_goal: 'Your goal',
}
