/*
 * Brings up the workout screens, many of which depend on a workout that is running or about to
 * start. `startWorkout` goes through the start sheet, while the resume helpers write a workout
 * into the browser's storage and load the app on it.
 */
import type { workoutRoutes } from '#/app/routes/workout'
import {
  loadLibrary,
  openExerciseOptions,
  resumeSampleWorkout,
  resumeWorkout,
  startWorkout,
} from '../workoutSteps'
import type { Tour } from './stop'

export const workoutTour: Tour<typeof workoutRoutes> = {
  NewWorkout: {
    at: '/classic/training',
    // Leaves the page of `at` again, since the helper navigates by itself.
    steps: ({ page, sample }) => resumeSampleWorkout(page, sample.lifter),
  },
  LoadGoal: {
    at: '/classic/training',
    async steps({ page, sample, press }) {
      await resumeSampleWorkout(page, sample.lifter)
      // Counted from 0, so this is the bench press.
      await openExerciseOptions(page, 0)
      await press('workout.set_target')
    },
  },
  ReorderWorkoutExercises: {
    at: '/classic/training',
    async steps({ page, sample, press }) {
      await resumeSampleWorkout(page, sample.lifter)
      await press('workout.reorder_exercises')
    },
  },
  TrenvoScreen: { at: '/classic/training' },
  SelectWorkout: {
    at: '/classic/training',
    steps: ({ page }) => startWorkout(page, 'repeat-workout'),
  },
  SelectRoutineWorkout: {
    at: '/classic/training',
    steps: ({ page }) => startWorkout(page, 'repeat-routine'),
  },
  OneRepMaxTest: {
    at: '/classic/training',
    async steps({ page, sample }) {
      await startWorkout(page, 'start-rep-max-test')
      // Exercise names are stored by language, so the search needs the page's own, with English
      // where a translation is absent.
      const language = await page.evaluate(() => document.documentElement.lang)
      const { translations } = (await loadLibrary(sample.lifter))('Barbell Bench Press')
      const name = translations[language] ?? translations.en!
      await page.getByRole('searchbox').fill(name)
      // Exact, or longer names that contain this one would match too.
      await page.getByRole('button', { name, exact: true }).click()
    },
  },
  WorkoutSubmit: {
    at: '/classic/training',
    async steps({ page, sample, press }) {
      const exercise = (await loadLibrary(sample.lifter))('Barbell Bench Press')
      // The sample workout gives its sets no values, so this one brings a finished set of 80 for
      // 5.
      await resumeWorkout(page, [{ exercise, sets: [{ weight: '80', reps: '5', wasDone: true }] }])
      await press('workout.finish_workout')
    },
  },
  WorkoutSettings: { at: '/workout-settings' },
  TrainingBandList: { at: '/classic/profile/training-band-list' },
  NewTrainingBand: {
    at: '/classic/profile/training-band-list',
    steps: ({ press }) => press('common.button.add'),
  },
}
