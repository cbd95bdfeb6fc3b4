/*
 * Checks how paths and screens translate into each other, and which open screens last through a
 * reload. The table sends paths through `placeAt`, and the later cases hand `pathTo` and `lasting`
 * places and route states built by hand, so no navigator has to run.
 */
import { expect, it } from 'vitest'
import { LinkingBuilder } from '#/navigation/linkingBuilder'
import { pathTo, placeAt } from './addresses'
import { lasting } from './trail'

/**
 * The slash after the base stays on, which does no harm: `placeAt` drops empty segments.
 */
const shared = (link: string) => link.slice(LinkingBuilder.baseURL.length)

// The longest fixed path wins, and only listed parameters come through. In
// `/classic/training/plan/p?onSelect=x&id=other` the id is the segment `p`, and the query can't
// replace it. `/p/%` can't be decoded, so it names no screen.
it.each([
  ['/classic/logs', 'TrainingHistory', undefined],
  [shared(LinkingBuilder.workout(true)), 'NewWorkout', { autoFocus: 'true' }],
  [shared(LinkingBuilder.workoutDetails('w')), 'WorkoutDetails', { workoutId: 'w' }],
  [shared(LinkingBuilder.chat('A/B c', 'c', 'u')), 'Chat', { chatId: 'c' }],
  [shared(LinkingBuilder.profile('a b')), 'PublicProfile', { userName: 'a b' }],
  [shared(LinkingBuilder.post('p', 'w')), 'WorkoutPost', { postId: 'p' }],
  [shared(LinkingBuilder.postComments('p')), 'Comments', { postId: 'p' }],
  [`${shared(LinkingBuilder.exercise('e'))}?pupilId=p`, 'ExerciseDetails', { id: 'e' }],
  [shared(LinkingBuilder.adminAnalytics()), 'AdminAnalytics', undefined],
  ['/classic/profile/editProfile', 'EditProfile', undefined],
  ['/classic/training/plan/p?onSelect=x&id=other', 'WorkoutPlanDetails', { id: 'p' }],
  ['/coach/pupils/profile/p', 'PupilDetails', { pupilId: 'p' }],
  ['/coach/pupils/workout/p/w', 'PupilWorkoutDetails', { pupilId: 'p', workoutId: 'w' }],
  ['/coach/messages/chat/c/Maja/u', 'Chat', { chatId: 'c' }],
  ['/betas', 'Betas', undefined],
  ['/whatsNew', 'WhatsNew', undefined],
  // Without its identifier a screen is not opened, but the tab that the path begins with.
  ['/classic/logs/workout', 'TrainingHistory', undefined],
  ['/classic/training/workout-submit', 'TrenvoScreen', undefined],
  ['/p/%', undefined, undefined],
])('%s opens %s', (path, name, params) => {
  const place = placeAt(path)
  expect([place?.name, place?.params]).toEqual([name, params])
})

// The slash in `a/b` is encoded, or it would split the identifier into two segments.
it('writes nothing but identifiers into an address', () => {
  const within = { tabSet: 'Tabs', tab: 'MessagesTab' } as const
  const params = { chatId: 'a/b', chatName: 'Maja' }
  expect(pathTo({ name: 'Chat', params, within })).toBe('/classic/messages/chat/a%2Fb')
  expect(pathTo({ name: 'Notes', params: { notes: 'private' } })).toBeUndefined()
})

// `onSelect` is a function, which no reload can bring back. `ExerciseDetails` could be opened by
// itself but goes too, as it lies above the picker.
it('keeps for a reload the screens beneath the first one that owes an answer', () => {
  const picker = { name: 'ExerciseList', params: { onSelect() {} } }
  const details = { name: 'ExerciseDetails', params: { id: 'e' } }
  const routes = [{ name: 'Tabs' }, { name: 'Modal', state: { routes: [picker, details] } }]
  expect(lasting({ routes })?.routes.map(({ name }) => name)).toEqual(['Tabs'])
})

// Unlike a picker, the day owes no answer, so it drops out alone and `NewWorkout` moves down onto
// the plan.
it('keeps for a reload the workout that was started from a day of a plan', () => {
  const plan = { name: 'WorkoutPlanDetails', params: { id: 'p' } }
  const day = { name: 'WorkoutPlanDayDetails', params: { program: {}, weekIndex: 0 } }
  const routes = [plan, day, { name: 'NewWorkout' }]
  const kept = lasting({ routes })?.routes.map(({ name }) => name)
  expect(kept).toEqual(['WorkoutPlanDetails', 'NewWorkout'])
})

// `pathTo` writes only identifiers and query parameters, while `addressParams` also returns the
// kept ones.
it('keeps for a reload whose results an exercise shows, but tells no link', () => {
  const details = { name: 'ExerciseDetails', params: { id: 'e', pupilId: 'p' } }
  expect(lasting({ routes: [details] })?.routes).toMatchObject([details])
  expect(pathTo(details)).toBe('/exercise/e')
})

it('keeps for a reload what stands over the placeholder of a detail pane', () => {
  const routes = [{ name: 'Placeholder' }, { name: 'NewPupil' }]
  expect(lasting({ routes })?.routes.map(({ name }) => name)).toEqual(['Placeholder', 'NewPupil'])
})
