/**
 * Holds the Japanese text for the media picker, the help and error report screens, and the app
 * information page.
 */
export const camera_roll = {
  empty_gallery: '写真や動画がありません',
  limited_access: 'Trenvoは選択された写真と動画にのみアクセスできます。',
}

/**
 * The report strings work as parts of one message: describe_error ends in a colon because the
 * user's answer follows it, and comments_error is a bracketed prompt marking where to write.
 */
export const help = {
  about_description:
    'Trenvoは、強くなりたい人、その成長を数字で確かめたい人のためのトレーニング記録アプリです。ワークアウトを数秒で記録し、プランに沿って鍛え、体重やサイズを管理して、友だちやコーチと成長を共有できます。私たちもトレーニーだからこそ、自分たちが使いたいTrenvoを作っています。いただいたメッセージはすべて読んでいます。',
  account_issue: 'アカウントの問題',
  application_error: 'アプリのエラー',
  bug_report: '不具合の報告',
  comments_error: '（ここにご記入ください）',
  contact: 'お問い合わせ',
  describe_error: 'エラーが起きたときの操作を教えてください：',
  drop_five_star: '星5つで応援する',
  error_on_screen: 'エラーが起きた画面',
  header: 'ヘルプ',
  other: 'サポート／その他',
  recalculate_records: '自己ベストを再計算',
  share_app_with_friends: '友だちにアプリを教える',
  share_qr_code_of_app: 'アプリのQRコードを共有',
  show_your_support: '応援する',
  stack_trace: 'スタックトレース',
  still_need_help: '解決しませんでしたか？',
  support: 'サポート',
  translation_issue: '翻訳の問題',
  troubleshooting: 'トラブルシューティング',
  tutorial: {
    play_workout_plan_creator_tutorial: 'プラン作成のチュートリアル',
    play_workout_tracker_tutorial: 'ワークアウト記録のチュートリアル',
    tutorials: 'チュートリアル',
  },
  version: 'バージョン',
}

/**
 * TestFlight is Apple's beta testing service, so join_test_flight makes sense only where that
 * service is available.
 */
export const information = {
  about_trenvo: 'Trenvoについて',
  have_an_idea_share_it: 'アイデアを送る',
  header: '情報',
  join_test_flight: 'TrenvoのTestFlightに参加',
  open_source_libraries: 'オープンソースライブラリ',
  privacy_policy: 'プライバシーポリシー',
  terms_of_service: '利用規約',
}
