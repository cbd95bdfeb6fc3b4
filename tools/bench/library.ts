/*
 * Measures typing in the search box of the exercise list and then a fast scroll through that list,
 * with 2,000 exercises added to the database.
 */
import { range } from '#/utils/lists'
import { signUp } from '../../e2e/accounts'
import { saveExercise } from '../../server/areas/exercises/exercises'
import { createContext } from '../../server/context/context'
import { largeLibrary } from './largeLibrary'
import { blankFrames, keysToPaint, TWO_FRAMES } from './painting'
import { restart, startApp } from './phones'
import { median, nearlyWorst, type Result } from './results'

const searches = ['barbell bench', 'squat', 'cable row', 'curl']

export async function benchLibrary(): Promise<Result[]> {
  await using app = await startApp()
  // Has to come before the phone is made, because the app fetches its exercises at its start.
  app.fill((services) => {
    const context = createContext(services, undefined)
    for (const exercise of largeLibrary) saveExercise(context, exercise)
  })
  const page = await app.phoneOf(await signUp())
  await restart(page, '/exercise-list')
  await page.getByRole('searchbox').click()
  // Each search is typed and then deleted letter by letter: "squat" makes ten keys. The box is
  // empty again for the next search, and for the scroll after the last.
  const keys = searches.flatMap((text) => [...text, ...range(text.length).map(() => 'Backspace')])
  const times = await keysToPaint(page, keys)
  const blank = await blankFrames('[data-list-cell]', page)
  return [
    { name: 'A letter among 2,000 exercises, to paint', value: median(times), unit: 'ms' },
    { name: 'Its 95th percentile', value: nearlyWorst(times), unit: 'ms', goal: TWO_FRAMES },
    { name: 'Frames of a fast scroll with a blank exercise', value: blank, unit: '', goal: 0 },
  ]
}
