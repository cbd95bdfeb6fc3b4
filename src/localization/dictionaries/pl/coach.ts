/**
 * Supplies the Polish wording for coaching: inviting pupils, keeping their details, assigning
 * plans, and moving an account to coach mode. Texts address either the coach or the pupil, so
 * check who reads a string before changing its form. invitation_body speaks of a link below but
 * has no placeholder for it, so the link has to come after this text, which ends in a newline.
 * copy_plan_explainer carries a rule worth keeping: an original plan assigned to several pupils
 * changes for all of them, while a copy can be edited alone. delete_pupil_description warns that
 * assigned plans and data go too.
 */
export const coach = {
  calendar: 'Kalendarz',
  do_you_want_to_migrate_account_to_coach: 'Chcesz zmienić swoje konto na konto trenera?',
  find_coach: 'Znajdź trenera',
  invitation: {
    account_already_invited: 'To konto zostało już zaproszone',
    account_with_email_exists_sent_invitation:
      'Konto z tym adresem e-mail już istnieje. Zaproszenie zostało wysłane.',
    generate_register_link: 'Utwórz link do rejestracji',
    invitation_body:
      'Cześć {{pupilName}},\n\nzałóż konto przez poniższy link, aby zobaczyć dziennik, który dla Ciebie prowadzę! W aplikacji Trenvo masz pod ręką swoje plany treningowe, raporty i postępy.\n\nPozdrawiam,\n{{coachName}}\n',
    invitation_subject: 'Zaproszenie do współpracy',
    no_longer_valid: 'To zaproszenie jest już nieważne. Poproś trenera o nowe.',
    send_invitation: 'Wyślij zaproszenie',
    user_already_invited: 'Użytkownik został już zaproszony',
  },
  invitation_footer_description:
    'Gdy przyjmiesz zaproszenie, {{coachName}} zyska możliwość przypisywania Ci planów treningowych i śledzenia Twoich postępów oraz dostęp do pomiarów ciała, wagi i informacji z Twojego profilu.',
  invitation_title: '{{coachName}} zaprasza Cię do współpracy',
  new_pupil: {
    additional_information: 'Dodatkowe informacje',
    birth_date: 'Data urodzenia',
    contact_date: 'Data kontaktu',
    display_name: 'Wyświetlana nazwa',
    email: 'E-mail',
    full_name: 'Imię i nazwisko',
    height: 'Wzrost',
    injuries_and_posture_defects: 'Kontuzje i wady postawy',
    invitation_date: 'Data zaproszenia',
    notes: 'Notatki',
    payment_date: 'Data płatności',
    phone_number: 'Numer telefonu',
    plan: 'Plan',
    price: 'Cena',
    pupil_details: 'Dane podopiecznego',
    pupil_details_edit_footer:
      'Dane podopiecznego możesz edytować do czasu jego rejestracji. Później zmienia je już sam.',
    pupil_name: 'Imię podopiecznego',
    training_days_per_week: 'Dni treningowe w tygodniu',
  },
  plan: {
    already_assigned: {
      description: 'Ten plan jest już przypisany. Wybierz dla podopiecznego inny.',
      title: 'Plan już przypisany',
    },
    assign_plan: 'Przypisz plan',
    assign_workout_plan: 'Przypisz plan treningowy',
    copy_plan_explainer:
      'Jeśli utworzysz kopię, oryginalny plan pozostanie bez zmian. Podopieczny dostanie kopię, którą możesz zmieniać bez wpływu na oryginał.\n\nNie zalecamy przypisywania oryginału kilku podopiecznym bez tworzenia kopii, bo zmiany w planie obejmą ich wszystkich.',
    make_a_copy: 'Utwórz kopię',
    notes_for_pupil: 'Notatki dla podopiecznego',
    unpin_plan: 'Cofnij przypisanie',
  },
  plans: 'Plany',
  pupils: {
    add_first_pupil_description: 'Dodaj pierwszego podopiecznego, naciskając +',
    add_pupil: 'Dodaj podopiecznego',
    advancement_level: 'Poziom zaawansowania',
    archive_pupil_description: 'Czy na pewno chcesz zarchiwizować podopiecznego?',
    archive_pupil_title: 'Archiwizuj podopiecznego',
    create_new_pupil: 'Utwórz podopiecznego',
    delete_pupil_description:
      'Razem z podopiecznym zostaną usunięte przypisane mu plany treningowe i wszystkie jego dane.',
    delete_pupil_title: 'Czy na pewno chcesz usunąć podopiecznego?',
    find_on_trenvo: 'Znajdź w Trenvo',
    header: 'Podopieczni',
    invite: 'Zaproś podopiecznego do {{appName}}',
    invited_at: 'Zaproszono',
    last_workout: 'Ostatni trening',
    new_pupil: 'Nowy podopieczny',
    no_pupils: 'Brak podopiecznych',
    rejected: 'Zaproszenie odrzucone',
    send_invitation_description: 'Czy na pewno chcesz wysłać zaproszenie podopiecznemu?',
    unregistered: 'Bez konta',
    waiting_for_acceptance: 'Czeka na akceptację',
  },
  search_pupil: 'Szukaj podopiecznego',
  search_pupil_placeholder: 'E-mail, imię lub nazwa użytkownika',
  switch_to_coach_to_start_pupil_workout:
    'Przełącz się na {{appName}}, aby zacząć trening podopiecznego.',
  switch_to_trainer_account_type: 'Zmień na konto trenera',
  workout_plans: 'Plany treningowe',
}

/**
 * Unlike the other groups, sections is an array, so its entries have no keys and can only be told
 * apart by position. Keep each title with its own description, and keep the order in line with
 * other languages if an entry is added: the first covers tools for managing pupils, the second
 * covers the public profile. The feedback message tells the user that coach mode is in beta and
 * that tools may be missing or change, so it needs rewording once that stops being true.
 */
export const coach_migration = {
  error: {
    message: 'Nie udało się zmienić konta na konto trenera. Spróbuj ponownie później.',
    title: 'Błąd zmiany konta',
  },
  feedback: {
    message:
      'Tryb trenera jest jeszcze w wersji beta, więc części narzędzi brakuje, a inne się zmienią. Napisz, co pomaga Ci w codziennej pracy z podopiecznymi, a co przeszkadza. Od Twoich uwag zależy, co zbudujemy w następnej kolejności, więc pisz, kiedy tylko chcesz.',
    title: 'Pomóż nam to ulepszyć 🙌',
  },
  intro: {
    description:
      'Zacznij pracować jako trener na naszej platformie. Prowadź podopiecznych, układaj im plany i śledź ich postępy w aplikacji, z którą trenujesz na co dzień.',
  },
  sections: [
    {
      description:
        'Zarządzaj podopiecznymi i śledź ich postępy w jednym miejscu. Rozpisuj indywidualne plany, zmieniaj ćwiczenia, gdy trzeba, i pisz do podopiecznych prosto z aplikacji.',
      title: 'Narzędzia do pracy',
    },
    {
      description:
        'Pokaż, co Cię wyróżnia. Dodaj swoje usługi, opisz metody treningowe i zaznacz, czy pracujesz stacjonarnie, online, czy na oba sposoby. Właściwi klienci znajdą Cię, gdy Twój profil będzie publiczny.',
      title: 'Profil, który przyciąga klientów',
    },
  ],
  what_you_need_to_know: 'Co warto wiedzieć?',
}

/**
 * Two opposite actions are worded here: cofnij is for the sender withdrawing an invitation, odrzuć
 * is for the recipient refusing it. The two username_want strings also mirror each other, one for
 * a person who wants to be the coach and one for a person who wants to be the pupil; swapping them
 * would reverse the roles. With userName "abc", the first reads „abc chce zostać Twoim trenerem.”
 */
export const invitation = {
  cancel_invitation: 'Cofnij zaproszenie',
  cooperation_invitation_sent: 'Wysłano zaproszenie do współpracy',
  do_you_want_to_undo_invitation: 'Chcesz cofnąć zaproszenie?',
  reject_description: 'Czy na pewno chcesz odrzucić zaproszenie?',
  reject_title: 'Odrzuć zaproszenie',
  see_invitation: 'Zobacz zaproszenie',
  start_cooperation: 'Zacznij współpracę',
  username_want_to_be_your_coach: '{{userName}} chce zostać Twoim trenerem.',
  username_want_to_be_your_pupil: '{{userName}} chce zostać Twoim podopiecznym.',
}

/**
 * These labels are written from the pupil's side: plans are the ones received, and the people
 * listed are trainers.
 */
export const trainer = {
  cooperation: 'Współpraca',
  end_cooperation: 'Zakończ współpracę',
  received_plans: 'Otrzymane plany',
  trainers: 'Trenerzy',
}
