/**
 * Holds the Japanese text for asking notification permission, for the push messages themselves and
 * for weekly reminders. Push texts are keyed by number, so a key must not be reused for another
 * message. Each entry keeps both message and title, even where one is empty. Entries 320 to 323
 * all congratulate on a reached goal, but 321 and 322 say "again" and so do not suit a first
 * success. The weekday keys are in alphabetical order, so a list shown to users needs its own
 * ordering.
 */
export const notifications = {
  are_disabled: '通知がオフになっています',
  grant_permissions_button: '許可する',
  grant_permissions_description: 'Trenvoにプッシュ通知の送信を許可してください。',
  permission_sheet: {
    allow_in_browser: 'ブラウザの設定で、このサイトの通知を許可してください。',
    benefits: {
      receive_collaboration_requests: 'コーチングの招待を通知で受け取れます',
      receive_notifications: '新着メッセージを通知で受け取れます',
      you_can_change_that_anytime: '設定はいつでも変更できます',
    },
    button: '設定を開く',
    description: 'Trenvoの通知を許可して、友だちとつながりましょう。',
    title: 'Trenvoの通知をオンにする',
  },
  push: {
    '1': {
      message: 'Trenvoの上手な使い方を確認しましょう。',
      title: '初期設定を完了しましょう！',
    },
    '11': {
      message: 'お気軽にご連絡ください。すぐに解決策をお探しします。',
      title: 'ご質問はありませんか？',
    },
    '100': {
      message: 'ワークアウトの終了を忘れていませんか？',
      title: 'ワークアウトが続いています！',
    },
    '200': {
      message: '休憩終了です！',
      title: '',
    },
    '210': {
      message: '時間です！',
      title: '',
    },
    '300': {
      message: '',
      title: '体重を記録しましょう。',
    },
    '310': {
      message: '',
      title: 'サイズを記録しましょう。',
    },
    '320': {
      message:
        'おめでとうございます！🎉 努力が実を結びました。💪 この調子で健康的な生活を続けましょう！🌟',
      title: '目標体重を達成しました！🎯',
    },
    '321': {
      message: 'おめでとうございます！🌟 見事な粘り強さです。💪 みんなの励みになります！🌿',
      title: 'また目標達成！🎯',
    },
    '322': {
      message: 'おめでとうございます！🌟 すばらしい意志の強さです。💪 この調子！',
      title: 'すごい！🎉 また目標体重を達成！',
    },
    '323': {
      message:
        'お見事です！🌟 継続が成果につながっています。💪 これからも健康的な生活を続けましょう！🌿',
      title: 'やりました！🎯 目標体重を達成！',
    },
  },
  repeat_week_days: {
    every_friday: '毎週金曜日',
    every_monday: '毎週月曜日',
    every_saturday: '毎週土曜日',
    every_sunday: '毎週日曜日',
    every_thursday: '毎週木曜日',
    every_tuesday: '毎週火曜日',
    every_wednesday: '毎週水曜日',
  },
  timer_notifications: 'タイマーの通知',
}

/**
 * Labels for setting up a reminder: when it fires, how it repeats and at what interval.
 */
export const push_notification = {
  header: '通知',
  records_notifications: '進捗の通知',
  reminder_time: '通知する時刻',
  repeat: '繰り返し',
  select_time_interval: '間隔を選択',
}
