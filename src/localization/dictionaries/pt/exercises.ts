/**
 * Gathers the Portuguese texts for exercises: the library and its filters, the details, the form
 * for creating or editing one, and the button that adds a selection. Texts that depend on a number
 * are objects keyed by plural category instead of single strings, so a caller has to pick a form
 * before filling the slots. Portuguese has no "few" category in the Unicode plural rules; where
 * that key appears it repeats the "other" text, so either choice reads the same. In reps_plural
 * the slot is {{range}}, not a count: "8-12" with the "other" form gives "8-12 reps".
 */
export const exercise = {
  add_exercise: 'Adicionar exercício',
  add_exercises_from_logs: 'Adicionar do histórico',
  add_new_exercise: 'Adicionar novo exercício',
  alternative_exercises: 'Exercícios alternativos',
  change_exercise: 'Trocar exercício',
  current_record: 'Recorde atual',
  delete_exercise: 'Excluir exercício',
  double_counted_volume: 'Volume contado em dobro',
  edit_exercise: 'Editar exercício',
  exercise_is_missing: 'Falta o exercício',
  exercise_list: 'Lista de exercícios',
  exercise_name: 'Nome do exercício',
  exercise_name_in_english: 'Nome do exercício em inglês',
  exercise_plural: {
    few: 'Exercícios',
    one: 'Exercício',
    other: 'Exercícios',
    zero: 'Exercícios',
  },
  exercises: 'Exercícios',
  exercises_visibility: 'Visibilidade dos exercícios',
  filter: {
    active_filter: 'Filtros ativos',
    count_selected: {
      few: '{{count}} selecionados',
      one: '{{count}} selecionado',
      other: '{{count}} selecionados',
    },
    no_active_filter: 'Nenhum filtro ativo',
    select: 'Selecionar',
  },
  hide_other_users_exercises: 'Ocultar exercícios de outros',
  historical_data: 'Dados anteriores',
  history: 'Histórico',
  library: 'Biblioteca',
  muscle_group: 'Grupo muscular',
  my_exercise_list: 'Meus exercícios',
  new_exercise: 'Novo exercício',
  next_rest_time: 'Desc.',
  no_exercises: 'Nenhum exercício',
  not_found: 'Exercício não encontrado',
  notes: {
    clear_notes_button: 'Limpar notas',
    clear_notes_description: 'Quer mesmo limpar as notas?',
  },
  performed_exercises: 'Exercícios realizados',
  primary_muscle: 'Músculo principal',
  public_exercise: 'Exercício público',
  record: 'Recorde',
  repetitions: 'Repetições',
  reps: 'reps',
  reps_performed: 'Reps realizadas',
  reps_plural: { one: '{{range}} rep', other: '{{range}} reps' },
  search_exercises: 'Buscar exercícios',
  show_exercise: 'Ver exercício',
  show_exercise_statistics: 'Ver estatísticas do exercício',
  this_exercise_is_created_by: 'Exercício verificado por {{name}}.',
  verified_exercise: 'Exercício verificado',
  vol: 'Volume',
  volume: 'Volume',
  weight: 'Carga',
  weight_lifted: 'Carga levantada',
  weight_type: 'Tipo de carga',
}

/**
 * The number is part of the used_times text: 1 gives "Usado 1 vez" and 5 gives "Usado 5 vezes".
 * There is no separate zero form here, unlike in exercise_plural.
 */
export const exercise_details = {
  secondary_muscles: 'Músculos secundários',
  trenvo_library: 'Um exercício da biblioteca Trenvo™',
  used_times: {
    few: 'Usado {{count}} vezes',
    one: 'Usado {{count}} vez',
    other: 'Usado {{count}} vezes',
  },
}

/**
 * The labels serve two tabs, one that narrows the list and one that orders it, which is why
 * criteria such as popularity sit beside body part and subgroup.
 */
export const exercise_filters = {
  alphabetically: 'De A a Z',
  by_body_part: 'Por parte do corpo',
  by_popularity: 'Por popularidade',
  by_weight_type: 'Por tipo de carga',
  filter_tab: 'Filtrar',
  header: 'Filtros',
  remove_filters: 'Remover filtros',
  sorter_tab: 'Ordenar',
  subgroup: 'Subgrupo',
}

/**
 * The measure_unit keys with a hyphen need quotes and bracket access, and the validation entry of
 * the same name is a separate error text. The footers explain how numbers come about. With the
 * bodyweight factor of 0,7 given for push-ups, a person of 80 kg lifts about 56 kg. For a
 * one-sided exercise, 3 sets of 10 reps at 20 kg are 600 kg of volume, counted as 1200. The locked
 * footer gives the reason for freezing name, weight type and unit: other people already train with
 * the exercise, and a change would alter what their entries mean.
 */
export const exercise_form = {
  bodyweight_involved: 'Usa o peso corporal',
  bodyweight_involved_footer:
    'O peso corporal é multiplicado por um fator. Na flexão, você levanta cerca de 70% do seu peso, então o fator é 0,7',
  copy_from_another_exercise: 'Copiar de outro exercício',
  description: 'Descrição',
  double_volume: 'Volume em dobro',
  double_volume_footer: 'O volume conta em dobro nos exercícios unilaterais.',
  locked_footer:
    'Outras pessoas já treinam com este exercício, por isso o nome, o tipo de carga e a unidade de medida não podem mais ser alterados.',
  measure_unit: {
    'band-reps': {
      description: '',
      short_description: 'Elástico, repetições',
    },
    reps: {
      description: 'Exercícios isométricos, alongamento dinâmico, abdominais',
      short_description: 'Repetições',
    },
    time: {
      description: 'Exercícios por tempo, como alongamento estático e aquecimento',
      short_description: 'Tempo',
    },
    'weight-reps': {
      description: 'Exercícios clássicos, como supino e remada com halter',
      short_description: 'Carga, repetições',
    },
    'weight-time': {
      description: 'Exercícios isométricos e sustentações, como Tabata e prancha',
      short_description: 'Carga, tempo',
    },
  },
  muscle_groups: 'Grupos musculares',
  public_exercise_footer:
    'O Trenvo pode corrigir um exercício público ou excluí-lo se ele já existir.',
  public_exercise_require_additional_translation:
    'Um exercício público precisa de mais uma tradução',
  unit_of_measure: 'Unidade de medida',
  validation: {
    body_part: 'Selecione pelo menos um grupo muscular',
    measure_unit: 'Selecione a unidade de medida',
    name: 'Falta o nome do exercício',
    save_unexpected_error: 'Erro inesperado: o exercício não foi salvo',
    secondary_language: 'Falta a tradução',
    weight_type: 'Selecione o tipo de carga',
  },
}

/**
 * Zero and one share a text without a number, so an empty selection still gets a readable button:
 * 0 and 1 both give "Adicionar exercício", while 3 gives "Adicionar 3 exercícios".
 */
export const exercise_list = {
  add_exercises: {
    few: 'Adicionar {{count}} exercícios',
    one: 'Adicionar exercício',
    other: 'Adicionar {{count}} exercícios',
    zero: 'Adicionar exercício',
  },
}
