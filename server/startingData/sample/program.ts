// What the sample lifter trains: their own routines first, then a plan from their coach.
import type { CreateWorkoutProgram } from '#/api/generated/plans'
import type { ExerciseKey } from '../../library/exercises/all'
import { type Day, type Plan, toBlocks } from '../plans/plan'

/**
 * `performSets` pairs warm-up sets by position with `warmUpShares`, which has two entries. A third
 * one here needs a third share there, or its weight becomes NaN.
 */
const warmUps = [
  { reps: 10, rest: 0 },
  { reps: 5, rest: 60 },
]

/**
 * `sampleTraining` takes these in turn, one a visit. With three days here and three visits in each
 * week of training, Push stays on the first visit of the week, Pull on the second and Legs on the
 * third. Another number of days would make them wander through the week. An exercise that has no
 * entry in `loads`, such as `hangingKneeRaise`, is done without weight.
 */
export const gymDays: Day[] = [
  {
    name: 'Push',
    rows: [
      { do: 'benchPress', warmUps, sets: 3, goal: [5, 7], rest: 180, notes: 'Rack at hole 4' },
      { do: 'overheadPress', sets: 3, goal: [6, 8], rest: 150 },
      { do: 'inclineDumbbellPress', sets: 3, goal: [8, 12], rest: 120 },
      {
        superset: [
          { do: 'lateralRaise', sets: 3, goal: [12, 15], rest: 75 },
          { do: 'ropePushdown', sets: 3, goal: [10, 12], rest: 0 },
        ],
      },
    ],
  },
  {
    name: 'Pull',
    rows: [
      { do: 'deadlift', warmUps, sets: 2, goal: [3, 5], rest: 210 },
      { do: 'pullUp', sets: 3, goal: [5, 8], rest: 150 },
      { do: 'seatedCableRow', sets: 3, goal: [8, 12], rest: 120 },
      {
        superset: [
          { do: 'facePull', sets: 3, goal: [12, 15], rest: 75 },
          { do: 'dumbbellCurl', sets: 3, goal: [8, 12], rest: 0 },
        ],
      },
      { do: 'farmersWalk', sets: 2, goal: [30, 45], rest: 90 },
    ],
  },
  {
    name: 'Legs',
    rows: [
      { do: 'backSquat', warmUps, sets: 3, goal: [5, 7], rest: 180 },
      { do: 'romanianDeadlift', sets: 3, goal: [8, 10], rest: 150, tempo: '3010' },
      { do: 'legPress', sets: 3, goal: [10, 12], rest: 120 },
      { do: 'lyingLegCurl', sets: 3, goal: [10, 12], rest: 90 },
      { do: 'standingCalfRaise', sets: 3, goal: [10, 15], rest: 60 },
      { do: 'hangingKneeRaise', sets: 2, goal: [8, 15], rest: 60 },
    ],
  },
]

/**
 * Comes last among the routines, where `sampleTraining` looks for it. `pushUp` and `plank` aren't
 * in `loads`, so they climb through their range just once in the whole half year, which is why it
 * is wide: halfway, `pushUp` stands at 14 + 12 * 0.5 = 20.
 */
export const homeDay: Day = {
  name: 'Bands and core',
  rows: [
    { do: 'pushUp', sets: 3, goal: [14, 26], rest: 60 },
    {
      superset: [
        { do: 'bandPullApart', sets: 3, goal: [15, 20], rest: 45 },
        { do: 'bandCurl', sets: 3, goal: [12, 15], rest: 0 },
      ],
    },
    { do: 'plank', sets: 3, goal: [45, 100], rest: 45 },
  ],
}

/**
 * `intensity` is on the scale that the plan's `loadIndicator` names. It applies to the day's main
 * lift and to `overheadPress`, which keeps its own three sets; the other rows are the same in
 * every week.
 */
function planWeek(sets: number, intensity: number): Day[] {
  const main = { warmUps, sets, intensity, rest: 180 }
  return [
    {
      name: 'Squat Day',
      rows: [
        { do: 'backSquat', ...main, goal: [4, 6], notes: 'Brace before you unrack.' },
        { do: 'inclineDumbbellPress', sets: 3, goal: [8, 12], rest: 120 },
        { do: 'seatedCableRow', sets: 3, goal: [8, 12], rest: 120 },
        { do: 'lyingLegCurl', sets: 3, goal: [10, 12], rest: 90 },
      ],
    },
    {
      name: 'Bench Day',
      rows: [
        { do: 'benchPress', ...main, goal: [4, 6], tempo: '21X0' },
        { do: 'pullUp', sets: 3, goal: [5, 8], rest: 150 },
        { do: 'legPress', sets: 3, goal: [10, 12], rest: 120 },
        {
          superset: [
            { do: 'ropePushdown', sets: 3, goal: [10, 12], rest: 75 },
            { do: 'dumbbellCurl', sets: 3, goal: [8, 12], rest: 0 },
          ],
        },
      ],
    },
    {
      name: 'Deadlift Day',
      rows: [
        { do: 'deadlift', ...main, goal: [3, 5] },
        { do: 'overheadPress', sets: 3, goal: [6, 8], intensity, rest: 150 },
        { do: 'lateralRaise', sets: 3, goal: [12, 15], rest: 75 },
        { do: 'plank', sets: 2, goal: [45, 100], rest: 60 },
      ],
    },
  ]
}

/**
 * Has 8 weeks of 3 days, of which the lifter has done the first 11: three whole weeks and two days
 * of the fourth, all in the first block. The last week drops to 2 sets at 6, after 3 sets at 9.
 */
const plan: Plan = {
  name: { en: 'Road to a 100 kg Bench' },
  description: {
    en:
      'Three days a week, each built around one big lift. The effort rises for seven weeks; the ' +
      'eighth is light, and then we test.',
  },
  advancementLevels: ['INTERMEDIATE'],
  workoutTypes: ['STRENGTH'],
  workoutGoals: ['BUILDING_STRENGTH', 'IMPROVE_RECORDS'],
  preferredGender: 'Male',
  loadIndicator: 'RPE',
  blocks: [
    {
      name: { en: 'Base' },
      weeks: [planWeek(3, 7), planWeek(3, 7.5), planWeek(4, 8), planWeek(4, 8)],
    },
    {
      name: { en: 'Peak' },
      weeks: [planWeek(3, 8), planWeek(3, 8.5), planWeek(3, 9), planWeek(2, 6)],
    },
  ],
}

/**
 * `blocks` has to follow the spread, to replace the short notation with what `toBlocks` makes of
 * it. `satisfies` checks the shape but keeps the exact type, through which the training reads the
 * blocks and the English name.
 */
export const samplePlan = {
  ...plan,
  blocks: toBlocks(plan),
  isFeatured: false,
  userId: '',
} satisfies CreateWorkoutProgram

/** Kilograms at the start and at the end, and the smallest jump. The rest grows by repetitions. */
export const loads: { [Key in ExerciseKey]?: [from: number, to: number, step: number] } = {
  benchPress: [65, 84, 2.5],
  backSquat: [80, 114, 2.5],
  deadlift: [105, 149, 5],
  overheadPress: [37.5, 51, 2.5],
  romanianDeadlift: [65, 92, 2.5],
  inclineDumbbellPress: [20, 29, 2],
  lateralRaise: [6, 10.5, 1],
  ropePushdown: [20, 31, 2.5],
  pullUp: [0, 11, 2.5],
  seatedCableRow: [50, 72, 5],
  facePull: [15, 26, 2.5],
  dumbbellCurl: [10, 15.5, 2],
  farmersWalk: [24, 35, 4],
  legPress: [130, 205, 10],
  lyingLegCurl: [30, 48, 5],
  standingCalfRaise: [50, 82, 5],
  bandPullApart: [5, 14, 5],
  bandCurl: [10, 19, 5],
}
