/*
 * Keeps the featured routines in the short row form and expands them on request into what
 * createFeaturedRoutine takes, plus a picture. featuredRoutines sends the rows through
 * toExercises, gives each set a timer and nests the result under the routine's name and notes. It
 * builds a new list on each call and leaves the constant alone, so a caller may reverse the result
 * or take it apart.
 */
import type { CreateFeaturedRoutine } from '#/api/generated/routines'
import type { Picture } from './pictures'
import { type Rows, toExercises } from './rows'

/**
 * The picked fields and the picture come out at the top level under their own names; name, notes
 * and the expanded rows move into the nested routine.
 */
interface FeaturedRoutine
  extends Pick<CreateFeaturedRoutine, 'advancementLevel' | 'workoutType' | 'workoutGoal'> {
  name: string
  /**
   * Names an image file for readPicture. The caller separates it from the rest before the routine
   * is created.
   */
  picture: Picture
  /**
   * Advice for the routine as a whole; a single row can have notes of its own.
   */
  notes: string
  /**
   * Rests are in seconds here and become milliseconds in toExercises. So do goals of exercises
   * measured in time: 20 to 40 turns into 20000 to 40000, whereas a goal of 10 to 12 repetitions
   * stays as it is.
   */
  rows: Rows
}

/**
 * The order matters: the routines are saved from last to first, so the first one here is the
 * newest and leads a list sorted that way. No row has an intensity or warm-ups, so each expands
 * into normal sets without a goal percentage. In the supersets, the rest of 0 lets the second
 * exercise follow directly, and the first one's rest separates the rounds.
 */
const routines: readonly FeaturedRoutine[] = [
  {
    name: 'Full Body Basics',
    picture: 'equipment',
    notes:
      'One exercise for every part of the body. Choose weights with which you could do two or ' +
      'three more repetitions, and do it two or three times a week.',
    advancementLevel: 'BEGINNER',
    workoutType: 'FITNESS',
    workoutGoal: 'IMPROVE_HEALTH',
    rows: [
      { do: 'gobletSquat', sets: 3, goal: [10, 12], rest: 120 },
      { do: 'machineChestPress', sets: 3, goal: [10, 12], rest: 90 },
      { do: 'seatedCableRow', sets: 3, goal: [10, 12], rest: 90 },
      { do: 'dumbbellRomanianDeadlift', sets: 3, goal: [10, 12], rest: 120 },
      { do: 'seatedDumbbellPress', sets: 2, goal: [10, 12], rest: 90 },
      { do: 'plank', sets: 3, goal: [20, 40], rest: 60 },
    ],
  },
  {
    name: 'At Home without Equipment',
    picture: 'mat',
    notes:
      'All you need is a sturdy table or bench and some floor. Rest as little as you can while ' +
      'the repetitions stay clean.',
    advancementLevel: 'BEGINNER',
    workoutType: 'CALISTHENICS',
    workoutGoal: 'IMPROVE_PHYSICAL_FITNESS',
    rows: [
      {
        superset: [
          { do: 'bodyweightSquat', sets: 3, goal: [15, 20], rest: 60 },
          { do: 'inclinePushUp', sets: 3, goal: [8, 12], rest: 0 },
        ],
      },
      {
        superset: [
          { do: 'singleLegGluteBridge', sets: 3, goal: [8, 12], rest: 60 },
          { do: 'benchDip', sets: 3, goal: [8, 12], rest: 0 },
        ],
      },
      { do: 'wallSit', sets: 3, goal: [30, 45], rest: 45 },
      { do: 'deadBug', sets: 3, goal: [8, 12], rest: 45 },
      { do: 'sidePlank', sets: 2, goal: [20, 30], rest: 45 },
    ],
  },
  {
    name: 'Push: Chest, Shoulders, Triceps',
    picture: 'pair',
    notes: 'Take the last set of each exercise to one repetition before failure.',
    advancementLevel: 'INTERMEDIATE',
    workoutType: 'BODYBUILDING',
    workoutGoal: 'MORE_MUSCLES',
    rows: [
      { do: 'benchPress', sets: 4, goal: [6, 8], rest: 180 },
      { do: 'inclineDumbbellPress', sets: 3, goal: [8, 10], rest: 120 },
      { do: 'machineShoulderPress', sets: 3, goal: [8, 12], rest: 120 },
      { do: 'cableCrossover', sets: 3, goal: [12, 15], rest: 75 },
      { do: 'lateralRaise', sets: 4, goal: [12, 15], rest: 60 },
      { do: 'overheadCableExtension', sets: 3, goal: [10, 12], rest: 75 },
    ],
  },
  {
    name: 'Pull: Back and Biceps',
    picture: 'rings',
    notes:
      'Start every pull with the shoulder blades and lower the weight slower than you lift it.',
    advancementLevel: 'INTERMEDIATE',
    workoutType: 'BODYBUILDING',
    workoutGoal: 'MORE_MUSCLES',
    rows: [
      { do: 'pullUp', sets: 4, goal: [6, 10], rest: 150 },
      { do: 'barbellRow', sets: 3, goal: [8, 10], rest: 150 },
      { do: 'neutralGripPulldown', sets: 3, goal: [10, 12], rest: 90 },
      { do: 'chestSupportedRow', sets: 3, goal: [10, 12], rest: 90 },
      { do: 'facePull', sets: 3, goal: [12, 15], rest: 60 },
      { do: 'inclineDumbbellCurl', sets: 3, goal: [8, 12], rest: 75 },
      { do: 'hammerCurl', sets: 2, goal: [10, 12], rest: 75 },
    ],
  },
  {
    name: 'Glutes and Legs',
    picture: 'kettlebells',
    notes: 'Hold each hip thrust for a second at the top; the glutes work hardest there.',
    advancementLevel: 'INTERMEDIATE',
    workoutType: 'FITNESS',
    workoutGoal: 'BODY_SHAPE_IMPROVEMENT',
    rows: [
      { do: 'hipThrust', sets: 4, goal: [8, 10], rest: 150, tempo: '20X1' },
      { do: 'bulgarianSplitSquat', sets: 3, goal: [8, 12], rest: 120 },
      { do: 'romanianDeadlift', sets: 3, goal: [8, 10], rest: 120, tempo: '30X0' },
      { do: 'seatedLegCurl', sets: 3, goal: [10, 12], rest: 90 },
      {
        superset: [
          { do: 'hipAbduction', sets: 3, goal: [15, 20], rest: 60 },
          { do: 'hipAdduction', sets: 3, goal: [15, 20], rest: 0 },
        ],
      },
    ],
  },
  {
    name: 'Heavy Squat and Bench Press',
    picture: 'barbell',
    notes:
      'Warm up with the empty bar and add weight in four or five jumps. The working sets are ' +
      'heavy, but no repetition is a fight.',
    advancementLevel: 'ADVANCED',
    workoutType: 'POWERLIFTING',
    workoutGoal: 'BUILDING_STRENGTH',
    rows: [
      { do: 'backSquat', sets: 4, goal: [3, 5], rest: 240 },
      { do: 'benchPress', sets: 4, goal: [3, 5], rest: 240 },
      { do: 'frontSquat', sets: 2, goal: [5, 6], rest: 180 },
      { do: 'pendlayRow', sets: 3, goal: [5, 6], rest: 150 },
      { do: 'abWheelRollout', sets: 3, goal: [8, 12], rest: 90 },
    ],
  },
]

export function featuredRoutines(): (CreateFeaturedRoutine & { picture: Picture })[] {
  return routines.map(({ name, notes, rows, ...details }) => {
    // Routines need a timer on each set, which toExercises doesn't give because plans use it too.
    // A row with a rest of 120 has sets with a minRestTimeMs of 120000 and gets the same number as
    // its timer; the second exercise of a superset gets 0.
    const exercises = toExercises(rows).map((exercise) => ({
      ...exercise,
      sets: exercise.sets.map((set) => ({ ...set, timer: set.minRestTimeMs })),
    }))
    // What is left in details are the picture and the picked fields, since name, notes and rows
    // were taken out above.
    return { ...details, isPublic: true, routine: { name, notes, exercises } }
  })
}
