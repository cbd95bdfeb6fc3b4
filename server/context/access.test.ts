/*
 * Checks who may read or change whose records, by calling the API as seven people who differ in
 * role and in their relation to one owner. Relations and chat messages are written straight into
 * the database, so the tests can set up a state without going through invitations or the chat. All
 * tests share one backend and the relations made in the first beforeAll, and later tests add to
 * them. The refusals expected here come from the rules in access.ts, mainly hasAccess, wasSent and
 * wasPassedOn.
 */
import { afterAll, beforeAll, describe, expect, it } from 'vitest'
import type { CreateFeaturedRoutine, WorkoutDto } from '#/api'
import { randomId } from '#/utils/ids'
import { type Person, refusal, startTestBackend } from '../testing/backend'
import { picture, planSession, routine, workout } from '../testing/fixtures'

let backend: Awaited<ReturnType<typeof startTestBackend>>
/**
 * Empty until beforeAll has run, so tables that are built while tests are being collected can hold
 * names only, not people. That names is declared further down does no harm, as only its type is
 * used here.
 */
const people = {} as Record<(typeof names)[number], Person>
const names = [
  'owner',
  'coach',
  'hopefulCoach',
  'formerCoach',
  'friend',
  'stranger',
  'admin',
] as const

/**
 * The status has to be spelled as hasAccess compares it: only "InvitationAccepted" opens the
 * records of a pupil who has a login.
 */
function relate(trainer: Person, pupil: Person, status: string) {
  backend.database
    .prepare(
      'INSERT INTO relations (id, trainerId, pupilId, invitationStatus, body) VALUES (?,?,?,?,?)',
    )
    .run(randomId(), trainer.id, pupil.id, status, '{}')
}

/**
 * Each call opens a new chat of two with a single message, whose content is the bare id of the
 * record. Both people are participants, because the access queries find the receiver through
 * chatParticipants. Nothing checks here whether the sender may read the record, which the tests
 * make use of.
 */
function sendInChat(sender: Person, receiver: Person, contentType: string, content: string) {
  const chatId = randomId()
  const { database } = backend
  database.prepare('INSERT INTO chats (id, createdAt) VALUES (?, 0)').run(chatId)
  for (const { id } of [sender, receiver]) {
    database.prepare('INSERT INTO chatParticipants (chatId, userId) VALUES (?, ?)').run(chatId, id)
  }
  database
    .prepare(`INSERT INTO messages (id, chatId, senderId, timestamp, contentType, content, status, statusTimestamp)
      VALUES (?, ?, ?, 0, ?, ?, 'Sent', 0)`)
    .run(randomId(), chatId, sender.id, contentType, content)
}

beforeAll(async () => {
  backend = await startTestBackend()
  const roles: Partial<Record<string, string>> = {
    coach: 'coach_free',
    hopefulCoach: 'coach_free',
    admin: 'admin',
  }
  for (const name of names) people[name] = await backend.signUp(name, roles[name])
  const { owner, coach, hopefulCoach, formerCoach } = people
  relate(coach, owner, 'InvitationAccepted')
  // Has the role of a coach but no accepted invitation, and the owner has a login, so neither
  // condition in hasAccess is met.
  relate(hopefulCoach, owner, 'InvitationSent')
  // The reverse case: the relation is accepted, but this person signed up without the role of a
  // coach, and hasAccess asks for the role before it looks for a relation.
  relate(formerCoach, owner, 'InvitationAccepted')
})
afterAll(() => backend.stop())

describe('records of the owner', () => {
  let stored: WorkoutDto
  let weightId: string
  let measurementId: string
  const session = planSession()
  beforeAll(async () => {
    const { owner, friend, stranger, hopefulCoach } = people
    stored = await owner.workouts.v2WorkoutPost(workout({}))
    weightId = (await owner.weights.weightMeasurementPost({ weight: 80 })).id
    const measured = { bodyPart: 'CHEST', circumference: 100 } as const
    measurementId = (await owner.measurements.bodyMeasurementPost(measured)).id
    await owner.planSessions.v2WorkoutProgramSessionPost(session)
    // The friend may read this workout because the owner is the sender, which wasSent demands.
    sendInChat(owner, friend, 'Workout', stored.id)
    // Whoever knows its id can send it too, which opens nothing.
    sendInChat(stranger, hopefulCoach, 'Workout', stored.id)
  })

  // The order counts. The coach runs all of these one after another on the same records, so the
  // deletions stand at the end; further up they would take away what a later operation needs.
  // Operations that ignore the second parameter name only a record, not its owner. The functions
  // read stored and the ids when they are called, after beforeAll has set them.
  const operations: Record<string, (caller: Person, ownerId: string) => Promise<unknown>> = {
    'read a workout': ({ workouts }) => workouts.workoutIdGet(stored.id),
    'browse workouts': ({ workouts }, id) => workouts.v2WorkoutGet(id),
    'log a workout': ({ workouts }, id) => workouts.v2WorkoutPost(workout({}), id),
    'change a workout': ({ workouts }, id) => workouts.v2WorkoutPut(stored, id),
    'browse weights': ({ weights }, id) => weights.weightMeasurementBrowseGet(id),
    'add a weight': ({ weights }, id) => weights.weightMeasurementPost({ weight: 81 }, id),
    'change a weight': ({ weights }) => weights.weightMeasurementPut({ id: weightId, weight: 79 }),
    'read measurements': ({ measurements }, id) => measurements.v2MeasurementsUserIdGet(id),
    'add a measurement': ({ measurements }, id) =>
      measurements.bodyMeasurementPost({ bodyPart: 'HIP', circumference: 90 }, id),
    'read plan sessions': ({ planSessions }, id) =>
      planSessions.v2WorkoutProgramSessionCoachGet(id),
    'start a plan session': ({ planSessions }, id) =>
      planSessions.v2WorkoutProgramSessionPost(planSession(), id),
    'change a plan session': ({ planSessions }, id) =>
      planSessions.v2WorkoutProgramSessionPut(session, id),
    'change a measurement': ({ measurements }) =>
      measurements.bodyMeasurementPut({ id: measurementId, bodyPart: 'CHEST', circumference: 99 }),
    'delete a plan session': ({ planSessions }) =>
      planSessions.v2WorkoutProgramSessionIdDelete(session.id),
    'delete a measurement': ({ measurements }) => measurements.bodyMeasurementDelete(measurementId),
    'delete a weight': ({ weights }) => weights.weightMeasurementDelete(weightId),
    'delete a workout': ({ workouts }) => workouts.workoutDelete(stored.id),
  }

  // The administrator may do nothing here: isCoach accepts the role, but there is no relation to
  // the owner, and hasAccess needs both.
  it.each([
    { name: 'stranger', may: [] },
    { name: 'hopefulCoach', may: [] },
    { name: 'formerCoach', may: [] },
    { name: 'admin', may: [] },
    { name: 'friend', may: ['read a workout'] },
    // Last, because it deletes them.
    { name: 'coach', may: Object.keys(operations) },
  ] as const)('$name may $may', async ({ name, may }) => {
    const answers: string[] = []
    for (const [operation, run] of Object.entries(operations)) {
      const answer = await refusal(run(people[name], people.owner.id))
      // An operation is either accepted or forbidden. Any other refusal, such as a 404 for a
      // record that is already gone, fails the test instead of passing for a lack of access.
      if (answer === 'accepted') answers.push(operation)
      else expect(answer).toBe('403 forbidden')
    }
    // Compares the order too, which works because Object.entries and Object.keys list the
    // operations in the same one.
    expect(answers).toEqual(may)
  })
})

it('lets a coach into the records of a pupil without a login', async () => {
  const { hopefulCoach, owner } = people
  const pupil = await backend.signUp('pupil')
  relate(hopefulCoach, pupil, 'InvitationSent')
  const browse = () => refusal(hopefulCoach.workouts.v2WorkoutGet(pupil.id))
  expect(await browse()).toBe('403 forbidden')
  // Without a row in identities the pupil has no login and can't accept anything, so the
  // invitation that is still only sent is now enough. The owner, who is no coach, remains shut
  // out.
  backend.database.prepare('DELETE FROM identities WHERE userId = ?').run(pupil.id)
  expect(await browse()).toBe('accepted')
  expect(await refusal(owner.workouts.v2WorkoutGet(pupil.id))).toBe('403 forbidden')
})

it('lets routines be passed on, but only by those who may read them', async () => {
  const { owner, friend, stranger, admin, coach } = people
  const { id } = await owner.routines.v2RoutinePost(routine())
  const answers = () =>
    Promise.all([friend, stranger, coach].map(({ routines }) => refusal(routines.routineIdGet(id))))
  // None of these three messages opens the routine yet. The friend and the administrator have not
  // received it themselves, and what the owner sends the coach is a different id. The coach's
  // accepted relation to the owner doesn't help either, as the answers below show.
  sendInChat(friend, stranger, 'Routine', id)
  sendInChat(admin, coach, 'Routine', id)
  sendInChat(owner, coach, 'Routine', 'another')
  expect(await answers()).toEqual(['403 forbidden', '403 forbidden', '403 forbidden'])
  // Now the chain is closed: owner to friend, and friend to stranger by the message sent earlier,
  // since wasPassedOn doesn't look at the times. The administrator is still no reader, so the
  // coach gains nothing.
  sendInChat(owner, friend, 'Routine', id)
  expect(await answers()).toEqual(['accepted', 'accepted', '403 forbidden'])
  // Having been sent a routine allows reading it, not changing it.
  expect(await refusal(friend.routines.v2RoutinePut(routine({ id })))).toBe('403 forbidden')
})

it('leaves to administrators what everybody sees', async () => {
  const featured: CreateFeaturedRoutine = {
    isPublic: true,
    advancementLevel: 'BEGINNER',
    workoutType: 'FITNESS',
    workoutGoal: 'MORE_MUSCLES',
    routine: { name: 'Start', exercises: [] },
  }
  const version = { currentVersion: '1', minAndroidAppVersion: '1', miniOSAppVersion: '1' }
  // Each entry is a function because it runs twice, once for the coach and once for the
  // administrator.
  for (const run of [
    ({ exercises }: Person) => exercises.mergePost({ from: [], to: 'x' }),
    ({ exercises }: Person) => exercises.mergeIdDelete('x'),
    ({ exercises }: Person) => exercises.alternativesPut(['x']),
    ({ exercises }: Person) => exercises.exerciseIdImagePut('x'),
    ({ featuredRoutines }: Person) => featuredRoutines.featuredRoutinePost(featured),
    ({ featuredRoutines }: Person) => featuredRoutines.featuredRoutinePut({ ...featured, id: 'x' }),
    ({ featuredRoutines }: Person) => featuredRoutines.featuredRoutineIdImagePost('x', picture),
    ({ featuredRoutines }: Person) => featuredRoutines.featuredRoutineDelete('x'),
    ({ versions }: Person) => versions.versionInfoPost(version),
  ]) {
    expect(await refusal(run(people.coach))).toBe('403 forbidden')
    // Only "not forbidden" is asked for, because most of these calls name a record "x" that nobody
    // has created and may be refused for that reason.
    expect(await refusal(run(people.admin))).not.toBe('403 forbidden')
  }
})
