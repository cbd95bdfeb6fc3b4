/**
 * Holds the English texts for asking permission to notify, for the push messages themselves and
 * for reminder settings. Entries under push are keyed by numeric identifiers written as strings,
 * so a sender and this table must agree on the number: '100' is the reminder about an unfinished
 * workout. Entries '320' to '323' all celebrate a reached weight goal, but '321' and '322' say
 * "another", which suits only someone who has reached one before. The weekday entries are sorted
 * by key, so listing them in object order starts with Friday, then Monday; a calendar order has to
 * be imposed elsewhere.
 */
export const notifications = {
  are_disabled: 'Notifications are disabled',
  grant_permissions_button: 'Grant Permissions',
  grant_permissions_description: 'Grant Trenvo permission to send push notifications.',
  permission_sheet: {
    allow_in_browser: 'Allow notifications for this site in your browser’s settings.',
    benefits: {
      receive_collaboration_requests: 'Receive notifications about new collaboration invitations',
      receive_notifications: 'Receive notifications about new messages',
      you_can_change_that_anytime: 'You can change this setting at any time',
    },
    button: 'Open Settings',
    description: 'Allow Trenvo to send notifications to stay in touch with friends.',
    title: 'Enable notifications from Trenvo',
  },
  push: {
    '1': {
      message: 'Learn how to effectively use the Trenvo app.',
      title: 'Complete the onboarding!',
    },
    '11': {
      message: "We're here to help! Write to us, and we'll quickly find a solution.",
      title: 'Have questions? Contact us!',
    },
    '100': {
      message: 'Did you forget to finish your workout?',
      title: 'Your workout is still going on!',
    },
    '200': {
      message: 'Your rest time is up!',
      title: '',
    },
    '210': {
      message: 'Time is up!',
      title: '',
    },
    '300': {
      message: '',
      title: 'Update bodyweight.',
    },
    '310': {
      message: '',
      title: 'Update body measurement.',
    },
    '320': {
      message:
        'Congratulations! 🎉 Your hard work and dedication have paid off. 💪 Keep up the great work and maintain a healthy lifestyle! 🌟',
      title: "You've reached your weight goal! 🎯",
    },
    '321': {
      message:
        'Congratulations! 🌟 Your persistence is admirable. 💪 You are an inspiration to others! 🌿',
      title: 'Another goal achieved! 🎯',
    },
    '322': {
      message: 'Congratulations! 🌟 Your determination is amazing. 💪 Keep it up!',
      title: 'Amazing! 🎉 Another weight goal achieved!',
    },
    '323': {
      message:
        'Great job! 🌟 Your consistency is bringing awesome results. 💪 Keep moving forward and maintain a healthy lifestyle! 🌿',
      title: 'Awesome! 🎯 Weight goal achieved!',
    },
  },
  repeat_week_days: {
    every_friday: 'Every Friday',
    every_monday: 'Every Monday',
    every_saturday: 'Every Saturday',
    every_sunday: 'Every Sunday',
    every_thursday: 'Every Thursday',
    every_tuesday: 'Every Tuesday',
    every_wednesday: 'Every Wednesday',
  },
  timer_notifications: 'Timer notifications',
}

/**
 * Labels for the settings where reminders are scheduled, kept apart from the message texts above;
 * records_notifications is shown as "Progress notifications", so search by key when tracing that
 * label.
 */
export const push_notification = {
  header: 'Notifications',
  records_notifications: 'Progress notifications',
  reminder_time: 'Reminder time',
  repeat: 'Repeat',
  select_time_interval: 'Select time interval',
}
