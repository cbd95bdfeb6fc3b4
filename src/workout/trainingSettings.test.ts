/*
 * Runs the settings store against a small fake backend that can go offline, and checks which side
 * wins for each setting. The store, the signed-in user and the backend are shared by the tests and
 * put back before each one. Most cases change a setting, let the sending fail or overlap with
 * another call, and then compare the device with the backend.
 */
import { beforeEach, expect, it, vi } from 'vitest'
import { configureApi, type SocialAuthDto } from '#/api'
import { useUserStore } from '#/auth/userStore'
import { errorReporter } from '#/services/logging/errorReporter'
import {
  adoptTrainingSettings,
  fetchWorkoutSettings,
  useWorkoutLocalSettings,
} from './trainingSettings'

const initial = useWorkoutLocalSettings.getState()
/**
 * `onPut` is a hook that runs while a PUT is still being answered, so a test can act in the middle
 * of a request.
 */
const backend = { isOnline: true, settings: initial.settings, onPut() {} }

beforeEach(() => {
  useWorkoutLocalSettings.setState(initial)
  useUserStore.getState().setUser({ id: 'ann' })
  // `goalVisible` differs from the device's default of true, which shows whether a value came from
  // the backend.
  Object.assign(backend, { isOnline: true, settings: { ...initial.settings, goalVisible: false } })
  configureApi({
    async fetchApi(_url, { method, body }) {
      if (!backend.isOnline) throw new TypeError('offline')
      if (method === 'PUT') {
        // A PUT replaces the whole record, so a setting missing from the body would be lost here.
        backend.settings = JSON.parse(String(body))
        backend.onPut()
      }
      return Response.json(backend.settings)
    },
  })
})

const { update } = initial
const local = () => useWorkoutLocalSettings.getState().settings

it('takes over the settings of the backend', async () => {
  await fetchWorkoutSettings()
  expect(local()).toEqual({ ...initial.settings, goalVisible: false })
})

it('reports a failed fetch once and does not reject', async () => {
  const capture = vi.spyOn(errorReporter, 'capture').mockReturnValue()
  backend.isOnline = false
  await fetchWorkoutSettings()
  expect(capture).toHaveBeenCalledTimes(1)
  expect(local()).toEqual(initial.settings)
})

it.each([
  { name: 'sends a change made offline at the next start', next: 'ann', autoTimerEnabled: false },
  { name: "never sends it to another user's account", next: 'bob', autoTimerEnabled: true },
])('$name', async ({ next, autoTimerEnabled }) => {
  backend.isOnline = false
  // The update rejects, yet the next line finds the change on the device, because it is stored
  // before the request begins.
  await expect(update({ autoTimerEnabled: false })).rejects.toThrow('offline')
  expect(local().autoTimerEnabled).toBe(false)

  backend.isOnline = true
  useUserStore.getState().setUser({ id: next })
  await fetchWorkoutSettings()
  // For Bob the unsent change still belongs to Ann, so it is left out and the backend's true wins.
  expect(local().autoTimerEnabled).toBe(autoTimerEnabled)
  expect(backend.settings.autoTimerEnabled).toBe(autoTimerEnabled)
})

it('follows whoever signs in, but for what they have changed here offline', async () => {
  const trainingSettings = { ...initial.settings, goalVisible: false }
  const signIn = (id: string) => {
    useUserStore.getState().setUser({ id })
    adoptTrainingSettings({ trainingSettings } as SocialAuthDto)
    return local()
  }
  backend.isOnline = false
  await expect(update({ autoTimerEnabled: false })).rejects.toThrow('offline')
  expect(signIn('bob')).toEqual(trainingSettings)
  // Bob's sign-in replaced only `settings`. Ann's unsent change stayed in the store under her id
  // and is laid over the account's values again.
  expect(signIn('ann')).toEqual({ ...trainingSettings, autoTimerEnabled: false })
})

it('keeps a change that is made while the settings are being fetched', async () => {
  // Not awaited, so the update below lands before the fetched record is merged.
  const fetching = fetchWorkoutSettings()
  await update({ autofillSetsEnabled: true })
  await fetching
  expect(local().autofillSetsEnabled).toBe(true)
})

it('sends a change that is made while the one before is on its way', async () => {
  const second = Promise.withResolvers<void>()
  backend.onPut = () => {
    // The hook removes itself first, or the second update's own PUT would start yet another
    // update.
    backend.onPut = () => {}
    second.resolve(update({ goalVisible: true }))
  }
  await update({ autofillSetsEnabled: true })
  await second.promise
  const expected = { ...initial.settings, goalVisible: true, autofillSetsEnabled: true }
  expect([local(), backend.settings]).toEqual([expected, expected])
})

it('changes only the switched setting of an account that it has not fetched yet', async () => {
  await update({ autofillSetsEnabled: true })
  // The device showed `goalVisible` as true by default, but only changed keys are sent over the
  // fetched record, so the account's false remains.
  const expected = { ...initial.settings, goalVisible: false, autofillSetsEnabled: true }
  expect([local(), backend.settings]).toEqual([expected, expected])
})
