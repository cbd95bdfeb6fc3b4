/**
 * Holds the German texts for coaching: inviting and managing pupils, assigning plans, moving to a
 * coach account and ending the cooperation. The groups address different people, so "du" is the
 * coach in most of this object but the pupil in invitation_footer_description and
 * invitation_title. A pupil is "Schützling" throughout, a masculine noun, and pronouns such as
 * "er" depend on it. The letter in invitation_body speaks of the link below without having a
 * placeholder for it, so the link has to be added after the text.
 */
export const coach = {
  calendar: 'Kalender',
  do_you_want_to_migrate_account_to_coach: 'Möchtest du zu einem Coach-Konto wechseln?',
  find_coach: 'Coach finden',
  invitation: {
    account_already_invited: 'Dieses Konto ist schon eingeladen',
    account_with_email_exists_sent_invitation:
      'Zu dieser E-Mail-Adresse gibt es schon ein Konto. Die Einladung ist unterwegs.',
    generate_register_link: 'Einladungslink erstellen',
    invitation_body:
      'Hi {{pupilName}},\n\nerstelle über den Link unten ein Konto, dann siehst du das Trainingstagebuch, das ich für dich führe! In der Trenvo-App hast du deine Trainingspläne, Auswertungen und Fortschritte immer dabei.\n\nViele Grüße\n{{coachName}}',
    invitation_subject: 'Einladung zum Coaching',
    no_longer_valid: 'Diese Einladung gilt nicht mehr. Bitte deinen Coach um eine neue.',
    send_invitation: 'Einladung senden',
    user_already_invited: 'Schon eingeladen',
  },
  invitation_footer_description:
    'Wenn du die Einladung annimmst, kann {{coachName}} dir Trainingspläne zuweisen, deinen Fortschritt verfolgen und Daten wie deine Körpermaße, dein Gewicht und die Angaben in deinem Profil sehen.',
  invitation_title: '{{coachName}} möchte dich coachen',
  new_pupil: {
    additional_information: 'Weitere Angaben',
    birth_date: 'Geburtsdatum',
    contact_date: 'Kontakttermin',
    display_name: 'Anzeigename',
    email: 'E-Mail',
    full_name: 'Vollständiger Name',
    height: 'Größe',
    injuries_and_posture_defects: 'Verletzungen und Haltungsfehler',
    invitation_date: 'Einladungsdatum',
    notes: 'Notizen',
    payment_date: 'Zahlungstermin',
    phone_number: 'Telefonnummer',
    plan: 'Plan',
    price: 'Preis',
    pupil_details: 'Angaben zum Schützling',
    pupil_details_edit_footer:
      'Du kannst diese Angaben ändern, bis dein Schützling sich registriert. Danach pflegt er sie selbst.',
    pupil_name: 'Name des Schützlings',
    training_days_per_week: 'Trainingstage pro Woche',
  },
  plan: {
    already_assigned: {
      description: 'Dein Schützling hat diesen Plan schon. Wähle einen anderen.',
      title: 'Plan schon zugewiesen',
    },
    assign_plan: 'Plan zuweisen',
    assign_workout_plan: 'Trainingsplan zuweisen',
    copy_plan_explainer:
      'Mit einer Kopie bleibt der Originalplan, wie er ist. Dein Schützling bekommt die Kopie, und du kannst sie ändern, ohne das Original anzufassen.\n\nWeise das Original besser nicht mehreren Schützlingen ohne Kopie zu: Jede Änderung am Plan betrifft dann alle.',
    make_a_copy: 'Kopie erstellen',
    notes_for_pupil: 'Notizen für den Schützling',
    unpin_plan: 'Zuweisung aufheben',
  },
  plans: 'Pläne',
  pupils: {
    add_first_pupil_description: 'Tippe auf +, um deinen ersten Schützling hinzuzufügen',
    add_pupil: 'Schützling hinzufügen',
    advancement_level: 'Trainingslevel',
    archive_pupil_description: 'Schützling wirklich archivieren?',
    archive_pupil_title: 'Schützling archivieren',
    create_new_pupil: 'Neuen Schützling anlegen',
    delete_pupil_description:
      'Dabei werden auch die zugewiesenen Trainingspläne und alle Angaben zu diesem Schützling gelöscht.',
    delete_pupil_title: 'Schützling wirklich löschen?',
    find_on_trenvo: 'Auf Trenvo suchen',
    header: 'Schützlinge',
    invite: 'Schützling zu {{appName}} einladen',
    invited_at: 'Eingeladen am',
    last_workout: 'Letztes Workout',
    new_pupil: 'Neuer Schützling',
    no_pupils: 'Keine Schützlinge',
    rejected: 'Einladung abgelehnt',
    send_invitation_description: 'Möchtest du deinem Schützling eine Einladung senden?',
    unregistered: 'Nicht registriert',
    waiting_for_acceptance: 'Wartet auf Antwort',
  },
  search_pupil: 'Schützling suchen',
  search_pupil_placeholder: 'E-Mail, Name oder Benutzername',
  switch_to_coach_to_start_pupil_workout:
    'Wechsle zu {{appName}}, um das Workout deines Schützlings zu starten.',
  switch_to_trainer_account_type: 'Zum Coach-Konto wechseln',
  workout_plans: 'Trainingspläne',
}

/**
 * The entries of sections are matched by position, not by name. The comparison with English walks
 * the list by index, so dropping the second entry would be reported as missing texts at
 * sections[1], and swapping the two would go unnoticed while the headings no longer matched the
 * English order. Keep each description with the title in the same entry. The feedback text
 * promises a beta state with tools still missing, so it has to be reworded once that stops being
 * true.
 */
export const coach_migration = {
  error: {
    message:
      'Beim Wechsel zum Coach-Konto ist ein Fehler aufgetreten. Bitte versuch es später noch einmal.',
    title: 'Wechsel fehlgeschlagen',
  },
  feedback: {
    message:
      'Der Coach-Bereich ist noch in der Beta. Manche Werkzeuge fehlen noch, andere ändern sich. Erzähl uns, was dir im Alltag mit deinen Schützlingen hilft und was dich bremst. Dein Feedback entscheidet, was wir als Nächstes bauen, also schreib uns, sooft du magst.',
    title: 'Hilf uns, besser zu werden 🙌',
  },
  intro: {
    description:
      'Starte als professioneller Coach auf unserer Plattform. Betreue deine Schützlinge, schreib ihre Trainingspläne und verfolge ihren Fortschritt, in der App, mit der du selbst jeden Tag trainierst.',
  },
  sections: [
    {
      description:
        'Betreue deine Schützlinge und verfolge ihren Fortschritt an einem Ort. Schreib individuelle Trainingspläne, pass Übungen an, wenn sich etwas ändert, und chatte direkt in der App.',
      title: 'Werkzeuge für deine Arbeit',
    },
    {
      description:
        'Zeig, was dich ausmacht. Gib deine Leistungen an, beschreib deine Methoden und wähle, ob du vor Ort, online oder beides arbeitest. Ist dein Profil öffentlich, finden dich die Richtigen.',
      title: 'Ein Profil, das überzeugt',
    },
  ],
  what_you_need_to_know: 'Das solltest du wissen',
}

/**
 * Serves both sides of an invitation: the sender can withdraw it, the recipient can view or reject
 * it. The last two texts tell the directions apart, with the named user as the coach in one and as
 * the pupil in the other; mixing them up would reverse the roles. The placeholder is userName
 * here, whereas the similar coach.invitation_title uses coachName, so a sentence can't be copied
 * from one to the other without changing it.
 */
export const invitation = {
  cancel_invitation: 'Einladung zurückziehen',
  cooperation_invitation_sent: 'Einladung gesendet',
  do_you_want_to_undo_invitation: 'Möchtest du die Einladung zurückziehen?',
  reject_description: 'Möchtest du die Einladung wirklich ablehnen?',
  reject_title: 'Einladung ablehnen',
  see_invitation: 'Einladung ansehen',
  start_cooperation: 'Coaching anfragen',
  username_want_to_be_your_coach: '{{userName}} möchte dich coachen.',
  username_want_to_be_your_pupil: '{{userName}} möchte von dir gecoacht werden.',
}

/**
 * Written from the pupil's side, as "Pläne für dich" shows. The member names speak of trainers and
 * cooperation, but the texts say Coach and Coaching like the groups above, so that the user meets
 * one term for one thing.
 */
export const trainer = {
  cooperation: 'Coaching',
  end_cooperation: 'Coaching beenden',
  received_plans: 'Pläne für dich',
  trainers: 'Coaches',
}
