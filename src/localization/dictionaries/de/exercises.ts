/**
 * Holds the German texts for exercises: the library, details, filters, the form for creating one
 * and the button that adds several. The texts of exercise_name, repetitions and weight also serve
 * as column titles of the CSV export and must not contain a comma, or simple programs would split
 * the header in the wrong place. exercise_plural gives the bare noun without a number, so the
 * count has to be put next to it. In reps_plural the placeholder is range, which leaves room for a
 * span such as "8–12 Wdh.".
 */
export const exercise = {
  add_exercise: 'Übung hinzufügen',
  add_exercises_from_logs: 'Übungen aus dem Tagebuch hinzufügen',
  add_new_exercise: 'Neue Übung anlegen',
  alternative_exercises: 'Alternative Übungen',
  change_exercise: 'Übung wechseln',
  current_record: 'Aktueller Rekord',
  delete_exercise: 'Übung löschen',
  double_counted_volume: 'Volumen zählt doppelt',
  edit_exercise: 'Übung bearbeiten',
  exercise_is_missing: 'Füge mindestens eine Übung hinzu',
  exercise_list: 'Übungsliste',
  exercise_name: 'Übungsname',
  exercise_name_in_english: 'Englischer Name der Übung',
  exercise_plural: {
    few: 'Übungen',
    one: 'Übung',
    other: 'Übungen',
    zero: 'Übungen',
  },
  exercises: 'Übungen',
  exercises_visibility: 'Angezeigte Übungen',
  filter: {
    active_filter: 'Aktive Filter',
    count_selected: {
      few: '{{count}} ausgewählt',
      one: '{{count}} ausgewählt',
      other: '{{count}} ausgewählt',
    },
    no_active_filter: 'Keine Filter aktiv',
    select: 'Auswählen',
  },
  hide_other_users_exercises: 'Übungen anderer ausblenden',
  historical_data: 'Verlaufsdaten',
  history: 'Verlauf',
  library: 'Bibliothek',
  muscle_group: 'Muskelgruppe',
  my_exercise_list: 'Meine Übungen',
  new_exercise: 'Neue Übung',
  next_rest_time: 'Pause',
  no_exercises: 'Keine Übungen',
  not_found: 'Übung nicht gefunden',
  notes: {
    clear_notes_button: 'Notizen löschen',
    clear_notes_description: 'Notizen wirklich löschen?',
  },
  performed_exercises: 'Absolvierte Übungen',
  primary_muscle: 'Hauptmuskel',
  public_exercise: 'Öffentliche Übung',
  record: 'Rekord',
  repetitions: 'Wiederholungen',
  reps: 'Wdh.',
  reps_performed: 'Geschaffte Wiederholungen',
  reps_plural: { one: '{{range}} Wdh.', other: '{{range}} Wdh.' },
  search_exercises: 'Übungen suchen',
  show_exercise: 'Übung anzeigen',
  show_exercise_statistics: 'Übungsstatistik anzeigen',
  this_exercise_is_created_by: 'Diese Übung ist von {{name}} geprüft.',
  verified_exercise: 'Geprüfte Übung',
  vol: 'Volumen',
  volume: 'Volumen',
  weight: 'Gewicht',
  weight_lifted: 'Bewegtes Gewicht',
  weight_type: 'Gewichtsart',
}

/**
 * German needs only one and other, and the number is followed by "-mal" in both, as in "1-mal" and
 * "3-mal", so the three forms are the same on purpose.
 */
export const exercise_details = {
  secondary_muscles: 'Nebenmuskeln',
  trenvo_library: 'Aus der Trenvo™-Bibliothek',
  used_times: {
    few: '{{count}}-mal verwendet',
    one: '{{count}}-mal verwendet',
    other: '{{count}}-mal verwendet',
  },
}

/**
 * Sorting and filtering share this group: the texts with "Nach" and "Alphabetisch" name an order,
 * and subgroup refers to the order inside the groups.
 */
export const exercise_filters = {
  alphabetically: 'Alphabetisch',
  by_body_part: 'Nach Körperteil',
  by_popularity: 'Nach Beliebtheit',
  by_weight_type: 'Nach Gewichtsart',
  filter_tab: 'Filter',
  header: 'Filter',
  remove_filters: 'Filter entfernen',
  sorter_tab: 'Sortieren',
  subgroup: 'Innerhalb der Gruppen',
}

/**
 * The members of measure_unit are identifiers of the kinds of measurement; those with a hyphen
 * need quotes, and none may be translated. The example for body weight states the share twice, as
 * 70 % and as the factor 0,7, so both have to change together: at 80 kg it stands for 56 kg.
 * Doubled volume means that 10 repetitions with 20 kg count as 400 instead of 200. The name,
 * weight type and unit listed in locked_footer are the fields that become fixed once others train
 * with the exercise.
 */
export const exercise_form = {
  bodyweight_involved: 'Körpergewicht zählt mit',
  bodyweight_involved_footer:
    'Dein Körpergewicht wird mit einem Faktor eingerechnet. Bei Liegestützen bewegst du zum Beispiel etwa 70 % davon, der Faktor ist also 0,7',
  copy_from_another_exercise: 'Von anderer Übung kopieren',
  description: 'Beschreibung',
  double_volume: 'Doppeltes Volumen',
  double_volume_footer: 'Bei einarmigen und einbeinigen Übungen zählt das Volumen doppelt.',
  locked_footer:
    'Andere trainieren schon mit dieser Übung. Name, Gewichtsart und Maßeinheit lassen sich deshalb nicht mehr ändern.',
  measure_unit: {
    'band-reps': {
      description: '',
      short_description: 'Widerstandsband, Wiederholungen',
    },
    reps: {
      description: 'Isometrische Übungen, dynamisches Dehnen, Sit-ups',
      short_description: 'Wiederholungen',
    },
    time: {
      description: 'Übungen auf Zeit, z. B. statisches Dehnen, Aufwärmen',
      short_description: 'Zeit',
    },
    'weight-reps': {
      description: 'Klassiker wie Bankdrücken oder Kurzhantelrudern',
      short_description: 'Gewicht, Wiederholungen',
    },
    'weight-time': {
      description: 'Isometrische Übungen und Halteübungen, z. B. Tabata, Plank',
      short_description: 'Gewicht, Zeit',
    },
  },
  muscle_groups: 'Muskelgruppen',
  public_exercise_footer:
    'Trenvo kann öffentliche Übungen korrigieren und löscht sie, wenn es sie schon gibt.',
  public_exercise_require_additional_translation:
    'Öffentliche Übungen brauchen eine weitere Übersetzung',
  unit_of_measure: 'Maßeinheit',
  validation: {
    body_part: 'Wähle mindestens eine Muskelgruppe',
    measure_unit: 'Wähle eine Maßeinheit',
    name: 'Gib der Übung einen Namen',
    save_unexpected_error:
      'Die Übung konnte wegen eines unerwarteten Fehlers nicht gespeichert werden',
    secondary_language: 'Es fehlt noch eine Übersetzung',
    weight_type: 'Wähle eine Gewichtsart',
  },
}

/**
 * The forms for zero and one leave the number out, so the button reads "Übung hinzufügen" with
 * nothing or a single exercise chosen and "3 Übungen hinzufügen" with three.
 */
export const exercise_list = {
  add_exercises: {
    few: '{{count}} Übungen hinzufügen',
    one: 'Übung hinzufügen',
    other: '{{count}} Übungen hinzufügen',
    zero: 'Übung hinzufügen',
  },
}
