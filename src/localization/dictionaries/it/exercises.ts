/**
 * Provides the Italian wording for exercises, from the library and its filters to the form that
 * creates or edits an exercise. Where a number changes the grammar, an entry is a group of plural
 * forms and the count picks one: in count_selected, 1 gives '1 selezionato' and 4 gives '4
 * selezionati'. The few and other forms carry the same text, as Italian has one plural here, so
 * edit them together. In reps_plural the displayed value is range, not count, so '8-12' gives
 * '8-12 rip.'; both forms match because the abbreviation does not change.
 */
export const exercise = {
  add_exercise: 'Aggiungi esercizio',
  add_exercises_from_logs: 'Aggiungi esercizi dal diario',
  add_new_exercise: 'Aggiungi nuovo esercizio',
  alternative_exercises: 'Esercizi alternativi',
  change_exercise: 'Cambia esercizio',
  current_record: 'Record attuale',
  delete_exercise: 'Elimina esercizio',
  double_counted_volume: 'Volume contato due volte',
  edit_exercise: 'Modifica esercizio',
  exercise_is_missing: 'Esercizio mancante',
  exercise_list: 'Elenco esercizi',
  exercise_name: 'Nome dell’esercizio',
  exercise_name_in_english: 'Nome dell’esercizio in inglese',
  exercise_plural: {
    few: 'Esercizi',
    one: 'Esercizio',
    other: 'Esercizi',
    zero: 'Esercizi',
  },
  exercises: 'Esercizi',
  exercises_visibility: 'Visibilità degli esercizi',
  filter: {
    active_filter: 'Filtri attivi',
    count_selected: {
      few: '{{count}} selezionati',
      one: '{{count}} selezionato',
      other: '{{count}} selezionati',
    },
    no_active_filter: 'Nessun filtro attivo',
    select: 'Seleziona',
  },
  hide_other_users_exercises: 'Nascondi gli esercizi degli altri',
  historical_data: 'Dati storici',
  history: 'Storico',
  library: 'Libreria',
  muscle_group: 'Gruppo muscolare',
  my_exercise_list: 'I miei esercizi',
  new_exercise: 'Nuovo esercizio',
  next_rest_time: 'Rec.',
  no_exercises: 'Nessun esercizio',
  not_found: 'Esercizio non trovato',
  notes: {
    clear_notes_button: 'Cancella note',
    clear_notes_description: 'Vuoi davvero cancellare le note?',
  },
  performed_exercises: 'Esercizi svolti',
  primary_muscle: 'Muscolo principale',
  public_exercise: 'Esercizio pubblico',
  record: 'Record',
  repetitions: 'Ripetizioni',
  reps: 'rip.',
  reps_performed: 'Rip. eseguite',
  reps_plural: { one: '{{range}} rip.', other: '{{range}} rip.' },
  search_exercises: 'Cerca esercizi',
  show_exercise: 'Mostra esercizio',
  show_exercise_statistics: 'Statistiche dell’esercizio',
  this_exercise_is_created_by: 'Esercizio verificato da {{name}}.',
  verified_exercise: 'Esercizio verificato',
  vol: 'Volume',
  volume: 'Volume',
  weight: 'Carico',
  weight_lifted: 'Carico sollevato',
  weight_type: 'Tipo di carico',
}

/**
 * Only the noun changes with the count: 1 gives 'Usato 1 volta', 5 gives 'Usato 5 volte'. There is
 * no separate form for zero here, unlike in exercise_plural.
 */
export const exercise_details = {
  secondary_muscles: 'Muscoli secondari',
  trenvo_library: 'Un esercizio della libreria Trenvo™',
  used_times: {
    few: 'Usato {{count}} volte',
    one: 'Usato {{count}} volta',
    other: 'Usato {{count}} volte',
  },
}

/**
 * The filter and sorter tabs share this group: ordering choices such as alphabetical or by
 * popularity sit beside the filters by body part and weight type.
 */
export const exercise_filters = {
  alphabetically: 'Dalla A alla Z',
  by_body_part: 'Per parte del corpo',
  by_popularity: 'Per popolarità',
  by_weight_type: 'Per tipo di carico',
  filter_tab: 'Filtra',
  header: 'Filtri',
  remove_filters: 'Rimuovi filtri',
  sorter_tab: 'Ordina',
  subgroup: 'Sottogruppo',
}

/**
 * The footers explain rules that affect a user's figures. With the coefficient 0.7 given for
 * push-ups, a person of 80 kg is credited with 56 kg per repetition; with double volume, 10
 * repetitions at 10 kg on one arm count as 200 kg instead of 100. The locked footer says that
 * name, weight type and unit are frozen once other people train with the exercise. Keys of
 * measure_unit that contain a hyphen need quotes here and bracket access when read. In validation,
 * save_unexpected_error reports a failed save, while the others each point to a missing field.
 */
export const exercise_form = {
  bodyweight_involved: 'Usa il peso corporeo',
  bodyweight_involved_footer:
    'Il peso corporeo viene moltiplicato per un coefficiente. Nei piegamenti sollevi circa il 70% del tuo peso, quindi il coefficiente è 0,7',
  copy_from_another_exercise: 'Copia da un altro esercizio',
  description: 'Descrizione',
  double_volume: 'Volume doppio',
  double_volume_footer: 'Il volume conta doppio negli esercizi a un braccio o a una gamba.',
  locked_footer:
    'Altre persone si allenano già con questo esercizio, quindi nome, tipo di carico e unità di misura non si possono più modificare.',
  measure_unit: {
    'band-reps': {
      description: '',
      short_description: 'Elastico, ripetizioni',
    },
    reps: {
      description: 'Esercizi isometrici, stretching dinamico, sit-up',
      short_description: 'Ripetizioni',
    },
    time: {
      description: 'Esercizi a tempo, come stretching statico e riscaldamento',
      short_description: 'Tempo',
    },
    'weight-reps': {
      description: 'Esercizi classici come panca piana e rematore con manubrio',
      short_description: 'Carico, ripetizioni',
    },
    'weight-time': {
      description: 'Esercizi isometrici e tenute, come Tabata e plank',
      short_description: 'Carico, tempo',
    },
  },
  muscle_groups: 'Gruppi muscolari',
  public_exercise_footer:
    'Trenvo può correggere un esercizio pubblico, o eliminarlo se esiste già.',
  public_exercise_require_additional_translation:
    'Un esercizio pubblico richiede un’altra traduzione',
  unit_of_measure: 'Unità di misura',
  validation: {
    body_part: 'Seleziona almeno un gruppo muscolare',
    measure_unit: 'Seleziona l’unità di misura',
    name: 'Manca il nome dell’esercizio',
    save_unexpected_error: 'Errore imprevisto: esercizio non salvato',
    secondary_language: 'Manca la traduzione',
    weight_type: 'Seleziona il tipo di carico',
  },
}

/**
 * The forms for zero and one leave the number out, so a button with nothing or one exercise
 * selected reads 'Aggiungi esercizio', while 3 gives 'Aggiungi 3 esercizi'.
 */
export const exercise_list = {
  add_exercises: {
    few: 'Aggiungi {{count}} esercizi',
    one: 'Aggiungi esercizio',
    other: 'Aggiungi {{count}} esercizi',
    zero: 'Aggiungi esercizio',
  },
}
