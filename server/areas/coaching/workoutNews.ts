import type { Context } from '../../context/context'
import type { Events } from '../../context/events'
import type { Database } from '../../database/database'
import { notify, refreshSilently, repeatSilently } from '../notifications/notify'
import type { NewsText } from '../notifications/texts'
import { trainerRelations } from './relations'

type Workout = Events['workoutLogged']['workout']

/** Coaches learn of their pupils' workouts, and pupils of what their coach has logged for them. */
export function tellOtherSide({ workout, ownerId }: Events['workoutLogged'], context: Context) {
  const { database, user } = context
  if (ownerId !== user.id) return tellPupil(context, ownerId, workout, 'loggedForYou')
  for (const trainerId of coachesOf(database, ownerId)) {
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
  const { user } = context
  const workoutId = workout.id
  if (ownerId === user.id) {
    refreshCoaches(context, workout)
  } else if (!repeatSilently(context, { type: 'TrainerWorkout', to: ownerId, workoutId })) {
    tellPupil(context, ownerId, workout, 'corrected')
  }
}

/** A deleted workout leaves the coaches' lists too, or they would go on working at it. */
export function tellOfDeletion({ workout, ownerId }: Events['workoutDeleted'], context: Context) {
  if (ownerId === context.user.id) refreshCoaches(context, workout, true)
}

/** Coaches have no entry about what they have logged themselves. */
function refreshCoaches(
  context: Context,
  { id: workoutId, name: quote }: Workout,
  hasEnded = false,
) {
  for (const to of coachesOf(context.database, context.user.id)) {
    const news = { type: 'PupilWorkout', text: 'logged', quote, workoutId } as const
    refreshSilently(context, { ...news, to, hasEnded })
  }
}

const coachesOf = (database: Database, pupilId: string) =>
  trainerRelations(database, pupilId)
    .filter(({ invitationStatus }) => invitationStatus === 'InvitationAccepted')
    .map(({ trainerId }) => trainerId)

function tellPupil(
  context: Context,
  pupilId: string,
  { id: workoutId, name: quote }: Workout,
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
