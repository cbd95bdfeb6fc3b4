/**
 * Holds the Chinese texts for coaching: inviting and managing pupils, assigning plans, switching
 * to a coach account and ending a cooperation. The invitation_body is a whole letter whose \n
 * breaks set its layout; it mentions a link below but has no slot for one, so the link must be
 * added separately. The copy_plan_explainer states the sharing rule: editing a copy leaves the
 * original alone, while editing an original assigned to several pupils affects them all. The pupil
 * footer adds that the coach may edit details only until the pupil registers.
 */
export const coach = {
  calendar: '日历',
  do_you_want_to_migrate_account_to_coach: '要切换为教练账号吗？',
  find_coach: '找教练',
  invitation: {
    account_already_invited: '已邀请过该账号',
    account_with_email_exists_sent_invitation: '该邮箱已注册账号，邀请已发送。',
    generate_register_link: '生成注册链接',
    invitation_body:
      '{{pupilName}}，你好：\n\n请通过下方链接创建账号，查看我为你记录的训练日志！在 Trenvo 中，你可以随时查看训练计划、报告和进展。\n\n祝好，\n{{coachName}}',
    invitation_subject: '指导邀请',
    no_longer_valid: '此邀请已失效，请让教练重新邀请你。',
    send_invitation: '发送邀请',
    user_already_invited: '已邀请过该用户',
  },
  invitation_footer_description:
    '接受邀请后，{{coachName}} 可以为你分配训练计划、跟进你的进展，并查看你的围度、体重和个人资料等数据。',
  invitation_title: '{{coachName}} 邀请你成为学员',
  new_pupil: {
    additional_information: '其他信息',
    birth_date: '出生日期',
    contact_date: '联系日期',
    display_name: '显示名称',
    email: '邮箱',
    full_name: '姓名',
    height: '身高',
    injuries_and_posture_defects: '伤病与体态问题',
    invitation_date: '邀请日期',
    notes: '备注',
    payment_date: '付款日期',
    phone_number: '电话号码',
    plan: '计划',
    price: '价格',
    pupil_details: '学员资料',
    pupil_details_edit_footer: '学员注册前，你可以编辑其资料；注册后由学员自行修改。',
    pupil_name: '学员姓名',
    training_days_per_week: '每周训练天数',
  },
  plan: {
    already_assigned: {
      description: '该计划已分配，请为学员选择其他计划。',
      title: '计划已分配',
    },
    assign_plan: '分配计划',
    assign_workout_plan: '分配训练计划',
    copy_plan_explainer:
      '创建副本后，原计划保持不变。分配给学员的是副本，修改副本不会影响原计划。\n\n不建议把原计划直接分配给多名学员，因为任何修改都会影响所有学员。',
    make_a_copy: '创建副本',
    notes_for_pupil: '给学员的备注',
    unpin_plan: '取消分配',
  },
  plans: '计划',
  pupils: {
    add_first_pupil_description: '点按 + 添加第一位学员',
    add_pupil: '添加学员',
    advancement_level: '训练水平',
    archive_pupil_description: '确定归档这位学员吗？',
    archive_pupil_title: '归档学员',
    create_new_pupil: '新建学员',
    delete_pupil_description: '删除学员后，分配给该学员的训练计划及所有相关信息都会被移除。',
    delete_pupil_title: '确定删除这位学员吗？',
    find_on_trenvo: '在 Trenvo 上查找',
    header: '学员',
    invite: '邀请学员加入 {{appName}}',
    invited_at: '邀请于',
    last_workout: '上次训练',
    new_pupil: '新学员',
    no_pupils: '暂无学员',
    rejected: '邀请被拒绝',
    send_invitation_description: '确定向这位学员发送邀请吗？',
    unregistered: '未注册',
    waiting_for_acceptance: '等待接受',
  },
  search_pupil: '搜索学员',
  search_pupil_placeholder: '邮箱、姓名或用户名',
  switch_to_coach_to_start_pupil_workout: '切换到 {{appName}} 以开始学员的训练。',
  switch_to_trainer_account_type: '切换为教练账号',
  workout_plans: '训练计划',
}

/**
 * The sections value is an array of title and description pairs, so entries are found by position
 * and their order is part of the content. The feedback text says the coach tools are still in
 * testing, which ties it to that stage.
 */
export const coach_migration = {
  error: {
    message: '切换教练账号时出错，请稍后再试。',
    title: '切换失败',
  },
  feedback: {
    message:
      '教练功能仍在测试阶段，有些工具还没上线，有些还会调整。告诉我们哪些功能帮到了你带学员，哪些不顺手。你的反馈决定我们接下来做什么，欢迎随时来信。',
    title: '帮我们做得更好 🙌',
  },
  intro: {
    description:
      '在我们的平台上成为专业教练。管理学员、制定训练计划、跟进进展，都在你每天训练用的这款应用里完成。',
  },
  sections: [
    {
      description: '集中管理学员并跟进进展。制定个性化计划，随时调整动作，还能直接在应用内发消息。',
      title: '得力的教学工具',
    },
    {
      description:
        '展示你的特色。添加服务项目，介绍训练方法，并选择线下、线上或两者兼有。公开主页后，合适的学员就能找到你。',
      title: '吸引学员的主页',
    },
  ],
  what_you_need_to_know: '你需要了解什么？',
}

/**
 * An invitation can go either way, so there are two request texts: in one {{userName}} wants to be
 * the reader's coach, in the other the reader's pupil. Mixing them up would reverse the roles
 * being accepted.
 */
export const invitation = {
  cancel_invitation: '撤回邀请',
  cooperation_invitation_sent: '指导邀请已发送',
  do_you_want_to_undo_invitation: '要撤回邀请吗？',
  reject_description: '确定拒绝邀请吗？',
  reject_title: '拒绝邀请',
  see_invitation: '查看邀请',
  start_cooperation: '开始合作',
  username_want_to_be_your_coach: '{{userName}} 想成为你的教练。',
  username_want_to_be_your_pupil: '{{userName}} 想成为你的学员。',
}

export const trainer = {
  cooperation: '合作',
  end_cooperation: '结束合作',
  received_plans: '收到的计划',
  trainers: '教练',
}
