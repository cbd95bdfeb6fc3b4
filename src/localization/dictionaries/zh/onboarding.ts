/**
 * Chinese texts for signing in and for the first questions put to a new user. The carousel is
 * keyed '1' to '4' and tells a story in that order: plan the weeks, see the progress, log each
 * set, start today. The sentence in by_signing_up_you_agree_to_our is left open, so the names of
 * the documents must follow it on screen. {{username}} and {{provider}} are slots filled by name.
 */
export const auth = {
  auth_apple_failed: 'Apple 账号登录失败，请重试。',
  auth_complete_registration_subtitle: '选择一种登录方式以完成注册',
  auth_error_title: '登录出错',
  auth_google_failed: 'Google 账号登录失败，请重试。',
  by_signing_up_you_agree_to_our: '注册即表示你同意我们的',
  carousel: {
    '1': {
      description:
        '逐周制定计划，为每个动作安排组数、次数、节奏和休息。Trenvo 告诉你下一步练什么，你只管专心训练。',
      title: '规划每一周训练',
    },
    '2': {
      description:
        'Trenvo 把每次训练变成清晰的容量、纪录和围度图表。什么有效、何时加码，一目了然。',
      title: '看见自己的进步',
    },
    '3': {
      description:
        '几秒记完一组，上次成绩就在眼前。Trenvo 为你推荐重量、为休息计时，并庆祝每个新纪录。',
      title: '每一组都更有底气',
    },
    '4': {
      description:
        'Trenvo 把训练、课表和计划放在一处，离线也能用。登录并开始训练，今天就记下第一组。',
      title: '今天就开始记录',
    },
  },
  have_an_account: '已有账号？',
  hero_v3: '为认真训练的人打造的训练日志。',
  hi: '你好，{{username}}！',
  login: '登录',
  sign_up_with: '通过 {{provider}} 登录',
  try_for_free: '免费试用',
  user_not_found: {
    create_account: '创建账号',
    description: '没有找到与该邮箱关联的账号，要创建新账号吗？',
    title: '未找到账号',
  },
}

/**
 * The minimum length reaches nickname_min_characters_message through {{count}}, so the limit can
 * change without touching the text. The text of enter_your_full_name asks for a username, the same
 * word that this length message uses.
 */
export const onboarding = {
  apple_health_permission_message: '允许访问 Apple 健康，让体重保持最新。',
  enter_your_full_name: '输入用户名',
  nickname_min_characters_message: '用户名至少需要 {{count}} 个字符。',
  press_to_start: '点按开始',
  select_account_type: '选择账号类型',
  select_operating_mode: '选择授课方式',
  select_your_gender: '选择你的性别',
  set_date_of_birth: '输入你的出生日期',
  swipe_up_to_learn_more: '上滑了解更多',
  welcome: '欢迎',
  what_is_your_date_of_birth: '你的出生日期是？',
  what_is_your_target_weight: '你的目标体重是？',
  what_is_your_weight: '你的体重是？',
  what_services_you_provide: '你提供哪些服务？',
  what_workout_type_do_you_prefer: '你喜欢哪种训练？',
  whats_your_advancement_level: '你的训练水平如何？',
  whats_your_current_gym_goal: '你目前的健身目标是？',
  your_journey_begins_now: '你的旅程从现在开始',
}
