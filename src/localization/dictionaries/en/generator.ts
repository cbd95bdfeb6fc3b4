/**
 * Provides the English wording for two planning tools: a mesocycle generator built from weekly
 * templates, and a generator for a single workout. The legend sets the terms the other texts rely
 * on: a microcycle lasts one week, a mesocycle usually 2 to 6 weeks, a macrocycle usually 6 to 12
 * months. Units are therefore counted per week and weeks per mesocycle, so 3 units over 4 weeks
 * make 12 training units. Uppercase keys under header are set types, and NORMAL is shown as "Main
 * Set". The forms in unit_plural carry no number, so the count has to be printed beside them.
 */
export const cycles_gen = {
  define_mesocycle: {
    title: 'Define Mesocycle',
  },
  define_microcycle: {
    description: 'Add exercises to every unit of your training week.',
    title: 'Define Microcycle',
  },
  enter_template_name: 'Enter template name',
  header: {
    DROPSET: 'Dropset',
    MYO_REPS: 'Myo-reps',
    NORMAL: 'Main Set',
    WARM_UP: 'Warm-up sets',
  },
  legend: {
    macrocycle: {
      description:
        'A macrocycle is the longest training period, made of several mesocycles and usually lasting from 6 to 12 months.',
      title: 'Macrocycle',
    },
    mesocycle: {
      description: 'A mesocycle is a training period usually lasting from 2 to 6 weeks.',
      title: 'Mesocycle',
    },
    microcycle: {
      description: 'A microcycle is the shortest training period lasting one week.',
      title: 'Microcycle',
    },
  },
  load_workout_parameters: 'Load workout parameters',
  merge_sets: 'Merge sets',
  microcycle_template_changed:
    "The microcycle template '{{name}}' has been modified. Would you like to update the template or save the changes as a new template?",
  save_as_template_button: 'Save as template',
  save_as_template_description: 'Do you want to save this microcycle as a template?',
  select_number_of_units: {
    footer: 'How many training units should the training microcycle contain?',
    header_title: 'Select number of units',
    title: 'Number of units',
  },
  select_number_of_weeks: {
    footer: 'How many weeks should the training mesocycle contain?',
    header_title: 'Select number of weeks',
    title: 'Number of weeks',
  },
  select_parameters_template: 'Select parameters template',
  select_unit: 'Select unit',
  split_sets: 'Split sets',
  tab_bar: {
    hide_exercise_illustrations: 'Hide exercise illustrations',
    rest_time_field_options: 'Rest time field options',
    save_as_template: 'Save as template',
    sets_field_options: 'Sets field options',
    show_exercise_illustrations: 'Show exercise illustrations',
    switch_to_keyboard: 'Switch to keyboard',
    switch_to_segmented_control: 'Switch to segmented control',
    switch_to_spinner: 'Switch to spinner',
    switch_to_text_field: 'Switch to text field',
    template_saved_toast: 'Template saved!',
    template_updated_toast: 'Template updated!',
  },
  template: 'Template',
  title: 'Mesocycle Generator',
  unit: 'Unit',
  unit_name: 'Unit name',
  unit_plural: {
    few: 'units',
    many: 'units',
    one: 'unit',
    other: 'units',
  },
  workout_parameters: 'Workout parameters',
}

/**
 * The set and repetition figures under workout_types are prose only, so changing them alters what
 * the user reads and nothing that is calculated. They should stay in step with each other:
 * hypertrophy at 3-4 sets of 8-12 means 24 to 48 repetitions per exercise, while power at 3-5 sets
 * of 1-3 means only 3 to 15. The advice in find_out_more_modal is an ordered array that starts
 * with compound lifts and adds supplementary work later, so reordering it changes the advice. Some
 * titles end in emoji made of several joined characters, which cutting by string length can split.
 */
export const workout_generator = {
  accessory_exercises: 'Accessory exercises',
  accessory_exercises_subtitle: 'Smaller exercises that round off your workout.',
  add_accessory_exercises: 'Add accessory exercises',
  add_main_exercises: 'Add main exercises',
  find_out_more_modal: {
    content: [
      {
        description:
          'Put squats, deadlifts, presses and rows first, while you are fresh. They work several muscles at once and let you lift the most weight.',
        title: 'Start with compound exercises',
      },
      {
        description:
          'Add a little weight or a repetition to your main exercises whenever you can. Small steps over many weeks build the most strength.',
        title: 'Progress in the basics',
      },
      {
        description:
          'Use lighter exercises for muscles that the main lifts miss, or for the ones you want to bring up.',
        title: 'Add supplementary exercises',
      },
      {
        description:
          'Spread your sets over all muscle groups during the week, and train your back as hard as your chest.',
        title: 'Keep your muscles in balance',
      },
    ],
    footnote:
      'Adjust every plan to your own level, goals and health. If you are unsure, ask a trainer or a doctor for advice.',
    title: 'How to plan your training 🧠📝',
  },
  generated_workout: 'Generated workout',
  include_warm_ups: 'Include warm-ups',
  main_exercises: 'Main exercises',
  main_exercises_subtitle: 'The big lifts that your workout is built on.',
  select_number_of_series_for_each_exercise: 'Select the number of sets for each exercise',
  select_workout_type: 'Select Workout Type',
  warm_up_series: 'Warm-up sets',
  workout_types: {
    endurance: {
      description:
        'Keep going for longer. Usually 2-3 sets of 12-20 repetitions with lighter weights.',
      title: 'Endurance 🏃‍♂️',
    },
    hypertrophy: {
      description: 'Build muscle. Usually 3-4 sets of 8-12 repetitions with moderate weights.',
      title: 'Hypertrophy 💪',
    },
    power: {
      description: 'Lift heavy and fast. Usually 3-5 sets of 1-3 repetitions with long rests.',
      title: 'Power ⚡',
    },
    strength: {
      description: 'Get stronger. Usually 4-6 sets of 4-6 repetitions with heavy weights.',
      title: 'Strength 🏋️‍♂️',
    },
  },
}
