/** In English, whatever the app's language. */
export const questions = [
  {
    question: 'What is a routine?',
    answer:
      'A routine is a workout that you have saved to do again: its exercises, sets and rest times. Workouts from the same routine hold the same exercises in the same order, so they compare well and your progress is easy to see.',
  },
  {
    question: 'How do I delete my account?',
    answer:
      'Open Settings, then Profile Settings, and choose the option to delete your account. This cannot be undone, so export your workouts first if you want to keep them.',
  },
  {
    question: 'Can I personalise the training panel?',
    answer:
      'Yes. In Workout Settings you can show or hide your previous results, rest times, the statistics of the current result and RPE.',
  },
  {
    question: 'Can I add my own exercises?',
    answer:
      'Yes. Open the exercise list and add one. Keep it private, or make it public so that others find it in the exercise database too.',
  },
  {
    question: 'Is Trenvo suitable for beginners?',
    answer:
      'Yes. Start with one of the ready-made plans for beginners. The descriptions and videos of the exercises show how they are done.',
  },
  {
    question: 'Can I track my body measurements?',
    answer:
      'Yes. Enter them under Body Measurement in your profile, and the charts show how each of them changes over time.',
  },
  {
    question: 'An exercise is in the list twice. Which one should I choose?',
    answer:
      'The one that you have used before. History, records and charts belong to one exercise, so staying with it keeps them together.',
  },
  {
    question: 'Why should I keep my body weight up to date?',
    answer:
      'In bodyweight exercises such as pull-ups and dips you lift yourself, so your weight enters their volume and one-rep max.',
  },
  {
    question: 'Does Trenvo offer nutrition guidance or meal plans?',
    answer: 'No. Trenvo is a training log: it gives no nutrition guidance and has no meal plans.',
  },
]
