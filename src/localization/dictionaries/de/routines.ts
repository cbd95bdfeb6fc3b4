/**
 * Contains the German labels for routines and the folders that group them, including creating,
 * renaming, moving and deleting. Deleting a routine depends on its history: the texts under errors
 * tell the user to remove the workouts that belong to it first. Folder entries speak of the
 * container only, while everything about its contents is found under routine.
 */
export const folder = {
  add_a_new_routine: 'Neue Routine hinzufügen',
  create_new_folder: 'Neuen Ordner erstellen',
  delete_folder: 'Ordner löschen',
  duplicate_folder: 'Ordner duplizieren',
  empty_folder: 'Leerer Ordner',
  enter_folder_name: 'Wie soll der Ordner heißen?',
  folder: 'Ordner',
  move_to_folder: 'In Ordner verschieben',
  new_folder_name: 'Name des neuen Ordners',
  no_folder: 'Ohne Ordner',
  rename_folder: 'Ordner umbenennen',
  select_folder: 'Ordner wählen',
}

export const new_routine = {
  name_is_missing: 'Der Name fehlt noch',
}

/**
 * The message saved_without_photo describes a partial success: the routine is stored and only its
 * picture is missing, so it must not read like a failed save. The label sum_of_records stands for
 * a count of records (Anzahl), not for a total of their values.
 */
export const routine = {
  create_routine: 'Routine erstellen',
  delete_routine: 'Routine löschen',
  discard_routine: 'Routine verwerfen',
  edit_routine: 'Routine bearbeiten',
  edit_routine_title: 'Routine bearbeiten',
  errors: {
    routine_includes_workouts_message: 'Lösche zuerst die Workouts, die zu dieser Routine gehören.',
    routine_includes_workouts_title: 'Zu dieser Routine gibt es Workouts',
  },
  go_to_routine: 'Zur Routine',
  last_updated: 'Zuletzt geändert',
  new_routine: 'Neue Routine',
  no_routines: 'Keine Routinen',
  no_routines_description: 'Leg deine erste Routine an und starte schneller ins Workout!',
  not_found: 'Routine nicht gefunden',
  return_to_routine: 'Zurück zur Routine',
  routine: 'Routine',
  routine_cannot_be_modified: 'Diese Routine lässt sich nicht ändern',
  routine_history: 'Verlauf der Routine',
  routine_name: 'Name der Routine',
  routine_volume: 'Volumen der Routine',
  routines: 'Routinen',
  save_as_routine: 'Als Routine speichern',
  saved_without_photo:
    'Die Routine wurde gespeichert, aber ihr Foto konnte nicht hochgeladen werden.',
  select_routine: 'Routine wählen',
  share_routine: 'Routine teilen',
  show_history: 'Verlauf anzeigen',
  start_routine: 'Routine starten',
  start_this_routine: 'Diese Routine starten',
  sum_of_records: 'Anzahl der Rekorde',
}
