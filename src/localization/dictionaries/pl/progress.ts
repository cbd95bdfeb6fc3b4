/**
 * Collects the Polish texts for charts, calculators, body measurements and training statistics.
 * Many are sentence fragments joined at run time, so their grammar has to match across objects. In
 * sum_unit_period_dif, "objętości" from volumes is already in the genitive to fit {{unit}}, and
 * the lower-case period names in overview.sections fit {{period}}: "Suma objętości za ostatni
 * miesiąc wzrosła w porównaniu z poprzednim". The verb is feminine because it agrees with "Suma".
 */
export const analytics = {
  header: 'Analiza',
  overview: {
    title: 'Przegląd',
  },
  sum: 'Suma',
  sum_unit_period_dif: 'Suma {{unit}} za ostatni {{period}} {{diff}} w porównaniu z poprzednim',
  volumes: 'objętości',
  weekly_muscle_volume: 'Tygodniowa objętość mięśni',
}

/**
 * power_taken states that no two of the user's bands may share a resistance, which lets resistance
 * tell bands apart. max_resistance_band_count uses the genitive plural "gum", which reads
 * correctly for limits of 2 and up.
 */
export const bands = {
  add_first_band_description: 'Dodaj pierwszą gumę oporową, naciskając +',
  band_description_opt: 'Opis gumy (opcjonalnie)',
  band_name: 'Nazwa gumy',
  band_power: 'Opór gumy',
  choose_band_color: 'Wybierz kolor gumy',
  edit_band: 'Edytuj gumę',
  max_resistance_band_count: 'Możesz wybrać do {{count}} gum oporowych',
  invalid_values: 'Nieprawidłowe wartości.',
  new_training_band: 'Nowa guma oporowa',
  no_training_bands: 'Brak gum oporowych',
  power_taken: 'Masz już gumę o takim oporze.',
  select_resistance_bands: 'Wybierz gumy oporowe',
  training_bands: 'Gumy oporowe',
}

/**
 * plates_per_side refers to one end of the bar: 100 kg in total on a 20 kg bar leaves 80 kg of
 * plates, so 40 kg per side.
 */
export const bar_calculator = {
  available_weight_is: 'Dostępny ciężar: {{weight}}',
  barbell: 'Gryf',
  barbell_weight: 'Waga gryfu',
  calculation: 'Obliczenia',
  enter_weight: 'Wpisz ciężar',
  plates_per_side: 'Talerze na stronę',
  title: 'Załaduj sztangę',
  to_many_plates: 'Za dużo talerzy',
  your_weights: 'Twoje talerze',
}

/**
 * The overview sentence comes in pieces: the start takes a verb through {{increase}}, and the end
 * adds the amount. UP with 2 kg gives "Twoja waga wzrosła" and "o 2 kg", so {{value}} must include
 * its unit. EQUAL makes a complete sentence without the end piece. cant_remove_last_weight
 * expresses the rule that at least one weight entry must remain.
 */
export const bodyweight = {
  add_bodyweight_measurement: 'Dodaj pomiar wagi',
  add_measurement: 'Dodaj pomiar',
  add_weight: 'Dodaj wagę',
  average_weight: 'Średnia waga',
  body_fat_level: 'Tkanka tłuszczowa',
  body_fat_short: '{{percent}}% tłuszczu',
  body_measurement: 'Pomiary ciała',
  bodyweight_involvement: 'Udział masy ciała',
  bodyweight_multiplier: 'Mnożnik masy ciała',
  cant_remove_last_weight: 'Nie możesz usunąć jedynego pomiaru wagi.',
  DOWN: 'spadła',
  EQUAL: 'się nie zmieniła',
  goal_achieved: 'Cel osiągnięty',
  last_measurement: 'Ostatni pomiar',
  max_weight: 'Najwyższa waga',
  measurements: 'Pomiary',
  min_weight: 'Najniższa waga',
  percentage_body_weight_involvement: 'Udział masy ciała w procentach',
  start_point: 'Początek',
  to_goal: 'do celu',
  UP: 'wzrosła',
  update_weight: 'Zaktualizuj wagę',
  weight: 'Waga',
  weight_measurements: 'Pomiary wagi',
  weight_overview_description_end: 'o {{value}}',
  weight_overview_description_start: 'Twoja waga {{increase}}',
  your_weight: 'Twoja waga',
}

/**
 * The same comparison is worded twice because of gender: the top-level higher is "większy",
 * agreeing with "pomiar", while progresses.higher is "wzrosła", agreeing with "Liczba". last_month
 * already contains its preposition, so it fits {{in}} directly: "Brak postępów w zeszłym
 * miesiącu". Centimetres are written into last_measurement_diff, so {{diff}} there must be a bare
 * number in that unit, whereas {{months}} must include its noun.
 */
export const overview = {
  bodypart: 'Partia ciała',
  higher: 'większy',
  last_month: 'w zeszłym miesiącu',
  lower: 'mniejszy',
  measurements: {
    forgotten_measurement: '{{bodyPart}}: od dawna nie było pomiaru.',
    last_measurement_diff: '{{bodyPart}}: pomiar o {{diff}} cm {{isHigher}} od poprzedniego.',
    no_measurements_message:
      'Nie masz jeszcze żadnych pomiarów. Dodaj pierwsze i śledź swoje postępy.',
    no_measurements_since: 'Ostatni pomiar był {{months}} temu.',
  },
  no_earlier: {
    Daily: 'Nie ma jeszcze wcześniejszego dnia do porównania',
    Monthly: 'Nie ma jeszcze wcześniejszego miesiąca do porównania',
    Weekly: 'Nie ma jeszcze wcześniejszego tygodnia do porównania',
    Yearly: 'Nie ma jeszcze wcześniejszego roku do porównania',
  },
  not_changed: 'bez zmian',
  progresses: {
    higher: 'wzrosła',
    lower: 'spadła',
    no_progresses_in: 'Brak postępów {{in}}',
    overview: 'Liczba progresji {{thisOrLast}} {{diff}} w porównaniu z poprzednim',
  },
  sections: {
    Daily: 'dzień',
    decreased: 'spadła',
    incerased: 'wzrosła',
    Monthly: 'miesiąc',
    the_same: 'nie zmieniła się',
    Weekly: 'tydzień',
    Yearly: 'rok',
  },
}

/**
 * The limit of 12 repetitions appears in both the key and the text, so changing it touches the two
 * together. {{feature_name}} should match the label of the setting it sends the user to, or the
 * instruction cannot be followed.
 */
export const rpe_rir_calculator = {
  description: 'Oszacuj, jaki ciężar podniesiesz przy innej liczbie powtórzeń i innym wysiłku.',
  feature_in_workout_tracker_footer:
    'Ten kalkulator działa też w dzienniku: włącz „{{feature_name}}” w ustawieniach treningu. Gdy podasz RIR/RPE i liczbę powtórzeń, aplikacja sama obliczy sugerowany ciężar, więc nie musisz tu wracać.',
  last_set: 'Ostatnia seria',
  min_weight_increment: 'Najmniejszy skok ciężaru',
  next_set: 'Następna seria',
  number_of_reps_cannot_exceed_12: 'Liczba powtórzeń nie może przekraczać 12',
  title: 'Kalkulator RIR/RPE',
}

/**
 * weight_left_overview needs {{value}} with its unit, as the text adds none.
 * since_last_measurement is lower case because it continues a phrase, and total_weight_lifted_is
 * stops before the figure that completes it. The two monthly volume sentences cover a larger and a
 * smaller result, not an equal one.
 */
export const statistics = {
  average_duration: 'Średni czas trwania',
  average_reps_per_set: 'Średnio powtórzeń w serii',
  average_sets_per_exercise: 'Średnio serii w ćwiczeniu',
  best_1rm: 'Najlepszy 1RM',
  best_volume_in_exercise: 'Największa objętość w ćwiczeniu',
  since_last_measurement: 'od ostatniego pomiaru',
  statistics: 'Statystyki',
  total_exercises: 'Suma ćwiczeń',
  total_reps: 'Suma powtórzeń',
  total_series: 'Suma serii',
  total_time_spent_on_gym: 'Łączny czas na siłowni',
  total_volume: 'Łączna objętość',
  total_weight: 'Łączny ciężar',
  total_weight_lifted: 'Łącznie podniesiono',
  total_weight_lifted_is: 'Łączny podniesiony ciężar to',
  weight_left_overview: 'Do celu brakuje {{value}}!',
  you_have_higher_workout_volume_last_month_rather_than_previous_month:
    'Objętość treningowa w ostatnim miesiącu była większa niż w poprzednim',
  you_have_lower_workout_volume_last_month_rather_than_previous_month:
    'Objętość treningowa w ostatnim miesiącu była mniejsza niż w poprzednim',
  your_goal: 'Twój cel',
}
