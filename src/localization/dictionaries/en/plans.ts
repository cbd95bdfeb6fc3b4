/**
 * Carries the English texts for building workout plans, testing maximum lifts, running a plan as a
 * session and managing saved plans. The wording follows one hierarchy: a plan holds blocks, a
 * block holds weeks and a week holds workouts, and the errors report an empty level at each step.
 * The minimum check concerns only a lower bound above the upper one, so 12-8 is rejected while 8-8
 * is not described as an error. In number_reps_in_number_series, {{reps}} must bring its own unit:
 * "8-12 reps" with a count of 3 gives "8-12 reps in 3 sets".
 */
export const workout_blocks = {
  add_block: 'Add Block',
  add_empty_block: 'Add empty block',
  add_empty_week: 'Add empty week',
  add_unit: 'Add unit',
  add_week: 'Add Week',
  add_workout: 'Add Workout',
  block: 'Block',
  blocks: 'Blocks',
  copy_another_plan: 'Copy another plan',
  copy_from_current_plan: 'Copy from current plan',
  create_mesocycle: 'Create mesocycle',
  create_microcycle: 'Create microcycle',
  description: 'Description',
  edit_block_name: 'Edit Block Name',
  errors: {
    min_values_higher_than_max_values:
      'Min repetitions or duration for some exercises are set higher than the maximum. Please review your workouts and correct the values.',
    missing_blocks: {
      subtitle: "It looks like you haven't added any blocks to the workout plan",
      title: 'Missing Blocks',
    },
    missing_plan_name: 'Missing plan name',
    missing_weeks_in_block: {
      add_weeks: 'Add weeks',
      remove_empty_block: 'Remove empty block',
      subtitle: "It looks like you haven't added any weeks to the block “{{blockName}}”.",
      title: 'Missing weeks',
    },
    missing_workouts_in_week: {
      remove_empty_week: 'Remove empty week',
      subtitle: "It looks like you haven't added any workouts to the week “{{weekName}}”.",
      title: 'Missing workout units',
    },
  },
  microcycle_generator: 'Microcycle Generator',
  move_weeks: 'Move Weeks',
  move_weeks_from_block: 'Move Weeks from Block {{blockSequence}}',
  move_workouts: 'Move Workouts',
  move_workouts_from_week: 'Move Workouts from Week {{weekSequence}}',
  number_minutes_in_number_series: {
    one: '{{minutesCount}} {{minutes}} in {{count}} set',
    other: '{{minutesCount}} {{minutes}} in {{count}} sets',
  },
  number_reps_in_number_series: {
    one: '{{reps}} in {{count}} set',
    other: '{{reps}} in {{count}} sets',
  },
  plan_name: 'Plan name',
  preferred_gender: 'Preferred Gender',
  remove_week: 'Remove week',
  reorder_workouts: 'Reorder workouts',
  reset_plan_title: 'Are you sure you want to reset the plan?',
  select_block: 'Select Block',
  select_load_indicator: 'Select load indicator',
  select_load_indicator_description: 'Choose how the plan describes the intensity of a set.',
  select_week: 'Select Week',
  weeks: 'Weeks',
  workout_units: 'Workout Units',
}

/**
 * The test description is one string whose line breaks and bullets form the layout, so they need
 * to survive editing. Its percentages refer to the expected maximum: for 100 kg the six
 * preliminary sets climb from 40 to 85 kg as repetitions fall from 10 to 1, and the three main
 * sets use 92, 97 and 100 kg or more. The opening sentence states the number of sets in words, so
 * adding or removing a line means changing that sentence too.
 */
export const workout_plan_pre_workout = {
  select_exercises_for_pre_workout: 'Select exercises for the test workout',
  start_pre_training: 'Start test workout',
  test_workout_description:
    'Warm up with six preliminary sets, then do three main sets. The percentages refer to the maximum you expect.\n\nPreliminary sets:\n• 10 reps at 40%\n• 8 reps at 50%\n• 5 reps at 60%\n• 3 reps at 70%\n• 2 reps at 80%\n• 1 rep at 85%\n\nMain sets:\n• 1 rep at 92%\n• 1 rep at 97%\n• 1 rep at 100% or more',
  test_your_maxes: 'Test your maxes',
  your_maxes: 'Your maxes',
}

/**
 * A session is one run through a plan, and the texts allow a single active one at a time, which is
 * why starting another is refused with an explanation. Abandoning and removing have separate
 * questions because they are separate actions. The status keys are capitalised identifiers, and
 * lookups are case-sensitive: status['Active'] finds a label, status['active'] gives undefined.
 */
export const workout_plan_session = {
  abandon_plan_session_title: 'Are you sure you want to abandon the workout plan session?',
  abandon_session: 'Abandon session',
  another_session_is_active: 'Another workout plan session is already active.',
  another_session_is_active_description:
    'You cannot start a new session because another workout plan session is already active.',
  remove_plan_session: 'Remove session',
  remove_plan_session_title: 'Are you sure you want to remove the workout plan session?',
  resume_session: 'Resume session',
  sessions: 'Sessions',
  status: { Abandoned: 'Abandoned', Active: 'Active', Completed: 'Completed', Paused: 'Paused' },
}

/**
 * Keys under indicator match the load indicator codes, while indicator_hint has an entry only for
 * ONE_RM, so code reading a hint has to cope with undefined for RIR and RPE. The intensity notes
 * state a rule that users rely on: for a range of 8-12 the weight is worked out for 8 repetitions,
 * the lower value. changed_elsewhere tells the user that a second save replaces the other changes,
 * so it belongs only where saving again really overwrites them. saved_without_photo reports a
 * partial success: the plan is stored, and only the photo upload failed.
 */
export const workout_plans = {
  copy_from_routine: 'Copy from Routine',
  copy_from_routine_description: 'Copy your routine to create a new workout unit.',
  copy_from_workout_log: 'Copy from Workout Log',
  copy_from_workout_log_description:
    'Copy your previous workout logs to create a new workout unit.',
  create_empty_unit: 'Create an empty unit',
  create_new_plan: 'Create new plan',
  current_block: 'Current Block',
  current_week: 'Current Week',
  discard_changes_title: 'Are you sure you want to discard changes in the workout plan?',
  edit_plan: 'Edit workout plan',
  how_to: {
    section_title: 'How to',
  },
  last_workout_different_alert: {
    continue_with_last_workout: 'Continue with last workout',
    continue_with_plan: 'Continue with plan',
    description:
      "You've made changes to the exercises in this workout. Do you want to start the workout according to the plan, or use the exercises from the last training session?",
    title: 'Changes in workout',
  },
  load_indicator: {
    indicator: {
      ONE_RM: '1RM',
      RIR: 'RIR',
      RPE: 'RPE',
    },
    indicator_hint: {
      ONE_RM: 'The weight is a percentage of the maximum weight you can lift for one repetition.',
    },
    loss_description:
      "The intensities in this plan can't be converted to {{indicator}} without loss.",
    subtitle: 'Choose how the plan describes the intensity of a set.',
    title: 'Load Indicator',
  },
  my_plans: 'My Plans',
  new_plan: 'New Workout Plan',
  new_workout_unit: 'New Workout Unit',
  no_folder: 'No folder',
  no_plans_description:
    'You have no workout plans. Create your first workout plan or a folder to store your plans.',
  no_plans_title: 'No workout plans',
  not_found: 'Workout plan not found',
  plan_programming: 'Plan programming',
  plan_started: 'Plan started',
  program_periodization: 'Program periodization',
  requires_intensity_info: {
    content: [
      {
        description:
          'The plan calculates the weight of your sets from RIR, RPE or a percentage of your reference result.',
        title: 'Calculating Weight',
      },
      {
        description:
          'If a set has a repetition range, for example 8-12, the weight is calculated for the lower value, here 8 repetitions.',
        title: 'Repetition range',
      },
    ],
    footnote:
      'Your reference result is taken before the plan starts. If you skip the 1RM test, the weights will not be calculated.',
    title: 'The plan calculates weight based on current results',
  },
  changed_elsewhere:
    'This plan was changed elsewhere in the meantime. Save again to replace those changes with yours.',
  saved_without_photo: 'The plan was saved, but its photo could not be uploaded.',
  select_load_indicator: 'Select load indicator',
  select_load_indicator_hint: 'The load indicator shows how hard each set should be.',
  select_workout_plan: 'Select workout plan',
  start_plan_at_this_workout: 'Start plan from this workout',
  start_planning: 'Start Planning',
  start_planning_description:
    "Customize your training experience by creating your own programs. Transcribe your trainer's plan or start from scratch. Track your progress and tailor your workouts to perfectly match your goals.",
  untitled: 'Untitled',
  workout_plan: 'Workout plan',
  workout_plans: 'Workout Plans',
}
