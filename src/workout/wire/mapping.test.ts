/*
 * Checks the mappings between what is edited in the app and what the backend sends and receives.
 * Workouts, plans and muscles are also taken there and back, to show that nothing is lost or
 * altered on the way. The helpers at the top build a typed set, a row and a workout with a fixed
 * clock and counted ids, so that the results can be predicted.
 */
import { describe, expect, it } from 'vitest'
import type {
  CooperationDto,
  SetUnit,
  WorkoutDto,
  WorkoutExerciseDto,
  WorkoutProgramDto,
} from '#/api'
import { useUserStore } from '#/auth/userStore'
import { testSet, testWorkout } from '../history/testWorkout'
import { emptyWorkout } from '../state/initialState'
import { run, testState } from '../state/testState'
import type { CurrentWorkout, WorkoutExerciseState, WorkoutSetState } from '../state/types'
import {
  mapMuscleInvolvementDtoToSelection,
  mapMuscleSelectionToCommand,
  mapMuscleSelectionToDictionary,
} from './muscleMapping'
import {
  mapWorkoutPlanInitialProgresses,
  mapWorkoutProgramDtoToState,
  mapWorkoutProgramToEditCommand,
} from './planMapping'
import { mapPupilDtoToCreateCommand, mapPupilFormToCreateCommand } from './pupilMapping'
import { mapNotificationIdToSettingsType } from './reminderMapping'
import { WorkoutDtoToRoutineDto } from './routineMapping'
import { mapWorkoutStateToCreateWorkout } from './workoutMapping'

const MINUTE = 60_000
/**
 * A fixed present, late enough that start times before it stay positive.
 */
const now = 1000 * MINUTE

/**
 * A set as it is held while editing, with weight and repetitions as text; a case overrides just
 * what it is about.
 */
const typedSet = (set: Partial<WorkoutSetState>): WorkoutSetState => ({
  key: 'set',
  sequence: 1,
  type: 'NORMAL',
  wasDone: true,
  reps: '5',
  weight: '100',
  rpe: null,
  bandWeights: [],
  goal: null,
  ...set,
})

const row = (...sets: WorkoutSetState[]): WorkoutExerciseState => ({
  key: 'row',
  exerciseId: 'squat',
  metric: 'ONE_REP_MAX',
  units: ['WEIGHT', 'REPS'],
  isSuperset: false,
  supersetStarts: null,
  sequence: 1,
  sets,
})

/**
 * `recordSets` names the sets that set a record, matched by their key. New ids count up in the
 * order they are asked for.
 */
function send(workout: Partial<CurrentWorkout>, recordSets: string[] = []) {
  let ids = 0
  const progresses = recordSets.map((id) => ({
    workoutExerciseId: 'row',
    exerciseId: 'squat',
    createdAt: 1,
    set: testSet({ id }),
  }))
  return mapWorkoutStateToCreateWorkout(
    { workout: { ...emptyWorkout, ...workout }, progresses },
    { now, newId: () => `new-${++ids}` },
  )
}

describe('a workout on its way to the backend', () => {
  // A comma is read as a decimal point, and a weight that is missing or just a comma becomes 0. A
  // short tempo is filled up, '31' to '31X0', and a missing timer is sent as 0.
  it.each([
    { typed: { weight: '62,5', reps: '8' }, sent: { weight: 62.5, reps: 8 } },
    { units: ['TIME'], typed: { weight: null, reps: '90000' }, sent: { weight: 0, reps: 90_000 } },
    { typed: { weight: ',', reps: '5' }, sent: { weight: 0, reps: 5 } },
    { typed: { tempo: '31', timer: null }, sent: { tempo: '31X0', timer: 0 } },
  ])('holds $sent for $typed', ({ units = ['WEIGHT', 'REPS'], typed, sent }) => {
    const exercises = [{ ...row(typedSet(typed)), units: units as SetUnit[] }]
    const { workoutExercises } = send({ exercises })
    expect(workoutExercises[0]?.sets[0]).toMatchObject(sent)
  })

  // Minutes are cut off, not rounded: 95.5 gives 95 and 40.9 gives 40. A duration that is set wins
  // over the start time, even when it is 0. A start in the future gives 0 and no negative number.
  it.each([
    { durationInMinutes: null, startedAt: now - 95.5 * MINUTE, sent: 95 },
    { durationInMinutes: 40.9, startedAt: now - 95.5 * MINUTE, sent: 40 },
    { durationInMinutes: null, startedAt: now + 95.5 * MINUTE, sent: 0 },
    { durationInMinutes: null, startedAt: null, sent: 0 },
    { id: 'logged', durationInMinutes: 0, startedAt: now - 95.5 * MINUTE, sent: 0 },
  ])('lasts $sent minutes', ({ sent, ...workout }) => {
    expect(send(workout).durationInMinutes).toBe(sent)
  })

  // Set keys go out as set ids. Names and notes are trimmed, so notes of blanks become an empty
  // text, while notes that were never there stay null.
  it('keeps the identity of an edited one, and gets new ids where it has none', () => {
    const exercises = [row(typedSet({ key: 'best' }), typedSet({ key: 'other' }))]
    const logged = { id: 'w1', createdAt: 1, syncedAt: 2, name: ' Legs ', notes: '  ' }
    const edited = send({ ...logged, exercises }, ['best'])
    expect(edited).toMatchObject({ ...logged, name: 'Legs', notes: '' })
    expect(edited.workoutExercises[0]?.sets.map(({ id, isProgress }) => [id, isProgress])).toEqual([
      ['best', true],
      ['other', false],
    ])
    // The workout takes its id before its rows do, hence 'new-1' and 'new-2'.
    expect(send({ exercises })).toMatchObject({
      id: 'new-1',
      createdAt: now,
      name: '',
      notes: null,
      workoutExercises: [{ id: 'new-2' }],
    })
  })
})

it('leaves a logged workout as it was when it is saved from its editor untouched', () => {
  const set = { type: 'DROPSET', rpe: 8.5, tempo: '31X0', timer: 90_000, weight: 15 } as const
  const [squat, curl, dip] = testWorkout({ id: '', records: ['squat', 'curl', 'dip'] })
    .workoutExercises as [WorkoutExerciseDto, WorkoutExerciseDto, WorkoutExerciseDto]
  // One plain row, one that opens a superset and one that continues it, with different units,
  // metrics and notes, so that each of these variants makes the round trip.
  const rows: WorkoutExerciseDto[] = [
    { ...squat, supersetStarts: null, metric: 'TOTAL_VOLUME', notes: 'Deep' },
    { ...curl, isSuperset: true, supersetStarts: true, units: ['BAND', 'REPS'], notes: null },
    { ...dip, isSuperset: true, supersetStarts: false, units: ['REPS'], notes: null },
  ]
  // The fields hold values that a new workout wouldn't have, so that one lost on the way shows up
  // in the comparison.
  const logged: WorkoutDto = {
    ...testWorkout({ id: 'log', records: [] }),
    createdAt: 1,
    updatedAt: null,
    syncedAt: 2,
    startedAt: 3,
    durationInMinutes: 45,
    notes: 'Heavy',
    routineId: 'routine',
    workoutPlanId: 'plan',
    parentWorkoutId: 'parent',
    undone: ['squat'],
    workoutExercises: rows.map((row) => ({
      ...row,
      sets: [testSet({ ...set, bandWeights: [10, 5] })],
    })),
  }
  const { state } = run(testState(), { type: '@workout/LOAD_WORKOUT_DTO', workout: logged })
  // Rows and sets may get other ids on the way, so those are left out, and so is the origin of a
  // set. The id of the workout itself is still compared.
  const withoutIds = ({ workoutExercises, ...workout }: WorkoutDto) => ({
    ...workout,
    rows: workoutExercises.map(({ id, sets, ...row }) => ({
      ...row,
      sets: sets.map((each) => ({ ...each, id: '', origin: '' })),
    })),
  })
  // No clock is passed in, so the creation time of 1 and the 45 minutes can only come from the
  // loaded workout.
  const saved = mapWorkoutStateToCreateWorkout(state)
  expect(withoutIds(saved)).toEqual(withoutIds(logged))
})

// The 5 repetitions done become both the lower and the upper target, and the 90 seconds of rest
// likewise. The tempo '310' is filled up to '3100'. Notes of the workout and of its row stay
// behind, and the routine gets an id of its own.
it('makes what was done the targets of a new routine, without what was noted that day', () => {
  const workout = testWorkout({ id: 'w1', notes: 'Could not sleep' })
  const sets = [testSet({ reps: 5, timer: 90_000, tempo: '310' })]
  Object.assign(workout.workoutExercises[0]!, { sets, notes: 'Shoulder hurts' })
  const { id, notes, exercises } = WorkoutDtoToRoutineDto(workout)
  expect([notes, exercises[0]?.notes]).toEqual([undefined, undefined])
  expect(id).not.toBe('w1')
  expect(exercises[0]?.sets[0]).toMatchObject({
    minReps: 5,
    maxReps: 5,
    minRestTimeMs: 90_000,
    maxRestTimeMs: 90_000,
    tempo: '3100',
  })
})

// An id that belongs to no reminder throws instead of falling back to some setting.
it('knows the setting of a reminder, and no other notification', () => {
  expect(mapNotificationIdToSettingsType('300')).toBe('WEIGHT')
  expect(mapNotificationIdToSettingsType('310')).toBe('MEASUREMENT')
  expect(() => mapNotificationIdToSettingsType('200')).toThrow('Error while mapping')
})

it('fills the muscle picker from an exercise, and reads it again', () => {
  // This one is listed in another group than the one that it counts for.
  const muscles = { SARTORIUS: 20, CHEST_UPPER: 80 }
  const picker = mapMuscleInvolvementDtoToSelection(muscles)
  // Muscles without a value are in the picker as well, and must not turn up when it is read.
  expect(mapMuscleSelectionToDictionary(picker)).toEqual(muscles)
  // The order is that of the picker, not that of the object it was filled from.
  expect(mapMuscleSelectionToCommand(picker)).toEqual([
    { muscle: 'CHEST_UPPER', involvement: 80 },
    { muscle: 'SARTORIUS', involvement: 20 },
  ])
})

// A price of blanks or a lone comma counts as not given, so it becomes undefined and not 0.
it('reads what a coach typed about a pupil', () => {
  const { trainerPupilInfo, userInfo } = mapPupilFormToCreateCommand({
    price: ' , ',
    height: '181,5',
    notes: ' knee ',
  })
  expect(trainerPupilInfo).toMatchObject({ price: undefined, notes: 'knee' })
  expect(userInfo?.height).toBe(181.5)
  const { trainerPupilInfo: cleared } = mapPupilFormToCreateCommand({ price: ' ' })
  expect(cleared?.price).toBeUndefined()

  // The cast allows for a relation with just the fields this test is about. The price goes from
  // number to text and back and must still be 49.9, and the contact date turns from text into a
  // Date.
  const relation = {
    id: 'c1',
    price: 49.9,
    contactDate: '2026-01-02T10:00:00.000Z',
    pupil: { height: 181.5, preferredWorkout: 'GYM' },
  } as unknown as CooperationDto
  expect(mapPupilDtoToCreateCommand(relation)).toMatchObject({
    trainerPupilInfo: { price: 49.9, contactDate: new Date(relation.contactDate!) },
    userInfo: { height: 181.5, preferedWorkout: 'GYM' },
  })
})

// The plan's tempo is short and its percentage a number, so both change form in the editor. The
// percentage is a number again on the way back, while the tempo stays filled up.
it('takes a plan into its editor and back', () => {
  const plannedSet = { sequence: 1, type: 'NORMAL', tempo: '31', goalPercent: 75 } as const
  const plan: WorkoutProgramDto = {
    id: 'p1',
    userId: 'coach',
    name: { en: 'Strength' },
    description: {},
    createdAt: 1,
    isNew: false,
    isFeatured: false,
    advancementLevels: [],
    workoutTypes: [],
    workoutGoals: [],
    preferredGender: 'Male',
    workoutProgramFolderId: 'folder',
    blocks: [
      {
        sequence: 1,
        name: {},
        weeks: [
          {
            sequence: 1,
            days: [
              {
                sequence: 1,
                exercises: [
                  {
                    exerciseId: 'squat',
                    sequence: 1,
                    isSuperset: false,
                    metric: 'NOT_SET',
                    units: ['WEIGHT', 'REPS'],
                    sets: [plannedSet],
                  },
                ],
              },
            ],
          },
        ],
      },
    ],
  }
  // Somebody other than the plan's owner is signed in, which shows that the command carries the
  // current user and not 'coach'.
  useUserStore.getState().setUser({ id: 'ann' })
  const editor = mapWorkoutProgramDtoToState(plan)
  const set = editor.workoutPlan.blocks[0]!.weeks[0]!.days[0]!.exercises[0]!.sets[0]!
  expect(set).toMatchObject({ key: expect.any(String), tempo: '31X0', goalPercent: '75' })
  // Entered the way a user types it, as text with a decimal comma.
  set.additionalWeight = '2,5'

  const { blocks, ...command } = mapWorkoutProgramToEditCommand(editor)
  expect(command).toMatchObject({ id: 'p1', userId: 'ann', name: plan.name })
  expect(command.workoutProgramFolderId).toBe('folder')
  // The whole set is compared, so the key that the editor added must be gone again.
  expect(blocks[0]?.weeks[0]?.days[0]?.exercises[0]?.sets).toEqual([
    { ...plannedSet, tempo: '31X0', additionalWeight: 2.5 },
  ])
  // A plan that was never saved has no id, and editing it has to fail instead of sending a command
  // without one.
  editor.workoutPlan.id = undefined
  expect(() => mapWorkoutProgramToEditCommand(editor)).toThrow('Workout program id is missing')
})

it('reads a decimal comma in what the user can lift', () => {
  const typed = [{ exerciseId: 'bench', reps: '5', weight: '62,5' }]
  expect(mapWorkoutPlanInitialProgresses(typed)).toEqual([
    { exerciseId: 'bench', reps: 5, weight: 62.5 },
  ])
})
