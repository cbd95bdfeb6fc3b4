/**
 * Supplies the Japanese wording for the workout log, its settings, the general settings screen and
 * the themes. Values are plain strings, some with {{...}} placeholders that must keep their names
 * for values to be filled in. The forms under trainings are identical because Japanese nouns do
 * not change with number.
 */
export const logs = {
  calendar: 'カレンダー',
  header: 'ログ',
  no_workouts_description: 'Trenvoタブから最初のワークアウトを始めましょう。',
  no_workouts_title: 'ワークアウトはありません',
  trainings: {
    few: 'ワークアウト',
    one: 'ワークアウト',
    other: 'ワークアウト',
    zero: 'ワークアウト',
  },
  workouts: 'ワークアウト',
}

/**
 * one_rep_max uses the same Japanese term as the popover that explains it in social.ts, so change
 * both together.
 */
export const logs_settings = {
  best_reps: '最多回数',
  best_time: '最長時間',
  best_volume: '最高ボリューム',
  best_weight: '最高重量',
  one_rep_max: '最大挙上重量',
  show_exercises_in_english: '種目名を英語で表示',
}

/**
 * delete_account_confirm shows the exact text the user must type, so for userName "abc" it asks
 * for 「abc」. The export count forms differ only by key: a count of 12 gives 12件を書き出す whichever
 * form is chosen.
 */
export const settings = {
  change_preferences_to_get_workout_plan_recommendations:
    'プロフィールの好みを変えると、おすすめのプランも変わります。',
  cooperation_info: '指導に関する情報',
  cooperation_place: '指導場所',
  delete_account_alert_description:
    'この操作は取り消せません。アカウント、ワークアウトのログ、サイズの記録、テンプレートが完全に削除されます。',
  delete_account_alert_title: '本当によろしいですか？',
  delete_account_confirm: '確認のため「{{userName}}」と入力してください。',
  delete_my_account: 'アカウントを削除',
  developer_settings: '開発者向け設定',
  exercise_settings: '種目の設定',
  export_workouts: {
    export_data: 'データを書き出す',
    export_number_of_workouts: {
      few: '{{count}}件を書き出す',
      many: '{{count}}件を書き出す',
      one: '{{count}}件を書き出す',
      other: '{{count}}件を書き出す',
      zero: '{{count}}件を書き出す',
    },
    export_workout_data: 'ワークアウトを書き出す',
    no_data_to_export: '書き出すデータがありません',
    select_data_range_to_export_workout_to_csv_description:
      '書き出す期間を選んでください。データはCSV形式で書き出されます。',
  },
  gender: '性別',
  logs_settings: 'ログの設定',
  name: '名前',
  new_username: '新しいユーザー名',
  operating_mode: '指導スタイル',
  preferences: '好み',
  privacy: 'プライバシー',
  profile_settings: 'プロフィール設定',
  rate_us_on: '{{store}}で評価する',
  select_gender: '性別を選択',
  select_language: '言語を選択',
  services: 'サービス',
  social_links: 'SNSリンク',
  title: '設定',
  units: '単位',
  username: 'ユーザー名',
}

/**
 * In footer_message the placeholders run in reverse order: appearance2 comes first and names the
 * theme, while appearance1 follows and names the device appearance to switch to. Renumbering them
 * by position would swap the meaning.
 */
export const themes = {
  black: 'ブラック',
  cyber_punk: 'サイバーパンク',
  dark_themes: 'ダークテーマ',
  default_dark_theme: 'ダーク（標準）',
  default_light_theme: 'ライト（標準）',
  footer: {
    darkOne: 'ダーク',
    darkTwo: 'ダーク',
    lightOne: 'ライト',
    lightTwo: 'ライト',
  },
  footer_message: '{{appearance2}}テーマを使うには、端末の外観を{{appearance1}}にしてください。',
  light_themes: 'ライトテーマ',
  mystic_neon: 'ミスティックネオン',
  neon_pink: 'ネオンピンク',
  styles: {
    app_style: 'アプリのスタイル',
    'new': '新',
    old: '旧',
  },
  title: 'テーマ',
}
