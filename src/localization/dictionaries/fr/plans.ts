/**
 * Covers in French the life of a training plan: building it, testing maxes before it starts,
 * running it as a session and managing the list of plans. The builder texts follow a nesting of
 * plan, block, week and workout, and the errors mirror it: a plan with no block, a block with no
 * week, a week with no workout. Counted phrases choose their form by the number of sets, so 12
 * minutes in 3 sets reads "12 min en 3 séries". The {{reps}} token has no unit beside it, unlike
 * the minutes, so its value must read well alone.
 */
export const workout_blocks = {
  add_block: 'Ajouter un bloc',
  add_empty_block: 'Ajouter un bloc vide',
  add_empty_week: 'Ajouter une semaine vide',
  add_unit: 'Ajouter une séance',
  add_week: 'Ajouter une semaine',
  add_workout: 'Ajouter une séance',
  block: 'Bloc',
  blocks: 'Blocs',
  copy_another_plan: 'Copier un autre programme',
  copy_from_current_plan: 'Copier depuis ce programme',
  create_mesocycle: 'Créer un mésocycle',
  create_microcycle: 'Créer un microcycle',
  description: 'Description',
  edit_block_name: 'Renommer le bloc',
  errors: {
    min_values_higher_than_max_values:
      'Pour certains exercices, le minimum de répétitions ou de durée dépasse le maximum. Vérifie tes séances et corrige les valeurs.',
    missing_blocks: {
      subtitle: 'Tu n’as ajouté aucun bloc au programme',
      title: 'Blocs manquants',
    },
    missing_plan_name: 'Il manque le nom du programme',
    missing_weeks_in_block: {
      add_weeks: 'Ajouter des semaines',
      remove_empty_block: 'Retirer le bloc vide',
      subtitle: 'Tu n’as ajouté aucune semaine au bloc « {{blockName}} ».',
      title: 'Semaines manquantes',
    },
    missing_workouts_in_week: {
      remove_empty_week: 'Retirer la semaine vide',
      subtitle: 'Tu n’as ajouté aucune séance à la semaine « {{weekName}} ».',
      title: 'Séances manquantes',
    },
  },
  microcycle_generator: 'Générateur de microcycle',
  move_weeks: 'Déplacer des semaines',
  move_weeks_from_block: 'Déplacer les semaines du bloc {{blockSequence}}',
  move_workouts: 'Déplacer des séances',
  move_workouts_from_week: 'Déplacer les séances de la semaine {{weekSequence}}',
  number_minutes_in_number_series: {
    one: '{{minutesCount}} min en {{count}} série',
    other: '{{minutesCount}} min en {{count}} séries',
  },
  number_reps_in_number_series: {
    one: '{{reps}} en {{count}} série',
    other: '{{reps}} en {{count}} séries',
  },
  plan_name: 'Nom du programme',
  preferred_gender: 'Genre visé',
  remove_week: 'Retirer la semaine',
  reorder_workouts: 'Réordonner les séances',
  reset_plan_title: 'Veux-tu vraiment vider le programme ?',
  select_block: 'Choisir un bloc',
  select_load_indicator: 'Choisis l’indicateur de charge',
  select_load_indicator_description:
    'Choisis comment le programme exprime l’intensité d’une série.',
  select_week: 'Choisir une semaine',
  weeks: 'Semaines',
  workout_units: 'Séances',
}

/**
 * The test text promises six ramp-up sets and three main sets, and the two lists match that: 40,
 * 50, 60, 70, 80 and 85 %, then 92, 97 and 100 % or more. Percentages refer to the max the user
 * aims for, not the current one, so a target of 100 kg gives 10 repetitions at 40 kg first and
 * single lifts at 92, 97 and 100 kg last. Adding or dropping a line means correcting the counts in
 * the opening sentence. The \n escapes make the line breaks, and a doubled one leaves a blank line
 * between sections.
 */
export const workout_plan_pre_workout = {
  select_exercises_for_pre_workout: 'Choisis les exercices de la séance test',
  start_pre_training: 'Lancer la séance test',
  test_workout_description:
    'Échauffe-toi avec six séries de montée, puis fais trois séries principales. Les pourcentages se rapportent au maxi que tu vises.\n\nSéries de montée :\n• 10 rép. à 40 %\n• 8 rép. à 50 %\n• 5 rép. à 60 %\n• 3 rép. à 70 %\n• 2 rép. à 80 %\n• 1 rép. à 85 %\n\nSéries principales :\n• 1 rép. à 92 %\n• 1 rép. à 97 %\n• 1 rép. à 100 % ou plus',
  test_your_maxes: 'Teste tes maxis',
  your_maxes: 'Tes maxis',
}

/**
 * The keys under status are capitalised identifiers, not display text: a lookup with "active"
 * instead of "Active" finds nothing. Abandoning and removing have separate questions because they
 * are different acts; an abandoned session still has a status to show. The two another_session
 * texts tell the user that a session cannot start while another is under way. The status words are
 * feminine to agree with "session", so they would read wrongly beside a masculine noun such as
 * "programme".
 */
export const workout_plan_session = {
  abandon_plan_session_title: 'Veux-tu vraiment abandonner cette session du programme ?',
  abandon_session: 'Abandonner la session',
  another_session_is_active: 'Une autre session de programme est déjà en cours.',
  another_session_is_active_description:
    'Tu ne peux pas lancer de session tant qu’une autre est en cours.',
  remove_plan_session: 'Supprimer la session',
  remove_plan_session_title: 'Veux-tu vraiment supprimer cette session du programme ?',
  resume_session: 'Reprendre la session',
  sessions: 'Sessions',
  status: {
    Abandoned: 'Abandonnée',
    Active: 'En cours',
    Completed: 'Terminée',
    Paused: 'En pause',
  },
}

/**
 * indicator_hint has a text for ONE_RM alone, while indicator labels ONE_RM, RIR and RPE, so code
 * that looks up a hint must allow for undefined. For a repetition range, the user is told that the
 * load follows the lower end: 8-12 is worked out for 8, which gives the heavier load.
 * saved_without_photo reports a partial success, where the plan is kept and only the picture
 * failed, so it should not be shown as a failed save. changed_elsewhere warns that saving again
 * replaces the other changes. The load indicator prompts repeat wording from workout_blocks; edit
 * both together.
 */
export const workout_plans = {
  copy_from_routine: 'Copier une routine',
  copy_from_routine_description: 'Crée une séance à partir d’une de tes routines.',
  copy_from_workout_log: 'Copier depuis le journal',
  copy_from_workout_log_description: 'Crée une séance à partir d’une séance déjà faite.',
  create_empty_unit: 'Créer une séance vide',
  create_new_plan: 'Créer un programme',
  current_block: 'Bloc en cours',
  current_week: 'Semaine en cours',
  discard_changes_title: 'Veux-tu vraiment abandonner les modifications du programme ?',
  edit_plan: 'Éditer le programme',
  how_to: {
    section_title: 'Mode d’emploi',
  },
  last_workout_different_alert: {
    continue_with_last_workout: 'Reprendre la dernière séance',
    continue_with_plan: 'Suivre le programme',
    description:
      'Tu as modifié les exercices de cette séance. Veux-tu suivre le programme ou reprendre les exercices de la dernière fois ?',
    title: 'Séance modifiée',
  },
  load_indicator: {
    indicator: {
      ONE_RM: '1RM',
      RIR: 'RIR',
      RPE: 'RPE',
    },
    indicator_hint: {
      ONE_RM: 'La charge est un pourcentage du maximum que tu peux soulever sur une répétition.',
    },
    loss_description:
      'Les intensités de ce programme ne peuvent pas être converties en {{indicator}} sans perte.',
    subtitle: 'Choisis comment le programme exprime l’intensité d’une série.',
    title: 'Indicateur de charge',
  },
  my_plans: 'Mes programmes',
  new_plan: 'Nouveau programme',
  new_workout_unit: 'Nouvelle séance',
  no_folder: 'Sans dossier',
  no_plans_description:
    'Tu n’as aucun programme. Crée ton premier programme ou un dossier pour les ranger.',
  no_plans_title: 'Aucun programme',
  not_found: 'Programme introuvable',
  plan_programming: 'Programmation',
  plan_started: 'Programme commencé',
  program_periodization: 'Périodisation',
  requires_intensity_info: {
    content: [
      {
        description:
          'Le programme calcule la charge de tes séries d’après le RIR, le RPE ou un pourcentage de ton résultat de référence.',
        title: 'Calcul de la charge',
      },
      {
        description:
          'Si une série a une plage de répétitions, par exemple 8-12, la charge est calculée pour la valeur basse, ici 8 répétitions.',
        title: 'Plage de répétitions',
      },
    ],
    footnote:
      'Ton résultat de référence est relevé avant le début du programme. Si tu passes le test de 1RM, les charges ne seront pas calculées.',
    title: 'Le programme calcule les charges d’après tes résultats actuels',
  },
  changed_elsewhere:
    'Ce programme a été modifié ailleurs entre-temps. Enregistre à nouveau pour remplacer ces modifications par les tiennes.',
  saved_without_photo: 'Le programme est enregistré, mais sa photo n’a pas pu être envoyée.',
  select_load_indicator: 'Choisis l’indicateur de charge',
  select_load_indicator_hint:
    'L’indicateur de charge montre la difficulté visée pour chaque série.',
  select_workout_plan: 'Choisir un programme',
  start_plan_at_this_workout: 'Commencer à cette séance',
  start_planning: 'Créer mon programme',
  start_planning_description:
    'Crée tes propres programmes. Recopie celui de ton coach ou pars de zéro, suis tes progrès et adapte tes séances à tes objectifs.',
  untitled: 'Sans titre',
  workout_plan: 'Programme',
  workout_plans: 'Programmes',
}
