import { expect, test } from '@jest/globals'
import { DeviceEventEmitter } from 'react-native'
import { logout } from '#/auth/signOut'
import { Navigation } from '#/navigation/navigationService'
import { MessagesDetailsNavigator } from '#/navigation/navigator'
import { isAndroid } from '#/platform/flags'
import { signUp } from '../e2e/accounts'
import { close, launch, perform, screensInFront, signIn } from './app'
import { setDevice } from './device/size'
import { visit } from './tour'

setDevice('tablet')

// Each split view, empty and filled.
visit(['Placeholder', 'Chat', 'PupilList', 'PupilDetails', 'PupilWorkoutDetails', 'EditServices'])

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
  expect(screensInFront()).toEqual([isAndroid ? 'ChatList' : 'TrainingHistory', 'NewMessage'])

  await open('LogsTab')
  await open('MessagesTab')
  await pressBack()
  expect(screensInFront()).toEqual(['ChatList', isAndroid ? 'Placeholder' : 'NewMessage'])
})

test('a form stays in its pane in a window without room for the list, until it is left', async () => {
  await becomeNewUser()
  await launch('/classic/messages/new-message')
  await perform(() => setDevice('tablet', { width: 320 }))
  expect(screensInFront()).toEqual(['ChatList', 'NewMessage'])
  await perform(() => MessagesDetailsNavigator.container?.goBack())
  expect(screensInFront()).toEqual(['ChatList'])
  await perform(() => setDevice('tablet'))
  expect(screensInFront()).toEqual(['ChatList', 'Placeholder'])
})
