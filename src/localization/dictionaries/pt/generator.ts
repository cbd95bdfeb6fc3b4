/**
 * Provides the Portuguese texts for two planning tools: a mesocycle builder and a generator for
 * single workouts. The builder's vocabulary is nested: units fill a microcycle of one week, weeks
 * make up a mesocycle, and mesocycles make up a macrocycle. Choosing 3 units and 4 weeks therefore
 * describes 12 unit slots. The upper-case header keys are set types and must match the values used
 * to look them up; NORMAL is worded as working sets, in contrast to warm-up sets. The switch_to
 * labels name the input control a tap leads to, not the one in use.
 */
export const cycles_gen = {
  define_mesocycle: {
    title: 'Definir mesociclo',
  },
  define_microcycle: {
    description: 'Adicione exercícios a cada unidade da sua semana.',
    title: 'Definir microciclo',
  },
  enter_template_name: 'Digite o nome do modelo',
  header: {
    DROPSET: 'Dropset',
    MYO_REPS: 'Myo-reps',
    NORMAL: 'Séries válidas',
    WARM_UP: 'Séries de aquecimento',
  },
  legend: {
    macrocycle: {
      description:
        'O macrociclo é o período mais longo: reúne vários mesociclos e costuma durar de 6 a 12 meses.',
      title: 'Macrociclo',
    },
    mesocycle: {
      description: 'O mesociclo é um período que costuma durar de 2 a 6 semanas.',
      title: 'Mesociclo',
    },
    microcycle: {
      description: 'O microciclo é o período mais curto e dura uma semana.',
      title: 'Microciclo',
    },
  },
  load_workout_parameters: 'Carregar parâmetros',
  merge_sets: 'Juntar séries',
  microcycle_template_changed:
    'O modelo de microciclo “{{name}}” foi alterado. Quer atualizá-lo ou salvar como novo modelo?',
  save_as_template_button: 'Salvar como modelo',
  save_as_template_description: 'Quer salvar este microciclo como modelo?',
  select_number_of_units: {
    footer: 'Quantas unidades de treino o microciclo deve ter?',
    header_title: 'Escolha o número de unidades',
    title: 'Número de unidades',
  },
  select_number_of_weeks: {
    footer: 'Quantas semanas o mesociclo deve ter?',
    header_title: 'Escolha o número de semanas',
    title: 'Número de semanas',
  },
  select_parameters_template: 'Escolher modelo de parâmetros',
  select_unit: 'Escolher unidade',
  split_sets: 'Separar séries',
  tab_bar: {
    hide_exercise_illustrations: 'Ocultar ilustrações',
    rest_time_field_options: 'Opções do campo de descanso',
    save_as_template: 'Salvar como modelo',
    sets_field_options: 'Opções do campo de séries',
    show_exercise_illustrations: 'Mostrar ilustrações',
    switch_to_keyboard: 'Usar teclado',
    switch_to_segmented_control: 'Usar botões',
    switch_to_spinner: 'Usar seletor giratório',
    switch_to_text_field: 'Usar campo de texto',
    template_saved_toast: 'Modelo salvo!',
    template_updated_toast: 'Modelo atualizado!',
  },
  template: 'Modelo',
  title: 'Gerador de mesociclo',
  unit: 'Unidade',
  unit_name: 'Nome da unidade',
  unit_plural: {
    few: 'unidades',
    many: 'unidades',
    one: 'unidade',
    other: 'unidades',
  },
  workout_parameters: 'Parâmetros do treino',
}

/**
 * The set and repetition ranges under workout_types are literal text, not slots, so they have to
 * be edited by hand if the generator's numbers change. As an example, hypertrophy's 3-4 sets of
 * 8-12 reps span 24 to 48 reps per exercise. The advice in find_out_more_modal is an ordered array
 * without keys, and its order carries meaning: compound lifts come first, then progression on
 * them, then accessories, then balance across muscles. The label for warm-up sets repeats the one
 * under the WARM_UP header of the mesocycle builder, so change both together.
 */
export const workout_generator = {
  accessory_exercises: 'Exercícios acessórios',
  accessory_exercises_subtitle: 'Exercícios mais leves que completam o treino.',
  add_accessory_exercises: 'Adicionar acessórios',
  add_main_exercises: 'Adicionar exercícios principais',
  find_out_more_modal: {
    content: [
      {
        description:
          'Faça agachamentos, terra, supinos e remadas primeiro, com energia de sobra. Eles trabalham vários músculos e permitem as maiores cargas.',
        title: 'Comece pelos compostos',
      },
      {
        description:
          'Aumente um pouco a carga ou uma repetição nos exercícios principais sempre que puder. A força vem de pequenos passos, semana após semana.',
        title: 'Progrida nos básicos',
      },
      {
        description:
          'Use exercícios mais leves para os músculos que os básicos não pegam ou para seus pontos fracos.',
        title: 'Inclua exercícios acessórios',
      },
      {
        description:
          'Distribua as séries por todos os grupos musculares na semana e treine as costas tanto quanto o peito.',
        title: 'Mantenha o equilíbrio muscular',
      },
    ],
    footnote:
      'Adapte cada plano ao seu nível, às suas metas e à sua saúde. Na dúvida, consulte um treinador ou médico.',
    title: 'Como planejar seu treino 🧠📝',
  },
  generated_workout: 'Treino gerado',
  include_warm_ups: 'Incluir aquecimento',
  main_exercises: 'Exercícios principais',
  main_exercises_subtitle: 'Os grandes movimentos que são a base do treino.',
  select_number_of_series_for_each_exercise: 'Escolha o número de séries por exercício',
  select_workout_type: 'Escolha o tipo de treino',
  warm_up_series: 'Séries de aquecimento',
  workout_types: {
    endurance: {
      description: 'Aguente mais tempo. Em geral, 2-3 séries de 12-20 repetições com cargas leves.',
      title: 'Resistência 🏃‍♂️',
    },
    hypertrophy: {
      description: 'Ganhe massa. Em geral, 3-4 séries de 8-12 repetições com cargas moderadas.',
      title: 'Hipertrofia 💪',
    },
    power: {
      description:
        'Levante pesado e rápido. Em geral, 3-5 séries de 1-3 repetições com descansos longos.',
      title: 'Potência ⚡',
    },
    strength: {
      description: 'Fique mais forte. Em geral, 4-6 séries de 4-6 repetições com cargas altas.',
      title: 'Força 🏋️‍♂️',
    },
  },
}
