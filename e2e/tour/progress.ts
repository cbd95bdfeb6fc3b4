/*
 * Gives the progress routes their addresses, which name a muscle, body part or measure outright
 * and so need nothing from the sample. Where a screen is opened by a press, the stop begins on the
 * page that has the button.
 */
import type { progressRoutes } from '#/app/routes/progress'
import type { Tour } from './stop'

export const progressTour: Tour<typeof progressRoutes> = {
  Analytics: { at: '/classic/analytics' },
  AnalyticsPerformedExercises: { at: '/classic/analytics/muscles/CHEST' },
  TrainingVolume: { at: '/classic/analytics/training-volume' },
  BodyPartVolume: { at: '/classic/analytics/body-part/LEGS' },
  ProgressiveOverload: { at: '/classic/analytics/progressive-overload' },
  Statistics: { at: '/classic/profile/statistics' },
  AdminAnalytics: { as: 'administrator', at: '/classic/profile/adminAnalytics' },
  Weight: { at: '/classic/profile/weight' },
  UpdateWeight: { at: '/classic/profile/weight', steps: ({ press }) => press('common.button.add') },
  BodyMeasureMenu: { at: '/classic/profile/body-measure-menu' },
  BodyMeasurement: { at: '/classic/profile/body-measurement/WAIST' },
  AddBodyMeasurement: { at: '/classic/profile/add-body-measurement/NECK' },
  LoadBarTab: {
    at: '/classic/profile/load-bar-tab',
    // The calculator is already shown at this address; `fill` replaces whatever the input held.
    steps: ({ page }) => page.getByTestId('load-the-bar-input').fill('122.5'),
  },
  PlateInventory: {
    at: '/classic/profile/load-bar-tab',
    // Same address as `LoadBarTab`, so the edit button is what leads on to the inventory.
    steps: ({ press }) => press('common.button.edit'),
  },
  OneRepMaxCalculator: { at: '/classic/profile/one-rep-max-calculator' },
  RIRRPECalculator: { at: '/classic/profile/rir-rpe-calculator' },
}
