// Checks who imports whom. Run as a program it names every import that points the wrong way.
import { globSync, readFileSync } from 'node:fs'
import { posix } from 'node:path'

/** From the top. Imports point down this list. */
const floors = [
  'app',
  'screens',
  'features',
  'navigation',
  'visualization',
  'ui',
  'state',
  'workout',
  'auth',
  'localization',
  'services',
  'api',
  'platform',
  'utils',
]

const sharedWithBackend = /^src\/(api|utils|workout\/arithmetic)(\/|$)/
/** Tests may reach for whatever they need to set a scene. */
const testFile = /\.test\.tsx?$|\/testing\/|\/test[A-Z]\w*\.ts$/
const devicePackage =
  /^(expo-|@kingstinct\/|pusher-js|@react-native-(google-signin|community\/netinfo)|@invertase\/|react-native-(mmkv|view-shot|launch-arguments))/
const drawingPackage = /^expo-(blur|font|image|linear-gradient|video)$/

/** What is wrong with this import, and the right way; undefined if nothing is. */
export function objectionTo(file: string, specifier: string): string | undefined {
  const isOwn = /^(#\/|\.)/.test(specifier)
  if (!isOwn) {
    const isMisplaced = devicePackage.test(specifier) && !drawingPackage.test(specifier)
    if (!isMisplaced || /^(src\/platform|server\/testing)\//.test(file)) return undefined
    return 'only src/platform talks to the device: use its facility, or add one'
  }

  const target = specifier.startsWith('#/')
    ? posix.join('src', specifier.slice(2))
    : posix.join(posix.dirname(file), specifier)
  if (testFile.test(file)) return undefined
  if (testFile.test(`${target}.ts`)) return 'only tests use what is written for tests'
  if (
    /\.(web|ios|android|native)$/.test(target) ||
    /^#\/platform\/\w+\/(index|standIn)$/.test(specifier)
  ) {
    return 'name the module without its platform: the bundler picks the side'
  }
  if (file.startsWith('server/')) {
    if (!target.startsWith('src/') || sharedWithBackend.test(target)) return undefined
    return 'the backend shares only src/api, src/utils and src/workout/arithmetic with the app'
  }
  if (target.startsWith('server/')) return 'the app reaches the backend through #/api'

  const [, floor = '', area] = file.split('/')
  const [root, targetFloor = '', targetArea] = target.split('/')
  if (root === 'tools' || root === 'e2e') return `${root} may use the app, not the app ${root}`
  if (root !== 'src') return undefined
  if (!floors.includes(floor)) return `src/${floor} is no floor: put the file on one`
  if (floors.indexOf(targetFloor) < floors.indexOf(floor)) {
    return `${floor} stands below ${targetFloor}: move the piece down, or let src/app hand it down`
  }
  if (floor === 'screens' && targetFloor === 'screens' && area !== targetArea) {
    return 'no area imports another: move what both need to src/features'
  }
}

const importPattern = /(?:\bfrom |\bimport |\b(?:import|require)\(\s*)['`]([^'`\n]+)['`]/g

/** What a source imports, in whichever way; comments don't count. */
export function importsOf(source: string): string[] {
  const code = source.replace(/^ *(\/?\*|\/\/).*/gm, '')
  return [...code.matchAll(importPattern)].map(([, specifier = '']) => specifier)
}

if (import.meta.main) {
  for (const file of globSync('{src,server}/**/*.{ts,tsx}').map((path) =>
    path.replaceAll('\\', '/'),
  )) {
    for (const specifier of importsOf(readFileSync(file, 'utf8'))) {
      const objection = objectionTo(file, specifier)
      if (!objection) continue
      console.error(`${file} imports ${specifier}: ${objection}`)
      process.exitCode = 1
    }
  }
}
