/**
 * Supplies the Polish texts for building a mesocycle out of weeks and units, and for generating a
 * single workout. Both objects are plain constants read by key, so keys and the {{name}}
 * placeholder must keep their spelling while the wording may change. The legend nests three
 * periods: a one-week microcycle, a mesocycle of 2 to 6 weeks, and a macrocycle of 6 to 12 months.
 * unit_plural follows the Polish plural categories: 1 jednostka, 3 jednostki, 5 jednostek, but 12
 * jednostek and 22 jednostki, because few covers endings 2 to 4 except 12 to 14. Its forms hold no
 * number, so the count is shown separately.
 */
export const cycles_gen = {
  define_mesocycle: {
    title: 'Ułóż mezocykl',
  },
  define_microcycle: {
    description: 'Dodaj ćwiczenia do każdej jednostki tygodnia treningowego.',
    title: 'Ułóż mikrocykl',
  },
  enter_template_name: 'Wpisz nazwę szablonu',
  header: {
    DROPSET: 'Dropset',
    MYO_REPS: 'Myo-reps',
    NORMAL: 'Serie robocze',
    WARM_UP: 'Serie rozgrzewkowe',
  },
  legend: {
    macrocycle: {
      description:
        'Makrocykl to najdłuższy okres treningowy. Składa się z kilku mezocykli i trwa zwykle od 6 do 12 miesięcy.',
      title: 'Makrocykl',
    },
    mesocycle: {
      description: 'Mezocykl to okres treningowy trwający zwykle od 2 do 6 tygodni.',
      title: 'Mezocykl',
    },
    microcycle: {
      description: 'Mikrocykl to najkrótszy okres treningowy, trwający tydzień.',
      title: 'Mikrocykl',
    },
  },
  load_workout_parameters: 'Wczytaj parametry treningu',
  merge_sets: 'Scal serie',
  microcycle_template_changed:
    'Szablon mikrocyklu „{{name}}” został zmieniony. Chcesz go zaktualizować czy zapisać zmiany jako nowy szablon?',
  save_as_template_button: 'Zapisz jako szablon',
  save_as_template_description: 'Zapisać ten mikrocykl jako szablon?',
  select_number_of_units: {
    footer: 'Ile jednostek treningowych ma mieć mikrocykl?',
    header_title: 'Wybierz liczbę jednostek',
    title: 'Liczba jednostek',
  },
  select_number_of_weeks: {
    footer: 'Ile tygodni ma trwać mezocykl?',
    header_title: 'Wybierz liczbę tygodni',
    title: 'Liczba tygodni',
  },
  select_parameters_template: 'Wybierz szablon parametrów',
  select_unit: 'Wybierz jednostkę',
  split_sets: 'Rozdziel serie',
  tab_bar: {
    hide_exercise_illustrations: 'Ukryj ilustracje ćwiczeń',
    rest_time_field_options: 'Opcje pola przerwy',
    save_as_template: 'Zapisz jako szablon',
    sets_field_options: 'Opcje pola serii',
    show_exercise_illustrations: 'Pokaż ilustracje ćwiczeń',
    switch_to_keyboard: 'Wpisuj z klawiatury',
    switch_to_segmented_control: 'Wybieraj przełącznikiem',
    switch_to_spinner: 'Wybieraj pokrętłem',
    switch_to_text_field: 'Wpisuj w polu tekstowym',
    template_saved_toast: 'Szablon zapisany!',
    template_updated_toast: 'Szablon zaktualizowany!',
  },
  template: 'Szablon',
  title: 'Generator mezocyklu',
  unit: 'Jednostka',
  unit_name: 'Nazwa jednostki',
  unit_plural: {
    few: 'jednostki',
    many: 'jednostek',
    one: 'jednostka',
    other: 'jednostek',
  },
  workout_parameters: 'Parametry treningu',
}

/**
 * The tips in content form an array, so they are told apart by position, and their order carries
 * advice: compound lifts come first, supplementary work later. In workout_types the noun form
 * follows the last number of each range, as Polish requires: "3–4 serie" but "3–5 serii", "1–3
 * powtórzenia" but "4–6 powtórzeń". Changing a range can therefore mean changing the noun too. The
 * ranges separate the types by volume: strength gives 16 to 36 repetitions per exercise (4×4 to
 * 6×6), power only 3 to 15, and endurance 24 to 60. They are prose, so editing them alters no
 * calculation.
 */
export const workout_generator = {
  accessory_exercises: 'Ćwiczenia akcesoryjne',
  accessory_exercises_subtitle: 'Mniejsze ćwiczenia, które uzupełniają trening.',
  add_accessory_exercises: 'Dodaj ćwiczenia akcesoryjne',
  add_main_exercises: 'Dodaj ćwiczenia główne',
  find_out_more_modal: {
    content: [
      {
        description:
          'Przysiady, martwe ciągi, wyciskania i wiosłowania rób na początku, póki masz siłę. Angażują wiele mięśni naraz i pozwalają dźwigać najwięcej.',
        title: 'Zacznij od ćwiczeń wielostawowych',
      },
      {
        description:
          'Kiedy tylko możesz, dokładaj w głównych ćwiczeniach trochę ciężaru lub jedno powtórzenie. Najwięcej siły dają małe kroki przez wiele tygodni.',
        title: 'Rób postępy w podstawach',
      },
      {
        description:
          'Lżejszymi ćwiczeniami trenuj mięśnie pomijane w głównych bojach lub te, które chcesz podciągnąć.',
        title: 'Dodaj ćwiczenia uzupełniające',
      },
      {
        description:
          'Rozłóż serie w tygodniu na wszystkie grupy mięśniowe i trenuj plecy tak samo mocno jak klatkę.',
        title: 'Dbaj o równowagę mięśniową',
      },
    ],
    footnote:
      'Dopasuj każdy plan do swojego poziomu, celów i zdrowia. W razie wątpliwości poradź się trenera lub lekarza.',
    title: 'Jak planować trening 🧠📝',
  },
  generated_workout: 'Wygenerowany trening',
  include_warm_ups: 'Dodaj rozgrzewkę',
  main_exercises: 'Ćwiczenia główne',
  main_exercises_subtitle: 'Duże boje, na których opiera się trening.',
  select_number_of_series_for_each_exercise: 'Wybierz liczbę serii w każdym ćwiczeniu',
  select_workout_type: 'Wybierz typ treningu',
  warm_up_series: 'Serie rozgrzewkowe',
  workout_types: {
    endurance: {
      description: 'Wytrzymuj dłużej. Zwykle 2–3 serie po 12–20 powtórzeń z mniejszym ciężarem.',
      title: 'Wytrzymałość 🏃‍♂️',
    },
    hypertrophy: {
      description: 'Buduj mięśnie. Zwykle 3–4 serie po 8–12 powtórzeń z umiarkowanym ciężarem.',
      title: 'Hipertrofia 💪',
    },
    power: {
      description:
        'Dźwigaj ciężko i szybko. Zwykle 3–5 serii po 1–3 powtórzenia z długimi przerwami.',
      title: 'Moc ⚡',
    },
    strength: {
      description: 'Buduj siłę. Zwykle 4–6 serii po 4–6 powtórzeń z dużym ciężarem.',
      title: 'Siła 🏋️‍♂️',
    },
  },
}
