/**
 * Provides the German texts for the social side of the app: finding a coach, newsletter choices,
 * explanatory popovers, profiles, sharing, and the feed with its comments and followers. Most
 * entries are grouped by the place where they appear, often as a title, a description and a button
 * that are meant to be read together. Texts about visibility and consent tell users what they
 * agree to, so they have to change whenever the behaviour they describe changes.
 */
export const message_banner = {
  find_coach: {
    button: 'Coach finden',
    description:
      'Suchst du einen Coach oder brauchst du einen Trainingsplan nur für dich? Finde einen Coach, der dich an dein Ziel bringt.',
    title: 'Finde deinen Coach 🔎',
  },
}

/**
 * Each kind of mail has a short label and a description that explains what the user is agreeing
 * to. The one for offers mentions advertising on other websites and tracking by third parties, and
 * dropping that part would leave the consent without its main point.
 */
export const newsletter = {
  app_news: 'Neues aus der App',
  app_news_description:
    'Wir erzählen dir von Neuheiten, Updates und Funktionen, die du vielleicht noch nicht kennst.',
  footer: 'Der Newsletter ist noch in Arbeit. Deine Zustimmung merken wir uns für später.',
  monthly_reports: 'Monatsberichte',
  monthly_reports_description:
    'Jeden Monat fassen wir deine Workouts und Statistiken zusammen und werten deinen Fortschritt in deinen Trainingsplänen aus.',
  trenvo_offers: 'Angebote von Trenvo',
  trenvo_offers_description:
    'Wir zeigen dir persönliche Angebote und Rabatte von Trenvo auf anderen Websites und nutzen dafür Tracking durch Dritte.',
}

/**
 * The volume text gives the formula behind the figure, weight times repetitions added up over all
 * sets: three sets of 10 repetitions with 50 kg make 1500 kg. The title for one_rep_max uses the
 * same wording, Maximalkraft (1RM), as the calculator and the log settings, so the term should be
 * changed in all of them together.
 */
export const popover = {
  classic_app: {
    description:
      'Wechsle zur klassischen Trenvo-App, um eigene Workouts und Körpermaße einzutragen und deine Ziele schneller denn je zu erreichen!',
    title: '🏋️ Verfolge deinen Fortschritt!',
  },
  complete_profile: {
    description: 'Vervollständige dein Profil, damit andere dich leichter finden.',
    title: 'Profil vervollständigen',
  },
  one_rep_max: {
    description: 'Das Gewicht, das du genau einmal schaffst, geschätzt aus deinen Sätzen.',
    title: 'Maximalkraft (1RM)',
  },
  volume: {
    description: 'Dein insgesamt bewegtes Gewicht: Gewicht mal Wiederholungen über alle Sätze.',
    title: 'Volumen',
  },
}

/**
 * The waiting time of 14 days between name changes is part of the footer text and has to match the
 * rule that is enforced. In weekly_streak the singular leaves out in Folge, since one week is not
 * yet a series: 1 gives 1 Woche trainiert, 4 gives 4 Wochen in Folge trainiert.
 */
export const profile = {
  edit_display_name_footer:
    'Mit einem bekannten Namen finden dich andere leichter. Das kann dein echter Name, dein Spitzname oder der Name deiner Firma sein.\n\nDu kannst den Namen alle 14 Tage ändern.',
  edit_photo: 'Foto bearbeiten',
  edit_profile: 'Profil bearbeiten',
  email: 'E-Mail',
  gender: 'Geschlecht',
  invalid_username: 'Falscher Benutzername',
  motivations: 'Motivation',
  public_info: 'Öffentliche Angaben',
  show_profile: 'Profil anzeigen',
  title: 'Profil',
  weekly_streak: {
    few: '{{count}} Wochen in Folge trainiert',
    one: '{{count}} Woche trainiert',
    other: '{{count}} Wochen in Folge trainiert',
  },
}

/**
 * The workout message puts a line break after the first sentence and a full stop after duration,
 * so the inserted value should not end with its own. With Beintag and 45 Min the second line
 * starts Dauer: 45 Min.
 */
export const share = {
  profile: {
    button: 'Profil teilen',
    message: 'Schau dir mein Profil auf Trenvo an!',
  },
  workout_post: {
    message:
      'Geschafft: {{workoutName}} auf Trenvo.\nDauer: {{duration}}. Schau dir meine Auswertung an!',
  },
}

/**
 * In complete_profile, each step has three texts whose keys share a stem and end in _button,
 * _description and _title, so a new step needs all three. The progress label is built from
 * finished_of_total and number_completed, both in capitals: 3 of 7 reads 3 VON 7, followed by
 * ERLEDIGT. The two visibility texts belong together: a public profile lets everyone see workouts
 * including notes, while a private account asks people to follow it before they see posts. Under
 * friends, username_wants_to_follow_you announces a request from someone else, whereas
 * request_sent confirms the user's own.
 */
export const social = {
  comments: {
    reply: 'Antworten',
    title: 'Kommentare',
    write_comment: 'Kommentar schreiben',
  },
  complete_profile: {
    add_bio_button: 'Bio hinzufügen',
    add_bio_description: 'Erzähl etwas über dich und stell dich der Trenvo-Community vor.',
    add_bio_title: 'Schreib eine Bio',
    add_cooperation_place_button: 'Arbeitsort bearbeiten',
    add_cooperation_place_description:
      'Gib an, wo du arbeitest, damit andere dein öffentliches Profil leicht finden.',
    add_cooperation_place_title: 'Gib deinen Arbeitsort an',
    add_display_name_button: 'Namen bearbeiten',
    add_display_name_description: 'Unter diesem Namen sehen dich andere.',
    add_display_name_title: 'Gib deinen Namen an',
    add_operating_mode_button: 'Arbeitsweise bearbeiten',
    add_operating_mode_description:
      'Gib an, wie du arbeitest, damit andere wissen, wie sie mit dir trainieren können.',
    add_operating_mode_title: 'Gib deine Arbeitsweise an',
    add_profile_photo_button: 'Foto hinzufügen',
    add_profile_photo_description: 'Wähle ein Foto, das dich auf Trenvo zeigt.',
    add_profile_photo_title: 'Füge ein Profilfoto hinzu',
    add_services_button: 'Leistungen bearbeiten',
    add_services_description: 'Gib an, was du anbietest, damit andere es sehen.',
    add_services_title: 'Gib deine Leistungen an',
    add_social_links_button: 'Links bearbeiten',
    add_social_links_description:
      'Füge Links zu deinen Profilen hinzu, damit andere dir folgen können.',
    add_social_links_title: 'Füge deine Links hinzu',
    bio: 'Bio',
    complete_your_profile_title: 'Vervollständige dein Profil',
    follow_friends_button: 'Freunde finden',
    follow_friends_description: 'Folge deinen Freunden und sieh ihre Workouts.',
    follow_friends_title: 'Folge deinen Freunden',
    finished_of_total: '{{finished}} VON {{total}}',
    number_completed: 'ERLEDIGT',
  },
  edit_post: 'Beitrag bearbeiten',
  feed: {
    no_posts_description: 'Folge deinen Freunden, um ihre Beiträge zu sehen.',
    no_posts_title: 'Keine Beiträge',
  },
  friends: {
    follow: 'Folgen',
    follow_friends: 'Freunden folgen',
    followers: 'Follower',
    following: 'Gefolgt',
    invite: 'Einladen',
    invite_friends: 'Freunde einladen',
    invite_on_trenvo: 'Zu Trenvo einladen',
    no_followers: 'Keine Follower',
    no_following: 'Folgt niemandem',
    request_sent: 'Anfrage gesendet',
    unfollow: 'Nicht mehr folgen',
    unknown: 'Unbekannt',
    username_wants_to_follow_you: '{{username}} möchte dir folgen',
    you_following: 'Du folgst diesem Profil',
  },
  joined_date: 'Dabei seit {{date}}',
  likes: {
    like: 'Gefällt mir',
    title: 'Likes',
  },
  mark_all_as_read: 'Alle als gelesen markieren',
  mark_as_read: 'Als gelesen markieren',
  mark_as_unread: 'Als ungelesen markieren',
  no_notifications: 'Keine Mitteilungen',
  post_not_found: 'Beitrag nicht gefunden',
  profile: {
    subscribe: 'Abonnieren',
    subscribed: 'Abonniert',
  },
  public_profile: 'Öffentliches Profil',
  public_profile_description:
    'Ist es eingeschaltet, können alle dich finden und deine Workouts mit deinen Notizen sehen.',
  show_all_comments: 'Alle Kommentare anzeigen',
  there_are_no_posts_yet: 'Es gibt noch keine Beiträge',
  this_account_is_private: 'Dieses Konto ist privat',
  this_account_is_private_description: 'Folge diesem Konto, um die Beiträge zu sehen.',
  title: 'Feed',
  user_not_found: 'Profil nicht gefunden',
  watch_again: 'Noch einmal ansehen',
}
