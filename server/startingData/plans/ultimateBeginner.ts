/*
 * Builds an eight-week plan with three days a week: four weeks from learn, then four from
 * addWeight. Each function fixes the exercises of its block and takes only the numbers that change
 * from week to week, so an edit to a row reaches all four weeks. No row has an intensity and the
 * plan names no loadIndicator; weights are left to the lifter.
 */
import type { Day, Plan } from './plan'
import { blockNames, descriptions, planNames } from './texts'

/**
 * The fewest repetitions, then the most; handed on as the goal of a row.
 */
type Reps = readonly [number, number]

/**
 * A screen shows the first week as "sets x repetitions": it has no exercise measured in time, and
 * no warm-up sets.
 */
function learn({ sets, reps }: { sets: number; reps: Reps }): Day[] {
  // The last exercise of each day keeps its 2 sets and its own range whatever is passed in. In the
  // first week, called with 2 sets, every exercise therefore has 2; from the second week on the
  // others have 3.
  return [
    {
      name: 'Squat and Press',
      rows: [
        { do: 'gobletSquat', sets, goal: reps, rest: 120 },
        { do: 'dumbbellBenchPress', sets, goal: reps, rest: 120 },
        { do: 'latPulldown', sets, goal: reps, rest: 90 },
        { do: 'lyingLegCurl', sets, goal: reps, rest: 90 },
        { do: 'deadBug', sets: 2, goal: [8, 12], rest: 60 },
      ],
    },
    {
      name: 'Hinge and Row',
      rows: [
        { do: 'dumbbellRomanianDeadlift', sets, goal: reps, rest: 120 },
        { do: 'legPress', sets, goal: reps, rest: 120 },
        { do: 'seatedCableRow', sets, goal: reps, rest: 90 },
        { do: 'seatedDumbbellPress', sets, goal: reps, rest: 90 },
        { do: 'standingCalfRaise', sets: 2, goal: [12, 15], rest: 60 },
      ],
    },
    {
      name: 'Legs and Whole Body',
      rows: [
        { do: 'reverseLunge', sets, goal: reps, rest: 120 },
        { do: 'machineHipThrust', sets, goal: reps, rest: 90 },
        { do: 'inclinePushUp', sets, goal: reps, rest: 90 },
        { do: 'dumbbellRow', sets, goal: reps, rest: 90 },
        { do: 'crunch', sets: 2, goal: [12, 15], rest: 60 },
      ],
    },
  ]
}

/** `reps` is for the barbell lifts; what assists them stays light. */
function addWeight({ reps }: { reps: Reps }): Day[] {
  // Set counts are fixed here, unlike in learn. With a range of 5 to 6, the squat and both barbell
  // presses get 3 sets of 5 to 6 and the deadlift 2, while the rows with their own goal stay as
  // they are.
  return [
    {
      name: 'Squat and Bench Press',
      rows: [
        { do: 'backSquat', sets: 3, goal: reps, rest: 180 },
        { do: 'benchPress', sets: 3, goal: reps, rest: 180 },
        { do: 'latPulldown', sets: 3, goal: [8, 12], rest: 90 },
        { do: 'lyingLegCurl', sets: 3, goal: [10, 12], rest: 90 },
        { do: 'plank', sets: 3, goal: [30, 45], rest: 60 },
      ],
    },
    {
      name: 'Deadlift and Overhead Press',
      rows: [
        { do: 'deadlift', sets: 2, goal: reps, rest: 180 },
        { do: 'overheadPress', sets: 3, goal: reps, rest: 150 },
        { do: 'legPress', sets: 3, goal: [10, 12], rest: 120 },
        { do: 'seatedCableRow', sets: 3, goal: [8, 12], rest: 90 },
        { do: 'standingCalfRaise', sets: 3, goal: [12, 15], rest: 60 },
      ],
    },
    {
      name: 'Legs and Whole Body',
      rows: [
        { do: 'backSquat', sets: 3, goal: reps, rest: 180, notes: lighter },
        { do: 'hipThrust', sets: 3, goal: [8, 12], rest: 120 },
        { do: 'dumbbellBenchPress', sets: 3, goal: [8, 12], rest: 120 },
        { do: 'dumbbellRow', sets: 3, goal: [8, 12], rest: 90 },
        { do: 'hangingKneeRaise', sets: 3, goal: [8, 12], rest: 60 },
      ],
    },
  ]
}

/**
 * The squat of the third day has the same sets and goal as that of the first, so this note alone
 * makes it lighter. It must be initialized before ultimateBeginner, which calls addWeight while
 * the module loads.
 */
const lighter = 'Take about 10 % less than on the first day and make every repetition the same.'

/**
 * Progress comes from more sets first, 2 to 3, and then from fewer repetitions: 10 to 12, 8 to 10,
 * 6 to 8 and finally 5 to 6.
 */
export const ultimateBeginner: Plan = {
  name: planNames.ultimateBeginner,
  description: descriptions.ultimateBeginner,
  advancementLevels: ['BEGINNER'],
  workoutTypes: ['FITNESS', 'STRENGTH'],
  workoutGoals: ['BUILDING_STRENGTH', 'IMPROVE_HEALTH', 'MORE_MUSCLES'],
  preferredGender: 'Male',
  blocks: [
    {
      name: blockNames.learn,
      weeks: [
        learn({ sets: 2, reps: [10, 12] }),
        learn({ sets: 3, reps: [10, 12] }),
        learn({ sets: 3, reps: [8, 10] }),
        learn({ sets: 3, reps: [8, 10] }),
      ],
    },
    {
      name: blockNames.addWeight,
      weeks: [
        addWeight({ reps: [6, 8] }),
        addWeight({ reps: [6, 8] }),
        addWeight({ reps: [5, 6] }),
        addWeight({ reps: [5, 6] }),
      ],
    },
  ],
}
