import {
  cpSync,
  existsSync,
  globSync,
  readFileSync,
  renameSync,
  rmSync,
  writeFileSync,
} from 'node:fs'
import { join, resolve } from 'node:path'
import { HostProblem } from '../../server/host/hostProblem'
import { hashedName } from '../../server/http/webApp'
import { compress } from './compress'
import { exportWebApp } from './expo'
import { filesIn, hashOf, hashOfFile } from './files'
import { trimIcons } from './icons'
import { makeOffline } from './offline'
import { preloadScripts } from './preload'

/** What a build keeps about itself, in its folder. */
interface Receipt {
  sources: string
  files: string[]
}

export const webBuild = process.env.WEB_BUILD || 'dist/web'

const RECEIPT = '.build.json'
/** The bundler finds only files inside the project. */
const trimmedIcons = 'dist/icons'

const sourceFiles = [
  '{src,assets,public,tools/webApp}/**/*.*',
  '{index.web.ts,app.json,app.config.ts,metro.config.cjs,package-lock.json,server/http/webApp.ts}',
]

export const isUpToDate = (folder: string) => readReceipt(folder)?.sources === hashOfSources()

/** The build that is in the folder stays whole until the new one is. */
export async function buildWebApp(folder: string) {
  const previous = readReceipt(folder)
  if (!previous && existsSync(folder) && filesIn(folder).length > 0) {
    throw new HostProblem(`${folder} holds other files than a build of the web app.`)
  }
  const sources = hashOfSources()
  const next = `${resolve(folder)}.next`
  await trimIcons(trimmedIcons)
  await exportWebApp('.', next, {
    TRIMMED_ICONS: trimmedIcons,
    // Without these two, the first script holds all that a barrel exports, and e2e/start.spec.ts fails.
    EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1',
    EXPO_UNSTABLE_TREE_SHAKING: '1',
  })
  rmSync(join(next, 'metadata.json'))
  preloadScripts(next)
  await makeOffline(next)
  await compress(next)
  const receipt: Receipt = { sources, files: filesIn(next) }
  writeFileSync(join(next, RECEIPT), JSON.stringify(receipt))

  // A page that is open without a service worker still asks for the screens of its own version.
  for (const name of previous?.files.filter((name) => hashedName.test(name)) ?? []) {
    cpSync(join(folder, name), join(next, name), { force: false })
  }
  // Moved away first: what a power cut leaves of a deletion would pass for somebody's own files.
  const old = `${resolve(folder)}.old`
  rmSync(old, { recursive: true, force: true })
  if (existsSync(folder)) renameSync(folder, old)
  renameSync(next, folder)
  rmSync(old, { recursive: true, force: true })
}

function readReceipt(folder: string): Receipt | undefined {
  const path = join(folder, RECEIPT)
  if (!existsSync(path)) return undefined
  try {
    return JSON.parse(readFileSync(path, 'utf8'))
  } catch {
    // After a power cut, say: other files may be damaged, too.
    return { sources: '', files: [] }
  }
}

function hashOfSources() {
  const files = globSync(sourceFiles, { exclude: ['**/*.test.*'] }).sort()
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
  return hashOf(JSON.stringify([files.map((name) => [name, hashOfFile(name)]), settings.sort()]))
}
