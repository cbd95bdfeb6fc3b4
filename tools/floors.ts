// Checks who imports whom. Run as a program it names every import that points the wrong way.
import { globSync, readFileSync } from 'node:fs'
import { posix } from 'node:path'

/** From the top. Imports point down these lists. */
const floors: Record<string, string[]> = {
  src: [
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
  ],
  server: [
    'main',
    'password',
    'reset',
    'backend',
    'http',
    'startingData',
    'areas',
    'sync',
    'context',
    'realtime',
    'database',
    'host',
    'library',
    'utils',
  ],
}

const sharedWithBackend = /^src\/(api|utils|workout\/arithmetic)(\/|$)/
/** Tests may reach for whatever they need to set a scene. */
const testFile = /\.test\.tsx?$|\/testing\/|\/test[A-Z]\w*\.ts$/
const devicePackage =
  /^(expo-|@kingstinct\/|pusher-js|@react-native-(google-signin|community\/netinfo)|@invertase\/|react-native-(mmkv|view-shot|launch-arguments))/
const drawingPackage = /^expo-(blur|font|image|linear-gradient|video)$/

const ending = /\.tsx?$/

const targetOf = (file: string, specifier: string) =>
  specifier.startsWith('#/')
    ? posix.join('src', specifier.slice(2))
    : posix.join(posix.dirname(file), specifier)

/** What is wrong with this import, and the right way; undefined if nothing is. */
export function objectionTo(file: string, specifier: string): string | undefined {
  const isOwn = /^(#\/|\.)/.test(specifier)
  if (!isOwn) {
    const isMisplaced = devicePackage.test(specifier) && !drawingPackage.test(specifier)
    if (!isMisplaced || /^(src\/platform|server\/testing)\//.test(file)) return undefined
    return 'only src/platform talks to the device: use its facility, or add one'
  }

  const target = targetOf(file, specifier)
  if (testFile.test(file)) return undefined
  if (testFile.test(`${target}.ts`)) return 'only tests use what is written for tests'
  if (
    /\.(web|ios|android|native)$/.test(target) ||
    /^#\/platform\/\w+\/(index|standIn)$/.test(specifier)
  ) {
    return 'name the module without its platform: the bundler picks the side'
  }

  const [root = '', floor = '', area] = file.replace(ending, '').split('/')
  const [targetRoot = '', targetFloor = '', targetArea] = target.split('/')
  if (targetRoot === 'tools' || targetRoot === 'e2e') {
    return `${targetRoot} may use the app, not the app ${targetRoot}`
  }
  if (root === 'src' && targetRoot === 'server') return 'the app reaches the backend through #/api'
  if (root === 'server' && targetRoot === 'src' && !sharedWithBackend.test(target)) {
    return 'the backend shares only src/api, src/utils and src/workout/arithmetic with the app'
  }
  const own = floors[root]
  if (!own || targetRoot !== root) return undefined
  if (!own.includes(floor)) return `${root}/${floor} is no floor: put the file on one`
  if (own.indexOf(targetFloor) < own.indexOf(floor)) {
    return `${floor} stands below ${targetFloor}: move the piece down, or have it handed down`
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

/** The files that lead from this one back to itself or to one on the way, if any do. */
export function ringFrom(
  file: string,
  imports: Map<string, string[]>,
  way: string[] = [],
): string[] | undefined {
  if (way.includes(file)) return [...way.slice(way.indexOf(file)), file]
  for (const next of imports.get(file) ?? []) {
    const ring = ringFrom(next, imports, [...way, file])
    if (ring) return ring
  }
  // Followed again from every file above it, it would take for ever.
  imports.delete(file)
}

if (import.meta.main) {
  const inBackend = new Map<string, string[]>()
  for (const path of globSync('{src,server}/**/*.{ts,tsx}')) {
    const file = path.replaceAll('\\', '/')
    const specifiers = importsOf(readFileSync(file, 'utf8'))
    if (file.startsWith('server/')) {
      const targets = specifiers.map((specifier) => targetOf(file, specifier))
      inBackend.set(file.replace(ending, ''), targets)
    }
    for (const specifier of specifiers) {
      const objection = objectionTo(file, specifier)
      if (!objection) continue
      console.error(`${file} imports ${specifier}: ${objection}`)
      process.exitCode = 1
    }
  }
  const ring = inBackend
    .keys()
    .map((file) => ringFrom(file, inBackend))
    .find(Boolean)
  if (ring) {
    console.error(`Imports in a ring, of which no file can be moved alone: ${ring.join(' > ')}`)
    process.exitCode = 1
  }
}
