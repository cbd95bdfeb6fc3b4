/**
 * Holds the Portuguese texts for signing in, the introductory carousel and the first questions put
 * to a new user. The failure messages are separate for each provider because the article differs,
 * "com a Apple" but "com o Google"; sign_up_with drops the article, so one template fits any
 * {{provider}}. The sentence about agreeing to terms stops at "nossos", a masculine plural, and
 * needs a matching noun such as "Termos" after it. Carousel slides have integer-like keys and so
 * are enumerated from 1 to 4 regardless of how they are arranged here.
 */
export const auth = {
  auth_apple_failed: 'Não foi possível entrar com a Apple. Tente de novo.',
  auth_complete_registration_subtitle: 'Escolha como entrar para concluir o cadastro',
  auth_error_title: 'Erro de autenticação',
  auth_google_failed: 'Não foi possível entrar com o Google. Tente de novo.',
  by_signing_up_you_agree_to_our: 'Ao se cadastrar, você aceita nossos',
  carousel: {
    '1': {
      description:
        'Monte um plano semana a semana, com séries, repetições, cadência e descanso. O Trenvo diz o que vem depois, e você foca no treino.',
      title: 'Planeje cada semana de treino',
    },
    '2': {
      description:
        'O Trenvo transforma cada treino em gráficos claros de volume, recordes e medidas. Você sempre sabe o que funciona e quando puxar mais.',
      title: 'Veja seu progresso crescer',
    },
    '3': {
      description:
        'Registre as séries em segundos, com os resultados anteriores à vista. O Trenvo sugere a carga, marca o descanso e comemora cada recorde.',
      title: 'Treine com mais confiança',
    },
    '4': {
      description:
        'O Trenvo reúne seus treinos, rotinas e planos, mesmo offline. Entre, comece um treino e anote hoje sua primeira série.',
      title: 'Comece seu diário hoje',
    },
  },
  have_an_account: 'Já tem uma conta?',
  hero_v3: 'O diário de quem treina a sério.',
  hi: 'Olá, {{username}}!',
  login: 'Entrar',
  sign_up_with: 'Entrar com {{provider}}',
  try_for_free: 'Testar grátis',
  user_not_found: {
    create_account: 'Criar conta',
    description: 'Não encontramos uma conta com este e-mail. Quer criar uma?',
    title: 'Conta não encontrada',
  },
}

/**
 * The greeting is the noun "Boas-vindas", which avoids choosing between masculine and feminine
 * before the user has given a gender. The minimum-length message has a {{count}} slot but a fixed
 * plural noun, so it reads properly for minimums of two or more: 3 gives "pelo menos 3
 * caracteres".
 */
export const onboarding = {
  apple_health_permission_message: 'Permita o acesso ao app Saúde para manter seu peso atualizado.',
  enter_your_full_name: 'Digite um nome de usuário',
  nickname_min_characters_message: 'O nome de usuário precisa de pelo menos {{count}} caracteres.',
  press_to_start: 'Toque para começar',
  select_account_type: 'Escolha o tipo de conta',
  select_operating_mode: 'Como você atende?',
  select_your_gender: 'Selecione seu gênero',
  set_date_of_birth: 'Informe sua data de nascimento',
  swipe_up_to_learn_more: 'Deslize para cima e saiba mais',
  welcome: 'Boas-vindas',
  what_is_your_date_of_birth: 'Qual é a sua data de nascimento?',
  what_is_your_target_weight: 'Qual é a sua meta de peso?',
  what_is_your_weight: 'Qual é o seu peso?',
  what_services_you_provide: 'Quais serviços você oferece?',
  what_workout_type_do_you_prefer: 'Que tipo de treino você prefere?',
  whats_your_advancement_level: 'Qual é o seu nível?',
  whats_your_current_gym_goal: 'Qual é o seu objetivo na academia?',
  your_journey_begins_now: 'Sua jornada começa agora',
}
