/**
 * Supplies the Japanese wording for starting a workout, finishing it, sharing it and looking at
 * its details. The largest group covers the finishing step, where incomplete sets and changes to
 * the routine need an answer from the user. Values are constants, and only the finishing texts
 * take placeholders.
 */
export const new_workout_sheet = {
  generate_schema: 'メニューを自動作成',
  generate_schema_desc:
    '目標と種目を選ぶだけで、基本のメニューをすぐに作成。自分に合わせて調整できます',
  new_workout: '新規ワークアウト',
  new_workout_footer: '種目を1つずつ選んでワークアウトを組みます。',
  repeat_workout: 'もう一度行う',
  repeat_workout_desc: 'ログから過去のワークアウトを選びます',
  repeat_workout_from_routine: 'ルーティンから始める',
}

/**
 * workout_created_with ends in a full-width colon, so it reads as a label for an app name placed
 * after it.
 */
export const share_workout = {
  copy_to_clipboard: 'クリップボードにコピー',
  full_screen: '全画面',
  no_images_to_share: '共有する画像がありません',
  other_share_options: 'その他の共有方法',
  preview: 'プレビュー',
  select_content: '内容を選択',
  share_snapchat: 'Snapchatで共有',
  workout_copied_to_clipboard_message:
    'ワークアウトをコピーしました。投稿やメッセージに貼り付けてください。',
  workout_created_with: '作成アプリ：',
}

/**
 * The added and removed labels under routine_diff end in a colon and are meant to be followed by a
 * counted form: 追加： with an exercise count of 2 reads 追加：2種目. The two routine_modified
 * descriptions form one argument, first the distorted volume chart and then the advice to use a
 * new routine, so their order matters. The complete key is worded as going back to the sets, not
 * as finishing.
 */
export const submit_workout = {
  all_workout_incorrect: 'データなし',
  all_workout_incorrect_description: '未入力のセットを入力してください',
  clone_featured_routine_message:
    'このルーティンを複製して自分用にすると、自由にカスタマイズでき、成長も追いやすくなります。',
  clone_this_routine: 'ルーティンを複製',
  complete: 'セットに戻る',
  complete_missing_sets: '未入力のセットを入力してください',
  create_new_routine: '新しいルーティンを作成',
  create_new_routine_for_workout_description:
    '今回のワークアウトからルーティンを作成すると、成果を追いやすくなります。',
  discard_invalid_sets: '未完了のセットを破棄',
  enter_name_for_routine: 'ルーティン名を入力',
  have_note_completed_all_series: '完了していないセットがあります。',
  have_note_completed_all_series_description:
    '足りない項目を入力しますか？それとも未完了のセットを削除して終了しますか？',
  missing_sets_description: '空のセットがあります。削除してワークアウトを終了しますか？',
  name_cannot_be_empty: '名前を入力してください',
  new_routine_will_be_created: '新しいルーティンが作成されます',
  number_of_exercises: '種目数',
  routine_diff: {
    added: '追加：',
    exercise: {
      few: '{{count}}種目',
      one: '{{count}}種目',
      other: '{{count}}種目',
    },
    removed: '削除：',
    reordered_exercises: '種目の順番を変更',
    set: {
      few: '{{count}}セット',
      one: '{{count}}セット',
      other: '{{count}}セット',
    },
  },
  routine_has_been_modified: 'ルーティンが変更されました',
  routine_modified_description_1:
    '現在のルーティンの種目を増減すると、ボリュームのグラフにずれが生じます。',
  routine_modified_description_2: '今後の成果は新しいルーティンで記録しましょう。',
  select_photo: '写真を選択',
  share_workout_on_trenvo: 'Trenvoでワークアウトを共有',
  update_results: 'すべての結果を更新',
  update_results_description: '今回の休憩時間、回数、重量、セットの増減をルーティンに反映します',
  workout_cant_be_longer: 'ワークアウトは{{hours}}時間以内にしてください。',
  workout_name_is_required: 'ワークアウト名を入力してください',
}

/**
 * not_found refers to the workout itself, not to its details.
 */
export const workout_details = {
  achievements: '達成記録',
  header: '詳細',
  not_found: 'ワークアウトが見つかりません',
  show_summary: 'サマリーを見る',
}
