/**
 * Supplies the Polish wording for browsing, filtering, creating and adding exercises. Polish nouns
 * change with number, so several groups hold separate plural forms, and the key picked decides the
 * ending: one gives Ćwiczenie, few gives Ćwiczenia, other and zero give Ćwiczeń. Where an
 * abbreviation or a fixed phrase does not change, the forms repeat the same text, as in
 * reps_plural, where a range of "8-12" gives „8-12 powt.” either way. Short forms such as „Obj.”
 * and „Przer.” stand beside full words, so keep them short.
 */
export const exercise = {
  add_exercise: 'Dodaj ćwiczenie',
  add_exercises_from_logs: 'Dodaj ćwiczenia z dziennika',
  add_new_exercise: 'Dodaj nowe ćwiczenie',
  alternative_exercises: 'Zamienniki',
  change_exercise: 'Zmień ćwiczenie',
  current_record: 'Aktualny rekord',
  delete_exercise: 'Usuń ćwiczenie',
  double_counted_volume: 'Objętość liczona podwójnie',
  edit_exercise: 'Edytuj ćwiczenie',
  exercise_is_missing: 'Brakuje ćwiczenia',
  exercise_list: 'Lista ćwiczeń',
  exercise_name: 'Nazwa ćwiczenia',
  exercise_name_in_english: 'Nazwa ćwiczenia po angielsku',
  exercise_plural: {
    few: 'Ćwiczenia',
    one: 'Ćwiczenie',
    other: 'Ćwiczeń',
    zero: 'Ćwiczeń',
  },
  exercises: 'Ćwiczenia',
  exercises_visibility: 'Widoczność ćwiczeń',
  filter: {
    active_filter: 'Aktywne filtry',
    count_selected: {
      few: 'Wybrano {{count}}',
      one: 'Wybrano {{count}}',
      other: 'Wybrano {{count}}',
    },
    no_active_filter: 'Brak aktywnych filtrów',
    select: 'Wybierz',
  },
  hide_other_users_exercises: 'Ukryj ćwiczenia innych',
  historical_data: 'Wcześniejsze wyniki',
  history: 'Historia',
  library: 'Biblioteka',
  muscle_group: 'Grupa mięśniowa',
  my_exercise_list: 'Moje ćwiczenia',
  new_exercise: 'Nowe ćwiczenie',
  next_rest_time: 'Przer.',
  no_exercises: 'Brak ćwiczeń',
  not_found: 'Nie znaleziono ćwiczenia',
  notes: {
    clear_notes_button: 'Wyczyść notatki',
    clear_notes_description: 'Czy na pewno chcesz wyczyścić notatki?',
  },
  performed_exercises: 'Wykonane ćwiczenia',
  primary_muscle: 'Główny mięsień',
  public_exercise: 'Ćwiczenie publiczne',
  record: 'Rekord',
  repetitions: 'Powtórzenia',
  reps: 'powt.',
  reps_performed: 'Wykonane powtórzenia',
  reps_plural: { one: '{{range}} powt.', other: '{{range}} powt.' },
  search_exercises: 'Szukaj ćwiczeń',
  show_exercise: 'Pokaż ćwiczenie',
  show_exercise_statistics: 'Pokaż statystyki ćwiczenia',
  this_exercise_is_created_by: 'Ćwiczenie zweryfikowane przez {{name}}.',
  verified_exercise: 'Zweryfikowane ćwiczenie',
  vol: 'Obj.',
  volume: 'Objętość',
  weight: 'Ciężar',
  weight_lifted: 'Podniesiony ciężar',
  weight_type: 'Typ obciążenia',
}

/**
 * Only the form for one differs, because Polish says „1 raz” but „razy” for other whole numbers: 1
 * gives „Użyto 1 raz”, while 3 and 5 give „Użyto 3 razy” and „Użyto 5 razy”.
 */
export const exercise_details = {
  secondary_muscles: 'Mięśnie pomocnicze',
  trenvo_library: 'Ćwiczenie z biblioteki Trenvo™',
  used_times: {
    few: 'Użyto {{count}} razy',
    one: 'Użyto {{count}} raz',
    other: 'Użyto {{count}} razy',
  },
}

/**
 * The labels cover two tabs, filtering and sorting. The entries starting with „Według” are phrases
 * that complete a choice, so they need the genitive case that follows that word.
 */
export const exercise_filters = {
  alphabetically: 'Alfabetycznie',
  by_body_part: 'Według partii ciała',
  by_popularity: 'Według popularności',
  by_weight_type: 'Według typu obciążenia',
  filter_tab: 'Filtruj',
  header: 'Filtry',
  remove_filters: 'Usuń filtry',
  sorter_tab: 'Sortuj',
  subgroup: 'Podgrupa',
}

/**
 * The bodyweight footer explains the multiplier with push-ups: 0.7 of body mass, so a person of 80
 * kg lifts about 56 kg per rep. Double volume means that 10 reps at 20 kg count as 400 kg and not
 * 200 kg, for exercises done with one arm or leg. locked_footer names the three fields that freeze
 * once others use the exercise: name, weight type and unit. Keys such as 'weight-reps' contain a
 * hyphen and must stay quoted to be valid property names.
 */
export const exercise_form = {
  bodyweight_involved: 'Uwzględnij masę ciała',
  bodyweight_involved_footer:
    'Używany jest mnożnik masy ciała. Na przykład w pompkach podnosisz około 70% masy ciała, więc mnożnik wynosi 0,7',
  copy_from_another_exercise: 'Kopiuj z innego ćwiczenia',
  description: 'Opis',
  double_volume: 'Podwójna objętość',
  double_volume_footer: 'Objętość liczy się podwójnie w ćwiczeniach na jedną rękę lub nogę.',
  locked_footer:
    'Inni już wykonują to ćwiczenie, więc jego nazwy, typu obciążenia i jednostki miary nie można już zmienić.',
  measure_unit: {
    'band-reps': {
      description: '',
      short_description: 'Guma oporowa, powtórzenia',
    },
    reps: {
      description: 'Ćwiczenia izometryczne, rozciąganie dynamiczne, brzuszki',
      short_description: 'Powtórzenia',
    },
    time: {
      description: 'Ćwiczenia na czas, np. rozciąganie statyczne, rozgrzewka',
      short_description: 'Czas',
    },
    'weight-reps': {
      description: 'Klasyczne ćwiczenia, np. wyciskanie leżąc, wiosłowanie hantlem',
      short_description: 'Ciężar, powtórzenia',
    },
    'weight-time': {
      description: 'Ćwiczenia izometryczne i statyczne, np. tabata, deska',
      short_description: 'Ciężar, czas',
    },
  },
  muscle_groups: 'Grupy mięśniowe',
  public_exercise_footer:
    'Trenvo może poprawić ćwiczenie publiczne, jeśli tego wymaga, lub usunąć je, jeśli takie już istnieje.',
  public_exercise_require_additional_translation:
    'Ćwiczenie publiczne wymaga dodatkowego tłumaczenia',
  unit_of_measure: 'Jednostka miary',
  validation: {
    body_part: 'Wybierz co najmniej jedną grupę mięśniową',
    measure_unit: 'Wybierz jednostkę miary',
    name: 'Brakuje nazwy ćwiczenia',
    save_unexpected_error: 'Nie udało się zapisać ćwiczenia z powodu nieoczekiwanego błędu',
    secondary_language: 'Brakuje tłumaczenia',
    weight_type: 'Wybierz typ obciążenia',
  },
}

/**
 * The form for one leaves out the number, and zero repeats it, so a button with nothing selected
 * still reads „Dodaj ćwiczenie”. The few form with a count of 3 gives „Dodaj 3 ćwiczenia”, and the
 * other form with 5 gives „Dodaj 5 ćwiczeń”.
 */
export const exercise_list = {
  add_exercises: {
    few: 'Dodaj {{count}} ćwiczenia',
    one: 'Dodaj ćwiczenie',
    other: 'Dodaj {{count}} ćwiczeń',
    zero: 'Dodaj ćwiczenie',
  },
}
