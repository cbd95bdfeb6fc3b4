/**
 * Chinese texts for the social side of the app: profiles, feed, followers, sharing, the newsletter
 * and short hints. Names, dates and durations come in through slots, which may stand anywhere in a
 * sentence, so each translation is free to choose its own word order.
 */
export const message_banner = {
  find_coach: {
    button: '找教练',
    description: '想找教练，或需要个性化的训练计划？找一位能帮你达成目标的教练吧。',
    title: '找教练 🔎',
  },
}

/**
 * These texts are what a user reads before agreeing, so their meaning matters beyond style: the
 * footer says that consent is collected ahead of use, and trenvo_offers_description names
 * third-party tracking on other websites. Softening either would change what the user has agreed
 * to.
 */
export const newsletter = {
  app_news: '应用动态',
  app_news_description: '向你介绍应用的新内容、更新以及你可能还不知道的功能。',
  footer: '邮件订阅仍在筹备中，我们先征求你的同意以备将来使用。',
  monthly_reports: '月度报告',
  monthly_reports_description: '我们每月汇总你的训练和统计数据，分析进展，让你了解计划的执行情况。',
  trenvo_offers: 'Trenvo 优惠',
  trenvo_offers_description:
    '在你访问其他网站时，通过第三方跟踪向你发送个性化的 Trenvo 优惠和折扣。',
}

/**
 * Volume is explained as weight times reps, added up over the sets: three sets of 10 reps with 50
 * kg make 1500 kg.
 */
export const popover = {
  classic_app: {
    description: '切换到 Trenvo Classic，记录自己的训练、追踪围度，更快达成目标！',
    title: '🏋️ 追踪你的进步！',
  },
  complete_profile: {
    description: '完善个人资料，让其他用户更容易找到你。',
    title: '完善资料',
  },
  one_rep_max: {
    description: '根据你的各组成绩估算的单次最大重量。',
    title: '单次最大重量',
  },
  volume: {
    description: '你举起的总重量：各组的重量乘以次数之和。',
    title: '容量',
  },
}

/**
 * The 14 days between two changes of the name are plain text here and must match the rule that is
 * enforced. The forms of weekly_streak are equal, as the Chinese word for week stays the same
 * after any number.
 */
export const profile = {
  edit_display_name_footer:
    '使用大家熟悉的名字，方便别人找到你，可以是真名、昵称或品牌名。\n\n名称每 14 天可修改一次。',
  edit_photo: '编辑照片',
  edit_profile: '编辑资料',
  email: '邮箱',
  gender: '性别',
  invalid_username: '用户名不正确',
  motivations: '训练动力',
  public_info: '公开信息',
  show_profile: '查看主页',
  title: '我的',
  weekly_streak: {
    few: '连续训练 {{count}} 周',
    one: '连续训练 {{count}} 周',
    other: '连续训练 {{count}} 周',
  },
}

/**
 * The line break in the workout message puts the duration on a line of its own in the shared text.
 */
export const share = {
  profile: {
    button: '分享主页',
    message: '来看看我的 Trenvo 主页吧！',
  },
  workout_post: {
    message: '我在 Trenvo 完成了“{{workoutName}}”。\n时长：{{duration}}。来看看训练数据吧！',
  },
}

/**
 * Under complete_profile, each of the eight tasks has a button, a description and a title that
 * share a prefix, such as add_bio_button, add_bio_description and add_bio_title. A new task needs
 * all three. finished_of_total holds only slots and a slash, so 3 finished tasks read as 3/8. In
 * joined_date the date comes before the verb, as Chinese word order asks.
 */
export const social = {
  comments: {
    reply: '回复',
    title: '评论',
    write_comment: '写评论',
  },
  complete_profile: {
    add_bio_button: '添加简介',
    add_bio_description: '说说你自己，让 Trenvo 社区认识你。',
    add_bio_title: '添加简介',
    add_cooperation_place_button: '编辑授课地点',
    add_cooperation_place_description: '添加你的工作地点，方便别人找到你的公开主页。',
    add_cooperation_place_title: '添加授课地点',
    add_display_name_button: '编辑显示名称',
    add_display_name_description: '其他用户看到的就是你的显示名称。',
    add_display_name_title: '添加显示名称',
    add_operating_mode_button: '编辑授课方式',
    add_operating_mode_description: '添加授课方式，让别人知道如何跟你训练。',
    add_operating_mode_title: '添加授课方式',
    add_profile_photo_button: '添加照片',
    add_profile_photo_description: '选一张在 Trenvo 上代表你的头像。',
    add_profile_photo_title: '添加头像',
    add_services_button: '编辑服务',
    add_services_description: '添加服务项目，让别人了解你能提供什么。',
    add_services_title: '添加服务',
    add_social_links_button: '编辑链接',
    add_social_links_description: '添加社交链接，让别人知道去哪里找你。',
    add_social_links_title: '添加社交链接',
    bio: '简介',
    complete_your_profile_title: '完善你的资料',
    follow_friends_button: '找朋友',
    follow_friends_description: '关注朋友，查看他们的训练。',
    follow_friends_title: '关注朋友',
    finished_of_total: '{{finished}}/{{total}}',
    number_completed: '已完成',
  },
  edit_post: '编辑动态',
  feed: {
    no_posts_description: '关注朋友，查看他们的动态。',
    no_posts_title: '暂无动态',
  },
  friends: {
    follow: '关注',
    follow_friends: '关注朋友',
    followers: '粉丝',
    following: '已关注',
    invite: '邀请',
    invite_friends: '邀请朋友',
    invite_on_trenvo: '邀请加入 Trenvo',
    no_followers: '暂无粉丝',
    no_following: '还没有关注任何人',
    request_sent: '已发送请求',
    unfollow: '取消关注',
    unknown: '未知',
    username_wants_to_follow_you: '{{username}} 请求关注你',
    you_following: '你已关注该用户',
  },
  joined_date: '{{date}}加入',
  likes: {
    like: '赞',
    title: '赞',
  },
  mark_all_as_read: '全部标为已读',
  mark_as_read: '标为已读',
  mark_as_unread: '标为未读',
  no_notifications: '暂无通知',
  post_not_found: '未找到动态',
  profile: {
    subscribe: '订阅',
    subscribed: '已订阅',
  },
  public_profile: '公开主页',
  public_profile_description: '开启后，所有人都能找到你，并看到你的训练和备注。',
  show_all_comments: '查看全部评论',
  there_are_no_posts_yet: '还没有动态',
  this_account_is_private: '这是私密账号',
  this_account_is_private_description: '关注后即可查看其动态。',
  title: '动态',
  user_not_found: '未找到用户',
  watch_again: '再看一遍',
}
