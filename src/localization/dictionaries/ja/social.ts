/**
 * Supplies the Japanese wording for the social side of the app: banners, newsletter consent,
 * popovers, profiles, sharing, and the feed with its friends and comments. Most groups pair a
 * title with a description, and some add a button, so the parts of one group should be edited
 * together to keep their meaning aligned. Placeholders such as {{username}} or {{date}} sit inside
 * full sentences, because Japanese puts particles directly after the inserted value.
 */
export const message_banner = {
  find_coach: {
    button: 'コーチを探す',
    description:
      'コーチや自分に合ったプランをお探しですか？目標達成を支えてくれるコーチを見つけましょう。',
    title: 'コーチを探す 🔎',
  },
}

/**
 * The footer says that the newsletter is still being prepared and that consent is being collected
 * for later sending. The trenvo_offers_description text mentions third-party tracking, so it
 * describes what the user agrees to and should not be shortened casually.
 */
export const newsletter = {
  app_news: 'アプリのお知らせ',
  app_news_description: '新機能やアップデート、意外と知られていない機能をお知らせします。',
  footer: 'ニュースレターは準備中です。今後の配信に向けて同意をいただいています。',
  monthly_reports: '月間レポート',
  monthly_reports_description:
    'ワークアウトと統計を毎月まとめます。進捗を分析し、プランの成果を振り返れるようにします。',
  trenvo_offers: 'Trenvoの特典',
  trenvo_offers_description:
    '他のサイトの閲覧時や第三者によるトラッキングを通じて、あなたに合ったTrenvoの特典や割引をお届けします。',
}

/**
 * The volume text defines the figure as weight times reps, summed over all sets: three sets of 10
 * reps at 50 kg make 1500 kg. The one_rep_max text calls its value an estimate from logged sets,
 * not a lift that was performed.
 */
export const popover = {
  classic_app: {
    description:
      'Trenvo Classicに切り替えて、自分のワークアウトやサイズを記録し、目標へ最短で進みましょう！',
    title: '🏋️ 成長を記録しよう！',
  },
  complete_profile: {
    description: 'プロフィールを完成させると、他のユーザーに見つけてもらいやすくなります。',
    title: 'プロフィールを完成',
  },
  one_rep_max: {
    description: 'セットの記録から推定した、1回だけ挙げられる最大重量です。',
    title: '最大挙上重量',
  },
  volume: {
    description: '挙げた重量の合計です。全セットの重量×回数を足したものです。',
    title: 'ボリューム',
  },
}

/**
 * The display name footer holds two paragraphs split by a blank line, and its 14-day limit is
 * literal text, so a changed limit must be edited here by hand. weekly_streak reads the same in
 * its three forms: a count of 3 gives 3週連続でトレーニング.
 */
export const profile = {
  edit_display_name_footer:
    '本名、ニックネーム、屋号など、よく知られた名前にすると見つけてもらいやすくなります。\n\n名前は14日に1回変更できます。',
  edit_photo: '写真を編集',
  edit_profile: 'プロフィール編集',
  email: 'メール',
  gender: '性別',
  invalid_username: 'ユーザー名が違います',
  motivations: 'モチベーション',
  public_info: '公開情報',
  show_profile: 'プロフィールを見る',
  title: 'プロフィール',
  weekly_streak: {
    few: '{{count}}週連続でトレーニング',
    one: '{{count}}週連続でトレーニング',
    other: '{{count}}週連続でトレーニング',
  },
}

/**
 * The workout_post message spans two lines through \n. With workoutName "A" and duration "45:00",
 * the first line says that 「A」 was completed on Trenvo and the second starts with 時間：45:00.
 */
export const share = {
  profile: {
    button: 'プロフィール共有',
    message: 'Trenvoのプロフィールを見てください！',
  },
  workout_post: {
    message: 'Trenvoで「{{workoutName}}」をやり切りました。\n時間：{{duration}}。結果をチェック！',
  },
}

/**
 * Under complete_profile, each step has a title, a description and a button that share a prefix,
 * such as add_bio or follow_friends; a new step needs the same trio. finished_of_total is a bare
 * fraction, so 3 finished of 8 gives 3/8. Within likes, the action and the heading are the same
 * word in Japanese but keep separate keys, since other languages may need two.
 */
export const social = {
  comments: {
    reply: '返信',
    title: 'コメント',
    write_comment: 'コメントを書く',
  },
  complete_profile: {
    add_bio_button: '自己紹介を追加',
    add_bio_description: 'Trenvoのみんなに、あなたのことを紹介しましょう。',
    add_bio_title: '自己紹介を追加',
    add_cooperation_place_button: '指導場所を編集',
    add_cooperation_place_description:
      '活動している場所を追加すると、公開プロフィールを見つけてもらいやすくなります。',
    add_cooperation_place_title: '指導場所を追加',
    add_display_name_button: '表示名を編集',
    add_display_name_description: '表示名は他のユーザーに表示される名前です。',
    add_display_name_title: '表示名を追加',
    add_operating_mode_button: '指導スタイルを編集',
    add_operating_mode_description:
      '指導スタイルを追加して、どのように指導を受けられるか伝えましょう。',
    add_operating_mode_title: '指導スタイルを追加',
    add_profile_photo_button: '写真を追加',
    add_profile_photo_description: 'Trenvoで使うプロフィール写真を選びましょう。',
    add_profile_photo_title: 'プロフィール写真を追加',
    add_services_button: 'サービスを編集',
    add_services_description: '提供しているサービスを追加しましょう。',
    add_services_title: 'サービスを追加',
    add_social_links_button: 'リンクを編集',
    add_social_links_description: 'SNSのリンクを追加して、活動の場を知らせましょう。',
    add_social_links_title: 'SNSリンクを追加',
    bio: '自己紹介',
    complete_your_profile_title: 'プロフィールを完成させよう',
    follow_friends_button: '友だちを探す',
    follow_friends_description: '友だちをフォローして、ワークアウトを見てみましょう。',
    follow_friends_title: '友だちをフォロー',
    finished_of_total: '{{finished}}/{{total}}',
    number_completed: '完了',
  },
  edit_post: '投稿を編集',
  feed: {
    no_posts_description: '友だちをフォローすると、投稿が表示されます。',
    no_posts_title: '投稿はありません',
  },
  friends: {
    follow: 'フォロー',
    follow_friends: '友だちをフォロー',
    followers: 'フォロワー',
    following: 'フォロー中',
    invite: '招待',
    invite_friends: '友だちを招待',
    invite_on_trenvo: 'Trenvoに招待',
    no_followers: 'フォロワーはいません',
    no_following: '誰もフォローしていません',
    request_sent: 'リクエスト済み',
    unfollow: 'フォロー解除',
    unknown: '不明',
    username_wants_to_follow_you: '{{username}}さんからフォローリクエストが届きました',
    you_following: 'フォロー中のユーザーです',
  },
  joined_date: '{{date}}に登録',
  likes: {
    like: 'いいね',
    title: 'いいね',
  },
  mark_all_as_read: 'すべて既読にする',
  mark_as_read: '既読にする',
  mark_as_unread: '未読にする',
  no_notifications: '通知はありません',
  post_not_found: '投稿が見つかりません',
  profile: {
    subscribe: '登録する',
    subscribed: '登録済み',
  },
  public_profile: '公開プロフィール',
  public_profile_description:
    'オンにすると、誰でもあなたを見つけて、ワークアウトとそのメモを見られるようになります。',
  show_all_comments: 'コメントをすべて見る',
  there_are_no_posts_yet: '投稿はまだありません',
  this_account_is_private: 'このアカウントは非公開です',
  this_account_is_private_description: 'フォローすると投稿を見られます。',
  title: 'フィード',
  user_not_found: 'ユーザーが見つかりません',
  watch_again: 'もう一度見る',
}
