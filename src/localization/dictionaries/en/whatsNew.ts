/**
 * Lists announced features as numbered pairs, n_title with n_description, counted from 1 within
 * each group. Lookup differs by outer key: '3' holds an object with keys '1' to '13', while '4'
 * holds an array, so its first group is at index 0. Inserting an array element shifts the later
 * groups. JavaScript walks the integer-like keys in ascending order, so '10' follows '9' wherever
 * it is written. Identify an entry by group and number, not by title, because 'Trainer Search'
 * occurs twice in one group. For example, changelog['4'][0]['2_title'] is 'Chats'.
 */
export const whats_new = {
  changelog: {
    '3': {
      '1': {
        '1_description':
          'Add your resistance bands with their color and power, then pick them while you log a set. You can combine up to five bands in one set.',
        '1_title': 'Resistance Bands',
        '2_description':
          'Enter the weight you want to lift and see which plates go on each side of the bar. You can also tell the calculator which plates your gym has.',
        '2_title': 'Load The Barbell',
        '3_description':
          'Choose when you want to be reminded to update your bodyweight and body measurements: every day, every week or every month.',
        '3_title': 'Reminders',
      },
      '2': {
        '1_description':
          'Join exercises into a superset and log them round by round. You can change their order at any time.',
        '1_title': 'Supersets',
        '2_description':
          'Mark a set as a warm-up or a drop set. Warm-up sets get their own letter, so your working sets stay easy to count.',
        '2_title': 'Set Types',
        '3_description':
          'The rest timer now counts down the last 3 seconds aloud, so you can put your phone away between sets.',
        '3_title': 'Timer Sound',
        '4_description':
          'Write down seat positions, grips or anything else you want to remember. Your notes stand right under the exercise.',
        '4_title': 'Exercise Notes',
      },
      '3': {
        '1_description':
          'Keep your routines in folders and move them around as your training changes. Routines without a folder stay at the top of the list.',
        '1_title': 'Routine Folders',
        '2_description':
          'Hold the app icon to start a routine, add your weight or open a calculator without looking for it in the app.',
        '2_title': 'Home Screen Shortcuts',
      },
      '4': {
        '1_description':
          'Export your workouts from any period to a CSV file and open them in your favorite spreadsheet. You will find the export in the settings.',
        '1_title': 'Export to CSV',
      },
      '5': {
        '1_description':
          'Log how hard a set was with the RIR or RPE scale. Choose the scale you prefer in the workout settings, and show it as emoji if you like.',
        '1_title': 'RIR and RPE',
        '2_description':
          'Enter your last set and see what weight you can lift for any other number of repetitions and any effort.',
        '2_title': 'RIR/RPE Calculator',
      },
      '6': {
        '1_description':
          'Plan your training for weeks ahead and always know which workout comes next. Follow your own plan or pick a ready-made one.',
        '1_title': 'Workout Plans',
        '2_description':
          'Split a workout plan into blocks and weeks. Clone a week, reorder it or move its workouts instead of typing everything again.',
        '2_title': 'Blocks and Weeks',
        '3_description':
          'Every run through a plan is saved as a session with its own progress. You can abandon a session and resume it later.',
        '3_title': 'Plan Sessions',
        '4_description':
          'Set the intensity of your plan with RIR, RPE or a percentage of your 1RM, and let the app calculate the weight for each set.',
        '4_title': 'Load Indicator',
        '5_description':
          'Plan the tempo of every set and see it in your workout log. Switch the tempo column on in the workout settings.',
        '5_title': 'Tempo',
      },
      '7': {
        '1_description':
          'See at a glance which muscles you trained. The more volume a muscle gets, the stronger its color on the figure.',
        '1_title': 'Muscle Figure',
        '2_description':
          'Measure your waist, arms, legs and more, and see how they change over time. Hide the measurements you do not need.',
        '2_title': 'Body Measurements',
        '3_description':
          'Open the calendar in your logs to see on which days you trained, and tap a day to open its workout.',
        '3_title': 'Workout Calendar',
      },
      '8': {
        '1_description':
          'Show others who you are with a photo, a bio and links to your social media. You can make your profile private at any time.',
        '1_title': 'Public Profile',
        '2_description':
          'Follow your friends and see their latest workouts in your feed, with exercises, volume and records.',
        '2_title': 'Feed',
        '3_description':
          'Cheer your friends on with a like, or ask them about their workout in a comment.',
        '3_title': 'Comments and Likes',
        '4_description':
          'Send the link to your profile to anyone you like. It also works for people who do not use the app yet.',
        '4_title': 'Share Your Profile',
        '5_description':
          'Share a picture of the muscles you trained, along with a summary of your workout, in any app you like.',
        '5_title': 'Share Your Workout',
        '6_description':
          'New followers, comments and invitations are now collected in one list. Swipe to delete what you have seen, or mark everything as read.',
        '6_title': 'Notification List',
        '7_description':
          'Decide who can see your profile and which news you want to get from us, all on one screen.',
        '7_title': 'Privacy Settings',
      },
      '9': {
        '1_description':
          'The app now suggests the weight for your next set, based on your previous results and your RIR or RPE. Switch it on in the workout settings.',
        '1_title': 'Weight Suggestions',
      },
      '10': {
        '1_description':
          'See your rest time and your next set on the lock screen of your iPhone. There is no need to unlock it between sets anymore.',
        '1_title': 'Timer on the Lock Screen',
      },
      '11': {
        '1_description':
          'Test the maximum weight you can lift for one repetition. Your workout plan uses the result to calculate your weights.',
        '1_title': 'One Rep Max Test',
      },
      '12': {
        '1_description':
          'Trenvo now speaks eleven languages, including Japanese, Chinese and Arabic. Choose yours in the settings.',
        '1_title': 'More Languages',
        '2_description':
          'Pick the look you like from our new dark and light themes. The app switches between them together with your phone.',
        '2_title': 'New Themes',
        '3_description':
          'Do you use the app in another language but know your exercises in English? Show their English names with one switch in the settings.',
        '3_title': 'English Exercise Names',
        '4_description':
          'Is the machine taken? Replace the exercise with an alternative that trains the same muscles, without leaving your workout.',
        '4_title': 'Alternative Exercises',
      },
      '13': {
        '1_description':
          'Choose a metric for each exercise, such as 1RM or the volume difference, and see it next to every set.',
        '1_title': 'Metrics in Your Log',
        '2_description':
          'Decide which columns you want to see in your workout log. You can show up to four of them at once.',
        '2_title': 'Choose Your Columns',
        '3_description':
          'Compare up to three curves in one chart, for example your 1RM, volume and total reps, and see how far you have come.',
        '3_title': 'Exercise Charts',
        '4_description':
          'Change the weight with one tap on the workout keyboard. Set your own steps for barbells, dumbbells and machines.',
        '4_title': 'Plus and Minus Buttons',
        '5_description':
          'Your screen can now stay on for as long as the workout log is open. You will find the switch in the workout settings.',
        '5_title': 'Keep Screen On',
      },
    },
    '4': [
      {
        '1_description':
          'Trenvo is now made for coaches too. Switch to a coach account and you can:\n• invite trainees and follow their progress\n• assign workout plans\n• log workouts together with your trainees',
        '1_title': 'Coach Mode',
        '2_description':
          'Write to your friends, your coach or your trainees right in the app. You can see when your message has been read.',
        '2_title': 'Chats',
        '3_description':
          'Send a workout, a routine or a whole workout plan in a chat. The other person can save it and start training at once.',
        '3_title': 'Send Workouts in Chats',
        '4_description':
          'Open the profile of your coach to find the workout plans assigned to you. The details of each plan also show the notes your coach wrote for you.',
        '4_title': 'Plans from Your Coach',
        '5_description':
          'Coaches can keep notes, injuries, contact dates and payment dates for every trainee in one place.',
        '5_title': 'Trainee Notes',
      },
      {
        '1_description':
          'Create several weeks of training in one go. Choose the number of weeks and units, add your exercises, and the plan is ready.',
        '1_title': 'Mesocycle Generator',
        '2_description':
          'Save a training week as a template and load it whenever you build a new plan. No more typing the same week twice.',
        '2_title': 'Microcycle Templates',
        '3_description':
          'Coaches can now keep their workout plans in folders, and switch between a list and cards.',
        '3_title': 'Plan Folders',
        '4_description':
          'Looking for a trainer? Search for trainers in the app, see their services on their profiles and ask for cooperation with one tap.',
        '4_title': 'Trainer Search',
        '5_description':
          'Let new clients find you. Make your profile public in the privacy settings and complete it with your services, your operating mode and the place where you work, and users will see you in the trainer search.',
        '5_title': 'Trainer Search',
      },
      {
        '1_description':
          'The exercise library has a new look. Group your exercises by body part or weight type and find the right one in seconds.',
        '1_title': 'New Exercise Library',
        '2_description':
          'Tap a muscle on the figure to see the exercises that train it. You can combine it with the body part and weight type filters.',
        '2_title': 'Filter by Muscle',
        '3_description':
          'Sort your exercises from A to Z, in the whole library or inside each of its groups.',
        '3_title': 'Alphabetical Order',
        '4_description':
          'Sort exercises by popularity to see the ones that people do most often at the top of the list.',
        '4_title': 'Most Popular First',
        '5_description':
          "Do you only want to see your own exercises and the ones from our library? Hide other users' exercises with one switch.",
        '5_title': "Hide Other Users' Exercises",
      },
    ],
  },
  changelog_title: 'Changelog',
  see_full_changelog: 'See full changelog',
  title: "What's new in {{app_name}}",
}
