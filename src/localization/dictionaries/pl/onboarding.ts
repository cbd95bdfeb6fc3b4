/**
 * Carries the Polish texts a new user meets first: the intro carousel, sign-in with its failure
 * messages, and the profile questions. The carousel slides are keyed '1' to '4' and build up from
 * planning to progress to logging, ending with a call to sign in, so swapping them breaks the
 * sequence. by_signing_up_you_agree_to_our ends with a colon so that document names can follow
 * undeclined. {{username}} and {{provider}} are likewise inserted as they are. user_not_found
 * handles an unknown e-mail address by offering to create an account instead of reporting a failed
 * login.
 */
export const auth = {
  auth_apple_failed: 'Logowanie przez Apple nie powiodło się. Spróbuj ponownie.',
  auth_complete_registration_subtitle: 'Wybierz sposób logowania, aby dokończyć rejestrację',
  auth_error_title: 'Błąd logowania',
  auth_google_failed: 'Logowanie przez Google nie powiodło się. Spróbuj ponownie.',
  by_signing_up_you_agree_to_our: 'Rejestrując się, akceptujesz dokumenty:',
  carousel: {
    '1': {
      description:
        'Ułóż plan tydzień po tygodniu, z seriami, powtórzeniami, tempem i przerwami. Trenvo podpowie, co dalej, a Ty skupisz się na dźwiganiu.',
      title: 'Zaplanuj każdy tydzień treningów',
    },
    '2': {
      description:
        'Trenvo zamienia treningi w czytelne wykresy objętości, rekordów i pomiarów ciała. Zawsze wiesz, co działa i kiedy docisnąć.',
      title: 'Zobacz, jak rośnie forma',
    },
    '3': {
      description:
        'Zapisuj serie w kilka sekund i miej poprzednie wyniki przed oczami. Trenvo podpowie ciężar, odmierzy przerwę i doceni każdy rekord.',
      title: 'Dźwigaj z większą pewnością',
    },
    '4': {
      description:
        'Trenvo trzyma Twoje treningi, rutyny i plany w jednym miejscu, także offline. Zaloguj się, zacznij trening i zapisz dziś pierwszą serię.',
      title: 'Załóż dziennik już dziś',
    },
  },
  have_an_account: 'Masz już konto?',
  hero_v3: 'Dziennik dla tych, którzy trenują na serio.',
  hi: 'Cześć, {{username}}!',
  login: 'Zaloguj się',
  sign_up_with: 'Zaloguj się przez {{provider}}',
  try_for_free: 'Wypróbuj za darmo',
  user_not_found: {
    create_account: 'Utwórz konto',
    description: 'Nie znaleźliśmy konta z tym adresem e-mail. Chcesz utworzyć nowe?',
    title: 'Nie znaleziono konta',
  },
}

/**
 * The text under enter_your_full_name asks for a user name, and nickname_min_characters_message
 * states the length rule for it. That message puts {{count}} after a colon, so one wording suits
 * any number: a minimum of 3 ends in "użytkownika: 3." with no plural forms needed.
 */
export const onboarding = {
  apple_health_permission_message:
    'Zezwól na dostęp do aplikacji Zdrowie, aby Twoja waga była zawsze aktualna.',
  enter_your_full_name: 'Wpisz nazwę użytkownika',
  nickname_min_characters_message: 'Minimalna liczba znaków w nazwie użytkownika: {{count}}.',
  press_to_start: 'Naciśnij, aby zacząć',
  select_account_type: 'Wybierz typ konta',
  select_operating_mode: 'Wybierz tryb pracy',
  select_your_gender: 'Wybierz płeć',
  set_date_of_birth: 'Podaj datę urodzenia',
  swipe_up_to_learn_more: 'Przesuń w górę, aby poznać szczegóły',
  welcome: 'Witaj',
  what_is_your_date_of_birth: 'Jaka jest Twoja data urodzenia?',
  what_is_your_target_weight: 'Ile chcesz ważyć?',
  what_is_your_weight: 'Ile ważysz?',
  what_services_you_provide: 'Jakie usługi oferujesz?',
  what_workout_type_do_you_prefer: 'Jaki typ treningu wolisz?',
  whats_your_advancement_level: 'Jaki jest Twój poziom?',
  whats_your_current_gym_goal: 'Jaki masz teraz cel na siłowni?',
  your_journey_begins_now: 'Twoja droga zaczyna się teraz',
}
