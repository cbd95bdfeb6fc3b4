import type { Context } from '../../context'
import type { Events } from '../../events'
import { notify, repeatSilently } from '../notifications/notify'
import type { NewsText } from '../notifications/texts'
import { trainerRelations } from './relations'

/** Coaches learn of their pupils' workouts, and pupils of what their coach has logged for them. */
export function tellOtherSide({ workout, ownerId }: Events['workoutLogged'], context: Context) {
  const { database, user } = context
  if (ownerId !== user.id) return tellPupil(context, ownerId, workout, 'loggedForYou')
  for (const { trainerId, invitationStatus } of trainerRelations(database, ownerId)) {
    if (invitationStatus !== 'InvitationAccepted') continue
    notify(context, {
      type: 'PupilWorkout',
      to: trainerId,
      text: 'logged',
      quote: workout.name,
      workoutId: workout.id,
      link: `coach/pupils/workout/${ownerId}/${workout.id}`,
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
    tellPupil(context, ownerId, workout, 'corrected')
  }
}

function tellPupil(
  context: Context,
  pupilId: string,
  { id: workoutId, name: quote }: Events['workoutLogged']['workout'],
  text: NewsText,
) {
  notify(context, {
    type: 'TrainerWorkout',
    to: pupilId,
    text,
    quote,
    workoutId,
    link: `classic/logs/workout/${workoutId}`,
  })
}
