/**
 * Gives the Polish texts for editing, testing, running and listing workout plans. A plan is made
 * of blocks, blocks of weeks, and weeks of workouts, and the error texts follow that order: no
 * blocks, a block without weeks, a week without workouts. An empty block can be filled or removed,
 * and an empty week removed. min_values_higher_than_max_values covers reversed ranges such as
 * 12–8. The set summaries put {{count}} after a colon, so one and other can share a wording: 3
 * sets and 12 minutes give "Serie: 3, łącznie 12 min". {{reps}} must bring its own noun, since the
 * text adds none.
 */
export const workout_blocks = {
  add_block: 'Dodaj blok',
  add_empty_block: 'Dodaj pusty blok',
  add_empty_week: 'Dodaj pusty tydzień',
  add_unit: 'Dodaj jednostkę',
  add_week: 'Dodaj tydzień',
  add_workout: 'Dodaj trening',
  block: 'Blok',
  blocks: 'Bloki',
  copy_another_plan: 'Kopiuj inny plan',
  copy_from_current_plan: 'Kopiuj z bieżącego planu',
  create_mesocycle: 'Utwórz mezocykl',
  create_microcycle: 'Utwórz mikrocykl',
  description: 'Opis',
  edit_block_name: 'Zmień nazwę bloku',
  errors: {
    min_values_higher_than_max_values:
      'W niektórych ćwiczeniach minimum powtórzeń lub czasu jest większe niż maksimum. Przejrzyj treningi i popraw wartości.',
    missing_blocks: {
      subtitle: 'W planie treningowym nie ma jeszcze żadnego bloku',
      title: 'Brak bloków',
    },
    missing_plan_name: 'Brakuje nazwy planu',
    missing_weeks_in_block: {
      add_weeks: 'Dodaj tygodnie',
      remove_empty_block: 'Usuń pusty blok',
      subtitle: 'W bloku „{{blockName}}” nie ma jeszcze żadnego tygodnia.',
      title: 'Brak tygodni',
    },
    missing_workouts_in_week: {
      remove_empty_week: 'Usuń pusty tydzień',
      subtitle: 'W tygodniu „{{weekName}}” nie ma jeszcze żadnego treningu.',
      title: 'Brak jednostek treningowych',
    },
  },
  microcycle_generator: 'Generator mikrocyklu',
  move_weeks: 'Przenieś tygodnie',
  move_weeks_from_block: 'Przenieś tygodnie z bloku {{blockSequence}}',
  move_workouts: 'Przenieś treningi',
  move_workouts_from_week: 'Przenieś treningi z tygodnia {{weekSequence}}',
  number_minutes_in_number_series: {
    one: 'Serie: {{count}}, łącznie {{minutesCount}} min',
    other: 'Serie: {{count}}, łącznie {{minutesCount}} min',
  },
  number_reps_in_number_series: {
    one: 'Serie: {{count}}, łącznie {{reps}}',
    other: 'Serie: {{count}}, łącznie {{reps}}',
  },
  plan_name: 'Nazwa planu',
  preferred_gender: 'Preferowana płeć',
  remove_week: 'Usuń tydzień',
  reorder_workouts: 'Zmień kolejność treningów',
  reset_plan_title: 'Czy na pewno chcesz wyczyścić plan?',
  select_block: 'Wybierz blok',
  select_load_indicator: 'Wybierz wskaźnik obciążenia',
  select_load_indicator_description: 'Wybierz, jak plan określa intensywność serii.',
  select_week: 'Wybierz tydzień',
  weeks: 'Tygodnie',
  workout_units: 'Jednostki treningowe',
}

/**
 * The test description is a single string whose \n marks form the list, so they must survive
 * editing. The intro promises six preliminary and three main sets, and the lists below it hold
 * exactly that many lines; adding a step means changing the number word too. Percentages refer to
 * the expected max, not a measured one: with 100 kg expected, the sets climb through 40, 50, 60,
 * 70, 80 and 85 kg, then 92, 97 and at least 100 kg. Repetitions fall from 10 to 1 as the load
 * rises.
 */
export const workout_plan_pre_workout = {
  select_exercises_for_pre_workout: 'Wybierz ćwiczenia do treningu testowego',
  start_pre_training: 'Zacznij trening testowy',
  test_workout_description:
    'Rozgrzej się w sześciu seriach wstępnych, a potem zrób trzy serie główne. Procenty odnoszą się do spodziewanego maksa.\n\nSerie wstępne:\n• 10 powt. na 40%\n• 8 powt. na 50%\n• 5 powt. na 60%\n• 3 powt. na 70%\n• 2 powt. na 80%\n• 1 powt. na 85%\n\nSerie główne:\n• 1 powt. na 92%\n• 1 powt. na 97%\n• 1 powt. na 100% lub więcej',
  test_your_maxes: 'Sprawdź swoje maksy',
  your_maxes: 'Twoje maksy',
}

/**
 * Abandoning and removing a session are separate actions, each with its own confirmation question.
 * The texts also state a rule: a new session cannot start while another plan session is active.
 * The status keys are capitalised, unlike the other keys here, and a lookup by status value needs
 * that exact spelling. Their translations are feminine to agree with "sesja".
 */
export const workout_plan_session = {
  abandon_plan_session_title: 'Czy na pewno chcesz porzucić sesję planu?',
  abandon_session: 'Porzuć sesję',
  another_session_is_active: 'Inna sesja planu jest już aktywna.',
  another_session_is_active_description:
    'Nie możesz zacząć nowej sesji, bo inna sesja planu jest już aktywna.',
  remove_plan_session: 'Usuń sesję',
  remove_plan_session_title: 'Czy na pewno chcesz usunąć sesję planu?',
  resume_session: 'Wznów sesję',
  sessions: 'Sesje',
  status: {
    Abandoned: 'Porzucona',
    Active: 'Aktywna',
    Completed: 'Ukończona',
    Paused: 'Wstrzymana',
  },
}

/**
 * The intensity note sets out how loads are computed: a set of 8–12 repetitions uses the lower
 * bound, so the weight is the one for 8, which is heavier than for 12. The baseline is fixed
 * before the plan starts, and skipping the 1RM test leaves weights uncalculated. indicator_hint
 * has text for ONE_RM alone. changed_elsewhere warns that saving again replaces the other edit,
 * while saved_without_photo reports partial success: the plan is stored and just the photo failed.
 * Load indicator wording is repeated in workout_blocks, so edit both places together.
 */
export const workout_plans = {
  copy_from_routine: 'Kopiuj z rutyny',
  copy_from_routine_description: 'Utwórz jednostkę treningową na podstawie rutyny.',
  copy_from_workout_log: 'Kopiuj z dziennika',
  copy_from_workout_log_description:
    'Utwórz jednostkę treningową na podstawie wcześniejszego treningu.',
  create_empty_unit: 'Utwórz pustą jednostkę',
  create_new_plan: 'Utwórz nowy plan',
  current_block: 'Bieżący blok',
  current_week: 'Bieżący tydzień',
  discard_changes_title: 'Czy na pewno chcesz odrzucić zmiany w planie?',
  edit_plan: 'Edytuj plan',
  how_to: {
    section_title: 'Jak zacząć',
  },
  last_workout_different_alert: {
    continue_with_last_workout: 'Jak na ostatnim treningu',
    continue_with_plan: 'Zgodnie z planem',
    description:
      'Ćwiczenia w tym treningu zostały zmienione. Chcesz trenować zgodnie z planem czy użyć ćwiczeń z ostatniego treningu?',
    title: 'Zmiany w treningu',
  },
  load_indicator: {
    indicator: {
      ONE_RM: '1RM',
      RIR: 'RIR',
      RPE: 'RPE',
    },
    indicator_hint: {
      ONE_RM: 'Ciężar to procent tego, co możesz podnieść jeden raz.',
    },
    loss_description:
      'Intensywności z tego planu nie da się przeliczyć na {{indicator}} bez strat.',
    subtitle: 'Wybierz, jak plan określa intensywność serii.',
    title: 'Wskaźnik obciążenia',
  },
  my_plans: 'Moje plany',
  new_plan: 'Nowy plan',
  new_workout_unit: 'Nowa jednostka treningowa',
  no_folder: 'Bez folderu',
  no_plans_description:
    'Nie masz jeszcze planów treningowych. Utwórz pierwszy plan lub folder na plany.',
  no_plans_title: 'Brak planów treningowych',
  not_found: 'Nie znaleziono planu',
  plan_programming: 'Programowanie planu',
  plan_started: 'Plan rozpoczęty',
  program_periodization: 'Periodyzacja planu',
  requires_intensity_info: {
    content: [
      {
        description:
          'Plan oblicza ciężar w seriach na podstawie RIR, RPE lub procentu Twojego wyniku wyjściowego.',
        title: 'Obliczanie ciężaru',
      },
      {
        description:
          'Jeśli seria ma zakres powtórzeń, np. 8–12, ciężar jest liczony dla dolnej wartości, czyli 8 powtórzeń.',
        title: 'Zakres powtórzeń',
      },
    ],
    footnote:
      'Wynik wyjściowy ustalasz przed rozpoczęciem planu. Jeśli pominiesz test 1RM, ciężary nie zostaną obliczone.',
    title: 'Plan oblicza ciężar na podstawie aktualnych wyników',
  },
  changed_elsewhere:
    'Ten plan został w międzyczasie zmieniony gdzie indziej. Zapisz ponownie, aby zastąpić tamte zmiany swoimi.',
  saved_without_photo: 'Plan został zapisany, ale nie udało się przesłać zdjęcia.',
  select_load_indicator: 'Wybierz wskaźnik obciążenia',
  select_load_indicator_hint: 'Wskaźnik obciążenia określa, jak ciężka ma być każda seria.',
  select_workout_plan: 'Wybierz plan',
  start_plan_at_this_workout: 'Zacznij plan od tego treningu',
  start_planning: 'Zacznij planować',
  start_planning_description:
    'Trenuj po swojemu, tworząc własne plany. Przepisz plan od trenera lub zacznij od zera. Śledź postępy i dopasowuj treningi do swoich celów.',
  untitled: 'Bez tytułu',
  workout_plan: 'Plan treningowy',
  workout_plans: 'Plany treningowe',
}
