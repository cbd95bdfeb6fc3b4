/**
 * Carries the Portuguese texts for building a workout plan, testing maxes, running a plan session
 * and managing saved plans. A plan is nested as blocks, weeks and workouts, and the error texts
 * follow that nesting: a plan without blocks, a block without weeks, a week without workouts. The
 * last two also offer removal of the empty container. The range error applies to reps and duration
 * alike, for example a minimum of 12 with a maximum of 8. In the series texts the plural follows
 * the sets, not the minutes or reps: 5 minutes and 1 set give "5 min em 1 série".
 */
export const workout_blocks = {
  add_block: 'Adicionar bloco',
  add_empty_block: 'Adicionar bloco vazio',
  add_empty_week: 'Adicionar semana vazia',
  add_unit: 'Adicionar unidade',
  add_week: 'Adicionar semana',
  add_workout: 'Adicionar treino',
  block: 'Bloco',
  blocks: 'Blocos',
  copy_another_plan: 'Copiar outro plano',
  copy_from_current_plan: 'Copiar do plano atual',
  create_mesocycle: 'Criar mesociclo',
  create_microcycle: 'Criar microciclo',
  description: 'Descrição',
  edit_block_name: 'Renomear bloco',
  errors: {
    min_values_higher_than_max_values:
      'Em alguns exercícios, o mínimo de repetições ou de duração é maior que o máximo. Revise os treinos e corrija os valores.',
    missing_blocks: {
      subtitle: 'Você não adicionou nenhum bloco ao plano',
      title: 'Faltam blocos',
    },
    missing_plan_name: 'Falta o nome do plano',
    missing_weeks_in_block: {
      add_weeks: 'Adicionar semanas',
      remove_empty_block: 'Remover bloco vazio',
      subtitle: 'Você não adicionou nenhuma semana ao bloco “{{blockName}}”.',
      title: 'Faltam semanas',
    },
    missing_workouts_in_week: {
      remove_empty_week: 'Remover semana vazia',
      subtitle: 'Você não adicionou nenhum treino à semana “{{weekName}}”.',
      title: 'Faltam unidades de treino',
    },
  },
  microcycle_generator: 'Gerador de microciclo',
  move_weeks: 'Mover semanas',
  move_weeks_from_block: 'Mover semanas do bloco {{blockSequence}}',
  move_workouts: 'Mover treinos',
  move_workouts_from_week: 'Mover treinos da semana {{weekSequence}}',
  number_minutes_in_number_series: {
    one: '{{minutesCount}} min em {{count}} série',
    other: '{{minutesCount}} min em {{count}} séries',
  },
  number_reps_in_number_series: {
    one: '{{reps}} em {{count}} série',
    other: '{{reps}} em {{count}} séries',
  },
  plan_name: 'Nome do plano',
  preferred_gender: 'Gênero indicado',
  remove_week: 'Remover semana',
  reorder_workouts: 'Reordenar treinos',
  reset_plan_title: 'Quer mesmo limpar o plano?',
  select_block: 'Escolher bloco',
  select_load_indicator: 'Escolha o indicador de carga',
  select_load_indicator_description: 'Escolha como o plano indica a intensidade de uma série.',
  select_week: 'Escolher semana',
  weeks: 'Semanas',
  workout_units: 'Unidades de treino',
}

/**
 * The protocol is a single string whose line breaks and bullets form the layout. Its percentages
 * refer to the maximum the user expects: for 120 kg the preparatory sets are 48, 60, 72, 84, 96
 * and 102 kg, and the main sets 110.4, 116.4 and 120 kg or more. The opening sentence spells out
 * six preparatory and three main sets, so adding or removing a bullet means changing that sentence
 * too.
 */
export const workout_plan_pre_workout = {
  select_exercises_for_pre_workout: 'Escolha os exercícios do treino de teste',
  start_pre_training: 'Iniciar treino de teste',
  test_workout_description:
    'Aqueça com seis séries preparatórias e depois faça três séries principais. As porcentagens se referem ao máximo que você espera.\n\nSéries preparatórias:\n• 10 reps a 40%\n• 8 reps a 50%\n• 5 reps a 60%\n• 3 reps a 70%\n• 2 reps a 80%\n• 1 rep a 85%\n\nSéries principais:\n• 1 rep a 92%\n• 1 rep a 97%\n• 1 rep a 100% ou mais',
  test_your_maxes: 'Teste seus máximos',
  your_maxes: 'Seus máximos',
}

/**
 * The status keys are capitalised and must match the status values exactly, as object keys are
 * case-sensitive. Their translations are feminine to agree with "sessão". The texts also state the
 * rule that a session can't be started while another is active, and they keep abandoning a session
 * apart from removing it, each with its own confirmation.
 */
export const workout_plan_session = {
  abandon_plan_session_title: 'Quer mesmo abandonar a sessão do plano?',
  abandon_session: 'Abandonar sessão',
  another_session_is_active: 'Já existe outra sessão de plano ativa.',
  another_session_is_active_description:
    'Você não pode iniciar uma sessão enquanto outra estiver ativa.',
  remove_plan_session: 'Remover sessão',
  remove_plan_session_title: 'Quer mesmo remover a sessão do plano?',
  resume_session: 'Retomar sessão',
  sessions: 'Sessões',
  status: { Abandoned: 'Abandonada', Active: 'Ativa', Completed: 'Concluída', Paused: 'Pausada' },
}

/**
 * Loads depend on a reference result: for a range such as 8-12 the load is worked out for the
 * lower value, 8 reps, and skipping the 1RM test leaves loads uncalculated. The hint map has an
 * entry just for ONE_RM, so looking up RIR or RPE there gives undefined. The changed_elsewhere
 * text describes an edit conflict in which a second save replaces the other changes, and
 * saved_without_photo reports partial success: the plan is stored although the upload failed. The
 * indicator title and subtitle wording also appears in workout_blocks, so edit both places
 * together.
 */
export const workout_plans = {
  copy_from_routine: 'Copiar de uma rotina',
  copy_from_routine_description: 'Crie uma unidade de treino a partir de uma rotina.',
  copy_from_workout_log: 'Copiar do histórico',
  copy_from_workout_log_description: 'Crie uma unidade a partir de um treino que você já fez.',
  create_empty_unit: 'Criar unidade vazia',
  create_new_plan: 'Criar novo plano',
  current_block: 'Bloco atual',
  current_week: 'Semana atual',
  discard_changes_title: 'Quer mesmo descartar as alterações do plano?',
  edit_plan: 'Editar plano',
  how_to: {
    section_title: 'Como funciona',
  },
  last_workout_different_alert: {
    continue_with_last_workout: 'Usar o último treino',
    continue_with_plan: 'Seguir o plano',
    description:
      'Você alterou os exercícios deste treino. Quer seguir o plano ou usar os exercícios da última vez?',
    title: 'Treino alterado',
  },
  load_indicator: {
    indicator: {
      ONE_RM: '1RM',
      RIR: 'RIR',
      RPE: 'RPE',
    },
    indicator_hint: {
      ONE_RM: 'A carga é uma porcentagem do máximo que você levanta em uma repetição.',
    },
    loss_description:
      'As intensidades deste plano não podem ser convertidas para {{indicator}} sem perdas.',
    subtitle: 'Escolha como o plano indica a intensidade de uma série.',
    title: 'Indicador de carga',
  },
  my_plans: 'Meus planos',
  new_plan: 'Novo plano',
  new_workout_unit: 'Nova unidade',
  no_folder: 'Sem pasta',
  no_plans_description:
    'Você não tem planos de treino. Crie o primeiro ou uma pasta para guardá-los.',
  no_plans_title: 'Nenhum plano de treino',
  not_found: 'Plano não encontrado',
  plan_programming: 'Programação do plano',
  plan_started: 'Plano iniciado',
  program_periodization: 'Periodização',
  requires_intensity_info: {
    content: [
      {
        description:
          'O plano calcula a carga das séries por RIR, RPE ou uma porcentagem do seu resultado de referência.',
        title: 'Cálculo da carga',
      },
      {
        description:
          'Se a série tem uma faixa de repetições, como 8-12, a carga é calculada para o valor menor, aqui 8 repetições.',
        title: 'Faixa de repetições',
      },
    ],
    footnote:
      'O resultado de referência é medido antes de o plano começar. Se você pular o teste de 1RM, as cargas não serão calculadas.',
    title: 'O plano calcula as cargas pelos seus resultados atuais',
  },
  changed_elsewhere:
    'Este plano foi alterado em outro lugar nesse meio-tempo. Salve de novo para substituir essas alterações pelas suas.',
  saved_without_photo: 'O plano foi salvo, mas não foi possível enviar a foto.',
  select_load_indicator: 'Escolha o indicador de carga',
  select_load_indicator_hint: 'O indicador de carga mostra quão pesada cada série deve ser.',
  select_workout_plan: 'Escolher plano',
  start_plan_at_this_workout: 'Iniciar plano neste treino',
  start_planning: 'Começar a planejar',
  start_planning_description:
    'Crie seus próprios planos. Transcreva o do seu treinador ou comece do zero, acompanhe o progresso e ajuste os treinos às suas metas.',
  untitled: 'Sem título',
  workout_plan: 'Plano',
  workout_plans: 'Planos de treino',
}
