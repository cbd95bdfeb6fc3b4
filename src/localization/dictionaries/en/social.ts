/**
 * Contains the English texts for the social side of the app: banners, newsletter consents, hint
 * popovers, profiles, sharing, the feed, friends and notifications. Many entries are small groups
 * of a title, a description and sometimes a button that belong to one card and should be edited
 * together. Others are templates whose markers take a user name, a date, a duration or a count.
 * The name complete_profile occurs in both popover and social with a different shape, so the full
 * path matters when looking it up.
 */
export const message_banner = {
  find_coach: {
    button: 'Find a coach',
    description:
      'Looking for a coach or need a personalized workout plan? Find a coach who can help you achieve your goals.',
    title: 'Find a Coach 🔎',
  },
}

/**
 * Each consent is a pair: a short name, and the same key with _description for what the user
 * agrees to. The descriptions are the wording on which consent is given, so a change in meaning is
 * more than a matter of style. trenvo_offers_description, for instance, also covers third party
 * tracking.
 */
export const newsletter = {
  app_news: 'Application news',
  app_news_description:
    'We inform you about new products in the application, updates and functionalities that you may not know.',
  footer: 'The newsletter is in progress, we are collecting consents for future use.',
  monthly_reports: 'Monthly reports',
  monthly_reports_description:
    'We generate monthly summaries of your workout sessions and statistics. We analyze your progress so that you can see a summary of your workout plans.',
  trenvo_offers: 'Trenvo offers',
  trenvo_offers_description:
    'We send you personalized Trenvo offers and discounts when you visit other websites and for third party tracking.',
}

/**
 * Every entry has the same shape, a title with a description, so one popover layout can show each
 * of them. The volume text defines the figure in words: three sets of 10 repetitions at 50 kg make
 * 3 x 10 x 50 = 1500 kg. A change in how volume is counted would need this explanation changed
 * too.
 */
export const popover = {
  classic_app: {
    description:
      'Switch to the Trenvo Classic app to log your own workouts, track body measurements, and achieve your goals faster than ever!',
    title: '🏋️ Track your progress!',
  },
  complete_profile: {
    description: 'Complete your profile to help other users discover your account.',
    title: 'Complete profile',
  },
  one_rep_max: {
    description: 'The maximum weight you can lift for one repetition, estimated from your sets.',
    title: 'One Rep Max',
  },
  volume: {
    description:
      'The total weight you have lifted: weight times repetitions, summed up over all sets.',
    title: 'Volume',
  },
}

/**
 * The blank line made by \n\n splits the display name footer into advice and rule. The 14 days are
 * fixed in the text, so it has to be edited if the waiting time changes. All forms of
 * weekly_streak are equal because 'week' describes the streak and stays singular: a count of 1
 * gives '1 week workout streak', and 5 gives '5 week workout streak'.
 */
export const profile = {
  edit_display_name_footer:
    'Help people discover your account by using a well-known name - this could be your real name, a nickname, or a business name.\n\nYou can change the name once every 14 days.',
  edit_photo: 'Edit Photo',
  edit_profile: 'Edit Profile',
  email: 'E-mail',
  gender: 'Gender',
  invalid_username: 'Invalid Username',
  motivations: 'Motivations',
  public_info: 'Public information',
  show_profile: 'Show profile',
  title: 'Profile',
  weekly_streak: {
    few: '{{count}} week workout streak',
    one: '{{count}} week workout streak',
    other: '{{count}} week workout streak',
  },
}

/**
 * The workout message is filled in before it leaves the app, so both markers need readable values.
 * A workoutName of 'Push Day' and a duration of '1h 10min' give a first line about the Push Day
 * session and a second line starting 'Duration: 1h 10min'. The duration is inserted as it is
 * given, so a raw number of seconds would appear unformatted.
 */
export const share = {
  profile: {
    button: 'Share Profile',
    message: 'Check out my profile on Trenvo!',
  },
  workout_post: {
    message:
      'I successfully completed my {{workoutName}} session on Trenvo.\nDuration: {{duration}}. Check out the performance analytics!',
  },
}

/**
 * complete_profile describes eight steps, each with keys ending in _title, _description and
 * _button; seven start with add_, and follow_friends does not. Keeping the endings regular lets a
 * step's three texts be found from one stem. finished_of_total and number_completed belong
 * together: 2 finished steps out of 8 read '2 OF 8' with 'COMPLETED' beside it, as the second text
 * holds no number itself. public_profile_description tells users that their notes become visible
 * along with their workouts, so it must keep matching what a public profile shows.
 */
export const social = {
  comments: {
    reply: 'Reply',
    title: 'Comments',
    write_comment: 'Write a comment',
  },
  complete_profile: {
    add_bio_button: 'Add bio',
    add_bio_description:
      'Tell us about yourself. This is your chance to introduce yourself to the Trenvo community.',
    add_bio_title: 'Add a bio',
    add_cooperation_place_button: 'Edit Cooperation Place',
    add_cooperation_place_description:
      'Add the place where you work so others can easily find your public profile.',
    add_cooperation_place_title: 'Add Cooperation Place',
    add_display_name_button: 'Edit display name',
    add_display_name_description: 'Your display name is how you will appear to other users.',
    add_display_name_title: 'Add a display name',
    add_operating_mode_button: 'Edit operating mode',
    add_operating_mode_description:
      'Add your operating mode so others can know how they can collaborate with you.',
    add_operating_mode_title: 'Add Workout Mode',
    add_profile_photo_button: 'Add photo',
    add_profile_photo_description: 'Select a profile photo that represents you in Trenvo.',
    add_profile_photo_title: 'Add a profile photo',
    add_services_button: 'Edit services',
    add_services_description: 'Add your services so others can see what you offer.',
    add_services_title: 'Add Services',
    add_social_links_button: 'Edit links',
    add_social_links_description: 'Add your social links so others can see where to find you.',
    add_social_links_title: 'Add social links',
    bio: 'Bio',
    complete_your_profile_title: 'Complete your profile',
    follow_friends_button: 'Find friends',
    follow_friends_description: 'Follow your friends to see their workouts.',
    follow_friends_title: 'Follow friends',
    finished_of_total: '{{finished}} OF {{total}}',
    number_completed: 'COMPLETED',
  },
  edit_post: 'Edit Post',
  feed: {
    no_posts_description: 'Follow your friends to see their posts.',
    no_posts_title: 'No posts',
  },
  friends: {
    follow: 'Follow',
    follow_friends: 'Follow Friends',
    followers: 'Followers',
    following: 'Following',
    invite: 'Invite',
    invite_friends: 'Invite Friends',
    invite_on_trenvo: 'Invite on Trenvo',
    no_followers: 'No followers',
    no_following: 'Not following anyone',
    request_sent: 'Request sent',
    unfollow: 'Unfollow',
    unknown: 'Unknown',
    username_wants_to_follow_you: '{{username}} wants to follow you',
    you_following: 'You follow this user',
  },
  joined_date: 'Joined {{date}}',
  likes: {
    like: 'Like',
    title: 'Likes',
  },
  mark_all_as_read: 'Mark all as read',
  mark_as_read: 'Mark as read',
  mark_as_unread: 'Mark as unread',
  no_notifications: 'No notifications',
  post_not_found: 'Post Not Found',
  profile: {
    subscribe: 'Subscribe',
    subscribed: 'Subscribed',
  },
  public_profile: 'Public Profile',
  public_profile_description:
    'When this is on, everybody can find you and see your workouts, with your notes.',
  show_all_comments: 'Show all comments',
  there_are_no_posts_yet: 'There are no posts yet',
  this_account_is_private: 'This account is private',
  this_account_is_private_description: 'Follow this account to see its posts.',
  title: 'Feed',
  user_not_found: 'User not found',
  watch_again: 'Watch again',
}
