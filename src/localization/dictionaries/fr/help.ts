/**
 * Gives the French texts for picking photos, for the help screen with its error report, and for
 * the app's information page. The three constants are independent lookups that share no state. The
 * limited_access text covers the case where the user has granted access to chosen photos and
 * videos only, which differs from the empty gallery.
 */
export const camera_roll = {
  empty_gallery: 'Aucune photo ni vidéo',
  limited_access: 'Trenvo ne voit que les photos et vidéos que tu as choisies.',
}

/**
 * describe_error, comments_error and stack_trace read as parts of one report: a request ending in
 * a colon, a bracketed spot for the user's own words, and a heading for the trace. Keep the colon
 * and brackets, which mark where to write.
 */
export const help = {
  about_description:
    'Trenvo est un journal d’entraînement pour celles et ceux qui veulent gagner en force et le voir en chiffres. Avec Trenvo, tu notes tes séances en quelques secondes, suis des programmes, surveilles ton poids et tes mensurations et partages tes progrès avec tes amis ou ton coach. Nous aussi, on s’entraîne : nous faisons Trenvo tel que nous voulons l’utiliser, et nous lisons chacun de tes messages.',
  account_issue: 'Problème de compte',
  application_error: 'Erreur de l’app',
  bug_report: 'Rapport de bug',
  comments_error: '(Tes commentaires ici)',
  contact: 'Contact',
  describe_error: 'Décris ce que tu faisais quand l’erreur est survenue :',
  drop_five_star: 'Laisser un avis cinq étoiles',
  error_on_screen: 'Erreur sur l’écran',
  header: 'Aide',
  other: 'Assistance / Autre',
  recalculate_records: 'Recalculer les records',
  share_app_with_friends: 'Partager l’app avec des amis',
  share_qr_code_of_app: 'Partager le QR code de l’app',
  show_your_support: 'Soutiens-nous',
  stack_trace: 'Trace de la pile',
  still_need_help: 'Encore besoin d’aide ?',
  support: 'Soutien',
  translation_issue: 'Problème de traduction',
  troubleshooting: 'Dépannage',
  tutorial: {
    play_workout_plan_creator_tutorial: 'Tutoriel de l’éditeur de programmes',
    play_workout_tracker_tutorial: 'Tutoriel du journal de séance',
    tutorials: 'Tutoriels',
  },
  version: 'Version',
}

/**
 * These are link labels only; the targets they open are not held here, so a reworded label leaves
 * navigation as it was.
 */
export const information = {
  about_trenvo: 'À propos de Trenvo',
  have_an_idea_share_it: 'Nouvelle idée',
  header: 'Informations',
  join_test_flight: 'Rejoindre Trenvo sur TestFlight',
  open_source_libraries: 'Bibliothèques open source',
  privacy_policy: 'Politique de confidentialité',
  terms_of_service: 'Conditions d’utilisation',
}
