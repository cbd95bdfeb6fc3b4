/**
 * Gives the French text for browsing, filtering, creating and adding exercises. The constants are
 * static objects with no shared state, and callers pick a key and fill in the markers. Counted
 * phrases are split into forms named after plural categories, and the lookup must choose one from
 * the number: 1 gives "1 sélectionné" and 3 gives "3 sélectionnés". French plural rules have no
 * few category, so that form repeats other and either choice reads the same. In exercise_plural
 * the forms contain no number, so a caller wanting one must add it. The reps_plural forms take
 * {{range}}, so "8-12" becomes "8-12 rép.".
 */
export const exercise = {
  add_exercise: 'Ajouter un exercice',
  add_exercises_from_logs: 'Ajouter depuis le journal',
  add_new_exercise: 'Créer un exercice',
  alternative_exercises: 'Exercices alternatifs',
  change_exercise: 'Changer d’exercice',
  current_record: 'Record actuel',
  delete_exercise: 'Supprimer l’exercice',
  double_counted_volume: 'Volume compté double',
  edit_exercise: 'Modifier l’exercice',
  exercise_is_missing: 'Exercice manquant',
  exercise_list: 'Liste des exercices',
  exercise_name: 'Nom de l’exercice',
  exercise_name_in_english: 'Nom de l’exercice en anglais',
  exercise_plural: {
    few: 'Exercices',
    one: 'Exercice',
    other: 'Exercices',
    zero: 'Exercice',
  },
  exercises: 'Exercices',
  exercises_visibility: 'Visibilité des exercices',
  filter: {
    active_filter: 'Filtres actifs',
    count_selected: {
      few: '{{count}} sélectionnés',
      one: '{{count}} sélectionné',
      other: '{{count}} sélectionnés',
    },
    no_active_filter: 'Aucun filtre actif',
    select: 'Choisir',
  },
  hide_other_users_exercises: 'Masquer les exercices des autres',
  historical_data: 'Données passées',
  history: 'Historique',
  library: 'Bibliothèque',
  muscle_group: 'Groupe musculaire',
  my_exercise_list: 'Mes exercices',
  new_exercise: 'Nouvel exercice',
  next_rest_time: 'Repos',
  no_exercises: 'Aucun exercice',
  not_found: 'Exercice introuvable',
  notes: {
    clear_notes_button: 'Effacer les notes',
    clear_notes_description: 'Veux-tu vraiment effacer les notes ?',
  },
  performed_exercises: 'Exercices réalisés',
  primary_muscle: 'Muscle principal',
  public_exercise: 'Exercice public',
  record: 'Record',
  repetitions: 'Répétitions',
  reps: 'rép.',
  reps_performed: 'Rép. réalisées',
  reps_plural: { one: '{{range}} rép.', other: '{{range}} rép.' },
  search_exercises: 'Chercher un exercice',
  show_exercise: 'Voir l’exercice',
  show_exercise_statistics: 'Voir les stats de l’exercice',
  this_exercise_is_created_by: 'Exercice vérifié par {{name}}.',
  verified_exercise: 'Exercice vérifié',
  vol: 'Volume',
  volume: 'Volume',
  weight: 'Charge',
  weight_lifted: 'Charge soulevée',
  weight_type: 'Type de charge',
}

/**
 * "Fois" does not change in the plural, which is why the three used_times forms are identical.
 * They stay separate so that a lookup by plural category finds a string whichever form it asks
 * for.
 */
export const exercise_details = {
  secondary_muscles: 'Muscles secondaires',
  trenvo_library: 'Un exercice de la bibliothèque Trenvo™',
  used_times: {
    few: 'Utilisé {{count}} fois',
    one: 'Utilisé {{count}} fois',
    other: 'Utilisé {{count}} fois',
  },
}

/**
 * The labels serve two tabs, one for filtering and one for sorting; alphabetical order and
 * popularity are orderings, while remove_filters concerns only the filters.
 */
export const exercise_filters = {
  alphabetically: 'De A à Z',
  by_body_part: 'Par partie du corps',
  by_popularity: 'Par popularité',
  by_weight_type: 'Par type de charge',
  filter_tab: 'Filtrer',
  header: 'Filtres',
  remove_filters: 'Retirer les filtres',
  sorter_tab: 'Trier',
  subgroup: 'Sous-groupe',
}

/**
 * Keys such as 'weight-reps' contain a hyphen, so they are quoted here and need bracket access
 * when read. The bodyweight footer explains a multiplier: with the push-up coefficient of 0.7, a
 * person weighing 80 kg is credited with 56 kg. Double volume means a one-arm set worth 200 counts
 * as 400. The locked footer names exactly three frozen fields, the name, weight type and unit of
 * measure, so it must change if that set does.
 */
export const exercise_form = {
  bodyweight_involved: 'Utilise le poids du corps',
  bodyweight_involved_footer:
    'Le poids du corps est multiplié par un coefficient. Aux pompes, tu soulèves environ 70 % de ton poids : le coefficient est donc de 0,7',
  copy_from_another_exercise: 'Copier un autre exercice',
  description: 'Description',
  double_volume: 'Volume double',
  double_volume_footer: 'Le volume compte double pour les exercices à un bras ou une jambe.',
  locked_footer:
    'D’autres s’entraînent déjà avec cet exercice. Son nom, son type de charge et son unité de mesure ne peuvent plus être modifiés.',
  measure_unit: {
    'band-reps': {
      description: '',
      short_description: 'Élastique, répétitions',
    },
    reps: {
      description: 'Exercices isométriques, étirements dynamiques, relevés de buste',
      short_description: 'Répétitions',
    },
    time: {
      description: 'Exercices chronométrés : étirements statiques, échauffement…',
      short_description: 'Temps',
    },
    'weight-reps': {
      description: 'Exercices classiques : développé couché, rowing haltère…',
      short_description: 'Charge, répétitions',
    },
    'weight-time': {
      description: 'Exercices isométriques et maintiens : Tabata, gainage…',
      short_description: 'Charge, temps',
    },
  },
  muscle_groups: 'Groupes musculaires',
  public_exercise_footer:
    'Trenvo peut corriger un exercice public, ou le supprimer s’il existe déjà.',
  public_exercise_require_additional_translation:
    'Un exercice public demande une traduction de plus',
  unit_of_measure: 'Unité de mesure',
  validation: {
    body_part: 'Choisis au moins un groupe musculaire',
    measure_unit: 'Choisis une unité de mesure',
    name: 'Il manque le nom de l’exercice',
    save_unexpected_error: 'Erreur inattendue : l’exercice n’a pas été enregistré',
    secondary_language: 'Il manque la traduction',
    weight_type: 'Choisis un type de charge',
  },
}

/**
 * The button text depends on how many exercises are selected: 0 gives "Ajouter un exercice", 1
 * gives "Ajouter l’exercice" with no number, and 3 gives "Ajouter 3 exercices". French plural
 * rules place 0 under one, so the zero text appears only if the lookup tests for zero first.
 */
export const exercise_list = {
  add_exercises: {
    few: 'Ajouter {{count}} exercices',
    one: 'Ajouter l’exercice',
    other: 'Ajouter {{count}} exercices',
    zero: 'Ajouter un exercice',
  },
}
