export const notifications = {
  are_disabled: 'As notificações estão desativadas',
  grant_permissions_button: 'Permitir',
  grant_permissions_description: 'Permita que o Trenvo envie notificações.',
  permission_sheet: {
    allow_in_browser: 'Permita as notificações deste site nas configurações do navegador.',
    benefits: {
      receive_collaboration_requests: 'Saiba de novos convites de acompanhamento',
      receive_notifications: 'Saiba quando chegarem novas mensagens',
      you_can_change_that_anytime: 'Você pode mudar isso quando quiser',
    },
    button: 'Abrir configurações',
    description: 'Permita as notificações do Trenvo para manter contato com os amigos.',
    title: 'Ative as notificações do Trenvo',
  },
  push: {
    '1': {
      message: 'Aprenda a aproveitar o Trenvo ao máximo.',
      title: 'Conclua seu cadastro!',
    },
    '11': {
      message: 'Estamos aqui para ajudar! Escreva e logo encontramos uma solução.',
      title: 'Dúvidas? Fale conosco!',
    },
    '100': {
      message: 'Esqueceu de concluir o treino?',
      title: 'Seu treino ainda está em andamento!',
    },
    '200': {
      message: 'Seu descanso acabou!',
      title: '',
    },
    '210': {
      message: 'Acabou o tempo!',
      title: '',
    },
    '300': {
      message: '',
      title: 'Atualize seu peso.',
    },
    '310': {
      message: '',
      title: 'Atualize suas medidas.',
    },
    '320': {
      message:
        'Parabéns! 🎉 Seu esforço valeu a pena. 💪 Continue assim e mantenha uma vida saudável! 🌟',
      title: 'Você atingiu sua meta de peso! 🎯',
    },
    '321': {
      message: 'Parabéns! 🌟 Sua persistência é admirável. 💪 Você inspira os outros! 🌿',
      title: 'Mais uma meta atingida! 🎯',
    },
    '322': {
      message: 'Parabéns! 🌟 Sua determinação é incrível. 💪 Continue assim!',
      title: 'Incrível! 🎉 Mais uma meta de peso atingida!',
    },
    '323': {
      message:
        'Mandou bem! 🌟 Sua constância está dando resultado. 💪 Siga em frente e mantenha uma vida saudável! 🌿',
      title: 'Demais! 🎯 Meta de peso atingida!',
    },
  },
  repeat_week_days: {
    every_friday: 'Toda sexta-feira',
    every_monday: 'Toda segunda-feira',
    every_saturday: 'Todo sábado',
    every_sunday: 'Todo domingo',
    every_thursday: 'Toda quinta-feira',
    every_tuesday: 'Toda terça-feira',
    every_wednesday: 'Toda quarta-feira',
  },
  timer_notifications: 'Notificações do timer',
}

/**
 * These label the settings of a reminder: its time, its repetition and its interval. The weekday
 * phrases for repeating live in the notifications section.
 */
export const push_notification = {
  header: 'Notificações',
  records_notifications: 'Notificações de progresso',
  reminder_time: 'Horário do lembrete',
  repeat: 'Repetir',
  select_time_interval: 'Escolha o intervalo',
}
