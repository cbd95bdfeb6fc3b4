/**
 * Gathers the French wording for the social side of the app: finding a coach, newsletter consent,
 * short explanations, the profile, shared messages and the feed. Most texts speak to the reader as
 * "tu", but the share messages are in the first person because the user sends them to others.
 * Tokens such as {{username}} and {{workoutName}} are filled by the caller, and the objects hold
 * no state.
 */
export const message_banner = {
  find_coach: {
    button: 'Trouver un coach',
    description:
      'Tu cherches un coach ou un programme sur mesure ? Trouve la personne qui t’aidera à atteindre tes objectifs.',
    title: 'Trouve un coach 🔎',
  },
}

/**
 * The footer says that consents are being collected for a later newsletter, so each description
 * tells what the user agrees to. The offers text mentions tracking by third parties; rewording it
 * changes the meaning of the consent and is more than a matter of style.
 */
export const newsletter = {
  app_news: 'Actualités de l’app',
  app_news_description:
    'Nous te présentons les nouveautés, les mises à jour et les fonctions que tu ne connais peut-être pas.',
  footer: 'La newsletter est en préparation : nous recueillons les consentements pour plus tard.',
  monthly_reports: 'Bilans mensuels',
  monthly_reports_description:
    'Nous préparons un bilan mensuel de tes séances et de tes statistiques, et analysons tes progrès pour résumer tes programmes.',
  trenvo_offers: 'Offres Trenvo',
  trenvo_offers_description:
    'Nous t’envoyons des offres et réductions Trenvo personnalisées quand tu visites d’autres sites, avec un suivi par des tiers.',
}

/**
 * The volume text defines the figure as load times repetitions over all sets: 3 sets of 10 at 50
 * kg make 1500 kg. The one_rep_max text calls its value an estimate drawn from sets, so it is not
 * a lift the user has necessarily done.
 */
export const popover = {
  classic_app: {
    description:
      'Passe à Trenvo Classic pour noter tes propres séances, suivre tes mensurations et atteindre tes objectifs plus vite que jamais !',
    title: '🏋️ Suis tes progrès !',
  },
  complete_profile: {
    description: 'Complète ton profil pour que les autres te trouvent plus facilement.',
    title: 'Compléter le profil',
  },
  one_rep_max: {
    description: 'La charge maximale que tu peux soulever une fois, estimée d’après tes séries.',
    title: 'Charge maximale',
  },
  volume: {
    description: 'La charge totale soulevée : charge fois répétitions, sur l’ensemble des séries.',
    title: 'Volume',
  },
}

/**
 * The 14-day wait between name changes is plain text here and enforces nothing; it must agree with
 * the rule applied when the name is saved. In weekly_streak the number is part of each form, so 1
 * gives "1 semaine d’affilée" and 5 gives "5 semaines d’affilée".
 */
export const profile = {
  edit_display_name_footer:
    'Aide les autres à te trouver avec un nom sous lequel on te connaît : ton vrai nom, un surnom ou le nom de ton activité.\n\nTu peux le changer tous les 14 jours.',
  edit_photo: 'Modifier la photo',
  edit_profile: 'Modifier le profil',
  email: 'E-mail',
  gender: 'Genre',
  invalid_username: 'Nom d’utilisateur incorrect',
  motivations: 'Motivations',
  public_info: 'Informations publiques',
  show_profile: 'Voir le profil',
  title: 'Profil',
  weekly_streak: {
    few: '{{count}} semaines d’affilée',
    one: '{{count}} semaine d’affilée',
    other: '{{count}} semaines d’affilée',
  },
}

/**
 * In the workout message \n puts the duration on its own line. The workout name is inserted
 * without quotes, and {{duration}} must arrive already formatted, for instance as "45 min",
 * because the text adds no unit.
 */
export const share = {
  profile: {
    button: 'Partager le profil',
    message: 'Découvre mon profil sur Trenvo !',
  },
  workout_post: {
    message:
      'J’ai terminé ma séance {{workoutName}} sur Trenvo.\nDurée : {{duration}}. Découvre mes stats !',
  },
}

/**
 * Each step in complete_profile has a button, a description and a title sharing one prefix, from
 * add_bio to follow_friends, so a new step needs all three. finished_of_total and number_completed
 * read as one line: 3 and 8 give "3 SUR 8" followed by "EFFECTUÉS". Under friends, request_sent is
 * the state between follow and you_following, when a request awaits an answer.
 * public_profile_description tells users that their workouts and notes become visible to everyone,
 * so it has to stay in step with what a public profile shows. likes.like and likes.title share a
 * wording but remain separate keys.
 */
export const social = {
  comments: {
    reply: 'Répondre',
    title: 'Commentaires',
    write_comment: 'Écris un commentaire',
  },
  complete_profile: {
    add_bio_button: 'Ajouter une bio',
    add_bio_description: 'Parle-nous de toi et présente-toi à la communauté Trenvo.',
    add_bio_title: 'Ajoute une bio',
    add_cooperation_place_button: 'Modifier le lieu',
    add_cooperation_place_description:
      'Indique où tu travailles pour qu’on trouve facilement ton profil public.',
    add_cooperation_place_title: 'Ajoute ton lieu de coaching',
    add_display_name_button: 'Modifier le nom',
    add_display_name_description: 'C’est le nom que les autres verront.',
    add_display_name_title: 'Ajoute un nom affiché',
    add_operating_mode_button: 'Modifier le mode',
    add_operating_mode_description: 'Indique comment on peut travailler avec toi.',
    add_operating_mode_title: 'Ajoute ton mode de travail',
    add_profile_photo_button: 'Ajouter une photo',
    add_profile_photo_description: 'Choisis une photo qui te représente sur Trenvo.',
    add_profile_photo_title: 'Ajoute une photo de profil',
    add_services_button: 'Modifier les services',
    add_services_description: 'Ajoute tes services pour montrer ce que tu proposes.',
    add_services_title: 'Ajoute tes services',
    add_social_links_button: 'Modifier les liens',
    add_social_links_description: 'Ajoute tes réseaux pour qu’on sache où te trouver.',
    add_social_links_title: 'Ajoute tes réseaux',
    bio: 'Bio',
    complete_your_profile_title: 'Complète ton profil',
    follow_friends_button: 'Trouver des amis',
    follow_friends_description: 'Suis tes amis pour voir leurs séances.',
    follow_friends_title: 'Suis tes amis',
    finished_of_total: '{{finished}} SUR {{total}}',
    number_completed: 'EFFECTUÉS',
  },
  edit_post: 'Modifier la publication',
  feed: {
    no_posts_description: 'Suis tes amis pour voir leurs publications.',
    no_posts_title: 'Aucune publication',
  },
  friends: {
    follow: 'Suivre',
    follow_friends: 'Suivre des amis',
    followers: 'Abonnés',
    following: 'Suivis',
    invite: 'Inviter',
    invite_friends: 'Inviter des amis',
    invite_on_trenvo: 'Inviter sur Trenvo',
    no_followers: 'Aucun abonné',
    no_following: 'Aucun compte suivi',
    request_sent: 'Demande envoyée',
    unfollow: 'Ne plus suivre',
    unknown: 'Inconnu',
    username_wants_to_follow_you: '{{username}} veut te suivre',
    you_following: 'Tu suis ce compte',
  },
  joined_date: 'Inscription : {{date}}',
  likes: {
    like: 'J’aime',
    title: 'J’aime',
  },
  mark_all_as_read: 'Tout marquer comme lu',
  mark_as_read: 'Marquer comme lu',
  mark_as_unread: 'Marquer comme non lu',
  no_notifications: 'Aucune notification',
  post_not_found: 'Publication introuvable',
  profile: {
    subscribe: 'S’abonner',
    subscribed: 'Abonné',
  },
  public_profile: 'Profil public',
  public_profile_description:
    'S’il est activé, tout le monde peut te trouver et voir tes séances, avec tes notes.',
  show_all_comments: 'Voir tous les commentaires',
  there_are_no_posts_yet: 'Pas encore de publication',
  this_account_is_private: 'Ce compte est privé',
  this_account_is_private_description: 'Suis ce compte pour voir ses publications.',
  title: 'Fil',
  user_not_found: 'Utilisateur introuvable',
  watch_again: 'Revoir',
}
