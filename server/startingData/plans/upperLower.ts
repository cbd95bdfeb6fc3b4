/*
 * Builds an eight-week plan with two upper and two lower body days a week, all from one function
 * called with different numbers. The leading lifts of a day follow those numbers, while the other
 * exercises have fixed ranges and a capped number of sets. Intensity counts repetitions in
 * reserve, as loadIndicator states, so a higher number means an easier set.
 */
import type { Day, Plan } from './plan'
import { blockNames, descriptions, planNames } from './texts'

/** Of the first lifts of each day. */
interface Week {
  sets: number
  /** How many repetitions stay in reserve. */
  intensity: number
  /**
   * Reaches only the bench press, the barbell row and the back squat. The other lifts that take
   * the week's intensity stay at 8 to 10, also in the second block.
   */
  reps: readonly [number, number]
}

function week({ sets: mainSets, intensity, reps }: Week): Day[] {
  // Caps the assisting exercises: a week with 4 main sets gives them 3, while weeks with 3 or 2
  // give them the same number as the main lifts.
  const sets = Math.min(mainSets, 3)
  // Rest is counted before a set, so the second exercise of a superset, with a rest of 0, follows
  // the first at once, and the 75 seconds of the first separate the rounds.
  return [
    {
      name: 'Upper Body A',
      rows: [
        { do: 'benchPress', sets: mainSets, goal: reps, intensity, rest: 180 },
        { do: 'barbellRow', sets: mainSets, goal: reps, intensity, rest: 150 },
        { do: 'seatedDumbbellPress', sets, goal: [8, 10], rest: 120 },
        { do: 'latPulldown', sets, goal: [8, 12], rest: 120 },
        { do: 'lateralRaise', sets, goal: [12, 15], rest: 75 },
        {
          superset: [
            { do: 'ropePushdown', sets, goal: [10, 12], rest: 75 },
            { do: 'dumbbellCurl', sets, goal: [10, 12], rest: 0 },
          ],
        },
      ],
    },
    {
      name: 'Lower Body A',
      rows: [
        { do: 'backSquat', sets: mainSets, goal: reps, intensity, rest: 180 },
        { do: 'romanianDeadlift', sets: mainSets, goal: [8, 10], intensity, rest: 150 },
        { do: 'legPress', sets, goal: [10, 12], rest: 120 },
        { do: 'lyingLegCurl', sets, goal: [10, 12], rest: 90 },
        { do: 'standingCalfRaise', sets, goal: [8, 12], rest: 75 },
        { do: 'hangingLegRaise', sets, goal: [8, 12], rest: 60 },
      ],
    },
    {
      name: 'Upper Body B',
      rows: [
        { do: 'inclineDumbbellPress', sets: mainSets, goal: [8, 10], intensity, rest: 150 },
        { do: 'pullUp', sets, goal: [6, 10], rest: 150 },
        { do: 'cableCrossover', sets, goal: [12, 15], rest: 75 },
        { do: 'seatedCableRow', sets, goal: [10, 12], rest: 90 },
        { do: 'reversePecDeck', sets, goal: [12, 15], rest: 75 },
        {
          superset: [
            { do: 'overheadCableExtension', sets, goal: [10, 12], rest: 75 },
            { do: 'hammerCurl', sets, goal: [10, 12], rest: 0 },
          ],
        },
      ],
    },
    {
      name: 'Lower Body B',
      rows: [
        { do: 'hipThrust', sets: mainSets, goal: [8, 10], intensity, rest: 150 },
        { do: 'bulgarianSplitSquat', sets, goal: [8, 10], rest: 120 },
        { do: 'seatedLegCurl', sets, goal: [10, 12], rest: 90 },
        { do: 'legExtension', sets, goal: [12, 15], rest: 90 },
        { do: 'seatedCalfRaise', sets, goal: [12, 15], rest: 60 },
        { do: 'cableCrunch', sets, goal: [10, 15], rest: 60 },
      ],
    },
  ]
}

/**
 * Each block gets harder for three weeks, through an added set or a repetition less in reserve,
 * and ends with a light week of 2 sets with 4 in reserve.
 */
export const upperLower: Plan = {
  name: planNames.upperLower,
  description: descriptions.upperLower,
  advancementLevels: ['INTERMEDIATE'],
  workoutTypes: ['BODYBUILDING', 'VOLUME'],
  workoutGoals: ['MORE_MUSCLES', 'BODY_SHAPE_IMPROVEMENT'],
  preferredGender: 'Female',
  loadIndicator: 'RIR',
  blocks: [
    {
      name: blockNames.moreWork,
      weeks: [
        week({ sets: 3, intensity: 3, reps: [8, 10] }),
        week({ sets: 3, intensity: 2, reps: [8, 10] }),
        week({ sets: 4, intensity: 2, reps: [8, 10] }),
        week({ sets: 2, intensity: 4, reps: [8, 10] }),
      ],
    },
    {
      name: blockNames.moreWeight,
      weeks: [
        week({ sets: 3, intensity: 2, reps: [6, 8] }),
        week({ sets: 4, intensity: 2, reps: [6, 8] }),
        week({ sets: 4, intensity: 1, reps: [6, 8] }),
        week({ sets: 2, intensity: 4, reps: [6, 8] }),
      ],
    },
  ],
}
