/*
 * Follows the relation between a coach and a pupil through invitations, requests, notes, archive
 * and deletion, including pupils who have no login until they follow a link. One backend and one
 * coach serve all tests, while the pupils are signed up or created anew in each. Refused requests
 * are compared as text, with status and code, and changes on the coach's other devices are read
 * from the pushes in the private channel. The last test moves the backend's clock, which is not
 * set back.
 */
import { afterAll, beforeAll, describe, expect, it } from 'vitest'
import { type Person, refusal, startTestBackend } from '../../testing/backend'
import { plan, planSession, press, workout } from '../../testing/fixtures'
import { listen } from '../../testing/realtime'

let backend: Awaited<ReturnType<typeof startTestBackend>>
/**
 * Shared by all tests, so this coach's pupils and notifications pile up. The first test expects
 * exactly one of each and therefore has to run before the others.
 */
let coach: Person
beforeAll(async () => {
  backend = await startTestBackend()
  coach = await backend.signUp('coach', 'coach_free')
})
afterAll(() => backend.stop())

/**
 * A full set of what a coach can note about a pupil. Months count from zero, so the dates are in
 * March and April.
 */
const kept = {
  notes: 'Climbs',
  injuriesAndPostureDefects: 'Knee',
  price: 50,
  contactDate: new Date(2027, 2),
  paymentDate: new Date(2027, 3),
}
/**
 * Turns the form into what the server answers: the injuries have a shorter name there, and dates
 * come back as ISO text.
 */
const keptOf = ({ injuriesAndPostureDefects: injuries, ...others }: typeof kept) => ({
  ...others,
  injuries,
  contactDate: others.contactDate.toISOString(),
  paymentDate: others.paymentDate.toISOString(),
})

describe('a pupil without a login', () => {
  const form = {
    userInfo: { phoneNumber: '123', height: 180 },
    trainerPupilInfo: { email: 'new@example.com', pupilName: 'Newcomer', notes: 'Shy' },
  }

  it('gets all that the coach has kept by accepting what the link leads to', async () => {
    // The id of the pupil without a login is set apart, because the relation is to lead to another
    // pupil's account later on.
    const { pupilId, ...relation } = await coach.coaching.trainerPost(form)
    expect(relation).toMatchObject({
      invitationStatus: 'InvitationSent',
      pupil: { passedOnboarding: false, phoneNumber: '123', email: 'new@example.com' },
    })
    // The same coach cannot create a second pupil under one address.
    expect(await refusal(coach.coaching.trainerPost(form))).toBe('409 already_exists')
    // What one coach keeps is not another's to find by the address.
    const competitor = await backend.signUp('competitor', 'coach_free')
    expect((await competitor.coaching.trainerPost(form)).pupilId).not.toBe(pupilId)

    // From here on the coach fills in something of each kind for the pupil without a login: a
    // workout, a weight, a measurement, an assigned plan and a session. All of it has to turn up
    // in the pupil's own account below.
    const exercise = await coach.exercises.exercisePost(press)
    const logged = workout({ [exercise.id]: [[100, 5]] })
    await coach.workouts.v2WorkoutPost(logged, pupilId)
    await coach.weights.weightMeasurementPost({ weight: 80 }, pupilId)
    await coach.measurements.bodyMeasurementPost({ bodyPart: 'HIP', circumference: 90 }, pupilId)
    const { id: planId } = await coach.plans.workoutProgramPost(plan())
    const assignment = { pupilId, workoutPlanId: planId, notes: 'Go slowly' }
    await coach.coaching.trainerPupilWorkoutPlanAssignPut(assignment)
    const session = planSession({ workoutPlanId: planId })
    await coach.planSessions.v2WorkoutProgramSessionPost(session, pupilId)
    const link = await coach.coaching.trainerGenerateInvitationLinkPost(relation.id)
    // Onboarding takes the token alone, not the whole link.
    const trainerInvitationToken = new URL(link).searchParams.get('invitation')

    const other = await backend.signUp('other')
    // Must resolve: a token that leads nowhere does not keep anybody from finishing the
    // onboarding.
    await other.account.accountOnboardingPut({ trainerInvitationToken: 'forged.99999999999999.00' })
    const pupil = await backend.signUp('newcomer')
    // Heavier than what the coach has logged: the records have to be found anew.
    await pupil.workouts.v2WorkoutPost(
      workout({ [exercise.id]: [[120, 5]] }, { startedAt: logged.startedAt - 1 }),
    )
    // The coach has found the account as well, and not waited for the link to be followed.
    const earlier = await coach.coaching.trainerPupilInvitePost({ pupilId: pupil.id })
    // Now there are two relations between the same two people, this one accepted and the one
    // behind the link still open. They have to become one in the end.
    await pupil.coaching.trainerInvitationRelationIdAcceptPost(earlier.id)
    await coach.coaching.trainerPupilPupilIdPut(pupil.id, { trainerPupilInfo: kept })
    // The height differs from the 180 in the coach's form, to show whose answer counts. There is
    // no phone number here, so that the coach's can fill the gap.
    const answers = { trainerInvitationToken, fullName: 'Ingrid.Strong', height: 165 }
    await pupil.account.accountOnboardingPut(answers)
    // A second person follows the same link before anyone has accepted it. This is allowed, but
    // must lead to nothing once the pupil has accepted.
    await other.account.accountOnboardingPut({ trainerInvitationToken })
    // Following the link only ties the open invitation to the account; accepting remains a step of
    // its own.
    const invitation = { id: relation.id, pupilId: pupil.id, invitationStatus: 'InvitationSent' }
    expect(await pupil.coaching.trainerInvitationRelationIdGet(relation.id)).toMatchObject(
      invitation,
    )
    // Accepting a second time must neither fail nor bring anything over twice.
    for (const _again of [1, 2]) {
      await pupil.coaching.trainerInvitationRelationIdAcceptPost(relation.id)
    }

    expect(await pupil.weights.weightMeasurementGet()).toMatchObject([{ weight: 80 }])
    // The pupil's 120 was started one millisecond before the coach's 100. In one common history
    // the later 100 is no best, so its count is 0 and that of the 120 is 1. The newest workout
    // comes first.
    expect(await pupil.workouts.workoutGet()).toMatchObject([
      { id: logged.id, weightBestCount: 0 },
      { weightBestCount: 1 },
    ])
    expect(await pupil.measurements.bodyMeasurementGet()).toMatchObject([{ circumference: 90 }])
    expect(await pupil.planSessions.v2WorkoutProgramSessionGet()).toMatchObject([
      { id: session.id, userId: pupil.id },
    ])
    expect(await pupil.plans.workoutProgramGet()).toMatchObject([
      { id: planId, assignments: [{ userId: pupil.id, notes: 'Go slowly' }] },
    ])
    // A single relation is left, under the id from the link. The notes of both are joined, `Shy`
    // from the form and `Climbs` from the earlier relation; the pupil's height of 165 stays, and
    // the phone number comes from the coach.
    expect(await coach.coaching.trainerPupilGet()).toMatchObject([
      {
        id: relation.id,
        pupilId: pupil.id,
        invitationStatus: 'InvitationAccepted',
        ...keptOf({ ...kept, notes: 'Shy\nClimbs' }),
        pupil: { phoneNumber: '123', height: 165 },
      },
    ])
    // An array has to match in length too, so there is exactly one notification in spite of the
    // repeated acceptance.
    expect((await coach.notifications.notificationGet()).trainerPupilNotifications).toMatchObject([
      { content: 'Ingrid.Strong accepted the cooperation.' },
    ])
    // The account without a login is gone once its contents have moved.
    expect(await refusal(coach.profiles.profileTargetIdGet(pupilId))).toBe('404 not_found')

    // The link is used up, also for whoever has opened it before.
    await other.account.accountOnboardingPut({ trainerInvitationToken })
    expect(await other.coaching.trainerGet()).toEqual([])
    const { orderedNotificationIds } = await other.notifications.notificationGet()
    expect(orderedNotificationIds).toEqual([])
    // Having opened the link in time gives no right to the relation after somebody else has
    // accepted it.
    const tooLate = other.coaching.trainerInvitationRelationIdAcceptPost(relation.id)
    expect(await refusal(tooLate)).toBe('403 forbidden')
  })

  // The date in the coach's form, which is expected wherever the pupil has not really chosen one.
  const coachs = '1985-03-09T23:00:00.000Z'

  // Both proposed dates are midnight on 1 January 2000 in the place named, 13 hours ahead of UTC
  // and 10 hours behind it. Such an answer gives way to the coach's date, whereas any chosen one,
  // as in the first case, stays.
  it.each([
    { name: 'chosen', answered: '1986-03-09T23:00:00.000Z', stored: '1986-03-09T23:00:00.000Z' },
    { name: 'proposed-in-Auckland', answered: '1999-12-31T11:00:00.000Z', stored: coachs },
    { name: 'proposed-in-Honolulu', answered: '2000-01-01T10:00:00.000Z', stored: coachs },
  ])('whose date of birth was $name is born on $stored', async ({ name, answered, stored }) => {
    const userInfo = { dateBirth: new Date(coachs) }
    const { id } = await coach.coaching.trainerPost({ userInfo })
    const link = await coach.coaching.trainerGenerateInvitationLinkPost(id)
    const trainerInvitationToken = new URL(link).searchParams.get('invitation')
    const pupil = await backend.signUp(name)
    // The date is answered in a request before the token, so accepting finds one already stored in
    // the pupil's account.
    await pupil.account.accountOnboardingPut({ dateBirth: new Date(answered) })
    await pupil.account.accountOnboardingPut({ trainerInvitationToken })
    await pupil.coaching.trainerInvitationRelationIdAcceptPost(id)
    expect((await pupil.user.userGet()).dateBirth).toEqual(new Date(stored))
  })

  it('is deleted with the relation', async () => {
    const { pupilId } = await coach.coaching.trainerPost({})
    await coach.coaching.trainerPupilPupilIdDelete(pupilId)
    // Deleting again must resolve, although the relation is gone.
    await coach.coaching.trainerPupilPupilIdDelete(pupilId)
    expect(await refusal(coach.profiles.profileTargetIdGet(pupilId))).toBe('404 not_found')
  })
})

it('is an invitation when somebody has an account under the address of a new pupil', async () => {
  const known = await backend.signUp('known')
  // The address differs from the account's by a space and a capital letter and still has to find
  // it. The answer then names the existing account instead of a new pupil.
  const { id, pupilId } = await coach.coaching.trainerPost({
    trainerPupilInfo: { email: ' Known@example.com' },
  })
  expect(pupilId).toBe(known.id)
  const { trainerPupilNotifications } = await known.notifications.notificationGet()
  expect(trainerPupilNotifications).toMatchObject([{ trainerPupilId: id }])
})

describe('a relation', () => {
  it('opens contact details when it is accepted, and keeps the coach’s notes from the pupil', async () => {
    const pupil = await backend.signUp('pupil')
    await pupil.account.accountOnboardingPut({ height: 170 })
    const { id } = await coach.coaching.trainerPupilInvitePost({ pupilId: pupil.id })
    // Sent before the pupil has accepted. The notes are kept at once, but the height and address
    // must neither be shown nor stored.
    const closed = await coach.coaching.trainerPupilPupilIdPut(pupil.id, {
      userInfo: { height: 200 },
      trainerPupilInfo: { notes: 'Shy', price: 50, injuriesAndPostureDefects: 'Knee', email: 'x' },
    })
    expect(closed).toMatchObject({ notes: 'Shy', price: 50, injuries: 'Knee' })
    expect(closed.pupil).toMatchObject({ height: undefined, email: undefined })

    await pupil.coaching.trainerInvitationRelationIdAcceptPost(id)
    // Pressed before the coach has heard of it.
    await coach.coaching.trainerInvitationRelationIdResendPut(id)
    // The late resend has not turned the relation back into an open invitation. The height is the
    // pupil's own 170, so the 200 sent earlier has left no trace.
    const opened = await coach.coaching.trainerPupilPupilIdGet(pupil.id)
    expect(opened).toMatchObject({
      invitationStatus: 'InvitationAccepted',
      pupil: { height: 170, email: 'pupil@example.com' },
    })
    const [seen] = await pupil.coaching.trainerGet()
    expect(seen).toMatchObject({
      notes: undefined,
      price: undefined,
      injuries: undefined,
      trainer: { id: coach.id, email: 'coach@example.com', services: [] },
    })
    // What the form lacks was emptied.
    const cleared = await coach.coaching.trainerPupilPupilIdPut(pupil.id, { trainerPupilInfo: {} })
    expect(cleared).toMatchObject({ notes: undefined, price: undefined, injuries: undefined })
  })

  it('cannot be accepted by whoever has offered it', async () => {
    const pupil = await backend.signUp('wanted')
    const { id } = await coach.coaching.trainerPupilInvitePost({ pupilId: pupil.id })
    // This step answers a pupil's request, and here it was the coach who made the offer.
    const ownOffer = coach.coaching.trainerTrainerRequestCoopIdAcceptPut(id)
    expect(await refusal(ownOffer)).toBe('403 forbidden')
    await pupil.coaching.trainerInvitationRelationIdDeclinePost(id)
    expect(await pupil.coaching.trainerGet()).toEqual([])

    // Takes up the declined relation again under the same id, now with the sides exchanged: the
    // pupil has offered, and only the coach can accept.
    await pupil.coaching.trainerTrainerRequestTrainerIdPost(coach.id)
    const ownRequest = pupil.coaching.trainerInvitationRelationIdAcceptPost(id)
    expect(await refusal(ownRequest)).toBe('403 forbidden')
    await coach.coaching.trainerTrainerRequestCoopIdAcceptPut(id)
    expect(await pupil.coaching.trainerGet()).toMatchObject([
      { id, invitationStatus: 'InvitationAccepted' },
    ])
    // Once accepted, a request can no longer be taken back as if it were open.
    const tooLate = pupil.coaching.trainerTrainerRequestTrainerIdDelete(coach.id)
    expect(await refusal(tooLate)).toBe('403 forbidden')
  })

  // The same course for both directions: the coach renews and withdraws an invitation, or the
  // pupil a request. `renew` gets pupil and id, of which each case uses what its route needs.
  it.each([
    {
      offer: 'invitation',
      renew: (_: Person, id: string) => coach.coaching.trainerInvitationRelationIdResendPut(id),
      takeBack: ({ id }: Person) => coach.coaching.trainerPupilPupilIdDelete(id),
    },
    {
      offer: 'request',
      renew: (pupil: Person) => pupil.coaching.trainerTrainerRequestTrainerIdPost(coach.id),
      takeBack: (pupil: Person) => pupil.coaching.trainerTrainerRequestTrainerIdDelete(coach.id),
    },
  ])(
    'leaves the archive with a renewed $offer, without which it is declined again',
    async (step) => {
      const pupil = await backend.signUp(`hesitant.${step.offer}`)
      const { id } = await coach.coaching.trainerPupilInvitePost({ pupilId: pupil.id })
      // These notes are why the relation is declined and not removed when the offer is taken back.
      await coach.coaching.trainerPupilPupilIdPut(pupil.id, { trainerPupilInfo: kept })
      await pupil.coaching.trainerInvitationRelationIdDeclinePost(id)
      await coach.coaching.trainerPupilPupilIdArchivePut(pupil.id)
      await step.renew(pupil, id)
      // A renewed offer must bring the relation out of the archive; otherwise the coach would not
      // see it among the current ones.
      const renewed = await coach.coaching.trainerPupilPupilIdGet(pupil.id)
      expect(renewed).toMatchObject({ isArchived: false, archivedAt: undefined })
      await step.takeBack(pupil)
      expect(await coach.coaching.trainerPupilPupilIdGet(pupil.id)).toMatchObject({
        invitationStatus: 'InvitationDeclined',
        ...keptOf(kept),
      })
      expect(await pupil.coaching.trainerGet()).toEqual([])
      // The offer is no longer open, so this removes the relation along with its notes. In the
      // first case it is the same request as `takeBack`, which on an open invitation only declined
      // it.
      await coach.coaching.trainerPupilPupilIdDelete(pupil.id)
      expect(await refusal(coach.coaching.trainerPupilPupilIdGet(pupil.id))).toBe('403 forbidden')
    },
  )

  it.each([
    {
      offer: 'invitation',
      make: ({ id: pupilId }: Person) => coach.coaching.trainerPupilInvitePost({ pupilId }),
      takeBack: ({ id }: Person) => coach.coaching.trainerPupilPupilIdDelete(id),
    },
    {
      offer: 'request',
      make: (pupil: Person) => pupil.coaching.trainerTrainerRequestTrainerIdPost(coach.id),
      takeBack: (pupil: Person) => pupil.coaching.trainerTrainerRequestTrainerIdDelete(coach.id),
    },
  ])('is gone with its first $offer only if the coach has noted nothing', async (step) => {
    const pupil = await backend.signUp(`fickle.${step.offer}`)
    const { id: pupilId } = pupil
    const { id: workoutPlanId } = await coach.plans.workoutProgramPost(plan())
    const assignment = { pupilId, workoutPlanId, notes: 'Go slowly' }
    const write = (trainerPupilInfo: object) =>
      coach.coaching.trainerPupilPupilIdPut(pupilId, { trainerPupilInfo })
    // What counts as noted: a full form, a price of 0, and an assigned plan even without any note.
    // A name with empty notes does not count, so that case has no `left` and the relation has to
    // be gone.
    const cases = [
      { note: () => write(kept), left: keptOf(kept) },
      { note: () => write({ price: 0 }), left: { price: 0 } },
      { note: () => coach.coaching.trainerPupilWorkoutPlanAssignPut(assignment), left: {} },
      { note: () => write({ pupilName: 'Ann', notes: '' }) },
    ]
    for (const { note, left } of cases) {
      await step.make(pupil)
      await note()
      await step.takeBack(pupil)
      expect(await pupil.coaching.trainerGet()).toEqual([])
      // Not awaited yet, because it is expected to succeed in some cases and to be refused in the
      // other.
      const found = coach.coaching.trainerPupilPupilIdGet(pupilId)
      // The empty object of the assigned plan is truthy, so that case also expects a declined
      // relation.
      if (left) {
        const declined = { invitationStatus: 'InvitationDeclined', ...left }
        expect(await found).toMatchObject(declined)
      } else expect(await refusal(found)).toBe('403 forbidden')
      // Clears the way for the next case, which uses the same pupil and must begin without a
      // relation. After the last case there is nothing left to delete, and the request still has
      // to resolve.
      await coach.coaching.trainerPupilPupilIdDelete(pupilId)
    }
  })

  it('is brought to the other devices of a coach who changes it', async () => {
    const pupil = await backend.signUp('followed')
    const { received, stop } = await listen(backend.url, coach, `private-user-${coach.id}`)
    const { coaching } = coach
    const { pupilId } = await coaching.trainerPost({})
    await coaching.trainerPupilPupilIdArchivePut(pupilId)
    await coaching.trainerPupilPupilIdUnarchivePut(pupilId)
    await coaching.trainerPupilPupilIdDelete(pupilId)
    // This id stays valid down to the acceptance, since the notes written next keep the relation
    // alive through both withdrawals.
    const { id } = await coaching.trainerPupilInvitePost({ pupilId: pupil.id })
    await coaching.trainerPupilPupilIdPut(pupil.id, { trainerPupilInfo: kept })
    await coaching.trainerPupilPupilIdDelete(pupil.id)
    await coaching.trainerPupilInvitePost({ pupilId: pupil.id })
    await coaching.trainerPupilPupilIdDelete(pupil.id)
    await pupil.coaching.trainerTrainerRequestTrainerIdPost(coach.id)
    await coaching.trainerTrainerRequestCoopIdAcceptPut(id)
    await coaching.trainerPupilPupilIdArchivePut(pupil.id)
    await coaching.trainerPupilPupilIdDelete(pupil.id)

    // Reduces each push to one word or two. A deletion is marked beside the notification and goes
    // before the status that is still in it.
    const states = () =>
      received.map(({ data }) => {
        const push = (data as { data: Record<string, string> }).data
        const { invitationStatus, isArchived } = JSON.parse(push.notification!).trainerPupil
        const state = invitationStatus.replace('Invitation', '')
        return push['entity-behavior'] ?? (isArchived ? `${state}, archived` : state)
      })
    // One state for each of the 13 requests above, in their order: 4 for the pupil without a
    // login, 6 for the offers and 3 once the coaching has begun. Writing the notes repeats `Sent`,
    // and both withdrawals end in `Declined` because of these notes.
    const ofUnregistered = ['Sent', 'Sent, archived', 'Sent', 'delete']
    const ofOffers = ['Sent', 'Sent', 'Declined', 'Sent', 'Declined', 'PupilRequestReceived']
    const ofCoaching = ['Accepted', 'Accepted, archived', 'delete']
    await expect.poll(states).toEqual([...ofUnregistered, ...ofOffers, ...ofCoaching])
    stop()
  })

  it('is closed to others, and its steps to the wrong side', async () => {
    const pupil = await backend.signUp('guarded')
    const rival = await backend.signUp('rival', 'coach_free')
    const { id } = await coach.coaching.trainerPupilInvitePost({ pupilId: pupil.id })
    const { id: workoutPlanId } = await rival.plans.workoutProgramPost(plan())
    // The rival has no relation to the pupil, not even with a plan of their own to assign; the
    // coach has one, but the plan belongs to somebody else. The pupil is then refused the steps of
    // the coach, and the coach those of the invited pupil.
    const requests = [
      rival.coaching.trainerPupilPupilIdGet(pupil.id),
      rival.coaching.trainerPupilPupilIdPut(pupil.id, {}),
      rival.coaching.trainerPupilPupilIdArchivePut(pupil.id),
      rival.coaching.trainerPupilWorkoutPlanAssignPut({ pupilId: pupil.id, workoutPlanId }),
      coach.coaching.trainerPupilWorkoutPlanAssignPut({ pupilId: pupil.id, workoutPlanId }),
      ...[rival, pupil].flatMap(({ coaching }) => [
        coaching.trainerInvitationRelationIdResendPut(id),
        coaching.trainerGenerateInvitationLinkPost(id),
        coaching.trainerTrainerRequestCoopIdAcceptPut(id),
      ]),
      ...[rival, coach].flatMap(({ coaching }) => [
        coaching.trainerInvitationRelationIdGet(id),
        coaching.trainerInvitationRelationIdAcceptPost(id),
        coaching.trainerInvitationRelationIdDeclinePost(id),
      ]),
    ]
    // The requests can run side by side, since none of them may change anything.
    expect(await Promise.all(requests.map(refusal))).toEqual(requests.map(() => '403 forbidden'))
  })

  it('begins only between a coach and somebody else with an account', async () => {
    const user = await backend.signUp('user')
    // A pupil who exists only as the coach's entry and cannot answer an invitation.
    const { pupilId: withoutLogin } = await coach.coaching.trainerPost({})
    const requests = [
      user.coaching.trainerPupilInvitePost({ pupilId: coach.id }),
      user.coaching.trainerPost({}),
      user.coaching.trainerPupilGet(),
      coach.coaching.trainerPupilInvitePost({ pupilId: coach.id }),
      coach.coaching.trainerPupilInvitePost({ pupilId: withoutLogin }),
      coach.coaching.trainerTrainerRequestTrainerIdPost(user.id),
    ]
    // In the order of the requests: the first three fail because the caller is no coach. The other
    // three come from a coach but name an impossible partner: the coach, a pupil without a login,
    // and a user who is no coach.
    expect(await Promise.all(requests.map(refusal))).toEqual([
      '403 forbidden',
      '403 forbidden',
      '403 forbidden',
      '400 invalid_request',
      '400 invalid_request',
      '400 invalid_request',
    ])
  })
})

it('ends an invitation link after 30 days', async () => {
  const { id } = await coach.coaching.trainerPost({})
  const link = await coach.coaching.trainerGenerateInvitationLinkPost(id)
  // Exactly 30 days in milliseconds, so the link must already have ended at the limit itself. The
  // clock stays ahead afterwards, which a test added below would notice.
  backend.time.now += 30 * 86_400_000
  const late = await backend.signUp('late')
  const trainerInvitationToken = new URL(link).searchParams.get('invitation')
  // An expired token does not make the onboarding fail; it just leaves the newcomer without a
  // relation.
  await late.account.accountOnboardingPut({ trainerInvitationToken })
  expect(await late.coaching.trainerGet()).toEqual([])
})
