// Writes the app's list of licences. It bundles the app for all three platforms and asks the source
// maps which packages went in, so the bundler's and the backend's own packages stay out.
import { execFileSync } from 'node:child_process'
import { globSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { expoSettings } from './webApp/expo'

/**
 * The path is relative, like the package folders read below, so the script has to run from the
 * project's root.
 */
const LIST = 'src/screens/settings/info/licenses.json'

const readJson = (path: string) => JSON.parse(readFileSync(path, 'utf8'))

interface SourceMap {
  sources?: string[]
  sections?: { map: SourceMap }[]
}

/**
 * A source map either lists its sources itself or holds sections, each with a map of its own.
 * Missing fields count as empty lists, so both kinds take the same path.
 */
const sourcesOf = ({ sources = [], sections = [] }: SourceMap): string[] => [
  ...sources,
  ...sections.flatMap(({ map }) => sourcesOf(map)),
]

/**
 * Both a failed export and an unreadable map throw, and the temporary folder is removed in either
 * case. The result still has duplicates and files outside of any package.
 */
function bundledFiles(): string[] {
  const output = mkdtempSync(join(tmpdir(), 'trenvo-licenses-'))
  try {
    const args = ['expo', 'export', '--source-maps', '--no-minify', '--no-bytecode']
    execFileSync('npx', [...args, '--output-dir', output], {
      env: { ...process.env, ...expoSettings, CI: '1', EXPO_OFFLINE: '1' },
      stdio: ['ignore', 'ignore', 'inherit'],
    })
    return globSync(join(output, '**/*.map')).flatMap((map) => sourcesOf(readJson(map)))
  } finally {
    rmSync(output, { recursive: true, force: true })
  }
}

/** The innermost package, because packages can have their own. */
const packageOf = (file: string) =>
  /(?:node_modules\/(?:@[^/]+\/)?[^/]+\/)+/.exec(file.replaceAll('\\', '/'))?.[0] ?? []

/**
 * Expects the folder with its trailing slash, as `packageOf` gives it. Without a licence file both
 * fields stay undefined, and JSON leaves them out.
 */
function describe(folder: string) {
  const { name, version, license, repository } = readJson(`${folder}package.json`)
  const file = readdirSync(folder).find((entry) => /^(licen[cs]e|copying)/i.test(entry))
  const record = {
    licenses: license,
    repository: repository?.url ?? repository,
    licenseFile: file && folder + file,
    license:
      file &&
      readFileSync(folder + file, 'utf8')
        .replaceAll('\r', '')
        .trim(),
  }
  return [`${name}@${version}`, record] as const
}

const packages = [...new Set(bundledFiles().flatMap(packageOf))]
  .map(describe)
  .sort(([a], [b]) => a.localeCompare(b, 'en'))

writeFileSync(LIST, `${JSON.stringify(Object.fromEntries(packages), null, 2)}\n`)
const without = packages.flatMap(([id, { license }]) => (license ? [] : id))
console.log(`${packages.length} packages. Without a licence file: ${without.join(', ') || 'none'}`)
