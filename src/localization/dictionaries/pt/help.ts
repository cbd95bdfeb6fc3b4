/**
 * Contains the Portuguese texts for the photo picker, the help screen and the app information
 * links. The limited_access text covers the case where the user has shared just selected photos
 * and videos with the app, so that a short gallery isn't mistaken for an empty one.
 */
export const camera_roll = {
  empty_gallery: 'Nenhuma foto ou vídeo',
  limited_access: 'O Trenvo só vê as fotos e os vídeos que você selecionou.',
}

/**
 * The describe_error and comments_error texts work as a pair in an error report: the first is a
 * prompt ending in a colon, the second a bracketed marker for where the user's own words go. The
 * word for version is in lower case, unlike the labels around it.
 */
export const help = {
  about_description:
    'O Trenvo é um diário de treino para quem quer ficar mais forte e ver isso em números. Com o Trenvo, você registra treinos em segundos, segue planos, acompanha peso e medidas e compartilha o progresso com amigos ou com seu treinador. A gente também treina, por isso faz o Trenvo do jeito que quer usar, e lê cada mensagem sua.',
  account_issue: 'Problema na conta',
  application_error: 'Erro do app',
  bug_report: 'Relato de erro',
  comments_error: '(Seus comentários aqui)',
  contact: 'Contato',
  describe_error: 'Descreva o que você estava fazendo quando o erro ocorreu:',
  drop_five_star: 'Avaliar com cinco estrelas',
  error_on_screen: 'Erro na tela',
  header: 'Ajuda',
  other: 'Suporte / Outro',
  recalculate_records: 'Recalcular recordes',
  share_app_with_friends: 'Compartilhar o app com amigos',
  share_qr_code_of_app: 'Compartilhar QR code do app',
  show_your_support: 'Apoie a gente',
  stack_trace: 'Rastreamento de pilha',
  still_need_help: 'Ainda precisa de ajuda?',
  support: 'Apoio',
  translation_issue: 'Problema de tradução',
  troubleshooting: 'Solução de problemas',
  tutorial: {
    play_workout_plan_creator_tutorial: 'Tutorial do editor de planos',
    play_workout_tracker_tutorial: 'Tutorial do diário de treino',
    tutorials: 'Tutoriais',
  },
  version: 'versão',
}

/**
 * The legal titles here are capitalised as document names, so use the same form wherever the
 * documents are mentioned.
 */
export const information = {
  about_trenvo: 'Sobre o Trenvo',
  have_an_idea_share_it: 'Nova ideia',
  header: 'Informações',
  join_test_flight: 'Testar o Trenvo no TestFlight',
  open_source_libraries: 'Bibliotecas de código aberto',
  privacy_policy: 'Política de Privacidade',
  terms_of_service: 'Termos de Serviço',
}
