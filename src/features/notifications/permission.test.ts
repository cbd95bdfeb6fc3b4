/*
 * Checks that a permission given in the system settings is used when the app becomes active again,
 * and that the listener is then gone. The app state, the settings and the permission request are
 * faked, so the test can play the user's trip itself.
 */
import { expect, it, vi } from 'vitest'
import { app } from '#/platform/app'
import type { AppState } from '#/platform/app/types'
import { notifications } from '#/platform/notifications'
import { opener } from '#/platform/opener'
import { useNotificationStore } from '#/state/reminders/reminderStore'
import { openNotificationSettings } from './permission'

it('registers the phone as soon as the user comes back with the permission', async () => {
  const updateDeviceToken = vi.fn(async () => {})
  useNotificationStore.setState({ updateDeviceToken })
  const listeners = new Set<(state: AppState) => void>()
  vi.spyOn(app, 'onState').mockImplementation((listener) => {
    listeners.add(listener)
    return () => listeners.delete(listener)
  })
  // Plays a change of the app's state to whoever listens at that moment.
  const tell = (state: AppState) => listeners.forEach((listener) => void listener(state))
  const permission = vi.spyOn(notifications, 'requestPermission')
  vi.spyOn(opener, 'openSettings').mockResolvedValue(true)

  await openNotificationSettings()
  permission.mockResolvedValue('authorized')
  tell('background')
  // Leaving for the background must not ask yet; only the return does.
  expect(permission).not.toHaveBeenCalled()
  tell('active')
  await expect.poll(() => updateDeviceToken).toHaveBeenCalledOnce()
  expect(listeners.size).toBe(0)
})
