/*
 * Checks how a coach's device loads, refreshes and drops the records of pupils, by running the
 * stores against a test backend. The tests act through the stores for the signed-in user, and
 * through a person's own API for what happens on other devices. Held answers put events in the
 * middle of a request. Some effects start from store subscriptions that nobody awaits, so those
 * tests poll for the result.
 */
import { beforeEach, expect, it } from 'vitest'
import { range } from '#/utils/lists'
import type { Person } from '../../../server/testing/backend'
import { plan, planSession, press, workout } from '../../../server/testing/fixtures'
import { usePupilWeightMeasurementStore } from '../body/pupilWeightStore'
import { fetchPlansWithRecords } from '../plans/fetchPlans'
import { useWorkoutPlanApiStore } from '../plans/planStore'
import { usePupilPlanSessionsStore } from '../plans/pupilSessionStore'
import { startTestSession } from '../testSession'
import {
  fetchPupilsWithRecords,
  fetchPupilWeights,
  fetchPupilWorkout,
  fetchPupilWorkouts,
  refreshPupilPages,
} from './pupilRecords'
import { usePupilStore } from './pupilStore'
import {
  dropPupilWorkout,
  getUserOrPupilLog,
  pupilLastWorkoutSelector,
  usePupilWorkoutLog,
} from './pupilWorkoutLog'
import { useTrainerStore } from './trainerStore'

const { signUp, signIn, cut, hold, requests } = await startTestSession()
/**
 * These are the getters themselves: each call reads the state of that moment, where a kept result
 * would go stale.
 */
const pupils = usePupilStore.getState
const log = usePupilWorkoutLog.getState
const weights = usePupilWeightMeasurementStore.getState
const planRuns = usePupilPlanSessionsStore.getState
let coach: Person
let pupilId: string

/**
 * A pupil who has only a name and no account; the coach can read and write such a pupil's records
 * at once.
 */
const createPupil = (pupilName: string) =>
  pupils().createPupilAsync({ trainerPupilInfo: { pupilName }, userInfo: {} })

// A new coach for each test keeps earlier records out. Ida is there from the start, so counts of
// pupils include her.
beforeEach(async () => {
  coach = await signUp('coach_free')
  signIn(coach)
  pupils().reset()
  pupilId = (await createPupil('Ida')).pupilId
})

it('asks at the start only for open records, and for few pupils at a time', async () => {
  // Invited but not yet accepted, so the records are closed to the coach.
  const undecided = await signUp()
  await undecided.account.accountOnboardingPut({})
  await pupils().invitePupilAsync(undecided.id)
  for (const number of range(5)) await createPupil(`Pupil ${number}`)
  const asked = () => requests.filter((request) => request.includes('/v2/workout'))

  // Two held answers occupy both loops of the start, so a third request would show that more than
  // two pupils are loaded at a time.
  const answers = [hold(/v2\/workout/), hold(/v2\/workout/)]
  const starting = fetchPupilsWithRecords()
  await Promise.all(answers.map(({ handled }) => handled))
  expect(asked()).toHaveLength(2)
  for (const answer of answers) answer.release()
  await starting
  // Ida and the five new pupils make six; the undecided one isn't asked for.
  expect(asked()).toHaveLength(6)
  expect(asked().join()).not.toContain(undecided.id)
})

it('reaches every weight once, past a failure, a doubled call and deletions', async () => {
  for (const day of range(25)) {
    const entry = { weight: 60 + day, createdAt: new Date(2025, 0, day + 1) }
    await coach.weights.weightMeasurementPost(entry, pupilId)
  }
  const held = () => weights().getOrDefault(pupilId).items
  // The first request fails. The call must still resolve, and the page must count as not loaded,
  // or the newest ten would be missing at the end.
  cut(/browse/)
  await fetchPupilWeights(pupilId)
  // Two calls at once must bring one page of ten, not two pages and not the same one twice.
  await Promise.all([fetchPupilWeights(pupilId), fetchPupilWeights(pupilId)])
  expect(held()).toHaveLength(10)
  await weights().delete(pupilId, held()[0]!.id)
  // The second deletion falls between the backend's work on the next page and the arrival of its
  // answer. Each deletion moves older entries up one place, so pages counted from the old places
  // would skip some.
  const answer = hold(/browse/)
  const fetching = fetchPupilWeights(pupilId)
  await answer.handled
  await weights().delete(pupilId, held()[0]!.id)
  answer.release()
  await fetching
  while (weights().hasMoreData(pupilId)) await fetchPupilWeights(pupilId)
  // The two newest of 25, with 84 and 83, are deleted. What remains runs from 82 down to 60, so
  // the differences are 22 to 0.
  expect(held().map(({ weight }) => weight - 60)).toEqual(range(23).reverse())
})

it('learns what a pupil has entered and deleted, and leaves no gap before the later pages', async () => {
  const enter = (day: number) =>
    coach.weights.weightMeasurementPost({ weight: 60, createdAt: new Date(2025, 0, day) }, pupilId)
  // Dates are written and read in local time, so the day numbers hold in any time zone.
  const days = () =>
    weights()
      .getOrDefault(pupilId)
      .items.map(({ createdAt }) => new Date(createdAt).getDate())
  for (const day of range(20)) await enter(day + 1)
  await fetchPupilWeights(pupilId)
  await fetchPupilWeights(pupilId)

  // The first refresh is answered without day 21, and that answer comes in last. It must not
  // overwrite the newer one. The second refresh is awaited before the release, so it must not wait
  // for the first.
  const answer = hold(/browse/)
  const refreshing = refreshPupilPages(pupilId)
  await answer.handled
  const added = await enter(21)
  await refreshPupilPages(pupilId)
  answer.release()
  await refreshing
  // Two pages of ten stay loaded: days 21 to 2. Day 1 has moved on to the third.
  expect(days()).toEqual(range(20).map((day) => 21 - day))
  await coach.weights.weightMeasurementDelete(added.id, pupilId)
  await refreshPupilPages(pupilId)
  expect(days()[0]).toBe(20)

  while (weights().hasMoreData(pupilId)) await fetchPupilWeights(pupilId)
  // Eleven new entries are one more than a page holds. Refreshing just the first page would leave
  // a gap between the new days and the old ones.
  for (const day of range(11)) await enter(day + 21)
  await refreshPupilPages(pupilId)
  while (weights().hasMoreData(pupilId)) await fetchPupilWeights(pupilId)
  expect(days()).toEqual(range(31).map((day) => 31 - day))
})

it('holds a saved workout once, and takes the one that ended last as the last', async () => {
  // In milliseconds, the long workout ends at 1,000,000 + 7,200,000 = 8,200,000 and the short one
  // at 2,000,000 + 600,000 = 2,600,000. The one that started first thus ended last.
  const long = workout({}, { startedAt: 1_000_000, durationInMinutes: 120 })
  const short = workout({}, { startedAt: 2_000_000, durationInMinutes: 10 })
  await coach.workouts.v2WorkoutPost(short, pupilId)
  // The long workout is put into the log by hand and then comes again with the page; it must be
  // held once.
  log().add(pupilId, await coach.workouts.v2WorkoutPost(long, pupilId))
  await fetchPupilWorkouts(pupilId)
  // The list goes by the start, newest first, unlike the choice of the last workout below.
  expect(getUserOrPupilLog(pupilId).map(({ id }) => id)).toEqual([short.id, long.id])
  expect(pupilLastWorkoutSelector(pupilId)(log())?.id).toBe(long.id)
})

it('moves the records of a pupil’s other workouts with a corrected and a deleted one', async () => {
  const { id } = await coach.exercises.exercisePost(press)
  // Hides the outer log within this test: here it saves a workout with one set of five.
  const log = (kg: number, startedAt: number) =>
    coach.workouts.v2WorkoutPost(workout({ [id]: [[kg, 5]] }, { startedAt }), pupilId)
  // More than the first page holds.
  for (const time of range(50)) {
    await coach.workouts.v2WorkoutPost(workout({}, { startedAt: time }), pupilId)
  }
  const earlier = await log(60, 1000)
  await log(70, 2000)
  await fetchPupilWorkouts(pupilId)
  const medals = () =>
    getUserOrPupilLog(pupilId)
      .filter(({ workoutExercises }) => workoutExercises.length > 0)
      .map(({ weightBestCount }) => weightBestCount)
  // Newest first: 70 beat the earlier 60, and 60 had nothing before it, so both were bests in
  // their time.
  expect(medals()).toEqual([1, 1])

  // With 80 in the earlier workout, the later 70 is no longer a best.
  const corrected = { ...earlier, workoutExercises: workout({ [id]: [[80, 5]] }).workoutExercises }
  await coach.workouts.v2WorkoutPut(corrected, pupilId)
  // The correction went past the store, so the log learns of it here and has to count the later
  // workout anew.
  await fetchPupilWorkout(pupilId, earlier.id)
  expect(medals()).toEqual([0, 1])
  await coach.workouts.workoutDelete(earlier.id)
  await dropPupilWorkout(pupilId, earlier.id)
  // Without the 80, the later 70 is a best again.
  expect(medals()).toEqual([1])
})

it('knows the last workout of a pupil who has just accepted', async () => {
  const pupil = await signUp()
  await pupil.account.accountOnboardingPut({})
  const { id } = await pupil.workouts.v2WorkoutPost(workout({}))
  const relation = await pupils().invitePupilAsync(pupil.id)
  await pupil.coaching.trainerInvitationRelationIdAcceptPost(relation.id)
  await pupils().fetchPupilsAsync()
  // The relation was known but closed, and the new list shows it open. That change starts the
  // loading in a subscription, hence the poll.
  await expect.poll(() => pupilLastWorkoutSelector(pupil.id)(log())?.id).toBe(id)
})

it('keeps nothing of a pupil whose relation ends, not even a page that is under way', async () => {
  await coach.workouts.v2WorkoutPost(workout({}), pupilId)
  await coach.planSessions.v2WorkoutProgramSessionPost(planSession(), pupilId)
  await planRuns().fetchSessionsAsync(pupilId)
  await fetchPupilWeights(pupilId)
  // The page is answered while the relation still exists, but arrives after its end. It must not
  // bring the pupil's entry back.
  const answer = hold(/v2\/workout/)
  const fetching = fetchPupilWorkouts(pupilId)
  await answer.handled
  await pupils().deletePupilAsync(pupilId)
  answer.release()
  await fetching
  // Empty objects, not empty lists: even the pupil's key has to be gone.
  expect([log().pages, weights().pages, planRuns().sessions]).toEqual([{}, {}, {}])
})

it('follows an assigned plan to the account of a pupil who registers, and ends it with the relation', async () => {
  const plans = useWorkoutPlanApiStore.getState
  const assignees = () => plans().myWorkoutPlans[0]?.assignments?.map(({ userId }) => userId)
  await plans().assignToUser((await plans().createAsync(plan())).id, pupilId)

  // Registering keeps the relation's id but gives it another pupil id. The plans are fetched anew
  // because the old pair of coach and pupil is gone.
  const { id } = pupils().coops[0]!
  const link = await coach.coaching.trainerGenerateInvitationLinkPost(id)
  const trainerInvitationToken = new URL(link).searchParams.get('invitation')
  const registered = await signUp()
  await registered.account.accountOnboardingPut({ trainerInvitationToken })
  await registered.coaching.trainerInvitationRelationIdAcceptPost(id)
  await pupils().fetchPupilsAsync()
  await expect.poll(assignees).toEqual([registered.id])

  await pupils().deletePupilAsync(registered.id)
  // Deleting the relation removes the pair, which again leads to fetching the plans.
  await expect.poll(assignees).toEqual([])
})

it('holds a relation that has begun anew in place of the ended one, whose plans are gone', async () => {
  const pupil = await signUp()
  await pupil.account.accountOnboardingPut({})
  await pupil.coaching.trainerInvitationRelationIdAcceptPost(
    (await pupils().invitePupilAsync(pupil.id)).id,
  )
  const plans = useWorkoutPlanApiStore.getState
  await plans().assignToUser((await plans().createAsync(plan())).id, pupil.id)
  // On the coach's other device, which this one learns nothing of.
  await coach.coaching.trainerPupilPupilIdDelete(pupil.id)
  // The same two people, but a relation with a new id.
  const { id } = await pupil.coaching.trainerTrainerRequestTrainerIdPost(coach.id)

  pupils().addOrUpdate(await coach.coaching.trainerPupilPupilIdGet(pupil.id))
  // toMatchObject also compares the length of a list, so the ended relation must not stand beside
  // the new one.
  expect(pupils().coops.filter((coop) => coop.pupilId === pupil.id)).toMatchObject([{ id }])
  // The pair is unchanged, so only the relation's id tells that the old one ended and its plans
  // with it.
  await expect.poll(() => plans().myWorkoutPlans[0]?.assignments).toEqual([])
})

it('takes the plans of a coach from a pupil when their relation has ended', async () => {
  const pupil = await signUp()
  await pupil.account.accountOnboardingPut({})
  const { id } = await pupils().invitePupilAsync(pupil.id)
  await pupil.coaching.trainerInvitationRelationIdAcceptPost(id)
  const workoutPlanId = (await coach.plans.workoutProgramPost(plan())).id
  await coach.coaching.trainerPupilWorkoutPlanAssignPut({ pupilId: pupil.id, workoutPlanId })

  // From here on the stores belong to the pupil, while the coach acts through the API alone.
  signIn(pupil)
  const held = () => useWorkoutPlanApiStore.getState().myWorkoutPlans.map((own) => own.id)
  await useTrainerStore.getState().fetchTrainersAsync()
  await fetchPlansWithRecords()
  expect(held()).toEqual([workoutPlanId])
  await coach.coaching.trainerPupilPupilIdDelete(pupil.id)
  // The pupil's device learns of the end from the list of trainers, and that makes it fetch the
  // plans anew.
  await useTrainerStore.getState().fetchTrainersAsync()
  await expect.poll(held).toEqual([])
})
