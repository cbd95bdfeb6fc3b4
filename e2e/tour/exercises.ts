/*
 * Tells how to reach the exercise screens. Most stops begin at the list or at the details of an
 * exercise from the sample workout, and the form's own screens are reached by pressing on from
 * there.
 */
import type { exerciseRoutes } from '#/app/routes/exercises'
import type { Sample } from './sample'
import type { Stop, Tour, Visit } from './stop'

/**
 * The sample workout must hold at least one exercise, or this throws before the page is opened.
 */
const details = ({ workout }: Sample) => `/exercise/${workout.workoutExercises[0]!.exerciseId}`

/** The administrator may edit any exercise. */
const fromForm = (...keys: Parameters<Visit['press']>[0][]): Stop => ({
  as: 'administrator',
  at: details,
  // Without keys the stop ends at the edit form; with 'exercise_form.description' it goes one
  // press further.
  async steps({ press }) {
    await press('exercise.edit_exercise')
    for (const key of keys) await press(key)
  },
})

/**
 * Works only from the exercise list, since it looks for the search box straight away.
 */
async function startExercise({ page, press }: Visit) {
  await page.getByRole('searchbox').fill('Sandbag Toss')
  await press('exercise.add_new_exercise')
}

const tool = (path: string): Stop => ({ as: 'administrator', at: `/classic/profile/${path}` })

export const exerciseTour: Tour<typeof exerciseRoutes> = {
  ExerciseList: { at: '/exercise-list' },
  ExerciseDetails: { at: details },
  ExerciseChart: { at: details, steps: ({ press }) => press('exercise.show_exercise_statistics') },
  NewExercise: { at: '/exercise-list', steps: startExercise },
  EditExercise: fromForm(),
  AddNewTranslation: {
    at: '/exercise-list',
    // The translation button belongs to the new form, so it is pressed only after that has been
    // opened.
    steps: (visit) => startExercise(visit).then(() => visit.press('common.button.add_translation')),
  },
  SelectMuscle: fromForm('exercise_form.muscle_groups'),
  ExerciseDescription: fromForm('exercise_form.description'),
  ExerciseMappingManager: {
    as: 'administrator',
    at: details,
    steps: ({ page }) => page.getByRole('button', { name: 'Manage Mapping' }).click(),
  },
  ExerciseDeveloper: tool('exercise-developer'),
  ExerciseMerger: tool('exercise-merger'),
  AlternativeExerciseManager: tool('alternative-exercise-manager'),
  ExerciseAnalytics: tool('exercise-analytics'),
}
