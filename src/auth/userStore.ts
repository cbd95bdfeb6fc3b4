import { create } from 'zustand'
import {
  Api,
  Gender,
  OSType,
  SocialProvider,
  type UpdateUserCommand,
  type UserDto,
  WeightUnit,
} from '#/api'
import { analytics } from '#/platform/analytics'
import { isIOS } from '#/platform/flags'
import type { Photo } from '#/platform/photos/types'
import { errorReporter } from '#/services/logging/errorReporter'
import { persist } from '#/services/storage/persisted'
import { getDateWithoutTime } from '#/utils/dates'
import { oneByOne } from '#/utils/oneByOne'
import { isEqualWith } from '#/utils/records'
import { useAuthStore } from './authStore'
import { imageToFormParam } from './imageActions'
import { showRefusal } from './showRefusal'

/** Before the first fetch most of a user's record is not known. */
export type User = Omit<UserDto, 'notificationSettings' | 'trainingSettings' | 'userConsent'> &
  Partial<Pick<UserDto, 'notificationSettings' | 'trainingSettings' | 'userConsent'>>

interface UserStore {
  user: User
  fetchUser(): Promise<void>
  /** Resolves to whether it was saved. If not, a toast has said why. */
  updateUser(update: UpdateUserCommand): Promise<boolean>
  updateProfilePhoto(photo: Photo): Promise<void>
  setUser(changes: Partial<User>): void
  reset(): void
}

const unknownUser = (): User => ({
  id: '',
  userName: '',
  email: '',
  deviceToken: '',
  createdAt: Date.now(),
  dateBirth: null,
  provider: SocialProvider.GOOGLE,
  gender: Gender.Unknown,
  passedOnboarding: false,
  workoutCount: 0,
  weeklyStreak: 0,
  osType: isIOS ? OSType.IOS : OSType.Android,
  weightUnit: WeightUnit.KG,
  isPublicProfile: false,
})

const inTurn = oneByOne()

/** The signed-in user's own record. An empty `id` means that none has been fetched yet. */
export const useUserStore = create<UserStore>()((set, get) => ({
  user: unknownUser(),

  async fetchUser() {
    const known = get().user
    const { userConsents } = useAuthStore.getState()
    try {
      const user = await Api.User.userGet()
      // What the user has changed meanwhile is newer than the answer.
      if (get().user === known) set({ user })
      if (useAuthStore.getState().userConsents === userConsents) {
        useAuthStore.dispatch({ type: '@auth/USER_CONSENTS_SUC', payload: user.userConsent })
      }
      describeUserToAnalytics(user)
    } catch (failure) {
      errorReporter.capture(failure)
    }
  },

  updateUser(update) {
    const { id } = get().user
    // In turn, or a change could overtake the one before it.
    return inTurn(async () => {
      if (get().user.id !== id) return false
      try {
        const asked = get().user
        // Only the change is sent: another device may have changed the rest.
        const user = await Api.User.userPut(update)
        set({ user: { ...user, ...changedSince(asked, get().user) } })
        analytics.logEvent('updated_user_details', { command: update })
        describeUserToAnalytics(user)
        return true
      } catch (failure) {
        await showRefusal(failure)
        return false
      }
    })
  },

  async updateProfilePhoto(photo) {
    set({ user: await Api.User.userImageUploadPut(imageToFormParam(photo)) })
  },

  setUser: (changes) => set(({ user }) => ({ user: { ...user, ...changes } })),
  reset: () => set({ user: unknownUser() }),
}))

persist(useUserStore, { name: 'user-storage', shapes: { user: { id: '' } } })

export const useCurrentUserId = () => useUserStore(({ user }) => user.id)
export const getCurrentUserId = () => useUserStore.getState().user.id

export const socialLinksSelector = ({ user }: Pick<UserStore, 'user'>) => ({
  instagram: '',
  x: '',
  threads: '',
  youtube: '',
  tiktok: '',
  ...user.socialLinks,
})

/** What the user has changed during a request is newer than its answer. */
function changedSince(asked: User, now: User): Partial<User> {
  const isChanged = ([field, value]: [string, unknown]) =>
    !isEqualWith(value, asked[field as keyof User])
  return Object.fromEntries(Object.entries(now).filter(isChanged))
}

function describeUserToAnalytics(user: UserDto) {
  const { autoTimerEnabled, autoWorkoutNavigation, autofillSetsEnabled } =
    user.trainingSettings ?? {}
  analytics.setUserId(user.id)
  analytics.setUserProperties({
    gender: (user.gender ?? Gender.Unknown).toLowerCase(),
    auto_timer: String(Boolean(autoTimerEnabled)),
    auto_workout_navigation: String(Boolean(autoWorkoutNavigation)),
    autofill_sets: String(Boolean(autofillSetsEnabled)),
    created_at: String(getDateWithoutTime(new Date(user.createdAt)).getTime()),
  })
}
