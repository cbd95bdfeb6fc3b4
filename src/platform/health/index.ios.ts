/*
 * Reads and writes Apple's health records. `identifiers` turns the app's kinds into HealthKit's
 * names, for permissions as well as for samples. Steps that answer yes or no run through
 * `succeeds`, which reports a failure and gives false, and `activeEnergy` does the same with an
 * empty list.
 */
import {
  isHealthDataAvailable,
  queryQuantitySamples,
  requestAuthorization,
  saveQuantitySample,
  saveWorkoutSample,
  WorkoutActivityType,
} from '@kingstinct/react-native-healthkit'
import { crash } from '#/platform/crash'
import type { Health } from './types'

const identifiers = {
  activeEnergyBurned: 'HKQuantityTypeIdentifierActiveEnergyBurned',
  workout: 'HKWorkoutTypeIdentifier',
  weight: 'HKQuantityTypeIdentifierBodyMass',
  bodyFatPercentage: 'HKQuantityTypeIdentifierBodyFatPercentage',
} as const

export const health: Health = {
  // Without health data on the device this ends with false, and the user is not asked.
  init: ({ read, write }) =>
    succeeds(
      async () =>
        isHealthDataAvailable() &&
        requestAuthorization({
          toRead: read.map((kind) => identifiers[kind]),
          toShare: write.map((kind) => identifiers[kind]),
        }),
    ),

  async activeEnergy(start, end) {
    try {
      const samples = await queryQuantitySamples(identifiers.activeEnergyBurned, {
        filter: { date: { startDate: new Date(start), endDate: new Date(end) } },
        unit: 'kcal',
        // None: it takes all samples.
        limit: 0,
      })
      return samples.map(({ startDate, endDate, quantity }) => ({
        start: startDate.toISOString(),
        end: endDate.toISOString(),
        kilocalories: quantity,
      }))
    } catch (failure) {
      // To the caller a failure looks the same as a span without samples; only the report tells
      // them apart.
      crash.capture(failure)
      return []
    }
  },

  saveWorkout: ({ start, end, type, name }) =>
    succeeds(() =>
      saveWorkoutSample(WorkoutActivityType[type], [], new Date(start), new Date(end), undefined, {
        HKWorkoutBrandName: name,
      }),
    ),

  saveWeight({ pounds, date }) {
    // A weighing is a moment, so the sample starts and ends at the same time.
    const at = new Date(date)
    return succeeds(() => saveQuantitySample(identifiers.weight, 'lb', pounds, at, at))
  },

  saveBodyFat({ percent, date }) {
    const at = new Date(date)
    // The system's "%" runs from 0 to 1.
    const fraction = percent / 100
    // For 15 percent this saves 0.15.
    return succeeds(() => saveQuantitySample(identifiers.bodyFatPercentage, '%', fraction, at, at))
  },
}

/**
 * Takes a function and not a promise, so that a step that throws before it returns one is caught
 * as well. Any truthy result counts as success.
 */
async function succeeds(step: () => Promise<unknown>): Promise<boolean> {
  try {
    return Boolean(await step())
  } catch (failure) {
    crash.capture(failure)
    return false
  }
}
