/*
 * Runs chats between two accounts end to end, from the first message through live delivery,
 * offline writing and shared workouts to a history of thousands. A test that needs an existing
 * chat makes one with `chatBetween` and fills it through `post`, so that the page has something to
 * show when `open` loads it. From there one side acts in its browser, and the test checks what
 * that page, the other person's browser or the server's own list (`stored`) makes of it. Routes
 * stand between page and server where a request or a socket has to hang, fail or return prepared
 * data. Their order matters: a route or a watcher is set up before the step whose traffic it must
 * catch.
 */
import type { Page, WebSocketRoute } from '@playwright/test'
import type { ChatDto, MessageContentType, MessageDto } from '#/api'
import { range } from '#/utils/lists'
import { press, workout } from '../server/testing/fixtures'
import { type Account, expect, signUp, test } from './fixtures'
import { logUnseen } from './history'
import { button, expectScreen } from './inSight'
import { restingBox, startUpEnded, watchPushes } from './waiting'

// Holds for the page that a test is given. A second browser gets its options from its own
// `openBrowser` call, which is why the first test names the permission again for Bob.
test.use({ permissions: ['notifications'] })

const field = (page: Page) => page.getByRole('textbox', { name: 'Send message' })
const list = (page: Page) => page.getByTestId('messages')
/**
 * Exact, because statuses are looked up this way as well as messages: 'Sent' must not match a
 * longer text that contains the word.
 */
const said = (page: Page, text: string) => list(page).getByText(text, { exact: true })
const choose = (page: Page, name: string) => page.getByRole('menuitem', { name }).click()

/** The list of chats, which stays in the page, has a search of its own. */
const searchPeople = (page: Page, name: string) =>
  page.getByRole('searchbox', { name: /^Email/ }).fill(name)

/**
 * Loads the document anew, so the app starts again from what the browser and the server hold.
 */
const open = (page: Page, { id }: ChatDto) => page.goto(`/classic/messages/chat/${id}`)

/**
 * Replaces whatever the field holds, then sends it with Enter. It doesn't wait for the server, so
 * a caller has to expect the outcome itself.
 */
async function write(page: Page, text: string) {
  await field(page).fill(text)
  await field(page).press('Enter')
}

/**
 * The first account creates the chat, so its order matters to a test in which one side must not
 * have done anything yet.
 */
const chatBetween = (one: Account, other: Account) =>
  one.api.chats.chatCreatePost({ participantIds: [one.id, other.id] })

/**
 * For a type other than 'Text' the content is a reference, not words: the id of a workout, or what
 * the upload of a picture returned.
 */
const post = (from: Account, chat: ChatDto, content: string, type: MessageContentType = 'Text') =>
  from.api.chats.chatChatIdSendMessagePost(chat.id, {
    senderId: from.id,
    content,
    contentType: type,
  })

/**
 * Asks the server rather than the page, so a message that the page merely shows as written doesn't
 * count.
 */
const stored = async ({ api }: Account, { id }: ChatDto) =>
  (await api.chats.chatChatIdMessagesGet(id)).map(({ content }) => content)

/**
 * Runs inside the page, so it can use nothing else from this module. It probes three heights at x
 * = 200; a point in a gap, or outside the window, finds no message and makes the result false. The
 * window therefore has to be more than 700 pixels high.
 */
const isCoveredWithMessages = () =>
  [100, 400, 700].every((y) => document.elementFromPoint(200, y)?.closest('[data-testid=message]'))

test('two people write live, reply and withdraw', async ({ page, signIn, openBrowser }) => {
  test.slow()
  const [ann, bob] = [await signIn(), await signUp()]
  await page.goto('/classic/messages')
  await button(page, 'New Message').click()
  await searchPeople(page, bob.user.userName)
  await button(page, new RegExp(bob.user.userName)).click()
  await write(page, 'Squats today?')
  await expect(said(page, 'Sent')).toBeVisible()
  // The chat gets its id, and with it an address of its own, once the first message has created
  // it.
  await expect(page).toHaveURL(/messages\/chat\/[\w-]+$/)

  const other = await openBrowser(bob, { permissions: ['notifications'] })
  await other.goto('/classic/messages')
  await expect(other.getByTestId('unread-count')).toHaveText('1')
  await expect(async () => {
    // Pushes reach Bob only once his browser has registered for them.
    await write(page, 'At six')
    // The short limit makes room for another attempt. An attempt that fails has still written its
    // 'At six', so there may be several of them, and nothing below counts them.
    await expect(said(page, 'Delivered')).toBeVisible({ timeout: 2_000 })
  }).toPass()
  await other
    .getByTestId('chat-row')
    .filter({ hasText: `${ann.user.userName}: At six` })
    .click()
  await expect(other.locator('h1:focus'), "the other's name").toBeVisible()
  await expect(said(page, 'Read')).toBeVisible()

  // The box has to be at rest, since the drag uses fixed coordinates: from 10 to 180 pixels right
  // of the text's left edge, 170 in all. The eight steps give the page a movement to follow
  // instead of one leap.
  const question = await restingBox(said(other, 'Squats today?'))
  await other.mouse.move(question.x + 10, question.y + 10)
  await other.mouse.down()
  await other.mouse.move(question.x + 180, question.y + 10, { steps: 8 })
  await other.mouse.up()
  await expect(other.getByTestId('reply-box')).toContainText('Squats today?')
  await expect(field(other)).toBeFocused()
  await other.keyboard.type('Yes,')
  await other.keyboard.press('Shift+Enter')
  await other.keyboard.type('hea')
  // An input method gives this code to the Enter that chooses a composed word.
  await field(other).dispatchEvent('keydown', { key: 'Enter', keyCode: 229 })
  // Had the Enter above sent the message, 'Yes, hea' would have gone out alone and 'vy' would
  // follow as a second one.
  await other.keyboard.type('vy')
  await other.keyboard.press('Enter')
  await expect(said(page, 'Replied to you')).toBeVisible()
  // The message holds a line break after the comma. Matching by text turns white space into single
  // spaces, so 'Yes,\nheavy' is found as 'Yes, heavy'.
  await expect(said(page, 'Yes, heavy')).toBeVisible()
  await expect(said(other, 'Read')).toBeVisible()

  // Bob's reply quotes the same words, so the filter leaves it out and the right click meets Ann's
  // own message.
  const asked = page.getByTestId('message').filter({ hasNotText: 'Replied to you' })
  await asked.getByText('Squats today?').click({ button: 'right' })
  await choose(page, 'Undo Send')
  // The message and its quotation.
  await expect(said(other, 'Message deleted')).toHaveCount(2)
  await expect(said(other, 'Squats today?')).toHaveCount(0)
})

test('a chat that the server can’t keep live says so until it can', async ({ page, signIn }) => {
  const [ann, bob] = [await signIn(), await signUp()]
  const chat = await chatBetween(ann, bob)
  await post(bob, chat, 'Squats today?')
  let isCutOff = true
  // The flag is read anew for each connection that the page tries to open. Once it is false, the
  // app's next attempt gets through without a reload.
  await page.routeWebSocket(/\/app\//, (socket) => {
    if (isCutOff) void socket.close()
    else socket.connectToServer()
  })
  await open(page, chat)
  const notice = page.getByText("New messages don't arrive by themselves")
  await expect(notice).toBeVisible()
  isCutOff = false
  await expect(notice).toBeHidden()
  // Posted after the notice has gone, so it tests the restored connection and not just the loading
  // of the chat.
  await post(bob, chat, 'At six?')
  await expect(said(page, 'At six?')).toBeVisible()
})

test('who has a new name since the start has it in the chat', async ({ page, signIn }) => {
  const [me, friend] = [await signIn(), await signUp()]
  await post(friend, await chatBetween(friend, me), 'Guess who')
  await page.goto('/classic/messages')
  // The new name must come after the start-up. Otherwise the page could have loaded it from the
  // beginning, and the test would pass without any update.
  await startUpEnded(page)
  await friend.api.user.userPut({ displayName: 'Renamed' })
  await page.getByTestId('chat-row').click()
  await expect(page.getByText('Renamed').filter({ visible: true })).toBeVisible()
})

test('a chat beside the list reads nothing while another tab is in front', async ({
  page,
  signIn,
}) => {
  const [ann, bob] = [await signIn(), await signUp()]
  const chat = await chatBetween(ann, bob)
  await post(bob, chat, 'Squats today?')
  // Wide enough for the list and the chat to stand side by side, which the case depends on.
  await page.setViewportSize({ width: 1280, height: 800 })
  // Watching begins before the page loads, because the subscription is made while it starts.
  const pushes = watchPushes(page)
  await page.goto('/classic/messages')
  await pushes.subscribed()
  await page.getByTestId('chat-row').click()
  await expect(said(page, 'Squats today?')).toBeVisible()
  await expect(page.getByTestId('unread-count')).toHaveCount(0)

  const tab = page.getByTestId('tab-messages-button')
  // The chat stays open beneath the other tab. The '1' expected below shows that the new message
  // has arrived there without counting as read.
  await page.getByTestId('tab-logs-button').click()
  await post(bob, chat, 'At six?')
  await expect(tab).toContainText('1')
  await tab.click()
  await expect(tab).not.toContainText('1')
})

test('a phone that starts on its side shows a chat over the list, not beside it', async ({
  openBrowser,
}) => {
  const [ann, bob] = [await signUp(), await signUp()]
  await post(bob, await chatBetween(ann, bob), 'Squats today?')
  // Wider than it is high, as a phone on its side is. The hidden row at the end shows that this
  // width alone doesn't put the list beside the chat.
  const onItsSide = { viewport: { width: 844, height: 390 }, isMobile: true, hasTouch: true }
  const page = await openBrowser(ann, onItsSide)
  await page.goto('/classic/messages')
  await page.getByTestId('chat-row').click()
  await expect(said(page, 'Squats today?')).toBeVisible()
  await expect(page.getByTestId('chat-row')).toBeHidden()
})

test('a chat that is not created yet has the address of the list beside it', async ({
  page,
  signIn,
}) => {
  await signIn()
  const bob = await signUp()
  await page.setViewportSize({ width: 1280, height: 800 })
  await page.goto('/classic/messages')
  await button(page, 'New Message').click()
  await expectScreen(page, 'NewMessage')
  await searchPeople(page, bob.user.userName)
  await button(page, new RegExp(bob.user.userName)).click()
  await expect(field(page)).toBeVisible()
  // No message has been written, so there is no chat id that the address could name.
  await expect(page).toHaveURL('/classic/messages')
})

test('what is written offline outlives a reload, and is sent once', async ({ page, signIn }) => {
  const [ann, bob] = [await signIn(), await signUp()]
  const chat = await chatBetween(ann, bob)
  await open(page, chat)
  await startUpEnded(page)
  // The request hangs, so the reload finds the message still on its way.
  await page.route('**/send-message', () => {})
  await write(page, 'From the basement')
  await said(page, 'From the basement').click({ button: 'right' })
  // A list of one pattern demands exactly one entry: a message on its way can be copied, but
  // neither withdrawn nor sent again.
  await expect(page.getByRole('menuitem')).toHaveText([/Copy/])
  await page.keyboard.press('Escape')
  // Escape has to give the focus back to the message, or this Enter would not open the menu a
  // second time.
  await page.keyboard.press('Enter')
  await expect(page.getByRole('menuitem')).toHaveText([/Copy/])
  await page.keyboard.press('Escape')
  await page.context().setOffline(true)
  // The hanging route goes only after the browser is offline, so the second message meets a lost
  // connection and not the route.
  await page.unroute('**/send-message')
  await write(page, 'Still no signal')
  await expect(said(page, 'Failed to send message').first()).toBeVisible()
  await field(page).fill('Half a thought')
  await page.context().setOffline(false)

  await page.reload()
  await expect(field(page)).toHaveValue('Half a thought')
  // One is the message whose request hung, the other the one written offline. Being online again
  // doesn't send them by itself.
  await expect(said(page, 'Failed to send message')).toHaveCount(2)
  // The list of chats tells of the failure, too, whatever has come since.
  await post(bob, chat, 'Where are you?')
  await expect(said(page, 'Where are you?')).toBeVisible()
  await button(page, 'Back').click()
  const row = page.getByTestId('chat-row')
  await expect(row.getByRole('img', { name: 'Failed to send message' })).toBeVisible()
  await row.click()
  await said(page, 'Still no signal').click({ button: 'right' })
  await choose(page, 'Undo Send')
  await said(page, 'From the basement').click({ button: 'right' })
  await choose(page, 'Retry sending')
  await expect(said(page, 'Sent')).toBeVisible()
  // One of each: the withdrawn message never reached the server, and the retry left no duplicate
  // of the other.
  expect(await stored(bob, chat)).toEqual(['From the basement', 'Where are you?'])
})

test('a message that is begun in one window is finished in another', async ({
  page,
  context,
  signIn,
}) => {
  const [ann, bob] = [await signIn(), await signUp()]
  const chat = await chatBetween(ann, bob)
  // A second page of the same context shares the first one's storage, as two windows of one
  // browser do.
  const other = await context.newPage()
  for (const window of [page, other]) {
    await open(window, chat)
    await field(window).waitFor()
  }
  await field(page).fill('Squats')
  await expect(field(other)).toHaveValue('Squats')
  // Moves the caret behind 'Squats', which came from the other window; typed anywhere else, the
  // words would be out of order.
  await field(other).press('End')
  await field(other).pressSequentially(' today?')
  await expect(field(page)).toHaveValue('Squats today?')
  await field(other).press('Enter')
  await expect(field(page)).toHaveValue('')
  // Both windows held the same text, yet it must reach the server once.
  await expect.poll(() => stored(ann, chat)).toEqual(['Squats today?'])
})

test('the list shows what was written while the connection was down', async ({ page, signIn }) => {
  const [ann, bob] = [await signIn(), await signUp()]
  let subscribed: WebSocketRoute | undefined
  let outage: Promise<unknown> | undefined
  // At first `outage` is undefined, so the first connection opens without delay. A later one waits
  // until the message has been posted.
  await page.routeWebSocket(/./, async (socket) => {
    await outage
    // A handler for the server's frames ends their automatic forwarding, so they have to be passed
    // on by hand. Frames from the page still go through by themselves.
    socket.connectToServer().onMessage((frame) => {
      socket.send(frame)
      if (String(frame).includes('subscription_succeeded')) subscribed = socket
    })
  })
  await page.goto('/classic/messages')
  await startUpEnded(page)
  await expect.poll(() => subscribed).toBeDefined()

  // The promise is assigned before the app can connect again, and it ends after the post. 'Missed'
  // is therefore sent while no socket is open to push it, and the list has to fetch it after the
  // reconnection.
  outage = subscribed!.close().then(async () => post(bob, await chatBetween(ann, bob), 'Missed'))
  // The row's text runs together: the message 'Missed' and then its unread count, 1.
  await expect(page.getByTestId('chat-row')).toHaveText([/Missed1$/])
})

test('first messages whose chat is not created return to the field, also after a reload', async ({
  page,
  signIn,
}) => {
  await signIn()
  const bob = await signUp()
  async function openBob() {
    await page.goto('/classic/messages/new-message')
    await searchPeople(page, bob.user.userName)
    await button(page, new RegExp(bob.user.userName)).click()
  }
  await openBob()
  const written = Promise.withResolvers<void>()
  // Holds back the creation of the chat until both messages are written, then fails it. Without
  // the wait, the first could already be back in the field when the second is typed.
  await page.route('**/chat/create', (route) => written.promise.then(() => route.abort()))
  await write(page, 'Hello')
  await write(page, 'Squats today?')
  await expect(page.getByTestId('message')).toHaveCount(2)
  written.resolve()
  await expect(page.getByTestId('toastText')).toBeVisible()
  // Both texts return as one draft, in the order of writing and with a line break between them.
  await expect(field(page)).toHaveValue('Hello\nSquats today?')

  await page.unroute('**/chat/create')
  // This time the request gets no answer at all, so `openBob` loads the page anew while the
  // message is still on its way.
  await page.route('**/chat/create', () => {})
  await write(page, 'Hello again')
  await openBob()
  await expect(field(page)).toHaveValue('Hello again')
})

test('a workout, a routine and a plan get across and can be used', async ({
  page,
  signIn,
  openBrowser,
}) => {
  test.slow()
  const [ann, bob] = [await signIn({ history: true }), await signUp()]
  const chat = await chatBetween(ann, bob)
  const [workout] = await ann.api.workouts.workoutGet()
  const [routine] = await ann.api.routines.routineGet()
  const [session] = await ann.api.planSessions.v2WorkoutProgramSessionGet()

  // Leaves the page on the shared item's own screen. The toast is awaited, since the next call
  // navigates away and could cut off the sending.
  async function share(address: string, toast: string) {
    await page.goto(address)
    await button(page, 'More options').first().click()
    await choose(page, 'Send ...')
    await button(page, bob.user.userName).click()
    await expect(page.getByText(toast)).toBeVisible()
  }
  await share(`/classic/logs/workout/${workout!.id}`, 'Workout has been sent')
  await share(`/classic/training/routine/${routine!.id}`, 'Routine has been sent')
  await share(`/classic/training/plan/${session!.workoutPlanId}`, 'Workout program has been sent')
  // Concerns Ann's page alone. The fourth share must report the failure, and Bob's chat keeps the
  // three cards sent before.
  await page.route('**/send-message', (route) => route.abort())
  await share(`/classic/training/routine/${routine!.id}`, 'Failed to send message')

  const other = await openBrowser(bob)
  // Opens the chat afresh, because the action before has led to another screen. The action is in
  // the menu of the dialog that the card opens, not on the card.
  async function use(card: RegExp, action: string) {
    await open(other, chat)
    await button(other, card).click()
    await other.getByRole('dialog').getByRole('button', { name: 'More options' }).click()
    await choose(other, action)
  }
  await use(/^Workout plan: /i, 'Save workout program')
  await expectScreen(other, 'WorkoutPlanDetails')
  // Bob's plan has an address without the id of Ann's, so what he has saved is a copy.
  expect(other.url()).not.toContain(session!.workoutPlanId)

  await use(/^Routine: /, 'Save routine')
  await expectScreen(other, 'NewRoutine')
  await button(other, 'Save').click()
  await expectScreen(other, 'Chat')
  // Bob's account is new, so the list must hold the one saved routine and nothing else.
  await expect
    .poll(async () => (await bob.api.routines.routineGet()).map(({ name }) => name))
    .toEqual([routine!.name])

  await open(other, chat)
  await button(other, /^Workout: /).click({ button: 'right' })
  await expect(other.getByRole('menuitem')).toHaveCount(2)
  await use(/^Workout: /, 'Repeat workout')
  await expectScreen(other, 'NewWorkout')
  // Bob hasn't done these exercises before. A figure in place of the dash would come from Ann's
  // history.
  await expect(button(other, 'Previous Result: -').first(), "not Ann's").toBeVisible()
})

test("a workout with a friend's own exercise stays readable, and offers it nowhere else", async ({
  page,
  signIn,
}) => {
  const [ann, bob] = [await signUp(), await signIn()]
  // Not public, so Bob can know the exercise only through the workout that is sent to him.
  const own = { ...press, lang: { en: "Ann's Calf Raise" }, isPublic: false }
  const { id } = await ann.api.exercises.exercisePost(own)
  const logged = workout({ [id]: [[40, 8]] })
  await logUnseen(ann.api, [logged])
  const chat = await chatBetween(ann, bob)
  await post(ann, chat, logged.id, 'Workout')
  await open(page, chat)
  // The second round checks the card after a reload, when the page starts with what the first
  // visit has left in the browser.
  for (const _ of range(2)) {
    await startUpEnded(page)
    await expect(button(page, /^Workout: /)).toContainText("1 x Ann's Calf Raise")
    await page.reload()
  }
  await button(page, /^Workout: /).click()
  // The one set of 8 repetitions with 40 kg: 40 × 8 = 320.
  await expect(page.getByRole('dialog')).toContainText('320 kg')

  await page.goto('/exercise-list')
  await page.getByRole('searchbox').fill('calf raise')
  // Awaits another match first. Without it, the absence below could just mean that the list has
  // not loaded yet.
  await expect(button(page, 'Seated Calf Raise')).toBeVisible()
  await expect(button(page, "Ann's Calf Raise")).toBeHidden()
})

test('a shared workout covers no message, not even as it arrives', async ({ page, signIn }) => {
  const [ann, bob] = [await signUp({ history: true }), await signIn()]
  const chat = await chatBetween(ann, bob)
  const [workout] = await ann.api.workouts.workoutGet()
  await post(ann, chat, 'Before')
  await post(ann, chat, workout!.id, 'Workout')
  // A message below the card is needed, since a card that grows as its workout loads would cover
  // what follows it.
  await post(ann, chat, 'After')

  // Installed before the app's own scripts run, and repeated with each frame, so an overlap that
  // lasts a moment is caught too. The attribute is not removed again.
  await page.addInitScript(() => {
    const noteOverlap = () => {
      const messages = document.querySelectorAll('[data-testid=message]')
      const boxes = [...messages].map((message) => message.getBoundingClientRect())
      boxes.sort((a, b) => a.top - b.top)
      // One pixel is allowed for rounding. If a box ends at 200, the next may start at 199.5, but
      // 198 counts as an overlap. The first box has none above it and is compared with its own
      // top, which is never an overlap.
      if (boxes.some(({ top }, index) => top < (boxes[index - 1]?.bottom ?? top) - 1)) {
        document.documentElement.dataset.overlap = ''
      }
      requestAnimationFrame(noteOverlap)
    }
    noteOverlap()
  })
  await open(page, chat)
  await restingBox(button(page, /^Workout: /))
  await expect(page.locator('html')).not.toHaveAttribute('data-overlap')
})

test('a picture opens; what a link or a message claims is not trusted', async ({
  page,
  signIn,
  consoleErrors,
}) => {
  consoleErrors.allow(/status of 40[04]/)
  const [ann, bob] = [await signIn(), await signUp()]
  const chat = await chatBetween(ann, bob)
  const png = new Blob([new Uint8Array(await page.screenshot())], { type: 'image/png' })
  await post(bob, chat, await bob.api.assets.assetImagePost(png), 'Image')
  // A piece of a path instead of a routine's id. The card must say that there is nothing to show,
  // whatever such an address would answer.
  await post(bob, chat, '../user', 'Routine')

  // The address claims a name and a person that don't belong to this chat. The page has to show
  // Bob, whom the chat itself names.
  await page.goto(`/classic/messages/chat/${chat.id}/Support/${ann.id}`)
  await expect(button(page, bob.user.userName).first()).toBeVisible()
  await expect(page.getByText('Support')).toHaveCount(0)
  await expect(said(page, 'Content not available')).toBeVisible()
  // An image that has not loaded, or can't be decoded, has a natural width of 0.
  await expect(button(page, 'Picture').locator('img')).not.toHaveJSProperty('naturalWidth', 0)
  await button(page, 'Picture').click()
  await expectScreen(page, 'AttachmentPreview')

  await page.goto('/classic/messages/chat/unknown')
  await expect(page.getByText('Chat not found')).toBeVisible()
})

test('a chat of 5,000 messages opens at its end and stays where it is read', async ({
  page,
  signIn,
}) => {
  test.slow()
  const [ann, bob] = [await signIn(), await signUp()]
  const chat = await chatBetween(ann, bob)
  // Ten minutes lie between messages, so number 4999 is ten minutes old. Numbers that end in 5 are
  // long, which gives the rows different heights, and the last message replies to number 100, far
  // outside what is drawn at first.
  const history = Array.from(
    { length: 5000 },
    (_, n): MessageDto => ({
      id: `m${n}`,
      chatId: chat.id,
      senderId: n % 3 ? ann.id : bob.id,
      timestamp: Date.now() - (5000 - n) * 600_000,
      contentType: 'Text',
      content: `No. ${n}${' and on'.repeat(n % 10 === 5 ? 30 : 0)}`,
      status: 'Read',
      replyToMessageId: n === 4999 ? 'm100' : undefined,
    }),
  )
  // Only the page gets this history. The server's own list holds just what is posted below, which
  // is why `statuses` can look at its first entry.
  await page.route(`**/chat/${chat.id}/messages`, (route) => route.fulfill({ json: history }))
  const pushes = watchPushes(page)
  await open(page, chat)
  await pushes.subscribed(chat.id)
  await startUpEnded(page)
  await expect(said(page, 'No. 4999')).toBeInViewport()
  // The list draws the rows near the window and not all 5,000.
  expect(await page.getByTestId('message').count()).toBeLessThan(100)

  const top = async () => (await restingBox(said(page, 'No. 4991'))).y
  // Scrolling up by 300 moves the message down by 300, so its y grows by that much. The precision
  // of -1 allows a difference of less than 5 pixels.
  async function expectScrollsUp(distance: number) {
    const wanted = (await top()) + distance
    await page.mouse.wheel(0, -distance)
    await expect.poll(top).toBeCloseTo(wanted, -1)
    // A jump would come a moment after the scrolling.
    await page.waitForTimeout(500)
    expect(await top()).toBeCloseTo(wanted, -1)
    return wanted
  }
  await said(page, 'No. 4999').hover()
  // A finger that starts on a bubble scrolls too.
  await expect(list(page).locator('[style*="touch-action: none"]')).toHaveCount(0)
  const readingAt = await expectScrollsUp(300)

  await post(bob, chat, 'Meanwhile')
  await expect(said(page, 'Meanwhile')).toBeAttached()
  await page.waitForTimeout(500)
  // A message that arrives below must not move what is being read. It counts as delivered, not
  // read, while it is out of sight.
  expect(await top()).toBeCloseTo(readingAt, -1)
  const statuses = async () => (await bob.api.chats.chatChatIdMessagesGet(chat.id))[0]?.status
  await expect.poll(statuses).toBe('Delivered')

  // Far up, where no row has been measured yet.
  await page.mouse.wheel(0, -20_000)
  await expect.poll(() => page.evaluate(isCoveredWithMessages)).toBe(true)

  // Further than the way up, 300 + 20,000, so the list comes to rest at its end, where the new
  // message is seen and read.
  await page.mouse.wheel(0, 30_000)
  await expect.poll(statuses).toBe('Read')
  await post(bob, chat, 'And another')
  await expect(said(page, 'And another')).toBeInViewport()
  await expect.poll(statuses).toBe('Read')
  await expectScrollsUp(300)

  await page.mouse.wheel(0, 300)
  await button(page, 'No. 100').click()
  // The neighbour is checked because 'No. 100' also stands in the quotation; number 101 is in
  // sight only if the list has jumped.
  await expect(said(page, 'No. 101')).toBeInViewport()
  await write(page, 'Back again')
  await expect(said(page, 'Back again')).toBeInViewport()
})

test('the list searches, sets archived chats apart and works offline', async ({ page, signIn }) => {
  const [ann, bob, cid, dan] = [await signIn(), await signUp(), await signUp(), await signUp()]
  await post(ann, await chatBetween(ann, bob), 'To Bob')
  await post(cid, await chatBetween(ann, cid), 'From Cid')
  const archived = await chatBetween(ann, dan)
  await post(dan, archived, 'From Dan')
  // No screen archives a chat.
  await page.route('**/chat/user-chats/*', async (route) => {
    // Takes the server's real answer and marks one chat as archived for its participants, so the
    // rest of the list stays as it is.
    const json: ChatDto[] = await (await route.fetch()).json()
    for (const entry of json.find(({ id }) => id === archived.id)!.participants)
      entry.isChatArchived = true
    await route.fulfill({ json })
  })
  const rows = page.getByTestId('chat-row').filter({ visible: true })

  await page.goto('/classic/messages')
  await expect(page.getByText(/complete.*profile/i).first()).toBeVisible()
  await page.keyboard.press('Escape')
  // The newest chat comes first, and the 1 after 'From Cid' is its unread count. Dan's chat, the
  // latest of the three, is missing because it is archived.
  await expect(rows).toHaveText([/From Cid1$/, /You: To Bob$/])
  await expect(rows.last().getByRole('img', { name: 'Sent' })).toBeVisible()
  await expect(rows.last()).toBeEnabled()
  await startUpEnded(page)
  await page.context().setOffline(true)
  await expect(page.getByText('No Internet connection')).toBeVisible()
  // Searching the list ignores case and needs no connection, unlike the search for people further
  // down.
  await page.getByRole('searchbox').fill(bob.user.userName.toUpperCase())
  await expect(rows).toHaveText([/To Bob/])
  await page.context().setOffline(false)

  await button(page, 'New Message').click()
  const people = page.getByPlaceholder('Email, first name, last name, or nickname')
  await expect(people).toBeVisible()
  await page.context().setOffline(true)
  await people.fill(dan.user.userName)
  await expect(page.getByText('Network error')).toBeVisible()
  await page.context().setOffline(false)
  await button(page, 'Try again').click()
  await expect(button(page, dan.user.userName)).toBeVisible()
  await page.goBack()
  await button(page, 'Archived').click()
  await expect(rows).toHaveText([/From Dan/])
})
