/**
 * Gathers the Portuguese messages that interrupt the user: confirmations before something is
 * deleted or discarded, the crash screen, error texts, the forced update notice, short toasts and
 * username validation. Everything is constant text looked up by key, with slots in double braces
 * for names, counts and contact details. Several situations have a title and a matching
 * _description, which are meant to be read together.
 */
export const alerts = {
  delete_band_description: 'Quer mesmo excluir este elástico?',
  delete_block_description: 'Quer mesmo excluir este bloco?',
  delete_current_workout: 'Excluir o treino atual?',
  delete_folder_description: 'As rotinas desta pasta irão para a seção sem pasta',
  delete_folder_message: 'Quer mesmo excluir a pasta?',
  delete_post_description: 'Quer mesmo excluir esta publicação?',
  delete_post_title: 'Excluir publicação',
  delete_routine_description: 'Quer mesmo excluir a rotina?',
  delete_template_description: 'Quer mesmo excluir este modelo?',
  delete_training_description: 'Quer mesmo excluir o treino {{name}}?',
  delete_week_description: 'Quer mesmo excluir esta semana?',
  delete_workout_description: 'Quer mesmo excluir o treino atual?',
  delete_workout_plan_description: 'Quer mesmo excluir o plano de treino?',
  discard_routine_description: 'Quer mesmo descartar esta rotina?',
  do_you_like_this_app: 'Está gostando do app?',
  do_you_want_load_new_sets: 'Quer carregar novas séries?',
  folder_already_exists: 'Já existe uma pasta com este nome',
  load_latest_goals_description: 'As metas atuais serão substituídas',
  load_latest_goals_title: 'Carregar as últimas metas?',
  log_out_offline_description: 'Para entrar, você precisa de conexão com a internet.',
  log_out_unsent_description: 'O resto fica neste aparelho até você entrar de novo por aqui.',
  log_out_unsent_title: 'Nem tudo foi enviado ainda',
  not_implemented_title: 'Este recurso chega em breve',
  remove_follower_description: 'Quer mesmo remover {{name}} dos seus seguidores?',
  remove_follower_title: 'Remover seguidor',
  were_sets_done_with_new_exercise: 'As séries concluídas foram feitas com {{exercise}}?',
  workout_in_progress_description:
    'Você começou outro treino em {{day}}: {{workout}}\nSéries concluídas: {{count}}\n\nQuer abandoná-lo e começar um novo?',
}

/**
 * The backslash in the shrug is doubled because a single one before the underscore would be
 * dropped by JavaScript, leaving the figure without an arm.
 */
export const error_boundary = {
  content:
    'Ops, algo deu errado!\nCalma, a culpa não é sua.\n\nNosso código se perdeu entre o rack de agachamento e os halteres ¯\\_(ツ)_/¯ Escreva para a gente e conte o que você estava fazendo.\n\nPrometemos corrigir o quanto antes.\n\nAté a próxima série,\nequipe Trenvo ;)',
  leave_review_on_store: 'Avaliar na loja {{store}}',
  reload_app: 'Recarregar o app',
  text_me: 'Fale conosco',
}

/**
 * The cannot_save message warns that unsynchronised data is lost once the app closes, so it asks
 * the user to free space or allow storage first. The 14 days between username changes are plain
 * text and must be updated along with the rule.
 */
export const errors = {
  cannot_save_title: 'Nada está sendo salvo neste aparelho',
  cannot_save_message:
    'O armazenamento está cheio ou bloqueado. O que não foi sincronizado será perdido ao fechar o app. Libere espaço ou permita que este site salve dados e abra o app de novo.',
  could_not_connect_with_server: 'Não foi possível conectar ao servidor.\nTente mais tarde.',
  display_name_can_not_be_empty: 'O nome de exibição não pode ficar vazio',
  enable_photo_permissions_in_settings: 'Permita o acesso às fotos nas configurações',
  gone: 'Isto já foi excluído',
  invalid_extension: 'Extensão inválida',
  logged_out: 'Seu acesso expirou',
  logged_out_description: 'Entre novamente.',
  network_error: 'Erro de rede',
  permission_denied: 'Permissão negada',
  registration_closed: 'Este servidor não aceita novas contas.',
  too_large: 'O arquivo é grande demais',
  user_name_can_not_be_empty: 'O nome de usuário não pode ficar vazio',
  username_change_cooldown: 'Você pode mudar o nome de usuário a cada 14 dias.',
  username_taken: 'Este nome já está em uso.',
}

export const not_supported_version = {
  description:
    'Esta versão do Trenvo não tem mais suporte. Atualize o app para continuar usando. Obrigado!',
  title: 'Atualização necessária',
}

/**
 * The descriptions for something_went_wrong and unexpected_error have the same wording under
 * separate keys, so editing one leaves the other unchanged.
 */
export const toast = {
  invitation_has_been_canceled: 'Convite retirado',
  invitation_has_been_sent: 'Convite enviado',
  no_access_to_this_resource: 'Você não tem acesso a este conteúdo',
  server_is_down: 'Servidor fora do ar',
  server_is_down_description: 'Estamos resolvendo. Tente mais tarde.',
  something_went_wrong: 'Algo deu errado',
  something_went_wrong_description: 'Tente de novo mais tarde.',
  unexpected_error: 'Erro inesperado',
  unexpected_error_description: 'Tente de novo mais tarde.',
}

/**
 * Together the username messages describe one rule set: at least 4 characters, made of letters
 * a-z, digits, underscores and dots, with no dot at either end, no two dots in a row, and not
 * digits alone. So "ana.p1" fits, while "ana" is too short, "ana..p" repeats the dot and "12345"
 * is only numbers. The username_taken text also exists in errors, and both copies need the same
 * edit.
 */
export const validation = {
  error: {
    allowed_characters:
      'O nome de usuário só pode ter letras (a-z, A-Z), números, sublinhados e pontos',
    ends_with_dot: 'O nome de usuário não pode terminar com ponto',
    error_while_saving_workout_plan: 'Ocorreu um erro ao salvar o plano de treino.',
    min_length: 'O nome de usuário deve ter pelo menos 4 caracteres',
    multiple_dots_in_a_row: 'O nome de usuário não pode ter pontos seguidos',
    only_numbers: 'O nome de usuário não pode ter só números',
    please_contact_support: 'Tente de novo ou fale com nosso suporte em {{email}}.',
    starts_with_dot: 'O nome de usuário não pode começar com ponto',
    username_taken: 'Este nome já está em uso.',
  },
}
