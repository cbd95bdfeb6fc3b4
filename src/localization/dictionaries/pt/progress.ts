/**
 * Supplies the Brazilian Portuguese wording for progress screens: summaries, resistance bands, the
 * bar calculator, body measurements and workout statistics. The exports are plain nested objects
 * with no logic, so whoever reads them picks a key and fills the double-brace slots. Several
 * sentences are assembled from two entries, a template and a lower-case fragment that goes into
 * its slot, so changing one side can break the grammar of the other. In sum_unit_period_dif, a
 * capitalised period such as "No mês passado" and the verb "aumentou" read "No mês passado, o
 * total de … aumentou em relação ao período anterior".
 */
export const analytics = {
  header: 'Análises',
  overview: {
    title: 'Visão geral',
  },
  sum: 'Soma',
  sum_unit_period_dif: '{{period}}, o total de {{unit}} {{diff}} em relação ao período anterior',
  volumes: 'volume',
  weekly_muscle_volume: 'Volume semanal por músculo',
}

/**
 * The band limit comes in through {{count}}, so a count of 5 reads "até 5 elásticos"; the noun is
 * fixed in the plural. power_taken covers a duplicate: a resistance may belong to just one band,
 * whatever its name or colour.
 */
export const bands = {
  add_first_band_description: 'Adicione seu primeiro elástico tocando em +',
  band_description_opt: 'Descrição (opcional)',
  band_name: 'Nome do elástico',
  band_power: 'Resistência',
  choose_band_color: 'Escolha uma cor',
  edit_band: 'Editar elástico',
  max_resistance_band_count: 'Você pode escolher até {{count}} elásticos',
  invalid_values: 'Os valores são inválidos.',
  new_training_band: 'Novo elástico',
  no_training_bands: 'Nenhum elástico',
  power_taken: 'Você já tem um elástico com esta resistência.',
  select_resistance_bands: 'Escolher elásticos',
  training_bands: 'Elásticos',
}

/**
 * The slot in available_weight_is has no unit after it, so the inserted weight must bring its own.
 */
export const bar_calculator = {
  available_weight_is: 'Carga disponível: {{weight}}',
  barbell: 'Barra',
  barbell_weight: 'Peso da barra',
  calculation: 'Cálculo',
  enter_weight: 'Digite a carga',
  plates_per_side: 'Anilhas por lado',
  title: 'Montar a barra',
  to_many_plates: 'Anilhas demais',
  your_weights: 'Suas anilhas',
}

/**
 * UP, DOWN and EQUAL are verb phrases for the {{increase}} slot: UP turns "Seu peso {{increase}}"
 * into "Seu peso aumentou". They stay lower case because they land mid-sentence. body_fat_short
 * already holds the percent sign, so pass 18, not "18%".
 */
export const bodyweight = {
  add_bodyweight_measurement: 'Adicionar pesagem',
  add_measurement: 'Adicionar medida',
  add_weight: 'Adicionar peso',
  average_weight: 'Peso médio',
  body_fat_level: 'Gordura corporal',
  body_fat_short: '{{percent}}% de gordura',
  body_measurement: 'Medidas corporais',
  bodyweight_involvement: 'Parcela do peso corporal',
  bodyweight_multiplier: 'Fator do peso corporal',
  cant_remove_last_weight: 'Você não pode remover sua única pesagem.',
  DOWN: 'diminuiu',
  EQUAL: 'não mudou',
  goal_achieved: 'Meta atingida',
  last_measurement: 'Última medição',
  max_weight: 'Maior peso',
  measurements: 'Medidas',
  min_weight: 'Menor peso',
  percentage_body_weight_involvement: 'Parcela do peso corporal em porcentagem',
  start_point: 'Início',
  to_goal: 'para a meta',
  UP: 'aumentou',
  update_weight: 'Atualizar peso',
  weight: 'Peso',
  weight_measurements: 'Pesagens',
  weight_overview_description_end: '{{value}}',
  weight_overview_description_start: 'Seu peso {{increase}}',
  your_weight: 'Seu peso',
}

/**
 * Fragments here are not interchangeable. The outer higher ("a mais") follows an amount, as in "2
 * cm a mais que na última vez", while progresses.higher ("aumentou") is a verb. Since the fragment
 * carries the direction, {{diff}} should be a magnitude without a minus sign. {{isHigher}} takes
 * text, not a boolean, and {{months}} needs its noun, as in "3 meses".
 */
export const overview = {
  bodypart: 'Parte do corpo',
  higher: 'a mais',
  last_month: 'no mês passado',
  lower: 'a menos',
  measurements: {
    forgotten_measurement: '{{bodyPart}}: sem medições há muito tempo.',
    last_measurement_diff: '{{bodyPart}}: {{diff}} cm {{isHigher}} que na última vez.',
    no_measurements_message:
      'Você ainda não tem medidas. Adicione as primeiras e acompanhe seu progresso.',
    no_measurements_since: 'Nenhuma medida registrada há {{months}}.',
  },
  no_earlier: {
    Daily: 'Ainda não há um dia anterior para comparar',
    Monthly: 'Ainda não há um mês anterior para comparar',
    Weekly: 'Ainda não há uma semana anterior para comparar',
    Yearly: 'Ainda não há um ano anterior para comparar',
  },
  not_changed: 'sem mudança',
  progresses: {
    higher: 'aumentou',
    lower: 'diminuiu',
    no_progresses_in: 'Não houve progresso {{in}}',
    overview: 'O número de progressões {{thisOrLast}} {{diff}} em relação ao período anterior',
  },
  sections: {
    Daily: 'Ontem',
    decreased: 'diminuiu',
    incerased: 'aumentou',
    Monthly: 'No mês passado',
    the_same: 'não mudou',
    Weekly: 'Na semana passada',
    Yearly: 'No ano passado',
  },
}

/**
 * The limit of 12 is written into both the key and the text, so changing it means editing both; 12
 * itself is still allowed. {{feature_name}} already sits inside quotation marks.
 */
export const rpe_rir_calculator = {
  description:
    'Estime a carga que você levanta com diferentes combinações de repetições e esforço.',
  feature_in_workout_tracker_footer:
    'Esta calculadora faz parte do diário de treino: ative “{{feature_name}}” nos ajustes do treino. Informe RIR/RPE e repetições, e o app calcula a carga sugerida sem você precisar voltar aqui.',
  last_set: 'Última série',
  min_weight_increment: 'Incremento mínimo de carga',
  next_set: 'Próxima série',
  number_of_reps_cannot_exceed_12: 'O número de repetições não pode passar de 12',
  title: 'Calculadora de RIR/RPE',
}

/**
 * total_weight_lifted_is ends in "é de" and reads properly only with the amount right after it.
 * The monthly volume pair words a rise and a fall, so neither sentence is true when both months
 * are equal.
 */
export const statistics = {
  average_duration: 'Duração média',
  average_reps_per_set: 'Média de reps por série',
  average_sets_per_exercise: 'Média de séries por exercício',
  best_1rm: 'Melhor 1RM',
  best_volume_in_exercise: 'Maior volume no exercício',
  since_last_measurement: 'desde a última medição',
  statistics: 'Estatísticas',
  total_exercises: 'Total de exercícios',
  total_reps: 'Total de reps',
  total_series: 'Total de séries',
  total_time_spent_on_gym: 'Tempo total na academia',
  total_volume: 'Volume total',
  total_weight: 'Carga total',
  total_weight_lifted: 'Carga total levantada',
  total_weight_lifted_is: 'A carga total levantada é de',
  weight_left_overview: 'Faltam {{value}} para atingir a meta!',
  you_have_higher_workout_volume_last_month_rather_than_previous_month:
    'Seu volume no último mês foi maior que no mês anterior',
  you_have_lower_workout_volume_last_month_rather_than_previous_month:
    'Seu volume no último mês foi menor que no mês anterior',
  your_goal: 'Sua meta',
}
