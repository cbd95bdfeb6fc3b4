/*
 * Checks that startPlanDay doesn't replace a logged workout without asking, even if it was logged
 * while a test or a question was open. The stores are set up directly, the dialog host answers
 * questions by the text of their buttons, and a replaced Navigation keeps the parameters of the
 * opened screen so that a test can submit its results.
 */
import { beforeAll, expect, it, vi } from 'vitest'
import { Api, type WorkoutProgramDto } from '#/api'
import { en } from '#/localization/dictionaries/en'
import { i18n } from '#/localization/i18n'
import { dialogs } from '#/platform/dialogs'
import { WorkoutPlanSessionUtils } from '#/state/plans/sessionUtils'
import type { RepMaxTestResult } from '#/workout/creation/repMaxTest'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { testExercise } from '#/workout/exercises/testExercise'
import { useWorkoutLogStore } from '#/workout/history/historyStore'
import { testWorkout } from '#/workout/history/testWorkout'
import { usePlanSessionStore } from '#/workout/plans/planSessionStore'
import { testBlocks, testPlanRow } from '#/workout/plans/testPlan'
import { useWorkoutStore } from '#/workout/state/stores'
import { printState, testState } from '#/workout/state/testState'
import { pupilWorkouts } from '#/workout/state/unfinishedWorkouts'
import { startPlanDay } from './startPlanDay'

type Submit = (results: RepMaxTestResult[]) => void

/**
 * vi.mock is moved above the imports, so the object that its factory uses has to be hoisted as
 * well.
 */
const repMaxTest = vi.hoisted(() => ({}) as { onSubmit: Submit })

vi.mock('#/navigation/navigationService', () => ({
  Navigation: {
    navigate: (_route: string, params?: object) => void Object.assign(repMaxTest, params),
    goBack() {},
  },
}))

/**
 * The goal is 70 percent of a one-rep max that is not known yet, so the day begins with the test.
 */
const blocks = testBlocks([[1]], () => [testPlanRow('squat', 1, { maxReps: 5, goalPercent: 70 })])
const workoutPlan = { id: 'plan', name: {}, loadIndicator: 'ONE_RM', blocks } as WorkoutProgramDto

beforeAll(() => {
  // The dialog hosts below look for buttons by their English texts.
  i18n.dictionary = en
  useExerciseStore.getState().update(testExercise({ id: 'squat' }))
})

// `left` is the workout expected at the end. The second case omits it, so it defaults to `more`:
// the second question is cancelled and what was logged stays.
it.each([
  { name: 'takes the place of a workout that was given up for it', left: 'squat -', questions: 1 },
  { name: 'asks again after more was logged', more: 'bench 100x8! 90x8!', questions: 2 },
])('a plan day that begins with the test $name', async ({ more = '', left = more, questions }) => {
  const answers = ['Start new Workout', 'Cancel']
  dialogs.setHost(({ buttons }) => {
    const answer = answers.shift()
    buttons?.find(({ text }) => text === answer)?.onPress?.()
  })
  useWorkoutStore.setState(testState('bench 100x8!'))
  await startPlanDay({ workoutPlan })
  // Logged between the opening of the test and its results, so the consent given before doesn't
  // cover it.
  if (more) useWorkoutStore.setState(testState(more))
  repMaxTest.onSubmit([{ exerciseId: 'squat', reps: 1, weight: 100, oneRepMax: 100 }])

  // Answers are used up one by one: one question leaves 1 of the two, two questions leave 0. It
  // polls because onSubmit returns nothing to wait for.
  await expect.poll(() => answers.length).toBe(2 - questions)
  await expect.poll(() => printState(useWorkoutStore.getState())).toEqual([left])
})

it('asks again after more was logged beneath its question about the last time', async () => {
  const blocks = testBlocks([[2]], () => [testPlanRow('squat', 2)])
  const plan = { ...workoutPlan, id: 'squats', blocks }
  const { createSession, updateSession } = WorkoutPlanSessionUtils
  // Records the first of the two days as done with the workout "log", so the plan goes on with the
  // second.
  const activeSession = updateSession({
    currentSession: createSession([], 'me', plan.id),
    sessionMeta: { blockSequence: 1, weekSequence: 1, daySequence: 1 },
    workout: { id: 'log' },
  })
  usePlanSessionStore.setState({ workoutPlanSessions: { squats: [activeSession] } })
  useWorkoutLogStore.setState({ history: [testWorkout({ id: 'log' })] })
  // With no workout at the start, the first question is the one about the last time.
  useWorkoutStore.dispatch({ type: '@workout/RESET' })
  dialogs.setHost(({ buttons = [] }) => {
    const goOn = buttons.find(({ text }) => text === 'Continue with plan')
    // Puts sets into the store while the question is still open, just before it is answered.
    if (goOn) useWorkoutStore.setState(testState('bench 100x8!'))
    const answer = goOn ?? buttons.find(({ text }) => text === 'Cancel')
    answer?.onPress?.()
  })
  await startPlanDay({ workoutPlan: plan, activeSession })
  expect(printState(useWorkoutStore.getState())).toEqual(['bench 100x8!'])
})

it("leaves a pupil's unsaved workout alone when the day that was to replace it can't begin", async () => {
  const unsaved = testState('bench 100x8!')
  // A pupil's workout has its own editor, apart from useWorkoutStore, and is found by the pupil's
  // id.
  pupilWorkouts
    .createEditor()
    .setState({ ...unsaved, workout: { ...unsaved.workout, pupilId: 'ida' } })
  dialogs.setHost(({ buttons }) =>
    buttons?.find(({ text }) => text === 'Start new Workout')?.onPress?.(),
  )
  // The user has agreed to the replacement, but loading fails, so the old workout must not be
  // cleared before the new day is ready.
  vi.spyOn(Api.Workout, 'v2WorkoutGet').mockRejectedValue(new TypeError('offline'))
  await expect(startPlanDay({ workoutPlan, pupil: { id: 'ida' } })).rejects.toThrow('offline')
  expect(pupilWorkouts.find('ida')).toContain('bench')
})
