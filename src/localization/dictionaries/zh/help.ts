/**
 * Chinese texts for the help and information screens and for a photo picker with limited access.
 * They are constant strings without slots, so anything variable, such as the version number, has
 * to be shown beside its label.
 */
export const camera_roll = {
  empty_gallery: '没有照片或视频',
  limited_access: 'Trenvo 只能访问你选中的照片和视频。',
}

/**
 * The text of describe_error ends in a full-width colon because the user's own words are meant to
 * follow it.
 */
export const help = {
  about_description:
    'Trenvo 是一款训练日志，为想变强、也想用数字见证进步的人而做。你可以几秒记完训练、跟随训练计划、关注体重和围度，并与朋友或教练分享进展。我们自己也撸铁，所以按自己想用的样子打造 Trenvo，你的每条留言我们都会看。',
  account_issue: '账号问题',
  application_error: '应用错误',
  bug_report: '问题报告',
  comments_error: '（请在此填写）',
  contact: '联系方式',
  describe_error: '请描述出错时你正在做什么：',
  drop_five_star: '给个五星好评',
  error_on_screen: '出错页面',
  header: '帮助',
  other: '支持 / 其他',
  recalculate_records: '重新计算纪录',
  share_app_with_friends: '把应用分享给朋友',
  share_qr_code_of_app: '分享应用二维码',
  show_your_support: '支持我们',
  stack_trace: '堆栈信息',
  still_need_help: '还需要帮助？',
  support: '支持',
  translation_issue: '翻译问题',
  troubleshooting: '故障排除',
  tutorial: {
    play_workout_plan_creator_tutorial: '查看计划编辑器教程',
    play_workout_tracker_tutorial: '查看训练日志教程',
    tutorials: '教程',
  },
  version: '版本',
}

export const information = {
  about_trenvo: '关于 Trenvo',
  have_an_idea_share_it: '提个建议',
  header: '信息',
  join_test_flight: '加入 Trenvo 的 TestFlight',
  open_source_libraries: '开源库',
  privacy_policy: '隐私政策',
  terms_of_service: '服务条款',
}
