import { useStoredText } from '#/services/storage/useStored'

export type PreviousMetric = 'previous' | 'e1rm' | 'volume'

/** What the column of previous results shows for an exercise, in every workout. */
export function usePreviousMetric(
  exerciseId: string,
): [PreviousMetric, (mode: PreviousMetric) => void] {
  const [stored, store] = useStoredText(`previousMetricType_${exerciseId}`)
  return [stored === 'e1rm' || stored === 'volume' ? stored : 'previous', store]
}
