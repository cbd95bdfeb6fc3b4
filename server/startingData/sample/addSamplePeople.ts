/*
 * Fills the coach's screens with pupils in different states: coached, archived, declined, invited,
 * asking and without a login. Each person joins with a clock set to a past time and then acts
 * through the coaching handlers at later times, all counted from one reading of the clock. The
 * coached lifter also gets a history, comments and a chat. Notifications are tidied last, when all
 * the steps that may cause them are done.
 */
import { coachingHandlers } from '../../areas/coaching/handlers'
import { createContext, type Services } from '../../context/context'
import { addAccount, type StartingAccount } from '../accounts'
import { addLifter } from './addLifter'
import { addChat, addComments } from './addTalk'
import { minute, timeOf } from './calendar'
import * as people from './people'
import { type Actor, actor, invitePupil } from './stage'

const day = 24 * 60 * minute

/** Somebody to look at in every screen. They all sign in with the password of this hash. */
export function addSamplePeople(
  services: Services,
  { coachId, hash }: { coachId: string; hash: string },
) {
  const now = services.clock()
  const inWeek = (week: number) => timeOf(now, { week, day: 0, hour: 8 })
  const coach = actor(services, coachId)

  // Only the clock of the services is replaced, so the account is created as of the given time in
  // the same database.
  function join(person: StartingAccount, time: number): Actor {
    const context = createContext({ ...services, clock: () => time }, undefined)
    return actor(services, addAccount(context, person, hash).id)
  }
  // Accepting needs the relation id that the invitation gives, and happens a minute after it.
  function takeOn(pupil: Actor, time: number) {
    const relationId = invitePupil(coach, pupil, time)
    coachingHandlers.trainerInvitationRelationIdAcceptPost({ relationId }, pupil.at(time + minute))
  }

  const lifter = join(people.lifter, inWeek(0))
  takeOn(lifter, inWeek(22))
  const trainerPupilInfo = {
    price: 120,
    contactDate: new Date(now + 3 * day).toISOString(),
    paymentDate: new Date(now + 12 * day).toISOString(),
    injuriesAndPostureDefects: 'Left shoulder pinches with a wide grip.',
    notes: 'Wants to bench 100 kg within a year. Trains after work.',
  }
  coachingHandlers.trainerPupilPupilIdPut(
    { pupilId: lifter.id, updatePupilCommand: { trainerPupilInfo } },
    coach.at(now),
  )
  // Coaching starts a day after the invitation was accepted, so the plan is assigned to somebody
  // who is already a pupil.
  const workouts = addLifter({ lifter, coach, now, coachedSince: inWeek(22) + day })
  addComments({ lifter, coach, workouts })
  addChat({ lifter, coach, workouts })

  const archived = join(people.pupils.archived, inWeek(2))
  takeOn(archived, inWeek(3))
  coachingHandlers.trainerPupilPupilIdArchivePut({ pupilId: archived.id }, coach.at(inWeek(18)))

  const declined = join(people.pupils.declined, inWeek(19))
  const relationId = invitePupil(coach, declined, inWeek(20))
  coachingHandlers.trainerInvitationRelationIdDeclinePost({ relationId }, declined.at(inWeek(21)))

  // Left unanswered, so that the invitation stays open.
  invitePupil(coach, join(people.pupils.invited, inWeek(24)), now - 2 * day)

  const asking = join(people.pupils.asking, inWeek(25))
  coachingHandlers.trainerTrainerRequestTrainerIdPost({ trainerId: coachId }, asking.at(now - day))

  const withoutLogin = {
    userInfo: { gender: 'Female', dateBirth: '1961-02-11T00:00:00.000Z', height: 166 },
    trainerPupilInfo: { pupilName: 'Ingrid Holm', price: 60, notes: 'Tuesdays at the studio.' },
  } as const
  coachingHandlers.trainerPost({ createPupilCommand: withoutLogin }, coach.at(inWeek(23)))

  // Nobody has half a year of unread news; and the coach has heard only of workouts under the plan.
  const { database } = services
  database.run`DELETE FROM notifications WHERE type = 'PupilWorkout' AND sentDate < ${inWeek(22)}`
  // Applies to everybody's notifications, not just the coach's. One sent four days ago counts as
  // read at the moment it was sent; one from yesterday keeps its state.
  database.run`UPDATE notifications SET readDate = sentDate WHERE sentDate < ${now - 3 * day}`
}
