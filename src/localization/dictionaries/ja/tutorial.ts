/**
 * Supplies the Japanese wording for two guided tours: one for the confirm button on the workout
 * keyboard, and one that walks through building a workout plan. Each plan step pairs a title with
 * a description, while intro and completed also carry button labels. The keys are in alphabetical
 * order, not tour order, so intro sits in the middle. Blank lines and bullets inside descriptions
 * come from \n. The tempo example reads 4020 as four digits in seconds: 4 to lower, 0 pause, 2 to
 * lift, 0 pause.
 */
export const tutorial = {
  workout_keyboard: {
    submit_button: {
      description: 'このボタンで値を確定し、次の入力欄へ進みます。',
      title: '決定ボタン',
      understood: 'わかりました',
    },
  },
  workout_program: {
    block_and_weeks: {
      description:
        'プランはブロックで、ブロックは週で構成されます。\n\n例えば筋力強化を4週間、そのあと軽めの2週間というように、段階ごとにブロックを分けましょう。',
      title: 'ブロックと週',
    },
    block_tab: {
      description:
        'タブはプランの各ブロックです。タップすると中の週が表示されます。\n\n• 長押しで、名前の変更、移動、複製、削除ができます。',
      title: 'ブロックのタブ',
    },
    completed: {
      button: 'ありがとう！',
      description: 'Trenvoでのプランの作り方は以上です。最初のプランを作って、よいトレーニングを！',
      title: '準備完了！',
    },
    extra_weight_input: {
      description:
        '「+{{unit}}」欄で、プランが計算した重量に上乗せできます。\n\n同じ週を繰り返しながら少しずつ足していくのが、手軽な伸ばし方です。',
      title: '追加重量',
    },
    intensity_input: {
      description:
        'セットのきつさをRIR、RPE、または1RMに対する割合で入力します。これをもとに重量が計算されます。',
      title: '強度',
    },
    intro: {
      description:
        '最初のブロックから最後のセットまで、プランの作り方をご案内します。1分で終わります。',
      skip_tutorial_button: 'スキップ',
      take_the_tour_button: '始める',
      title: 'プラン作成へようこそ',
    },
    max_reps_input: {
      description:
        'このセットで目指す回数の上限を入力します。\n\n幅を持たせない場合は、両方の欄に同じ値を入力してください。',
      title: '最大回数',
    },
    max_time_input: {
      description:
        '目指す最長時間を入力します。達成したら、より難しいバリエーションに進みましょう。',
      title: '最長時間',
    },
    min_reps_input: {
      description: 'セット完了とみなす最小の回数を入力します。',
      title: '最小回数',
    },
    min_time_input: {
      description: 'プランクなど時間で行う種目では、最低限キープしたい時間を入力します。',
      title: '最短時間',
    },
    rest_time_input: {
      description: 'セット後の休憩時間を入力します。ワークアウト中のタイマーはこの時間を使います。',
      title: '休憩時間',
    },
    tempo_input: {
      description:
        '動作の4局面の秒数を4桁で入力します。例えば4020は、4秒で下ろして2秒で挙げるという意味です。',
      title: 'テンポ',
    },
    week_tab: {
      description:
        '選択中のブロックの週が並びます。週をタップしてワークアウトを計画しましょう。\n\n• 長押しで、週の移動、複製、削除ができます。',
      title: '週のタブ',
    },
  },
}
