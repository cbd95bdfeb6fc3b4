/**
 * Supplies Polish interface text for the social side of the app: the coach banner, newsletter
 * consents, explanatory popovers, profile editing, share messages, and the feed with its comments,
 * likes and followers. The exports are plain nested constants with no logic, so a screen gets its
 * text by following a key path, and renaming a key breaks whoever reads the old path. Names in
 * double braces are slots to be filled before display and must keep their exact spelling when the
 * sentence around them is reworded. Line breaks are written into the strings as \n.
 */
export const message_banner = {
  find_coach: {
    button: 'Znajdź trenera',
    description:
      'Szukasz trenera lub planu ułożonego pod siebie? Znajdź kogoś, kto pomoże Ci osiągnąć cel.',
    title: 'Znajdź trenera 🔎',
  },
}

/**
 * Consent texts come in pairs: a short label and, under the same key with _description added, the
 * sentence explaining what the user agrees to. The offers description openly mentions tracking by
 * third parties, and the footer says consents are being gathered for a newsletter still in
 * preparation. Rewording either one changes what people are told when they decide, so keep the
 * meaning in step with what is really done with the consent.
 */
export const newsletter = {
  app_news: 'Nowości w aplikacji',
  app_news_description:
    'Informujemy o nowościach, aktualizacjach i funkcjach, których możesz jeszcze nie znać.',
  footer: 'Newsletter jest w przygotowaniu. Zbieramy zgody na przyszłość.',
  monthly_reports: 'Raporty miesięczne',
  monthly_reports_description:
    'Co miesiąc podsumowujemy Twoje treningi i statystyki. Analizujemy postępy, aby pokazać, jak idzie Ci realizacja planów.',
  trenvo_offers: 'Oferty Trenvo',
  trenvo_offers_description:
    'Pokazujemy Ci spersonalizowane oferty i rabaty Trenvo na innych stronach, także z użyciem śledzenia przez podmioty trzecie.',
}

/**
 * Two of these entries define how a figure is reached, so their wording has to follow the
 * calculation. Volume is weight times repetitions summed over all sets: three sets of 10 at 50 kg
 * give 3 × 500 = 1500 kg. The one-repetition maximum is described as an estimate from the user's
 * sets, not as a lift that was performed.
 */
export const popover = {
  classic_app: {
    description:
      'Przełącz się na Trenvo Classic, aby zapisywać własne treningi, śledzić pomiary ciała i szybciej osiągać cele!',
    title: '🏋️ Śledź swoje postępy!',
  },
  complete_profile: {
    description: 'Uzupełnij profil, aby inni łatwiej Cię znaleźli.',
    title: 'Uzupełnij profil',
  },
  one_rep_max: {
    description: 'Największy ciężar, jaki podniesiesz jeden raz, oszacowany z Twoich serii.',
    title: 'Ciężar maksymalny',
  },
  volume: {
    description:
      'Łączny podniesiony ciężar: ciężar razy powtórzenia, zsumowany ze wszystkich serii.',
    title: 'Objętość',
  },
}

/**
 * Polish needs several noun forms after a number, which is why weekly_streak is split by plural
 * category: "1 tydzień" under one, "3 tygodnie" under few, and "5 tygodni" under other. All three
 * keep the count slot, so the number stays visible whichever form is picked. The 14 days in the
 * display name footer are typed into the sentence, so a changed limit has to be edited here by
 * hand.
 */
export const profile = {
  edit_display_name_footer:
    'Użyj nazwy, pod którą inni Cię znają: imienia i nazwiska, pseudonimu lub nazwy firmy. Tak łatwiej znajdą Twoje konto.\n\nNazwę możesz zmieniać raz na 14 dni.',
  edit_photo: 'Edytuj zdjęcie',
  edit_profile: 'Edytuj profil',
  email: 'E-mail',
  gender: 'Płeć',
  invalid_username: 'Nieprawidłowa nazwa użytkownika',
  motivations: 'Motywacje',
  public_info: 'Informacje publiczne',
  show_profile: 'Pokaż profil',
  title: 'Profil',
  weekly_streak: {
    few: '{{count}} tygodnie treningów z rzędu',
    one: '{{count}} tydzień treningów z rzędu',
    other: '{{count}} tygodni treningów z rzędu',
  },
}

/**
 * The workout name sits inside Polish quotation marks, so any name can be dropped in without being
 * declined. With "Nogi" and "45:00" the message becomes: Trening „Nogi” zaliczony w Trenvo., then
 * on a new line Czas: 45:00. Zobacz moje wyniki! The slot workoutName is in camel case, unlike the
 * snake case keys around it, and the value passed in must use that same spelling.
 */
export const share = {
  profile: {
    button: 'Udostępnij profil',
    message: 'Zobacz mój profil w Trenvo!',
  },
  workout_post: {
    message:
      'Trening „{{workoutName}}” zaliczony w Trenvo.\nCzas: {{duration}}. Zobacz moje wyniki!',
  },
}

/**
 * Profile completion steps are built from three keys sharing a prefix and ending in _title,
 * _description and _button, so a new step needs the full trio. Progress reads as "3 Z 8", in
 * capitals to match the UKOŃCZONO label. The joining date follows a colon, which lets a formatted
 * date stand without a Polish case ending. The public_profile_description tells users that anyone
 * can see their workouts and notes, so it must change whenever that visibility does.
 */
export const social = {
  comments: {
    reply: 'Odpowiedz',
    title: 'Komentarze',
    write_comment: 'Napisz komentarz',
  },
  complete_profile: {
    add_bio_button: 'Dodaj opis',
    add_bio_description: 'Napisz coś o sobie i przedstaw się społeczności Trenvo.',
    add_bio_title: 'Dodaj opis',
    add_cooperation_place_button: 'Edytuj miejsce',
    add_cooperation_place_description:
      'Dodaj miejsce, w którym pracujesz, aby łatwo było znaleźć Twój profil publiczny.',
    add_cooperation_place_title: 'Dodaj miejsce współpracy',
    add_display_name_button: 'Edytuj nazwę',
    add_display_name_description: 'Pod tą nazwą zobaczą Cię inni użytkownicy.',
    add_display_name_title: 'Dodaj wyświetlaną nazwę',
    add_operating_mode_button: 'Edytuj tryb pracy',
    add_operating_mode_description:
      'Dodaj tryb pracy, aby inni wiedzieli, jak można z Tobą współpracować.',
    add_operating_mode_title: 'Dodaj tryb pracy',
    add_profile_photo_button: 'Dodaj zdjęcie',
    add_profile_photo_description: 'Wybierz zdjęcie, po którym inni poznają Cię w Trenvo.',
    add_profile_photo_title: 'Dodaj zdjęcie profilowe',
    add_services_button: 'Edytuj usługi',
    add_services_description: 'Dodaj usługi, aby inni widzieli, co oferujesz.',
    add_services_title: 'Dodaj usługi',
    add_social_links_button: 'Edytuj linki',
    add_social_links_description:
      'Dodaj linki do swoich profili, aby inni wiedzieli, gdzie Cię szukać.',
    add_social_links_title: 'Dodaj linki',
    bio: 'O mnie',
    complete_your_profile_title: 'Uzupełnij swój profil',
    follow_friends_button: 'Znajdź znajomych',
    follow_friends_description: 'Obserwuj znajomych, aby widzieć ich treningi.',
    follow_friends_title: 'Obserwuj znajomych',
    finished_of_total: '{{finished}} Z {{total}}',
    number_completed: 'UKOŃCZONO',
  },
  edit_post: 'Edytuj post',
  feed: {
    no_posts_description: 'Obserwuj znajomych, aby widzieć ich posty.',
    no_posts_title: 'Brak postów',
  },
  friends: {
    follow: 'Obserwuj',
    follow_friends: 'Obserwuj znajomych',
    followers: 'Obserwujący',
    following: 'Obserwowani',
    invite: 'Zaproś',
    invite_friends: 'Zaproś znajomych',
    invite_on_trenvo: 'Zaproś do Trenvo',
    no_followers: 'Brak obserwujących',
    no_following: 'Brak obserwowanych',
    request_sent: 'Wysłano prośbę',
    unfollow: 'Nie obserwuj',
    unknown: 'Nieznany',
    username_wants_to_follow_you: '{{username}} chce Cię obserwować',
    you_following: 'Obserwujesz tę osobę',
  },
  joined_date: 'W Trenvo od: {{date}}',
  likes: {
    like: 'Lubię to',
    title: 'Polubienia',
  },
  mark_all_as_read: 'Oznacz wszystkie jako przeczytane',
  mark_as_read: 'Oznacz jako przeczytane',
  mark_as_unread: 'Oznacz jako nieprzeczytane',
  no_notifications: 'Brak powiadomień',
  post_not_found: 'Nie znaleziono posta',
  profile: {
    subscribe: 'Subskrybuj',
    subscribed: 'Subskrybujesz',
  },
  public_profile: 'Profil publiczny',
  public_profile_description:
    'Gdy jest włączony, każdy może Cię znaleźć i zobaczyć Twoje treningi razem z notatkami.',
  show_all_comments: 'Pokaż wszystkie komentarze',
  there_are_no_posts_yet: 'Nie ma jeszcze postów',
  this_account_is_private: 'To konto jest prywatne',
  this_account_is_private_description: 'Obserwuj to konto, aby widzieć jego posty.',
  title: 'Aktualności',
  user_not_found: 'Nie znaleziono użytkownika',
  watch_again: 'Obejrzyj ponownie',
}
