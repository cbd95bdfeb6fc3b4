/*
 * Checks which screens a tablet-sized window shows side by side, and how the pane beside the list
 * answers the back key, a narrower window, a new window and the keyboard. The device's size is set
 * once for the whole file, before a test launches the app. The tests after the tour begin with an
 * account of their own, so nothing left open or written by an earlier one counts. What they
 * compare is mostly the pair from screensInFront, the list's side first and then the pane's.
 */
import { expect, test } from '@jest/globals'
import { fireEvent, screen } from '@testing-library/react-native'
import { DeviceEventEmitter, StyleSheet } from 'react-native'
import type { TestInstance } from 'test-renderer'
import { logout } from '#/auth/signOut'
import { Navigation } from '#/navigation/navigationService'
import { MessagesDetailsNavigator } from '#/navigation/navigator'
import { isAndroid, isIOS, ScreenHeight, ScreenWidth } from '#/platform/flags'
import { signUp } from '../e2e/accounts'
import { close, launch, perform, returnToApp, screensInFront, signIn } from './app'
import { setDevice } from './device/size'
import { visit } from './tour'

// Stands at the top level because Jest runs hooks and tests only once the whole file has been
// read, so they all find a tablet.
setDevice('tablet')

// Each split view, empty and filled.
visit(['Placeholder', 'Chat', 'PupilList', 'PupilDetails', 'PupilWorkoutDetails', 'EditServices'])

/**
 * Whoever was signed in before is logged out first. The app is closed at the end so that each test
 * can launch it with the link it needs.
 */
async function becomeNewUser() {
  const { email } = await signUp()
  await launch()
  await perform(logout)
  await signIn(email)
  await close()
}

test("Android's back key goes back in the pane while that is in sight, and else in the window", async () => {
  await becomeNewUser()

  const pressBack = () => perform(() => DeviceEventEmitter.emit('hardwareBackPress'))
  const open = (screen: 'LogsTab' | 'MessagesTab') =>
    perform(() => Navigation.rootTabNavigate({ screen }))
  await launch('/classic/messages/new-message')
  await open('LogsTab')
  expect(screensInFront()).toEqual(['TrainingHistory', 'NewMessage'])
  await pressBack()
  // Messages are out of sight behind the logs here, so Android's key changes the tab and leaves
  // NewMessage in the pane. On iOS nothing listens for the key.
  expect(screensInFront()).toEqual([isAndroid ? 'ChatList' : 'TrainingHistory', 'NewMessage'])

  await open('LogsTab')
  // With messages in sight again, the same key now takes NewMessage out of the pane.
  await open('MessagesTab')
  await pressBack()
  expect(screensInFront()).toEqual(['ChatList', isAndroid ? 'Placeholder' : 'NewMessage'])
})

test('a form stays in its pane in a window without room for the list, until it is left', async () => {
  await becomeNewUser()
  await launch('/classic/messages/new-message')
  await perform(() => dragWindowTo(320))
  expect(screensInFront()).toEqual(['ChatList', 'NewMessage'])
  await perform(() => MessagesDetailsNavigator.container?.goBack())
  expect(screensInFront()).toEqual(['ChatList'])
  // The wide window comes back with the placeholder, so a form that was left is not revived.
  await perform(() => dragWindowTo(ScreenWidth))
  expect(screensInFront()).toEqual(['ChatList', 'Placeholder'])
})

test('the pane, too, is in the next window as it was', async () => {
  await becomeNewUser()
  await launch()
  await perform(() => Navigation.openInTab('MessagesTab', 'NewMessage'))
  await returnToApp()
  expect(screensInFront()).toEqual(['ChatList', 'NewMessage'])
})

/**
 * On iOS only the views hear of the new width, because React Native starts before there is a window
 * that it could watch (React Native 0.88).
 */
function dragWindowTo(width: number) {
  if (!isIOS) return setDevice('tablet', { width })
  const [root] = screen.container.queryAll(({ props }) => props.onLayout)
  root?.props.onLayout({ nativeEvent: { layout: { x: 0, y: 0, width, height: ScreenHeight } } })
}

test('a chat beside the list is written right above the keyboard, whose Enter breaks the line', async () => {
  const other = await signUp()
  await becomeNewUser()
  await launch()
  await perform(() => Navigation.openInTab('MessagesTab', 'Chat', { userId: other.id }))
  const field = () => screen.getByLabelText('Send message')
  const enter = () => field().props.submitBehavior
  // Android's keyboard takes its Enter key from the field before it comes up.
  expect(enter()).toBe(isAndroid ? 'newline' : 'submit')
  // Text that comes before any keyboard has shown itself counts as typed on real keys, where Enter
  // sends.
  await fireEvent(field(), 'change', { nativeEvent: { text: 'Typed on keys at hand' } })
  expect(enter()).toBe('submit')

  // A header or the edge of a sheet takes some of the window.
  const layout = { x: 0, y: 0, width: 700, height: ScreenHeight - 60 }
  // parentsOf begins with the nearest view, so this finds the innermost one around the field that
  // asks for its layout.
  const frame = parentsOf(field()).find(({ props }) => props.onLayout)
  await perform(() => frame?.props.onLayout({ nativeEvent: { layout }, persist() {} }))

  const height = 300
  const endCoordinates = { screenY: ScreenHeight - height, height }
  const keyboard = { endCoordinates, duration: 250, easing: 'keyboard' }
  if (isIOS) await perform(() => DeviceEventEmitter.emit('keyboardWillShow', keyboard))
  await perform(() => DeviceEventEmitter.emit('keyboardDidShow', keyboard))
  expect(enter()).toBe('newline')
  // The frame ends 60 above the window's end, so by its own layout the keyboard covers only 300 -
  // 60 = 240 of it. The views together must still keep the full 300 free.
  expect(roomBelow(field())).toBe(height)
  await perform(() => DeviceEventEmitter.emit('keyboardDidHide', keyboard))
})

/**
 * Goes from the nearest parent out to the root, without the view itself.
 */
const parentsOf = ({ parent }: TestInstance): TestInstance[] =>
  parent ? [parent, ...parentsOf(parent)] : []

/** What the views around it keep free at their lower ends. */
const roomBelow = (view: TestInstance) =>
  parentsOf(view)
    .map(({ props }) => Number(StyleSheet.flatten(props.style)?.paddingBottom ?? 0))
    .reduce((sum, room) => sum + room)
