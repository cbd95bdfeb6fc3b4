/*
 * Checks when an open editor takes over a newer copy of its workout, and when it keeps what it
 * shows. One editor serves all cases, so each starts by opening workout a afresh, synced at 1.
 */
import { expect, it } from 'vitest'
import type { WorkoutDto } from '#/api'
import { useExerciseStore } from '../exercises/exerciseStore'
import { testExercise } from '../exercises/testExercise'
import { testWorkout } from '../history/testWorkout'
import { followCopy, isUnchanged, markLoaded } from './loadedCopies'
import { createWorkoutEditor } from './workoutEditors'

const editor = createWorkoutEditor()

const load = (workout: WorkoutDto) =>
  editor.dispatch({ type: '@workout/LOAD_WORKOUT_DTO', workout })
function open(id: string, name: string) {
  load(testWorkout({ id, name, syncedAt: 1 }))
  markLoaded(editor)
}
const rename = () => editor.dispatch({ type: '@workout/SET_WORKOUT_NAME', name: 'Mine' })
/**
 * Ends with an empty text in the notes, which has to count as equal to no notes at all.
 */
const typeAndErase = () =>
  editor.dispatch(['Slowly', ''].map((notes) => ({ type: '@workout/SET_NOTES', notes })))

it.each([
  { name: 'follows a newer copy', shows: 'Newer' },
  { name: 'keeps still for the copy that it has', syncedAt: 1, shows: 'Old' },
  { name: 'keeps what was changed before', before: rename, shows: 'Mine' },
  { name: 'follows after a note was typed and erased', before: typeAndErase, shows: 'Newer' },
  { name: 'keeps what is changed while an exercise is fetched', meanwhile: rename, shows: 'Mine' },
  { name: 'leaves another workout alone', before: () => open('b', 'Other'), shows: 'Other' },
  { name: 'follows beneath another screen', isInFront: false, shows: 'Newer' },
  { name: 'moves no row there', isInFront: false, records: ['bench', 'squat'], shows: 'Old' },
])('an editor $name', async (given) => {
  const { before, meanwhile, isInFront = true, records, syncedAt = 2, shows } = given
  // Loading a workout throws for an exercise that the store doesn't know.
  for (const id of ['squat', 'bench']) useExerciseStore.getState().update(testExercise({ id }))
  open('a', 'Old')
  before?.()
  const newest = testWorkout({ id: 'a', name: 'Newer', syncedAt, records })
  const isShown = () => isInFront
  // Not awaited yet: followCopy has made its first checks and waits for the exercises, so
  // meanwhile changes the workout just before the second check.
  const following = followCopy(editor, newest, isShown, () => load(newest))
  meanwhile?.()
  await following
  expect(editor.getState().workout.name).toBe(shows)
  // Only the renamed workout differs from its loaded copy; a followed one has been marked anew.
  expect(isUnchanged(editor)).toBe(shows !== 'Mine')
})
