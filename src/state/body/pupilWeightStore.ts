/*
 * Keeps the weights of pupils, loaded by pupil in pages of ten, and adds a deletion to what
 * pupilPages provides.
 */
import { create } from 'zustand'
import { Api, type WeightMeasurementDto } from '#/api'
import { type PupilPages, pupilPages } from '../pupilPages'

const PAGE_SIZE = 10

interface PupilWeightStore extends PupilPages<WeightMeasurementDto> {
  delete(pupilId: string, id: string): Promise<void>
}

const pages = pupilPages<WeightMeasurementDto>({
  pageSize: PAGE_SIZE,
  load: (pupilId, page) =>
    Api.Weight.weightMeasurementBrowseGet(pupilId, undefined, undefined, page, PAGE_SIZE),
  timeOf: ({ createdAt }) => createdAt,
})

export const usePupilWeightMeasurementStore = create<PupilWeightStore>()((set, get, store) => ({
  ...pages(set, get, store),

  async delete(pupilId, id) {
    await Api.Weight.weightMeasurementDelete(id, pupilId)
    // Reached only after the backend has deleted the entry, so a failed request rejects and leaves
    // the held pages alone.
    get().remove(pupilId, id)
  },
}))
