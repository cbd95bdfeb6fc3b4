/*
 * Tells how to reach each screen of the coaching area: as whom, at which address and by which
 * steps from there. Screens with an address of their own need only that, while those that open
 * from a pupil's details share two helpers. Ids in the addresses come from the sample data.
 */
import type { coachRoutes } from '#/app/routes/coach'
import type { TextKey } from '#/localization/translate'
import type { Stop, Tour } from './stop'

/**
 * Without steps the stop ends at the pupil's details, as it does for PupilDetails.
 */
const atPupil = (steps?: Stop['steps']): Stop => ({
  as: 'coach',
  at: ({ lifter }) => `/coach/pupils/profile/${lifter.id}`,
  steps,
})

const inPupilMenu = (entry: TextKey) =>
  atPupil(async ({ page, t, press }) => {
    // Until the details are there, the menu is that of the list beside them.
    await page.getByText(t('bodyweight.body_measurement')).filter({ visible: true }).waitFor()
    // The list and the details can both show such a button; the last visible one is that of the
    // details.
    await page.getByLabel(t('common.more_options')).filter({ visible: true }).last().click()
    await press(entry)
  })

export const coachTour: Tour<typeof coachRoutes> = {
  PupilList: { as: 'coach', at: '/coach/pupils' },
  ArchivedPupils: { as: 'coach', at: '/coach/pupils/archived-pupils' },
  SortPupils: { as: 'coach', at: '/coach/pupils/sort-pupils' },
  GroupPupils: { as: 'coach', at: '/coach/pupils/group-pupils' },
  SearchPupil: { as: 'coach', at: '/coach/pupils/search-pupil' },
  NewPupil: { as: 'coach', at: '/coach/pupils/pupil-form' },
  CoachInvitation: { at: ({ cooperation }) => `/coach-invitation/${cooperation.id}` },
  FindCoach: {
    at: '/classic/profile/find-coach',
    // The stop is complete only when a button with an @ in its name appears, so a list that stays
    // empty ends in a timeout.
    steps: ({ page }) => page.getByRole('button', { name: /@/ }).first().waitFor(),
  },
  TrainerList: { at: '/classic/profile/trainer-list' },
  MigrateToTrainerIntro: { at: '/migrate-to-trainer-intro' },
  PupilDetails: atPupil(),
  PupilAddWeight: inPupilMenu('bodyweight.add_bodyweight_measurement'),
  PupilAddBodyMeasurement: atPupil(async ({ page, t, press }) => {
    // The order is fixed: the section first, then the wrist, and only then the button that adds a
    // measurement.
    await press('bodyweight.body_measurement')
    await page.getByRole('button', { name: t('enums.mesure_muscle_group.WRIST') }).click()
    await press('bodyweight.add_measurement')
  }),
  PupilWorkoutDetails: {
    as: 'coach',
    at: ({ lifter, workout }) => `/coach/pupils/workout/${lifter.id}/${workout.id}`,
    steps: ({ page }) => page.getByTestId('workout-mini-summary').waitFor(),
  },
  NewPupilWorkout: inPupilMenu('workout_blocks.add_workout'),
  WorkoutPlansModal: inPupilMenu('coach.plan.assign_plan'),
  AssignPlan: {
    as: 'coach',
    at: ({ lifter, plan }) => `/coach/pupils/assign-plan/${lifter.id}/${plan.id}`,
  },
  CoachPlans: { as: 'coach', at: '/coach/plans' },
}
