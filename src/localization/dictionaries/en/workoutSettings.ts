/**
 * Supplies the English wording for the workout log's help bubbles and for its settings screen.
 * Both exports are plain constant objects with no logic, so a text is reached by its key path, for
 * example tooltip.workout.rir or workout_settings.auto_timer.title. The tooltip texts explain
 * terms that the settings texts then use without explaining them again, such as RIR, RPE and
 * tempo, so the two should keep the same vocabulary. Renaming or moving a key changes the path
 * that callers must use, while editing a value changes just what the user reads. Double-brace
 * names inside a value are slots to be filled at display time.
 */
export const tooltip = {
  pupil_body_volume: {
    description: 'Click on a muscle group to check which exercises have been performed.',
    title: "View trainee's progress",
  },
  workout: {
    current_results_description:
      'Log your workout details: record the number of repetitions, weight lifted, duration of each exercise.',
    current_results_title: 'Current Result',
    exercise_units: 'Exercise unit',
    previous_results_description:
      'Previous results refer to the weight lifted, reps completed, or duration of an exercise from a previous workout session.',
    previous_results_title: 'Previous Result',
    rest_time:
      'Rest time between sets of exercises is the time taken to recover after completing one set before moving on to the next set.',
    rir: 'RIR (Reps in Reserve) is a measure used in workouts to indicate how many more repetitions you could perform before reaching failure.',
    rpe: 'Rating of Perceived Exertion is a scale used to rate how hard you perceive exercise to be. RPE ranges from 0 to 10, where 0 is no exertion and 10 is maximal exertion.',
    tempo_description:
      'Tempo refers to the pace of performing an exercise. It consists of four numbers that specify the duration of each phase of movement: eccentric, maximal stretch, concentric, and isometric.',
    tempo_title: 'Pace',
  },
}

/**
 * An option that needs an explanation is usually an object pairing title with footer, label or
 * description, while a bare string is a lone caption. Automatic navigation and the increment
 * button use a flat key plus a matching _footer key instead, so check the shape before reading
 * .title. Limits are written into the sentences: 4 panel options, the last 3 seconds, 12
 * repetitions. They are not read from a constant, so a changed limit needs a changed sentence. By
 * the weight_suggestions text, a previous set of 10 repetitions with RIR qualifies, one of 13 does
 * not. With indicator set to RPE, as_emoji_title reads "RPE as emoji".
 */
export const workout_settings = {
  auto_timer: {
    footer:
      'The timer starts counting down using the last timer setting from your previous workout session after entering each set.',
    title: 'Automatic Timer',
  },
  autofill_sets: {
    footer:
      'When adding exercises or repeating a workout, this feature will autofill the current exercises with the previous number of sets, weight, repetitions, RIR/RPE, and rest time from the last training session.',
    title: 'Filling in last results',
  },
  automatic_approve_sets: {
    footer:
      'When this feature is active, the set will be automatically approved after entering the number of repetitions and kilograms, which will trigger the rest timer.',
    title: 'Automatic approval of sets',
  },
  automatic_navigation: 'Automatic navigation',
  automatic_navigation_footer:
    "Upon clicking the 'backspace' button in an empty field, the system automatically navigates you to the previous field or to the last exercise field located above.",
  automation: 'Automation',
  compare_metrics_hint:
    'When a workout is created from a plan or routine, goals may differ from previous results of the prior session. Metrics like volume difference, lifted weight difference, or repetition difference can be compared with these suggestions or against the outcomes of the last workout.',
  compare_metrics_with_goal: 'Compare metrics with goal',
  compare_metrics_with_previous_result: 'Compare metrics with previous result',
  configure_panel: {
    description: 'Select up to 4 options to display in the workout panel.',
    title: 'Configuration Panel',
  },
  increment_weight_button: 'Increment weight button',
  increment_weight_button_footer:
    'Each slider sets the default step of the plus and minus buttons on the keyboard for that kind of equipment. For example, 2 kg for dumbbells and 2.5 kg for barbells.',
  intensity_as_separated_input: {
    label:
      'Enables automatic navigation to the RPE/RIR field, disabling scale options on the keyboard',
    title: 'Intensity scale as a separate field',
  },
  intensity_indicator: {
    as_emoji_title: '{{indicator}} as emoji',
    footer:
      'Adjust how you track intensity with RPE or RIR to suit your personal training methodology and goals.',
    title: 'Intensity Scale',
  },
  keep_screen_on: {
    label: "Screen doesn't go to sleep when the workout log is open.",
    title: 'Keep screen on',
  },
  load_latest_goals: 'Load the latest goals',
  required_plan_params: {
    intensity: {
      confirm_button: 'Enable intensity scale',
      description:
        "This workout plan includes exercises with specified intensity. To fully benefit from the plan, enable the 'Intensity Scale RPE/RIR' option in the workout log.",
      title: 'Training Intensity in Plan',
    },
    tempo: {
      confirm_button: 'Enable tempo',
      description:
        "This workout plan includes exercises with a specified tempo. To fully benefit from the plan, enable the 'Tempo' option in your workout log.",
      title: 'Training tempo in the plan',
    },
  },
  set_settings: 'Set Settings',
  show_metrics: 'Show metrics',
  show_previous_results: 'Show previous results',
  show_previous_results_footer:
    'Previous results come from:\n• A repeated workout or routine.\n• The last session within the training plan.\n• Manually loaded target.\n• When adding an exercise - the last time you did it.',
  show_rest_time: 'Show rest time',
  show_scale_name: 'Show scale {{scale_name}}',
  show_tempo: 'Show tempo',
  timer_sound_ticker: {
    label: 'The timer sound plays during the last 3 seconds of each set.',
    title: 'Timer sound',
  },
  visible_cells_limit: {
    description:
      'You currently have the maximum number of columns enabled in the log. To add a new one, disable one of the currently displayed options to maintain readability and functionality.',
    title: 'Visible Columns Limit',
  },
  weight_suggestions: {
    footer:
      'Requirements:\n• Previous result cannot exceed 12 repetitions\n• Previous result must have RIR/RPE\n• Current result cannot exceed 12 repetitions',
    label:
      'Automatic calculation of suggested weight based on entered data, using the RIR/RPE algorithm.',
    title: 'Weight Suggestions',
  },
  workout_form: 'Workout form',
}
