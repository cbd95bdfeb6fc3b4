/**
 * Provides the French wording for confirmations, failures, short notices and username rules. Each
 * constant is a static object that callers read by key; deciding which message applies, and
 * filling markers such as {{name}} or {{store}}, happens in the calling code. Several messages
 * come as a title and a description meant to be shown together, so they should be reworded as a
 * pair. Apostrophes are the typographic ’, which lets the single-quoted strings hold them without
 * escaping. In workout_in_progress_description the count follows a colon, so "Séries terminées :
 * 1" needs no separate singular form.
 */
export const alerts = {
  delete_band_description: 'Veux-tu vraiment supprimer cet élastique ?',
  delete_block_description: 'Veux-tu vraiment supprimer ce bloc ?',
  delete_current_workout: 'Supprimer la séance en cours ?',
  delete_folder_description: 'Les routines de ce dossier passeront dans la section sans dossier',
  delete_folder_message: 'Veux-tu vraiment supprimer ce dossier ?',
  delete_post_description: 'Veux-tu vraiment supprimer cette publication ?',
  delete_post_title: 'Supprimer la publication',
  delete_routine_description: 'Veux-tu vraiment supprimer cette routine ?',
  delete_template_description: 'Veux-tu vraiment supprimer ce modèle ?',
  delete_training_description: 'Veux-tu vraiment supprimer la séance {{name}} ?',
  delete_week_description: 'Veux-tu vraiment supprimer cette semaine ?',
  delete_workout_description: 'Veux-tu vraiment supprimer la séance en cours ?',
  delete_workout_plan_description: 'Veux-tu vraiment supprimer ce programme ?',
  discard_routine_description: 'Veux-tu vraiment abandonner cette routine ?',
  do_you_like_this_app: 'Tu aimes cette app ?',
  do_you_want_load_new_sets: 'Veux-tu charger de nouvelles séries ?',
  folder_already_exists: 'Un dossier porte déjà ce nom',
  load_latest_goals_description: 'Les objectifs actuels seront remplacés',
  load_latest_goals_title: 'Charger les derniers objectifs ?',
  log_out_offline_description: 'Il te faut une connexion Internet pour te connecter.',
  log_out_unsent_description:
    'Le reste est conservé sur cet appareil jusqu’à ce que tu t’y reconnectes.',
  log_out_unsent_title: 'Tout n’a pas encore été envoyé',
  not_implemented_title: 'Cette fonction arrive bientôt',
  remove_follower_description: 'Veux-tu vraiment retirer {{name}} de tes abonnés ?',
  remove_follower_title: 'Retirer l’abonné',
  were_sets_done_with_new_exercise: 'Les séries terminées ont-elles été faites avec {{exercise}} ?',
  workout_in_progress_description:
    'Tu as commencé une autre séance le {{day}} : {{workout}}\nSéries terminées : {{count}}\n\nVeux-tu l’abandonner et en commencer une nouvelle ?',
}

/**
 * The doubled backslash in the shrugging figure is needed: in a string literal \\ yields one
 * visible backslash, whereas \_ would yield just the underscore and the figure would lose an arm.
 * Each \n\n leaves a blank line between paragraphs, so the view has to preserve line breaks.
 */
export const error_boundary = {
  content:
    'Oups, un problème est survenu !\nPas d’inquiétude, tu n’y es pour rien.\n\nNotre code s’est perdu quelque part entre le rack à squat et les haltères ¯\\_(ツ)_/¯ Écris-nous pour nous dire ce que tu faisais à ce moment-là.\n\nPromis, on répare ça au plus vite.\n\nÀ la prochaine série,\nl’équipe Trenvo ;)',
  leave_review_on_store: 'Laisser un avis sur {{store}}',
  reload_app: 'Relancer l’app',
  text_me: 'Nous écrire',
}

/**
 * The cannot_save pair warns of real data loss: changes not yet synchronised disappear when the
 * app closes, so the wording must keep both the consequence and the remedy. The 14-day wait
 * between username changes is fixed in the text and has to follow the rule that applies it.
 */
export const errors = {
  cannot_save_title: 'Rien n’est enregistré sur cet appareil',
  cannot_save_message:
    'Son stockage est plein ou bloqué. Ce qui n’a pas été synchronisé sera perdu à la fermeture de l’app. Libère de l’espace ou autorise ce site à stocker des données, puis rouvre l’app.',
  could_not_connect_with_server: 'Connexion au serveur impossible.\nRéessaie plus tard.',
  display_name_can_not_be_empty: 'Le nom affiché ne peut pas être vide',
  enable_photo_permissions_in_settings: 'Autorise l’accès aux photos dans les réglages',
  gone: 'Cet élément a déjà été supprimé',
  invalid_extension: 'Extension non valide',
  logged_out: 'Ta connexion a expiré',
  logged_out_description: 'Reconnecte-toi pour continuer.',
  network_error: 'Erreur réseau',
  permission_denied: 'Autorisation refusée',
  registration_closed: 'Ce serveur n’accepte pas de nouveaux comptes.',
  too_large: 'Le fichier est trop volumineux',
  user_name_can_not_be_empty: 'Le nom d’utilisateur ne peut pas être vide',
  username_change_cooldown: 'Tu peux changer de nom d’utilisateur tous les 14 jours.',
  username_taken: 'Ce nom d’utilisateur est déjà pris.',
}

/**
 * The text asks for the latest version without naming a number, so it stays valid from one release
 * to the next.
 */
export const not_supported_version = {
  description:
    'Cette version de Trenvo n’est plus prise en charge. Installe la dernière version pour continuer. Merci !',
  title: 'Mise à jour requise',
}

/**
 * Descriptions exist only for the server and general failure entries; the invitation and access
 * notices are complete in one line. A caller that shows a description must therefore allow for
 * entries without one.
 */
export const toast = {
  invitation_has_been_canceled: 'Invitation retirée',
  invitation_has_been_sent: 'Invitation envoyée',
  no_access_to_this_resource: 'Tu n’as pas accès à ce contenu',
  server_is_down: 'Serveur indisponible',
  server_is_down_description: 'On s’en occupe. Réessaie plus tard.',
  something_went_wrong: 'Un problème est survenu',
  something_went_wrong_description: 'Réessaie plus tard.',
  unexpected_error: 'Erreur inattendue',
  unexpected_error_description: 'Réessaie plus tard.',
}

/**
 * These are messages, not the checks themselves, so a changed username rule must be reflected
 * here. The rules overlap: "1234" reaches the minimum of 4 characters but consists only of digits,
 * and "ab..c" uses permitted characters but repeats the dot. The username_taken sentence also
 * appears in errors, so change both to keep them alike.
 */
export const validation = {
  error: {
    allowed_characters:
      'Le nom d’utilisateur ne peut contenir que des lettres (a-z, A-Z), des chiffres, des tirets bas et des points',
    ends_with_dot: 'Le nom d’utilisateur ne peut pas finir par un point',
    error_while_saving_workout_plan: 'Le programme n’a pas pu être enregistré.',
    min_length: 'Le nom d’utilisateur doit compter au moins 4 caractères',
    multiple_dots_in_a_row: 'Le nom d’utilisateur ne peut pas contenir plusieurs points de suite',
    only_numbers: 'Le nom d’utilisateur ne peut pas contenir que des chiffres',
    please_contact_support: 'Réessaie ou contacte notre assistance à {{email}}.',
    starts_with_dot: 'Le nom d’utilisateur ne peut pas commencer par un point',
    username_taken: 'Ce nom d’utilisateur est déjà pris.',
  },
}
