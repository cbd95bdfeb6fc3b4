/*
 * Checks how the muscles of exercises become levels from 0 to 100 for a workout, a whole plan or a
 * volume of work, and which share of an exercise a muscle group gets. The exercises are put into
 * the store once, before the tests run, because the code under test looks them up there by id. The
 * share and volume tests pass their muscles in directly and depend on the sizes in the volume
 * schemas.
 */
import { expect, it, vi } from 'vitest'
import { errorReporter } from '#/services/logging/errorReporter'
import { useExerciseStore } from '../exercises/exerciseStore'
import { testExercise } from '../exercises/testExercise'
import {
  calculateMuscleInvolvementForMuscleGroup,
  levelsByVolume,
  MuscleInvolvement,
} from './involvement'

const press = { CHEST_UPPER: 100, TRICEPS_LONG_HEAD: 50 }
const withUnknown = { CHEST_UPPER: 50, SPLENIUS: 50 }

// `gone` is left out on purpose: an id without an exercise must add no muscles.
useExerciseStore.setState({
  exercises: {
    dip: testExercise({ exerciseMuscles: { CHEST_UPPER: 40, TRICEPS_LONG_HEAD: 20 } }),
    fly: testExercise({ exerciseMuscles: { CHEST_UPPER: 80 } }),
    idle: testExercise({ exerciseMuscles: { GRACILIS: 0 } }),
  },
})
const day = (...ids: string[]) => ({ exercises: ids.map((exerciseId) => ({ exerciseId })) })

// `fly` has the highest chest value, 80, and `dip` the only triceps value, 20; scaled so that 80
// becomes 100, they give 100 and 25. Doing `dip` twice changes nothing, since values are not added
// up.
it.each([
  { ids: ['fly', 'dip', 'dip', 'gone'], levels: { CHEST_UPPER: 100, TRICEPS_LONG_HEAD: 25 } },
  { ids: ['idle'], levels: { GRACILIS: 0 } },
  { ids: [], levels: {} },
])('takes the highest involvement of each muscle among $ids', ({ ids, levels }) => {
  expect(MuscleInvolvement.getInvolvedMusclesForWorkout(day(...ids))).toEqual(levels)
  // Every exercise gets a block of its own, behind an empty week and an empty day, so the result
  // is right only if all levels of the plan are gone through.
  const blocks = ids.map((id) => ({ weeks: [{ days: [] }, { days: [day(), day(id)] }] }))
  expect(MuscleInvolvement.getInvolvedMusclesForWorkoutProgram({ blocks })).toEqual(levels)
})

// For a man, `press` weighs 3 × 100 for the chest and 3.5 × 50 for the triceps: 300 of 475. Any
// gender but `Female` uses the male sizes.
it.each([
  { gender: 'Male', group: 'CHEST', muscles: press, share: 300 / 475 },
  { gender: 'Female', group: 'CHEST', muscles: press, share: 200 / 315 },
  { gender: 'Unknown', group: 'QUADRICEPS', muscles: { SARTORIUS: 100 }, share: 1 },
  { gender: 'Male', group: 'CHEST', muscles: { CHEST_UPPER: 0 }, share: 0 },
  { gender: 'Male', group: 'CHEST', muscles: undefined, share: 0 },
] as const)('gives $group of $muscles the share $share', ({ gender, group, muscles, share }) => {
  expect(calculateMuscleInvolvementForMuscleGroup(gender, group, muscles)).toBeCloseTo(share)
})

it('reports a muscle that it does not know, and counts it as nothing', () => {
  const capture = vi.spyOn(errorReporter, 'capture').mockImplementation(() => {})
  // The unknown muscle is left out of the total as well, so the chest has 150 of 150 and not half.
  expect(calculateMuscleInvolvementForMuscleGroup('Male', 'CHEST', withUnknown)).toBe(1)
  expect(capture).toHaveBeenCalledOnce()
})

// For a man, 1500 splits into 1000 / 3 = 333.3 for the chest and 500 / 3.5 = 142.9 for the
// triceps, which is 42.857 % of it. Here an unknown muscle does take its part of the volume: of
// the further 2000 only 1000 reaches the chest, which doubles its load and halves the triceps
// level.
it.each([
  { name: 'a man', gender: 'Male', more: [], triceps: 42.857 },
  { name: 'a woman', gender: 'Female', more: [], triceps: 43.478 },
  {
    name: 'a second exercise, half of which goes to an unknown muscle',
    gender: 'Male',
    more: [{ muscles: withUnknown, volume: 2000 }],
    triceps: 21.429,
  },
  {
    name: 'a second exercise that involves nothing',
    gender: 'Male',
    more: [{ muscles: { CHEST_UPPER: 0 }, volume: 2000 }],
    triceps: 42.857,
  },
] as const)('weighs volume against muscle size: $name', ({ gender, more, triceps }) => {
  expect(levelsByVolume([{ muscles: press, volume: 1500 }, ...more], gender)).toEqual({
    CHEST_UPPER: 100,
    TRICEPS_LONG_HEAD: expect.closeTo(triceps),
  })
})

it('leaves every level at 0 without any volume', () => {
  expect(levelsByVolume([{ muscles: press, volume: 0 }], 'Male')).toEqual({
    CHEST_UPPER: 0,
    TRICEPS_LONG_HEAD: 0,
  })
})
