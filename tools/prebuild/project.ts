/*
 * Generates the native projects from a copy of the app in a temporary folder and gathers what
 * their files declare. `prebuild` copies the sources, writes the settings, runs Expo's command and
 * parses the property lists; `readAndroid` does the same for the manifest and calls
 * `permissionsWith` for the permissions of the packages. Sources and packages are found by
 * relative paths, so the caller has to run in the project's root. Lists whose order means nothing,
 * such as schemes and permissions, come back sorted, ready to be compared whole.
 */
import { execFile } from 'node:child_process'
import {
  cpSync,
  globSync,
  mkdtempSync,
  readFileSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs'
import { createRequire } from 'node:module'
import { tmpdir } from 'node:os'
import { join, resolve } from 'node:path'
import { promisify } from 'node:util'
import { AndroidConfig } from 'expo/config-plugins'
import { expoSettings } from '../webApp/expo'

// With `import` the default export would arrive wrapped in another (@expo/plist 0.10).
const { default: plist }: typeof import('@expo/plist') = createRequire(import.meta.url)(
  '@expo/plist',
)

/**
 * All that the build gets to see of the project besides node_modules. A new file that the
 * configuration reads has to be added here.
 */
const sources = ['package.json', 'app.json', 'app.config.ts', 'assets', 'modules']
const { readAndroidManifestAsync, getMainApplicationOrThrow, getMainActivityOrThrow } =
  AndroidConfig.Manifest

/** The native projects of a build with these settings alone, whatever the shell has set. */
export async function prebuild(
  settings: Record<string, string>,
  files: Record<string, string> = {},
) {
  const folder = mkdtempSync(join(tmpdir(), 'trenvo-prebuild-'))
  // The folder has to outlive this call, because the returned `read` opens files in it later.
  process.on('exit', () => rmSync(folder, { recursive: true, force: true }))
  for (const source of sources) cpSync(source, join(folder, source), { recursive: true })
  // In a file, because Xcode and Android Studio know nothing of the shell's variables.
  const env = Object.entries(settings).map((setting) => setting.join('='))
  // `.env` comes last in the object, so the settings win over a passed file of that name.
  for (const [name, text] of Object.entries({ ...files, '.env': env.join('\n') })) {
    writeFileSync(join(folder, name), text)
  }
  // The target is made absolute, as a relative one would be looked up from the temporary folder.
  // The type matters on Windows only, where a junction needs no special rights.
  symlinkSync(resolve('node_modules'), join(folder, 'node_modules'), 'junction')

  // Nothing else is taken over from the shell, so a variable set there can't change the result. A
  // command that exits with an error rejects the promise.
  const { PATH, HOME } = process.env
  const { stderr: warnings } = await promisify(execFile)(
    process.execPath,
    ['node_modules/expo/bin/cli', 'prebuild', '--no-install'],
    {
      cwd: folder,
      env: {
        PATH,
        HOME,
        ...expoSettings,
        NODE_ENV: 'production',
        CI: '1',
        EXPO_OFFLINE: '1',
      },
    },
  )

  const read = (path: string) => readFileSync(join(folder, path), 'utf8')
  // As plain objects: the parser's have no prototype.
  const readPlist = (name: string) => structuredClone(plist.parse(read(`ios/Trenvo/${name}`)))
  const info = readPlist('Info.plist')
  const urlTypes: { CFBundleURLSchemes: string[] }[] = info.CFBundleURLTypes
  return {
    read,
    warnings,
    info,
    schemes: urlTypes.flatMap((type) => type.CFBundleURLSchemes).sort(),
    entitlements: readPlist('Trenvo.entitlements'),
    updates: readPlist('Supporting/Expo.plist'),
    android: await readAndroid(join(folder, 'android/app/src/main')),
  }
}

async function readAndroid(folder: string) {
  const file = join(folder, 'AndroidManifest.xml')
  const manifest = await readAndroidManifestAsync(file)
  const { $: application, 'meta-data': settings = [] } = getMainApplicationOrThrow(manifest)
  const { $: activity, 'intent-filter': filters = [] } = getMainActivityOrThrow(manifest)
  return {
    application,
    activity,
    settings: Object.fromEntries(
      settings.map(({ $ }) => [$['android:name'], $['android:value'] ?? $['android:resource']]),
    ),
    links: filters
      .flatMap(({ data = [] }) => data)
      .map(({ $ }) => {
        const path = $['android:path'] ?? $['android:pathPrefix'] ?? ''
        return `${$['android:scheme']}://${$['android:host'] ?? ''}${path}`
      }),
    permissions: await permissionsWith(file),
    strings: readFileSync(join(folder, 'res/values/strings.xml'), 'utf8'),
  }
}

/** Gradle adds the permissions of all packages, less those that the app's manifest removes. */
async function permissionsWith(appManifest: string) {
  // The braces cover both plain packages and those inside a scope.
  const ofPackages = globSync('node_modules/{*,@*/*}/android/src/main/AndroidManifest.xml')
  const manifests = await Promise.all([appManifest, ...ofPackages].map(readAndroidManifestAsync))
  const entries = manifests.flatMap(({ manifest }) => manifest['uses-permission'] ?? [])
  // Cuts everything up to the last dot, so "android.permission.INTERNET" becomes "INTERNET". Names
  // that several manifests ask for fall together in the set.
  const namesOf = (list: typeof entries) =>
    new Set(list.map(({ $ }) => $['android:name'].replace(/.*\./, '')))
  const removed = namesOf(entries.filter(({ $ }) => $['tools:node'] === 'remove'))
  // An entry that removes a permission names it too, so it is among the entries itself. The
  // difference takes out that entry along with every request for the same name.
  return [...namesOf(entries).difference(removed)].sort()
}
