/*
 * Runs the stores of both sides of a coaching relation, and the coach's folders, against a test
 * session in which single answers can be held back, released late or lost. Each test brings a
 * store and the backend out of step and then checks the list that the store ends up with. Sessions
 * switch between coach and pupil through `signIn`, while calls on the account objects themselves
 * change the backend without passing through a store.
 */
import { expect, it } from 'vitest'
import { range } from '#/utils/lists'
import { startTestSession } from '../testSession'
import { useCoachProgramFolders } from './programFolderStore'
import { usePupilStore } from './pupilStore'
import { useTrainerStore } from './trainerStore'

const { signUp, signIn, hold } = await startTestSession()

/** An answer that tells how things stood before `change`, and comes after it. */
async function overtake(pattern: RegExp, fetch: () => Promise<unknown>, change: () => unknown) {
  // The hold is set before the fetch starts, so that the request can't slip past it.
  const answer = hold(pattern)
  const fetching = fetch()
  // The change may only start once the request has been handled; otherwise the list could already
  // contain it and the test would prove nothing.
  await answer.handled
  await change()
  answer.release()
  await fetching
}

it('a late list takes nothing back from a coach', async () => {
  signIn(await signUp('coach_free'))
  const pupils = usePupilStore.getState
  const command = (pupilName: string) => ({ trainerPupilInfo: { pupilName }, userInfo: {} })
  const { pupilId } = await pupils().createPupilAsync(command('Ida'))
  const gone = await pupils().createPupilAsync(command('Jan'))

  // The held list knows Ida and Jan. By the time it arrives, Ida has become Ingrid, Kim has been
  // added and Jan is gone, so taking it as it is would undo all three changes.
  await overtake(/GET \/trainer\/pupil$/, pupils().fetchPupilsAsync, async () => {
    await pupils().updatePupilAsync(pupilId, command('Ingrid'))
    await pupils().createPupilAsync(command('Kim'))
    await pupils().deletePupilAsync(gone.pupilId)
  })
  expect(
    pupils()
      .coops.map(({ pupilName }) => pupilName)
      .sort(),
  ).toEqual(['Ingrid', 'Kim'])

  const folders = useCoachProgramFolders.getState
  await overtake(/GET .*folder/i, folders().fetchFolders, () => folders().createFolder('Power'))
  expect(folders().folders).toMatchObject([{ name: 'Power' }])
})

it('a late list does not bring back a declined invitation', async () => {
  const [coach, pupil] = [await signUp('coach_free'), await signUp()]
  await pupil.account.accountOnboardingPut({})
  const { id } = await coach.coaching.trainerPupilInvitePost({ pupilId: pupil.id })
  signIn(pupil)
  const trainers = useTrainerStore.getState
  // Without this first fetch the store would hold no invitation that the decline could remove.
  await trainers().fetchTrainersAsync()
  await overtake(/GET \/trainer$/, trainers().fetchTrainersAsync, () =>
    trainers().declineCooperationAsync(id),
  )
  expect(trainers().coops).toEqual([])
})

it('leaves a coach with whoever had declined before when an invitation is taken back twice', async () => {
  const [coach, pupil] = [await signUp('coach_free'), await signUp()]
  await pupil.account.accountOnboardingPut({})
  signIn(coach)
  const pupils = usePupilStore.getState
  const { id, pupilId } = await pupils().invitePupilAsync(pupil.id)
  await pupil.coaching.trainerInvitationRelationIdDeclinePost(id)
  await pupils().resendInvitationAsync(id)
  // The first round finds the invitation sent and deletes it, which leaves the declined relation
  // on the backend. The second fetches that one, sees that it is not an open invitation and must
  // leave it alone.
  for (const _ of range(2)) await pupils().takeBackInvitationAsync(pupilId)
  const declined = [{ id, invitationStatus: 'InvitationDeclined' }]
  await expect.poll(() => pupils().coops).toMatchObject(declined)
})

it('shows a relation that has arrived although its answer was lost, to both sides', async () => {
  async function loseAnswer(pattern: RegExp, write: () => Promise<unknown>) {
    const answer = hold(pattern)
    // The lost answer can make the write reject, which must not end the test before the list is
    // checked.
    const writing = write().catch(() => {})
    await answer.handled
    answer.lose()
    await writing
  }
  const [coach, pupil] = [await signUp('coach_free'), await signUp()]
  signIn(coach)
  const command = { trainerPupilInfo: { pupilName: 'Ida' }, userInfo: {} }
  await loseAnswer(/POST \/trainer$/, () => usePupilStore.getState().createPupilAsync(command))
  // The store starts its refresh without waiting for it, so the list may fill only after the write
  // has settled.
  await expect.poll(() => usePupilStore.getState().coops).toMatchObject([{ pupilName: 'Ida' }])

  signIn(pupil)
  const { requestCooperationAsync } = useTrainerStore.getState()
  await loseAnswer(/POST .*request/, () => requestCooperationAsync(coach.id))
  await expect.poll(() => useTrainerStore.getState().coops).toMatchObject([{ trainerId: coach.id }])
})
