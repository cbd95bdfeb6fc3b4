/*
 * Hooks that hand body data to components: the user's weights with their progress, the
 * measurements with a remark, and the latest weight of the user or a pupil. They select from the
 * two stores, and the derived values are worked out from the selected lists when a component asks
 * for them.
 */
import { useState } from 'react'
import { i18n } from '#/localization/i18n'
import { useFirstDownload } from '#/services/firstDownload'
import { useMeasurementStore } from './measurementStore'
import { getOverviewMessage } from './overviewMessage'
import { usePupilWeightMeasurementStore } from './pupilWeightStore'
import { WeightService } from './weightService'

export function useBodyWeight() {
  const weightHistory = useMeasurementStore((store) => store.weightHistory)
  return {
    weightHistory,
    getCurrentProgress: () => WeightService.getCurrentProgress(weightHistory),
  }
}

export function useBodyMeasurements() {
  const measurementHistory = useMeasurementStore((store) => store.measurementHistory)
  const measureBodyParts = useMeasurementStore((store) => store.measureBodyParts)
  const isDownloading = useFirstDownload(({ isRunning }) => isRunning)
  // Random only once, or the remark would change whenever the list is fetched.
  const [fraction] = useState(Math.random)
  return {
    measurementHistory,
    getOverviewMessage() {
      const measured = { measurementHistory, measureBodyParts }
      // While the first download runs, an empty list doesn't yet mean that nothing was measured.
      return isDownloading && measurementHistory.length === 0
        ? { message: i18n.t('common.loading') }
        : getOverviewMessage(measured, { fraction: () => fraction })
    },
  }
}

/** The pupil's newest weight, never the user's in its place; without a pupil, the user's own. */
export function useWeightHelpers(pupilId?: string) {
  // Both stores are read on every render, because hooks must not be called conditionally; the
  // choice follows below.
  const own = useMeasurementStore(({ weightHistory }) => weightHistory[0])
  const pupils = usePupilWeightMeasurementStore(({ pages }) => pages[pupilId ?? '']?.items[0])
  return { lastWeight: pupilId ? pupils : own }
}
