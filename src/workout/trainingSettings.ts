import { create } from 'zustand'
import { Api, type SocialAuthDto, type TrainingSettingsDto } from '#/api'
import { sessionSignal } from '#/auth/session'
import { getCurrentUserId } from '#/auth/userStore'
import { attempt } from '#/services/logging/attempt'
import { persist } from '#/services/storage/persisted'
import { oneByOne } from '#/utils/oneByOne'

interface WorkoutLocalSettings {
  settings: TrainingSettingsDto
  /** The changes that have not reached the backend yet, and whose they are. */
  unsent: Partial<TrainingSettingsDto>
  unsentFrom: string | null
  /** Takes the backend's settings, and sends what the user has changed in them. */
  fetch(): Promise<void>
  /** The change counts on this device even when sending it fails. */
  update(changes: Partial<TrainingSettingsDto>): Promise<void>
}

const inTurn = oneByOne()

/** The training settings that the screens use. */
export const useWorkoutLocalSettings = create<WorkoutLocalSettings>()((set, get) => ({
  settings: {
    autofillSetsEnabled: false,
    autoTimerEnabled: true,
    autoWorkoutNavigation: true,
    goalVisible: true,
    prevSetTimerVisible: true,
  },
  unsent: {},
  unsentFrom: null,

  fetch() {
    const session = sessionSignal()
    return inTurn(async () => {
      session.throwIfAborted()
      // The backend takes whole records only, and the device's may be nothing but defaults.
      const stored = await Api.TrainingSettings.trainingSettingsGet()
      const unsent = ownChanges(get())
      const settings = { ...stored, ...unsent }
      set({ settings })
      if (!unsent) return
      await Api.TrainingSettings.trainingSettingsPut(settings)
      if (get().unsent === unsent) set({ unsent: {}, unsentFrom: null })
    })
  },

  update(changes) {
    set((state) => ({
      settings: { ...state.settings, ...changes },
      unsent: { ...ownChanges(state), ...changes },
      unsentFrom: getCurrentUserId(),
    }))
    return get().fetch()
  },
}))

persist(useWorkoutLocalSettings, { name: 'workout-local-settings-storage' })

/** Until the first fetch, which a gym's network may not allow, the last user's would hold. */
export const adoptTrainingSettings = ({ trainingSettings }: SocialAuthDto) =>
  useWorkoutLocalSettings.setState((state) => ({
    settings: { ...trainingSettings, ...ownChanges(state) },
  }))

/** Brings device and backend together at the start. Never rejects: gives its failure, if any. */
export const fetchWorkoutSettings = () => attempt(useWorkoutLocalSettings.getState().fetch)

function ownChanges({ unsent, unsentFrom }: WorkoutLocalSettings) {
  return unsentFrom === getCurrentUserId() ? unsent : undefined
}
