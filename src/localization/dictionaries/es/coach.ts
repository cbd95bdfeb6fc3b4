/**
 * Provides the Spanish texts for working as a coach: inviting pupils, keeping their details,
 * assigning plans and switching account type. The invitation texts follow both sides, since the
 * coach sends invitation_subject with invitation_body and the pupil reads invitation_title with
 * its footer. Slots here are camelCase, such as coachName and pupilName, and must be passed with
 * that exact case. The app's name is a slot in some sentences and written out in others, so a
 * rename means editing both kinds. The separate exports cover the account switch, the invitation
 * dialogs and the view of existing trainers.
 */
export const coach = {
  calendar: 'Calendario',
  do_you_want_to_migrate_account_to_coach: '¿Quieres cambiar a una cuenta de entrenador?',
  find_coach: 'Buscar entrenador',
  invitation: {
    account_already_invited: 'Esta cuenta ya tiene una invitación',
    account_with_email_exists_sent_invitation:
      'Ya existe una cuenta con este correo. Le hemos enviado una invitación.',
    generate_register_link: 'Crear enlace de registro',
    invitation_body:
      'Hola, {{pupilName}}:\n\n¡Crea una cuenta con el enlace de abajo para acceder al diario que llevo para ti! Con la app Trenvo tendrás a mano tus planes, tus informes y tu progreso.\n\nUn saludo,\n{{coachName}}',
    invitation_subject: 'Invitación para entrenar juntos',
    no_longer_valid: 'Esta invitación ya no es válida. Pídele otra a tu entrenador.',
    send_invitation: 'Enviar invitación',
    user_already_invited: 'Este usuario ya tiene una invitación',
  },
  invitation_footer_description:
    'Si aceptas, {{coachName}} podrá asignarte planes, seguir tu progreso y ver datos como tus medidas, tu peso y la información de tu perfil.',
  invitation_title: '{{coachName}} te invita a entrenar juntos',
  new_pupil: {
    additional_information: 'Información adicional',
    birth_date: 'Fecha de nacimiento',
    contact_date: 'Fecha de contacto',
    display_name: 'Nombre visible',
    email: 'Correo',
    full_name: 'Nombre completo',
    height: 'Altura',
    injuries_and_posture_defects: 'Lesiones y problemas posturales',
    invitation_date: 'Fecha de invitación',
    notes: 'Notas',
    payment_date: 'Fecha de pago',
    phone_number: 'Teléfono',
    plan: 'Plan',
    price: 'Precio',
    pupil_details: 'Datos del alumno',
    pupil_details_edit_footer:
      'Puedes editar los datos del alumno hasta que se registre. Después, solo él podrá cambiarlos.',
    pupil_name: 'Nombre del alumno',
    training_days_per_week: 'Días de entreno por semana',
  },
  plan: {
    already_assigned: {
      description: 'Este plan ya está asignado. Elige otro para el alumno.',
      title: 'Plan ya asignado',
    },
    assign_plan: 'Asignar plan',
    assign_workout_plan: 'Asignar plan',
    copy_plan_explainer:
      'Si haces una copia, el plan original no cambia. El alumno recibe la copia y puedes modificarla sin tocar el original.\n\nNo recomendamos asignar el original a varios alumnos sin copiarlo: cualquier cambio les afectará a todos.',
    make_a_copy: 'Hacer una copia',
    notes_for_pupil: 'Notas para el alumno',
    unpin_plan: 'Retirar plan',
  },
  plans: 'Planes',
  pupils: {
    add_first_pupil_description: 'Pulsa + para añadir a tu primer alumno',
    add_pupil: 'Añadir alumno',
    advancement_level: 'Nivel',
    archive_pupil_description: '¿Archivar a este alumno?',
    archive_pupil_title: 'Archivar alumno',
    create_new_pupil: 'Crear alumno',
    delete_pupil_description:
      'Al eliminar a un alumno se borran los planes que tiene asignados y toda su información.',
    delete_pupil_title: '¿Eliminar a este alumno?',
    find_on_trenvo: 'Buscar en Trenvo',
    header: 'Alumnos',
    invite: 'Invitar a un alumno a {{appName}}',
    invited_at: 'Invitado el',
    last_workout: 'Último entreno',
    new_pupil: 'Nuevo alumno',
    no_pupils: 'No hay alumnos',
    rejected: 'Invitación rechazada',
    send_invitation_description: '¿Enviar una invitación al alumno?',
    unregistered: 'Sin registrar',
    waiting_for_acceptance: 'Pendiente de aceptar',
  },
  search_pupil: 'Buscar alumno',
  search_pupil_placeholder: 'Correo, nombre, apellido o usuario',
  switch_to_coach_to_start_pupil_workout:
    'Cambia a {{appName}} para empezar el entreno del alumno.',
  switch_to_trainer_account_type: 'Cambiar a cuenta de entrenador',
  workout_plans: 'Planes de entreno',
}

/**
 * The sections value is an array, so its two entries have no keys and are told apart by position;
 * reordering them reorders the page for code that maps over the list. Each entry needs both title
 * and description, and a translation with fewer entries would simply show fewer blocks. The error,
 * feedback and intro groups are objects reached by name. The intro has a description but no title,
 * unlike the other two groups, which pair a title with a message.
 */
export const coach_migration = {
  error: {
    message: 'No se ha podido cambiar a la cuenta de entrenador. Inténtalo más tarde.',
    title: 'Error al cambiar de cuenta',
  },
  feedback: {
    message:
      'El modo entrenador sigue en beta: faltan algunas herramientas y otras cambiarán. Cuéntanos qué te ayuda en el día a día con tus alumnos y qué te estorba. Tu opinión decide qué haremos después, así que escríbenos siempre que quieras.',
    title: 'Ayúdanos a mejorar 🙌',
  },
  intro: {
    description:
      'Trabaja como entrenador profesional en nuestra plataforma. Atiende a tus alumnos, crea sus planes y sigue su progreso, todo en la app con la que ya entrenas cada día.',
  },
  sections: [
    {
      description:
        'Gestiona a tus alumnos y sigue su progreso en un solo lugar. Crea planes a medida, ajusta los ejercicios cuando haga falta y escríbeles desde la app.',
      title: 'Herramientas para tu trabajo',
    },
    {
      description:
        'Muestra lo que te distingue. Añade tus servicios, describe tus métodos e indica si trabajas de forma presencial, online o ambas. Si tu perfil es público, te encontrarán los alumnos adecuados.',
      title: 'Un perfil que atrae alumnos',
    },
  ],
  what_you_need_to_know: '¿Qué necesitas saber?',
}

/**
 * The two username texts differ by the sender's role, and swapping them reverses the meaning: in
 * username_want_to_be_your_coach the sender offers to train the reader, in
 * username_want_to_be_your_pupil the sender asks the reader to be the trainer. Both take the same
 * userName slot. Withdrawing and rejecting are also kept apart, because cancel_invitation speaks
 * to the one who sent the invitation and reject_title to the one who received it.
 */
export const invitation = {
  cancel_invitation: 'Retirar invitación',
  cooperation_invitation_sent: 'Invitación enviada',
  do_you_want_to_undo_invitation: '¿Retirar la invitación?',
  reject_description: '¿Rechazar la invitación?',
  reject_title: 'Rechazar invitación',
  see_invitation: 'Ver invitación',
  start_cooperation: 'Empezar a colaborar',
  username_want_to_be_your_coach: '{{userName}} quiere entrenarte.',
  username_want_to_be_your_pupil: '{{userName}} quiere que le entrenes.',
}

/**
 * Captions for a cooperation that already exists, seen from the pupil's side: the trainers and the
 * plans received from them. The wording for starting one is in the invitation constant, so a
 * change to the term "colaboración" has to be made in both places.
 */
export const trainer = {
  cooperation: 'Colaboración',
  end_cooperation: 'Terminar colaboración',
  received_plans: 'Planes recibidos',
  trainers: 'Entrenadores',
}
