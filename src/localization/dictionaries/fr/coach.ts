/**
 * Provides the French text for coaching, from finding or inviting someone to assigning plans and
 * ending the arrangement. The constants are static and independent: coach serves the pupil list,
 * pupil record and plans, while the others cover switching account type, answering requests and
 * the pupil's own view. Placeholder names differ between messages, and {{coachName}},
 * {{pupilName}}, {{userName}} and {{appName}} are case-sensitive text that callers must match
 * exactly. Some sentences state behaviour that the logic has to honour. For example, an original
 * plan assigned to three pupils without copies is shared, so one edit reaches all three.
 */
export const coach = {
  calendar: 'Calendrier',
  do_you_want_to_migrate_account_to_coach: 'Veux-tu passer à un compte coach ?',
  find_coach: 'Trouver un coach',
  invitation: {
    account_already_invited: 'Ce compte a déjà été invité',
    account_with_email_exists_sent_invitation:
      'Un compte existe déjà avec cette adresse e-mail. Une invitation a été envoyée.',
    generate_register_link: 'Créer un lien d’inscription',
    invitation_body:
      'Salut {{pupilName}},\n\nCrée un compte avec le lien ci-dessous pour accéder au journal que je tiens pour toi ! Avec l’app Trenvo, tu retrouves facilement tes programmes, tes bilans et tes progrès.\n\nSportivement,\n{{coachName}}',
    invitation_subject: 'Invitation à un coaching',
    no_longer_valid: 'Cette invitation n’est plus valable. Demandes-en une nouvelle à ton coach.',
    send_invitation: 'Envoyer l’invitation',
    user_already_invited: 'Cette personne a déjà été invitée',
  },
  invitation_footer_description:
    'Si tu acceptes, {{coachName}} pourra t’attribuer des programmes, suivre tes progrès et consulter tes mensurations, ton poids et les informations de ton profil.',
  invitation_title: '{{coachName}} propose de te coacher',
  new_pupil: {
    additional_information: 'Autres informations',
    birth_date: 'Date de naissance',
    contact_date: 'Date de contact',
    display_name: 'Nom affiché',
    email: 'E-mail',
    full_name: 'Nom complet',
    height: 'Taille',
    injuries_and_posture_defects: 'Blessures et troubles posturaux',
    invitation_date: 'Date d’invitation',
    notes: 'Notes',
    payment_date: 'Date de paiement',
    phone_number: 'Téléphone',
    plan: 'Programme',
    price: 'Prix',
    pupil_details: 'Fiche de l’élève',
    pupil_details_edit_footer:
      'Tu peux modifier la fiche jusqu’à l’inscription de l’élève. Ensuite, c’est l’élève qui gère ses données.',
    pupil_name: 'Nom de l’élève',
    training_days_per_week: 'Séances par semaine',
  },
  plan: {
    already_assigned: {
      description: 'Ce programme est déjà attribué. Choisis-en un autre pour cet élève.',
      title: 'Programme attribué',
    },
    assign_plan: 'Attribuer',
    assign_workout_plan: 'Attribuer un programme',
    copy_plan_explainer:
      'Si tu crées une copie, le programme d’origine reste intact. La copie est attribuée à l’élève et tu peux la modifier sans toucher à l’original.\n\nÉvite d’attribuer l’original à plusieurs élèves sans copie : chaque modification les concernerait tous.',
    make_a_copy: 'Créer une copie',
    notes_for_pupil: 'Notes pour l’élève',
    unpin_plan: 'Retirer le programme',
  },
  plans: 'Programmes',
  pupils: {
    add_first_pupil_description: 'Ajoute ton premier élève avec +',
    add_pupil: 'Ajouter un élève',
    advancement_level: 'Niveau',
    archive_pupil_description: 'Veux-tu vraiment archiver cet élève ?',
    archive_pupil_title: 'Archiver l’élève',
    create_new_pupil: 'Créer un élève',
    delete_pupil_description:
      'Les programmes attribués à cet élève et toutes ses informations seront supprimés.',
    delete_pupil_title: 'Veux-tu vraiment supprimer cet élève ?',
    find_on_trenvo: 'Chercher sur Trenvo',
    header: 'Élèves',
    invite: 'Inviter un élève sur {{appName}}',
    invited_at: 'Invité le',
    last_workout: 'Dernière séance',
    new_pupil: 'Nouvel élève',
    no_pupils: 'Aucun élève',
    rejected: 'Invitation refusée',
    send_invitation_description: 'Veux-tu envoyer une invitation à cet élève ?',
    unregistered: 'Non inscrit',
    waiting_for_acceptance: 'En attente de réponse',
  },
  search_pupil: 'Chercher un élève',
  search_pupil_placeholder: 'E-mail, nom ou nom d’utilisateur',
  switch_to_coach_to_start_pupil_workout: 'Passe à {{appName}} pour lancer la séance de l’élève.',
  switch_to_trainer_account_type: 'Passer à un compte coach',
  workout_plans: 'Programmes',
}

/**
 * The sections entry is an array, unlike the keyed objects around it, so position decides which
 * block is first and callers reach entries by index or by looping. Each block needs both a title
 * and a description. Leaving one out would still compile here, because TypeScript infers the
 * missing property as optional, and the gap would surface only where the text is used. The wording
 * says "clients" where the coach texts say "élève".
 */
export const coach_migration = {
  error: {
    message: 'Le passage au compte coach a échoué. Réessaie plus tard.',
    title: 'Changement impossible',
  },
  feedback: {
    message:
      'Le mode coach est encore en bêta : certains outils manquent, d’autres vont évoluer. Dis-nous ce qui t’aide au quotidien avec tes clients et ce qui te freine. Tes retours décident de nos prochains outils, alors écris-nous quand tu veux.',
    title: 'Aide-nous à faire mieux 🙌',
  },
  intro: {
    description:
      'Lance-toi comme coach pro sur notre plateforme. Accompagne tes clients, crée leurs programmes et suis leurs progrès, dans l’app avec laquelle tu t’entraînes déjà.',
  },
  sections: [
    {
      description:
        'Gère tes clients et suis leurs progrès au même endroit. Écris des programmes sur mesure, ajuste les exercices au besoin et échange directement dans l’app.',
      title: 'Des outils pour ton métier',
    },
    {
      description:
        'Montre ce qui te distingue. Ajoute tes services, décris tes méthodes et indique si tu travailles en salle, en ligne ou les deux. Si ton profil est public, les bons clients te trouveront.',
      title: 'Un profil qui attire les clients',
    },
  ],
  what_you_need_to_know: 'Ce qu’il faut savoir',
}

/**
 * The two username sentences run in opposite directions: one is for a person whom a coach wants to
 * take on, the other for a coach whom a pupil has asked. Swapping them would reverse the roles.
 * Withdrawing and refusing are also distinct, since cancel_invitation is for the sender and the
 * reject texts are for the recipient.
 */
export const invitation = {
  cancel_invitation: 'Retirer l’invitation',
  cooperation_invitation_sent: 'Demande de coaching envoyée',
  do_you_want_to_undo_invitation: 'Veux-tu retirer l’invitation ?',
  reject_description: 'Veux-tu vraiment refuser l’invitation ?',
  reject_title: 'Refuser l’invitation',
  see_invitation: 'Voir l’invitation',
  start_cooperation: 'Demander un coaching',
  username_want_to_be_your_coach: '{{userName}} veut être ton coach.',
  username_want_to_be_your_pupil: '{{userName}} veut être ton élève.',
}

/**
 * These labels take the pupil's side, with plans described as received, whereas the coach texts
 * speak of assigning them.
 */
export const trainer = {
  cooperation: 'Coaching',
  end_cooperation: 'Arrêter le coaching',
  received_plans: 'Programmes reçus',
  trainers: 'Coachs',
}
