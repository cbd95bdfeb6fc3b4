/*
 * Checks which screen each kind of notification opens, and in which view of the app. The
 * navigation service is replaced by a fake that writes its view, route names and parameter values
 * into one string. Each table row sets a starting view, opens a record and compares that string.
 */
import { expect, it, vi } from 'vitest'
import { useUserStore } from '#/auth/userStore'
import { useTrainerStore } from '#/state/coach/trainerStore'
import type { UserNotification } from '#/state/notifications/notificationStore'
import { handleOpenNotification } from './openNotification'

/**
 * Hoisted because `vi.mock` is moved above the imports, and its factory has to find this object.
 */
const app = vi.hoisted(() => ({ view: '', opened: '' }))

vi.mock('#/navigation/navigationService', () => {
  const open = (...steps: unknown[]) => {
    // The last argument holds the parameters. Their values are flattened, so an empty `workoutIds`
    // leaves no trace: the steps LogsTab, WorkoutDetails and `{ workoutId: 'w', workoutIds: [] }`
    // end in "LogsTab WorkoutDetails w".
    const values = Object.values(steps.pop() as object).flat()
    app.opened = [app.view, ...steps, ...values].join(' ')
  }
  async function switchToCoach(isCoach: boolean) {
    // The view changes a tick late, so code that navigates without awaiting the switch is caught
    // with the old view in its string.
    await Promise.resolve()
    app.view = isCoach ? 'coach' : 'classic'
  }
  const isCoachView = () => app.view === 'coach'
  return { Navigation: { navigate: open, openInTab: open, switchToCoach, isCoachView } }
})

useUserStore.getState().setUser({ id: 'me' })
// The id matches `trainerPupilId` in `relation`, which is how the accepted invitation of another
// trainer leads to maja.
useTrainerStore.setState({ coops: [{ id: 'rel', trainer: { userName: 'maja' } }] as never })

const workout = { workoutId: 'w' }
const plan = { workoutProgramAssignment: { workoutProgramId: 'plan' } }
const relation = (invitationStatus: string, trainerId = 'other') => ({
  trainerPupilId: 'rel',
  trainerPupil: { invitationStatus, trainerId },
})

it.each([
  ['PupilWorkout', 'classic', 'coach PupilsTab PupilWorkoutDetails them w', workout],
  ['TrainerWorkout', 'coach', 'classic LogsTab WorkoutDetails w', workout],
  ['PlanAssignment', 'classic', 'classic Trenvo WorkoutPlanDetails plan', plan],
  ['PlanAssignment', 'coach', 'coach PlansTab WorkoutPlanDetails plan', plan],
  ['TrainerPupil', 'coach', 'coach CoachInvitation rel entry', relation('InvitationSent')],
  [
    'TrainerPupil',
    'classic',
    'coach PupilsTab PupilDetails them',
    relation('InvitationAccepted', 'me'),
  ],
  ['TrainerPupil', 'classic', 'classic PublicProfile maja', relation('InvitationAccepted')],
  ['TrainerPupil', 'coach', 'coach PublicProfile jonas', relation('PupilRequestReceived', 'me')],
  ['TrainerPupil', 'coach', '', relation('InvitationDeclined', 'me')],
])('%s in the %s view opens "%s"', async (notificationType, view, opened, details) => {
  Object.assign(app, { view, opened: '' })
  const sender = { id: 'them', userName: 'jonas' }
  // Being read already, the record skips the `markAsRead` step, and the test covers navigation
  // alone.
  const record = { id: 'entry', isRead: true, notificationType, sender, ...details }
  await handleOpenNotification(record as unknown as UserNotification)
  expect(app.opened).toBe(opened)
})
