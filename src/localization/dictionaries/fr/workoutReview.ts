/**
 * Provides the French texts for the life of a workout: starting one, finishing it, sharing it and
 * looking at its details. The exports are independent constants, one for each of these stages, and
 * share no state. Starting offers an empty workout, a generated one or a repeat. Finishing has the
 * most wording, because incomplete sets and a changed routine both call for a decision by the
 * user.
 */
export const new_workout_sheet = {
  generate_schema: 'Générer une séance',
  generate_schema_desc:
    'Choisis ton objectif et tes exercices pour créer vite une séance de base, puis adapte-la à tes besoins',
  new_workout: 'Nouvelle séance',
  new_workout_footer: 'Compose ta séance exercice par exercice.',
  repeat_workout: 'Refaire une séance',
  repeat_workout_desc: 'Refaire une séance du journal',
  repeat_workout_from_routine: 'Refaire une séance d’une routine',
}

/**
 * These are complete captions apart from workout_created_with, which ends in « avec » and has no
 * placeholder, so a name has to be set after it by whoever displays it. The clipboard message
 * tells the user to paste the text under a post or into a message, which makes sense only once the
 * copy has been made. The text no_images_to_share covers the empty case.
 */
export const share_workout = {
  copy_to_clipboard: 'Copier le texte',
  full_screen: 'Plein écran',
  no_images_to_share: 'Aucune image à partager',
  other_share_options: 'Autres options de partage',
  preview: 'Aperçu',
  select_content: 'Choisir le contenu',
  share_snapchat: 'Partager sur Snapchat',
  workout_copied_to_clipboard_message:
    'La séance est copiée dans le presse-papiers. Colle-la sous ta publication ou ton message.',
  workout_created_with: 'Séance créée avec',
}

/**
 * Incomplete sets lead to two ways out: complete returns to the sets, and discard_invalid_sets
 * drops the unfinished ones so that the workout can end. A workout with no usable data has its own
 * pair, all_workout_incorrect and its description, and there the user is asked to fill in the
 * sets.
 */
export const submit_workout = {
  all_workout_incorrect: 'Aucune donnée',
  all_workout_incorrect_description: 'Complète les séries manquantes',
  clone_featured_routine_message:
    'Pour mieux suivre tes progrès, duplique cette routine et fais-en la tienne. Tu pourras la personnaliser et voir ton évolution.',
  clone_this_routine: 'Dupliquer la routine',
  complete: 'Revenir aux séries',
  complete_missing_sets: 'Compléter les séries manquantes',
  create_new_routine: 'Créer une nouvelle routine',
  create_new_routine_for_workout_description:
    'Tu peux créer une routine à partir de cette séance pour mieux suivre tes performances.',
  discard_invalid_sets: 'Supprimer les séries incomplètes',
  enter_name_for_routine: 'Donne un nom à la routine',
  have_note_completed_all_series: 'Tu n’as pas terminé toutes les séries.',
  have_note_completed_all_series_description:
    'Veux-tu compléter ce qui manque, ou terminer la séance en retirant les séries incomplètes ?',
  missing_sets_description:
    'Certaines séries sont vides. Veux-tu les supprimer et terminer la séance ?',
  name_cannot_be_empty: 'Le nom ne peut pas être vide',
  new_routine_will_be_created: 'Une nouvelle routine sera créée',
  number_of_exercises: 'Nombre d’exercices',
  routine_diff: {
    added: 'Tu as ajouté',
    exercise: {
      few: '{{count}} exercices',
      one: '{{count}} exercice',
      other: '{{count}} exercices',
    },
    removed: 'Tu as retiré',
    reordered_exercises: 'L’ordre des exercices a changé',
    set: {
      few: '{{count}} séries',
      one: '{{count}} série',
      other: '{{count}} séries',
    },
  },
  routine_has_been_modified: 'La routine a été modifiée',
  routine_modified_description_1:
    'Ajouter ou retirer des exercices de cette routine fausserait les graphiques de volume.',
  routine_modified_description_2:
    'Crée une nouvelle routine pour suivre tes prochaines performances.',
  select_photo: 'Choisir une photo',
  share_workout_on_trenvo: 'Partager la séance sur Trenvo',
  update_results: 'Mettre à jour les résultats',
  update_results_description:
    'Reporte dans la routine les repos, répétitions, charges et séries ajoutées ou retirées de cette séance',
  workout_cant_be_longer: 'Une séance ne peut pas dépasser {{hours}} heures.',
  workout_name_is_required: 'Le nom de la séance est obligatoire',
}

/**
 * Plain labels with nothing to insert. The text not_found is for the case where the requested
 * workout does not exist, so it replaces the details instead of standing beside them.
 */
export const workout_details = {
  achievements: 'Performances',
  header: 'Détails',
  not_found: 'Séance introuvable',
  show_summary: 'Voir le résumé',
}
