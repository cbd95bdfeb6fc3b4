/**
 * Holds the Italian wording for coaching: keeping pupils, assigning them plans, inviting people
 * and moving to a coach account. Names reach the text through double-brace placeholders, so
 * coachName or pupilName must stay spelled as the caller passes it. The texts describe one path:
 * the coach fills in a pupil's details, sends an invitation, and loses the right to edit those
 * details once the pupil registers. They also set the rule for plans: an original given to several
 * pupils is shared, so one edit reaches them all, while a copy changes alone. Deleting a pupil is
 * announced as removing the assigned plans too.
 */
export const coach = {
  calendar: 'Calendario',
  do_you_want_to_migrate_account_to_coach: 'Vuoi passare a un account coach?',
  find_coach: 'Trova un coach',
  invitation: {
    account_already_invited: 'Questo account è già stato invitato',
    account_with_email_exists_sent_invitation:
      'Esiste già un account con questa email. È stato inviato un invito.',
    generate_register_link: 'Crea link di registrazione',
    invitation_body:
      'Ciao {{pupilName}},\n\nCrea un account dal link qui sotto per accedere al diario che tengo per te! Con l’app Trenvo avrai sempre a portata di mano programmi, report e progressi.\n\nA presto,\n{{coachName}}',
    invitation_subject: 'Invito a collaborare',
    no_longer_valid: 'Questo invito non è più valido. Chiedine un altro al tuo coach.',
    send_invitation: 'Invia invito',
    user_already_invited: 'L’utente è già stato invitato',
  },
  invitation_footer_description:
    'Se accetti, {{coachName}} potrà assegnarti programmi, seguire i tuoi progressi e vedere misure, peso e informazioni del tuo profilo.',
  invitation_title: '{{coachName}} ti invita a collaborare',
  new_pupil: {
    additional_information: 'Altre informazioni',
    birth_date: 'Data di nascita',
    contact_date: 'Data di contatto',
    display_name: 'Nome visualizzato',
    email: 'Email',
    full_name: 'Nome e cognome',
    height: 'Altezza',
    injuries_and_posture_defects: 'Infortuni e problemi posturali',
    invitation_date: 'Data dell’invito',
    notes: 'Note',
    payment_date: 'Data di pagamento',
    phone_number: 'Telefono',
    plan: 'Programma',
    price: 'Prezzo',
    pupil_details: 'Dati dell’allievo',
    pupil_details_edit_footer:
      'Puoi modificare i dati finché l’allievo non si registra. Poi sarà l’allievo a gestirli.',
    pupil_name: 'Nome dell’allievo',
    training_days_per_week: 'Allenamenti a settimana',
  },
  plan: {
    already_assigned: {
      description: 'Questo programma è già assegnato. Scegline un altro per l’allievo.',
      title: 'Programma assegnato',
    },
    assign_plan: 'Assegna programma',
    assign_workout_plan: 'Assegna programma',
    copy_plan_explainer:
      'Se crei una copia, il programma originale resta invariato. La copia viene assegnata all’allievo e puoi modificarla senza toccare l’originale.\n\nSconsigliamo di assegnare l’originale a più allievi senza copiarlo: ogni modifica varrebbe per tutti.',
    make_a_copy: 'Crea una copia',
    notes_for_pupil: 'Note per l’allievo',
    unpin_plan: 'Rimuovi programma',
  },
  plans: 'Programmi',
  pupils: {
    add_first_pupil_description: 'Aggiungi il tuo primo allievo con +',
    add_pupil: 'Aggiungi allievo',
    advancement_level: 'Livello',
    archive_pupil_description: 'Vuoi davvero archiviare l’allievo?',
    archive_pupil_title: 'Archivia allievo',
    create_new_pupil: 'Crea nuovo allievo',
    delete_pupil_description:
      'Saranno eliminati anche i programmi assegnati all’allievo e tutte le sue informazioni.',
    delete_pupil_title: 'Vuoi davvero eliminare l’allievo?',
    find_on_trenvo: 'Cerca su Trenvo',
    header: 'Allievi',
    invite: 'Invita un allievo su {{appName}}',
    invited_at: 'Invitato il',
    last_workout: 'Ultimo allenamento',
    new_pupil: 'Nuovo allievo',
    no_pupils: 'Nessun allievo',
    rejected: 'Invito rifiutato',
    send_invitation_description: 'Vuoi inviare un invito all’allievo?',
    unregistered: 'Non registrato',
    waiting_for_acceptance: 'In attesa di risposta',
  },
  search_pupil: 'Cerca allievo',
  search_pupil_placeholder: 'Email, nome o nome utente',
  switch_to_coach_to_start_pupil_workout:
    'Passa a {{appName}} per iniziare l’allenamento dell’allievo.',
  switch_to_trainer_account_type: 'Passa a un account coach',
  workout_plans: 'Programmi',
}

/**
 * Wording for the switch to a coach account, from the introduction to the message shown when the
 * switch fails. The sections value is an array, so its entries are reached by position and carry
 * no key of their own: the tools come first, the public profile second. Reordering them reorders
 * what a reader of the array sees, and a new entry needs both description and title to match its
 * neighbours. The feedback text tells users that coach mode is in beta, so it has to change when
 * that stops being true.
 */
export const coach_migration = {
  error: {
    message: 'Il passaggio all’account coach non è riuscito. Riprova più tardi.',
    title: 'Passaggio non riuscito',
  },
  feedback: {
    message:
      'La modalità coach è ancora in beta: alcuni strumenti mancano e altri cambieranno. Dicci cosa ti aiuta ogni giorno con i clienti e cosa ti ostacola. I prossimi strumenti dipendono dal tuo parere, quindi scrivici quando vuoi.',
    title: 'Aiutaci a migliorare 🙌',
  },
  intro: {
    description:
      'Inizia a lavorare come coach sulla nostra piattaforma. Segui i clienti, crea i loro programmi e controlla i progressi, nell’app con cui già ti alleni.',
  },
  sections: [
    {
      description:
        'Gestisci i clienti e i loro progressi in un solo posto. Scrivi programmi su misura, adatta gli esercizi quando serve e chatta direttamente nell’app.',
      title: 'Strumenti per il tuo lavoro',
    },
    {
      description:
        'Mostra cosa ti distingue. Aggiungi i tuoi servizi, descrivi i tuoi metodi e indica se lavori in presenza, online o in entrambi i modi. Se il tuo profilo è pubblico, i clienti giusti ti troveranno.',
      title: 'Un profilo che attira clienti',
    },
  ],
  what_you_need_to_know: 'Cosa devi sapere?',
}

/**
 * An invitation can run in either direction, and the two username texts keep them apart: in the
 * first, userName offers to be the reader's coach; in the second, userName wants the reader as
 * coach. Swapping them would reverse the roles. Withdrawing and rejecting are separate as well:
 * the cancel and undo texts speak to the sender, the reject texts to the person invited.
 */
export const invitation = {
  cancel_invitation: 'Ritira invito',
  cooperation_invitation_sent: 'Invito a collaborare inviato',
  do_you_want_to_undo_invitation: 'Vuoi ritirare l’invito?',
  reject_description: 'Vuoi davvero rifiutare l’invito?',
  reject_title: 'Rifiuta invito',
  see_invitation: 'Vedi invito',
  start_cooperation: 'Inizia a collaborare',
  username_want_to_be_your_coach: '{{userName}} vuole farti da coach.',
  username_want_to_be_your_pupil: '{{userName}} ti vuole come coach.',
}

/**
 * The trainers label reads 'Coach' because Italian leaves this loanword unchanged in the plural,
 * so the same word serves one coach or several.
 */
export const trainer = {
  cooperation: 'Collaborazione',
  end_cooperation: 'Termina collaborazione',
  received_plans: 'Programmi ricevuti',
  trainers: 'Coach',
}
