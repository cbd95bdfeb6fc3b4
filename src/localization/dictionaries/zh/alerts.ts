/**
 * Holds the Chinese texts for confirmations, failures, toasts and username checks. Confirmation
 * texts name the thing affected and, where it matters, the consequence, such as routines moving to
 * the ungrouped list when their folder is deleted. In workout_in_progress_description the {{day}}
 * slot sits between "你" and "开始", so it needs a word like "昨天", while the set count follows a
 * colon.
 */
export const alerts = {
  delete_band_description: '确定删除这条弹力带吗？',
  delete_block_description: '确定删除这个阶段吗？',
  delete_current_workout: '删除当前训练？',
  delete_folder_description: '删除文件夹后，其中的课表将移至未分组',
  delete_folder_message: '确定删除这个文件夹吗？',
  delete_post_description: '确定删除这条动态吗？',
  delete_post_title: '删除动态',
  delete_routine_description: '确定删除这个课表吗？',
  delete_template_description: '确定删除这个模板吗？',
  delete_training_description: '确定删除训练“{{name}}”吗？',
  delete_week_description: '确定删除这一周吗？',
  delete_workout_description: '确定删除当前训练吗？',
  delete_workout_plan_description: '确定删除这个训练计划吗？',
  discard_routine_description: '确定放弃这个课表吗？',
  do_you_like_this_app: '喜欢这款应用吗？',
  do_you_want_load_new_sets: '要载入新的组吗？',
  folder_already_exists: '已有同名文件夹',
  load_latest_goals_description: '当前目标将被覆盖',
  load_latest_goals_title: '确定载入最新目标吗？',
  log_out_offline_description: '登录需要网络连接。',
  log_out_unsent_description: '未发送的内容会保留在此设备上，直到你在这里重新登录。',
  log_out_unsent_title: '还有内容未发送',
  not_implemented_title: '此功能即将推出',
  remove_follower_description: '确定将 {{name}} 从粉丝中移除吗？',
  remove_follower_title: '移除粉丝',
  were_sets_done_with_new_exercise: '已完成的组是用“{{exercise}}”做的吗？',
  workout_in_progress_description:
    '你{{day}}开始的训练“{{workout}}”正在进行。\n已完成的组：{{count}}\n\n要放弃它并开始新的训练吗？',
}

/**
 * The doubled backslash in the shrug is an escape that yields a single one; with just one, the
 * character would vanish from the text.
 */
export const error_boundary = {
  content:
    '哎呀，出错了！\n别担心，这不是你的问题。\n\n我们的代码好像在深蹲架和哑铃之间迷路了 ¯\\_(ツ)_/¯ 请联系我们，说说当时你在做什么。\n\n我们会尽快修复。\n\n下一组见，\nTrenvo 团队 ;)',
  leave_review_on_store: '在 {{store}} 留下评价',
  reload_app: '重新加载应用',
  text_me: '联系我们',
}

/**
 * The storage message warns that unsynced content is lost once the app closes, so it asks for
 * space to be freed first. The 14-day username limit is literal text and does not follow a
 * setting.
 */
export const errors = {
  cannot_save_title: '此设备无法保存数据',
  cannot_save_message:
    '存储空间已满或被禁用，未同步的内容会在关闭应用后丢失。请清理空间或允许此网站存储数据，然后重新打开应用。',
  could_not_connect_with_server: '无法连接服务器。\n请稍后再试。',
  display_name_can_not_be_empty: '显示名称不能为空',
  enable_photo_permissions_in_settings: '请在设置中允许访问照片',
  gone: '该内容已被删除',
  invalid_extension: '文件格式无效',
  logged_out: '登录已过期',
  logged_out_description: '请重新登录。',
  network_error: '网络错误',
  permission_denied: '没有权限',
  registration_closed: '此服务器不接受新账号。',
  too_large: '文件太大',
  user_name_can_not_be_empty: '用户名不能为空',
  username_change_cooldown: '用户名每 14 天可修改一次。',
  username_taken: '该用户名已被使用。',
}

export const not_supported_version = {
  description: '此版本的 Trenvo 已不再受支持，请更新到最新版本后继续使用。谢谢！',
  title: '需要更新',
}

export const toast = {
  invitation_has_been_canceled: '邀请已撤回',
  invitation_has_been_sent: '邀请已发送',
  no_access_to_this_resource: '你无权访问此内容',
  server_is_down: '服务器暂不可用',
  server_is_down_description: '我们正在处理，请稍后再试。',
  something_went_wrong: '出错了',
  something_went_wrong_description: '请稍后再试。',
  unexpected_error: '意外错误',
  unexpected_error_description: '请稍后再试。',
}

/**
 * Together these messages describe a valid username: at least 4 characters from letters, digits,
 * underscore and period, with no period at either end or twice in a row, and not digits alone. So
 * "ab.c" fits, while "1234" and "ab..c" do not.
 */
export const validation = {
  error: {
    allowed_characters: '用户名只能包含字母（a-z、A-Z）、数字、下划线和英文句点',
    ends_with_dot: '用户名不能以句点结尾',
    error_while_saving_workout_plan: '保存训练计划时出错。',
    min_length: '用户名至少需要 4 个字符',
    multiple_dots_in_a_row: '用户名不能包含连续的句点',
    only_numbers: '用户名不能全是数字',
    please_contact_support: '请重试，或通过 {{email}} 联系技术支持。',
    starts_with_dot: '用户名不能以句点开头',
    username_taken: '该用户名已被使用。',
  },
}
