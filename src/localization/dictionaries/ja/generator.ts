/**
 * Holds the Japanese text for two builders: one that lays out a mesocycle from a weekly template,
 * and one that assembles a single workout. In the first, the user picks training days and a number
 * of weeks, fills one microcycle with exercises and may save it as a template. The legend fixes
 * the terms: a microcycle is one week, a mesocycle usually 2 to 6 weeks, a macrocycle 6 to 12
 * months. So 3 training days over 4 weeks make 12 workouts. The header keys are upper case and
 * must keep that exact spelling for lookups.
 */
export const cycles_gen = {
  define_mesocycle: {
    title: 'メゾサイクルの設定',
  },
  define_microcycle: {
    description: '週の各トレーニング日に種目を追加します。',
    title: 'ミクロサイクルの設定',
  },
  enter_template_name: 'テンプレート名を入力',
  header: {
    DROPSET: 'ドロップセット',
    MYO_REPS: 'マイオレップ',
    NORMAL: 'メインセット',
    WARM_UP: 'ウォームアップセット',
  },
  legend: {
    macrocycle: {
      description: 'マクロサイクルは複数のメゾサイクルからなる最も長い期間で、通常6〜12か月です。',
      title: 'マクロサイクル',
    },
    mesocycle: {
      description: 'メゾサイクルは通常2〜6週間のトレーニング期間です。',
      title: 'メゾサイクル',
    },
    microcycle: {
      description: 'ミクロサイクルは最も短い、1週間のトレーニング期間です。',
      title: 'ミクロサイクル',
    },
  },
  load_workout_parameters: 'ワークアウト設定を読み込む',
  merge_sets: 'セットをまとめる',
  microcycle_template_changed:
    'テンプレート「{{name}}」が変更されました。更新しますか？それとも新しいテンプレートとして保存しますか？',
  save_as_template_button: 'テンプレートとして保存',
  save_as_template_description: 'このミクロサイクルをテンプレートとして保存しますか？',
  select_number_of_units: {
    footer: 'ミクロサイクルのトレーニング日は何日にしますか？',
    header_title: '日数を選択',
    title: '日数',
  },
  select_number_of_weeks: {
    footer: 'メゾサイクルは何週間にしますか？',
    header_title: '週数を選択',
    title: '週数',
  },
  select_parameters_template: '設定テンプレートを選択',
  select_unit: 'トレーニング日を選択',
  split_sets: 'セットを分ける',
  tab_bar: {
    hide_exercise_illustrations: '種目のイラストを非表示',
    rest_time_field_options: '休憩時間の入力方法',
    save_as_template: 'テンプレートとして保存',
    sets_field_options: 'セット数の入力方法',
    show_exercise_illustrations: '種目のイラストを表示',
    switch_to_keyboard: 'キーボードに切り替え',
    switch_to_segmented_control: 'ボタン選択に切り替え',
    switch_to_spinner: 'ホイールに切り替え',
    switch_to_text_field: 'テキスト入力に切り替え',
    template_saved_toast: 'テンプレートを保存しました',
    template_updated_toast: 'テンプレートを更新しました',
  },
  template: 'テンプレート',
  title: 'メゾサイクル作成',
  unit: 'トレ日',
  unit_name: 'トレーニング日の名前',
  unit_plural: {
    few: '日',
    many: '日',
    one: '日',
    other: '日',
  },
  workout_parameters: 'ワークアウト設定',
}

/**
 * The repetition and set ranges in workout_types are guidance written as text, so changing them
 * here alters no calculation. Hypertrophy at 8 to 12 repetitions in 3 to 4 sets means 24 to 48
 * repetitions, and strength at 4 to 6 in 4 to 6 sets means 16 to 36. The content array is read in
 * order, and its first entry advises compound lifts while the user is fresh, before the later
 * entry on accessory work; reordering the entries would blur that advice.
 */
export const workout_generator = {
  accessory_exercises: '補助種目',
  accessory_exercises_subtitle: 'ワークアウトを仕上げる軽めの種目。',
  add_accessory_exercises: '補助種目を追加',
  add_main_exercises: 'メイン種目を追加',
  find_out_more_modal: {
    content: [
      {
        description:
          'スクワット、デッドリフト、プレス、ロウは元気なうちに。複数の筋肉を同時に使い、最も重い重量を扱えます。',
        title: 'コンパウンド種目から始める',
      },
      {
        description:
          'できるときはメイン種目の重量や回数を少し増やしましょう。小さな積み重ねが一番の近道です。',
        title: '基本種目を伸ばす',
      },
      {
        description: 'メイン種目で鍛えきれない筋肉や強化したい筋肉は、軽めの種目で補いましょう。',
        title: '補助種目を加える',
      },
      {
        description: '1週間のセットを全部位に振り分け、背中も胸と同じくらい鍛えましょう。',
        title: 'バランスよく鍛える',
      },
    ],
    footnote:
      'プランは自分のレベル、目標、体調に合わせて調整してください。不安があればコーチや医師に相談しましょう。',
    title: 'トレーニングの組み方 🧠📝',
  },
  generated_workout: '作成されたワークアウト',
  include_warm_ups: 'ウォームアップを含める',
  main_exercises: 'メイン種目',
  main_exercises_subtitle: 'ワークアウトの軸になる種目。',
  select_number_of_series_for_each_exercise: '種目ごとのセット数を選択',
  select_workout_type: 'タイプを選択',
  warm_up_series: 'ウォームアップセット',
  workout_types: {
    endurance: {
      description: '長く動ける体に。軽めの重量で12〜20回を2〜3セットが目安です。',
      title: '筋持久力 🏃‍♂️',
    },
    hypertrophy: {
      description: '筋肉を大きく。中程度の重量で8〜12回を3〜4セットが目安です。',
      title: '筋肥大 💪',
    },
    power: {
      description: '重く、速く。長めの休憩をとり、1〜3回を3〜5セットが目安です。',
      title: 'パワー ⚡',
    },
    strength: {
      description: 'もっと強く。高重量で4〜6回を4〜6セットが目安です。',
      title: '筋力 🏋️‍♂️',
    },
  },
}
