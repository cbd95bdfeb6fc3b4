/**
 * Holds the Italian text for the tooltips and settings of the workout screen. The strings are
 * plain data: a caller picks one by its key path and fills the double-brace placeholders, so keys
 * and placeholder names have to stay as they are while the wording may change. The tooltips
 * explain terms that the settings text then uses without defining them. A RIR of 2 means a set
 * stopped at 8 repetitions when 10 were possible. A cadence of 3-1-2-0 reads in the order the text
 * gives: 3 eccentric, 1 at full stretch, 2 concentric, 0 isometric.
 */
export const tooltip = {
  pupil_body_volume: {
    description: 'Tocca un gruppo muscolare per vedere gli esercizi svolti.',
    title: 'Guarda i progressi dell’allievo',
  },
  workout: {
    current_results_description:
      'Registra i dettagli dell’allenamento: ripetizioni, carico e durata di ogni esercizio.',
    current_results_title: 'Risultato attuale',
    exercise_units: 'Unità dell’esercizio',
    previous_results_description:
      'I risultati precedenti sono il carico, le ripetizioni o la durata dell’esercizio in un allenamento passato.',
    previous_results_title: 'Risultato precedente',
    rest_time: 'Il recupero è il tempo di riposo tra una serie e la successiva.',
    rir: 'Il RIR (ripetizioni in riserva) indica quante ripetizioni potresti ancora fare prima del cedimento.',
    rpe: 'L’RPE (sforzo percepito) misura quanto senti duro un esercizio. Va da 0, nessuno sforzo, a 10, sforzo massimo.',
    tempo_description:
      'La cadenza è il ritmo di esecuzione. Le quattro cifre indicano la durata di ogni fase: eccentrica, massimo allungamento, concentrica e isometrica.',
    tempo_title: 'Cadenza',
  },
}

/**
 * Several strings state behaviour or limits in prose, so they must change together with the logic
 * they describe: 4 panel options, sound in the last 3 seconds, at most 12 repetitions for
 * suggested loads. Two timer texts differ on purpose: auto_timer starts after each entered set
 * with the previous workout's duration, while automatic_approve_sets first confirms the set once
 * repetitions and load are in. The intensity prompt in required_plan_params quotes «Scala di
 * intensità», the title under intensity_indicator; rename both together or users will look for a
 * setting that has another label. The bulleted footers depend on \n being shown as line breaks.
 */
export const workout_settings = {
  auto_timer: {
    footer:
      'Dopo ogni serie inserita, il timer parte con la durata impostata nell’allenamento precedente.',
    title: 'Timer automatico',
  },
  autofill_sets: {
    footer:
      'Quando aggiungi esercizi o ripeti un allenamento, vengono inseriti serie, carichi, ripetizioni, RIR/RPE e recuperi dell’ultima volta.',
    title: 'Compila con gli ultimi risultati',
  },
  automatic_approve_sets: {
    footer:
      'La serie viene confermata appena inserisci ripetizioni e carico, e parte il timer di recupero.',
    title: 'Conferma automatica delle serie',
  },
  automatic_navigation: 'Navigazione automatica',
  automatic_navigation_footer:
    'In un campo vuoto, il tasto Cancella ti porta al campo precedente o all’ultimo dell’esercizio sopra.',
  automation: 'Automazione',
  compare_metrics_hint:
    'In un allenamento creato da un programma o da una routine, gli obiettivi possono differire dai risultati precedenti. Le differenze di volume, carico o ripetizioni si possono confrontare con gli obiettivi o con l’ultimo allenamento.',
  compare_metrics_with_goal: 'Confronta con l’obiettivo',
  compare_metrics_with_previous_result: 'Confronta con il risultato precedente',
  configure_panel: {
    description: 'Scegli fino a 4 opzioni da mostrare durante l’allenamento.',
    title: 'Configurazione del pannello',
  },
  increment_weight_button: 'Incrementi di carico',
  increment_weight_button_footer:
    'Ogni cursore imposta il passo dei pulsanti più e meno per quell’attrezzo. Ad esempio, 2 kg per i manubri e 2,5 kg per i bilancieri.',
  intensity_as_separated_input: {
    label: 'Passa in automatico al campo RPE/RIR e toglie la scala dalla tastiera',
    title: 'Intensità in un campo separato',
  },
  intensity_indicator: {
    as_emoji_title: '{{indicator}} come emoji',
    footer: 'Registra l’intensità con RPE o RIR, secondo il tuo metodo e i tuoi obiettivi.',
    title: 'Scala di intensità',
  },
  keep_screen_on: {
    label: 'Lo schermo non si spegne finché l’allenamento è aperto.',
    title: 'Schermo sempre acceso',
  },
  load_latest_goals: 'Carica gli ultimi obiettivi',
  required_plan_params: {
    intensity: {
      confirm_button: 'Attiva la scala di intensità',
      description:
        'Questo programma indica l’intensità di alcuni esercizi. Per sfruttarlo al meglio, attiva «Scala di intensità» (RPE/RIR) nelle impostazioni dell’allenamento.',
      title: 'Intensità nel programma',
    },
    tempo: {
      confirm_button: 'Attiva la cadenza',
      description:
        'Questo programma indica la cadenza di alcuni esercizi. Per sfruttarlo al meglio, attiva «Cadenza» nelle impostazioni dell’allenamento.',
      title: 'Cadenza nel programma',
    },
  },
  set_settings: 'Impostazioni serie',
  show_metrics: 'Mostra le metriche',
  show_previous_results: 'Mostra i risultati precedenti',
  show_previous_results_footer:
    'I risultati precedenti provengono da:\n• Un allenamento o una routine ripetuti.\n• L’ultima seduta del programma.\n• Un obiettivo caricato a mano.\n• L’ultima volta che hai fatto un esercizio aggiunto.',
  show_rest_time: 'Mostra il recupero',
  show_scale_name: 'Mostra la scala {{scale_name}}',
  show_tempo: 'Mostra la cadenza',
  timer_sound_ticker: {
    label: 'Il timer suona negli ultimi 3 secondi.',
    title: 'Suono del timer',
  },
  visible_cells_limit: {
    description:
      'Hai già il numero massimo di colonne. Disattivane una per aggiungerne un’altra e mantenere tutto leggibile.',
    title: 'Limite di colonne',
  },
  weight_suggestions: {
    footer:
      'Requisiti:\n• Risultato precedente di massimo 12 ripetizioni\n• Risultato precedente con RIR/RPE\n• Risultato attuale di massimo 12 ripetizioni',
    label: 'Calcola il carico suggerito dai dati inseriti, con l’algoritmo RIR/RPE.',
    title: 'Carichi suggeriti',
  },
  workout_form: 'Schermata di allenamento',
}
