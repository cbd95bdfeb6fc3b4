import { readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { filesIn } from './files'

/** From the first screen to the end of a workout. */
const nextScreens = [
  'SelectRoutineWorkoutScreen',
  'NewWorkoutScreen',
  'SubmitWorkoutScreen',
  'WorkoutSummaryScreen',
]

/**
 * The entry asks for the app's main script only when the snapshots have been read. Named in the page,
 * it is fetched and parsed meanwhile; named last, it does not hold up the entry. The scripts of the
 * next screens are only listed: platform/updates fetches them later.
 */
export function preloadScripts(folder: string) {
  const main = filesIn(folder).find((name) => /\/start-\w+\.js$/.test(name))
  if (!main) throw new Error('The build has no script of its own for src/app/start.')
  const code = readFileSync(join(folder, main), 'utf8')

  /** As the loader names them: a part of the app shares most of its scripts with others. */
  function scriptsOf(part: string): string[] {
    const [list] = code.match(RegExp(`\\["[^"\\]]*/${part}-[^\\]]*\\]`)) ?? []
    if (!list) throw new Error(`The build has no script of its own for ${part}.`)
    return JSON.parse(list)
  }

  const next = JSON.stringify([...new Set(nextScreens.flatMap(scriptsOf))])
  const link = `<link rel="preload" as="script" href="/${main}">`
  const tags = `${link}<script type="application/json" id="next-scripts">${next}</script>`
  const page = join(folder, 'index.html')
  writeFileSync(page, readFileSync(page, 'utf8').replace('</body>', `${tags}</body>`))
}
