import { create } from 'zustand'
import { Api, type TrainingSettingsDto } from '#/api'
import { getCurrentUserId } from '#/auth/userStore'
import { errorReporter } from '#/services/logging/errorReporter'
import { persist } from '#/services/storage/persisted'

interface WorkoutLocalSettings {
  settings: TrainingSettingsDto
  /** Whose last change has not reached the backend yet. */
  unsentFrom: string | null
  fetch(): Promise<void>
  /** The change counts on this device even when sending it fails. */
  update(changes: Partial<TrainingSettingsDto>): Promise<void>
}

/** The training settings that the screens use. */
export const useWorkoutLocalSettings = create<WorkoutLocalSettings>()((set, get) => ({
  settings: {
    autofillSetsEnabled: false,
    autoTimerEnabled: true,
    autoWorkoutNavigation: true,
    goalVisible: true,
    prevSetTimerVisible: true,
  },
  unsentFrom: null,

  async fetch() {
    const before = get().settings
    const settings = await Api.TrainingSettings.trainingSettingsGet()
    // What the user has changed meanwhile is newer than the answer.
    if (get().settings === before) set({ settings, unsentFrom: null })
  },

  async update(changes) {
    const settings = { ...get().settings, ...changes }
    set({ settings, unsentFrom: getCurrentUserId() })
    await Api.TrainingSettings.trainingSettingsPut(settings)
    if (get().settings === settings) set({ unsentFrom: null })
  },
}))

persist(useWorkoutLocalSettings, { name: 'workout-local-settings-storage' })

/** Brings device and backend together at the start: the newer side wins. Never rejects. */
export async function fetchWorkoutSettings() {
  const { unsentFrom, fetch, update } = useWorkoutLocalSettings.getState()
  try {
    await (unsentFrom === getCurrentUserId() ? update({}) : fetch())
  } catch (failure) {
    errorReporter.capture(failure)
  }
}
