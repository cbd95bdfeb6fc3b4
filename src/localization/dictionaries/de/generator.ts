/**
 * Holds the German texts of two planning tools, one that lays out a mesocycle week by week and one
 * that puts together a single workout. Here "Einheit" means a training session, not a unit of
 * measure. The legend defines nested periods: a microcycle lasts one week, so a mesocycle of 4
 * weeks spans 4 of them, and several mesocycles make a macrocycle. The members of header are
 * written in capitals as identifiers of set types and must stay as they are. A changed template
 * can be updated or saved anew, and each outcome has its own toast.
 */
export const cycles_gen = {
  define_mesocycle: {
    title: 'Mesozyklus festlegen',
  },
  define_microcycle: {
    description: 'Füge jeder Einheit deiner Trainingswoche Übungen hinzu.',
    title: 'Mikrozyklus festlegen',
  },
  enter_template_name: 'Wie soll die Vorlage heißen?',
  header: {
    DROPSET: 'Dropsatz',
    MYO_REPS: 'Myo-Reps',
    NORMAL: 'Arbeitssätze',
    WARM_UP: 'Aufwärmsätze',
  },
  legend: {
    macrocycle: {
      description:
        'Ein Makrozyklus ist der längste Trainingsabschnitt. Er besteht aus mehreren Mesozyklen und dauert meist 6 bis 12 Monate.',
      title: 'Makrozyklus',
    },
    mesocycle: {
      description: 'Ein Mesozyklus ist ein Trainingsabschnitt von meist 2 bis 6 Wochen.',
      title: 'Mesozyklus',
    },
    microcycle: {
      description: 'Ein Mikrozyklus ist der kürzeste Trainingsabschnitt und dauert eine Woche.',
      title: 'Mikrozyklus',
    },
  },
  load_workout_parameters: 'Trainingswerte laden',
  merge_sets: 'Sätze zusammenfassen',
  microcycle_template_changed:
    'Du hast die Mikrozyklus-Vorlage „{{name}}“ geändert. Möchtest du die Vorlage aktualisieren oder eine neue speichern?',
  save_as_template_button: 'Als Vorlage speichern',
  save_as_template_description: 'Möchtest du diesen Mikrozyklus als Vorlage speichern?',
  select_number_of_units: {
    footer: 'Wie viele Einheiten soll der Mikrozyklus haben?',
    header_title: 'Anzahl der Einheiten wählen',
    title: 'Anzahl der Einheiten',
  },
  select_number_of_weeks: {
    footer: 'Wie viele Wochen soll der Mesozyklus dauern?',
    header_title: 'Anzahl der Wochen wählen',
    title: 'Anzahl der Wochen',
  },
  select_parameters_template: 'Vorlage für Trainingswerte wählen',
  select_unit: 'Einheit wählen',
  split_sets: 'Sätze aufteilen',
  tab_bar: {
    hide_exercise_illustrations: 'Übungsbilder ausblenden',
    rest_time_field_options: 'Eingabe der Pausenzeit',
    save_as_template: 'Als Vorlage speichern',
    sets_field_options: 'Eingabe der Sätze',
    show_exercise_illustrations: 'Übungsbilder anzeigen',
    switch_to_keyboard: 'Tastatur verwenden',
    switch_to_segmented_control: 'Schaltflächen verwenden',
    switch_to_spinner: 'Auswahlrad verwenden',
    switch_to_text_field: 'Textfeld verwenden',
    template_saved_toast: 'Vorlage gespeichert!',
    template_updated_toast: 'Vorlage aktualisiert!',
  },
  template: 'Vorlage',
  title: 'Mesozyklus-Generator',
  unit: 'Einheit',
  unit_name: 'Name der Einheit',
  unit_plural: {
    few: 'Einheiten',
    many: 'Einheiten',
    one: 'Einheit',
    other: 'Einheiten',
  },
  workout_parameters: 'Trainingswerte',
}

/**
 * The advice in find_out_more_modal is a list whose order carries meaning: the big lifts come
 * first, then progress, accessories and balance, and the comparison with English goes by index.
 * The ranges under workout_types are plain prose, so editing them changes what the user reads and
 * no calculation in this object. They are meant to set the types apart: strength comes to 16 to 36
 * repetitions per exercise (4 × 4 to 6 × 6), endurance to 24 to 60 (2 × 12 to 3 × 20). Some emoji
 * are several characters joined invisibly, so replace them whole.
 */
export const workout_generator = {
  accessory_exercises: 'Zusatzübungen',
  accessory_exercises_subtitle: 'Kleinere Übungen, die dein Workout abrunden.',
  add_accessory_exercises: 'Zusatzübungen hinzufügen',
  add_main_exercises: 'Hauptübungen hinzufügen',
  find_out_more_modal: {
    content: [
      {
        description:
          'Kniebeugen, Kreuzheben, Drücken und Rudern kommen zuerst, solange du frisch bist. Sie fordern mehrere Muskeln auf einmal, und hier bewegst du das meiste Gewicht.',
        title: 'Starte mit Grundübungen',
      },
      {
        description:
          'Pack bei deinen Hauptübungen ein bisschen Gewicht oder eine Wiederholung drauf, wann immer es geht. Viele kleine Schritte machen dich am Ende am stärksten.',
        title: 'Steigere dich bei den Basics',
      },
      {
        description:
          'Nimm leichtere Übungen für Muskeln, die bei den großen Übungen zu kurz kommen oder die du gezielt aufbauen willst.',
        title: 'Ergänze Zusatzübungen',
      },
      {
        description:
          'Verteile deine Sätze über die Woche auf alle Muskelgruppen und trainiere den Rücken genauso hart wie die Brust.',
        title: 'Halte deine Muskeln im Gleichgewicht',
      },
    ],
    footnote:
      'Pass jeden Plan an dein Level, deine Ziele und deine Gesundheit an. Wenn du unsicher bist, frag einen Coach oder lass dich ärztlich beraten.',
    title: 'So planst du dein Training 🧠📝',
  },
  generated_workout: 'Generiertes Workout',
  include_warm_ups: 'Mit Aufwärmsätzen',
  main_exercises: 'Hauptübungen',
  main_exercises_subtitle: 'Die großen Übungen, auf denen dein Workout aufbaut.',
  select_number_of_series_for_each_exercise: 'Anzahl der Sätze pro Übung wählen',
  select_workout_type: 'Trainingsart wählen',
  warm_up_series: 'Aufwärmsätze',
  workout_types: {
    endurance: {
      description:
        'Halte länger durch. Meist 2–3 Sätze mit 12–20 Wiederholungen und leichten Gewichten.',
      title: 'Kraftausdauer 🏃‍♂️',
    },
    hypertrophy: {
      description:
        'Bau Muskeln auf. Meist 3–4 Sätze mit 8–12 Wiederholungen und mittleren Gewichten.',
      title: 'Muskelaufbau 💪',
    },
    power: {
      description:
        'Beweg schwere Gewichte schnell. Meist 3–5 Sätze mit 1–3 Wiederholungen und langen Pausen.',
      title: 'Schnellkraft ⚡',
    },
    strength: {
      description: 'Werde stärker. Meist 4–6 Sätze mit 4–6 Wiederholungen und schweren Gewichten.',
      title: 'Maximalkraft 🏋️‍♂️',
    },
  },
}
