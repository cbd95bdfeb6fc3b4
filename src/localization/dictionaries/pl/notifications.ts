/**
 * Provides the Polish wording for asking notification permission, for push messages and for
 * reminder schedules. Push texts are looked up by a numeric id written as a string key, and each
 * entry pairs a message with a title. An id must stay tied to its meaning, since a changed key
 * would no longer be found by code that asks for the old one. JavaScript lists such integer-like
 * keys in ascending order whatever their order here. The weekday phrases are stored whole because
 * the Polish adjective changes with the noun's gender: "W każdy piątek" but "W każdą środę", so a
 * day name cannot simply be inserted into one template.
 */
export const notifications = {
  are_disabled: 'Powiadomienia są wyłączone',
  grant_permissions_button: 'Zezwól',
  grant_permissions_description: 'Pozwól Trenvo wysyłać powiadomienia push.',
  permission_sheet: {
    allow_in_browser: 'Zezwól tej stronie na powiadomienia w ustawieniach przeglądarki.',
    benefits: {
      receive_collaboration_requests: 'Otrzymuj powiadomienia o zaproszeniach do współpracy',
      receive_notifications: 'Otrzymuj powiadomienia o nowych wiadomościach',
      you_can_change_that_anytime: 'Możesz to zmienić w każdej chwili',
    },
    button: 'Otwórz ustawienia',
    description: 'Pozwól Trenvo wysyłać powiadomienia, aby być w kontakcie ze znajomymi.',
    title: 'Włącz powiadomienia z Trenvo',
  },
  push: {
    '1': {
      message: 'Zobacz, jak w pełni wykorzystać Trenvo.',
      title: 'Dokończ konfigurację!',
    },
    '11': {
      message: 'Chętnie pomożemy! Napisz do nas, a szybko znajdziemy rozwiązanie.',
      title: 'Masz pytania? Napisz do nas!',
    },
    '100': {
      message: 'Może czas go zakończyć?',
      title: 'Twój trening wciąż trwa!',
    },
    '200': {
      message: 'Koniec przerwy!',
      title: '',
    },
    '210': {
      message: 'Czas minął!',
      title: '',
    },
    '300': {
      message: '',
      title: 'Zaktualizuj wagę.',
    },
    '310': {
      message: '',
      title: 'Zaktualizuj pomiary ciała.',
    },
    '320': {
      message:
        'Gratulacje! 🎉 Ciężka praca i zaangażowanie się opłaciły. 💪 Tak trzymaj i dbaj o zdrowy styl życia! 🌟',
      title: 'Docelowa waga osiągnięta! 🎯',
    },
    '321': {
      message: 'Gratulacje! 🌟 Twoja wytrwałość budzi podziw. 💪 Inspirujesz innych! 🌿',
      title: 'Kolejny cel osiągnięty! 🎯',
    },
    '322': {
      message: 'Gratulacje! 🌟 Twoja determinacja robi wrażenie. 💪 Tak trzymaj!',
      title: 'Brawo! 🎉 Kolejny cel wagowy osiągnięty!',
    },
    '323': {
      message:
        'Świetna robota! 🌟 Regularność przynosi efekty. 💪 Idź dalej i dbaj o zdrowy styl życia! 🌿',
      title: 'Super! 🎯 Cel wagowy osiągnięty!',
    },
  },
  repeat_week_days: {
    every_friday: 'W każdy piątek',
    every_monday: 'W każdy poniedziałek',
    every_saturday: 'W każdą sobotę',
    every_sunday: 'W każdą niedzielę',
    every_thursday: 'W każdy czwartek',
    every_tuesday: 'W każdy wtorek',
    every_wednesday: 'W każdą środę',
  },
  timer_notifications: 'Powiadomienia timera',
}

/**
 * These labels belong to the reminder form, where a time and a repeat interval are chosen; the
 * weekday phrases for repeating are kept in notifications.repeat_week_days.
 */
export const push_notification = {
  header: 'Powiadomienia',
  records_notifications: 'Powiadomienia o postępach',
  reminder_time: 'Godzina przypomnienia',
  repeat: 'Powtarzaj',
  select_time_interval: 'Wybierz częstotliwość',
}
