import type { RoutineDto, RoutineExerciseDto, RoutineSetDto } from '#/api'

/** A row of a routine of which a test names only what it is about. */
export function testRoutineRow(
  exerciseId: string,
  sets: Partial<RoutineSetDto>[],
  fields?: Partial<RoutineExerciseDto>,
): RoutineExerciseDto {
  return {
    exerciseId,
    sequence: 1,
    isSuperset: false,
    metric: 'ONE_REP_MAX',
    units: ['WEIGHT', 'REPS'],
    sets: sets.map((set, place) => ({ sequence: place + 1, type: 'NORMAL', ...set })),
    ...fields,
  }
}

export function testRoutine(fields: Partial<RoutineDto>): RoutineDto {
  return { id: 'routine', name: 'Push', createdAt: 1, exercises: [], ...fields }
}
