import { AccountType, Api, type OnboardingResponse, type OnboardingUserInfo } from '#/api'
import { analytics } from '#/platform/analytics'
import { BranchEvents } from '#/services/branchEvents'
import { logger } from '#/services/logging/logger'
import { globalMMKV, MMKVKeys } from '#/services/storage/settings'
import { DATE_IN_MILIS } from '#/utils/dates'
import { useAuthStore } from './authStore'
import { useCoachNavStateStore } from './coachView'
import { Role } from './roles'
import { sessionEvents } from './session'
import { useUserStore } from './userStore'

const { COACH_INVITATION_TOKEN } = MMKVKeys.BRANCH

export async function updateOnboardingUserInfo(
  answers: OnboardingUserInfo,
): Promise<OnboardingResponse> {
  const invitation = globalMMKV.getString(COACH_INVITATION_TOKEN)
  if (invitation) logger.log("Signed up with coach's invitation token successfully.")

  const response = await Api.Account.accountOnboardingPut({
    ...answers,
    trainerInvitationToken: invitation ?? answers.trainerInvitationToken,
  })
  const isTrainer = answers.accountType === AccountType.TRAINER
  useAuthStore.dispatch({
    type: '@auth/ONBOARDING_ROLE',
    role: isTrainer ? Role.CoachFree : Role.User,
  })
  useCoachNavStateStore.getState().setCoach(isTrainer)
  // Last, because the user's record opens the tabs, and those have to be the right ones.
  useUserStore.getState().setUser(response.user)
  sessionEvents.emit('onboarded', response)
  return response
}

/** For an account that is set up already: of all answers it takes only a coach's invitation. */
export async function acceptInvitation() {
  const trainerInvitationToken = globalMMKV.getString(COACH_INVITATION_TOKEN)
  if (!trainerInvitationToken) return
  await Api.Account.accountOnboardingPut({ trainerInvitationToken })
  globalMMKV.delete(COACH_INVITATION_TOKEN)
}

export function finishRegistration({ user }: OnboardingResponse) {
  globalMMKV.delete(COACH_INVITATION_TOKEN)
  if (Date.now() - user.createdAt >= DATE_IN_MILIS.ONE_DAY) return
  BranchEvents.trackCompleteRegistration()
  analytics.logSignUp({ method: user.provider })
}
