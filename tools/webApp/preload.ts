import { readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { filesIn } from './files'

/**
 * The entry asks for the app's main script only when the snapshots have been read. Named in the
 * page, it is fetched and parsed meanwhile; named last, it does not hold up the entry.
 */
export function preloadMainScript(folder: string) {
  const script = filesIn(folder).find((name) => /\/start-\w+\.js$/.test(name))
  if (!script) throw new Error('The build has no script of its own for src/app/start.')
  const page = join(folder, 'index.html')
  const link = `<link rel="preload" as="script" href="/${script}">`
  writeFileSync(page, readFileSync(page, 'utf8').replace('</body>', `${link}</body>`))
}
