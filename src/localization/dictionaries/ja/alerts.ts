/**
 * Holds the Japanese text for confirmations, crash and request errors, toasts and username checks.
 * Nothing is computed here; callers choose a key and supply the values for placeholders such as
 * {{name}}, {{day}} and {{count}}, so renaming one leaves a gap in the sentence. Many messages
 * come as a title with a matching description and should be reworded as a pair.
 */
export const alerts = {
  delete_band_description: 'このバンドを削除しますか？',
  delete_block_description: 'このブロックを削除しますか？',
  delete_current_workout: '現在のワークアウトを削除しますか？',
  delete_folder_description: 'フォルダを削除すると、中のルーティンは「フォルダなし」に移動します',
  delete_folder_message: 'このフォルダを削除しますか？',
  delete_post_description: 'この投稿を削除しますか？',
  delete_post_title: '投稿を削除',
  delete_routine_description: 'このルーティンを削除しますか？',
  delete_template_description: 'このテンプレートを削除しますか？',
  delete_training_description: 'ワークアウト「{{name}}」を削除しますか？',
  delete_week_description: 'この週を削除しますか？',
  delete_workout_description: '現在のワークアウトを削除してもよろしいですか？',
  delete_workout_plan_description: 'このプランを削除しますか？',
  discard_routine_description: 'このルーティンを破棄しますか？',
  do_you_like_this_app: 'このアプリは気に入りましたか？',
  do_you_want_load_new_sets: '新しいセットを読み込みますか？',
  folder_already_exists: '同じ名前のフォルダがあります',
  load_latest_goals_description: '現在の目標は上書きされます',
  load_latest_goals_title: '最新の目標を読み込みますか？',
  log_out_offline_description: 'ログインにはインターネット接続が必要です。',
  log_out_unsent_description:
    '未送信のデータは、この端末でもう一度ログインするまで、ここに残ります。',
  log_out_unsent_title: 'まだ送信されていないデータがあります',
  not_implemented_title: 'この機能は近日公開予定です',
  remove_follower_description: '{{name}}さんをフォロワーから削除しますか？',
  remove_follower_title: 'フォロワーを削除',
  were_sets_done_with_new_exercise: '完了したセットは「{{exercise}}」で行いましたか？',
  workout_in_progress_description:
    '{{day}}に始めたワークアウト「{{workout}}」が進行中です。\n完了したセット：{{count}}\n\n中止して新しく始めますか？',
}

/**
 * The doubled backslash in content is needed to show a single one in the shrug figure; with one
 * backslash, JavaScript would drop it from the text.
 */
export const error_boundary = {
  content:
    '問題が発生しました。\nあなたのせいではありません。\n\nコードがパワーラックとダンベルの間で迷子になったようです ¯\\_(ツ)_/¯ どんな操作をしていたか、ぜひお知らせください。\n\nできるだけ早く修正します。\n\n次のセットでお会いしましょう。\nTrenvoチーム ;)',
  leave_review_on_store: '{{store}}でレビューを書く',
  reload_app: 'アプリを再読み込み',
  text_me: '問い合わせる',
}

/**
 * cannot_save_message warns that unsynced data is lost when the app closes, whereas
 * log_out_unsent_description in alerts promises that unsent data stays on the device until the
 * next login there. Keep the two apart when rewording. The 14 days in username_change_cooldown are
 * fixed text, not a placeholder.
 */
export const errors = {
  cannot_save_title: 'この端末にデータを保存できません',
  cannot_save_message:
    'ストレージがいっぱいか、ブロックされています。未同期のデータはアプリを閉じると失われます。空き容量を増やすか、このサイトにデータの保存を許可してから、アプリを開き直してください。',
  could_not_connect_with_server:
    'サーバーに接続できませんでした。\nしばらくしてからお試しください。',
  display_name_can_not_be_empty: '表示名を入力してください',
  enable_photo_permissions_in_settings: '設定で写真へのアクセスを許可してください',
  gone: 'すでに削除されています',
  invalid_extension: '対応していないファイル形式です',
  logged_out: 'ログアウトされました',
  logged_out_description: 'もう一度ログインしてください。',
  network_error: 'ネットワークエラー',
  permission_denied: 'アクセスが許可されていません',
  registration_closed: 'このサーバーでは新しいアカウントを作成できません。',
  too_large: 'ファイルが大きすぎます',
  user_name_can_not_be_empty: 'ユーザー名を入力してください',
  username_change_cooldown: 'ユーザー名は14日ごとに変更できます。',
  username_taken: 'このユーザー名はすでに使われています。',
}

/**
 * Tells the user that this version is no longer supported and that updating is the way on.
 */
export const not_supported_version = {
  description:
    'このバージョンのTrenvoはサポートが終了しました。最新版にアップデートしてご利用ください。',
  title: 'アップデートが必要です',
}

/**
 * The generic failures share one "try again later" description, but server_is_down_description
 * also says that work on the problem is under way.
 */
export const toast = {
  invitation_has_been_canceled: '招待を取り消しました',
  invitation_has_been_sent: '招待を送信しました',
  no_access_to_this_resource: 'このコンテンツへのアクセス権がありません',
  server_is_down: 'サーバーが停止しています',
  server_is_down_description: '現在対応中です。しばらくしてからお試しください。',
  something_went_wrong: '問題が発生しました',
  something_went_wrong_description: 'しばらくしてからお試しください。',
  unexpected_error: '予期しないエラー',
  unexpected_error_description: 'しばらくしてからお試しください。',
}

/**
 * Each username rule has its own message: "a..b" breaks multiple_dots_in_a_row, and "1234" is long
 * enough for min_length yet fails only_numbers. The minimum of 4 is written into the text.
 */
export const validation = {
  error: {
    allowed_characters:
      'ユーザー名に使えるのは半角英字（a-z、A-Z）、数字、アンダースコア、ピリオドのみです',
    ends_with_dot: 'ユーザー名の末尾にピリオドは使えません',
    error_while_saving_workout_plan: 'プランの保存中にエラーが発生しました。',
    min_length: 'ユーザー名は4文字以上にしてください',
    multiple_dots_in_a_row: 'ユーザー名にピリオドを続けて使うことはできません',
    only_numbers: '数字だけのユーザー名は使えません',
    please_contact_support: 'もう一度お試しいただくか、サポート（{{email}}）までご連絡ください。',
    starts_with_dot: 'ユーザー名の先頭にピリオドは使えません',
    username_taken: 'このユーザー名はすでに使われています。',
  },
}
