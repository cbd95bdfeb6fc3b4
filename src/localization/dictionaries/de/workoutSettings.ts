/**
 * Explains the workout view in German, first through tooltips for its columns and terms, then
 * through the labels of its settings. The two exports share vocabulary such as RIR, RPE, tempo and
 * rest time, so a term changed in one should be changed in the other. Tooltips define a concept,
 * while settings describe what a switch does. The tempo text fixes the order of the four digits as
 * lowering, hold in the stretch, lifting, hold in the contraction; 4020 therefore means 4 seconds
 * down, no pause, 2 seconds up, no pause.
 */
export const tooltip = {
  pupil_body_volume: {
    description: 'Tippe auf eine Muskelgruppe, um die Übungen dafür zu sehen.',
    title: 'So läuft es bei deinem Schützling',
  },
  workout: {
    current_results_description:
      'Hier trägst du ein, was du geschafft hast: Wiederholungen, Gewicht und Dauer jeder Übung.',
    current_results_title: 'Aktuelles Ergebnis',
    exercise_units: 'Einheit der Übung',
    previous_results_description:
      'Das sind Gewicht, Wiederholungen oder Dauer der Übung aus einem früheren Workout.',
    previous_results_title: 'Letztes Ergebnis',
    rest_time: 'Die Pausenzeit ist die Zeit, in der du dich zwischen zwei Sätzen erholst.',
    rir: 'RIR (Reps in Reserve) sagt, wie viele Wiederholungen du bis zum Muskelversagen noch geschafft hättest.',
    rpe: 'RPE (Rate of Perceived Exertion) sagt, wie hart sich ein Satz angefühlt hat. Die Skala geht von 0 (gar nicht anstrengend) bis 10 (alles gegeben).',
    tempo_description:
      'Das Tempo sagt, wie schnell du eine Übung ausführst. Vier Ziffern stehen für die Dauer der vier Phasen: Absenken, Halten in der Dehnung, Anheben und Halten in der Anspannung.',
    tempo_title: 'Tempo',
  },
}

/**
 * Some limits are written into the sentences instead of being passed in: 4 columns, the last 3
 * seconds of the timer, and 12 repetitions for weight suggestions. If the behaviour changes, these
 * words must change with it. By the listed conditions, a last result of 12 repetitions with an RIR
 * value qualifies, one of 13 does not. {{indicator}} and {{scale_name}} are filled at runtime, so
 * 'RPE' yields 'RPE-Skala anzeigen'; the hyphen belongs to the string. Most settings nest title
 * with footer or label, but a few use flat keys with a _footer or _hint partner.
 */
export const workout_settings = {
  auto_timer: {
    footer:
      'Sobald du einen Satz eingetragen hast, startet der Timer mit der letzten Pausenzeit aus deinem vorigen Workout.',
    title: 'Automatischer Timer',
  },
  autofill_sets: {
    footer:
      'Wenn du eine Übung hinzufügst oder ein Workout wiederholst, übernimmt die App Sätze, Gewicht, Wiederholungen, RIR/RPE und Pausenzeit vom letzten Mal.',
    title: 'Letzte Werte übernehmen',
  },
  automatic_approve_sets: {
    footer:
      'Sobald Wiederholungen und Gewicht eingetragen sind, wird der Satz abgehakt und der Pausentimer startet.',
    title: 'Sätze automatisch abhaken',
  },
  automatic_navigation: 'Automatischer Feldwechsel',
  automatic_navigation_footer:
    'Drückst du in einem leeren Feld die Löschtaste, springst du zum vorigen Feld oder zum letzten Feld der Übung darüber.',
  automation: 'Automatik',
  compare_metrics_hint:
    'Startest du ein Workout aus einem Plan oder einer Routine, können die Ziele von deinen letzten Ergebnissen abweichen. Die Differenz bei Volumen, Gewicht oder Wiederholungen kannst du mit diesen Zielen oder mit dem letzten Workout vergleichen.',
  compare_metrics_with_goal: 'Kennzahlen mit dem Ziel vergleichen',
  compare_metrics_with_previous_result: 'Kennzahlen mit dem letzten Ergebnis vergleichen',
  configure_panel: {
    description: 'Wähle bis zu 4 Spalten für die Workout-Ansicht.',
    title: 'Spalten wählen',
  },
  increment_weight_button: 'Plus- und Minustaste',
  increment_weight_button_footer:
    'Mit jedem Regler legst du fest, um wie viel die Plus- und die Minustaste das Gewicht bei diesem Gerät ändern. Zum Beispiel 2 kg bei Kurzhanteln und 2,5 kg bei Langhanteln.',
  intensity_as_separated_input: {
    label: 'Du springst automatisch ins RPE/RIR-Feld. Die Skala auf der Tastatur entfällt dafür',
    title: 'Eigenes Feld für die Intensität',
  },
  intensity_indicator: {
    as_emoji_title: '{{indicator}} als Emoji',
    footer: 'Halte die Intensität mit RPE oder RIR fest, so wie es zu deinem Training passt.',
    title: 'Intensitätsskala',
  },
  keep_screen_on: {
    label: 'Das Display bleibt an, solange das Workout geöffnet ist.',
    title: 'Display anlassen',
  },
  load_latest_goals: 'Neueste Ziele laden',
  required_plan_params: {
    intensity: {
      confirm_button: 'Intensitätsskala einschalten',
      description:
        'In diesem Trainingsplan ist für manche Übungen eine Intensität vorgegeben. Schalte die Intensitätsskala RPE/RIR in der Workout-Ansicht ein, um alles aus dem Plan herauszuholen.',
      title: 'Plan mit Intensität',
    },
    tempo: {
      confirm_button: 'Tempo einschalten',
      description:
        'In diesem Trainingsplan ist für manche Übungen ein Tempo vorgegeben. Schalte das Tempo in der Workout-Ansicht ein, um alles aus dem Plan herauszuholen.',
      title: 'Plan mit Tempo',
    },
  },
  set_settings: 'Satz-Einstellungen',
  show_metrics: 'Kennzahlen anzeigen',
  show_previous_results: 'Letzte Ergebnisse anzeigen',
  show_previous_results_footer:
    'Die letzten Ergebnisse stammen aus:\n• einem wiederholten Workout oder einer Routine\n• dem letzten Workout im Trainingsplan\n• einem Ziel, das du selbst geladen hast\n• dem letzten Mal, wenn du eine Übung neu hinzufügst',
  show_rest_time: 'Pausenzeit anzeigen',
  show_scale_name: '{{scale_name}}-Skala anzeigen',
  show_tempo: 'Tempo anzeigen',
  timer_sound_ticker: {
    label: 'Der Timer tickt in den letzten 3 Sekunden hörbar mit.',
    title: 'Timer-Ton',
  },
  visible_cells_limit: {
    description:
      'Mehr Spalten passen nicht in die Workout-Ansicht. Blende zuerst eine andere aus, damit alles gut lesbar bleibt.',
    title: 'Zu viele Spalten',
  },
  weight_suggestions: {
    footer:
      'Voraussetzungen:\n• Letztes Ergebnis mit höchstens 12 Wiederholungen\n• Letztes Ergebnis mit RIR/RPE\n• Aktuelles Ergebnis mit höchstens 12 Wiederholungen',
    label: 'Die App berechnet aus deinen Werten und RIR/RPE, welches Gewicht als Nächstes passt.',
    title: 'Gewichtsvorschläge',
  },
  workout_form: 'Workout-Ansicht',
}
