/**
 * Holds the German texts of the chat: the list, single messages, their delivery states and
 * replies. The member names mix two spellings and are looked up as they stand, so evening them out
 * would break the lookup. The pronouns under reply are in the accusative because they have to fit
 * behind "Antwort an", giving "Antwort an dich" or "Antwort an sich selbst". In messageContent the
 * texts about someone else begin with "Hat" and lack a subject, so they read as a continuation of
 * a name, while those about the user drop the verb.
 */
export const messages = {
  chat: {
    archive_chat_alert_description: 'Diesen Chat wirklich archivieren?',
    date_at_time: '{{date}} um {{time}}',
    delete_chat_alert_description: 'Diesen Chat wirklich löschen?',
    mark_as_unread: 'Als ungelesen markieren.',
    no_chats_description:
      'Schreib mit anderen und teilt eure Workouts, Routinen und Trainingspläne.',
    no_chats_title: 'Keine Chats',
    not_found: 'Chat nicht gefunden',
    not_live:
      'Neue Nachrichten kommen gerade nicht von selbst an. Öffne den Chat noch einmal, um sie zu sehen.',
    picture: 'Bild',
    play_video: 'Video abspielen',
    sendMessage: 'Nachricht senden',
  },
  chats: 'Chats',
  content_not_available: 'Inhalt nicht verfügbar',
  context_menu: {
    save_routine: 'Routine speichern',
    save_workout_as_routine: 'Workout als Routine speichern',
    save_workout_program: 'Trainingsplan speichern',
  },
  deletedAMessage: 'Nachricht gelöscht',
  messageContent: {
    someone_send_a_routine: 'Hat eine Routine gesendet',
    someone_send_a_workout: 'Hat ein Workout gesendet',
    someone_send_a_workout_plan: 'Hat einen Trainingsplan gesendet',
    you_send_a_routine: 'Routine gesendet',
    you_send_a_workout: 'Workout gesendet',
    you_send_a_workout_plan: 'Trainingsplan gesendet',
  },
  messageDeleted: 'Nachricht gelöscht',
  messageStatus: {
    delivered: 'Zugestellt',
    error: 'Nicht gesendet',
    pending: 'Wird gesendet',
    read: 'Gelesen',
    sent: 'Gesendet',
  },
  newMessage: {
    title: 'Neue Nachricht',
  },
  reply: {
    he_or_she_replied: 'Antwort an {{userName}}',
    someone_to_you: 'dich',
    you_replaying: 'Antwort an {{userName}}',
    you_replied: 'Antwort an {{userName}}',
    // Said of the user and of the other participant alike.
    you_to_yourself: 'sich selbst',
  },
  retry_send: 'Erneut senden',
  send_ellipsis: 'Senden…',
  title: 'Nachrichten',
  toast: {
    routine_sent: 'Routine gesendet',
    workout_program_sent: 'Trainingsplan gesendet',
    workout_sent: 'Workout gesendet',
  },
  undoSend: 'Zurücknehmen',
  you: 'Du',
}
