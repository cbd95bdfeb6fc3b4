/**
 * Supplies the French wording for two generators: one builds a mesocycle from a weekly microcycle,
 * the other a single workout. Both constants are plain nested objects with no logic, so a screen
 * finds a text by its key path, and renaming a key breaks that lookup while rewording a value does
 * not. Tokens in double braces, such as {{name}} in the prompt about a changed template, are left
 * for the caller to fill and must keep their exact spelling. The forms in unit_plural carry no
 * number: 1 goes with "séance", 5 with "séances", and the figure has to be added around them.
 */
export const cycles_gen = {
  define_mesocycle: {
    title: 'Définir le mésocycle',
  },
  define_microcycle: {
    description: 'Ajoute des exercices à chaque séance de ta semaine.',
    title: 'Définir le microcycle',
  },
  enter_template_name: 'Saisis le nom du modèle',
  header: {
    DROPSET: 'Dropset',
    MYO_REPS: 'Myo-reps',
    NORMAL: 'Séries de travail',
    WARM_UP: 'Séries d’échauffement',
  },
  legend: {
    macrocycle: {
      description:
        'Le macrocycle est la période la plus longue. Il réunit plusieurs mésocycles et dure en général de 6 à 12 mois.',
      title: 'Macrocycle',
    },
    mesocycle: {
      description: 'Le mésocycle est une période qui dure en général de 2 à 6 semaines.',
      title: 'Mésocycle',
    },
    microcycle: {
      description: 'Le microcycle est la période la plus courte : une semaine.',
      title: 'Microcycle',
    },
  },
  load_workout_parameters: 'Charger des paramètres',
  merge_sets: 'Fusionner les séries',
  microcycle_template_changed:
    'Le modèle de microcycle « {{name}} » a été modifié. Veux-tu le mettre à jour ou créer un nouveau modèle ?',
  save_as_template_button: 'Enregistrer comme modèle',
  save_as_template_description: 'Veux-tu enregistrer ce microcycle comme modèle ?',
  select_number_of_units: {
    footer: 'Combien de séances le microcycle doit-il compter ?',
    header_title: 'Choisis le nombre de séances',
    title: 'Nombre de séances',
  },
  select_number_of_weeks: {
    footer: 'Combien de semaines le mésocycle doit-il compter ?',
    header_title: 'Choisis le nombre de semaines',
    title: 'Nombre de semaines',
  },
  select_parameters_template: 'Choisir un modèle de paramètres',
  select_unit: 'Choisir une séance',
  split_sets: 'Séparer les séries',
  tab_bar: {
    hide_exercise_illustrations: 'Masquer les illustrations',
    rest_time_field_options: 'Options du champ repos',
    save_as_template: 'Enregistrer comme modèle',
    sets_field_options: 'Options du champ séries',
    show_exercise_illustrations: 'Afficher les illustrations',
    switch_to_keyboard: 'Passer au clavier',
    switch_to_segmented_control: 'Passer aux boutons',
    switch_to_spinner: 'Passer à la molette',
    switch_to_text_field: 'Passer au champ de texte',
    template_saved_toast: 'Modèle enregistré !',
    template_updated_toast: 'Modèle mis à jour !',
  },
  template: 'Modèle',
  title: 'Générer un mésocycle',
  unit: 'Séance',
  unit_name: 'Nom de la séance',
  unit_plural: {
    few: 'séances',
    many: 'séances',
    one: 'séance',
    other: 'séances',
  },
  workout_parameters: 'Paramètres de la séance',
}

/**
 * The entries of find_out_more_modal.content have no id, so their place in the array is their only
 * order: compound lifts first, then progression, assistance work and balance. A new entry needs
 * both a title and a description. The set and repetition ranges in workout_types are prose, and
 * nothing here turns them into a workout; strength, at 4-6 sets of 4-6 repetitions, describes 16
 * to 36 repetitions per exercise. If a generator uses other ranges, these sentences have to be
 * edited by hand. Apostrophes are typographic (’), because a straight one would end the
 * single-quoted string.
 */
export const workout_generator = {
  accessory_exercises: 'Exercices d’assistance',
  accessory_exercises_subtitle: 'Des exercices plus légers pour compléter ta séance.',
  add_accessory_exercises: 'Ajouter des exercices d’assistance',
  add_main_exercises: 'Ajouter des exercices principaux',
  find_out_more_modal: {
    content: [
      {
        description:
          'Place squats, soulevés de terre, développés et rowings en premier, quand tu as toute ton énergie. Ils sollicitent plusieurs muscles et permettent de charger le plus lourd.',
        title: 'Commence par les polyarticulaires',
      },
      {
        description:
          'Ajoute un peu de poids ou une répétition aux exercices principaux dès que possible. La force vient de petits pas, semaine après semaine.',
        title: 'Progresse sur les bases',
      },
      {
        description:
          'Choisis des exercices plus légers pour les muscles oubliés par les gros mouvements, ou pour tes points faibles.',
        title: 'Ajoute des exercices d’assistance',
      },
      {
        description:
          'Répartis tes séries sur tous les groupes musculaires dans la semaine, et travaille ton dos autant que tes pectoraux.',
        title: 'Garde l’équilibre musculaire',
      },
    ],
    footnote:
      'Adapte chaque programme à ton niveau, tes objectifs et ta santé. En cas de doute, demande conseil à un coach ou à un médecin.',
    title: 'Bien planifier ton entraînement 🧠📝',
  },
  generated_workout: 'Séance générée',
  include_warm_ups: 'Inclure l’échauffement',
  main_exercises: 'Exercices principaux',
  main_exercises_subtitle: 'Les gros mouvements qui structurent ta séance.',
  select_number_of_series_for_each_exercise: 'Choisis le nombre de séries par exercice',
  select_workout_type: 'Choisis un type de séance',
  warm_up_series: 'Séries d’échauffement',
  workout_types: {
    endurance: {
      description:
        'Tiens plus longtemps. En général 2-3 séries de 12-20 répétitions, charges légères.',
      title: 'Endurance 🏃‍♂️',
    },
    hypertrophy: {
      description: 'Prends du muscle. En général 3-4 séries de 8-12 répétitions, charges modérées.',
      title: 'Hypertrophie 💪',
    },
    power: {
      description: 'Soulève lourd et vite. En général 3-5 séries de 1-3 répétitions, repos longs.',
      title: 'Puissance ⚡',
    },
    strength: {
      description: 'Gagne en force. En général 4-6 séries de 4-6 répétitions, charges lourdes.',
      title: 'Force 🏋️‍♂️',
    },
  },
}
