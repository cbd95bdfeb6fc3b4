/**
 * Provides the Italian wording for building a training plan, testing maxes before it and running
 * it as a session. A plan is nested: blocks hold weeks, and weeks hold workouts. The errors group
 * follows that nesting, with a message for a plan without blocks, a block without weeks and a week
 * without workouts, and the lower two offer to remove the empty level. Another error covers a
 * minimum above its maximum, such as 12-8 repetitions. In number_reps_in_number_series, count is
 * the number of sets and reps must bring its own unit: '10 rip.' and 4 give '10 rip. in 4 serie'.
 */
export const workout_blocks = {
  add_block: 'Aggiungi blocco',
  add_empty_block: 'Aggiungi blocco vuoto',
  add_empty_week: 'Aggiungi settimana vuota',
  add_unit: 'Aggiungi seduta',
  add_week: 'Aggiungi settimana',
  add_workout: 'Aggiungi allenamento',
  block: 'Blocco',
  blocks: 'Blocchi',
  copy_another_plan: 'Copia un altro programma',
  copy_from_current_plan: 'Copia da questo programma',
  create_mesocycle: 'Crea mesociclo',
  create_microcycle: 'Crea microciclo',
  description: 'Descrizione',
  edit_block_name: 'Rinomina blocco',
  errors: {
    min_values_higher_than_max_values:
      'In alcuni esercizi il minimo di ripetizioni o di durata supera il massimo. Controlla gli allenamenti e correggi i valori.',
    missing_blocks: {
      subtitle: 'Non hai aggiunto nessun blocco al programma',
      title: 'Blocchi mancanti',
    },
    missing_plan_name: 'Manca il nome del programma',
    missing_weeks_in_block: {
      add_weeks: 'Aggiungi settimane',
      remove_empty_block: 'Rimuovi blocco vuoto',
      subtitle: 'Non hai aggiunto nessuna settimana al blocco «{{blockName}}».',
      title: 'Settimane mancanti',
    },
    missing_workouts_in_week: {
      remove_empty_week: 'Rimuovi settimana vuota',
      subtitle: 'Non hai aggiunto nessun allenamento alla settimana «{{weekName}}».',
      title: 'Sedute mancanti',
    },
  },
  microcycle_generator: 'Generatore di microcicli',
  move_weeks: 'Sposta settimane',
  move_weeks_from_block: 'Sposta settimane dal blocco {{blockSequence}}',
  move_workouts: 'Sposta allenamenti',
  move_workouts_from_week: 'Sposta allenamenti dalla settimana {{weekSequence}}',
  number_minutes_in_number_series: {
    one: '{{minutesCount}} min in {{count}} serie',
    other: '{{minutesCount}} min in {{count}} serie',
  },
  number_reps_in_number_series: {
    one: '{{reps}} in {{count}} serie',
    other: '{{reps}} in {{count}} serie',
  },
  plan_name: 'Nome del programma',
  preferred_gender: 'Genere consigliato',
  remove_week: 'Rimuovi settimana',
  reorder_workouts: 'Riordina allenamenti',
  reset_plan_title: 'Vuoi davvero svuotare il programma?',
  select_block: 'Scegli blocco',
  select_load_indicator: 'Scegli l’indicatore di carico',
  select_load_indicator_description: 'Scegli come il programma indica l’intensità di una serie.',
  select_week: 'Scegli settimana',
  weeks: 'Settimane',
  workout_units: 'Sedute',
}

/**
 * The test description is one string whose line breaks and bullets form the list, so keep the
 * escapes when editing. Percentages refer to the expected max: at 100 kg the six approach sets go
 * 40, 50, 60, 70, 80 and 85 kg, and the three main sets 92, 97 and 100 kg or more. The
 * introduction states the six and three in words, so adding or dropping a line means changing it
 * too. The article depends on the spoken number, hence 'al 70%' but 'all’80%'.
 */
export const workout_plan_pre_workout = {
  select_exercises_for_pre_workout: 'Scegli gli esercizi per il test',
  start_pre_training: 'Inizia il test',
  test_workout_description:
    'Scaldati con sei serie di avvicinamento, poi esegui tre serie principali. Le percentuali si riferiscono al massimale previsto.\n\nSerie di avvicinamento:\n• 10 rip. al 40%\n• 8 rip. al 50%\n• 5 rip. al 60%\n• 3 rip. al 70%\n• 2 rip. all’80%\n• 1 rip. all’85%\n\nSerie principali:\n• 1 rip. al 92%\n• 1 rip. al 97%\n• 1 rip. al 100% o più',
  test_your_maxes: 'Testa i tuoi massimali',
  your_maxes: 'I tuoi massimali',
}

/**
 * The texts state that one session can be active at a time, so a second cannot start until the
 * first stops being active. Abandoning and removing are separate actions with their own
 * confirmations. The status keys are capitalised and must match the status value exactly; their
 * labels are feminine to agree with 'sessione'.
 */
export const workout_plan_session = {
  abandon_plan_session_title: 'Vuoi davvero abbandonare la sessione del programma?',
  abandon_session: 'Abbandona sessione',
  another_session_is_active: 'C’è già un’altra sessione attiva.',
  another_session_is_active_description:
    'Non puoi iniziare una nuova sessione finché un’altra è attiva.',
  remove_plan_session: 'Rimuovi sessione',
  remove_plan_session_title: 'Vuoi davvero rimuovere la sessione del programma?',
  resume_session: 'Riprendi sessione',
  sessions: 'Sessioni',
  status: {
    Abandoned: 'Abbandonata',
    Active: 'Attiva',
    Completed: 'Completata',
    Paused: 'In pausa',
  },
}

/**
 * Intensity is shown as 1RM, RIR or RPE. Only ONE_RM has an indicator_hint, so a reader must allow
 * for none with the other two. For a range the load is worked out from the lower end: 8-12 is
 * treated as 8 repetitions. Loads also need the reference result taken before the plan starts, and
 * skipping the 1RM test leaves them uncalculated. Two messages describe saves that need care:
 * changed_elsewhere warns that saving again replaces someone's newer edits, and
 * saved_without_photo reports that the plan was stored although its photo was not uploaded.
 */
export const workout_plans = {
  copy_from_routine: 'Copia da una routine',
  copy_from_routine_description: 'Crea una nuova seduta da una tua routine.',
  copy_from_workout_log: 'Copia dal diario',
  copy_from_workout_log_description: 'Crea una nuova seduta da un allenamento già svolto.',
  create_empty_unit: 'Crea una seduta vuota',
  create_new_plan: 'Crea un programma',
  current_block: 'Blocco attuale',
  current_week: 'Settimana attuale',
  discard_changes_title: 'Vuoi davvero scartare le modifiche al programma?',
  edit_plan: 'Modifica programma',
  how_to: {
    section_title: 'Come funziona',
  },
  last_workout_different_alert: {
    continue_with_last_workout: 'Usa l’ultimo allenamento',
    continue_with_plan: 'Segui il programma',
    description:
      'Hai modificato gli esercizi di questo allenamento. Vuoi seguire il programma o usare gli esercizi dell’ultima volta?',
    title: 'Allenamento modificato',
  },
  load_indicator: {
    indicator: {
      ONE_RM: '1RM',
      RIR: 'RIR',
      RPE: 'RPE',
    },
    indicator_hint: {
      ONE_RM: 'Il carico è una percentuale del massimo che sollevi per una ripetizione.',
    },
    loss_description:
      'Le intensità di questo programma non si possono convertire in {{indicator}} senza perdite.',
    subtitle: 'Scegli come il programma indica l’intensità di una serie.',
    title: 'Indicatore di carico',
  },
  my_plans: 'I miei programmi',
  new_plan: 'Nuovo programma',
  new_workout_unit: 'Nuova seduta',
  no_folder: 'Nessuna cartella',
  no_plans_description: 'Non hai programmi. Crea il primo, o una cartella in cui tenerli.',
  no_plans_title: 'Nessun programma',
  not_found: 'Programma non trovato',
  plan_programming: 'Programmazione',
  plan_started: 'Programma iniziato',
  program_periodization: 'Periodizzazione',
  requires_intensity_info: {
    content: [
      {
        description:
          'Il programma calcola il carico delle serie da RIR, RPE o da una percentuale del tuo risultato di riferimento.',
        title: 'Calcolo del carico',
      },
      {
        description:
          'Se una serie ha un intervallo di ripetizioni, ad esempio 8-12, il carico è calcolato sul valore più basso, qui 8 ripetizioni.',
        title: 'Intervallo di ripetizioni',
      },
    ],
    footnote:
      'Il risultato di riferimento si rileva prima di iniziare il programma. Se salti il test 1RM, i carichi non saranno calcolati.',
    title: 'Il programma calcola i carichi dai risultati attuali',
  },
  changed_elsewhere:
    'Nel frattempo questo programma è stato modificato altrove. Salva di nuovo per sostituire quelle modifiche con le tue.',
  saved_without_photo: 'Programma salvato, ma non è stato possibile caricare la foto.',
  select_load_indicator: 'Scegli l’indicatore di carico',
  select_load_indicator_hint: 'L’indicatore di carico dice quanto deve essere dura ogni serie.',
  select_workout_plan: 'Scegli programma',
  start_plan_at_this_workout: 'Inizia da questo allenamento',
  start_planning: 'Inizia a programmare',
  start_planning_description:
    'Crea i tuoi programmi. Trascrivi quello del tuo coach o parti da zero, segui i progressi e adatta gli allenamenti ai tuoi obiettivi.',
  untitled: 'Senza titolo',
  workout_plan: 'Programma',
  workout_plans: 'Programmi',
}
