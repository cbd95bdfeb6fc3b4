import {
  AccountType,
  Api,
  isRefusal,
  type OnboardingResponse,
  type OnboardingUserInfo,
} from '#/api'
import { analytics } from '#/platform/analytics'
import { BranchEvents } from '#/services/branchEvents'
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
  const response = await Api.Account.accountOnboardingPut(answers)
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

/**
 * Shows the backend the link by which a coach has invited the user. Only for an account that is set
 * up: the backend takes whatever comes here for the last answer of the onboarding.
 */
export async function bringInvitation() {
  const trainerInvitationToken = globalMMKV.getString(COACH_INVITATION_TOKEN)
  if (!trainerInvitationToken) return
  try {
    await Api.Account.accountOnboardingPut({ trainerInvitationToken })
  } catch (failure) {
    // Without an answer the invitation waits for the next try.
    if (!isRefusal(failure)) throw failure
  }
  globalMMKV.delete(COACH_INVITATION_TOKEN)
}

export function finishRegistration({ user }: OnboardingResponse) {
  if (Date.now() - user.createdAt >= DATE_IN_MILIS.ONE_DAY) return
  BranchEvents.trackCompleteRegistration()
  analytics.logSignUp({ method: user.provider })
}
