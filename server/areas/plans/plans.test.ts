/*
 * Drives plans, assignments and plan sessions through one backend, as an administrator, a coach, a
 * pupil and a stranger. The first tests cover who may see, change and delete a plan; the later
 * ones cover how runs of a plan are merged, finished and reopened. Backend and accounts are made
 * once, and much of what a test stores stays for the next. So the order counts: a list that is
 * compared whole needs an account without leftovers, and later tests filter by the plan they made.
 */
import { afterAll, beforeAll, expect, it } from 'vitest'
import { underKey, type WorkoutProgramSessionDtoV2 } from '#/api'
import { randomId } from '#/utils/ids'
import { range } from '#/utils/lists'
import { testBlocks, testDaySessions, testPlanRow } from '#/workout/plans/testPlan'
import { type Person, refusal, startTestBackend } from '../../testing/backend'
import { picture, plan, planSession, workout } from '../../testing/fixtures'

let backend: Awaited<ReturnType<typeof startTestBackend>>
let admin: Person
let coach: Person
let pupil: Person
let stranger: Person
beforeAll(async () => {
  backend = await startTestBackend()
  admin = await backend.signUp('admin', 'admin')
  coach = await backend.signUp('coach', 'coach_free')
  pupil = await backend.signUp('pupil')
  stranger = await backend.signUp('stranger')
})
afterAll(() => backend.stop())

/**
 * The time is fixed, so two results made with this tie, and neither counts as the later one.
 */
const tested = (weight: number) => ({ exerciseId: 'squat', weight, reps: 1, createdAt: 1 })

const visibleIds = async ({ plans }: Person) =>
  (await plans.workoutProgramGet()).map(({ id }) => id)

/**
 * Sends the plan's id as a chat message. The message is what lets the receiver read the plan, and
 * it is returned so that a test can delete it again.
 */
async function share(from: Person, to: Person, planId: string) {
  const chat = await from.chats.chatCreatePost({ participantIds: [to.id, from.id] })
  const message = { senderId: from.id, content: planId, contentType: 'WorkoutProgram' } as const
  return from.chats.chatChatIdSendMessagePost(chat.id, message)
}

it('shows an assigned plan once the pupil has accepted, and lets them pass it on', async () => {
  const { id } = await coach.plans.workoutProgramPost(plan())
  const relation = await coach.coaching.trainerPupilInvitePost({ pupilId: pupil.id })
  const command = { pupilId: pupil.id, workoutPlanId: id, notes: 'Go slowly' }
  const assignment = await coach.coaching.trainerPupilWorkoutPlanAssignPut(command)
  // The second request carries other notes, yet the first assignment comes back unchanged.
  expect(await coach.coaching.trainerPupilWorkoutPlanAssignPut({ ...command, notes: '' })).toEqual(
    assignment,
  )
  // The invitation is still open, so the assigned plan is neither listed nor readable.
  expect(await visibleIds(pupil)).toEqual([])
  expect(await refusal(pupil.plans.workoutProgramIdGet(id))).toBe('403 forbidden')

  await pupil.coaching.trainerInvitationRelationIdAcceptPost(relation.id)
  expect(await visibleIds(pupil)).toEqual([id])
  const foreign = { pupilId: pupil.id, workoutPlanId: id }
  // Succeeds without effect, because the lookup finds only assignments made by the caller.
  await stranger.coaching.trainerPupilWorkoutPlanAssignDelete(foreign)
  expect(await visibleIds(pupil)).toEqual([id])
  const message = await share(pupil, stranger, id)
  // A reader by way of a chat gets the plan, but not to whom it is assigned.
  expect(await stranger.plans.workoutProgramIdGet(id)).toMatchObject({ id, assignments: [] })
  await pupil.chats.chatChatIdMessageMessageIdDeletePut(message.chatId, message.id)
  expect(await refusal(stranger.plans.workoutProgramIdGet(id))).toBe('403 forbidden')

  // Ending the relation also ends the assignment, on the pupil's side and on the coach's.
  await coach.coaching.trainerPupilPupilIdDelete(pupil.id)
  expect(await visibleIds(pupil)).toEqual([])
  expect(await coach.plans.workoutProgramIdGet(id)).toMatchObject({ assignments: [] })
})

it.each(['an edit', 'the form that made the plan'])(
  'keeps what %s does not carry when it is saved',
  async (way) => {
    // Requests under one key get the same new id. Posting the form again therefore finds the plan
    // it made and updates it instead of creating a second one.
    const form = underKey(coach.plans, way)
    const folder = await coach.plans.workoutProgramFolderPost({ name: 'Beginners' })
    const { id } = await form.workoutProgramPost(plan({ workoutProgramFolderId: folder.id }))
    const image = await coach.plans.workoutProgramIdImagePost(id, picture)
    // Leaves out folder and image, and claims another owner and the featured mark. The first two
    // have to survive, and the claims have to be ignored: the owner is taken from the stored plan,
    // and only an administrator can feature one.
    const command = plan({ name: { en: 'New' }, isFeatured: true, userId: stranger.id })
    const isEdit = way === 'an edit'
    const changed = await (isEdit
      ? coach.plans.workoutProgramPut({ ...command, id })
      : form.workoutProgramPost(command))
    expect(changed).toMatchObject({
      name: { en: 'New' },
      image,
      userId: coach.id,
      isFeatured: false,
      isNew: true,
      workoutProgramFolderId: folder.id,
    })
    // A plan in another folder shows that deleting a folder clears the reference just in the plans
    // that were in it.
    const inOther = plan({ workoutProgramFolderId: 'other' })
    const { id: otherId } = await coach.plans.workoutProgramPost(inOther)
    await coach.plans.workoutProgramFolderDelete({ id: folder.id })
    const [kept, other] = await Promise.all(
      [id, otherId].map((planId) => coach.plans.workoutProgramIdGet(planId)),
    )
    expect(kept).toMatchObject({ id, workoutProgramFolderId: undefined })
    expect(other).toMatchObject({ workoutProgramFolderId: 'other' })
  },
)

it('takes a year of full days, with every cell filled', async () => {
  const goals = {
    minReps: 8,
    maxReps: 12,
    tempo: '31X0',
    goalPercent: 75,
    additionalWeight: 20.4117,
  }
  const rests = { minRestTimeMs: 60_000, maxRestTimeMs: 90_000 }
  const rows = range(10).map(() => testPlanRow(randomId(), 5, { ...goals, ...rests }))
  // One block of 52 weeks with 7 days makes 364 days, well below the limit of 1000, and ten rows a
  // day make 3640 rows.
  const year = plan({ blocks: testBlocks([range(52).map(() => 7)], () => rows) })
  const stored = await coach.plans.workoutProgramPost(year)
  // `refusal` gives 'accepted' when the request went through. Saving the plan again also runs the
  // comparison with the stored days.
  expect(await refusal(coach.plans.workoutProgramPut({ ...year, id: stored.id }))).toBe('accepted')
})

it('leaves featured plans to administrators', async () => {
  const { id } = await admin.plans.workoutProgramPost(plan({ isFeatured: true }))
  expect(await visibleIds(stranger)).toEqual([id])
  // A function, so that the same request can be sent again once the plan is gone.
  const deletion = () => stranger.plans.workoutProgramDelete(id)
  expect(await refusal(deletion())).toBe('403 forbidden')

  const { plans } = stranger
  // The pupil's favourite is there to show that the stranger's changes leave other users'
  // favourites alone.
  await pupil.plans.workoutProgramIdFavoritePut(id)
  await plans.workoutProgramIdFavoritePut(id)
  expect(await plans.workoutProgramFavoritesGet()).toEqual([id])
  // The same call switches the favourite off again: it first tries to delete the row, and inserts
  // one only if there was none.
  await plans.workoutProgramIdFavoritePut(id)
  expect(await plans.workoutProgramFavoritesGet()).toEqual([])
  expect(await pupil.plans.workoutProgramFavoritesGet()).toEqual([id])

  await admin.plans.workoutProgramDelete(id)
  // What was forbidden before is now accepted, because a plan that no longer exists is not checked
  // for its owner. A deletion that is sent twice thus does no harm.
  expect(await refusal(deletion())).toBe('accepted')
  expect(await refusal(plans.workoutProgramDelete())).toBe('400 invalid_request')
})

it('leaves a featured plan that is taken back to those who are doing it', async () => {
  const { id } = await admin.plans.workoutProgramPost(plan({ isFeatured: true }))
  // Was never featured, so a run alone must not open it to the stranger.
  const { id: unpublished } = await admin.plans.workoutProgramPost(plan())
  for (const workoutPlanId of [id, unpublished]) {
    await stranger.planSessions.v2WorkoutProgramSessionPost(planSession({ workoutPlanId }))
  }
  // Without `isFeatured` this takes the plan back, and the update records that it was featured
  // once.
  await admin.plans.workoutProgramPut({ ...plan(), id })
  // A second edit is needed for the test: the stored plan is no longer featured by now, so only
  // the carried-over `wasFeatured` can keep it visible.
  await admin.plans.workoutProgramPut({ ...plan({ name: { en: 'Mended' } }), id })
  expect(await stranger.plans.workoutProgramGet()).toMatchObject([{ id, name: { en: 'Mended' } }])
  expect(await stranger.plans.workoutProgramIdGet(id)).toMatchObject({ id })
  expect(await refusal(stranger.plans.workoutProgramIdGet(unpublished))).toBe('403 forbidden')
  // The pupil has no run of this plan, so for them it is gone.
  expect(await visibleIds(pupil)).not.toContain(id)
})

it('stores a plan session once, under an id of its own if another user has it', async () => {
  const sent = planSession({ userId: pupil.id })
  await pupil.planSessions.v2WorkoutProgramSessionPost(sent)
  // The second post under the same id changes nothing, not even the status. The list of one below
  // also rules out a copy; it relies on the pupil having no sessions from earlier tests.
  await pupil.planSessions.v2WorkoutProgramSessionPost({ ...sent, planStatus: 'Abandoned' })
  expect(await pupil.planSessions.v2WorkoutProgramSessionGet()).toMatchObject([sent])

  // The stranger sends the pupil's session id and user id. The stored session gets a new id and
  // the caller as its owner, and its days have to point to the new id, or they would belong to the
  // pupil's run.
  const day = { dayNumber: 1, weekNumber: 1, blockNumber: 1, workoutId: 'w' }
  const { id, userId, workoutProgramDaySessions } =
    await stranger.planSessions.v2WorkoutProgramSessionPost({
      ...sent,
      workoutProgramDaySessions: [{ ...day, workoutProgramSessionId: sent.id }],
    })
  expect(id).not.toBe(sent.id)
  expect(userId).toBe(stranger.id)
  expect(workoutProgramDaySessions).toEqual([{ ...day, workoutProgramSessionId: id }])
})

it('keeps what a pupil was tested for when their coach begins the plan at the same time', async () => {
  const progresses = [tested(100)]
  // Both runs are of one plan. The one posted last stays active and takes over the test result,
  // while the other is abandoned but keeps its own.
  const own = planSession({ userId: pupil.id, workoutPlanId: 'shared', progresses })
  const byCoach = planSession({ userId: pupil.id, workoutPlanId: 'shared' })
  await pupil.planSessions.v2WorkoutProgramSessionPost(own)
  await pupil.planSessions.v2WorkoutProgramSessionPost(byCoach)
  // From a device that has not heard of the test.
  await pupil.planSessions.v2WorkoutProgramSessionPut({ ...byCoach, updatedAt: 2 })
  const sessions = await pupil.planSessions.v2WorkoutProgramSessionGet()
  // Filtered by plan, because the session of the test before is still stored.
  expect(sessions.filter(({ workoutPlanId }) => workoutPlanId === 'shared')).toMatchObject([
    { id: byCoach.id, planStatus: 'Active', progresses },
    { id: own.id, planStatus: 'Abandoned', progresses },
  ])
})

it('keeps the first baseline of an exercise that was tested on two devices', async () => {
  const sent = planSession({ userId: pupil.id, workoutPlanId: 'tested', progresses: [tested(100)] })
  await pupil.planSessions.v2WorkoutProgramSessionPost(sent)
  // Although this change is newer, its result of 105 has the same time as the stored 100, and the
  // stored one wins.
  const other = { ...sent, updatedAt: 2, progresses: [tested(105)] }
  const { progresses } = await pupil.planSessions.v2WorkoutProgramSessionPut(other)
  expect(progresses).toEqual([tested(100)])
})

it('keeps a corrected baseline when another device goes on with the old one', async () => {
  // The weight serves as the time too, so 101 is the latest result, then 100, then 10.
  const result = (weight: number) => ({ exerciseId: 'squat', weight, reps: 1, createdAt: weight })
  const sent = planSession({ userId: pupil.id, workoutPlanId: 'typo', progresses: [result(10)] })
  await pupil.planSessions.v2WorkoutProgramSessionPost(sent)
  // Corrected twice before the first correction arrives, from a device and then from an old one.
  for (const known of [[result(101), result(100), result(10)], [result(10)]]) {
    // The first round sends 101, 100 and 10, of which 101 is kept. The second knows only 10, which
    // is older than the stored 101 and must not bring the typo back.
    const next = { ...sent, progresses: known }
    const { progresses } = await pupil.planSessions.v2WorkoutProgramSessionPut(next)
    expect(progresses).toEqual([result(101)])
  }
})

it('completes a run of which two devices did the last days, neither knowing of the other', async () => {
  const day = (sequence: number) => ({ sequence, name: `Day ${sequence}`, exercises: [] })
  const weeks = [{ sequence: 1, days: [day(1), day(2)] }]
  const { id: workoutPlanId } = await pupil.plans.workoutProgramPost(
    plan({ blocks: [{ sequence: 1, name: {}, weeks }] }),
  )
  const sent = planSession({ userId: pupil.id, workoutPlanId })
  await pupil.planSessions.v2WorkoutProgramSessionPost(sent)
  // Reports a single day, as a device does that has not heard of the other one. The server has to
  // add it to the stored days.
  const save = async (dayNumber: number) => {
    const place = { blockNumber: 1, weekNumber: 1, dayNumber }
    const done = { ...place, workoutId: `w${dayNumber}`, workoutProgramSessionId: sent.id }
    const change = { ...sent, updatedAt: 1 + dayNumber, workoutProgramDaySessions: [done] }
    return (await pupil.planSessions.v2WorkoutProgramSessionPut(change)).planStatus
  }
  // After the first save one of two days is done, so the run stays active. The second request
  // lists only day 2, but together with the stored day 1 the plan is complete. The saves run one
  // after the other, as the array awaits each in turn.
  expect([await save(1), await save(2)]).toEqual(['Active', 'Completed'])
})

it.each([
  { grown: [[2]], news: 'a day' },
  { grown: [[1, 1]], news: 'a week' },
  { grown: [[2]], news: 'a day of which its device has not heard', isLate: true },
  { grown: [[2]], news: 'a day after "Start" was pressed again', isBegunAgain: true },
])('goes on with a finished run when its plan gets $news', async (given) => {
  // `grown` lists blocks, then weeks, then the number of days. From [[1]], [[2]] adds a day to the
  // week and [[1, 1]] adds a second week.
  const { grown, isLate, isBegunAgain } = given
  const command = plan({ blocks: testBlocks([[1]]) })
  const { id: workoutPlanId } = await coach.plans.workoutProgramPost(command)
  const grow = () =>
    coach.plans.workoutProgramPut({ ...command, id: workoutPlanId, blocks: testBlocks(grown) })
  const progresses = [tested(100)]
  const run = planSession({ workoutPlanId, progresses })
  // Says 'Completed' whatever the plan holds by then, as a device would that knows an older plan.
  // `updatedAt` rises with the number of days, 2 for one and 3 for two, so the last report is the
  // newer one.
  const finish = (...days: string[]) =>
    pupil.planSessions.v2WorkoutProgramSessionPut({
      ...run,
      updatedAt: 1 + days.length,
      planStatus: 'Completed',
      workoutProgramDaySessions: testDaySessions(...days),
    })

  // This run is finished as well and has to stay so: a longer plan reopens one run, not each that
  // was ever completed.
  const earlier = planSession({ workoutPlanId, createdAt: 1, planStatus: 'Completed' })
  for (const session of [earlier, run])
    await pupil.planSessions.v2WorkoutProgramSessionPost(session)
  // In the late case the plan grows first, so the report of a finished run arrives when a day is
  // already missing. In the other cases the run is finished before the plan grows.
  if (isLate) await grow()
  await finish('1 1 1')
  // Begun after the run was finished, but without any progress. It must not keep that run from
  // going on; what becomes of it is left out of the comparison below.
  const again = planSession({ workoutPlanId, createdAt: 2 })
  if (isBegunAgain) await pupil.planSessions.v2WorkoutProgramSessionPost(again)
  if (!isLate) await grow()
  const sessions = await pupil.planSessions.v2WorkoutProgramSessionGet()
  const ofPlan = sessions.filter((session) => session.workoutPlanId === workoutPlanId)
  expect(ofPlan.filter(({ id }) => id !== again.id)).toMatchObject([
    { id: run.id, planStatus: 'Active', progresses },
    { id: earlier.id, planStatus: 'Completed' },
  ])
  // Once two days are done, the run can be completed again.
  expect(await finish('1 1 1', '1 1 2')).toMatchObject({
    planStatus: 'Completed',
  })
})

it.each<{ name: string; begun: Partial<WorkoutProgramSessionDtoV2> }>([
  { name: 'is in its first workout, after a test', begun: { progresses: [tested(100)] } },
  {
    name: 'was abandoned after a day',
    begun: { planStatus: 'Abandoned', workoutProgramDaySessions: testDaySessions('1 1 1') },
  },
])('a finished run changes nothing for a later one that $name', async ({ begun }) => {
  const command = plan({ blocks: testBlocks([[1]]) })
  const { id: workoutPlanId } = await pupil.plans.workoutProgramPost(command)
  // Replaces the plan by one week with the given number of days, so that a test can lengthen it or
  // merely rename it.
  const edit = (days: number, en: string) =>
    pupil.plans.workoutProgramPut({
      ...command,
      id: workoutPlanId,
      name: { en },
      blocks: testBlocks([[days]]),
    })
  // A real workout stands behind the finished day, so that deleting it below touches the finished
  // run.
  const { id: workoutId } = await pupil.workouts.v2WorkoutPost(workout({}, { workoutPlanId }))
  const [day] = testDaySessions('1 1 1')
  const finished = planSession({
    workoutPlanId,
    createdAt: 1,
    planStatus: 'Completed',
    workoutProgramDaySessions: [{ ...day!, workoutId }],
  })
  // Counts as the later run through its `createdAt` of 2 against 1. A test result or a finished
  // day means it was really begun, unlike a run for which only "Start" was pressed.
  const later = planSession({ workoutPlanId, createdAt: 2, ...begun })
  for (const run of [finished, later]) await pupil.planSessions.v2WorkoutProgramSessionPost(run)
  const statuses = async () =>
    (await pupil.planSessions.v2WorkoutProgramSessionGet())
      .filter((run) => run.workoutPlanId === workoutPlanId)
      .map(({ planStatus }) => planStatus)

  // The first of three things that could reopen the finished run: a longer plan, the loss of its
  // workout, and a device that reports it as active.
  await edit(2, 'Longer')
  await pupil.workouts.workoutDelete(workoutId)
  // From a device that has not heard of the later run.
  const reopened = { ...finished, updatedAt: 3, planStatus: 'Active' } as const
  await pupil.planSessions.v2WorkoutProgramSessionPut(reopened)
  // The later run comes first in the list and keeps the status it was posted with.
  expect(await statuses()).toEqual([later.planStatus, 'Completed'])

  // With the later run gone, nothing stands in the way of the finished one any more.
  await pupil.planSessions.v2WorkoutProgramSessionIdDelete(later.id)
  // The plan already has two days and the run did one, but an edit that adds no day leaves it
  // completed.
  await edit(2, 'Renamed')
  expect(await statuses()).toEqual(['Completed'])
  // Going from two days to three is what makes the run active again.
  await edit(3, 'Longer still')
  expect(await statuses()).toEqual(['Active'])
})
