import { BodyPart, type WorkoutDto } from '#/api'
import type { ChartPoint } from '#/features/charts/kit/types'
import type { LibraryCalculator } from '#/features/charts/useCalculatorOf'
import { range, sum } from '#/utils/lists'
import { oncePerObject } from '#/utils/oncePerObject'

type Workouts = readonly WorkoutDto[]

const BODY_PART_COUNT = Object.keys(BodyPart).length

/** In the order in which they first occur. */
export function trainedBodyParts(history: Workouts, { exercises }: LibraryCalculator): BodyPart[] {
  const found = new Set<BodyPart>()
  for (const { workoutExercises } of history) {
    for (const { exerciseId } of workoutExercises) {
      const bodyPart = exercises[exerciseId]?.bodyPart
      if (bodyPart) found.add(bodyPart)
    }
    if (found.size === BODY_PART_COUNT) break
  }
  return [...found]
}

export const rowsOfBodyPart = (
  { workoutExercises }: WorkoutDto,
  bodyPart: BodyPart,
  { exercises }: LibraryCalculator,
) => workoutExercises.filter(({ exerciseId }) => exercises[exerciseId]?.bodyPart === bodyPart)

/** Each workout that trained the body part, with those rows and their volume in kilograms. */
export function bodyPartHistory(history: Workouts, part: BodyPart, calculator: LibraryCalculator) {
  const known = sectionsOf(calculator)(history)
  known[part] ??= history.flatMap((workout) => {
    const data = rowsOfBodyPart(workout, part, calculator)
    if (data.length === 0) return []
    return { key: workout.id, workout, data, volume: sum(data, calculator.calculateExerciseVolume) }
  })
  return known[part]
}

export interface BodyPartSection {
  key: string
  workout: WorkoutDto
  data: WorkoutDto['workoutExercises']
  volume: number
}

const sectionsOf = oncePerObject((_: LibraryCalculator) =>
  oncePerObject((_: Workouts): Partial<Record<BodyPart, BodyPartSection[]>> => ({})),
)

/**
 * Kilograms in each of `count` intervals, of which the last ends now. So even a single day lies on two
 * dates, and a bar has the time of its first workout. The history is newest first.
 * A workout exactly between two intervals counts for the total alone.
 */
export function volumeBars(
  history: Workouts,
  { count, interval, now }: { count: number; interval: number; now: number },
  calculator: Pick<LibraryCalculator, 'calculateWorkoutVolume'>,
) {
  const start = now - count * interval
  const bars: ChartPoint[] = range(count).map((index) => ({
    x: start + (index + 1) * interval,
    y: 0,
  }))
  let total = 0
  for (const workout of history) {
    if (workout.startedAt <= start) continue
    const volume = calculator.calculateWorkoutVolume(workout)
    const place = (workout.startedAt - start) / interval
    const bar = Number.isInteger(place) ? undefined : bars[Math.floor(place)]
    if (bar) {
      bar.y += volume
      bar.x = workout.startedAt
    }
    total += volume
  }
  return { total, bars }
}
