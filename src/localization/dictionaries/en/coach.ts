/**
 * Supplies the English wording for work between a coach and a pupil: inviting, keeping pupil
 * details, assigning plans, switching account type and ending cooperation. The exports are plain
 * nested objects that hold no logic, so a text is reached by its key path and a renamed key breaks
 * the lookups that use it. Names in double braces, such as {{coachName}}, are slots for values and
 * must stay spelled the same when the sentence around them changes. Keys are sorted by name, so
 * their order says nothing about the order of fields on a form. The texts use "pupil" and
 * "trainee" for the same person.
 */
export const coach = {
  calendar: 'Calendar',
  do_you_want_to_migrate_account_to_coach: 'Do you want to switch your account to a coach account?',
  find_coach: 'Find a coach',
  invitation: {
    account_already_invited: 'The account has already been invited',
    account_with_email_exists_sent_invitation:
      'An account with the provided email address already exists. An invitation has been sent.',
    generate_register_link: 'Generate registration link',
    invitation_body:
      "Hi {{pupilName}},\n\nCreate an account using the link below to access the log I maintain for you! With the Trenvo app, you'll have easy access to your training plans, reports, and progress.\n\nBest regards,\n{{coachName}}",
    invitation_subject: 'Collaboration Invitation',
    no_longer_valid: 'This invitation is no longer valid. Ask your coach for a new one.',
    send_invitation: 'Send invitation',
    user_already_invited: 'User has already been invited',
  },
  invitation_footer_description:
    'By accepting the invitation, {{coachName}} will be able to assign you workout plans, monitor your progress, and gain access to data such as body measurements, weight, and information from your profile.',
  invitation_title: '{{coachName}} invited you to collaborate',
  new_pupil: {
    additional_information: 'Additional information',
    birth_date: 'Date of birth',
    contact_date: 'Contact date',
    display_name: 'Display name',
    email: 'Email',
    full_name: 'Full name',
    height: 'Height',
    injuries_and_posture_defects: 'Injuries and posture defects',
    invitation_date: 'Invitation date',
    notes: 'Notes',
    payment_date: 'Payment date',
    phone_number: 'Phone number',
    plan: 'Plan',
    price: 'Price',
    pupil_details: 'Pupil details',
    pupil_details_edit_footer:
      'Pupil details can be edited until their registration. After registration, the user takes over the ability to change data.',
    pupil_name: "Pupil's name",
    training_days_per_week: 'Training days per week',
  },
  plan: {
    already_assigned: {
      description: 'This plan is already assigned. Please choose a different plan for the trainee.',
      title: 'Training plan assigned',
    },
    assign_plan: 'Assign plan',
    assign_workout_plan: 'Assign workout plan',
    copy_plan_explainer:
      'If you create a copy of a plan, the original plan will remain unchanged. The copy will be assigned to the trainee, allowing you to make changes to the copy without affecting the original plan.\n\nWe do not recommend assigning the original plan to multiple trainees without creating a copy, as changes to the plan will affect all assigned trainees.',
    make_a_copy: 'Make a copy',
    notes_for_pupil: 'Notes for the trainee',
    unpin_plan: 'Unpin plan',
  },
  plans: 'Plans',
  pupils: {
    add_first_pupil_description: 'Add your first trainee by clicking +',
    add_pupil: 'Add pupil',
    advancement_level: 'Advancement level',
    archive_pupil_description: 'Are you sure you want to archive the trainee?',
    archive_pupil_title: 'Archive pupil',
    create_new_pupil: 'Create new pupil',
    delete_pupil_description:
      'Deleting a pupil will result in the removal of training plans assigned to them and all information related to them.',
    delete_pupil_title: 'Are you sure you want to delete the trainee?',
    find_on_trenvo: 'Find on Trenvo',
    header: 'Trainees',
    invite: 'Invite a trainee to {{appName}}',
    invited_at: 'Invited at',
    last_workout: 'Last workout',
    new_pupil: 'New pupil',
    no_pupils: 'No pupils',
    rejected: 'Invitation rejected',
    send_invitation_description: 'Are you sure you want to send an invitation to the trainee?',
    unregistered: 'Unregistered',
    waiting_for_acceptance: 'Waiting for acceptance',
  },
  search_pupil: 'Search for pupil',
  search_pupil_placeholder: 'Email, first name, last name, or nickname',
  switch_to_coach_to_start_pupil_workout: "Switch to {{appName}} to start the pupil's workout.",
  switch_to_trainer_account_type: 'Switch to trainer account',
  workout_plans: 'Workout Plans',
}

/**
 * The entries in sections have no keys of their own, so each is known only by its position and its
 * title and description must move together. Reordering the array changes the order in which a loop
 * over it yields the sections, and inserting one at the front shifts the index of those behind it:
 * the profile section at index 1 would move to index 2. The error text asks the user to try again
 * later, which fits only a migration that can be repeated after it fails.
 */
export const coach_migration = {
  error: {
    message: 'An error occurred while migrating the coach account. Please try again later.',
    title: 'Migration error',
  },
  feedback: {
    message:
      'The coach feature is still in beta, so some tools are missing and others will change. Tell us what helps you in your daily work with clients and what gets in your way. Your feedback decides which tools we build next, so please write to us as often as you like.',
    title: 'Help us make it better 🙌',
  },
  intro: {
    description:
      'Start working as a professional coach on our platform. Look after your clients, build their workout plans and follow their progress, all in the app you already train with every day.',
  },
  sections: [
    {
      description:
        'Manage your clients and follow their progress in one place. Write individual training plans, adjust exercises whenever something needs to change and message your clients right in the app.',
      title: 'Tools for your work',
    },
    {
      description:
        'Show what makes you different. Add the services you offer, describe your training methods and choose whether you work on site, online or both. Once your profile is public, the right clients can find you.',
      title: 'A profile that attracts clients',
    },
  ],
  what_you_need_to_know: 'What do you need to know?',
}

/**
 * Separate from the nested coach.invitation, which holds the texts for inviting by email or
 * registration link. Here the wording covers both directions: with userName set to Alex, one
 * sentence reads "Alex wants to be your coach." and the other "Alex wants to be your pupil.", so
 * the choice between them depends on which side sent the request. Cancelling and rejecting are
 * also different acts: the undo question speaks to the sender, the reject question to the person
 * who received the invitation.
 */
export const invitation = {
  cancel_invitation: 'Cancel invitation',
  cooperation_invitation_sent: 'Cooperation invitation sent',
  do_you_want_to_undo_invitation: 'Do you want to undo the invitation?',
  reject_description: 'Are you sure you want to reject the invitation?',
  reject_title: 'Reject Invitation',
  see_invitation: 'View invitation',
  start_cooperation: 'Start cooperation',
  username_want_to_be_your_coach: '{{userName}} wants to be your coach.',
  username_want_to_be_your_pupil: '{{userName}} wants to be your pupil.',
}

/**
 * Labels for the other side of the relationship, where the reader is the one being coached: the
 * trainers they work with and the plans they received. The texts here say "trainer" where the
 * objects above mostly say "coach", so a change of term has to be made in both places to keep the
 * wording consistent.
 */
export const trainer = {
  cooperation: 'Cooperation',
  end_cooperation: 'End cooperation',
  received_plans: 'Received plans',
  trainers: 'Trainers',
}
