/**
 * Portuguese text for the workout diary: help bubbles first, then the labels and footers of its
 * settings. Strings are reached by key path, so keys must stay as they are while wording may
 * change. Words in double braces are slots filled at run time and must keep their spelling.
 * Several texts state limits or refer to another label by its title, so they hold only while the
 * behaviour and that label stay the same. In tempo_description the order of phases carries the
 * meaning: 3-1-2-0 reads as 3 eccentric, 1 at full stretch, 2 concentric and 0 isometric, so
 * reordering the words would misexplain each number.
 */
export const tooltip = {
  pupil_body_volume: {
    description: 'Toque em um grupo muscular para ver os exercícios realizados.',
    title: 'Veja o progresso do aluno',
  },
  workout: {
    current_results_description:
      'Registre os detalhes do treino: repetições, carga e duração de cada exercício.',
    current_results_title: 'Resultado atual',
    exercise_units: 'Unidade do exercício',
    previous_results_description:
      'Os resultados anteriores são a carga, as repetições ou a duração do exercício em um treino passado.',
    previous_results_title: 'Resultado anterior',
    rest_time: 'O descanso é o tempo de recuperação entre uma série e a seguinte.',
    rir: 'O RIR (repetições em reserva) indica quantas repetições você ainda faria antes da falha.',
    rpe: 'O RPE (percepção de esforço) mede quão difícil o exercício parece. Vai de 0, nenhum esforço, a 10, esforço máximo.',
    tempo_description:
      'A cadência é o ritmo de execução. Os quatro números dão a duração de cada fase: excêntrica, alongamento máximo, concêntrica e isométrica.',
    tempo_title: 'Cadência',
  },
}

/**
 * Two footers describe one chain: entering repetitions and load confirms the set, which starts the
 * rest timer, and the timer takes its length from the previous workout. After a 90-second rest
 * last time, typing 8 reps and 40 kg should start 90 seconds. The texts in required_plan_params
 * quote “Escala de intensidade”, the title in intensity_indicator, so renaming that title means
 * changing the quote too. Limits are written as plain digits: 4 panel options, 3 seconds of timer
 * sound, 12 repetitions for load suggestions. They don't follow the logic if it changes. The \n•
 * sequences build bulleted lists inside a single string.
 */
export const workout_settings = {
  auto_timer: {
    footer: 'Após cada série registrada, o timer começa com a duração usada no treino anterior.',
    title: 'Timer automático',
  },
  autofill_sets: {
    footer:
      'Ao adicionar exercícios ou repetir um treino, as séries, cargas, repetições, RIR/RPE e descansos da última vez são preenchidos.',
    title: 'Preencher últimos resultados',
  },
  automatic_approve_sets: {
    footer:
      'A série é confirmada assim que você informa repetições e carga, o que inicia o timer de descanso.',
    title: 'Confirmação automática de séries',
  },
  automatic_navigation: 'Navegação automática',
  automatic_navigation_footer:
    'Em um campo vazio, a tecla de apagar leva ao campo anterior ou ao último do exercício acima.',
  automation: 'Automação',
  compare_metrics_hint:
    'Em um treino criado de um plano ou rotina, as metas podem ser diferentes dos resultados anteriores. As diferenças de volume, carga ou repetições podem ser comparadas com as metas ou com o último treino.',
  compare_metrics_with_goal: 'Comparar com a meta',
  compare_metrics_with_previous_result: 'Comparar com o resultado anterior',
  configure_panel: {
    description: 'Escolha até 4 opções para mostrar no painel do treino.',
    title: 'Configuração do painel',
  },
  increment_weight_button: 'Incrementos de carga',
  increment_weight_button_footer:
    'Cada controle define o passo dos botões de mais e menos para aquele equipamento. Por exemplo, 2 kg para halteres e 2,5 kg para barras.',
  intensity_as_separated_input: {
    label: 'Vai automaticamente ao campo de RPE/RIR e tira a escala do teclado',
    title: 'Intensidade em campo separado',
  },
  intensity_indicator: {
    as_emoji_title: '{{indicator}} como emoji',
    footer: 'Acompanhe a intensidade por RPE ou RIR, conforme seu método e suas metas.',
    title: 'Escala de intensidade',
  },
  keep_screen_on: {
    label: 'A tela não apaga enquanto o treino está aberto.',
    title: 'Manter a tela ligada',
  },
  load_latest_goals: 'Carregar as últimas metas',
  required_plan_params: {
    intensity: {
      confirm_button: 'Ativar escala de intensidade',
      description:
        'Este plano define a intensidade de alguns exercícios. Para aproveitá-lo ao máximo, ative “Escala de intensidade” (RPE/RIR) no diário de treino.',
      title: 'Intensidade no plano',
    },
    tempo: {
      confirm_button: 'Ativar cadência',
      description:
        'Este plano define a cadência de alguns exercícios. Para aproveitá-lo ao máximo, ative “Cadência” no diário de treino.',
      title: 'Cadência no plano',
    },
  },
  set_settings: 'Ajustes das séries',
  show_metrics: 'Mostrar métricas',
  show_previous_results: 'Mostrar resultados anteriores',
  show_previous_results_footer:
    'Os resultados anteriores vêm de:\n• Um treino ou rotina repetidos.\n• O último treino do plano.\n• Uma meta carregada manualmente.\n• A última vez que você fez um exercício adicionado.',
  show_rest_time: 'Mostrar descanso',
  show_scale_name: 'Mostrar escala {{scale_name}}',
  show_tempo: 'Mostrar cadência',
  timer_sound_ticker: {
    label: 'O timer soa nos últimos 3 segundos da contagem.',
    title: 'Som do timer',
  },
  visible_cells_limit: {
    description:
      'Você já usa o número máximo de colunas. Desative uma para adicionar outra e manter o diário legível.',
    title: 'Limite de colunas',
  },
  weight_suggestions: {
    footer:
      'Requisitos:\n• Resultado anterior de até 12 repetições\n• Resultado anterior com RIR/RPE\n• Resultado atual de até 12 repetições',
    label: 'Calcula a carga sugerida pelos dados informados, com o algoritmo de RIR/RPE.',
    title: 'Sugestões de carga',
  },
  workout_form: 'Formulário do treino',
}
