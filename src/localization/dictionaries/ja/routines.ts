/**
 * Supplies the Japanese wording for routines and the folders that group them, as constant objects
 * with no logic. No string here has a {{...}} placeholder, so each value is complete as written.
 * Apart from the nested errors group, every key maps straight to a string.
 */
export const folder = {
  add_a_new_routine: 'ルーティンを追加',
  create_new_folder: 'フォルダを作成',
  delete_folder: 'フォルダを削除',
  duplicate_folder: 'フォルダを複製',
  empty_folder: '空のフォルダ',
  enter_folder_name: 'フォルダ名を入力',
  folder: 'フォルダ',
  move_to_folder: 'フォルダに移動',
  new_folder_name: '新しいフォルダ名',
  no_folder: 'フォルダなし',
  rename_folder: 'フォルダ名を変更',
  select_folder: 'フォルダを選択',
}

/**
 * The value is a request to enter a name, not a statement that one is missing.
 */
export const new_routine = {
  name_is_missing: '名前を入力してください',
}

/**
 * The errors pair belongs together: the title says the routine has records, and the message tells
 * the user to delete the workouts logged with it first. sum_of_records is worded as the number of
 * personal bests improved.
 */
export const routine = {
  create_routine: 'ルーティンを作成',
  delete_routine: 'ルーティンを削除',
  discard_routine: 'ルーティンを破棄',
  edit_routine: 'ルーティンを編集',
  edit_routine_title: 'ルーティンを編集',
  errors: {
    routine_includes_workouts_message:
      '先にこのルーティンで記録したワークアウトを削除してください。',
    routine_includes_workouts_title: 'このルーティンには記録があります',
  },
  go_to_routine: 'ルーティンを開く',
  last_updated: '最終更新',
  new_routine: '新規ルーティン',
  no_routines: 'ルーティンはありません',
  no_routines_description: 'ルーティンを追加すると、いつものメニューをすぐに始められます。',
  not_found: 'ルーティンが見つかりません',
  return_to_routine: 'ルーティンに戻る',
  routine: 'ルーティン',
  routine_cannot_be_modified: 'このルーティンは変更できません',
  routine_history: 'ルーティンの履歴',
  routine_name: 'ルーティン名',
  routine_volume: 'ルーティンのボリューム',
  routines: 'ルーティン',
  save_as_routine: 'ルーティンとして保存',
  saved_without_photo: 'ルーティンは保存しましたが、写真をアップロードできませんでした。',
  select_routine: 'ルーティンを選択',
  share_routine: 'ルーティンを共有',
  show_history: '履歴を見る',
  start_routine: 'ルーティンを開始',
  start_this_routine: 'このルーティンを開始',
  sum_of_records: '自己ベスト更新数',
}
