// Writes src/api/generated from the contract. With --check it writes nothing and fails when a file
// there is not what the contract gives.
import { execFile } from 'node:child_process'
import { mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { fileURLToPath } from 'node:url'
import { readContract } from './generate/contract'
import { writeFiles } from './generate/files'

const output = new URL('../src/api/generated/', import.meta.url)
const biome = fileURLToPath(new URL('../node_modules/.bin/biome', import.meta.url))
const note = '// Written by `npm run generate` from the contract. Change it there.\n'

const contract = readContract(new URL('../contract/', import.meta.url))
/**
 * One formatter process runs per file, all at the same time. If one fails, the awaited
 * `Promise.all` rejects and the script ends here, with the folder untouched.
 */
const expected = new Map(
  await Promise.all(
    [...writeFiles(contract)].map(
      async ([name, text]) => [name, await format(note + text)] as const,
    ),
  ),
)
// `readdirSync` throws on a missing folder and `writeFileSync` makes none, so both folders must
// exist before either runs.
mkdirSync(new URL('server/', output), { recursive: true })
const present = new Map(
  readdirSync(output, { recursive: true, encoding: 'utf8' })
    .filter((name) => name.endsWith('.ts'))
    .map((name) => [name, readFileSync(new URL(name, output), 'utf8')]),
)
/**
 * Going through the names of both maps finds a text that differs, a file not there yet (`present`
 * gives undefined) and a file that the contract no longer gives (`expected` gives undefined). The
 * last kind is deleted below.
 */
const stale = [...new Set([...expected.keys(), ...present.keys()])].filter(
  (name) => expected.get(name) !== present.get(name),
)

if (stale.length === 0) {
  console.log('src/api/generated is what the contract gives.')
} else if (process.argv.includes('--check')) {
  console.error(`Not what the contract gives: ${stale.join(', ')}\nRun \`npm run generate\`.`)
  process.exitCode = 1
} else {
  for (const name of stale) {
    const text = expected.get(name)
    if (text === undefined) rmSync(new URL(name, output))
    else writeFileSync(new URL(name, output), text)
  }
  console.log(`Written: ${stale.join(', ')}`)
}

function format(text: string): Promise<string> {
  return new Promise((resolve, reject) => {
    const child = execFile(
      biome,
      ['format', '--stdin-file-path=generated.ts'],
      { maxBuffer: 2 ** 26 },
      (error, formatted) => (error ? reject(error) : resolve(formatted)),
    )
    // The formatter reads its input to the end, so without `end` it would go on waiting and the
    // promise would not settle.
    child.stdin?.end(text)
  })
}
