/*
 * Swaps the data folder of a running backend for an older or an empty one and checks that a
 * browser brings back what its user had. Each test registers accounts over the API, signs in by
 * hand, exchanges the folder in the callback of `backend.restart` and then signs in again under
 * the same name. What the backend has lost must then come from the browser, so the API clients are
 * polled until it arrives. The hooks and the tests share `backend`, which is started anew for each
 * test.
 */
import { cpSync, mkdirSync, rmSync } from 'node:fs'
import type { Page } from '@playwright/test'
import { AccountType } from '#/api'
import { startTestBackend } from '../server/testing/backend'
import { plan, planSession, press, routine, workout } from '../server/testing/fixtures'
import { webBuild } from '../tools/webApp/build'
import { startsOwnServer } from './environment'
import { expect, test } from './fixtures'
import { signInByHand } from './signIn'
import { startUpEnded } from './waiting'
import { cutBackend, finishWorkout, resumeWorkout } from './workoutSteps'

test.skip(!startsOwnServer, 'It needs the folder of the build.')
test.slow()

const LOGS = '/classic/logs'
const logs = (page: Page) => page.getByTestId('workout-log-row')

type Backend = Awaited<ReturnType<typeof startTestBackend>>

/**
 * The tests call this again with the same name once the folder lacks the account, which makes a
 * new account for the same person.
 */
async function register(backend: Backend, name: string, role?: string) {
  const person = await backend.signUp(name, role)
  await person.account.accountOnboardingPut({ fullName: name, accountType: AccountType.USER })
  return person
}

/**
 * The address is built from the name, so `name` has to be one that `register` was given.
 */
async function signIn(page: Page, name: string) {
  await page.goto('/')
  await signInByHand(page, { email: `${name}@example.com`, password: 'correct horse' })
  await startUpEnded(page)
}

const expectSignedOut = (page: Page) => expect(page.getByTestId('google-auth-button')).toBeVisible()

async function signOut(page: Page) {
  await page.getByTestId('tab-profile-button').click()
  await page.getByTestId('settings-button').click()
  await page.getByText('Log Out').click()
  await expectSignedOut(page)
}

/** The logged workouts come last of all that a start brings up to date. */
const SYNC = { timeout: 40_000 }

let backend: Backend
test.beforeEach(async ({ consoleErrors }) => {
  // Restarts, cut connections and sessions whose account is gone make the browser log 401, 404 and
  // network errors.
  consoleErrors.allow(/status of 40[14]|ERR_(CONNECTION_|INCOMPLETE_CHUNKED)/)
  backend = await startTestBackend({ webBuild })
})
test.afterEach(() => backend.stop())

test('a backup that lacks an account gets back what its owner has on a shared tablet', async ({
  openBrowser,
}, info) => {
  const [folder, copy] = [backend.dataDir, info.outputPath('copy')]
  const coach = await register(backend, 'coach', 'admin')
  const { id: workoutPlanId } = await coach.plans.workoutProgramPost(plan({ isFeatured: true }))
  // The copy is taken before Ann registers, so it holds the coach and the plan but nothing of
  // hers.
  await backend.restart(async () => cpSync(folder, copy, { recursive: true }))

  const before = await register(backend, 'ann')
  const exercise = await before.exercises.exercisePost({ ...press, isPublic: false })
  await before.workouts.v2WorkoutPost(workout({ [exercise.id]: [[60, 8]] }, { name: 'Sent' }))
  await before.routines.v2RoutinePost(routine({ name: 'Legs' }))
  await before.planSessions.v2WorkoutProgramSessionPost(planSession({ workoutPlanId }))
  const tablet = await openBrowser(undefined, { baseURL: backend.url })
  await signIn(tablet, 'ann')
  const reconnect = await cutBackend(tablet)
  // This workout is finished while the backend is cut off, so it exists on the tablet alone.
  await resumeWorkout(tablet, [{ exercise, sets: [{ weight: '70', reps: '5', wasDone: true }] }])
  await finishWorkout(tablet)

  await backend.restart(async () => {
    // The folder is removed first because copying merges into an existing one, and newer files
    // would survive.
    rmSync(folder, { recursive: true })
    cpSync(copy, folder, { recursive: true })
  })
  reconnect()
  await tablet.reload()
  await expect(tablet.getByText('You have been logged out')).toBeVisible()

  await register(backend, 'bob')
  await signIn(tablet, 'bob')
  await tablet.goto(LOGS)
  // Without this wait, a list that is still loading would pass as empty.
  await startUpEnded(tablet)
  await expect(logs(tablet)).toHaveCount(0)
  await signOut(tablet)

  const after = await register(backend, 'ann')
  expect(after.id).not.toBe(before.id)
  await signIn(tablet, 'ann')
  // One is "Sent", which the backend had and lost, and the other was finished offline.
  await expect.poll(() => after.workouts.workoutGet()).toHaveLength(2)
  await expect.poll(() => after.routines.routineGet()).toMatchObject([{ name: 'Legs' }])
  await expect
    .poll(() => after.planSessions.v2WorkoutProgramSessionGet())
    .toMatchObject([{ workoutPlanId, planStatus: 'Active' }])

  // A second browser has to show the workout from what the backend now holds, including the
  // private exercise that its row refers to.
  const phone = await openBrowser(undefined, { baseURL: backend.url })
  await signIn(phone, 'ann')
  await phone.goto(LOGS)
  await logs(phone).filter({ hasText: 'Sent' }).click()
  await expect(phone.getByRole('button', { name: 'Bench press' })).toBeVisible()
  await expect(phone.getByRole('cell', { name: '60 x 8' })).toBeVisible()
})

test('an empty data folder costs nobody a workout, and neither does its end', async ({
  openBrowser,
}, info) => {
  const [folder, unmounted] = [backend.dataDir, info.outputPath('unmounted')]
  const ann = await register(backend, 'ann')
  const exercise = await ann.exercises.exercisePost(press)
  await ann.workouts.v2WorkoutPost(workout({ [exercise.id]: [[60, 8]] }))
  const page = await openBrowser(undefined, { baseURL: backend.url })
  await signIn(page, 'ann')
  // A second tab in the same context shares the storage of the first. It is never reloaded here,
  // so the sign-out has to reach it from the other tab.
  const other = await page.context().newPage()
  await other.goto(LOGS)
  await expect(logs(other)).toHaveCount(1)

  await backend.restart(async () => {
    cpSync(folder, unmounted, { recursive: true })
    rmSync(folder, { recursive: true })
    mkdirSync(folder)
  })
  await page.reload()
  await expectSignedOut(page)
  await expectSignedOut(other)
  const meanwhile = await register(backend, 'ann')
  await signIn(page, 'ann')
  await expect.poll(() => meanwhile.workouts.workoutGet(), SYNC).toHaveLength(1)
  await resumeWorkout(page, [{ exercise, sets: [{ weight: '70', reps: '5', wasDone: true }] }])
  await finishWorkout(page)

  await backend.restart(async () => {
    rmSync(folder, { recursive: true })
    cpSync(unmounted, folder, { recursive: true })
  })
  await page.reload()
  await expectSignedOut(page)
  await signIn(page, 'ann')
  // The old folder brings back the first account, so its client works again without registering.
  // It had one workout and gains the one finished meanwhile; a third would mean that the first was
  // sent twice.
  await expect.poll(() => ann.workouts.workoutGet(), SYNC).toHaveLength(2)
  await page.goto(LOGS)
  await expect(logs(page)).toHaveCount(2)
})
