/**
 * Provides the German texts for building a training plan, testing maximum strength before it,
 * running it and managing saved plans. The wording follows the nesting of a plan: blocks hold
 * weeks and weeks hold workouts, and the errors name the level that is still empty. Entries with
 * one and other choose Satz or Sätzen by count, the number of sets, while reps and minutesCount
 * are filled in separately: reps 8 and count 3 give 8 in 3 Sätzen, count 1 gives 8 in 1 Satz.
 * Placeholders ending in Sequence take a position, those ending in Name a title.
 */
export const workout_blocks = {
  add_block: 'Block hinzufügen',
  add_empty_block: 'Leeren Block hinzufügen',
  add_empty_week: 'Leere Woche hinzufügen',
  add_unit: 'Einheit hinzufügen',
  add_week: 'Woche hinzufügen',
  add_workout: 'Workout hinzufügen',
  block: 'Block',
  blocks: 'Blöcke',
  copy_another_plan: 'Anderen Plan kopieren',
  copy_from_current_plan: 'Aus diesem Plan kopieren',
  create_mesocycle: 'Mesozyklus erstellen',
  create_microcycle: 'Mikrozyklus erstellen',
  description: 'Beschreibung',
  edit_block_name: 'Block umbenennen',
  errors: {
    min_values_higher_than_max_values:
      'Bei manchen Übungen ist das Minimum an Wiederholungen oder Zeit höher als das Maximum. Schau deine Workouts durch und korrigiere die Werte.',
    missing_blocks: {
      subtitle: 'Dein Trainingsplan hat noch keine Blöcke',
      title: 'Keine Blöcke',
    },
    missing_plan_name: 'Gib dem Plan einen Namen',
    missing_weeks_in_block: {
      add_weeks: 'Wochen hinzufügen',
      remove_empty_block: 'Leeren Block löschen',
      subtitle: '„{{blockName}}“ hat noch keine Wochen.',
      title: 'Keine Wochen',
    },
    missing_workouts_in_week: {
      remove_empty_week: 'Leere Woche löschen',
      subtitle: '„{{weekName}}“ hat noch keine Workouts.',
      title: 'Keine Einheiten',
    },
  },
  microcycle_generator: 'Mikrozyklus-Generator',
  move_weeks: 'Wochen verschieben',
  move_weeks_from_block: 'Wochen aus Block {{blockSequence}} verschieben',
  move_workouts: 'Workouts verschieben',
  move_workouts_from_week: 'Workouts aus Woche {{weekSequence}} verschieben',
  number_minutes_in_number_series: {
    one: '{{minutesCount}} Min. in {{count}} Satz',
    other: '{{minutesCount}} Min. in {{count}} Sätzen',
  },
  number_reps_in_number_series: {
    one: '{{reps}} in {{count}} Satz',
    other: '{{reps}} in {{count}} Sätzen',
  },
  plan_name: 'Name des Plans',
  preferred_gender: 'Bevorzugtes Geschlecht',
  remove_week: 'Woche löschen',
  reorder_workouts: 'Workouts neu ordnen',
  reset_plan_title: 'Plan wirklich leeren?',
  select_block: 'Block wählen',
  select_load_indicator: 'Lastvorgabe wählen',
  select_load_indicator_description: 'Wie gibt der Plan vor, wie hart ein Satz sein soll?',
  select_week: 'Woche wählen',
  weeks: 'Wochen',
  workout_units: 'Einheiten',
}

/**
 * The test description states six preparation sets and three main sets, so its bullets must keep
 * matching those numbers. Percentages refer to the maximum the user expects: at 100 kg the
 * preparation runs from 10 repetitions with 40 kg up to one with 85 kg, followed by single lifts
 * at 92, 97 and 100 kg or more. The \n sequences separate the paragraphs and bullets, and without
 * them the whole list would run together as one block of text.
 */
export const workout_plan_pre_workout = {
  select_exercises_for_pre_workout: 'Übungen für das Test-Workout wählen',
  start_pre_training: 'Test-Workout starten',
  test_workout_description:
    'Wärm dich mit sechs Vorbereitungssätzen auf und mach dann drei Hauptsätze. Die Prozente beziehen sich auf das Maximum, das du erwartest.\n\nVorbereitungssätze:\n• 10 Wdh. mit 40 %\n• 8 Wdh. mit 50 %\n• 5 Wdh. mit 60 %\n• 3 Wdh. mit 70 %\n• 2 Wdh. mit 80 %\n• 1 Wdh. mit 85 %\n\nHauptsätze:\n• 1 Wdh. mit 92 %\n• 1 Wdh. mit 97 %\n• 1 Wdh. mit 100 % oder mehr',
  test_your_maxes: 'Teste deine Maximalkraft',
  your_maxes: 'Deine Bestwerte',
}

/**
 * A session is one run through a plan, called Durchgang throughout, and the texts allow only one
 * unfinished run of the same plan at a time. Abandoning and deleting are separate actions with
 * separate questions, so their wording must not be mixed up. The status keys are capitalised,
 * unlike the other keys here, and property lookup is case-sensitive: status.Active gives Aktiv,
 * while status.active gives undefined.
 */
export const workout_plan_session = {
  abandon_plan_session_title: 'Diesen Durchgang des Plans wirklich aufgeben?',
  abandon_session: 'Durchgang aufgeben',
  another_session_is_active: 'Ein anderer Durchgang läuft noch.',
  another_session_is_active_description:
    'Du kannst keinen neuen Durchgang starten, solange ein anderer Durchgang dieses Plans läuft.',
  remove_plan_session: 'Durchgang löschen',
  remove_plan_session_title: 'Diesen Durchgang des Plans wirklich löschen?',
  resume_session: 'Durchgang fortsetzen',
  sessions: 'Durchgänge',
  status: {
    Abandoned: 'Aufgegeben',
    Active: 'Aktiv',
    Completed: 'Abgeschlossen',
    Paused: 'Pausiert',
  },
}

/**
 * The load indicator decides how a plan states effort. Its indicator object has ONE_RM, RIR and
 * RPE, but indicator_hint has an entry for ONE_RM only, so a reader must cope with undefined for
 * the other two. The content under requires_intensity_info is an array of title and description
 * pairs, shown best in the given order: first how weight is worked out, then that a range of 8–12
 * counts as 8. Two messages need care: changed_elsewhere warns that saving again replaces newer
 * changes, and saved_without_photo reports a saved plan whose picture alone failed.
 */
export const workout_plans = {
  copy_from_routine: 'Aus Routine kopieren',
  copy_from_routine_description: 'Mach aus einer Routine eine neue Einheit.',
  copy_from_workout_log: 'Aus dem Tagebuch kopieren',
  copy_from_workout_log_description: 'Mach aus einem früheren Workout eine neue Einheit.',
  create_empty_unit: 'Leere Einheit erstellen',
  create_new_plan: 'Neuen Plan erstellen',
  current_block: 'Aktueller Block',
  current_week: 'Aktuelle Woche',
  discard_changes_title: 'Änderungen am Trainingsplan wirklich verwerfen?',
  edit_plan: 'Plan bearbeiten',
  how_to: {
    section_title: 'So geht’s',
  },
  last_workout_different_alert: {
    continue_with_last_workout: 'Wie beim letzten Mal',
    continue_with_plan: 'Nach Plan',
    description:
      'Beim letzten Mal hast du die Übungen in diesem Workout geändert. Möchtest du nach Plan trainieren oder mit den Übungen vom letzten Mal?',
    title: 'Workout geändert',
  },
  load_indicator: {
    indicator: {
      ONE_RM: '1RM',
      RIR: 'RIR',
      RPE: 'RPE',
    },
    indicator_hint: {
      ONE_RM: 'Das Gewicht ist ein Prozentsatz von dem, was du genau einmal schaffst.',
    },
    loss_description:
      'Die Intensitäten dieses Plans lassen sich nicht ohne Verlust in {{indicator}} umrechnen.',
    subtitle: 'Wie gibt der Plan vor, wie hart ein Satz sein soll?',
    title: 'Lastvorgabe',
  },
  my_plans: 'Meine Pläne',
  new_plan: 'Neuer Trainingsplan',
  new_workout_unit: 'Neue Einheit',
  no_folder: 'Ohne Ordner',
  no_plans_description:
    'Du hast noch keine Trainingspläne. Erstelle deinen ersten Plan oder einen Ordner für deine Pläne.',
  no_plans_title: 'Keine Trainingspläne',
  not_found: 'Trainingsplan nicht gefunden',
  plan_programming: 'Planaufbau',
  plan_started: 'Plan gestartet',
  program_periodization: 'Periodisierung',
  requires_intensity_info: {
    content: [
      {
        description:
          'Der Plan berechnet das Gewicht deiner Sätze aus RIR, RPE oder einem Prozentsatz deines Referenzwerts.',
        title: 'So wird das Gewicht berechnet',
      },
      {
        description:
          'Hat ein Satz einen Bereich wie 8–12 Wiederholungen, zählt der untere Wert, hier also 8 Wiederholungen.',
        title: 'Wiederholungsbereich',
      },
    ],
    footnote:
      'Deinen Referenzwert ermittelst du vor dem Start des Plans. Wenn du den 1RM-Test überspringst, werden keine Gewichte berechnet.',
    title: 'Der Plan berechnet Gewichte aus deinen aktuellen Werten',
  },
  changed_elsewhere:
    'Dieser Plan wurde inzwischen anderswo geändert. Speichere erneut, um jene Änderungen durch deine zu ersetzen.',
  saved_without_photo:
    'Der Plan wurde gespeichert, aber sein Foto konnte nicht hochgeladen werden.',
  select_load_indicator: 'Lastvorgabe wählen',
  select_load_indicator_hint: 'Die Lastvorgabe zeigt, wie hart jeder Satz sein soll.',
  select_workout_plan: 'Trainingsplan wählen',
  start_plan_at_this_workout: 'Plan ab diesem Workout starten',
  start_planning: 'Plane dein Training',
  start_planning_description:
    'Erstelle eigene Pläne: Übertrag den Plan von deinem Coach oder fang bei null an. Verfolge deinen Fortschritt und passe deine Workouts genau an deine Ziele an.',
  untitled: 'Ohne Titel',
  workout_plan: 'Trainingsplan',
  workout_plans: 'Trainingspläne',
}
