/**
 * Provides the German texts around a workout's life: starting one, finishing it, sharing it and
 * looking at its details. Each export covers one of these stages and can be read without the
 * others. Values are plain strings, apart from the {{count}} and {{hours}} placeholders in the
 * finishing texts, which the caller has to fill. In this first group a key plus _desc or _footer
 * explains the label of the same name.
 */
export const new_workout_sheet = {
  generate_schema: 'Einheit generieren',
  generate_schema_desc:
    'Wähle Ziel und Übungen und hol dir in Sekunden eine Grundlage. Pass sie an, bis dein Plan perfekt ist',
  new_workout: 'Neues Workout',
  new_workout_footer: 'Stell dir dein Workout Übung für Übung zusammen.',
  repeat_workout: 'Workout wiederholen',
  repeat_workout_desc: 'Workout aus dem Tagebuch wiederholen',
  repeat_workout_from_routine: 'Workout aus Routine starten',
}

/**
 * The clipboard message tells the user to paste the workout under a post or into a message, so it
 * only fits after the copy has succeeded. 'Workout erstellt mit' is an open phrase that needs a
 * name after it.
 */
export const share_workout = {
  copy_to_clipboard: 'In die Zwischenablage kopieren',
  full_screen: 'Vollbild',
  no_images_to_share: 'Keine Bilder zum Teilen',
  other_share_options: 'Andere Optionen',
  preview: 'Vorschau',
  select_content: 'Inhalt wählen',
  share_snapchat: 'Auf Snapchat teilen',
  workout_copied_to_clipboard_message:
    'Dein Workout ist in der Zwischenablage. Füg es unter deinem Beitrag oder in deiner Nachricht ein.',
  workout_created_with: 'Workout erstellt mit',
}

/**
 * Several labels are clearer than their keys: complete leads back to the sets rather than ending
 * the workout, while discard_invalid_sets deletes incomplete ones. In routine_diff, 'Neu:' and
 * 'Entfernt:' end in a colon because a counted phrase follows. That phrase is picked by plural
 * category: count 1 gives '1 Satz', count 3 gives '3 Sätze'. German uses just one and other, so
 * few repeats other and keeps the same key set as languages that need it. Change both together.
 * {{hours}} comes from the caller, so the limit itself is not fixed in the text.
 */
export const submit_workout = {
  all_workout_incorrect: 'Keine Daten',
  all_workout_incorrect_description: 'Trag die fehlenden Sätze ein',
  clone_featured_routine_message:
    'Dupliziere diese Routine und mach sie zu deiner. So kannst du sie anpassen und siehst, wie du dich mit der Zeit verbesserst.',
  clone_this_routine: 'Routine duplizieren',
  complete: 'Zurück zu den Sätzen',
  complete_missing_sets: 'Fehlende Sätze eintragen',
  create_new_routine: 'Neue Routine erstellen',
  create_new_routine_for_workout_description:
    'Mach aus diesem Workout eine neue Routine, dann behältst du deine Erfolge besser im Blick.',
  discard_invalid_sets: 'Unvollständige Sätze löschen',
  enter_name_for_routine: 'Wie soll die Routine heißen?',
  have_note_completed_all_series: 'Du hast noch nicht alle Sätze eingetragen.',
  have_note_completed_all_series_description:
    'Möchtest du die fehlenden Werte ergänzen oder das Workout beenden und unvollständige Sätze löschen?',
  missing_sets_description:
    'Du hast noch leere Sätze. Möchtest du das Workout beenden und sie löschen?',
  name_cannot_be_empty: 'Der Name darf nicht leer sein',
  new_routine_will_be_created: 'Neue Routine wird erstellt',
  number_of_exercises: 'Anzahl der Übungen',
  routine_diff: {
    added: 'Neu:',
    exercise: {
      few: '{{count}} Übungen',
      one: '{{count}} Übung',
      other: '{{count}} Übungen',
    },
    removed: 'Entfernt:',
    reordered_exercises: 'Reihenfolge der Übungen geändert',
    set: {
      few: '{{count}} Sätze',
      one: '{{count}} Satz',
      other: '{{count}} Sätze',
    },
  },
  routine_has_been_modified: 'Routine geändert',
  routine_modified_description_1:
    'Wenn du in der Routine Übungen hinzufügst oder entfernst, stimmen die Volumen-Diagramme nicht mehr.',
  routine_modified_description_2:
    'Erstelle eine neue Routine, um deine Erfolge weiter zu verfolgen.',
  select_photo: 'Foto wählen',
  share_workout_on_trenvo: 'Workout auf Trenvo teilen',
  update_results: 'Alle Ergebnisse übernehmen',
  update_results_description:
    'Übernimmt Pausenzeiten, Wiederholungen, Gewichte und neue oder gelöschte Sätze aus diesem Workout in die Routine',
  workout_cant_be_longer: 'Ein Workout kann höchstens {{hours}} Stunden dauern.',
  workout_name_is_required: 'Gib deinem Workout einen Namen',
}

/**
 * not_found stands in for the details when no workout can be shown, so it has to make sense
 * without any workout data.
 */
export const workout_details = {
  achievements: 'Erfolge',
  header: 'Workout-Details',
  not_found: 'Workout nicht gefunden',
  show_summary: 'Zusammenfassung anzeigen',
}
