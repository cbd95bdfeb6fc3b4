import type { Context } from '../../context'
import type { Events } from '../../events'
import { notify, repeatSilently } from '../notifications/notify'
import { trainerRelations } from './relations'

/** Coaches learn of their pupils' workouts, and pupils of what their coach has logged for them. */
export function tellOtherSide({ workout, ownerId }: Events['workoutLogged'], context: Context) {
  const { database, user } = context
  const workoutId = workout.id
  if (ownerId !== user.id) {
    return tellPupil(context, ownerId, workoutId, `logged a workout for you: ${workout.name}`)
  }
  for (const { trainerId, invitationStatus } of trainerRelations(database, ownerId)) {
    if (invitationStatus !== 'InvitationAccepted') continue
    notify(context, {
      type: 'PupilWorkout',
      to: trainerId,
      action: `logged a workout: ${workout.name}`,
      workoutId,
      link: `coach/pupils/workout/${ownerId}/${workoutId}`,
    })
  }
}

/** A pupil is told once that the coach has been at a workout; after that, only their apps are. */
export function tellOfChange({ workout, ownerId }: Events['workoutChanged'], context: Context) {
  const { database, user } = context
  const workoutId = workout.id
  if (ownerId === user.id) {
    for (const { trainerId } of trainerRelations(database, ownerId)) {
      repeatSilently(context, { type: 'PupilWorkout', to: trainerId, workoutId })
    }
  } else if (!repeatSilently(context, { type: 'TrainerWorkout', to: ownerId, workoutId })) {
    tellPupil(context, ownerId, workoutId, `corrected a workout of yours: ${workout.name}`)
  }
}

function tellPupil(context: Context, pupilId: string, workoutId: string, action: string) {
  notify(context, {
    type: 'TrainerWorkout',
    to: pupilId,
    action,
    workoutId,
    link: `classic/logs/workout/${workoutId}`,
  })
}
