/**
 * Supplies the Italian text for progress screens: charts, resistance bands, barbell loading,
 * weigh-ins, period comparisons and workout statistics. The groups are plain constants with no
 * logic, so the caller picks a key and fills the names in double braces, which must keep their
 * spelling. Several entries are sentence fragments meant to be slotted into a template, so their
 * case and verbs have to fit it. For example, sum_unit_period_dif with "La settimana scorsa",
 * "volume" and "è aumentato" gives "La settimana scorsa il totale di volume è aumentato rispetto
 * al periodo precedente".
 */
export const analytics = {
  header: 'Analisi',
  overview: {
    title: 'Panoramica',
  },
  sum: 'Totale',
  sum_unit_period_dif: '{{period}} il totale di {{unit}} {{diff}} rispetto al periodo precedente',
  volumes: 'volume',
  weekly_muscle_volume: 'Volume settimanale per muscolo',
}

/**
 * These strings only report limits and enforce nothing. The noun in max_resistance_band_count is
 * fixed in the plural, so it suits a limit of 2 or more: 5 gives "Puoi scegliere fino a 5
 * elastici".
 */
export const bands = {
  add_first_band_description: 'Aggiungi il tuo primo elastico con +',
  band_description_opt: 'Descrizione (facoltativa)',
  band_name: 'Nome dell’elastico',
  band_power: 'Resistenza',
  choose_band_color: 'Scegli un colore',
  edit_band: 'Modifica elastico',
  max_resistance_band_count: 'Puoi scegliere fino a {{count}} elastici',
  invalid_values: 'I valori non sono validi.',
  new_training_band: 'Nuovo elastico',
  no_training_bands: 'Nessun elastico',
  power_taken: 'Hai già un elastico con questa resistenza.',
  select_resistance_bands: 'Scegli gli elastici',
  training_bands: 'Elastici',
}

/**
 * available_weight_is has no unit of its own, so weight must arrive already formatted, such as
 * "100 kg".
 */
export const bar_calculator = {
  available_weight_is: 'Carico disponibile: {{weight}}',
  barbell: 'Bilanciere',
  barbell_weight: 'Peso del bilanciere',
  calculation: 'Calcolo',
  enter_weight: 'Inserisci il carico',
  plates_per_side: 'Dischi per lato',
  title: 'Carica il bilanciere',
  to_many_plates: 'Troppi dischi',
  your_weights: 'I tuoi dischi',
}

/**
 * UP, DOWN and EQUAL carry their own verb because weight_overview_description_start has none: UP
 * gives "Il tuo peso è aumentato", and the end part can add "di 2 kg". The keys are
 * case-sensitive. body_fat_short already contains the percent sign, so pass a bare number: 18
 * gives "18% di grasso".
 */
export const bodyweight = {
  add_bodyweight_measurement: 'Aggiungi una pesata',
  add_measurement: 'Aggiungi misura',
  add_weight: 'Aggiungi peso',
  average_weight: 'Peso medio',
  body_fat_level: 'Massa grassa',
  body_fat_short: '{{percent}}% di grasso',
  body_measurement: 'Misure corporee',
  bodyweight_involvement: 'Quota di peso corporeo',
  bodyweight_multiplier: 'Coefficiente del peso corporeo',
  cant_remove_last_weight: 'Non puoi eliminare la tua unica pesata.',
  DOWN: 'è diminuito',
  EQUAL: 'non è cambiato',
  goal_achieved: 'Obiettivo raggiunto',
  last_measurement: 'Ultima misura',
  max_weight: 'Peso massimo',
  measurements: 'Misure',
  min_weight: 'Peso minimo',
  percentage_body_weight_involvement: 'Quota di peso corporeo in percentuale',
  start_point: 'Partenza',
  to_goal: 'all’obiettivo',
  UP: 'è aumentato',
  update_weight: 'Aggiorna peso',
  weight: 'Peso',
  weight_measurements: 'Pesate',
  weight_overview_description_end: 'di {{value}}',
  weight_overview_description_start: 'Il tuo peso {{increase}}',
  your_weight: 'Il tuo peso',
}

/**
 * Two sets of direction words exist because their templates differ. progresses.overview already
 * contains "è", so progresses.higher is just "aumentato", while the words in sections include the
 * verb; swapping them would double or drop it. last_measurement_diff has "cm" written in, so diff
 * must be in centimetres: 2 with higher reads "2 cm in più". In no_measurements_since, months must
 * bring its noun, as in "3 mesi".
 */
export const overview = {
  bodypart: 'Parte del corpo',
  higher: 'in più',
  last_month: 'il mese scorso',
  lower: 'in meno',
  measurements: {
    forgotten_measurement: '{{bodyPart}}: nessuna misura da molto tempo.',
    last_measurement_diff: '{{bodyPart}}: {{diff}} cm {{isHigher}} rispetto a prima.',
    no_measurements_message:
      'Non hai ancora nessuna misura. Aggiungi le prime per seguire i tuoi progressi.',
    no_measurements_since: 'Nessuna misura da {{months}}.',
  },
  no_earlier: {
    Daily: 'Non c’è ancora un giorno precedente con cui fare il confronto',
    Monthly: 'Non c’è ancora un mese precedente con cui fare il confronto',
    Weekly: 'Non c’è ancora una settimana precedente con cui fare il confronto',
    Yearly: 'Non c’è ancora un anno precedente con cui fare il confronto',
  },
  not_changed: 'invariato',
  progresses: {
    higher: 'aumentato',
    lower: 'diminuito',
    no_progresses_in: 'Nessun progresso {{in}}',
    overview: 'Il numero di progressi {{thisOrLast}} è {{diff}} rispetto al periodo precedente',
  },
  sections: {
    Daily: 'Ieri',
    decreased: 'è diminuito',
    incerased: 'è aumentato',
    Monthly: 'Il mese scorso',
    the_same: 'non è cambiato',
    Weekly: 'La settimana scorsa',
    Yearly: 'L’anno scorso',
  },
}

/**
 * The limit of 12 is written into both the key and the text with no placeholder, so changing it
 * means editing both.
 */
export const rpe_rir_calculator = {
  description:
    'Stima il carico che puoi sollevare con diverse combinazioni di ripetizioni e sforzo.',
  feature_in_workout_tracker_footer:
    'Questo calcolatore funziona anche mentre ti alleni: attiva «{{feature_name}}» nelle impostazioni dell’allenamento. Inserisci RIR/RPE e ripetizioni e l’app calcola il carico suggerito, senza dover tornare qui.',
  last_set: 'Ultima serie',
  min_weight_increment: 'Incremento minimo',
  next_set: 'Prossima serie',
  number_of_reps_cannot_exceed_12: 'Le ripetizioni non possono superare 12',
  title: 'Calcolatore RIR/RPE',
}

/**
 * total_weight_lifted_is ends in "è di" and needs an amount after it. In weight_left_overview,
 * value must include its unit: "3 kg" gives "Ancora 3 kg per raggiungere l’obiettivo!".
 */
export const statistics = {
  average_duration: 'Durata media',
  average_reps_per_set: 'Media rip. per serie',
  average_sets_per_exercise: 'Media serie per esercizio',
  best_1rm: 'Miglior massimale',
  best_volume_in_exercise: 'Miglior volume di una serie',
  since_last_measurement: 'dall’ultima misura',
  statistics: 'Statistiche',
  total_exercises: 'Esercizi totali',
  total_reps: 'Rip. totali',
  total_series: 'Serie totali',
  total_time_spent_on_gym: 'Tempo totale in palestra',
  total_volume: 'Volume totale',
  total_weight: 'Carico totale',
  total_weight_lifted: 'Carico totale sollevato',
  total_weight_lifted_is: 'Il carico totale sollevato è di',
  weight_left_overview: 'Ancora {{value}} per raggiungere l’obiettivo!',
  you_have_higher_workout_volume_last_month_rather_than_previous_month:
    'Il volume dell’ultimo mese è più alto di quello del mese precedente',
  you_have_lower_workout_volume_last_month_rather_than_previous_month:
    'Il volume dell’ultimo mese è più basso di quello del mese precedente',
  your_goal: 'Il tuo obiettivo',
}
