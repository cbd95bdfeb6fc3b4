/**
 * Chinese texts for asking permission to notify, for the push messages themselves and for reminder
 * settings. The messages under push are keyed by numeric strings, and each entry has both a title
 * and a message, so code that picks one needs nothing but the number. Keys 320 to 323 are four
 * wordings of the same event, a goal weight being reached, and can be exchanged for one another
 * without changing the meaning.
 */
export const notifications = {
  are_disabled: '通知已关闭',
  grant_permissions_button: '授予权限',
  grant_permissions_description: '允许 Trenvo 发送推送通知。',
  permission_sheet: {
    allow_in_browser: '请在浏览器设置中允许此网站发送通知。',
    benefits: {
      receive_collaboration_requests: '接收新的指导邀请通知',
      receive_notifications: '接收新消息通知',
      you_can_change_that_anytime: '你可以随时更改此设置',
    },
    button: '打开设置',
    description: '允许 Trenvo 发送通知，与朋友保持联系。',
    title: '开启 Trenvo 通知',
  },
  push: {
    '1': {
      message: '了解如何用好 Trenvo。',
      title: '完成新手引导吧！',
    },
    '11': {
      message: '我们随时为你提供帮助！给我们留言，问题很快就能解决。',
      title: '有疑问？联系我们！',
    },
    '100': {
      message: '是不是忘了结束训练？',
      title: '你的训练还在进行！',
    },
    '200': {
      message: '休息结束！',
      title: '',
    },
    '210': {
      message: '时间到！',
      title: '',
    },
    '300': {
      message: '',
      title: '该记录体重了。',
    },
    '310': {
      message: '',
      title: '该记录围度了。',
    },
    '320': {
      message: '恭喜！🎉 你的努力和付出有了回报。💪 继续加油，保持健康的生活方式！🌟',
      title: '你达到目标体重了！🎯',
    },
    '321': {
      message: '恭喜！🌟 你的坚持令人佩服。💪 你是大家的榜样！🌿',
      title: '又达成一个目标！🎯',
    },
    '322': {
      message: '恭喜！🌟 你的决心太棒了。💪 继续保持！',
      title: '太厉害了！🎉 又达成一个体重目标！',
    },
    '323': {
      message: '干得漂亮！🌟 持之以恒带来了好成绩。💪 继续前进，保持健康的生活方式！🌿',
      title: '太棒了！🎯 体重目标达成！',
    },
  },
  repeat_week_days: {
    every_friday: '每周五',
    every_monday: '每周一',
    every_saturday: '每周六',
    every_sunday: '每周日',
    every_thursday: '每周四',
    every_tuesday: '每周二',
    every_wednesday: '每周三',
  },
  timer_notifications: '计时器通知',
}

/**
 * These labels cover when and how often a reminder comes; the weekday phrases for it are in
 * repeat_week_days of the notifications object.
 */
export const push_notification = {
  header: '通知',
  records_notifications: '进展通知',
  reminder_time: '提醒时间',
  repeat: '重复',
  select_time_interval: '选择提醒频率',
}
