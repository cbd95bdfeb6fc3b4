/*
 * Leads to the plan screens, for the lifter under `/classic/training` and for the coach under
 * `/coach/plans`, with the same sample plan. `editingPlan` goes through the plan's menu, waits for
 * the editor and then runs further steps, so a stop that begins there need not repeat the way.
 */
import type { planRoutes } from '#/app/routes/plans'
import type { Stop, Tour } from './stop'

/** In the editor of the coach's plan, from where `then` goes on. */
export const editingPlan = (then?: Stop['steps']): Stop => ({
  as: 'coach',
  at: ({ plan }) => `/coach/plans/plan/${plan.id}`,
  // The visit stays in one piece so that it can be handed on to `then`.
  async steps(visit) {
    const { page, t, press } = visit
    await page
      .getByRole('button', { name: t('common.more_options') })
      .first()
      .click()
    await press('common.button.edit')
    // The plan's own page has tabs of the same names.
    await page.locator('html[data-screen=EditWorkoutPlan]').waitFor()
    await then?.(visit)
  },
})

export const planTour: Tour<typeof planRoutes> = {
  WorkoutPlanList: { at: '/classic/training/workout-plan-list' },
  MyWorkoutPlanList: { at: '/classic/training/my-workout-plan-list' },
  WorkoutPlanDetails: { at: ({ plan }) => `/classic/training/plan/${plan.id}` },
  WorkoutPlanDayDetails: {
    at: ({ plan }) => `/classic/training/plan/${plan.id}`,
    // Playwright refuses to click when several elements match, so one day has to be picked.
    steps: ({ page }) => page.getByTestId('plan-day').last().click(),
  },
  WorkoutPlanSessionDetails: {
    // The two ids belong together: the sample loads its plan by the session's `workoutPlanId`.
    at: ({ plan, planSession }) => `/classic/training/plan-session/${plan.id}/${planSession.id}`,
  },
  NewWorkoutPlan: { at: '/classic/training/new-plan' },
  EditWorkoutPlan: editingPlan(),
  EditWorkoutPlanWorkout: editingPlan(({ page }) => page.getByTestId('draft-day').first().click()),
  SelectPlanFolder: {
    as: 'coach',
    at: ({ plan }) => `/coach/plans/plan/${plan.id}`,
    async steps({ page, t, press }) {
      await page
        .getByRole('button', { name: t('common.more_options') })
        .first()
        .click()
      await press('folder.move_to_folder')
    },
  },
}
