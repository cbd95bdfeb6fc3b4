/**
 * Holds the Portuguese wording for working as a coach: pupils, their plans, invitations, the move
 * to a coach account and the trainer's side of the relationship. Several texts state rules, not
 * just labels: a pupil's details are editable by the coach until the pupil registers, an edit to a
 * shared original plan reaches everyone assigned to it, and deleting a pupil also removes the
 * assigned plans. If that behaviour changes, these sentences must change too. Names in double
 * braces, such as {{pupilName}} and {{coachName}}, are slots for run-time values and must keep
 * their exact spelling when the text around them is edited.
 */
export const coach = {
  calendar: 'Calendário',
  do_you_want_to_migrate_account_to_coach: 'Quer mudar para uma conta de treinador?',
  find_coach: 'Encontrar treinador',
  invitation: {
    account_already_invited: 'Esta conta já foi convidada',
    account_with_email_exists_sent_invitation:
      'Já existe uma conta com este e-mail. Um convite foi enviado.',
    generate_register_link: 'Gerar link de cadastro',
    invitation_body:
      'Olá, {{pupilName}},\n\nCrie uma conta pelo link abaixo para acessar o diário que mantenho para você! Com o app Trenvo, seus planos, relatórios e progresso ficam sempre à mão.\n\nAbraço,\n{{coachName}}',
    invitation_subject: 'Convite para acompanhamento',
    no_longer_valid: 'Este convite não é mais válido. Peça outro ao seu treinador.',
    send_invitation: 'Enviar convite',
    user_already_invited: 'O usuário já foi convidado',
  },
  invitation_footer_description:
    'Se você aceitar, {{coachName}} poderá atribuir planos de treino, acompanhar seu progresso e ver suas medidas, seu peso e as informações do seu perfil.',
  invitation_title: '{{coachName}} quer acompanhar seus treinos',
  new_pupil: {
    additional_information: 'Outras informações',
    birth_date: 'Data de nascimento',
    contact_date: 'Data de contato',
    display_name: 'Nome de exibição',
    email: 'E-mail',
    full_name: 'Nome completo',
    height: 'Altura',
    injuries_and_posture_defects: 'Lesões e desvios posturais',
    invitation_date: 'Data do convite',
    notes: 'Notas',
    payment_date: 'Data de pagamento',
    phone_number: 'Telefone',
    plan: 'Plano',
    price: 'Preço',
    pupil_details: 'Dados do aluno',
    pupil_details_edit_footer:
      'Você pode editar os dados até o aluno se cadastrar. Depois, só o aluno pode alterá-los.',
    pupil_name: 'Nome do aluno',
    training_days_per_week: 'Treinos por semana',
  },
  plan: {
    already_assigned: {
      description: 'Este plano já foi atribuído. Escolha outro para o aluno.',
      title: 'Plano atribuído',
    },
    assign_plan: 'Atribuir plano',
    assign_workout_plan: 'Atribuir plano de treino',
    copy_plan_explainer:
      'Se você criar uma cópia, o plano original não muda. A cópia é atribuída ao aluno e pode ser alterada sem afetar o original.\n\nNão recomendamos atribuir o original a vários alunos sem criar cópias, pois cada alteração valeria para todos.',
    make_a_copy: 'Criar uma cópia',
    notes_for_pupil: 'Notas para o aluno',
    unpin_plan: 'Desvincular plano',
  },
  plans: 'Planos',
  pupils: {
    add_first_pupil_description: 'Adicione seu primeiro aluno tocando em +',
    add_pupil: 'Adicionar aluno',
    advancement_level: 'Nível',
    archive_pupil_description: 'Quer mesmo arquivar o aluno?',
    archive_pupil_title: 'Arquivar aluno',
    create_new_pupil: 'Criar novo aluno',
    delete_pupil_description:
      'Os planos atribuídos ao aluno e todas as informações dele serão excluídos.',
    delete_pupil_title: 'Quer mesmo excluir o aluno?',
    find_on_trenvo: 'Buscar no Trenvo',
    header: 'Alunos',
    invite: 'Convidar aluno para o {{appName}}',
    invited_at: 'Convidado em',
    last_workout: 'Último treino',
    new_pupil: 'Novo aluno',
    no_pupils: 'Nenhum aluno',
    rejected: 'Convite recusado',
    send_invitation_description: 'Quer enviar um convite ao aluno?',
    unregistered: 'Sem cadastro',
    waiting_for_acceptance: 'Aguardando resposta',
  },
  search_pupil: 'Buscar aluno',
  search_pupil_placeholder: 'E-mail, nome ou nome de usuário',
  switch_to_coach_to_start_pupil_workout: 'Mude para o {{appName}} para iniciar o treino do aluno.',
  switch_to_trainer_account_type: 'Mudar para conta de treinador',
  workout_plans: 'Planos de treino',
}

/**
 * The entries of sections have no keys, so their position is all that identifies them; reordering
 * them reorders the content. The inferred type is a plain array of description and title pairs,
 * which means a dropped entry doesn't show up in the type of this constant. The feedback message
 * tells users that coach mode is in beta with tools still to come, so it has to be reworded once
 * that stops being true. People coached are called "clientes" here, whereas the coach section says
 * "aluno".
 */
export const coach_migration = {
  error: {
    message: 'Não foi possível mudar para a conta de treinador. Tente mais tarde.',
    title: 'Erro na mudança',
  },
  feedback: {
    message:
      'O modo treinador ainda está em beta: algumas ferramentas faltam e outras vão mudar. Conte o que ajuda no dia a dia com seus clientes e o que atrapalha. Sua opinião define as próximas ferramentas, então escreva sempre que quiser.',
    title: 'Ajude a gente a melhorar 🙌',
  },
  intro: {
    description:
      'Trabalhe como treinador profissional na nossa plataforma. Cuide dos seus clientes, monte os planos e acompanhe o progresso deles no app com que você já treina.',
  },
  sections: [
    {
      description:
        'Gerencie seus clientes e o progresso deles em um só lugar. Monte planos individuais, ajuste os exercícios quando precisar e converse direto no app.',
      title: 'Ferramentas para o seu trabalho',
    },
    {
      description:
        'Mostre o seu diferencial. Adicione seus serviços, descreva seus métodos e diga se atende presencialmente, online ou das duas formas. Com o perfil público, os clientes certos encontram você.',
      title: 'Um perfil que atrai clientes',
    },
  ],
  what_you_need_to_know: 'O que você precisa saber?',
}

/**
 * Covers both ends of an invitation, so the wording depends on who reads it. Retirar is for the
 * sender taking an invitation back, recusar for the recipient turning it down. The two username
 * texts point in opposite directions: in the first the named user wants to train the reader, in
 * the second the named user wants to be trained by the reader. Swapping them would reverse the
 * roles.
 */
export const invitation = {
  cancel_invitation: 'Retirar convite',
  cooperation_invitation_sent: 'Convite de acompanhamento enviado',
  do_you_want_to_undo_invitation: 'Quer retirar o convite?',
  reject_description: 'Quer mesmo recusar o convite?',
  reject_title: 'Recusar convite',
  see_invitation: 'Ver convite',
  start_cooperation: 'Iniciar acompanhamento',
  username_want_to_be_your_coach: '{{userName}} quer treinar você.',
  username_want_to_be_your_pupil: '{{userName}} quer o seu acompanhamento.',
}

/**
 * "Acompanhamento" is the term for the coaching relationship here and in the invitation texts that
 * start it. Keep the two in step, so that what a user begins and what they end carry the same
 * name.
 */
export const trainer = {
  cooperation: 'Acompanhamento',
  end_cooperation: 'Encerrar acompanhamento',
  received_plans: 'Planos recebidos',
  trainers: 'Treinadores',
}
