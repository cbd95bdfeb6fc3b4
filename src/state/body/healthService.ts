/*
 * Passes workouts and weights on to the health platform. Both writers go through `whenPermitted`,
 * which asks for permission before each write and runs it inside `attempt`, so a failure ends
 * there. A write that is answered with false throws nothing; `save` logs it.
 */
import type { WorkoutDto } from '#/api'
import { isIOS } from '#/platform/flags'
import { health } from '#/platform/health'
import { attempt } from '#/services/logging/attempt'
import { logger } from '#/services/logging/logger'
import { addMinutes } from '#/utils/dates'
import { POUND } from '#/workout/arithmetic/units'

type Finished = Pick<WorkoutDto, 'startedAt' | 'durationInMinutes' | 'name'>

/** Writes workouts and body weights to Apple Health. Nobody waits for it, and nothing rejects. */
export const HealthService = {
  async saveWorkout({ startedAt, durationInMinutes, name }: Finished) {
    // A workout of 0 minutes would end the moment it starts. Leaving here also means that no
    // permission is asked for.
    if (durationInMinutes < 1) return
    await whenPermitted(async () => {
      const start = new Date(startedAt).toISOString()
      // A start at 22:13:20 with 45 minutes ends at 22:58:20; both go out as UTC texts.
      const end = addMinutes(new Date(startedAt), durationInMinutes).toISOString()
      logger.prettyLog(await health.activeEnergy(start, end))
      await save('workout', health.saveWorkout({ start, end, type: STRENGTH, name }))
    })
  },

  saveWeightMeasurement: (kilograms: number, time: number, bodyFat?: number | null) =>
    whenPermitted(async () => {
      const date = new Date(time).toISOString()
      // The two writes run side by side. The `typeof` test lets a body fat of 0 through and leaves
      // out null and undefined, where `Promise.all` just gets a false.
      await Promise.all([
        save('weight', health.saveWeight({ pounds: kilograms * POUND, date })),
        typeof bodyFat === 'number' &&
          save('bodyfat', health.saveBodyFat({ percent: bodyFat, date })),
      ])
    }),

  requestAllPermissions,
}

const STRENGTH = 'traditionalStrengthTraining'

async function requestAllPermissions() {
  // Elsewhere `health` is not called at all, and the writers end without a warning.
  if (!isIOS) return false
  const isAnswered = await health.init({
    read: ['activeEnergyBurned'],
    write: ['workout', 'weight', 'bodyFatPercentage'],
  })
  if (!isAnswered) logger.warn('[ERROR] Cannot grant permissions!')
  return isAnswered
}

const whenPermitted = (write: () => Promise<void>) =>
  attempt(async () => {
    // The write is awaited so that its rejection, too, lands in `attempt`.
    if (await requestAllPermissions()) await write()
  })

async function save(kind: string, saving: Promise<boolean>) {
  if (!(await saving)) logger.warn(`error saving ${kind} to Healthkit: not accepted`)
}
