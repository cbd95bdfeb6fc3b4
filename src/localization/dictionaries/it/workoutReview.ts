/**
 * Covers the Italian text around a workout's beginning and end: choosing how to start one, sharing
 * it, saving it and opening its details. The saving texts carry most of the decisions, as they
 * deal with unfinished sets and with routines that have changed.
 */
export const new_workout_sheet = {
  generate_schema: 'Genera uno schema',
  generate_schema_desc:
    'Scegli obiettivo ed esercizi per creare in fretta uno schema di base, poi adattalo alle tue esigenze',
  new_workout: 'Nuovo allenamento',
  new_workout_footer: 'Componi l’allenamento scegliendo i singoli esercizi.',
  repeat_workout: 'Ripeti allenamento',
  repeat_workout_desc: 'Ripeti un allenamento dal diario',
  repeat_workout_from_routine: 'Ripeti un allenamento da una routine',
}

/**
 * workout_created_with ends in "con", so a name or logo has to follow it. The clipboard message
 * tells the user to paste the text themselves, so it fits only after the copy has succeeded.
 */
export const share_workout = {
  copy_to_clipboard: 'Copia negli appunti',
  full_screen: 'Schermo intero',
  no_images_to_share: 'Nessuna immagine da condividere',
  other_share_options: 'Altre opzioni di condivisione',
  preview: 'Anteprima',
  select_content: 'Scegli il contenuto',
  share_snapchat: 'Condividi su Snapchat',
  workout_copied_to_clipboard_message:
    'Allenamento copiato negli appunti. Incollalo sotto il post o il messaggio.',
  workout_created_with: 'Allenamento creato con',
}

/**
 * Unfinished sets lead to a choice: complete_missing_sets and complete go back to the sets, while
 * discard_invalid_sets drops them. routine_diff is built from parts, a verb plus a counted noun:
 * removed with exercise and a count of 1 gives "Hai tolto 1 esercizio". The set forms are
 * identical because "serie" does not change in the plural. routine_modified_description_1 gives
 * the reason and routine_modified_description_2 the advice, so keep that order.
 * workout_cant_be_longer has "ore" fixed in the plural, so hours should be 2 or more.
 */
export const submit_workout = {
  all_workout_incorrect: 'Nessun dato',
  all_workout_incorrect_description: 'Completa le serie mancanti',
  clone_featured_routine_message:
    'Per seguire meglio i progressi, duplica questa routine e falla tua. Potrai personalizzarla e vedere i miglioramenti nel tempo.',
  clone_this_routine: 'Duplica routine',
  complete: 'Torna alle serie',
  complete_missing_sets: 'Completa le serie mancanti',
  create_new_routine: 'Crea una nuova routine',
  create_new_routine_for_workout_description:
    'Puoi creare una routine da questo allenamento per seguire meglio i tuoi risultati.',
  discard_invalid_sets: 'Scarta le serie incomplete',
  enter_name_for_routine: 'Dai un nome alla routine',
  have_note_completed_all_series: 'Non hai completato tutte le serie.',
  have_note_completed_all_series_description:
    'Vuoi inserire i dati mancanti o terminare l’allenamento rimuovendo le serie incomplete?',
  missing_sets_description: 'Ci sono serie vuote. Vuoi eliminarle e terminare l’allenamento?',
  name_cannot_be_empty: 'Il nome non può essere vuoto',
  new_routine_will_be_created: 'Sarà creata una nuova routine',
  number_of_exercises: 'Numero di esercizi',
  routine_diff: {
    added: 'Hai aggiunto',
    exercise: {
      few: '{{count}} esercizi',
      one: '{{count}} esercizio',
      other: '{{count}} esercizi',
    },
    removed: 'Hai tolto',
    reordered_exercises: 'L’ordine degli esercizi è cambiato',
    set: {
      few: '{{count}} serie',
      one: '{{count}} serie',
      other: '{{count}} serie',
    },
  },
  routine_has_been_modified: 'La routine è stata modificata',
  routine_modified_description_1:
    'Aggiungere o rimuovere esercizi da questa routine falserebbe i grafici del volume.',
  routine_modified_description_2: 'Crea una nuova routine per seguire i prossimi risultati.',
  select_photo: 'Scegli foto',
  share_workout_on_trenvo: 'Condividi su Trenvo',
  update_results: 'Aggiorna tutti i risultati',
  update_results_description:
    'Riporta nella routine recuperi, ripetizioni, carichi e serie aggiunte o rimosse di questo allenamento',
  workout_cant_be_longer: 'Un allenamento non può superare {{hours}} ore.',
  workout_name_is_required: 'Il nome dell’allenamento è obbligatorio',
}

/**
 * not_found stands in for the details when there is no workout to show.
 */
export const workout_details = {
  achievements: 'Traguardi',
  header: 'Dettagli',
  not_found: 'Allenamento non trovato',
  show_summary: 'Mostra riepilogo',
}
