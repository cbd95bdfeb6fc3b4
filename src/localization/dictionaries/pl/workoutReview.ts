/**
 * Covers the Polish wording around the start and end of a workout: choosing how to begin, checking
 * and saving the result, sharing it, and opening its details later. The constants are independent
 * of each other and hold no state. Most of the decisions sit in the saving texts, where incomplete
 * sets and changes to the routine each give the user a choice.
 */
export const new_workout_sheet = {
  generate_schema: 'Wygeneruj schemat',
  generate_schema_desc:
    'Wybierz cel i ćwiczenia, aby szybko utworzyć prosty szablon treningu. Potem dopasuj go do swoich potrzeb',
  new_workout: 'Nowy trening',
  new_workout_footer: 'Ułóż trening, wybierając kolejne ćwiczenia.',
  repeat_workout: 'Powtórz trening',
  repeat_workout_desc: 'Powtórz trening z dziennika',
  repeat_workout_from_routine: 'Powtórz trening z rutyny',
}

/**
 * The phrase in workout_created_with ends on the preposition "w", so it reads as complete only
 * when a name is placed directly after it.
 */
export const share_workout = {
  copy_to_clipboard: 'Kopiuj do schowka',
  full_screen: 'Pełny ekran',
  no_images_to_share: 'Brak obrazów do udostępnienia',
  other_share_options: 'Inne opcje udostępniania',
  preview: 'Podgląd',
  select_content: 'Wybierz zawartość',
  share_snapchat: 'Udostępnij na Snapchacie',
  workout_copied_to_clipboard_message:
    'Trening skopiowano do schowka. Wklej go pod postem lub w wiadomości.',
  workout_created_with: 'Trening zapisany w',
}

/**
 * Incomplete sets can be filled in or removed, and the two button texts, complete and
 * discard_invalid_sets, answer the question asked in have_note_completed_all_series_description.
 * In routine_diff a heading ending in a colon comes before a counted noun, giving "Dodano: 1
 * seria", "Dodano: 2 serie" or "Usunięto: 5 serii". The hour limit uses the abbreviation "godz.",
 * which stays the same for 1 and 5 and so needs no plural forms. The two
 * routine_modified_description texts give the reason first and the advice second.
 */
export const submit_workout = {
  all_workout_incorrect: 'Brak danych',
  all_workout_incorrect_description: 'Uzupełnij brakujące serie',
  clone_featured_routine_message:
    'Aby lepiej śledzić postępy, zduplikuj tę rutynę i używaj jej jako własnej. Dopasujesz ją do siebie i zobaczysz, jak poprawiają się wyniki.',
  clone_this_routine: 'Duplikuj rutynę',
  complete: 'Wróć do serii',
  complete_missing_sets: 'Uzupełnij brakujące serie',
  create_new_routine: 'Utwórz nową rutynę',
  create_new_routine_for_workout_description:
    'Z tego treningu możesz utworzyć nową rutynę, aby lepiej śledzić swoje osiągnięcia.',
  discard_invalid_sets: 'Usuń niepełne serie',
  enter_name_for_routine: 'Wpisz nazwę rutyny',
  have_note_completed_all_series: 'Nie wszystkie serie są ukończone.',
  have_note_completed_all_series_description:
    'Chcesz uzupełnić brakujące dane czy zakończyć trening i usunąć niepełne serie?',
  missing_sets_description: 'Masz puste serie. Zakończyć trening i je usunąć?',
  name_cannot_be_empty: 'Nazwa nie może być pusta',
  new_routine_will_be_created: 'Zostanie utworzona nowa rutyna',
  number_of_exercises: 'Liczba ćwiczeń',
  routine_diff: {
    added: 'Dodano:',
    exercise: {
      few: '{{count}} ćwiczenia',
      one: '{{count}} ćwiczenie',
      other: '{{count}} ćwiczeń',
    },
    removed: 'Usunięto:',
    reordered_exercises: 'Zmieniono kolejność ćwiczeń',
    set: {
      few: '{{count}} serie',
      one: '{{count}} seria',
      other: '{{count}} serii',
    },
  },
  routine_has_been_modified: 'Rutyna została zmieniona',
  routine_modified_description_1:
    'Dodanie lub usunięcie ćwiczeń w tej rutynie zaburzyłoby wykresy objętości.',
  routine_modified_description_2: 'Utwórz nową rutynę, aby dalej śledzić osiągnięcia.',
  select_photo: 'Wybierz zdjęcie',
  share_workout_on_trenvo: 'Udostępnij trening w Trenvo',
  update_results: 'Zaktualizuj wszystkie wyniki',
  update_results_description:
    'Przenosi do rutyny przerwy, powtórzenia, ciężary oraz dodane i usunięte serie z tego treningu',
  workout_cant_be_longer: 'Trening nie może trwać dłużej niż {{hours}} godz.',
  workout_name_is_required: 'Podaj nazwę treningu',
}

/**
 * The not_found text stands in for the details when a workout cannot be located, so it has to make
 * sense without any other content.
 */
export const workout_details = {
  achievements: 'Osiągnięcia',
  header: 'Szczegóły',
  not_found: 'Nie znaleziono treningu',
  show_summary: 'Pokaż podsumowanie',
}
