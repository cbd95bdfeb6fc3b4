/**
 * Provides the Italian text for the social side: coach banner, newsletter consents, explanatory
 * popovers, profile editing, sharing, and the feed with its friends and comments. Most entries are
 * complete sentences or labels, and a few take names, counts or dates from the caller. Some state
 * what other users can see or what the user agrees to, so their meaning has to stay in step with
 * how the app behaves.
 */
export const message_banner = {
  find_coach: {
    button: 'Trova un coach',
    description:
      'Cerchi un coach o un programma su misura? Trova chi può aiutarti a raggiungere i tuoi obiettivi.',
    title: 'Trova un coach 🔎',
  },
}

/**
 * The footer says consents are being collected for a newsletter still in preparation, although the
 * descriptions use the present tense. trenvo_offers_description discloses third-party tracking, so
 * shortening it would change what the user is told before agreeing.
 */
export const newsletter = {
  app_news: 'Novità dell’app',
  app_news_description: 'Ti raccontiamo novità, aggiornamenti e funzioni che forse non conosci.',
  footer: 'La newsletter è in preparazione: raccogliamo i consensi per il futuro.',
  monthly_reports: 'Report mensili',
  monthly_reports_description:
    'Prepariamo riepiloghi mensili di allenamenti e statistiche e analizziamo i tuoi progressi per riassumere i tuoi programmi.',
  trenvo_offers: 'Offerte Trenvo',
  trenvo_offers_description:
    'Ti inviamo offerte e sconti Trenvo personalizzati quando visiti altri siti, con tracciamento di terze parti.',
}

/**
 * The volume text defines the figure as load times repetitions, summed over the sets: three sets
 * of 10 at 50 kg make 1500 kg.
 */
export const popover = {
  classic_app: {
    description:
      'Passa a Trenvo Classic per registrare i tuoi allenamenti, seguire le misure e raggiungere gli obiettivi più in fretta che mai!',
    title: '🏋️ Segui i tuoi progressi!',
  },
  complete_profile: {
    description: 'Completa il profilo per farti trovare dagli altri.',
    title: 'Completa il profilo',
  },
  one_rep_max: {
    description: 'Il carico massimo che puoi sollevare una volta, stimato dalle tue serie.',
    title: 'Massimale',
  },
  volume: {
    description: 'Il carico totale sollevato: carico per ripetizioni, sommato su tutte le serie.',
    title: 'Volume',
  },
}

/**
 * The 14-day wait between name changes is plain text with no placeholder, so a new interval must
 * be edited here too. In weekly_streak, 1 with the key one gives "1 settimana di fila", and 4 with
 * other gives "4 settimane di fila".
 */
export const profile = {
  edit_display_name_footer:
    'Fatti trovare con un nome con cui ti conoscono: il tuo vero nome, un soprannome o il nome della tua attività.\n\nPuoi cambiarlo ogni 14 giorni.',
  edit_photo: 'Modifica foto',
  edit_profile: 'Modifica profilo',
  email: 'Email',
  gender: 'Genere',
  invalid_username: 'Nome utente errato',
  motivations: 'Motivazioni',
  public_info: 'Informazioni pubbliche',
  show_profile: 'Mostra profilo',
  title: 'Profilo',
  weekly_streak: {
    few: '{{count}} settimane di fila',
    one: '{{count}} settimana di fila',
    other: '{{count}} settimane di fila',
  },
}

/**
 * workout_post puts the duration on a second line through the line break in the string. duration
 * is inserted as given, so it must be formatted beforehand, for instance "1 h 10 min".
 */
export const share = {
  profile: {
    button: 'Condividi profilo',
    message: 'Guarda il mio profilo su Trenvo!',
  },
  workout_post: {
    message:
      'Ho completato l’allenamento {{workoutName}} su Trenvo.\nDurata: {{duration}}. Guarda le statistiche!',
  },
}

/**
 * The steps in complete_profile share a naming pattern: a prefix such as add_bio followed by
 * _title, _description and _button. A new step needs the three together if its card is to have
 * full text. finished_of_total and number_completed are in capitals so they can read as one line,
 * such as "3 SU 8" and "COMPLETATI". Some texts match in Italian but keep separate keys, like
 * likes.like and likes.title, because an action and a heading may need different words elsewhere.
 * public_profile_description tells users that their notes become visible too.
 */
export const social = {
  comments: {
    reply: 'Rispondi',
    title: 'Commenti',
    write_comment: 'Scrivi un commento',
  },
  complete_profile: {
    add_bio_button: 'Aggiungi bio',
    add_bio_description: 'Parlaci di te e presentati alla community di Trenvo.',
    add_bio_title: 'Aggiungi una bio',
    add_cooperation_place_button: 'Modifica luogo',
    add_cooperation_place_description:
      'Indica dove lavori per far trovare facilmente il tuo profilo pubblico.',
    add_cooperation_place_title: 'Aggiungi il luogo di lavoro',
    add_display_name_button: 'Modifica nome',
    add_display_name_description: 'È il nome che vedranno gli altri.',
    add_display_name_title: 'Aggiungi un nome',
    add_operating_mode_button: 'Modifica modalità',
    add_operating_mode_description: 'Indica come si può lavorare con te.',
    add_operating_mode_title: 'Aggiungi la modalità',
    add_profile_photo_button: 'Aggiungi foto',
    add_profile_photo_description: 'Scegli una foto che ti rappresenti su Trenvo.',
    add_profile_photo_title: 'Aggiungi una foto',
    add_services_button: 'Modifica servizi',
    add_services_description: 'Aggiungi i servizi per mostrare cosa offri.',
    add_services_title: 'Aggiungi i servizi',
    add_social_links_button: 'Modifica link',
    add_social_links_description: 'Aggiungi i tuoi social per far sapere dove trovarti.',
    add_social_links_title: 'Aggiungi i link social',
    bio: 'Bio',
    complete_your_profile_title: 'Completa il tuo profilo',
    follow_friends_button: 'Trova amici',
    follow_friends_description: 'Segui gli amici per vedere i loro allenamenti.',
    follow_friends_title: 'Segui gli amici',
    finished_of_total: '{{finished}} SU {{total}}',
    number_completed: 'COMPLETATI',
  },
  edit_post: 'Modifica post',
  feed: {
    no_posts_description: 'Segui gli amici per vedere i loro post.',
    no_posts_title: 'Nessun post',
  },
  friends: {
    follow: 'Segui',
    follow_friends: 'Segui gli amici',
    followers: 'Follower',
    following: 'Seguiti',
    invite: 'Invita',
    invite_friends: 'Invita amici',
    invite_on_trenvo: 'Invita su Trenvo',
    no_followers: 'Nessun follower',
    no_following: 'Nessun account seguito',
    request_sent: 'Richiesta inviata',
    unfollow: 'Non seguire più',
    unknown: 'Sconosciuto',
    username_wants_to_follow_you: '{{username}} vuole seguirti',
    you_following: 'Segui questo utente',
  },
  joined_date: 'Iscrizione: {{date}}',
  likes: {
    like: 'Mi piace',
    title: 'Mi piace',
  },
  mark_all_as_read: 'Segna tutto come letto',
  mark_as_read: 'Segna come letto',
  mark_as_unread: 'Segna come da leggere',
  no_notifications: 'Nessuna notifica',
  post_not_found: 'Post non trovato',
  profile: {
    subscribe: 'Segui',
    subscribed: 'Segui già',
  },
  public_profile: 'Profilo pubblico',
  public_profile_description:
    'Se è attivo, tutti possono trovarti e vedere i tuoi allenamenti, con le tue note.',
  show_all_comments: 'Mostra tutti i commenti',
  there_are_no_posts_yet: 'Ancora nessun post',
  this_account_is_private: 'Questo account è privato',
  this_account_is_private_description: 'Segui questo account per vedere i suoi post.',
  title: 'Feed',
  user_not_found: 'Utente non trovato',
  watch_again: 'Guarda di nuovo',
}
