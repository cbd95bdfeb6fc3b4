import { attribution } from '#/platform/attribution'
import type { Opening } from '#/platform/attribution/types'
import { DeviceUtils } from './deviceUtils'
import { logger } from './logging/logger'
import { globalMMKV, MMKVKeys } from './storage/settings'

/** The attribution service: who the user is, and which link brought the user here. */
export const BranchEvents = {
  configure: () => attribution.configure({ initialEventTtl: 10_000 }),
  branchSubscribe: () => attribution.onOpen(handleOpening),
  setIdentity: attribution.setIdentity,
  logout: attribution.logout,
  handleATTAuthorizationStatus: attribution.setTrackingStatus,
  trackLogin() {
    logger.tracking('[Tracking]: track login')
    attribution.logEvent('LOGIN', 'Login')
  },
  trackCompleteRegistration() {
    logger.tracking('[Tracking]: track complete registration')
    attribution.logEvent('COMPLETE_REGISTRATION', 'Onboarding Completed')
  },
}

function handleOpening({ error, params, uri }: Opening) {
  if (error) {
    logger.error('subscribe onOpenComplete, Error from opening uri: ', uri, ' error: ', error)
    return
  }
  if (params) void DeviceUtils.registerDevice()
  // A coach's invitation waits on the device until its reader is signed in and can be asked.
  const invitation = params?.['+clicked_branch_link'] && params.invitation
  if (typeof invitation !== 'string' || invitation === '') return
  globalMMKV.set(MMKVKeys.BRANCH.COACH_INVITATION_TOKEN, invitation)
}
