/**
 * Supplies the Japanese wording for the help tooltips of the workout screen and for the settings
 * that change how that screen behaves. The tooltips define terms such as RIR, RPE and tempo, and
 * the settings reuse those terms without explaining them again. In most nested settings the title
 * names the option, while the footer, label or description tells the user what it does. The tempo
 * text lists its four phases in digit order, so they must not be rearranged.
 */
export const tooltip = {
  pupil_body_volume: {
    description: '部位をタップすると、実施した種目を確認できます。',
    title: 'クライアントの進捗を見る',
  },
  workout: {
    current_results_description: '各種目の回数、重量、時間を記録します。',
    current_results_title: '今回の結果',
    exercise_units: '種目の単位',
    previous_results_description: '前回のワークアウトでの、その種目の重量、回数、時間です。',
    previous_results_title: '前回の結果',
    rest_time: '休憩時間（インターバル）は、セットを終えてから次のセットまで回復にあてる時間です。',
    rir: 'RIR（Reps in Reserve）は、限界まであと何回できるかを表す指標です。',
    rpe: 'RPE（主観的運動強度）は、運動のきつさを自分の感覚で表すスケールです。0（まったく楽）から10（限界）まであります。',
    tempo_description:
      'テンポは動作の速さです。4つの数字が、エキセントリック、最大伸展、コンセントリック、アイソメトリックの各局面の長さを表します。',
    tempo_title: 'テンポ',
  },
}

/**
 * Limits are written into the text as plain numbers: up to 4 visible items, 3 final seconds of
 * sound, and 12 reps for weight suggestions. They do not follow a changed constant and need
 * editing by hand. The suggestion conditions are a list where each point applies: a previous set
 * of 10 reps with RIR recorded fits, but one of 15 reps does not. For indicator "RPE",
 * as_emoji_title gives RPEを絵文字で表示.
 */
export const workout_settings = {
  auto_timer: {
    footer:
      'セットを入力するたびに、前回のワークアウトで最後に使った時間でカウントダウンを始めます。',
    title: '自動タイマー',
  },
  autofill_sets: {
    footer:
      '種目の追加時やワークアウトを繰り返すときに、前回のセット数、重量、回数、RIR/RPE、休憩時間を自動で入力します。',
    title: '前回の結果を自動入力',
  },
  automatic_approve_sets: {
    footer: '回数と重量を入力するとセットが自動で完了になり、休憩タイマーが始まります。',
    title: 'セットを自動で完了',
  },
  automatic_navigation: '自動で移動',
  automatic_navigation_footer:
    '空の欄で削除キーを押すと、前の欄、または上の種目の最後の欄に移動します。',
  automation: '自動化',
  compare_metrics_hint:
    'プランやルーティンから始めたワークアウトでは、目標が前回の結果と異なることがあります。ボリューム、重量、回数の差は、目標とも前回の結果とも比較できます。',
  compare_metrics_with_goal: '指標を目標と比較',
  compare_metrics_with_previous_result: '指標を前回の結果と比較',
  configure_panel: {
    description: 'ワークアウト画面に表示する項目を4つまで選べます。',
    title: '表示項目',
  },
  increment_weight_button: '重量の増減ボタン',
  increment_weight_button_footer:
    '器具ごとに、キーボードのプラス・マイナスボタンの刻みを設定します。例えばダンベルは2 kg、バーベルは2.5 kgです。',
  intensity_as_separated_input: {
    label: 'RPE/RIRの欄へ自動で移動し、キーボード上のスケールは表示しません',
    title: '強度を別の欄で入力',
  },
  intensity_indicator: {
    as_emoji_title: '{{indicator}}を絵文字で表示',
    footer: 'トレーニング方法や目標に合わせて、強度をRPEとRIRのどちらで記録するか選べます。',
    title: '強度スケール',
  },
  keep_screen_on: {
    label: '記録画面を開いている間、画面がスリープしません。',
    title: '画面を常にオン',
  },
  load_latest_goals: '最新の目標を読み込む',
  required_plan_params: {
    intensity: {
      confirm_button: '強度スケールをオン',
      description:
        'このプランには強度が指定された種目があります。十分に活用するには、「強度スケール」（RPE/RIR）をオンにしてください。',
      title: 'プランの強度指定',
    },
    tempo: {
      confirm_button: 'テンポをオン',
      description:
        'このプランにはテンポが指定された種目があります。十分に活用するには、「テンポ」をオンにしてください。',
      title: 'プランのテンポ指定',
    },
  },
  set_settings: 'セットの設定',
  show_metrics: '指標を表示',
  show_previous_results: '前回の結果を表示',
  show_previous_results_footer:
    '前回の結果の参照元：\n• 繰り返したワークアウトやルーティン\n• プラン内の直近のワークアウト\n• 手動で読み込んだ目標\n• 追加した種目を前回行ったとき',
  show_rest_time: '休憩時間を表示',
  show_scale_name: '{{scale_name}}を表示',
  show_tempo: 'テンポを表示',
  timer_sound_ticker: {
    label: 'カウントダウンの残り3秒で音が鳴ります。',
    title: 'タイマー音',
  },
  visible_cells_limit: {
    description:
      '表示できる列数の上限に達しています。追加するには、表示中の項目を1つオフにしてください。',
    title: '列数の上限',
  },
  weight_suggestions: {
    footer: '条件：\n• 前回の結果が12回以下\n• 前回の結果にRIR/RPEがある\n• 今回の結果が12回以下',
    label: '入力したデータから、RIR/RPEに基づいておすすめの重量を自動で計算します。',
    title: '重量の提案',
  },
  workout_form: 'ワークアウトの入力画面',
}
