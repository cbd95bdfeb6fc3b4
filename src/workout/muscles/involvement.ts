import type { Gender, Muscle } from '#/api'
import { errorReporter } from '#/services/logging/errorReporter'
import { sum } from '#/utils/lists'
import { useExerciseStore } from '../exercises/exerciseStore'
import { GetMuscleGroup, isMuscle, type MuscleGroup } from './muscleGroups'
import { volumeSchemaOf } from './volumeSchemas'

/** From 0 to 100: an exercise's involvement in percent, or how strongly a figure is coloured. */
export type MuscleInvolvementMap = Readonly<Partial<Record<Muscle, number>>>

interface Day {
  exercises: readonly { exerciseId: string }[]
}

interface Plan {
  blocks: readonly { weeks: readonly { days: readonly Day[] }[] }[]
}

/** Each muscle's highest involvement among the exercises, with the strongest muscle at 100. */
export const MuscleInvolvement = {
  getInvolvedMusclesForWorkout: (workout: Day) => involvedMuscles([workout]),

  getInvolvedMusclesForWorkoutProgram: ({ blocks }: Plan) =>
    involvedMuscles(blocks.flatMap(({ weeks }) => weeks).flatMap(({ days }) => days)),
}

function involvedMuscles(days: readonly Day[]) {
  const { exercises } = useExerciseStore.getState()
  const highest: Record<string, number> = {}
  for (const { exerciseId } of days.flatMap((day) => day.exercises)) {
    for (const [muscle, value] of Object.entries(exercises[exerciseId]?.exerciseMuscles ?? {})) {
      highest[muscle] = Math.max(highest[muscle] ?? 0, value)
    }
  }
  return scaledTo100(highest)
}

/** The group's share of an exercise, from 0 to 1. Large muscles count for more than small ones. */
export function calculateMuscleInvolvementForMuscleGroup(
  gender: Gender | null | undefined,
  group: MuscleGroup,
  exerciseMuscles: MuscleInvolvementMap | null | undefined,
) {
  const schema = volumeSchemaOf(gender)
  let total = 0
  let part = 0
  for (const [muscle, involvement] of Object.entries(exerciseMuscles ?? {})) {
    if (!isMuscle(muscle)) {
      errorReporter.capture(new Error(`Unknown muscle: ${muscle}`))
      continue
    }
    const weight = schema[muscle].power * involvement
    total += weight
    if (GetMuscleGroup(muscle) === group) part += weight
  }
  return share(part, total)
}

/**
 * Splits each exercise's volume over its muscles. The muscle that received the most for its size
 * is at 100.
 */
export function levelsByVolume(
  work: readonly { muscles: MuscleInvolvementMap; volume: number }[],
  gender: Gender | null | undefined,
) {
  const schema = volumeSchemaOf(gender)
  const loads: Record<string, number> = {}
  for (const { muscles, volume } of work) {
    const total = sum(Object.values(muscles))
    for (const [muscle, involvement] of Object.entries(muscles)) {
      if (!isMuscle(muscle)) continue
      const received = volume * share(involvement, total)
      loads[muscle] = (loads[muscle] ?? 0) + received / schema[muscle].power
    }
  }
  return scaledTo100(loads)
}

function scaledTo100(values: Record<string, number>): MuscleInvolvementMap {
  const largest = Math.max(0, ...Object.values(values))
  return Object.fromEntries(
    Object.entries(values).map(([muscle, value]) => [muscle, share(value, largest) * 100]),
  )
}

const share = (part: number, whole: number) => (whole === 0 ? 0 : part / whole)
