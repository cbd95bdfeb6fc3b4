/*
 * Checks how an edit is joined with what was stored meanwhile, both compared with the base they
 * came from. Workouts are written as short texts: read turns these into records with origins,
 * joinWorkouts joins them, and print turns the result back into text. Supersets and routines are
 * built directly, as the notation has no place for their marks or missing weights.
 */
import { expect, it } from 'vitest'
import type { WorkoutDto } from '#/api'
import { routine, workout } from '../../../server/testing/fixtures'
import { joinRoutines, joinWorkouts, type Versions } from './joinEdits'
import { markSuperset } from './supersets'

/**
 * "squat 100x5 +90x8, press 60x5". A plus sign marks an added set; the others come from the first,
 * the second and so on, unless their number stands before them: "3:100x5".
 */
function read(text: string): WorkoutDto {
  const rows = text.split(', ').flatMap((row) => {
    const [exerciseId, ...sets] = row.split(' ') as [string, ...string[]]
    // The number of the last set that came from the base. Added sets don't advance it, so in
    // "100x5 +90x8 100x5" the last one is still "set 2", and after "3:100x5" the next would be
    // "set 4".
    let last = 0
    const read = sets.map((set) => {
      const [, number, sign, weight, reps] = set.match(/(?:(\d):)?(\+?)(\d+)x(\d+)/)!
      if (!sign) last = Number(number ?? last + 1)
      return { origin: sign ? undefined : `set ${last}`, values: [+weight!, +reps!] as const }
    })
    // Each row is built by a call of its own, because an exercise that occurs twice can't be two
    // keys of one object.
    const { workoutExercises } = workout({ [exerciseId]: read.map(({ values }) => [...values]) })
    for (const [place, set] of workoutExercises[0]!.sets.entries()) set.origin = read[place]!.origin
    return workoutExercises
  })
  return workout({}, { workoutExercises: rows })
}

const print = ({ workoutExercises }: WorkoutDto) =>
  workoutExercises
    .map(({ exerciseId, sets }) =>
      [exerciseId, ...sets.map(({ weight, reps }) => `${weight}x${reps}`)].join(' '),
    )
    .join(', ')

// Sets are matched by origin, not by place: in "100x5 3:100x5" the second set is still the third
// of the base, so the correction to 90x5 reaches it and the untouched second set stays removed.
// Added sets are named by the known set before them. Both 90x8 and 90x9 follow "set 1", so they
// are taken for the same set and the edit wins. Exercises are named by id and count, which keeps
// the two squats apart. The stored order holds unless the edit itself has moved something.
it.each([
  {
    name: 'corrections of different exercises',
    base: 'squat 100x5, press 60x5',
    edit: 'squat 105x5, press 60x5',
    stored: 'squat 100x5, press 60x8',
    joined: 'squat 105x5, press 60x8',
  },
  {
    name: 'corrections of neighbouring sets',
    base: 'squat 100x5 100x5 100x5',
    edit: 'squat 105x5 100x5 100x3',
    stored: 'squat 100x5 110x5 100x5',
    joined: 'squat 105x5 110x5 100x3',
  },
  {
    name: 'the newer word on the same set',
    base: 'squat 100x5',
    edit: 'squat 105x5',
    stored: 'squat 100x4',
    joined: 'squat 105x5',
  },
  {
    name: 'a warm-up before a set that was corrected',
    base: 'squat 100x5 100x5',
    edit: 'squat +60x5 100x5 100x5',
    stored: 'squat 100x4 100x5',
    joined: 'squat 60x5 100x4 100x5',
  },
  {
    name: 'a correction behind a set that was removed',
    base: 'squat 100x5 100x5 100x5',
    edit: 'squat 100x5 100x5 90x5',
    stored: 'squat 100x5 3:100x5',
    joined: 'squat 100x5 90x5',
  },
  {
    name: 'a set that was added while something else was corrected',
    base: 'squat 100x5, press 60x5',
    edit: 'squat 100x5, press 60x6',
    stored: 'squat 100x5 +100x5, press 60x5',
    joined: 'squat 100x5 100x5, press 60x6',
  },
  {
    name: 'the set that both had forgotten once',
    base: 'squat 100x5',
    edit: 'squat 100x5 +90x8',
    stored: 'squat 100x5 +90x9',
    joined: 'squat 100x5 90x8',
  },
  {
    name: 'that set once, also behind a correction',
    base: 'squat 100x5 100x5',
    edit: 'squat 100x5 105x5 +90x8',
    stored: 'squat 100x5 100x5 +90x8',
    joined: 'squat 100x5 105x5 90x8',
  },
  {
    name: 'the sets that were added around corrected ones',
    base: 'squat 100x5 100x5 100x5',
    edit: 'squat 105x5 100x5 100x3',
    stored: 'squat +60x9 100x5 110x5 100x5 +90x8',
    joined: 'squat 60x9 105x5 110x5 100x3 90x8',
  },
  {
    name: 'the exercises that each has added, and none that was removed',
    base: 'squat 100x5, press 60x5',
    edit: 'squat 100x5, press 60x6, row 50x5',
    stored: 'press 60x5, curl 20x9',
    joined: 'press 60x6, curl 20x9, row 50x5',
  },
  {
    name: 'the order of whoever has moved an exercise',
    base: 'squat 100x5, press 60x5',
    edit: 'squat 100x5, press 60x5, row 50x5',
    stored: 'press 60x5, squat 100x5',
    joined: 'press 60x5, squat 100x5, row 50x5',
  },
  {
    name: 'another exercise in the place of one',
    base: 'squat 100x5, press 60x5',
    edit: 'row 50x5, press 60x5',
    stored: 'squat 100x5, press 60x6',
    joined: 'row 50x5, press 60x6',
  },
  {
    name: 'an exercise that occurs twice',
    base: 'squat 100x5, press 60x5, squat 80x9',
    edit: 'squat 100x5, press 60x5, squat 80x8',
    stored: 'squat 100x4, press 60x5, squat 80x9',
    joined: 'squat 100x4, press 60x5, squat 80x8',
  },
])('keeps $name', ({ joined, ...texts }) => {
  const versions: Versions<WorkoutDto> = {
    base: read(texts.base),
    edit: read(texts.edit),
    stored: read(texts.stored),
  }
  const result = joinWorkouts(versions)
  expect(print(result)).toBe(joined)
  // The printed text doesn't show sequences, so they are checked apart: exercises, and the sets
  // within each, must count from 1 without gaps.
  for (const list of [
    result.workoutExercises,
    ...result.workoutExercises.map(({ sets }) => sets),
  ]) {
    expect(list.map(({ sequence }) => sequence)).toEqual(list.map((_, index) => index + 1))
  }
})

it('adds an exercise to the end of a superset', () => {
  const superset = (sets: Parameters<typeof workout>[0]) => {
    const made = workout(sets)
    markSuperset(made.workoutExercises)
    return made
  }
  const base = superset({ squat: [[100, 5]], press: [[60, 5]] })
  const edit = superset({ squat: [[100, 5]], press: [[60, 5]], row: [[50, 5]] })
  const { workoutExercises } = joinWorkouts({ base, edit, stored: structuredClone(base) })
  // The new row has to close the superset, so press, now in the middle, must carry null. A false
  // left there would end the superset too early.
  expect(workoutExercises.map((row) => row.supersetStarts)).toEqual([true, null, false])
})

// A weight of 0 is a value while null counts as missing, so changing null to 0 is a correction. In
// the second case the stored sets are named "1 of 3" and so on, the base's "1 of 2": no name
// matches, and the edit's sets are taken whole, without the 60.
it.each([
  { name: 'a weight of 0 where there was none', base: [null], edit: [0], stored: [null] },
  {
    name: 'the newer sets of an exercise when one has come or gone',
    base: [100, 100],
    edit: [105, 105],
    stored: [60, 100, 100],
  },
])('takes into a routine $name', ({ base, edit, stored }) => {
  const squats = (weights: (number | null)[]) => {
    const [row] = workout({ squat: [] }).workoutExercises
    const sets = weights.map((weight, place) => {
      return { sequence: place + 1, type: 'NORMAL', weight } as const
    })
    return routine({ exercises: [{ ...row!, sets }] })
  }
  const versions = { base: squats(base), edit: squats(edit), stored: squats(stored) }
  const [row] = joinRoutines(versions).exercises
  expect(row?.sets.map(({ weight }) => weight)).toEqual(edit)
})
