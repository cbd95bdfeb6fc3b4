/** The notifications that the device makes by itself. An id also names its texts. */
export const NOTIFICATION = {
  FORGOT_ONBOARDING: '1',
  FORGOT_WORKOUT: '100',
  REST_TIMER: '200',
  TIMER: '210',
  WEIGHT_REMINDER: '300',
  MEASUREMENT_REMINDER: '310',
  WEIGHT_ACHIEVED_0: '320',
  WEIGHT_ACHIEVED_1: '321',
  WEIGHT_ACHIEVED_2: '322',
  WEIGHT_ACHIEVED_3: '323',
} as const

export type NotificationId = (typeof NOTIFICATION)[keyof typeof NOTIFICATION]
