/*
 * Builds a ten-week plan for the squat, bench press and deadlift in three blocks. For nine of the
 * weeks, week turns four numbers into four training days, with warm-ups chosen by rampTo; the last
 * week comes from test and has one maximal single per lift. Every intensity is a percentage, as
 * loadIndicator tells the reader of the plan.
 */
import type { WarmUp } from '../rows'
import type { Day, Plan } from './plan'
import { blockNames, descriptions, planNames } from './texts'

interface Week {
  /**
   * Working sets of the heavy squat and bench press. The deadlift gets one fewer, so 3 here means
   * 2 there and 1 would leave it with none.
   */
  sets: number
  reps: number
  /** Of the one-rep max. */
  percent: number
  /** Sets of everything that only assists the three lifts. */
  accessorySets: number
}

function week({ sets, reps, percent, accessorySets }: Week): Day[] {
  // With 5 sets of 6 at 75 %, the heavy lifts warm up at 40 and 55 %, and the technique day has 3
  // sets of 3 at 65 %. In the deadlift row the reduced set count must follow the spread, or the
  // spread would overwrite it.
  const heavy = { sets, goal: reps, intensity: percent, warmUps: rampTo(percent), rest: 240 }
  const lighter = { sets: 3, goal: 3, intensity: percent - 10, warmUps: rampTo(percent - 10) }
  return [
    {
      name: 'Heavy Squat',
      rows: [
        { do: 'backSquat', ...heavy },
        { do: 'legPress', sets: accessorySets, goal: [8, 10], rest: 150 },
        { do: 'lyingLegCurl', sets: accessorySets, goal: [8, 12], rest: 90 },
        { do: 'cableCrunch', sets: accessorySets, goal: [10, 12], rest: 60 },
      ],
    },
    {
      name: 'Heavy Bench Press',
      rows: [
        { do: 'benchPress', ...heavy },
        { do: 'closeGripBenchPress', sets: accessorySets, goal: [6, 8], rest: 150 },
        { do: 'chestSupportedRow', sets: accessorySets, goal: [8, 10], rest: 90 },
        { do: 'facePull', sets: accessorySets, goal: [12, 15], rest: 60 },
      ],
    },
    {
      name: 'Heavy Deadlift',
      rows: [
        { do: 'deadlift', ...heavy, sets: sets - 1 },
        { do: 'pullUp', sets: accessorySets, goal: [5, 8], rest: 150 },
        { do: 'backExtension', sets: accessorySets, goal: [10, 12], rest: 90 },
        { do: 'hangingLegRaise', sets: accessorySets, goal: [8, 12], rest: 60 },
      ],
    },
    {
      name: 'Technique',
      rows: [
        { do: 'backSquat', ...lighter, rest: 150 },
        { do: 'benchPress', ...lighter, rest: 150, tempo: '21X0', notes: pause },
        { do: 'overheadPress', sets: accessorySets, goal: [6, 8], rest: 120 },
        { do: 'barbellRow', sets: accessorySets, goal: [8, 10], rest: 120 },
      ],
    },
  ]
}

const pause = 'Let the bar lie still on the chest for a second before you press.'

/**
 * Lightest first, the order in which the sets are done. It has to stand above strengthPeak, whose
 * initializer already calls week and test while the module loads.
 */
const ramp: readonly Required<WarmUp>[] = [
  { reps: 5, intensity: 40, rest: 90 },
  { reps: 3, intensity: 55, rest: 90 },
  { reps: 2, intensity: 70, rest: 120 },
  { reps: 1, intensity: 80, rest: 150 },
]

/**
 * Leaves at least 7.5 points between the last warm-up and the working weight, limit included: 87.5
 * keeps the single at 80, 82.5 stops at 70, and a light day at 55 keeps only the set at 40.
 */
function rampTo(percent: number): WarmUp[] {
  return ramp.filter(({ intensity }) => intensity <= percent - 7.5)
}

function test(lift: 'backSquat' | 'benchPress' | 'deadlift'): Day['rows'] {
  // Follows the whole ramp, so the lifter climbs through 40, 55, 70, 80 and 92.5 % before the
  // attempt at 100 %.
  const opener = { reps: 1, intensity: 92.5, rest: 240 }
  const warmUps = [...ramp, opener]
  const notes =
    'If this one moves well, rest for five minutes and try 2.5 to 5 kg (5 to 10 lb) more.'
  return [{ do: lift, sets: 1, goal: 1, intensity: 100, warmUps, rest: 300, notes }]
}

export const strengthPeak: Plan = {
  name: planNames.strengthPeak,
  description: descriptions.strengthPeak,
  advancementLevels: ['ADVANCED'],
  workoutTypes: ['POWERLIFTING', 'STRENGTH'],
  workoutGoals: ['IMPROVE_RECORDS', 'BUILDING_STRENGTH'],
  preferredGender: 'Male',
  loadIndicator: 'ONE_RM',
  blocks: [
    {
      name: blockNames.volume,
      weeks: [
        week({ sets: 4, reps: 6, percent: 72.5, accessorySets: 3 }),
        week({ sets: 5, reps: 6, percent: 75, accessorySets: 3 }),
        week({ sets: 5, reps: 6, percent: 77.5, accessorySets: 4 }),
        week({ sets: 3, reps: 5, percent: 65, accessorySets: 2 }),
      ],
    },
    {
      name: blockNames.strength,
      weeks: [
        week({ sets: 5, reps: 4, percent: 80, accessorySets: 3 }),
        week({ sets: 5, reps: 4, percent: 82.5, accessorySets: 3 }),
        week({ sets: 4, reps: 3, percent: 87.5, accessorySets: 3 }),
        week({ sets: 3, reps: 3, percent: 70, accessorySets: 2 }),
      ],
    },
    {
      name: blockNames.peak,
      weeks: [
        week({ sets: 3, reps: 2, percent: 90, accessorySets: 2 }),
        [
          { name: 'Squat Test', rows: test('backSquat') },
          { name: 'Bench Press Test', rows: test('benchPress') },
          { name: 'Deadlift Test', rows: test('deadlift') },
        ],
      ],
    },
  ],
}
