/*
 * Reaches screens that serve several parts of the app, each by way of one place that opens it.
 * Some are opened while a plan is being edited, others from a share page, a chat or an address of
 * their own.
 */
import type { generalRoutes } from '#/app/routes/general'
import type { TextKey } from '#/localization/translate'
import { editingPlan } from './plans'
import type { Tour } from './stop'

const inWeekMenu = (entry: TextKey) =>
  editingPlan(async ({ page, t, press }) => {
    // Naming the tab list keeps other tabs on the page out of the search.
    const weeks = page.getByRole('tablist', { name: t('intl.weeks.few') })
    // The menu of a week opens on a right click.
    await weeks.getByRole('tab').first().click({ button: 'right' })
    await press(entry)
  })

export const generalTour: Tour<typeof generalRoutes> = {
  GenericList: editingPlan(async ({ press }) => {
    await press('workout_blocks.add_workout')
    await press('workout_blocks.copy_from_current_plan')
  }),
  CheckboxList: inWeekMenu('workout_blocks.move_workouts'),
  ReorderList: inWeekMenu('order.reorder'),
  Inputs: {
    as: 'administrator',
    at: '/classic/training/new-plan',
    async steps({ page, t, press }) {
      // The search is limited to the toolbar because the same label can occur elsewhere on the
      // page.
      await page.getByRole('toolbar').getByLabel(t('common.more_options')).click()
      await page.getByRole('menuitem', { name: 'Administrator view' }).click()
      await press('workout_blocks.plan_name')
    },
  },
  Notes: {
    as: 'coach',
    at: ({ lifter, plan }) => `/coach/pupils/assign-plan/${lifter.id}/${plan.id}`,
    steps: ({ press }) => press('workout.add_notes'),
  },
  VisualizationPreview: {
    at: ({ workout }) => `/share/${workout.id}`,
    steps: ({ press }) => press('share_workout.full_screen'),
  },
  AttachmentPreview: {
    as: 'coach',
    at: '/coach/messages',
    // The steps begin at the message list, so the page already has an address from which the
    // picture's can be formed. It stays on the same origin, as the page refuses pictures from
    // elsewhere.
    async steps({ page, sample: { chat }, press }) {
      // The sample chat holds no picture, and all tests share it.
      const content = new URL('/picture.png', page.url()).href
      // A screenshot is a valid PNG, which saves keeping a picture file for this.
      const body = await page.screenshot()
      // The chat's last message lends all other fields, so the made-up one keeps the usual shape.
      const json = [{ ...chat.lastMessage, id: 'picture', contentType: 'Image', content }]
      await page.route(content, (route) => route.fulfill({ body, contentType: 'image/png' }))
      await page.route(`**/chat/${chat.id}/messages`, (route) => route.fulfill({ json }))
      // Both routes have to stand before this, or the chat would load its real messages.
      await page.goto(`/coach/messages/chat/${chat.id}`)
      await press('messages.chat.picture')
    },
  },
  Placeholder: { at: '/classic/messages', isWide: true },
}
