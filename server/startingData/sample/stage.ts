import { coachingHandlers } from '../../areas/coaching/handlers'
import { findAccount } from '../../context/account'
import { type Context, createContext, type Services } from '../../context/context'

/** The sample people go through the same operations as everybody, only at times long past. */
export type Actor = { id: string; at(time: number): Context }

export function actor(services: Services, id: string): Actor {
  const at = (time: number) =>
    createContext({ ...services, clock: () => time }, findAccount(services.database, id))
  return { id, at }
}

/** Gives the id of the relation. */
export function invitePupil(coach: Actor, pupil: Actor, time: number): string {
  const invitePupilCommand = { pupilId: pupil.id }
  return coachingHandlers.trainerPupilInvitePost({ invitePupilCommand }, coach.at(time)).id
}
