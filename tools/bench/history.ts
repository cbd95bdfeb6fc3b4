import type { WorkoutDto } from '#/api'
import { range } from '#/utils/lists'
import { workout } from '../../server/testing/fixtures'

const day = 86_400_000

/** As somebody who trains every day: six exercises of four sets, the newest first. */
export function longHistory(count: number, exerciseIds: readonly string[]): WorkoutDto[] {
  const now = Date.now()
  return range(count).map((index) => {
    const rows = range(6).map((row) => exerciseIds[(index * 7 + row * 11) % exerciseIds.length]!)
    const sets = range(4).map((set): [number, number] => [60 + set * 5, 12 - set * 2])
    return workout(Object.fromEntries(rows.map((id) => [id, sets])), {
      startedAt: now - index * day,
    })
  })
}
