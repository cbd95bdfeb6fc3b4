/*
 * Runs the plan stores, the session queue and the pure session functions against a test backend.
 * The store under test plays this device, while calls on a person's own API, such as me.plans,
 * change the backend behind its back as another device or user would. Answers are held or cut to
 * fix the order in which requests and local changes meet. The first tests cover the plan lists,
 * then come a coach's pupils, the runs of a plan and their days after edits, and last the
 * comparison with earlier logs.
 */
import { beforeEach, expect, it, vi } from 'vitest'
import type { WorkoutProgramSessionDtoV2 } from '#/api'
import { RoleUtils } from '#/auth/authStore'
import { setNetState } from '#/platform/network/standIn'
import { Toast } from '#/services/feedback/toast'
import { randomId } from '#/utils/ids'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { testWorkout } from '#/workout/history/testWorkout'
import { findNextWorkout, getCompletedSessions, planDays } from '#/workout/plans/planDays'
import { activeSessionSelector, usePlanSessionStore } from '#/workout/plans/planSessionStore'
import { testBlocks, testPlanRow } from '#/workout/plans/testPlan'
import { useQueueStore } from '#/workout/queue/queueStore'
import { mapWorkoutProgramToEditCommand } from '#/workout/wire/planMapping'
import { WorkoutUtils } from '#/workout/write/workoutUtils'
import type { Person } from '../../../server/testing/backend'
import { plan as planCommand, workout } from '../../../server/testing/fixtures'
import { useChatStore } from '../chat/chatStore'
import { ChatUtils } from '../chat/chatUtils'
import { usePupilWorkoutLog } from '../coach/pupilWorkoutLog'
import { startTestSession } from '../testSession'
import { useEditWorkoutProgramStore } from './draft/draftStores'
import { fetchPlansWithRecords } from './fetchPlans'
import { nameOfCopy, ownCopy } from './ownership'
import {
  fetchPupilHistory,
  findChangedLog,
  openPupilSession,
  previousResults,
} from './planDayWorkout'
import { planSelector } from './planLists'
import { useWorkoutPlanApiStore } from './planStore'
import { pupilSessionSelector, usePupilPlanSessionsStore } from './pupilSessionStore'
import { WorkoutPlanSessionQueue } from './sessionQueue'
import { WorkoutPlanSessionUtils } from './sessionUtils'

const { backend, signUp, signIn, hold, cut, requests } = await startTestSession()
/**
 * This is getState itself, not its result, so each store() reads the state of that moment. A
 * result kept across an await would show old lists.
 */
const store = useWorkoutPlanApiStore.getState
const named = (en: string) => planCommand({ name: { en } })
const ownNames = () => store().myWorkoutPlans.map(({ name }) => name.en)

let me: Person

// Each test begins as a new user with no plans on the device. Tests that need another role or a
// second person sign in again.
beforeEach(async () => {
  me = await signUp()
  signIn(me)
  store().reset()
})

it('keeps what was created and deleted while a fetch was under way', async () => {
  const old = await store().createAsync(named('old'))
  // The pattern ends after "program", so it holds the list and lets requests for a single plan
  // pass.
  const answer = hold(/GET \/workout\/program$/i)
  const fetching = store().fetchAsync()
  // The backend has now read its list, with "old" and without "new". Without this wait the changes
  // below could reach it first, and the answer would have nothing outdated to merge.
  await answer.handled
  await Promise.all([store().createAsync(named('new')), store().deleteAsync(old.id)])
  answer.release()
  await fetching
  expect(ownNames()).toEqual(['new'])
})

it.each([
  { name: 'in their order', order: [0, 1] },
  { name: 'the other way round', order: [1, 0] },
])('ends with the last change from elsewhere when two answers come $name', async ({ order }) => {
  const plan = await store().createAsync(named('old'))
  // Both holds stand before the first fetch, and each fetch takes the next of them. The answers
  // can then be released in either order.
  const answers = ['first', 'second'].map((en) => ({ en, ...hold(/GET \/workout\/program$/i) }))
  const fetches = []
  for (const { en, handled } of answers) {
    // Goes past the store, so that the first answer says "first" and the second "second". In the
    // order 1, 0 the outdated answer arrives last and must not win.
    await me.plans.workoutProgramPut({ ...plan, name: { en } })
    fetches.push(store().fetchAsync())
    await handled
  }
  for (const index of order) {
    answers[index]?.release()
    await fetches[index]
  }
  expect(ownNames()).toEqual(['second'])
})

it('takes a plan from another device into its place, but not over a change of its own', async () => {
  const plan = await store().createAsync(named('old'))
  await store().createAsync(named('other'))
  await me.plans.workoutProgramPut({ ...plan, name: { en: 'laptop' } })
  await store().refreshAsync(plan.id)
  // New plans stand first, so "other" precedes the older plan. The refreshed one stays second
  // instead of moving to the front.
  expect(ownNames()).toEqual(['other', 'laptop'])

  // Here something must follow the slash, so this holds the request for one plan and not the list.
  const answer = hold(/GET \/workout\/program\/\w/i)
  const refreshing = store().refreshAsync(plan.id)
  await answer.handled
  // The held answer still says "laptop". The update replaces the plan in the store, so
  // refreshAsync no longer finds the object it started from and drops the answer.
  await store().updateAsync({ ...plan, name: { en: 'phone' } })
  answer.release()
  await refreshing
  expect(ownNames()).toEqual(['other', 'phone'])
})

it('counts a plan as saved when only its photo is refused, and says so', async () => {
  const warning = vi.spyOn(Toast, 'warning')
  // The data is no picture, so the upload fails after the plan itself has been created.
  const plan = await store().createAsync(named('plan'), { uri: 'data:image/png,no picture' })
  expect(plan.image).toBeFalsy()
  expect(ownNames()).toEqual(['plan'])
  expect(warning).toHaveBeenCalledOnce()
})

it('keeps a plan whose deletion has failed, and rejects', async () => {
  const { id } = await store().createAsync(named('plan'))
  cut(/DELETE/)
  await expect(store().deleteAsync(id)).rejects.toThrow()
  expect(ownNames()).toEqual(['plan'])
})

it("holds a friend's plan without listing it, until it is copied", async () => {
  // This me hides the outer one, so that both people are new and neither is signed in yet.
  const [friend, me] = [await signUp(), await signUp()]
  const { id } = await friend.plans.workoutProgramPost(named('theirs'))
  signIn(friend)
  const chat = await ChatUtils.getOrFetchChatForParticipant(me.id)
  await useChatStore.getState().sendMessageAsync(chat.id, 'WorkoutProgram', id)

  signIn(me)
  await store().fetchSingleAsync(id)
  expect(ownNames()).toEqual([])
  // A fetch replaces the user's own and the featured plans. The visited one has to outlast it, as
  // the next line looks it up to copy it.
  await store().fetchAsync()
  await store().createAsync(ownCopy(planSelector(id)(store())!))
  expect(store().myWorkoutPlans).toMatchObject([{ userId: me.id, name: { en: 'theirs' } }])
})

it('moves a plan that becomes featured, and features no copy of it', async () => {
  signIn(await signUp('admin'))
  const plan = await store().createAsync(named('plan'))
  const featured = await store().updateAsync({ ...plan, isFeatured: true })
  expect([ownNames(), store().featuredWorkoutPlans]).toEqual([[], [featured]])
  // ownCopy clears isFeatured; otherwise the copy would land beside the featured plan instead of
  // in the user's list.
  await store().createAsync(ownCopy(featured))
  expect([ownNames(), store().featuredWorkoutPlans]).toEqual([['plan'], [featured]])
})

it('keeps the order of a new device when plans are edited elsewhere', async () => {
  const admin = await signUp('admin')
  signIn(admin)
  for (const en of ['1', '2', '3', 'featured', '4', '5']) {
    // Moves the backend's clock on before each creation, so that no two plans share a time and the
    // newest-first order is definite.
    backend.time.now += 1
    await store().createAsync({ ...named(en), isFeatured: en === 'featured' })
  }
  await store().fetchAsync()
  // The loop runs over the array as it was at the start, although each fetch puts a new one in the
  // store. Every plan is therefore edited once, whatever its place.
  for (const plan of store().myWorkoutPlans) {
    await admin.plans.workoutProgramPut({ ...plan, description: { en: 'edited' } })
    await store().fetchAsync()
    expect(ownNames()).toEqual(['5', '4', '3', '2', '1'])
  }
})

it("lets a coach follow a pupil's run, once the pupil has agreed", async () => {
  const [coach, pupil] = [await signUp('coach_free'), await signUp()]
  // This only invites. The relation stays open until the pupil accepts it further down.
  const relation = await coach.coaching.trainerPupilInvitePost({ pupilId: pupil.id })
  const log = await pupil.workouts.v2WorkoutPost(workout({}))
  signIn(coach)
  // The token is older than the role.
  vi.spyOn(RoleUtils, 'isCoach').mockReturnValue(true)
  const plan = await store().createAsync(named('plan'))
  await store().assignToUser(plan.id, pupil.id)
  await fetchPlansWithRecords()
  // The plan is assigned, but without the pupil's consent fetchPupilSessions must leave the pupil
  // out before it asks for sessions.
  expect(requests.filter((request) => request.includes('session'))).toEqual([])

  await pupil.coaching.trainerInvitationRelationIdAcceptPost(relation.id)
  // No active session is given, so a new one is posted for the pupil, who then finds the same
  // session under their own account.
  const session = await openPupilSession(plan, { pupilId: pupil.id })
  expect(await pupil.planSessions.v2WorkoutProgramSessionGet()).toEqual([session])
  expect(await fetchPupilHistory(pupil.id)).toMatchObject([{ id: log.id }])

  // The later updatedAt makes the pupil's version newer than the one that the coach's device
  // holds.
  const finished = { ...session, updatedAt: Date.now() + 1, planStatus: 'Completed' } as const
  await pupil.planSessions.v2WorkoutProgramSessionPut(finished)
  // openPupilSession has already put the session in this store. Emptying it proves that the
  // completed one comes from the fetch.
  usePupilPlanSessionsStore.getState().reset()
  await fetchPlansWithRecords()
  expect(
    pupilSessionSelector(pupil.id, plan.id)(usePupilPlanSessionsStore.getState()),
  ).toMatchObject({ id: session.id, planStatus: 'Completed' })
})

it.each([
  { connected: false, outcome: 'goes on with what it holds' },
  { connected: true, outcome: 'begins nothing, as its user has given up waiting' },
])(
  "a pupil's next day without an answer, connected: $connected: $outcome",
  async ({ connected }) => {
    const coach = await signUp('coach_free')
    signIn(coach)
    const { pupilId } = await coach.coaching.trainerPost({ trainerPupilInfo: {}, userInfo: {} })
    const log = await coach.workouts.v2WorkoutPost(workout({}), pupilId)
    // This held log is what fetchPupilHistory falls back on when no answer comes.
    usePupilWorkoutLog.getState().add(pupilId, log)
    // The session needs a progress: openPupilSession returns one without any before it sends a
    // request, and neither case would be tested.
    const active = createSession([{ exerciseId: 'bench', weight: 100, reps: 1 }], pupilId, 'plan')
    // The backend is out of reach in both cases. Only connected differs, and orHeld uses it to
    // choose between the held value and the failure.
    setNetState({ connected, reachable: false })

    cut(/v2\/workout/i)
    const history = fetchPupilHistory(pupilId)
    await (connected
      ? expect(history).rejects.toThrow('offline')
      : expect(history).resolves.toEqual([log]))
    cut(/session/i)
    const session = openPupilSession(await store().createAsync(named('plan')), { pupilId, active })
    // Asks for the very same object, as the fallback hands back the active session untouched.
    await (connected
      ? expect(session).rejects.toThrow('offline')
      : expect(session).resolves.toBe(active))
  },
)

// A number after " Copy " is counted up, so 9 becomes 10. "Copy 3" has no space before "Copy", so
// the whole of it is the base and gets its own first number.
it.each([
  ['Push Pull', 'Push Pull Copy 1'],
  ['Leg Day Copy 9', 'Leg Day Copy 10'],
  ['Copy 3', 'Copy 3 Copy 1'],
])('the clone of %s is %s', (en, copy) => {
  // Only the language that is shown gets the new name; the German one stays.
  expect(nameOfCopy({ de: 'Beine', en })).toEqual({ de: 'Beine', en: copy })
})

/**
 * Tests that take an updateSession from WorkoutPlanSessionQueue hide this one within their own
 * body.
 */
const { createSession, createProgresses, correctProgresses, updateSession } =
  WorkoutPlanSessionUtils

it("keeps an exercise's first baseline until it is corrected", () => {
  const result = (exerciseId: string, weight: number) => ({ exerciseId, weight, reps: 1 })
  const session = createSession([result('bench', 100)], 'me', 'plan')
  // The bench already has a baseline of 100, so the 50 is ignored, while the squat has none and is
  // added.
  const { progresses } = createProgresses(session, [result('bench', 50), result('squat', 140)])
  expect(progresses).toMatchObject([result('bench', 100), result('squat', 140)])

  const corrected = correctProgresses(session, [result('bench', 110)])
  const next = createProgresses(corrected, [result('bench', 50)])
  // The correction goes in front of the old baseline, which is kept. A later result of 50 still
  // adds nothing, leaving 110 and then 100.
  expect(next.progresses).toMatchObject([result('bench', 110), result('bench', 100)])
})

it('completes a session with the last open day, not with the last of the plan', async () => {
  // Two blocks with one week each, of two days and of one, give the indexes 0 to 2.
  const plan = await store().createAsync(planCommand({ blocks: testBlocks([[2], [1]]) }))
  let currentSession = createSession([], 'me', plan.id)
  // Index 2 is the plan's last day, but index 1 is still open then, and doing index 2 twice
  // changes nothing. Index 1 closes the last gap and completes the run.
  const statuses = [0, 2, 2, 1].map((index) => {
    const sessionMeta = planDays(plan)[index]!
    currentSession = updateSession({ currentSession, sessionMeta, workout: { id: 'log' } })
    return currentSession.planStatus
  })
  expect(statuses).toEqual(['Active', 'Active', 'Active', 'Completed'])
})

it.each([
  { name: 'was never sent', isSent: false, isElsewhere: false },
  { name: 'is deleted here', isSent: true, isElsewhere: false },
  { name: 'is deleted by an earlier version', isSent: true, isElsewhere: true },
])('opens the last day of a run again when its workout $name', async ({ isSent, isElsewhere }) => {
  // The plan has a single day, so training it completes the run, and losing that workout must make
  // the run active again.
  const plan = await store().createAsync(planCommand({ blocks: testBlocks([[1]]) }))
  const log = testWorkout({ id: randomId(), workoutPlanId: plan.id })
  const { create, reopenDay, updateSession } = WorkoutPlanSessionQueue
  const { processQueue } = useQueueStore.getState()
  WorkoutUtils.create(log)
  const currentSession = create([], plan.id)
  updateSession({ currentSession, sessionMeta: planDays(plan)[0]!, workout: log })
  // Unless the queue runs here, the backend learns of neither the workout nor the run before the
  // removal.
  if (isSent) await processQueue()

  // Only the workout is deleted, and nothing on this device reopens the day. The backend has to do
  // that for the stored run.
  if (isElsewhere) await me.workouts.workoutDelete(log.id)
  else {
    WorkoutUtils.remove(log)
    reopenDay(log)
    // Checked before the queue runs: the day must open on the device at once, without waiting for
    // the backend.
    const run = activeSessionSelector(plan)(usePlanSessionStore.getState())
    expect(getCompletedSessions(run, plan)).toEqual([false])
    await processQueue()
  }
  const [run] = await me.planSessions.v2WorkoutProgramSessionGet()
  expect(run?.planStatus).toBe('Active')
  expect(getCompletedSessions(run, plan)).toEqual([false])
})

it.each([
  { name: 'has a baseline', isAbandoned: false },
  { name: 'was abandoned after a day', isAbandoned: true },
])('leaves a finished run finished when a later one $name', async ({ isAbandoned }) => {
  const plan = await store().createAsync(planCommand({ blocks: testBlocks([[2]]) }))
  const { create, reopenDay, stopSession, updateSession } = WorkoutPlanSessionQueue
  // Logs a workout and ticks a day with it under the same id, so that removing the log can later
  // be traced to that day.
  const train = (currentSession: WorkoutProgramSessionDtoV2, index: number, id = randomId()) => {
    const workout = testWorkout({ id, workoutPlanId: plan.id })
    WorkoutUtils.create(workout)
    return updateSession({ currentSession, sessionMeta: planDays(plan)[index]!, workout })
  }
  const statuses = (runs: readonly WorkoutProgramSessionDtoV2[] = []) =>
    Object.fromEntries(runs.map(({ id, planStatus }) => [id, planStatus]))
  const log = testWorkout({ id: randomId(), workoutPlanId: plan.id })
  // Both days of the plan are done, which completes this run. The first gets a known id because
  // its log is removed below.
  const finished = train(train(create([], plan.id), 0, log.id), 1)
  // Fixes the clock one second ahead, so that the next run clearly begins after the finished one.
  vi.spyOn(Date, 'now').mockReturnValue(Date.now() + 1000)
  const later = create([{ exerciseId: 'bench', weight: 100, reps: 1 }], plan.id)
  if (isAbandoned) stopSession(train(later, 0))
  await useQueueStore.getState().processQueue()

  // Taking a day from the finished run would normally open it again. Here a later run exists, so
  // its status must hold whether that one is active or abandoned.
  WorkoutUtils.remove(log)
  reopenDay(log)
  const expected = {
    [finished.id]: 'Completed',
    [later.id]: isAbandoned ? 'Abandoned' : 'Active',
  }
  expect(statuses(usePlanSessionStore.getState().workoutPlanSessions[plan.id])).toEqual(expected)
  // The queued changes must bring the backend to the same result as the device.
  await useQueueStore.getState().processQueue()
  expect(statuses(await me.planSessions.v2WorkoutProgramSessionGet())).toEqual(expected)
})

it('ticks the day that was being done while its plan was edited', async () => {
  const plan = await store().createAsync(planCommand({ blocks: testBlocks([[3], [1]]) }))
  // Skips the three days of the first block and takes the only one of the second, as it was before
  // the edit.
  const [, , , sessionMeta] = planDays(plan)
  const editor = useEditWorkoutProgramStore.getState
  editor().loadWorkoutProgramDto(plan)
  editor().removeWorkout({ blockIndex: 0, weekIndex: 0, workoutIndex: 0 })
  await store().updateAsync(mapWorkoutProgramToEditCommand(editor()))
  const currentSession = createSession([], me.id, plan.id)
  const session = updateSession({
    currentSession,
    sessionMeta: sessionMeta!,
    workout: { id: 'log' },
  })
  // With one of the first three days removed, the fourth day is now the third. The session has to
  // record the new number, although the day was passed in as it stood before.
  expect(session.workoutProgramDaySessions).toMatchObject([{ dayNumber: 3 }])
})

it('knows the days that are done by their new numbers after an edit of the plan', async () => {
  const plan = await store().createAsync(planCommand({ blocks: testBlocks([[3], [1]]) }))
  const withDay = (currentSession: WorkoutProgramSessionDtoV2, index: number) =>
    updateSession({
      currentSession,
      sessionMeta: planDays(plan)[index]!,
      workout: { id: `${index}` },
    })
  const session = withDay(withDay(createSession([], me.id, plan.id), 0), 1)
  await me.planSessions.v2WorkoutProgramSessionPost(session)
  // Built from the plan before the edit but sent after it, as a device would that had been
  // offline.
  const sentLater = withDay(session, 3)

  const editor = useEditWorkoutProgramStore.getState
  editor().loadWorkoutProgramDto(plan)
  // These steps delete the second day, which was done, and leave the first day and one undone day
  // in the block.
  editor().cloneWorkout({ blockIndex: 0, weekIndex: 0, workoutIndex: 1 })
  editor().removeWorkout({ blockIndex: 0, weekIndex: 0, workoutIndex: 3 })
  editor().removeWorkout({ blockIndex: 0, weekIndex: 0, workoutIndex: 1 })
  const command = mapWorkoutProgramToEditCommand(editor())
  await store().updateAsync(command)
  // As after an answer that was lost.
  const edited = await store().updateAsync(command)

  const stored = await me.planSessions.v2WorkoutProgramSessionPut(sentLater)
  expect(stored.workoutProgramDaySessions).toHaveLength(3)
  // The session keeps all three records, including that of the deleted day. The edited plan also
  // has three days, of which the first and the last were done.
  expect(getCompletedSessions(stored, edited)).toEqual([true, false, true])
})

// Each word is a day, named by its exercise, and a comma begins a new week. A star marks a day
// that must count as done after the edit; it is not part of what is sent.
it.each([
  { edit: 'changes nothing', days: 'squat bench* row squat* bench row' },
  { edit: 'deletes a day', days: 'bench* row squat* bench row' },
  { edit: 'adds a day', days: 'press squat bench* row squat* bench row' },
  { edit: 'swaps two days', days: 'bench* squat row squat* bench row' },
  { edit: 'changes an exercise', days: 'squat press* row squat* bench row' },
  { edit: 'deletes a day of some weeks', days: 'squat row, squat* bench row, squat row' },
  { edit: 'swaps days of each week', days: 'bench* squat row, bench squat* row, bench squat row' },
])('knows the days that are done when an app that sends no keys $edit', async ({ days }) => {
  const blocksOf = (text: string) => {
    const exercises = text.split(/,? /)
    // Counts the days of each week: "squat row, squat bench row, squat row" gives 2, 3 and 2.
    const shape = text.split(', ').map((week) => week.split(' ').length)
    return testBlocks([shape], (day) => [testPlanRow(exercises[day - 1]!, 1)])
  }
  const week = 'squat bench row'
  // The plan before the edit is one week of six days or three weeks of three, matching the form of
  // the edited one.
  const blocks = blocksOf(days.includes(',') ? `${week}, ${week}, ${week}` : `${week} ${week}`)
  // Only the stored plan is given these keys. The blocks sent below get none here, so the days
  // must be recognised in another way.
  for (const day of blocks[0]!.weeks.flatMap((week) => week.days)) day.key = `day ${day.sequence}`
  const plan = await store().createAsync(planCommand({ blocks }))
  // Does the second and the fourth day, a bench and a squat day. When the first day is deleted
  // they become the first and the third, where the stars of that case stand.
  const session = [1, 3].reduce(
    (currentSession, index) =>
      updateSession({
        currentSession,
        sessionMeta: planDays(plan)[index]!,
        workout: { id: `${index}` },
      }),
    createSession([], me.id, plan.id),
  )
  await me.planSessions.v2WorkoutProgramSessionPost(session)

  const sent = days.split(/,? /)
  const edited = await store().updateAsync({ ...plan, blocks: blocksOf(days.replaceAll('*', '')) })
  const [stored] = await me.planSessions.v2WorkoutProgramSessionGet()
  expect(getCompletedSessions(stored, edited)).toEqual(sent.map((day) => day.endsWith('*')))
})

// The log has one set of the bench, and sets is how many the plan asks for. With two planned, the
// missing one counts as a departure unless undone names it. With three planned and one undone, one
// set is still unexplained, so the log is offered.
it.each([
  { name: 'as planned', sets: 1, logId: 'log', isOffered: false },
  { name: 'with a set less', sets: 2, logId: 'log', isOffered: true },
  { name: 'but for a set', sets: 2, undone: ['bench'], isOffered: false },
  { name: 'but for an exercise', sets: 1, others: ['row'], undone: ['row'], isOffered: false },
  { name: 'without an exercise', sets: 1, others: ['row'], isOffered: true },
  { name: 'with a set less and one undone', sets: 3, undone: ['bench'], isOffered: true },
  { name: 'outside the plan', sets: 2, logId: 'other', isOffered: false },
])('a like day done $name is offered again: $isOffered', async (given) => {
  const { sets, logId = 'log', others = [], undone, isOffered } = given
  const rows = [testPlanRow('bench', sets), ...others.map((id) => testPlanRow(id, 1))]
  // Two days with the same exercises: the first is done, so the second comes next and the first is
  // its earlier match.
  const blocks = testBlocks([[2]], () => rows)
  const plan = await store().createAsync(planCommand({ blocks }))
  const session = updateSession({
    currentSession: createSession([], 'me', plan.id),
    sessionMeta: planDays(plan)[0]!,
    workout: { id: 'log' },
  })
  // In the last case the id differs from the workout that the session names, so the log does not
  // count as that day's.
  const log = testWorkout({ id: logId, records: ['bench'], undone })
  const day = findNextWorkout(plan, session.workoutProgramDaySessions)!
  expect(findChangedLog({ plan, day, session, history: [log] })).toEqual(
    isOffered ? log : undefined,
  )
})

it('finds a planned exercise in logs that name the one it was merged into', async () => {
  // The bench has been merged into the press. The plan still says bench, while the newer log says
  // press.
  useExerciseStore.setState({ oldMapping: { bench: 'press' } })
  const plan = await store().createAsync(
    planCommand({ blocks: testBlocks([[2]], () => [testPlanRow('bench', 1)]) }),
  )
  const [first, day] = planDays(plan)
  const session = updateSession({
    currentSession: createSession([], 'me', plan.id),
    sessionMeta: first!,
    workout: { id: 'new' },
  })
  // Newest first, as previousResults expects. Matching by name alone would skip the first log and
  // settle on the one from time 1.
  const history = [
    testWorkout({ id: 'new', startedAt: 2, records: ['press'] }),
    testWorkout({ id: 'old', startedAt: 1, records: ['bench'] }),
  ]
  // The press counts as the planned bench, so nothing departs from the plan.
  expect(findChangedLog({ plan, day: day!, session, history })).toBeUndefined()
  // The row comes from the newer log but carries the plan's id, so that the day's exercise can be
  // matched to it.
  expect(previousResults(day!, history)).toMatchObject([{ exerciseId: 'bench', startedAt: 2 }])
})
