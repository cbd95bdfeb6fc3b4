/*
 * Takes coaches and lifters through their relation end to end: invitation, registration by link,
 * acceptance, refusal, archiving and its end. One side acts in the page, and the other acts
 * through its API client or in a browser of its own. The helpers look for visible elements,
 * because earlier screens can stay in the page beneath the current one. `failOnce` breaks a single
 * request, so that a test can press the same button again and check that the second attempt
 * succeeds without leaving duplicates. What the server holds is polled where the page may still be
 * saving.
 */
import type { Page } from '@playwright/test'
import { workout } from '../server/testing/fixtures'
import { samplePerson } from './accounts'
import { type Account, expect, signUp, test } from './fixtures'
import { expectScreen } from './inSight'
import { signInByHand } from './signIn'
import { startUpEnded } from './waiting'

const PUPILS = '/coach/pupils'

/**
 * Several screens can hold a button of the same name. The last visible one is taken as belonging
 * to the screen on top, and picking one also avoids the error that a click on several matches
 * gives.
 */
const shown = (page: Page, role: 'button' | 'checkbox' | 'tab', name: string | RegExp) =>
  page.getByRole(role, { name, exact: true }).filter({ visible: true }).last()
const press = (page: Page, name: string | RegExp) => shown(page, 'button', name).click()
const choose = (page: Page, name: string) => page.getByRole('menuitem', { name }).click()
const field = (page: Page, name: string) => page.getByRole('textbox', { name })
const rows = (page: Page) => page.getByTestId('pupil-row').filter({ visible: true })
const expectToast = (page: Page, text: string) =>
  expect(page.getByTestId('toastText')).toContainText(text)

/**
 * The text must fit a single visible row, since a click on several matches fails.
 */
async function fromMenuOf(page: Page, pupil: string, entry: string) {
  await rows(page).filter({ hasText: pupil }).click({ button: 'right' })
  await choose(page, entry)
}

/** Cuts the next request of this kind, and only that one. */
async function failOnce(page: Page, method: string, address: RegExp) {
  let hasFailed = false
  await page.route(address, (route) => {
    // Other methods on the same address pass through without using up the failure, so a GET before
    // the PUT changes nothing.
    if (hasFailed || route.request().method() !== method) return route.fallback()
    hasFailed = true
    return route.abort()
  })
}

/**
 * With a pupil's id the workout is logged for that pupil by the account that calls; without one it
 * is the account's own.
 */
async function logWorkout({ api }: Account, name: string, pupilId?: string) {
  const [exercise] = await api.exercises.exerciseGet()
  await api.workouts.v2WorkoutPost(workout({ [exercise!.id]: [[60, 5]] }, { name }), pupilId)
}

test('a user becomes a coach, follows a lifter who accepts, and loses sight of them at the end', async ({
  page,
  signIn,
  openBrowser,
}) => {
  test.slow()
  const [coach, lifter] = [await signIn(), await signUp()]
  const { userName } = lifter.user
  await logWorkout(lifter, 'Push')

  await page.goto('/migrate-to-trainer-intro')
  for (const _page of [1, 2, 3]) await press(page, 'Next')
  // This page asks for a choice, so Next stays disabled until a service is ticked.
  await expect(shown(page, 'button', 'Next')).toBeDisabled()
  await shown(page, 'checkbox', /Training plan/).click()
  await shown(page, 'checkbox', /Online guidance/).click()
  await press(page, 'Next')
  await shown(page, 'checkbox', /Hybrid/).click()
  await failOnce(page, 'PUT', /\/User$/i)
  await press(page, 'Switch to trainer account')
  await expectToast(page, 'Unexpected error')
  await expectScreen(page, 'MigrateToTrainerIntro')
  // Pressed again without new answers: the failure must have kept the services chosen before.
  await press(page, 'Switch to trainer account')
  await expect(page.getByText('Add your first trainee')).toBeVisible()
  expect((await coach.api.user.userGet()).services).toEqual(['TRAINING_PLAN', 'ONLINE_GUIDANCE'])

  await press(page, 'Add')
  await choose(page, 'Find on Trenvo')
  await page.getByRole('searchbox').fill(userName)
  await press(page, new RegExp(userName))
  await press(page, 'Send')
  await expect(rows(page)).toContainText('Invited at')

  const other = await openBrowser(lifter)
  await other.goto(`/p/${coach.user.userName}`)
  await press(other, 'View invitation')
  await press(other, 'Accept')
  await expectScreen(other, 'PublicProfile')
  await expect(other.getByText('wants to be your coach')).toHaveCount(0)

  // The coach's page still shows the invitation as it was sent. The reload fetches the accepted
  // relation, whose row tells of the last workout.
  await page.reload()
  await expect(rows(page)).toContainText('Last workout')
  await startUpEnded(page)

  // Deleting is offered among the archived pupils, so the row has to be archived first and then
  // found in that list.
  await fromMenuOf(page, userName, 'Archive')
  await press(page, 'Archive')
  await press(page, 'Archived')
  await rows(page).getByRole('button', { name: 'More options' }).click()
  await choose(page, 'Delete')
  await press(page, 'Delete')
  await expect(rows(page)).toHaveCount(0)

  // A new login, whose token names the coach's role.
  const { api } = await samplePerson(coach.email)
  await expect.poll(() => lifter.api.coaching.trainerGet()).toEqual([])
  // The token has the coach's role, so the refusal comes from the ended relation and not from a
  // missing role.
  await expect(api.workouts.v2WorkoutGet(lifter.id)).rejects.toMatchObject({ status: 403 })
})

test('a pupil without an account registers through the link and finds their history', async ({
  page,
  context,
  signIn,
  openBrowser,
  consoleErrors,
}) => {
  test.slow()
  // The page writes the link to the clipboard, and the test reads it from there.
  await context.grantPermissions(['clipboard-read', 'clipboard-write'])
  const coach = await signIn({ role: 'coach' })
  await page.goto(PUPILS)
  await press(page, 'Add')
  await choose(page, 'Create new pupil')
  await field(page, "Pupil's name").fill('Ingrid')
  await field(page, 'Email').fill('ingrid+gym@example.fitness')
  await field(page, 'Price').fill('fifty')
  await press(page, 'Save')
  await expect(field(page, 'Price')).toHaveAccessibleName('Price. The price must be a number')
  // A comma is accepted as the decimal sign: '49,5' must reach the server as the number 49.5.
  await field(page, 'Price').fill('49,5')
  await field(page, "Pupil's name").focus()
  // The page scrolls down to the field, which must not end the typing.
  await field(page, 'Notes').focus()
  // The pauses between the keys leave time for the scrolling to interfere. Typed at once, the word
  // could be complete before it starts.
  await page.keyboard.type('Climbs', { delay: 50 })
  await expect(field(page, 'Notes')).toHaveValue('Climbs')
  await press(page, 'Save')
  await expect.poll(() => coach.api.coaching.trainerPupilGet()).toMatchObject([{ price: 49.5 }])
  await expectScreen(page, 'PupilDetails')
  const [relation] = await coach.api.coaching.trainerPupilGet()
  // The pupil has no account yet, but does have an id to log for. This workout is the history that
  // the newcomer must find after accepting.
  await logWorkout(coach, 'First steps', relation!.pupilId)

  await page.goto(PUPILS)
  await expect(rows(page)).toContainText('Unregistered')
  await fromMenuOf(page, 'Ingrid', 'Generate registration link')
  await expectToast(page, 'Copied')
  const message = await page.evaluate(() => navigator.clipboard.readText())
  expect(message).toContain('Hi Ingrid')
  await rows(page).click()
  await shown(page, 'tab', 'Logs').click()
  await shown(page, 'tab', 'Plans').click()

  // The link is the last line of the copied message, after the greeting.
  const link = message.split('\n').at(-1)!
  // Someone else opens the link first and rejects it. It has to stay valid for the newcomer all
  // the same.
  const friend = await openBrowser(await signUp())
  await friend.goto(link)
  await press(friend, 'Reject')
  await friend.getByRole('dialog').getByRole('button', { name: 'Reject' }).click()
  await expectScreen(friend, 'TrenvoScreen')

  // Not yet onboarded, so the sign-in leads into the questions. The link must outlast both, which
  // the invitation shown after Finish proves.
  const newcomer = await signUp({ onboarded: false })
  const other = await openBrowser()
  await other.goto(link)
  await signInByHand(other, newcomer)
  await press(other, 'Press to start')
  await shown(other, 'checkbox', /^User/).click()
  await press(other, 'gender female')
  for (const answer of [/^Powerlifting/, /^Beginner/, /^Gain muscle/]) {
    await shown(other, 'checkbox', answer).click()
  }
  for (const step of ['Birth', 'Weight', 'GoalWeight', 'UserName']) {
    await press(other, 'Next')
    // Awaiting the screen keeps the next press from hitting the Next button of the page that is
    // just leaving.
    await expectScreen(other, `Onboarding${step}`)
  }
  await other.getByRole('textbox').fill(newcomer.email.split('@')[0]!)
  await press(other, 'Finish')
  await expectScreen(other, 'CoachInvitation')
  // Registering alone hands over nothing: the workout belongs to the account only after Accept.
  expect(await newcomer.api.workouts.workoutGet()).toEqual([])
  await press(other, 'Accept')
  await expectScreen(other, 'TrenvoScreen')
  await shown(other, 'tab', 'Logs').click()
  await expect(other.getByText('First steps')).toBeVisible()
  // The coach's screen has gone on with the new account beneath another tab.
  await shown(page, 'tab', 'Trainees').click()
  // The address has changed from the id of the pupil without an account to that of the newcomer's
  // account.
  await expect(page).toHaveURL(new RegExp(newcomer.id))
  await expect(page.getByText('First steps').filter({ visible: true }).last()).toBeVisible()

  // The coach's page may still be asking for the new account's data.
  consoleErrors.allow(new RegExp(`403 .*${newcomer.id}`))
  // Declining also ends a relation that was accepted, and the link ends with it. For the coach the
  // same link still opens the pupil's details.
  await newcomer.api.coaching.trainerInvitationRelationIdDeclinePost(relation!.id)
  for (const reader of [other, friend]) {
    await reader.goto(link)
    await expect(reader.getByText('This invitation is no longer valid')).toBeVisible()
  }
  await page.goto(link)
  await expectScreen(page, 'PupilDetails')
})

test('a typed address invites its account once, also when the details fail to follow', async ({
  page,
  signIn,
}) => {
  const [coach, lifter] = [await signIn({ role: 'coach' }), await signUp()]
  await page.goto(`${PUPILS}/pupil-form`)
  await field(page, "Pupil's name").fill('Ann')
  // In capitals, so the account is found only if the case of an address doesn't matter.
  await field(page, 'Email').fill(lifter.email.toUpperCase())
  await field(page, 'Notes').fill('Shy')
  // The invitation goes out before this request, which carries the details. The second Save must
  // therefore add the details without inviting again.
  await failOnce(page, 'PUT', /\/trainer\/pupil\//)
  await press(page, 'Save')
  await expectToast(page, 'Something went wrong')
  await press(page, 'Save')
  await expectToast(page, 'An invitation has been sent')

  await page.goto(PUPILS)
  await expect(rows(page)).toContainText('Shy')
  await fromMenuOf(page, 'Ann', 'Edit')
  await expect(field(page, 'Email')).not.toBeEditable()
  await field(page, 'Notes').fill('')
  await press(page, 'Save')
  await expect(rows(page)).not.toContainText('Shy')
  // The array must match in length too, so a second relation from the repeated Save would fail
  // here.
  expect(await coach.api.coaching.trainerPupilGet()).toMatchObject([{ pupilId: lifter.id }])
})

test('a pupil whose form is closed while it is saved opens nothing later', async ({
  page,
  signIn,
}) => {
  await signIn({ role: 'coach' })
  await page.goto(PUPILS)
  await press(page, 'Add')
  await choose(page, 'Create new pupil')
  await field(page, "Pupil's name").fill('Ingrid')
  await field(page, 'Email').fill('ingrid@example.fitness')
  const closed = Promise.withResolvers<void>()
  // Holds the creation until the form has been left, so the answer arrives when its screen is
  // gone.
  await page.route(/\/trainer$/, (route) => closed.promise.then(() => route.continue()))
  await press(page, 'Save')
  await page.goBack()
  await press(page, 'Discard changes')
  await expectScreen(page, 'PupilList')
  closed.resolve()
  // The row appears once the held request has gone through. If the late answer opened the pupil's
  // details, the form expected next would not be in sight.
  await fromMenuOf(page, 'Ingrid', 'Edit')
  await expectScreen(page, 'NewPupil')
})

test('a lifter declines an invitation, then asks for coaching and is accepted', async ({
  page,
  signIn,
  openBrowser,
}) => {
  test.slow()
  const [lifter, coach] = [await signIn(), await signUp({ role: 'coach' })]
  await coach.api.coaching.trainerPost({ trainerPupilInfo: { pupilName: 'Ingrid' } })
  await coach.api.coaching.trainerPupilInvitePost({ pupilId: lifter.id })
  await page.goto('/classic/profile/notifications')
  await page.getByText(coach.user.userName).filter({ visible: true }).first().click()
  await failOnce(page, 'POST', /decline$/)
  // The first press opens a dialog, and the button inside it decides. Its label depends on whether
  // an invitation is refused or a cooperation ended.
  async function reject(button = 'Reject') {
    await press(page, 'Reject')
    await page.getByRole('dialog').getByRole('button', { name: button }).click()
  }
  await reject()
  await expectToast(page, 'Unexpected error')
  // The dialog has to close after a failure as well, or it would cover the button that the second
  // attempt needs.
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await expectScreen(page, 'CoachInvitation')
  await reject()
  await expectScreen(page, 'Notifications')
  await expect(page.getByRole('dialog')).toHaveCount(0)

  await page.goto('/classic/profile/find-coach')
  await page.getByRole('searchbox').fill(coach.user.userName)
  await press(page, new RegExp(coach.user.userName))
  await press(page, 'Start cooperation')
  await press(page, 'Cancel invitation')
  await page.getByRole('dialog').getByRole('button', { name: 'Cancel invitation' }).click()
  // Asking again right after taking the request back must work, so the cancelled one may not stand
  // in its way.
  await press(page, 'Start cooperation')
  await expect(shown(page, 'button', 'Cancel invitation')).toBeVisible()

  const other = await openBrowser(coach)
  await other.goto(PUPILS)
  await shown(other, 'tab', 'Pending').click()
  await expect(rows(other)).toContainText('Ingrid')
  await shown(other, 'tab', 'Received').click()
  await rows(other).click()
  await press(other, 'Accept')
  await expect
    .poll(() => lifter.api.coaching.trainerGet())
    .toMatchObject([{ invitationStatus: 'InvitationAccepted' }])
  await expectScreen(other, 'PupilDetails')

  await page.goto('/classic/profile')
  await press(page, new RegExp(coach.user.userName))
  await press(page, 'Cooperation')
  await reject('End cooperation')
  await expect(shown(page, 'button', 'Start cooperation')).toBeVisible()
  // The coach's token is unchanged and still has the role; the end of the cooperation alone takes
  // the access away.
  await expect(coach.api.workouts.v2WorkoutGet(lifter.id)).rejects.toMatchObject({ status: 403 })
})

test('a coach restores a pupil, invites them again and takes that back', async ({
  page,
  signIn,
}) => {
  const [{ api }, lifter] = [await signIn({ role: 'coach' }), await signUp()]
  const { userName } = lifter.user
  const { id } = await api.coaching.trainerPupilInvitePost({ pupilId: lifter.id })
  await lifter.api.coaching.trainerInvitationRelationIdDeclinePost(id)
  // The relation is both declined and archived at the start, so restoring and inviting again are
  // two separate steps below.
  await api.coaching.trainerPupilPupilIdArchivePut(lifter.id)
  await page.goto(PUPILS)
  await startUpEnded(page)
  await press(page, 'Archived')
  await fromMenuOf(page, userName, 'Restore')
  await expect(rows(page)).toHaveCount(0)
  // Back to the main list, where the restored pupil must have appeared without a reload.
  await page.goBack()
  await fromMenuOf(page, userName, 'Invite again')
  await expect
    .poll(() => lifter.api.coaching.trainerGet())
    .toMatchObject([{ invitationStatus: 'InvitationSent', isArchived: false }])

  await page.goto(`/p/${userName}`)
  await press(page, 'Cancel invitation')
  await expect(page.getByText('Cooperation invitation sent')).toHaveCount(0)
  // An invitation that is taken back leaves no relation behind, not even a declined one.
  await expect.poll(() => lifter.api.coaching.trainerGet()).toEqual([])
})
