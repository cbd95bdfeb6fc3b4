/*
 * Runs `updateRelation` against a test session with real accounts for a coach and pupils. The
 * tests cover changes that meet each other, a pupil whose identifier changes by registering, and a
 * relation that is replaced or ended. In each, `edited` is deliberately an outdated copy, and the
 * outcome is read back through the coach's API, not from the store.
 */
import { expect, it } from 'vitest'
import { isGone } from '#/services/feedback/reportFailure'
import { usePupilStore } from '#/state/coach/pupilStore'
import { startTestSession } from '#/state/testSession'
import { updateRelation } from './updateRelation'

const { signUp, signIn, cut } = await startTestSession()

it('keeps each of several changes made at once, past one that fails', async () => {
  const coach = await signUp('coach_free')
  signIn(coach)
  // These texts are the base of the later merge, as `edited` holds them.
  const trainerPupilInfo = { pupilName: 'Ida', notes: 'Old', injuriesAndPostureDefects: 'Knee' }
  const { createPupilAsync } = usePupilStore.getState()
  const edited = await createPupilAsync({ trainerPupilInfo, userInfo: {} })

  // On another device of the coach.
  const changed = { ...trainerPupilInfo, notes: 'Newer', price: 50 }
  // The other device changes the notes and adds a price, neither of which `edited` knows of.
  const command = { trainerPupilInfo: changed, userInfo: {} }
  await coach.coaching.trainerPupilPupilIdPut(edited.pupilId, command)

  // This has to follow the PUT above, which must succeed. Of the three updates below only the
  // first is to fail.
  cut(/PUT/)
  // The updates start together, so they would overwrite each other if they didn't wait in turn.
  // `allSettled` lets the rejected one stand beside the others.
  const updates = await Promise.allSettled([
    updateRelation(edited, { pupilName: 'Lost' }),
    updateRelation(edited, { notes: 'New' }),
    updateRelation(edited, { injuriesAndPosture: '' }),
  ])

  expect(updates.map(({ status }) => status)).toEqual(['rejected', 'fulfilled', 'fulfilled'])
  // The notes were "Old" in the copy, "Newer" in the store and "New" in the edit, so both new
  // texts are kept. The injuries were changed only by the edit, so emptying them holds. The price
  // survives because the relation is fetched before it is written.
  expect(await coach.coaching.trainerPupilGet()).toMatchObject([
    { pupilName: 'Ida', notes: 'Newer\nNew', injuries: '', price: 50 },
  ])
})

it('reaches a pupil who has registered since the coach began to write', async () => {
  const coach = await signUp('coach_free')
  signIn(coach)
  // This copy keeps the `pupilId` from before the registration, while the relation's `id` stays
  // the same.
  const edited = await usePupilStore.getState().createPupilAsync({})
  const link = await coach.coaching.trainerGenerateInvitationLinkPost(edited.id)
  const pupil = await signUp()
  const trainerInvitationToken = new URL(link).searchParams.get('invitation')
  await pupil.account.accountOnboardingPut({ trainerInvitationToken })
  await pupil.coaching.trainerInvitationRelationIdAcceptPost(edited.id)
  await updateRelation(edited, { notes: 'Knee' })
  expect(await coach.coaching.trainerPupilGet()).toMatchObject([
    { pupilId: pupil.id, notes: 'Knee' },
  ])
})

it('reaches the relation that an old registration link has put in place of the edited one', async () => {
  const [coach, pupil] = [await signUp('coach_free'), await signUp()]
  await pupil.account.accountOnboardingPut({})
  signIn(coach)
  const { createPupilAsync, invitePupilAsync } = usePupilStore.getState()
  // There are two relations with one person: this one, made by a form, and the next, made by
  // inviting the account. Accepting the first through its link leaves only that one.
  const { id } = await createPupilAsync({ trainerPupilInfo: { notes: 'Shy' } })
  const edited = await invitePupilAsync(pupil.id)
  const link = await coach.coaching.trainerGenerateInvitationLinkPost(id)
  const trainerInvitationToken = new URL(link).searchParams.get('invitation')
  await pupil.account.accountOnboardingPut({ trainerInvitationToken })
  await pupil.coaching.trainerInvitationRelationIdAcceptPost(id)
  await updateRelation(edited, { notes: 'Knee' })
  // `edited` had no notes, so "Knee" counts as added and joins the "Shy" of the relation that
  // remains.
  expect(await coach.coaching.trainerPupilGet()).toMatchObject([{ id, notes: 'Shy\nKnee' }])

  await coach.coaching.trainerPupilPupilIdDelete(pupil.id)
  // The rejection is turned into a value so that its kind can be checked.
  const failure = await updateRelation(edited, { notes: 'Back' }).catch((reason) => reason)
  expect(isGone(failure)).toBe(true)
})
