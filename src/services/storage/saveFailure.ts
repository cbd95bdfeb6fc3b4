import { storage } from '#/platform/storage'

let report: () => void

/** Resolves the first time that something can't be kept on the device. */
export const firstSaveFailure = new Promise<void>((resolve) => {
  report = resolve
  storage.onFailure(resolve)
})

export const reportSaveFailure = () => report()
