/**
 * Holds the Japanese text for login, the introductory carousel and the profile questions asked of
 * a new user. The carousel slides are keyed 1 to 4 and build up from planning to progress, lifting
 * and finally logging in, so the last text works only at the end. by_signing_up_you_agree_to_our
 * ends in a colon and needs the list of documents after it.
 */
export const auth = {
  auth_apple_failed: 'Appleでログインできませんでした。もう一度お試しください。',
  auth_complete_registration_subtitle: 'ログイン方法を選んで登録を完了してください',
  auth_error_title: '認証エラー',
  auth_google_failed: 'Googleでログインできませんでした。もう一度お試しください。',
  by_signing_up_you_agree_to_our: '登録すると、以下に同意したものとみなされます：',
  carousel: {
    '1': {
      description:
        '種目ごとのセット、回数、テンポ、休憩を週単位で計画。次にやることはTrenvoが教えてくれるので、挙げることに集中できます。',
      title: '毎週のメニューを計画',
    },
    '2': {
      description:
        'Trenvoがボリューム、自己ベスト、サイズを見やすいグラフに。何が効いているか、いつ重量を上げるべきかがわかります。',
      title: '成長がひと目でわかる',
    },
    '3': {
      description:
        '前回の結果を見ながら数秒でセットを記録。Trenvoが次の重量を提案し、休憩を計り、自己ベストを祝います。',
      title: '自信を持って挙げる',
    },
    '4': {
      description:
        'Trenvoならワークアウト、ルーティン、プランをオフラインでもまとめて管理。ログインして、今日最初のセットを記録しましょう。',
      title: '今日から記録を始めよう',
    },
  },
  have_an_account: 'アカウントをお持ちですか？',
  hero_v3: '本気で鍛える人のトレーニング記録。',
  hi: 'こんにちは、{{username}}さん！',
  login: 'ログイン',
  sign_up_with: '{{provider}}でログイン',
  try_for_free: '無料で始める',
  user_not_found: {
    create_account: 'アカウントを作成',
    description: 'このメールアドレスのアカウントは見つかりませんでした。新しく作成しますか？',
    title: 'アカウントが見つかりません',
  },
}

/**
 * enter_your_full_name asks for a user name (ユーザー名), not a real name, so go by its text when
 * reusing it. The minimum length arrives here as {{count}}, while validation.min_length in
 * alerts.ts has 4 written in; a changed limit needs that text edited too.
 */
export const onboarding = {
  apple_health_permission_message:
    'Appleヘルスケアへのアクセスを許可すると、体重が自動で更新されます。',
  enter_your_full_name: 'ユーザー名を入力',
  nickname_min_characters_message: 'ユーザー名は{{count}}文字以上にしてください。',
  press_to_start: 'タップして開始',
  select_account_type: 'アカウントの種類を選択',
  select_operating_mode: '指導スタイルは？',
  select_your_gender: '性別を選択',
  set_date_of_birth: '生年月日を入力',
  swipe_up_to_learn_more: '上にスワイプして詳しく見る',
  welcome: 'ようこそ',
  what_is_your_date_of_birth: '生年月日は？',
  what_is_your_target_weight: '目標体重は？',
  what_is_your_weight: '現在の体重は？',
  what_services_you_provide: 'サービス内容は？',
  what_workout_type_do_you_prefer: '好きな鍛え方は？',
  whats_your_advancement_level: 'あなたのレベルは？',
  whats_your_current_gym_goal: '今の目標は？',
  your_journey_begins_now: 'さあ、始めましょう',
}
