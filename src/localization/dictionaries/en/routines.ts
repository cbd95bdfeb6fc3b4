/**
 * Supplies the English texts for sorting routines into folders and for creating, editing, sharing
 * and starting routines. The texts have no markers, so they can be shown as they stand and names
 * or numbers have to appear beside them.
 */
export const folder = {
  add_a_new_routine: 'Add a new Routine',
  create_new_folder: 'Create new Folder',
  delete_folder: 'Delete Folder',
  duplicate_folder: 'Duplicate Folder',
  empty_folder: 'Empty Folder',
  enter_folder_name: 'Enter Folder Name',
  folder: 'Folder',
  move_to_folder: 'Move to Folder',
  new_folder_name: 'New Folder Name',
  no_folder: 'No folder',
  rename_folder: 'Rename Folder',
  select_folder: 'Select Folder',
}

export const new_routine = {
  name_is_missing: 'Name is missing',
}

/**
 * edit_routine and edit_routine_title hold the same words under separate keys, so a change to one
 * leaves the other as it was. The two texts in errors form one alert: the title says why the
 * routine is kept, and the message names the step that must come first, deleting its logged
 * workouts.
 */
export const routine = {
  create_routine: 'Create Routine',
  delete_routine: 'Delete Routine',
  discard_routine: 'Discard Routine',
  edit_routine: 'Edit Routine',
  edit_routine_title: 'Edit Routine',
  errors: {
    routine_includes_workouts_message: 'Delete the workouts logged with this Routine first.',
    routine_includes_workouts_title: 'This Routine has logged workouts',
  },
  go_to_routine: 'Go to Routine',
  last_updated: 'Last updated',
  new_routine: 'New Routine',
  no_routines: 'No Routines',
  no_routines_description: 'Add your first Routine to start your workout templates faster!',
  return_to_routine: 'Return to Routine',
  routine: 'Routine',
  routine_cannot_be_modified: 'This Routine cannot be modified',
  routine_history: 'Routine history',
  routine_name: 'Routine name',
  routine_volume: 'Routine volume',
  routines: 'Routines',
  save_as_routine: 'Save as routine',
  select_routine: 'Select Routine',
  share_routine: 'Share Routine',
  show_history: 'Show history',
  start_routine: 'Start Routine',
  start_this_routine: 'Start this Routine',
  sum_of_records: 'Sum of records',
}
