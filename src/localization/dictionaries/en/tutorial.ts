/**
 * Gives the texts for two guided tours, one for the submit button of the workout keyboard and one
 * for the workout plan editor. Each step has a title and a description, and intro, completed and
 * submit_button also carry their own button texts. Key order is not the tour order, since
 * completed stands before intro, so the sequence cannot be read from this object. Line breaks and
 * bullets are part of the strings and need a view that keeps them. In extra_weight_input the plus
 * sign is fixed, so the unit 'kg' gives '+kg'.
 */
export const tutorial = {
  workout_keyboard: {
    submit_button: {
      description: 'Press this button to confirm a value and jump straight to the next field.',
      title: 'Submit button',
      understood: 'Understood',
    },
  },
  workout_program: {
    block_and_weeks: {
      description:
        'A workout plan is made of blocks, and every block is made of weeks.\n\nUse a block for each stage of your training, for example four weeks of building strength followed by two easier weeks.',
      title: 'Blocks and weeks',
    },
    block_tab: {
      description:
        'Each tab stands for one block of your plan. Tap a tab to see the weeks inside it.\n\n• Hold a tab to rename, move, clone or delete the block.',
      title: 'Block tab',
    },
    completed: {
      button: 'Thanks!',
      description:
        'Now you know how to build a workout plan in Trenvo. Create your first one and have a great workout!',
      title: "You're ready!",
    },
    extra_weight_input: {
      description:
        "Use the '+{{unit}}' field to add weight on top of what the plan calculates.\n\nThis is a simple way to progress: repeat the same week and add a little more each time.",
      title: 'Extra weight',
    },
    intensity_input: {
      description:
        'Enter how hard the set should be, as RIR, RPE or a percentage of your 1RM. The plan uses it to calculate your weight.',
      title: 'Intensity',
    },
    intro: {
      description:
        'Take a short tour and learn how to build a workout plan, from the first block to the last set. It only takes a minute.',
      skip_tutorial_button: 'Skip Tutorial',
      take_the_tour_button: "Let's get started!",
      title: 'Welcome to the plan editor',
    },
    max_reps_input: {
      description:
        'Enter the highest number of repetitions to aim for in this set.\n\nIf you want an exact number instead of a range, enter the same value in both fields.',
      title: 'Maximum repetitions',
    },
    max_time_input: {
      description:
        'Enter the longest time to aim for. Once you reach it, it is time for a harder variation.',
      title: 'Maximum time',
    },
    min_reps_input: {
      description: 'Enter the lowest number of repetitions that still counts as a complete set.',
      title: 'Minimum repetitions',
    },
    min_time_input: {
      description: 'For timed exercises such as a plank, enter the shortest time you want to hold.',
      title: 'Minimum time',
    },
    rest_time_input: {
      description:
        'Enter how long to rest after the set. The timer in your workout log will use this time.',
      title: 'Rest time',
    },
    tempo_input: {
      description:
        'Enter four digits for the four phases of the movement, in seconds. For example, 4020 means four seconds down and two seconds up.',
      title: 'Tempo',
    },
    week_tab: {
      description:
        'Here you find the weeks of the selected block. Tap a week to plan its workouts.\n\n• Hold a tab to move, clone or delete the week.',
      title: 'Week tab',
    },
  },
}
