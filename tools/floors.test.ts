/*
 * Pins down the import rules with small made-up cases: which imports are refused and with what
 * advice, which specifiers are found in a source, and when files import each other in a ring.
 * Nothing is read from the disk, so the paths serve only as text.
 */
import { expect, it } from 'vitest'
import { importsOf, objectionTo, ringFrom } from './floors'

// Each row holds the importing file, what it imports and a fragment of the expected advice;
// `undefined` marks an import that is allowed.
it.each([
  ['src/utils/lists.ts', '#/workout/actions', 'stands below'],
  ['src/workout/actions.ts', '../screens/workout/NewWorkoutScreen', 'stands below'],
  ['src/screens/chat/ChatScreen.tsx', '#/screens/coach/PupilRow', 'src/features'],
  ['server/backend.ts', '#/auth/session', 'shares only'],
  ['src/auth/session.ts', '../../server/backend', '#/api'],
  ['src/auth/session.ts', '#/platform/storage/index.web', 'without its platform'],
  ['src/ui/Photo.tsx', 'expo-image-picker', 'src/platform'],
  ['server/backend.ts', 'expo-image-picker', 'src/platform'],
  ['src/utils/lists.ts', '#/utils/../workout/actions', 'stands below'],
  ['src/ui/Photo.tsx', '../../tools/floors', 'not the app'],
  ['src/ui/Photo.tsx', '#/workout/history/testWorkout', 'only tests'],
  ['src/ui/Photo.tsx', 'expo-image', undefined],
  ['src/screens/chat/rows/Bubble.tsx', '../Status', undefined],
  ['src/features/share/Sheet.tsx', '#/state/chat/chatStore', undefined],
  ['server/areas/workouts/records.ts', '#/workout/arithmetic/repMax', undefined],
  ['server/context/context.ts', '../areas/listeners', 'stands below'],
  ['server/http/status.ts', '../backend', 'stands below'],
  ['server/newness.ts', './utils/refusal', 'no floor'],
  ['server/backend.ts', './http/operations', undefined],
])('%s importing %s', (file, specifier, advice) => {
  const objection = objectionTo(file, specifier)
  if (advice) expect(objection).toContain(advice)
  else expect(objection).toBeUndefined()
})

// The last case holds only comments, which must yield no imports.
it.each([
  ["import {\n  a,\n} from './a'\nimport './b'", ['./a', './b']],
  ["const load = () =>\n  import(\n    './a'\n  )", ['./a']],
  ["const both = [require('./a'), import(`./b`)]", ['./a', './b']],
  ["/** As in import('./a'). */\n// Comes from './b'.", []],
])('finds the imports of %j', (source, imports) => {
  expect(importsOf(source)).toEqual(imports)
})

it('finds a ring, also below where it looks', () => {
  const imports = { start: ['plain', 'a'], a: ['plain', 'b'], b: ['a'] }
  // The ring begins at `a`, so `start`, which merely leads there, is left out.
  expect(ringFrom('start', new Map(Object.entries(imports)))).toEqual(['a', 'b', 'a'])
  // `ringFrom` deletes the files it has cleared from the map, so each call gets a new one.
  expect(ringFrom('start', new Map(Object.entries({ ...imports, b: ['plain'] })))).toBeUndefined()
})
