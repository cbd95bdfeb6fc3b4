/**
 * Contains the Portuguese text of two guided tours, one for the workout keyboard and one for the
 * plan editor. Each step is a title and a description, and some steps add labels for their
 * buttons. The keys are in alphabetical order, not tour order: completed comes before intro, so
 * the sequence of steps has to be decided by the code that shows them.
 */
export const tutorial = {
  workout_keyboard: {
    submit_button: {
      description: 'Toque neste botão para confirmar um valor e ir ao próximo campo.',
      title: 'Botão de confirmar',
      understood: 'Entendi',
    },
  },
  workout_program: {
    block_and_weeks: {
      description:
        'Um plano é feito de blocos, e cada bloco, de semanas.\n\nUse um bloco para cada fase, como quatro semanas de força seguidas de duas mais leves.',
      title: 'Blocos e semanas',
    },
    block_tab: {
      description:
        'Cada aba é um bloco do plano. Toque nela para ver as semanas.\n\n• Segure a aba para renomear, mover, duplicar ou excluir o bloco.',
      title: 'Aba do bloco',
    },
    completed: {
      button: 'Valeu!',
      description: 'Agora você sabe montar um plano no Trenvo. Crie o primeiro e bom treino!',
      title: 'Tudo pronto!',
    },
    extra_weight_input: {
      description:
        'O campo “+{{unit}}” soma carga ao que o plano calcula.\n\nÉ um jeito simples de progredir: repita a mesma semana e aumente um pouco a cada vez.',
      title: 'Carga extra',
    },
    intensity_input: {
      description:
        'Informe a dificuldade da série em RIR, RPE ou porcentagem do 1RM. O plano usa isso para calcular a carga.',
      title: 'Intensidade',
    },
    intro: {
      description:
        'Veja como montar um plano, do primeiro bloco à última série. Leva só um minuto.',
      skip_tutorial_button: 'Pular tutorial',
      take_the_tour_button: 'Vamos lá!',
      title: 'Conheça o editor de planos',
    },
    max_reps_input: {
      description:
        'Informe o maior número de repetições a buscar na série.\n\nPara um número exato em vez de uma faixa, digite o mesmo valor nos dois campos.',
      title: 'Máximo de repetições',
    },
    max_time_input: {
      description:
        'Informe o maior tempo a buscar. Ao atingi-lo, passe para uma variação mais difícil.',
      title: 'Tempo máximo',
    },
    min_reps_input: {
      description: 'Informe o menor número de repetições para a série valer.',
      title: 'Mínimo de repetições',
    },
    min_time_input: {
      description: 'Em exercícios por tempo, como a prancha, informe o mínimo que quer sustentar.',
      title: 'Tempo mínimo',
    },
    rest_time_input: {
      description: 'Informe o descanso após a série. O timer do treino vai usar esse tempo.',
      title: 'Descanso',
    },
    tempo_input: {
      description:
        'Digite quatro dígitos para as quatro fases do movimento, em segundos. Por exemplo, 4020 são quatro segundos na descida e dois na subida.',
      title: 'Cadência',
    },
    week_tab: {
      description:
        'Aqui ficam as semanas do bloco escolhido. Toque em uma para planejar os treinos.\n\n• Segure a aba para mover, duplicar ou excluir a semana.',
      title: 'Aba da semana',
    },
  },
}
