/*
 * Checks how a coach's workouts for a pupil are saved, against a test backend: interrupted and
 * repeated saves, the progress that a session starts from, durations and corrections. Before each
 * test a new coach signs up, creates a pupil, assigns a plan and loads one exercise, and the
 * edited helper builds an editor state upon those ids. The test session's tools make a request
 * fail, lose its answer or record what was sent.
 */
import { beforeEach, expect, it } from 'vitest'
import type { WorkoutDto } from '#/api'
import { fetchFirstPupilPages } from '#/state/coach/pupilRecords'
import { usePupilStore } from '#/state/coach/pupilStore'
import { getUserOrPupilLog, usePupilWorkoutLog } from '#/state/coach/pupilWorkoutLog'
import { usePupilPlanSessionsStore } from '#/state/plans/pupilSessionStore'
import { startTestSession } from '#/state/testSession'
import { DATE_IN_MILIS } from '#/utils/dates'
import { randomId } from '#/utils/ids'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { createRow, createSet } from '#/workout/state/building'
import { workoutInitState } from '#/workout/state/initialState'
import type { CurrentWorkout } from '#/workout/state/types'
import type { Person } from '../../../../server/testing/backend'
import { plan, planSession, press } from '../../../../server/testing/fixtures'
import { pupilWorkoutSaver, savePupilWorkoutChanges } from './pupilWorkoutSaver'

/**
 * Started once and shared by the tests here. They stay apart because each works with a coach and a
 * pupil of its own.
 */
const { signUp, signIn, cut, hold, requests } = await startTestSession()
let coach: Person
let [pupilId, workoutPlanId, exerciseId] = ['', '', '']

// The steps must run in this order: the assignment needs the ids of both the pupil and the plan,
// and the exercise has to be in the local store before a workout with it is saved.
beforeEach(async () => {
  coach = await signUp('coach_free')
  signIn(coach)
  const command = { trainerPupilInfo: { pupilName: 'Ida' }, userInfo: {} }
  pupilId = (await usePupilStore.getState().createPupilAsync(command)).pupilId
  workoutPlanId = (await coach.plans.workoutProgramPost(plan())).id
  await coach.coaching.trainerPupilWorkoutPlanAssignPut({ pupilId, workoutPlanId })
  // With full involvement the pupil's body weight counts as part of the load, which the test of
  // the best set depends on.
  exerciseId = (await coach.exercises.exercisePost({ ...press, weightInvolvementPercent: 100 })).id
  await useExerciseStore.getState().batchGetOrFetchAsync([exerciseId], true)
})

/** A day of the plan, with a heavy single and a light set of ten. */
function edited(changes: Partial<CurrentWorkout> = {}) {
  const row = createRow(randomId, {
    exerciseId,
    units: ['WEIGHT', 'REPS'],
    metric: 'NOT_SET',
    isSuperset: false,
    sequence: 1,
  })
  const sets = [
    { ...createSet(randomId, 1), weight: '20', reps: '1' },
    { ...createSet(randomId, 2), weight: '5', reps: '10' },
  ]
  // Each call reserves a new workout id. A copy of the returned state keeps it and so still means
  // the same workout.
  const own = {
    name: 'Pull',
    startedAt: Date.now(),
    workoutPlanId,
    exercises: [{ ...row, sets }],
    reservedIds: { workoutId: randomId() },
  }
  // The changes are spread last, so a test can move the start or turn the state into a correction
  // by giving an id.
  return {
    workout: { ...workoutInitState.workout, ...own, ...changes },
    progresses: [],
    planSession: { blockSequence: 1, weekSequence: 1, daySequence: 1 },
  }
}

/**
 * Asks the backend rather than the local store, so that a test can check both sides.
 */
const storedWorkouts = async () => (await coach.workouts.v2WorkoutGet(pupilId)).items
const storedSessions = () => coach.planSessions.v2WorkoutProgramSessionCoachGet(pupilId)
const names = (workouts: WorkoutDto[]) => workouts.map(({ name }) => name)

/**
 * The backend handles the request but its answer never arrives, so the data is written while the
 * app sees a failure.
 */
function loseAnswer(pattern: RegExp) {
  const answer = hold(pattern)
  // Not awaited, because the save that sends the request starts after this function has returned.
  void answer.handled.then(answer.lose)
}

it('goes on at the session when that has failed, and ticks the day off once', async () => {
  // The session exists and is loaded before the save, which therefore updates it with a PUT
  // instead of posting a new one.
  const started = planSession({ workoutPlanId, userId: pupilId })
  await coach.planSessions.v2WorkoutProgramSessionPost(started, pupilId)
  await usePupilPlanSessionsStore.getState().fetchSessionsAsync(pupilId)
  const [save, state] = [pupilWorkoutSaver(), edited()]

  // The workout itself gets through and the session's update fails, so the first save breaks off
  // halfway.
  cut(/PUT .*session/)
  await expect(save(pupilId, state)).rejects.toThrow()
  // A save that is half done must not list the workout yet.
  expect(getUserOrPupilLog(pupilId)).toEqual([])
  // Emptied in place, so that what follows belongs to the second attempt alone. The single PUT
  // expected below proves that the workout is not sent again.
  requests.length = 0
  await save(pupilId, state)

  expect(requests).toEqual([expect.stringMatching(/PUT .*session/)])
  const [workout] = await storedWorkouts()
  expect(await storedSessions()).toMatchObject([
    { workoutProgramDaySessions: [{ workoutId: workout?.id, dayNumber: 1 }] },
  ])
  expect(getUserOrPupilLog(pupilId)).toEqual([workout])
})

// The escaped question mark lets the first pattern match just the workout's own path with its
// query, not the session's. With isEnded the second attempt gets a new saver, which knows nothing
// of the first and still must not double anything.
it.each([
  { lost: 'the workout', request: /POST \/v2\/workout\?/ },
  { lost: 'the new session', request: /POST .*session/ },
  { lost: 'the workout, and the app is ended', request: /POST \/v2\/workout\?/, isEnded: true },
  { lost: 'the new session, and the app is ended', request: /POST .*session/, isEnded: true },
])('doubles nothing and keeps a correction when the answer to $lost', async (given) => {
  const save = pupilWorkoutSaver()
  const first = edited()
  loseAnswer(given.request)
  await expect(save(pupilId, first)).rejects.toThrow()
  // The copy keeps the reserved id, so the backend should end up with one workout under the new
  // name instead of two.
  const corrected = { ...first, workout: { ...first.workout, name: 'Back' } }
  await (given.isEnded ? pupilWorkoutSaver() : save)(pupilId, corrected)
  expect(names(await storedWorkouts())).toEqual(['Back'])
  expect(names(getUserOrPupilLog(pupilId))).toEqual(['Back'])
  expect(await storedSessions()).toHaveLength(1)
})

// By the bar alone the single is best, 20 kg against 5. With 80 kg of body weight added it is 100
// kg once against 85 kg ten times, and the set of ten wins. The progress still records the bare 5
// kg, not 85.
it.each([
  { bodyWeight: undefined, best: { weight: 20, reps: 1 } },
  { bodyWeight: 80, best: { weight: 5, reps: 10 } },
])('starts a session from the best set of a pupil of $bodyWeight kg', async (expected) => {
  const { bodyWeight: weight, best } = expected
  if (weight) await coach.weights.weightMeasurementPost({ weight }, pupilId)
  // Fetched after the measurement was posted, so that the pupil's loaded records include it.
  await fetchFirstPupilPages(pupilId)
  await pupilWorkoutSaver()(pupilId, edited())
  expect(await storedSessions()).toMatchObject([{ progresses: [{ exerciseId, ...best }] }])
})

it('a workout that a coach writes down for an earlier day has not lasted until now', async () => {
  // The workout began 48 hours ago (48 × 60 minutes) and was moved to that day from a start 20
  // minutes ago. Its duration is counted from movedFrom, which gives 20 minutes instead of 2880.
  const [startedAt, movedFrom] = [48 * 60, 20].map(
    (minutes) => Date.now() - minutes * DATE_IN_MILIS.ONE_MIN,
  )
  await pupilWorkoutSaver()(pupilId, edited({ startedAt, movedFrom }))
  expect(await storedWorkouts()).toMatchObject([{ startedAt, durationInMinutes: 20 }])
})

it('lists a corrected workout again that the pupil has deleted meanwhile', async () => {
  await pupilWorkoutSaver()(pupilId, edited())
  // The default satisfies the type in case the log is empty.
  const [{ id } = { id: '' }] = getUserOrPupilLog(pupilId)
  // Takes the workout out of the local log alone, so the correction has to put it back and not
  // merely replace an entry.
  usePupilWorkoutLog.getState().remove(pupilId, id)
  await savePupilWorkoutChanges(pupilId, edited({ id, name: 'Push' }))
  expect(names(getUserOrPupilLog(pupilId))).toEqual(['Push'])
})
