/**
 * Provides the French wording from the first welcome slides through sign-in to the questions about
 * a new user's profile. The slides in carousel are an object with keys '1' to '4', not an array,
 * so the first one is carousel['1'] and index 0 finds nothing. Failures are told apart by cause:
 * Apple and Google each have a retry message, while an unknown e-mail address leads to an offer to
 * create an account. The sign-up notice stops after "nos", so whatever follows it must be a plural
 * noun.
 */
export const auth = {
  auth_apple_failed: 'La connexion avec Apple a échoué. Réessaie.',
  auth_complete_registration_subtitle: 'Choisis un mode de connexion pour terminer ton inscription',
  auth_error_title: 'Erreur de connexion',
  auth_google_failed: 'La connexion avec Google a échoué. Réessaie.',
  by_signing_up_you_agree_to_our: 'En t’inscrivant, tu acceptes nos',
  carousel: {
    '1': {
      description:
        'Construis ton programme semaine par semaine, avec séries, répétitions, tempo et repos. Trenvo te dit ce qui suit, tu n’as plus qu’à soulever.',
      title: 'Planifie chaque semaine',
    },
    '2': {
      description:
        'Trenvo transforme tes séances en graphiques clairs : volume, records et mensurations. Tu sais toujours ce qui marche et quand pousser plus fort.',
      title: 'Vois tes progrès grandir',
    },
    '3': {
      description:
        'Note tes séries en quelques secondes, tes résultats précédents sous les yeux. Trenvo suggère ta charge, chronomètre ton repos et fête chaque record.',
      title: 'Soulève en toute confiance',
    },
    '4': {
      description:
        'Trenvo réunit tes séances, routines et programmes, même hors ligne. Connecte-toi, lance une séance et note ta première série aujourd’hui.',
      title: 'Commence ton journal aujourd’hui',
    },
  },
  have_an_account: 'Tu as déjà un compte ?',
  hero_v3: 'Le journal de ceux qui s’entraînent sérieusement.',
  hi: 'Salut, {{username}} !',
  login: 'Se connecter',
  sign_up_with: 'Continuer avec {{provider}}',
  try_for_free: 'Essayer gratuitement',
  user_not_found: {
    create_account: 'Créer un compte',
    description: 'Aucun compte n’est associé à cette adresse e-mail. Veux-tu en créer un ?',
    title: 'Compte introuvable',
  },
}

/**
 * enter_your_full_name asks for a username, in line with nickname_min_characters_message, so it
 * does not suit a field for a real name. That second text takes the minimum as {{count}}: 3 gives
 * "au moins 3 caractères". The noun is fixed in the plural, which fits a minimum of two or more.
 */
export const onboarding = {
  apple_health_permission_message: 'Autorise l’accès à Apple Santé pour garder ton poids à jour.',
  enter_your_full_name: 'Choisis un nom d’utilisateur',
  nickname_min_characters_message:
    'Ton nom d’utilisateur doit compter au moins {{count}} caractères.',
  press_to_start: 'Appuie pour commencer',
  select_account_type: 'Choisis ton type de compte',
  select_operating_mode: 'Comment travailles-tu ?',
  select_your_gender: 'Choisis ton genre',
  set_date_of_birth: 'Saisis ta date de naissance',
  swipe_up_to_learn_more: 'Glisse vers le haut pour en savoir plus',
  welcome: 'Bienvenue',
  what_is_your_date_of_birth: 'Quelle est ta date de naissance ?',
  what_is_your_target_weight: 'Quel poids vises-tu ?',
  what_is_your_weight: 'Combien pèses-tu ?',
  what_services_you_provide: 'Quels services proposes-tu ?',
  what_workout_type_do_you_prefer: 'Quel entraînement préfères-tu ?',
  whats_your_advancement_level: 'Quel est ton niveau ?',
  whats_your_current_gym_goal: 'Quel est ton objectif à la salle ?',
  your_journey_begins_now: 'Ton aventure commence maintenant',
}
