/**
 * Provides the Portuguese text for the community side of the app: coach search, newsletter
 * consent, explanatory popovers, profile editing, sharing and the feed. Most prompts are groups of
 * title, description and button that belong to one card and should be reworded together.
 * Placeholders carry user names, dates and counts, and their names must survive translation
 * unchanged because values are matched to them by name.
 */
export const message_banner = {
  find_coach: {
    button: 'Encontrar treinador',
    description:
      'Procura um treinador ou um plano personalizado? Encontre quem ajude você a atingir suas metas.',
    title: 'Encontre um treinador 🔎',
  },
}

/**
 * These descriptions are what the user reads before consenting, so a change in wording changes
 * what is agreed to. The offers entry discloses third-party tracking, and the footer says consents
 * are gathered for future use; neither point should be lost in a shorter translation.
 */
export const newsletter = {
  app_news: 'Novidades do app',
  app_news_description:
    'Contamos as novidades, atualizações e recursos que talvez você não conheça.',
  footer: 'A newsletter está em preparação; estamos coletando consentimentos para uso futuro.',
  monthly_reports: 'Relatórios mensais',
  monthly_reports_description:
    'Geramos resumos mensais dos seus treinos e estatísticas e analisamos seu progresso para resumir seus planos.',
  trenvo_offers: 'Ofertas do Trenvo',
  trenvo_offers_description:
    'Enviamos ofertas e descontos personalizados do Trenvo quando você visita outros sites, com rastreamento de terceiros.',
}

/**
 * The volume text defines the figure as load times repetitions, added up over the sets: three sets
 * of 10 at 50 kg make 1500 kg. The one-rep maximum is described as an estimate from logged sets,
 * not as a lifted result.
 */
export const popover = {
  classic_app: {
    description:
      'Mude para o Trenvo Classic para registrar seus próprios treinos, acompanhar medidas e atingir suas metas mais rápido!',
    title: '🏋️ Acompanhe seu progresso!',
  },
  complete_profile: {
    description: 'Complete seu perfil para que os outros encontrem você.',
    title: 'Completar perfil',
  },
  one_rep_max: {
    description: 'A carga máxima que você levanta uma vez, estimada pelas suas séries.',
    title: 'Repetição máxima',
  },
  volume: {
    description: 'A carga total levantada: carga vezes repetições, somando todas as séries.',
    title: 'Volume',
  },
}

/**
 * weekly_streak changes its wording as well as its number: 1 gives "1 semana de treino", since a
 * single week is not yet a run, while 4 gives "4 semanas seguidas". It has no zero entry, so a
 * streak of 0 has no wording of its own. The 14 days between name changes are fixed in the text
 * and must be edited by hand if that interval changes.
 */
export const profile = {
  edit_display_name_footer:
    'Ajude as pessoas a encontrar você com um nome conhecido: seu nome real, um apelido ou o nome do seu negócio.\n\nVocê pode mudá-lo a cada 14 dias.',
  edit_photo: 'Editar foto',
  edit_profile: 'Editar perfil',
  email: 'E-mail',
  gender: 'Gênero',
  invalid_username: 'Nome de usuário incorreto',
  motivations: 'Motivações',
  public_info: 'Informações públicas',
  show_profile: 'Ver perfil',
  title: 'Perfil',
  weekly_streak: {
    few: '{{count}} semanas seguidas',
    one: '{{count}} semana de treino',
    other: '{{count}} semanas seguidas',
  },
}

/**
 * The full stop after {{duration}} is already in the message, so the inserted value should not end
 * with one. Neither message has a slot for a link; one would have to be added around the text.
 */
export const share = {
  profile: {
    button: 'Compartilhar perfil',
    message: 'Confira meu perfil no Trenvo!',
  },
  workout_post: {
    message:
      'Concluí meu treino {{workoutName}} no Trenvo.\nDuração: {{duration}}. Confira as estatísticas!',
  },
}

/**
 * Each step in complete_profile is three keys sharing a stem, such as add_bio_title,
 * add_bio_description and add_bio_button, so a new step needs all three. finished_of_total and
 * number_completed form one upper-case counter, for example "3 DE 8" with "CONCLUÍDOS".
 * mark_as_read is feminine to agree with "notificação", while mark_all_as_read is masculine to
 * agree with "tudo". The public_profile_description warns that workouts become visible together
 * with their notes, a point the user needs before switching it on.
 */
export const social = {
  comments: {
    reply: 'Responder',
    title: 'Comentários',
    write_comment: 'Escreva um comentário',
  },
  complete_profile: {
    add_bio_button: 'Adicionar bio',
    add_bio_description: 'Fale sobre você e apresente-se à comunidade Trenvo.',
    add_bio_title: 'Adicione uma bio',
    add_cooperation_place_button: 'Editar local',
    add_cooperation_place_description:
      'Informe onde você atende para facilitar a busca pelo seu perfil público.',
    add_cooperation_place_title: 'Adicione seu local',
    add_display_name_button: 'Editar nome',
    add_display_name_description: 'É o nome que os outros vão ver.',
    add_display_name_title: 'Adicione um nome',
    add_operating_mode_button: 'Editar atendimento',
    add_operating_mode_description: 'Informe como é possível treinar com você.',
    add_operating_mode_title: 'Diga como você atende',
    add_profile_photo_button: 'Adicionar foto',
    add_profile_photo_description: 'Escolha uma foto que represente você no Trenvo.',
    add_profile_photo_title: 'Adicione uma foto',
    add_services_button: 'Editar serviços',
    add_services_description: 'Adicione seus serviços para mostrar o que oferece.',
    add_services_title: 'Adicione serviços',
    add_social_links_button: 'Editar links',
    add_social_links_description: 'Adicione suas redes para saberem onde achar você.',
    add_social_links_title: 'Adicione suas redes',
    bio: 'Bio',
    complete_your_profile_title: 'Complete seu perfil',
    follow_friends_button: 'Encontrar amigos',
    follow_friends_description: 'Siga seus amigos para ver os treinos deles.',
    follow_friends_title: 'Siga seus amigos',
    finished_of_total: '{{finished}} DE {{total}}',
    number_completed: 'CONCLUÍDOS',
  },
  edit_post: 'Editar publicação',
  feed: {
    no_posts_description: 'Siga seus amigos para ver as publicações deles.',
    no_posts_title: 'Nenhuma publicação',
  },
  friends: {
    follow: 'Seguir',
    follow_friends: 'Seguir amigos',
    followers: 'Seguidores',
    following: 'Seguindo',
    invite: 'Convidar',
    invite_friends: 'Convidar amigos',
    invite_on_trenvo: 'Convidar para o Trenvo',
    no_followers: 'Nenhum seguidor',
    no_following: 'Não segue ninguém',
    request_sent: 'Pedido enviado',
    unfollow: 'Deixar de seguir',
    unknown: 'Desconhecido',
    username_wants_to_follow_you: '{{username}} quer seguir você',
    you_following: 'Você segue este usuário',
  },
  joined_date: 'Entrou em {{date}}',
  likes: {
    like: 'Curtir',
    title: 'Curtidas',
  },
  mark_all_as_read: 'Marcar tudo como lido',
  mark_as_read: 'Marcar como lida',
  mark_as_unread: 'Marcar como não lida',
  no_notifications: 'Nenhuma notificação',
  post_not_found: 'Publicação não encontrada',
  profile: {
    subscribe: 'Seguir',
    subscribed: 'Seguindo',
  },
  public_profile: 'Perfil público',
  public_profile_description:
    'Quando ativado, qualquer pessoa pode encontrar você e ver seus treinos, com as suas notas.',
  show_all_comments: 'Ver todos os comentários',
  there_are_no_posts_yet: 'Ainda não há publicações',
  this_account_is_private: 'Esta conta é privada',
  this_account_is_private_description: 'Siga esta conta para ver as publicações.',
  title: 'Feed',
  user_not_found: 'Usuário não encontrado',
  watch_again: 'Ver de novo',
}
