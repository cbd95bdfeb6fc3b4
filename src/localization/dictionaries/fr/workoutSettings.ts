/**
 * Gives the French wording for the help bubbles and the settings of the workout screen. The
 * tooltip texts explain terms such as RIR, RPE and tempo, and the settings texts name the switches
 * that show or use those same values. Neither object enforces anything: limits and conditions
 * appear here as sentences for the user. A change in the behaviour they describe therefore has to
 * be carried over into these strings by hand.
 */
export const tooltip = {
  pupil_body_volume: {
    description: 'Touche un groupe musculaire pour voir les exercices réalisés.',
    title: 'Vois les progrès de l’élève',
  },
  workout: {
    current_results_description:
      'Note les détails de ta séance : répétitions, charge et durée de chaque exercice.',
    current_results_title: 'Résultat actuel',
    exercise_units: 'Unité de l’exercice',
    previous_results_description:
      'Les résultats précédents sont la charge, les répétitions ou la durée de l’exercice lors d’une séance passée.',
    previous_results_title: 'Résultat précédent',
    rest_time: 'Le temps de repos est le temps pris pour récupérer entre deux séries.',
    rir: 'Le RIR (répétitions en réserve) indique combien de répétitions tu pourrais encore faire avant l’échec.',
    rpe: 'Le RPE (effort perçu) évalue la difficulté ressentie d’un exercice. Il va de 0, aucun effort, à 10, effort maximal.',
    tempo_description:
      'Le tempo est le rythme d’exécution. Ses quatre chiffres donnent la durée de chaque phase : excentrique, étirement maximal, concentrique et isométrique.',
    tempo_title: 'Tempo',
  },
}

/**
 * Several settings depend on one another. Automatic approval counts a set as done once repetitions
 * and weight are entered, and that in turn starts the rest timer, whose duration comes from the
 * previous workout. The limit of 4 in configure_panel is the one that visible_cells_limit reports
 * as reached, so with four columns on, one must be switched off before a fifth can be added.
 */
export const workout_settings = {
  auto_timer: {
    footer:
      'Après chaque série saisie, le minuteur démarre avec la durée réglée lors de ta séance précédente.',
    title: 'Minuteur automatique',
  },
  autofill_sets: {
    footer:
      'Quand tu ajoutes un exercice ou refais une séance, les séries, charges, répétitions, RIR/RPE et repos de la dernière fois sont préremplis.',
    title: 'Préremplir les résultats',
  },
  automatic_approve_sets: {
    footer:
      'La série est validée dès que tu as saisi les répétitions et la charge, ce qui lance le minuteur de repos.',
    title: 'Validation auto des séries',
  },
  automatic_navigation: 'Navigation automatique',
  automatic_navigation_footer:
    'Dans un champ vide, la touche d’effacement te ramène au champ précédent ou au dernier champ de l’exercice du dessus.',
  automation: 'Automatisation',
  compare_metrics_hint:
    'Dans une séance issue d’un programme ou d’une routine, les objectifs peuvent différer des résultats précédents. Les écarts de volume, de charge ou de répétitions peuvent se comparer à ces objectifs ou à ta dernière séance.',
  compare_metrics_with_goal: 'Comparer à l’objectif',
  compare_metrics_with_previous_result: 'Comparer au résultat précédent',
  configure_panel: {
    description: 'Choisis jusqu’à 4 options à afficher pendant la séance.',
    title: 'Configuration du panneau',
  },
  increment_weight_button: 'Paliers de charge',
  increment_weight_button_footer:
    'Chaque curseur règle le palier des boutons plus et moins du clavier pour ce matériel. Par exemple, 2 kg pour les haltères et 2,5 kg pour les barres.',
  intensity_as_separated_input: {
    label: 'Passe automatiquement au champ RPE/RIR et retire l’échelle du clavier',
    title: 'Intensité dans un champ à part',
  },
  intensity_indicator: {
    as_emoji_title: '{{indicator}} en émojis',
    footer: 'Suis l’intensité en RPE ou en RIR, selon ta méthode et tes objectifs.',
    title: 'Échelle d’intensité',
  },
  keep_screen_on: {
    label: 'L’écran ne se met pas en veille tant que la séance est ouverte.',
    title: 'Garder l’écran allumé',
  },
  load_latest_goals: 'Charger les derniers objectifs',
  required_plan_params: {
    intensity: {
      confirm_button: 'Activer l’échelle d’intensité',
      description:
        'Ce programme fixe l’intensité de certains exercices. Pour en profiter pleinement, active « Échelle d’intensité » (RPE/RIR) dans les réglages de séance.',
      title: 'Intensité dans le programme',
    },
    tempo: {
      confirm_button: 'Activer le tempo',
      description:
        'Ce programme fixe le tempo de certains exercices. Pour en profiter pleinement, active « Tempo » dans les réglages de séance.',
      title: 'Tempo dans le programme',
    },
  },
  set_settings: 'Réglages des séries',
  show_metrics: 'Afficher les métriques',
  show_previous_results: 'Afficher les résultats précédents',
  show_previous_results_footer:
    'Les résultats précédents viennent :\n• D’une séance ou d’une routine refaite.\n• De la dernière séance du programme.\n• D’un objectif chargé manuellement.\n• De la dernière fois que tu as fait un exercice ajouté.',
  show_rest_time: 'Afficher le repos',
  show_scale_name: 'Afficher l’échelle {{scale_name}}',
  show_tempo: 'Afficher le tempo',
  timer_sound_ticker: {
    label: 'Un bip marque chacune des 3 dernières secondes du minuteur.',
    title: 'Son du minuteur',
  },
  visible_cells_limit: {
    description:
      'Tu affiches déjà le nombre maximal de colonnes. Désactives-en une pour en ajouter une autre, afin que tout reste lisible.',
    title: 'Limite de colonnes',
  },
  weight_suggestions: {
    footer:
      'Conditions :\n• Résultat précédent de 12 répétitions au plus\n• Résultat précédent avec RIR/RPE\n• Résultat actuel de 12 répétitions au plus',
    label: 'Calcule la charge suggérée d’après tes saisies, avec l’algorithme RIR/RPE.',
    title: 'Suggestions de charge',
  },
  workout_form: 'Saisie de la séance',
}
