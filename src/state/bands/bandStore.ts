import { create } from 'zustand'
import { Api, type CreateBand, type TrainingBandDto, type UpdateBand, underKey } from '#/api'
import { attempt } from '#/services/logging/attempt'
import { ask, changeRecord, withoutRecord, withRecord } from '#/services/records'
import { persist } from '#/services/storage/persisted'
import { toMap } from '#/utils/lists'
import { oncePerObject } from '#/utils/oncePerObject'

type Bands = Record<string, TrainingBandDto>

interface TrainingBandStore {
  /**
   * By power in kilograms, for a set remembers its bands by that alone. Two devices can have made two
   * of the same: the second then has its identifier for a key, and can be seen and changed.
   */
  trainingBands: Bands
  /** Never rejects: gives its failure, if there was one. */
  fetchBands(): Promise<unknown>
  createBand(band: CreateBand, key?: string): Promise<TrainingBandDto>
  updateBand(band: UpdateBand): Promise<TrainingBandDto>
  deleteBand(band: TrainingBandDto): Promise<void>
  reset(): void
}

/** The user's resistance bands, kept on the device so that the keyboard offers them offline. */
export const useTrainingBandStore = create<TrainingBandStore>()((set, get) => {
  const change = (next: (bands: TrainingBandDto[]) => TrainingBandDto[]) =>
    set(({ trainingBands }) => ({ trainingBands: byPower(next(listOf(trainingBands))) }))

  return {
    trainingBands: {},

    fetchBands: () =>
      attempt(async () => {
        const withChangesSince = ask(() => listOf(get().trainingBands))
        const fetched = await Api.TrainingBand.trainingBandGet()
        change(() => withChangesSince(fetched))
      }),

    async createBand(command, key) {
      const created = await underKey(Api.TrainingBand, key).trainingBandPost(command)
      change((bands) => withRecord(bands, created, 'last'))
      return created
    },

    async updateBand(command) {
      const updated = await Api.TrainingBand.trainingBandPut(command)
      change((bands) => changeRecord(bands, updated.id, () => updated))
      return updated
    },

    async deleteBand({ id }) {
      await Api.TrainingBand.trainingBandDelete(id)
      change((bands) => withoutRecord(bands, id))
    },

    reset: () => set({ trainingBands: {} }),
  }
})

persist(useTrainingBandStore, {
  name: 'training-band-storage',
  shapes: { trainingBands: { '*': { id: '', weight: 0, color: '' } } },
})

/** Whole powers first, from the weakest up; then the others, oldest first. */
export function useBands() {
  return { bands: useTrainingBandStore(({ trainingBands }) => listOf(trainingBands)) }
}

const listOf = oncePerObject((bands: Bands) => Object.values(bands))

function byPower(bands: TrainingBandDto[]): Bands {
  const first = toMap(bands.toReversed(), ({ weight }) => weight)
  return toMap(bands, (band) => (first[band.weight] === band ? band.weight : band.id))
}
