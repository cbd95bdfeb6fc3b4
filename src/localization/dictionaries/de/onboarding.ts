export const auth = {
  auth_apple_failed: 'Die Anmeldung mit Apple hat nicht geklappt. Bitte versuch es noch einmal.',
  auth_complete_registration_subtitle: 'Melde dich an, um die Registrierung abzuschließen',
  auth_error_title: 'Anmeldung fehlgeschlagen',
  auth_google_failed: 'Die Anmeldung mit Google hat nicht geklappt. Bitte versuch es noch einmal.',
  by_signing_up_you_agree_to_our: 'Mit der Anmeldung akzeptierst du unsere',
  carousel: {
    '1': {
      description:
        'Bau deinen Plan Woche für Woche, mit Sätzen, Wiederholungen, Tempo und Pausen für jede Übung. Trenvo sagt dir, was als Nächstes kommt, und du konzentrierst dich aufs Training.',
      title: 'Plane Woche für Woche',
    },
    '2': {
      description:
        'Trenvo macht aus jedem Workout klare Diagramme für Volumen, Rekorde und Körpermaße. So weißt du immer, was wirkt und wann du eine Schippe drauflegen kannst.',
      title: 'Sieh, wie du stärker wirst',
    },
    '3': {
      description:
        'Trag deine Sätze in Sekunden ein und behalte deine letzten Ergebnisse im Blick. Trenvo schlägt dir das nächste Gewicht vor, misst deine Pause und feiert jeden Rekord mit dir.',
      title: 'Trainiere, ohne zu raten',
    },
    '4': {
      description:
        'Trenvo hält deine Workouts, Routinen und Pläne an einem Ort zusammen, auch ohne Internet. Melde dich an, starte ein Workout und trag heute deinen ersten Satz ein.',
      title: 'Leg noch heute los',
    },
  },
  have_an_account: 'Schon ein Konto?',
  hero_v3: 'Das Trainings\u00ADtagebuch für alle, die es ernst meinen.',
  hi: 'Hallo, {{username}}!',
  login: 'Anmelden',
  sign_up_with: 'Mit {{provider}} anmelden',
  try_for_free: 'Kostenlos testen',
  user_not_found: {
    create_account: 'Konto erstellen',
    description:
      'Zu dieser E-Mail-Adresse haben wir kein Konto gefunden. Möchtest du ein neues erstellen?',
    title: 'Konto nicht gefunden',
  },
}

/**
 * The text under enter_your_full_name asks for a user name, the same value whose minimum length
 * nickname_min_characters_message reports. That message needs no plural forms, because Zeichen is
 * the same in singular and plural: a count of 3 gives mindestens 3 Zeichen. The curly apostrophe
 * in press_to_start does not end the single-quoted string.
 */
export const onboarding = {
  apple_health_permission_message:
    'Erlaube den Zugriff auf Apple Health, damit dein Körpergewicht aktuell bleibt.',
  enter_your_full_name: 'Wähle einen Benutzernamen',
  nickname_min_characters_message: 'Dein Benutzername braucht mindestens {{count}} Zeichen.',
  press_to_start: 'Los geht’s',
  select_account_type: 'Wähle deinen Kontotyp',
  select_operating_mode: 'Wie arbeitest du?',
  select_your_gender: 'Wähle dein Geschlecht',
  set_date_of_birth: 'Gib dein Geburtsdatum ein',
  swipe_up_to_learn_more: 'Wisch nach oben, um mehr zu erfahren',
  welcome: 'Willkommen',
  what_is_your_date_of_birth: 'Wann bist du geboren?',
  what_is_your_target_weight: 'Was ist dein Wunschgewicht?',
  what_is_your_weight: 'Wie viel wiegst du?',
  what_services_you_provide: 'Welche Leistungen bietest du an?',
  what_workout_type_do_you_prefer: 'Wie trainierst du am liebsten?',
  whats_your_advancement_level: 'Wie fortgeschritten bist du?',
  whats_your_current_gym_goal: 'Was ist gerade dein Ziel im Gym?',
  your_journey_begins_now: 'Deine Reise beginnt jetzt',
}
