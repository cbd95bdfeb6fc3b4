/*
 * Plays through what people see of one another: the feed, posts, likes, comments, profiles and
 * user names. One account is used on the page, while others act through their api or in a second
 * browser. Short locator helpers find posts, fields and texts on the screen in front. Where an
 * answer and the user's next step race each other, a test holds the request back in a route until
 * a promise resolves, so the race ends the same way in every run.
 */
import type { Locator, Page } from '@playwright/test'
import { randomId } from '#/utils/ids'
import { range } from '#/utils/lists'
import { testWorkout } from '#/workout/history/testWorkout'
import { press, workout } from '../server/testing/fixtures'
import { type Account, expect, signUp, test } from './fixtures'
import { button, expectScreen } from './inSight'
import { startUpEnded, watchPushes } from './waiting'
import {
  cell,
  cutBackend,
  finishWorkout,
  loadLibrary,
  resumeWorkout,
  storedWorkout,
  typeKeys,
} from './workoutSteps'

/**
 * An earlier screen may stay in the document while it is hidden. Without this filter its texts and
 * buttons would match as well, and Playwright refuses to act on more than one element.
 */
const shown = (locator: Locator) => locator.filter({ visible: true })
/**
 * For a string, exact asks for the whole text in the same letter case. For a pattern it has no
 * effect.
 */
const text = (page: Page, words: string | RegExp) => shown(page.getByText(words, { exact: true }))
/**
 * Counts on a single visible field. On a form with several, the caller has to choose, as the test
 * of the coach's choices does with first().
 */
const field = (page: Page) => shown(page.getByRole('textbox'))
const article = (page: Page, hasText: string) =>
  shown(page.getByRole('article')).filter({ hasText })
const photo = (within: Page | Locator) => shown(within.locator('img[src*="/images/"]')).first()

/** All tests share one feed, and the posts of the others would push these out of sight. */
async function openFeedOf(page: Page, ...authors: Account[]) {
  // Has to be in place before the page is opened, so that the first answer is filtered already.
  // The request still reaches the backend, and only the posts of other authors are taken out of
  // its answer.
  await page.route('**/posts/feed', async (route) => {
    const posts: { userId: string }[] = await (await route.fetch()).json()
    await route.fulfill({
      json: posts.filter(({ userId }) => authors.some(({ id }) => id === userId)),
    })
  })
  await page.goto('/feed')
}

/**
 * Finds the post by the label that carries its author's user name. Being a locator, it stays good
 * after a reload or a way back. An author with two posts in the feed would make it ambiguous.
 */
const postBy = (page: Page, { user }: Account) =>
  page.getByRole('article').filter({ has: page.getByLabel(user.userName) })

/** A picture that the backend does not take as it is. */
const bitmap = {
  name: 'photo.bmp',
  mimeType: 'image/bmp',
  buffer: Buffer.from(
    'Qk06AAAAAAAAADYAAAAoAAAAAQAAAAEAAAABABgAAAAAAAQAAAAAAAAAAAAAAAAAAAAAAAAA////AA==',
    'base64',
  ),
}

const FAILED = /unexpected error/i

/**
 * Makes the profile public. The posts of a private one are kept from other people, as a test below
 * shows.
 */
const openProfile = ({ api }: Account) => api.account.accountSettingsPublicProfilePut(true)

async function newPost(author: Account) {
  const { api } = author
  await openProfile(author)
  // A post is made from a stored workout, so the workout goes first. Within this function its name
  // hides the imported helper workout.
  const workout = await api.workouts.v2WorkoutPost(testWorkout({ id: randomId(), records: [] }))
  return api.posts.postsWorkoutIdPost(workout.id)
}

async function comment(page: Page, words: string) {
  await field(page).fill(words)
  await field(page).press('Enter')
}

/**
 * The return to EditProfile is the sign that the form was saved, for one that fails stays open.
 * After this a test can ask the backend once, without polling.
 */
async function done(page: Page) {
  await button(page, 'Done').click()
  await expectScreen(page, 'EditProfile')
}

test('a logged workout is found, liked and commented on, and its author hears of it', async ({
  page,
  signIn,
  openBrowser,
}) => {
  // Triples the time limit, as the test records a workout and then moves between two browsers.
  test.slow()
  const ann = await signIn()
  await openProfile(ann)
  const find = await loadLibrary(ann)
  // The press starts with one set to be filled in by hand, the pull-ups with a set of 10 that is
  // already done with no added weight.
  await resumeWorkout(page, [
    { exercise: find('Barbell Bench Press'), sets: 1 },
    { exercise: find('Pull-Up'), sets: [{ weight: '0', reps: '10', wasDone: true }] },
  ])
  await cell(page, 'weight', 0, 0).click()
  // The keys give 80 as the weight and 8 as the repetitions, which the reader later sees as 8x80.
  await typeKeys(page, '80⏎8⏎')
  await page.keyboard.press('Escape')
  await finishWorkout(page)
  await storedWorkout(ann)
  const pushes = watchPushes(page)
  await page.goto('/classic/profile/notifications')
  // The channel has to be open before the reader acts, or the news of the comment could pass by
  // unseen.
  await pushes.subscribed()

  const reader = await signUp()
  // The reader's weight says nothing about what the author has pulled up.
  await reader.api.weights.weightMeasurementPost({ weight: 100 })
  const other = await openBrowser(reader)
  await openFeedOf(other, ann)
  const post = postBy(other, ann)
  // Label and value run together in the text. The value is a dash because the pull-ups count with
  // the author's body weight, and she has recorded none.
  await expect(post).toContainText('Volume-')
  await post.getByText('Push', { exact: true }).click()
  await expect(text(other, '8x80')).toBeVisible()
  await other.goBack()
  await button(post, 'Like').click()
  await button(post, 'Comments').click()
  await comment(other, 'Strong!')
  await expect(article(other, 'Strong!')).toBeVisible()
  await other.goBack()
  await expect(button(post, 'Comments, 1')).toBeVisible()

  // This page has not been reloaded since the comment was written, so the notice must have come as
  // a push.
  await button(page, /commented/).click()
  await expectScreen(page, 'Comments')
  await button(article(page, 'Strong!'), 'Like').click()
  await expect(text(page, 'Likes 1')).toBeVisible()

  await openFeedOf(page, ann)
  // The 1 is the reader's like. The button must not be pressed for the author, who has not liked
  // her own post.
  await expect(button(postBy(page, ann), 'Like, 1')).toHaveAttribute('aria-pressed', 'false')
  await expect(button(post, 'More options')).toHaveCount(0)
  await button(postBy(page, ann), 'More options').click()
  // What is cancelled is not published.
  for (const [leave, photos] of [
    ['Cancel', 0],
    ['Done', 1],
  ] as const) {
    await button(page, 'Edit').click()
    // Waits for the file chooser before the click that opens it, since the event may come at once.
    const picker = page.waitForEvent('filechooser')
    await button(page, 'Add photo').click()
    await (await picker).setFiles('server/startingData/pictures/barbell.webp')
    await expect(button(page, 'Edit Photo')).toBeVisible()
    await button(page, leave).click()
    // photo() ends in first(), so this count is 0 or 1 however many pictures the post holds.
    await expect(photo(postBy(page, ann))).toHaveCount(photos)
    // Opens the menu again at the end of a round: the second round needs Edit from it, and the
    // lines after the loop need Delete.
    await button(postBy(page, ann), 'More options').click()
  }
  await button(page, 'Delete').click()
  // The first Delete belongs to the menu, the second to the question that follows. Without waiting
  // for the menu to go, the second press could land on it again.
  await expect(button(page, 'Edit')).toBeHidden()
  await button(page, 'Delete').click()
  await expect(postBy(page, ann)).toHaveCount(0)
  await expect.poll(() => ann.api.posts.postsUserUserIdGet(ann.id)).toEqual([])
})

test("the feed counts exercises of the author's own", async ({ page, signIn }) => {
  const [, friend] = [await signIn(), await signUp()]
  await openProfile(friend)
  // An exercise that is not public is missing from the reader's library, so the app has to ask for
  // it by its id.
  const own = await friend.api.exercises.exercisePost({ ...press, isPublic: false })
  await friend.api.workouts.v2WorkoutPost(workout({ [own.id]: [[40, 8]] }))
  const seen = Promise.withResolvers<void>()
  // Holds that question back until seen is resolved, so the post has to appear first without
  // knowing the exercise.
  await page.route(`**/Exercise/${own.id}`, (route) => seen.promise.then(() => route.continue()))
  await openFeedOf(page, friend)
  await expect(postBy(page, friend)).toContainText('Volume-')
  seen.resolve()
  // One set of 8 repetitions with 40 kg makes 320 kg. The post on screen has to catch up without a
  // reload.
  await expect(postBy(page, friend)).toContainText('320 kg')
  await page.reload()
  await startUpEnded(page)
  await expect(postBy(page, friend)).toContainText('320 kg')
})

for (const { role, volume } of [
  { role: 'lifter', volume: '-' },
  { role: 'coach', volume: '800 kg' },
] as const) {
  test(`of a friend's pull-ups a ${role} reads the volume ${volume}`, async ({ page, signIn }) => {
    const [friend, reader] = [await signUp(), await signUp({ role })]
    await openProfile(friend)
    // The reader's own weight is there to mislead: counted with it, ten pull-ups would come to 600
    // kg.
    await reader.api.weights.weightMeasurementPost({ weight: 60 })
    if (role === 'coach') {
      // The relation takes two steps. The coach invites, and the pupil accepts under the id that
      // the invitation returned.
      const { id } = await reader.api.coaching.trainerPupilInvitePost({ pupilId: friend.id })
      await friend.api.coaching.trainerInvitationRelationIdAcceptPost(id)
    }
    const pullUp = (await loadLibrary(friend))('Pull-Up')
    // With 80 kg of body weight and nothing added, 10 pull-ups make 800 kg. The coach reads that
    // number, while a lifter gets a dash.
    await friend.api.weights.weightMeasurementPost({ weight: 80 })
    await friend.api.workouts.v2WorkoutPost(workout({ [pullUp.id]: [[0, 10]] }))
    await signIn(reader)
    await openFeedOf(page, friend)
    await expect(postBy(page, friend)).toContainText(`Volume${volume}`)
    await postBy(page, friend).getByText('Workout', { exact: true }).click()
    await expectScreen(page, 'WorkoutPost')
    await expect(text(page, volume)).toBeVisible()
  })
}

test('the posts of a private profile stay hidden', async ({ page, signIn, consoleErrors }) => {
  consoleErrors.allow(/status of 403/)
  const [me, shy] = [await signIn(), await signUp()]
  await newPost(me)
  const post = await newPost(shy)
  // Comes after newPost, which makes the profile public. So the post exists before its author
  // withdraws.
  await shy.api.account.accountSettingsPublicProfilePut(false)

  await openFeedOf(page, me, shy)
  // Once the own post is visible the feed has loaded, and only then does the absence of the other
  // one prove anything.
  await expect(postBy(page, me)).toBeVisible()
  await expect(postBy(page, shy)).toHaveCount(0)
  // The direct address must give no more away than the feed: the refusal is shown as if there were
  // no such post.
  await page.goto(`/feed/posts/${post.id}/${post.workoutId}`)
  await expect(text(page, 'Post Not Found')).toBeVisible()
})

test('only the backend can say that there is no such record, on a new device too', async ({
  page,
  signIn,
  consoleErrors,
}) => {
  const [, friend] = [await signIn(), await signUp()]
  const { id } = await newPost(friend)
  const { userName } = friend.user
  consoleErrors.allow(/status of 404/)
  // The first two records exist but are new to this browser. The third has a random id, so the
  // backend itself has to deny it.
  for (const { address, shows } of [
    { address: `/feed/posts/${id}`, shows: userName },
    { address: `/p/${userName}`, shows: `@${userName}` },
    { address: `/classic/logs/workout/${randomId()}`, shows: 'Workout not found' },
  ]) {
    const restoreBackend = await cutBackend(page)
    await page.goto(address)
    // Without an answer the app cannot know whether the record exists, so it has to speak of the
    // connection and not of a missing record.
    await expect(text(page, 'Network Error')).toBeVisible()
    restoreBackend()
    await button(page, 'Try again').click()
    await expect(text(page, shows)).toBeVisible()
  }
})

test('offline a like is undone, and a comment returns to its own post, also after a reload', async ({
  page,
  signIn,
}) => {
  const [me, friend] = [await signIn(), await signUp()]
  await Promise.all([newPost(me), newPost(friend)])
  await openFeedOf(page, me, friend)
  const post = postBy(page, friend)
  // The post has to be on the page before the backend is cut, or there would be nothing to like.
  await post.waitFor()
  const reconnect = await cutBackend(page)

  await button(post, 'Like').click()
  await expect(text(page, FAILED)).toBeVisible()
  await expect(button(post, 'Like')).toHaveAttribute('aria-pressed', 'false')

  await button(post, 'Comments').click()
  // The text comes back only after the request has failed. Waiting for that keeps the next check
  // from seeing the text before it was ever sent.
  const refused = page.waitForEvent('requestfailed', (request) => request.method() === 'POST')
  await comment(page, 'Well done')
  await refused
  await expect(field(page)).toHaveValue('Well done')
  await page.goBack()
  await button(postBy(page, me), 'Comments').click()
  // The unsent text belongs to the friend's post and must not turn up under another one.
  await expect(field(page)).toHaveValue('')
  await page.goBack()

  reconnect()
  await button(post, 'Comments').click()
  // The request hangs, so the reload finds the comment still on its way.
  await page.route('**/comments', () => {})
  await field(page).press('Enter')
  await expect(field(page)).toHaveValue('')
  // Lifts the block before the reload, so that the new page can load the comments and send this
  // one again.
  await page.unroute('**/comments')
  await page.reload()
  await expect(field(page)).toHaveValue('Well done')
  await field(page).press('Enter')
  await expect(article(page, 'Well done')).toBeVisible()

  // This one reaches the backend, but the reload comes before its answer.
  const stored = Promise.withResolvers<unknown>()
  // Fetching sends the comment to the backend, but nothing ever answers the page. The promise
  // settles when the backend has replied, which tells the test that it may reload.
  await page.route('**/comments', (route) => stored.resolve(route.fetch()))
  await field(page).fill('How heavy?')
  // Puts the cursor before the question mark. Both emojis go in there and Backspace takes the
  // second, which leaves 'How heavy🔥?'. An emoji fills two units of a JavaScript string, so it has
  // to be removed as a whole.
  await field(page).press('ArrowLeft')
  await button(page, '🔥').click()
  await button(page, '💪').click()
  await page.keyboard.press('Backspace')
  await expect(field(page)).toHaveValue('How heavy🔥?')
  // Pressing twice must send once. Two equal comments would make the locator below ambiguous and
  // fail the test.
  await button(page, 'Send').dblclick()
  await expect(field(page)).toBeFocused()
  await stored.promise
  await page.unroute('**/comments')
  await page.reload()
  await expect(article(page, 'How heavy🔥?')).toBeVisible()
  // The comment did arrive, so the app must not offer it again as unsent text.
  await expect(field(page)).toHaveValue('')
})

test('comments come page by page, and only the own ones can be deleted', async ({
  page,
  signIn,
}) => {
  const [me, friend] = [await signIn(), await signUp()]
  const { id } = await newPost(me)
  for (const number of range(35)) {
    await friend.api.comments.postsPostIdCommentsPost(id, `Remark ${number}.`)
  }
  await page.goto(`/feed/comments/${id}`)
  // The wheel scrolls whatever lies under the pointer, so the mouse is first brought over the
  // list. The newest remark, 34, is in view from the start.
  await article(page, 'Remark 34.').hover()
  // Older remarks load as the list is scrolled. Each round turns the wheel and looks for half a
  // second, until remark 0 has come into view.
  await expect(async () => {
    await page.mouse.wheel(0, 2000)
    await expect(article(page, 'Remark 0.')).toBeInViewport({ timeout: 500 })
  }).toPass()

  // The answer comes while the next one is being written.
  await page.route('**/comments', async (route) => {
    await expect(field(page)).toHaveValue('And')
    await route.continue()
  })
  await comment(page, 'Thanks')
  await page.keyboard.type('And')
  await expect(article(page, 'Thanks')).toBeInViewport()
  await page.keyboard.type(' one more')
  // The answer to the first comment must neither empty the field nor take the focus from it while
  // the second is being typed.
  await expect(field(page)).toHaveValue('And one more')
  // Only one such button may exist. Had the friend's remarks one too, the press would be refused
  // as ambiguous.
  await button(page, 'Delete').press('Enter')
  await expect(article(page, 'Thanks')).toBeHidden()
  // 35 remarks and the own comment make 36, and the deletion brings the count back to 35.
  await expect.poll(async () => (await me.api.posts.postsPostIdGet(id)).commentsCount).toBe(35)
})

test('a new photo, name, bio and unit show everywhere', async ({ page, signIn, openBrowser }) => {
  test.slow()
  const me = await signIn()
  await newPost(me)
  await page.goto('/classic/profile/my-public-profile')
  await expect(text(page, '0 OF 4')).toBeVisible()
  await button(page, 'Edit').click()

  const picker = page.waitForEvent('filechooser')
  await button(page, 'Edit Photo').click()
  await (await picker).setFiles(bitmap)
  await button(page, /^Name/).click()
  await expect(button(page, 'Done')).toBeDisabled()
  await field(page).fill(' Ann Berg ')
  await done(page)
  await button(page, /^Bio/).click()
  await field(page).fill('Lifts at dawn')
  // The text has 13 characters, so 237 of the 250 are left.
  await expect(text(page, '237 / 250')).toBeVisible()
  await done(page)
  await button(page, /^Units/).click()
  await page.getByRole('checkbox', { name: 'lb, st' }).click()
  await done(page)
  await page.goBack()
  await expect(text(page, '3 OF 4')).toBeVisible()
  await expect(text(page, 'Ann Berg')).toBeVisible()

  await openFeedOf(page, me)
  await expect(postBy(page, me).getByText('0 lb')).toBeVisible()
  await expect(photo(postBy(page, me))).toBeVisible()

  const other = await openBrowser(await signUp())
  await other.goto(`/p/${me.user.userName}`)
  await expect(text(other, 'Lifts at dawn')).toBeVisible()
  await expect(photo(other)).toBeVisible()
  await button(other, 'Send message').click()
  await expectScreen(other, 'Chat')
  await expect(text(other, 'Ann Berg').first()).toBeVisible()
})

test("a coach's choices are saved, each without undoing the others", async ({ page, signIn }) => {
  test.slow()
  const me = await signIn({ role: 'coach' })
  await page.goto('/coach/settings/editProfile')
  await button(page, /^Gender/).click()
  await button(page, 'gender female').click()
  await done(page)
  for (const row of [/^Preferred/, /^Operating/, /^Services/]) {
    await button(page, row).click()
    // Takes the first choice that is not ticked yet, so the press is sure to change something.
    await shown(page.locator('[aria-checked=false]')).first().click()
    await done(page)
  }
  for (const [row, words] of [
    [/^Social/, '@ann'],
    [/place/i, ' Malmö '],
  ] as const) {
    await button(page, row).click()
    await field(page).first().fill(words)
    await done(page)
  }
  // Asked once, after all the forms: a form that sent old values along with its own would have
  // undone an earlier one. The blanks typed around the place have been cut off.
  expect(await me.api.user.userGet()).toMatchObject({
    gender: 'Female',
    preferredWorkout: 'VOLUME',
    operatingMode: 'STATIONARY',
    services: ['ONLINE_GUIDANCE'],
    socialLinks: { instagram: '@ann' },
    cooperationPlace: 'Malmö',
  })
})

test('a form that could not be saved says so and keeps its text', async ({ page, signIn }) => {
  const me = await signIn()
  await page.goto('/classic/profile/editProfile')
  await button(page, /^Bio/).click()
  await field(page).fill('Lifts at dawn')
  const reconnect = await cutBackend(page)
  await button(page, 'Done').click()
  await expect(text(page, FAILED)).toBeVisible()
  await expect(field(page)).toHaveValue('Lifts at dawn')

  reconnect()
  await done(page)
  expect((await me.api.user.userGet()).bio).toBe('Lifts at dawn')

  // Opened anew, the form has to put the cursor behind the saved text: the exclamation mark is
  // typed without a click and must land at the end.
  await button(page, /^Bio/).click()
  await expect(field(page)).toBeFocused()
  await page.keyboard.type('!')
  await expect(field(page)).toHaveValue('Lifts at dawn!')
})

test('goals keep the order of choosing, and a new level renews the recommendations', async ({
  page,
  signIn,
}) => {
  const me = await signIn()
  await page.goto('/classic/profile/editProfile')
  await button(page, /^Motivations/).click()
  const cards = page.getByRole('checkbox')
  // allInnerTexts does not wait, so the third card has to be there first.
  await cards.nth(2).waitFor()
  const [first, , third] = await cards.allInnerTexts()
  // The texts are remembered because chosen cards move to the top. Pressing the third and then the
  // first gives them the numbers 1 and 2, the reverse of how they stood.
  for (const hasText of [third, first]) await cards.filter({ hasText }).click()
  await expect(cards.nth(0)).toHaveAccessibleName(`${third}, 1`)
  await expect(cards.nth(1)).toHaveAccessibleName(`${first}, 2`)
  await done(page)
  expect((await me.api.user.userGet()).workoutGoals).toHaveLength(2)

  await button(page, /^Workout level/i).click()
  await cards.filter({ hasText: /^Advanced/ }).click()
  // Collecting starts just before saving, so earlier requests do not count. The pattern also
  // checks the order: the token is renewed first and the recommendations are asked for after it.
  const asked: string[] = []
  page.on('request', (request) => asked.push(request.url()))
  await done(page)
  await expect.poll(() => asked.join()).toMatch(/token\/refresh.*FeaturedRoutine/)
})

test('only the answer about the name in the field counts', async ({ page, signIn }) => {
  const [me, other] = [await signIn(), await signUp()]
  const free = `${me.user.userName}_`
  const late = Promise.withResolvers<void>()
  // Keeps back the answer about the free name until the field holds a different one.
  await page.route(`**/${free}/available`, (route) => late.promise.then(() => route.continue()))
  await page.goto('/classic/profile/edit-user-name')
  // One's own name in capitals does not count as taken.
  await field(page).fill(me.user.userName.toUpperCase())
  await expect(button(page, 'Done')).toBeEnabled()

  const asked = page.waitForRequest(/available/)
  await field(page).fill(free)
  const request = await asked
  await field(page).fill(other.user.userName)
  await expect(text(page, /already taken/)).toBeVisible()
  late.resolve()
  // Without waiting for the late answer, the checks below could pass before it has had a chance to
  // do harm.
  await request.response()
  await expect(text(page, /already taken/)).toBeVisible()
  await expect(button(page, 'Done')).toBeDisabled()

  await field(page).fill(free)
  await expect(button(page, 'Done')).toBeEnabled()
  // The sign is turned away: a message appears, but the field keeps the free name and can still be
  // saved.
  await field(page).press('!')
  await expect(text(page, /only contain/)).toBeVisible()
  await expect(button(page, 'Done')).toBeEnabled()
  // A dot may stand in a name but not at its end, so this one does enter the field and blocks
  // saving until Backspace removes it.
  await field(page).press('.')
  await expect(text(page, /end with a dot/)).toBeVisible()
  await expect(button(page, 'Done')).toBeDisabled()
  await field(page).press('Backspace')
  await button(page, 'Done').click()
  await expect.poll(async () => (await me.api.user.userGet()).userName).toBe(free)
})

test('a link shows whoever has the name now, in any letter case', async ({
  page,
  signIn,
  consoleErrors,
}) => {
  consoleErrors.allow(/status of 404/)
  const [me, former, heir] = [await signIn(), await signUp(), await signUp()]
  const { userName } = former.user
  await former.api.user.userPut({ displayName: 'The former' })
  await page.goto(`/p/${userName.toUpperCase()}`)
  await expect(text(page, 'The former')).toBeVisible()

  // While nobody else has taken the old name, links to it still lead to the person who had it.
  await former.api.user.userPut({ userName: `${userName}_` })
  await page.reload()
  await expect(text(page, `@${userName}_`)).toBeVisible()

  await heir.api.user.userPut({ userName, displayName: 'The heir' })
  await page.reload()
  await expect(text(page, 'The heir')).toBeVisible()

  // The heir has to give the name up before the former owner can take it back. Two underscores
  // keep the heir's new name apart from the one the former owner still has.
  await heir.api.user.userPut({ userName: `${userName}__` })
  await former.api.user.userPut({ userName })
  const slow = Promise.withResolvers<void>()
  const question = '**/profile/find/*'
  await page.route(question, (route) => slow.promise.then(() => route.continue()))
  const asked = page.waitForRequest(question)
  await page.reload()
  // The check has to fall while the question is open: the browser last saw the heir under this
  // name and must not show that as the answer.
  await asked
  await expect(text(page, 'The heir')).toHaveCount(0)
  slow.resolve()
  await expect(text(page, 'The former')).toBeVisible()

  // A link to one's own name opens one's own profile screen, not the view that others get.
  await page.goto(`/p/${me.user.userName}`)
  await expectScreen(page, 'MyPublicProfile')
})
