/*
 * Holds the user's body weights, circumferences and site settings, and keeps the two histories in
 * step with the backend. The actions change a history through changeWeights or changeMeasurements,
 * which sort it newest first, so its first entry can be read as the current one. Adding waits for
 * the backend's answer before anything is shown, while updating and deleting change the list first
 * and hand orUndo the step that takes it back. Where one of these moves the current body weight,
 * the workouts are fetched again.
 */
import { create } from 'zustand'
import {
  Api,
  type BodyMeasurementDto,
  knowing,
  MeasureMuscleGroup,
  underKey,
  type WeightMeasurementDto,
} from '#/api'
import { analytics } from '#/platform/analytics'
import { attempt } from '#/services/logging/attempt'
import { LocalNotifications } from '#/services/notifications/localNotifications'
import { ask, changeRecord, orUndo, withoutRecord, withRecord } from '#/services/records'
import { persist } from '#/services/storage/persisted'
import { orderByDescending } from '#/utils/lists'
import { useWorkoutLogStore } from '#/workout/history/historyStore'
import { isValidMeasure, isValidWeightEntry } from './validation'
import { congratulationFor } from './weightService'

export interface MeasureBodyPartSetting {
  name: MeasureMuscleGroup
  visible: boolean
}

interface NewWeight {
  weight: number
  goal: number | null
  bodyfat?: number | null
  date?: number
}

interface MeasurementStore {
  /** In kilograms, newest first. */
  weightHistory: WeightMeasurementDto[]
  /** All sites mixed, in centimetres, newest first. */
  measurementHistory: BodyMeasurementDto[]
  /** Every site once, in the user's order. */
  measureBodyParts: MeasureBodyPartSetting[]
  /** Never rejects: gives its failure, if there was one. */
  fetchWeightMeasurements(): Promise<unknown>
  /**
   * Without a date the entry counts as measured now. An invalid weight rejects before any request,
   * and a failed request leaves the list as it was.
   */
  addWeight(entry: NewWeight, key?: string): Promise<void>
  /** Shows at once and goes back on a failure, as the deletions do. */
  updateWeight(entry: WeightMeasurementDto): Promise<void>
  deleteWeight(entry: WeightMeasurementDto): Promise<void>
  setWeightLocally(entries: WeightMeasurementDto[]): void
  /** Never rejects: gives its failure, if there was one. */
  fetchBodyMeasurement(): Promise<unknown>
  addBodyMeasurement(
    bodyPart: MeasureMuscleGroup,
    circumference: number,
    key?: string,
  ): Promise<void>
  deleteBodyMeasurement(id: string): Promise<void>
  /** Hides a site that is given as visible, and the other way round. */
  handleMeasurementSettings(setting: MeasureBodyPartSetting): void
  reorderBodyMeasurements(settings: MeasureBodyPartSetting[]): void
  reset(): void
}

/**
 * Both the first state and what reset returns to, so these arrays must not be changed in place.
 */
const nothingMeasured = {
  weightHistory: [],
  measurementHistory: [],
  measureBodyParts: Object.values(MeasureMuscleGroup).map((name) => ({ name, visible: true })),
}

/**
 * Gets the entries held at the moment of the call. The result may be in any order, because it is
 * sorted afterwards.
 */
type Change<Entry> = (entries: Entry[]) => Entry[]

export const useMeasurementStore = create<MeasurementStore>()((set, get) => {
  const changeWeights = (next: Change<WeightMeasurementDto>) =>
    set({ weightHistory: newestFirst(next(get().weightHistory)) })
  const changeMeasurements = (next: Change<BodyMeasurementDto>) =>
    set({ measurementHistory: newestFirst(next(get().measurementHistory)) })
  // Ignores a missing entry, so an undo can pass on whatever it found.
  const putWeight = (entry?: WeightMeasurementDto) =>
    entry && changeWeights((entries) => withRecord(entries, entry, 'first'))
  const putMeasurement = (entry?: BodyMeasurementDto) =>
    entry && changeMeasurements((entries) => withRecord(entries, entry, 'first'))
  // Right only while the list is sorted newest first; undefined when it is empty.
  const bodyWeight = () => get().weightHistory[0]?.weight
  /** The backend has judged the records of pull-ups and their like by the new weight. */
  const renewRecords = (before?: number) => {
    // Only the current weight counts: with 80 kg from today, adding 82 kg for last week leaves it
    // at 80 and fetches nothing. The fetch is not awaited, so the action doesn't wait for it.
    if (bodyWeight() !== before) void useWorkoutLogStore.getState().fetchAll()
  }

  return {
    ...nothingMeasured,

    fetchWeightMeasurements: () =>
      attempt(async () => {
        // Has to come before the request, or changes made while it runs could not be told from
        // what was held at its start.
        const withChangesSince = ask(() => get().weightHistory)
        const fetched = await knowing(Api.Weight, get().weightHistory).weightMeasurementGet()
        changeWeights(() => withChangesSince(fetched))
      }),

    async addWeight({ date = Date.now(), ...values }, key) {
      if (!isValidWeightEntry(values)) throw new RangeError('Not a body weight')
      const entry = { ...values, createdAt: new Date(date) }
      const added = await underKey(Api.Weight, key).weightMeasurementPost(entry)
      // Judged before the entry is put into the list, and without any held copy of it. Such a copy
      // would count as an earlier entry that had already reached the goal, and no congratulation
      // would be chosen.
      const congratulation = congratulationFor(added, withoutRecord(get().weightHistory, added.id))
      if (congratulation) void LocalNotifications.displayNotificationById(congratulation)
      // Read before the list changes, as renewRecords compares it with the weight afterwards.
      const weightBefore = bodyWeight()
      putWeight(added)
      renewRecords(weightBefore)
      analytics.logEvent('add_weight')
    },

    async updateWeight(entry) {
      if (!isValidWeightEntry(entry)) throw new RangeError('Not a body weight')
      const { id, createdAt } = entry
      const before = get().weightHistory.find((held) => held.id === id)
      const weightBefore = bodyWeight()
      changeWeights((entries) => changeRecord(entries, id, () => entry))
      const change = { ...entry, createdAt: new Date(createdAt) }
      // The undo puts back this one record and not the whole list, so other changes made during
      // the request survive.
      await orUndo(Api.Weight.weightMeasurementPut(change), () =>
        changeWeights((entries) => changeRecord(entries, id, (held) => before ?? held)),
      )
      renewRecords(weightBefore)
      analytics.logEvent('update_weight')
    },

    async deleteWeight(entry) {
      const weightBefore = bodyWeight()
      changeWeights((entries) => withoutRecord(entries, entry.id))
      // Puts back the entry as the caller passed it, and the sort returns it to its place by date.
      await orUndo(Api.Weight.weightMeasurementDelete(entry.id), () => putWeight(entry))
      renewRecords(weightBefore)
      analytics.logEvent('delete_weight')
    },

    setWeightLocally: (entries) => changeWeights(() => entries),

    fetchBodyMeasurement: () =>
      attempt(async () => {
        const withChangesSince = ask(() => get().measurementHistory)
        const fetched = await knowing(
          Api.Measurement,
          get().measurementHistory,
        ).bodyMeasurementGet()
        changeMeasurements(() => withChangesSince(fetched))
      }),

    async addBodyMeasurement(bodyPart, circumference, key) {
      if (!isValidMeasure(circumference)) throw new RangeError('Not a circumference')
      const operations = underKey(Api.Measurement, key)
      // The record shown is the backend's answer, since the id and the time are not set here.
      putMeasurement(await operations.bodyMeasurementPost({ bodyPart, circumference }))
      analytics.logEvent('add_body_measurement')
    },

    async deleteBodyMeasurement(id) {
      // Undefined for an id that is not held; the undo then has nothing to put back.
      const before = get().measurementHistory.find((entry) => entry.id === id)
      changeMeasurements((entries) => withoutRecord(entries, id))
      await orUndo(Api.Measurement.bodyMeasurementDelete(id), () => putMeasurement(before))
    },

    // The new value is the opposite of the one passed in, not of the one held: passing visible
    // true twice hides the site both times.
    handleMeasurementSettings: ({ name, visible }) =>
      set(({ measureBodyParts }) => ({
        measureBodyParts: measureBodyParts.map((site) =>
          site.name === name ? { name, visible: !visible } : site,
        ),
      })),

    // Takes the list as it is, so the caller has to pass every site; one left out would be gone
    // until a reset.
    reorderBodyMeasurements: (measureBodyParts) => set({ measureBodyParts }),
    reset: () => set(nothingMeasured),
  }
})

persist(useMeasurementStore, {
  name: 'measurement-storage',
  shapes: {
    weightHistory: [{ id: '', createdAt: 0, weight: 0 }],
    measurementHistory: [{ id: '', createdAt: 0, circumference: 0 }],
  },
})

/**
 * The overview message and the weight helpers read the first entries as the latest too, so they
 * depend on this order.
 */
function newestFirst<Entry extends { createdAt: number }>(entries: Entry[]) {
  return orderByDescending(entries, ({ createdAt }) => createdAt)
}
