/*
 * Builds valid records for tests, which name only the fields they care about. The changes are
 * spread last and not merged: a list or object given there replaces the default one whole. Ids are
 * new with each call, and times come from the machine's clock, not from the one that a test moves
 * in its backend.
 */
import type {
  CreateExercise,
  CreateWorkoutProgram,
  RoutineDto,
  SetUnit,
  WorkoutDto,
  WorkoutProgramSessionDtoV2,
} from '#/api'
import { randomId } from '#/utils/ids'

export const press: CreateExercise = {
  bodyPart: 'CHEST',
  weightType: 'BARBELL',
  lang: { en: 'Bench press' },
  isPublic: true,
  units: ['WEIGHT', 'REPS'],
}

type Sets = [weight: number, reps: number][]

/** A workout as the device sends it, with one row for each exercise. */
export function workout(
  sets: Record<string, Sets>,
  { startedAt = Date.now(), ...changes }: Partial<WorkoutDto> = {},
): WorkoutDto {
  // One array for all rows: changing it in place in one row changes it in the others.
  const units: SetUnit[] = ['WEIGHT', 'REPS']
  // `{ squat: [[100, 5], [100, 5]] }` gives one row with sequence 1 and two sets with sequences 1
  // and 2; `{}` gives a workout without rows. A given `startedAt` also becomes `createdAt`, unless
  // the changes name that too.
  return {
    id: randomId(),
    createdAt: startedAt,
    startedAt,
    name: 'Workout',
    durationInMinutes: 60,
    repMaxBestCount: 0,
    volumeBestCount: 0,
    weightBestCount: 0,
    repsBestCount: 0,
    workoutExercises: Object.entries(sets).map(([exerciseId, values], row) => ({
      id: randomId(),
      exerciseId,
      sequence: row + 1,
      isSuperset: false,
      metric: 'NOT_SET',
      units,
      sets: values.map(([weight, reps], index) => ({
        id: randomId(),
        sequence: index + 1,
        isProgress: false,
        weight,
        reps,
        type: 'NORMAL',
        timer: 0,
        bandWeights: [],
        bodyweight: 0,
        isRepMaxBest: false,
        isVolumeBest: false,
        isWeightBest: false,
        isRepsBest: false,
      })),
    })),
    ...changes,
  }
}

export function routine(changes: Partial<RoutineDto> = {}): RoutineDto {
  return { id: randomId(), createdAt: Date.now(), name: 'Routine', exercises: [], ...changes }
}

/** As much of a PNG file as the backend looks at. */
export const picture = new Blob([Uint8Array.from([137, 80, 78, 71, 13, 10, 26, 10])])

/**
 * Sessions share the plan id "plan" unless the changes name another.
 */
export function planSession(
  changes: Partial<WorkoutProgramSessionDtoV2> = {},
): WorkoutProgramSessionDtoV2 {
  return {
    id: randomId(),
    workoutPlanId: 'plan',
    createdAt: Date.now(),
    userId: '',
    planStatus: 'Active',
    progresses: [],
    workoutProgramDaySessions: [],
    ...changes,
  }
}

export function plan(changes: Partial<CreateWorkoutProgram> = {}): CreateWorkoutProgram {
  return {
    name: { en: 'Plan' },
    description: {},
    isFeatured: false,
    blocks: [{ sequence: 1, name: {}, weeks: [] }],
    advancementLevels: [],
    workoutTypes: [],
    workoutGoals: [],
    userId: '',
    ...changes,
  }
}
