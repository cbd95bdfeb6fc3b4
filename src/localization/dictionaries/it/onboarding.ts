/**
 * Covers the Italian wording a new user meets, from the introductory carousel and sign-in to the
 * profile questions. The carousel is an object with the keys '1' to '4', not an array, so it has
 * no length and code must go through its keys, which JavaScript lists in ascending order. The
 * by_signing_up text is an unfinished sentence ending in a masculine plural article, so what
 * follows must agree: 'Termini di servizio' fits. When no account matches the email,
 * user_not_found offers to create one instead of reporting a plain error.
 */
export const auth = {
  auth_apple_failed: 'Accesso con Apple non riuscito. Riprova.',
  auth_complete_registration_subtitle: 'Scegli come accedere per completare la registrazione',
  auth_error_title: 'Errore di accesso',
  auth_google_failed: 'Accesso con Google non riuscito. Riprova.',
  by_signing_up_you_agree_to_our: 'Registrandoti accetti i nostri',
  carousel: {
    '1': {
      description:
        'Crea un programma settimana per settimana, con serie, ripetizioni, cadenza e recupero. Trenvo ti dice cosa viene dopo, tu pensa a sollevare.',
      title: 'Programma ogni settimana',
    },
    '2': {
      description:
        'Trenvo trasforma ogni allenamento in grafici chiari di volume, record e misure. Sai sempre cosa funziona e quando spingere di più.',
      title: 'Guarda crescere i tuoi progressi',
    },
    '3': {
      description:
        'Registra le serie in pochi secondi, con i risultati precedenti sott’occhio. Trenvo suggerisce il carico, conta il recupero e festeggia ogni record.',
      title: 'Solleva con più sicurezza',
    },
    '4': {
      description:
        'Trenvo tiene insieme allenamenti, routine e programmi, anche offline. Accedi, inizia un allenamento e segna oggi la tua prima serie.',
      title: 'Inizia oggi il tuo diario',
    },
  },
  have_an_account: 'Hai già un account?',
  hero_v3: 'Il diario di chi si allena sul serio.',
  hi: 'Ciao, {{username}}!',
  login: 'Accedi',
  sign_up_with: 'Accedi con {{provider}}',
  try_for_free: 'Prova gratis',
  user_not_found: {
    create_account: 'Crea account',
    description: 'Non c’è nessun account con questa email. Vuoi crearne uno?',
    title: 'Account non trovato',
  },
}

/**
 * The value of enter_your_full_name asks for a user name, so go by the text and not the key when
 * reusing it. The minimum length comes in as count: 3 gives 'almeno 3 caratteri', and since the
 * noun is fixed in the plural, the sentence suits a minimum of two or more.
 */
export const onboarding = {
  apple_health_permission_message:
    'Consenti l’accesso ad Apple Salute per tenere aggiornato il tuo peso.',
  enter_your_full_name: 'Scegli un nome utente',
  nickname_min_characters_message: 'Il nome utente deve avere almeno {{count}} caratteri.',
  press_to_start: 'Tocca per iniziare',
  select_account_type: 'Scegli il tipo di account',
  select_operating_mode: 'Come lavori?',
  select_your_gender: 'Seleziona il tuo genere',
  set_date_of_birth: 'Inserisci la data di nascita',
  swipe_up_to_learn_more: 'Scorri in su per saperne di più',
  welcome: 'Ti diamo il benvenuto',
  what_is_your_date_of_birth: 'Qual è la tua data di nascita?',
  what_is_your_target_weight: 'Che peso vuoi raggiungere?',
  what_is_your_weight: 'Quanto pesi?',
  what_services_you_provide: 'Quali servizi offri?',
  what_workout_type_do_you_prefer: 'Che allenamento preferisci?',
  whats_your_advancement_level: 'Qual è il tuo livello?',
  whats_your_current_gym_goal: 'Qual è il tuo obiettivo in palestra?',
  your_journey_begins_now: 'Il tuo percorso inizia ora',
}
