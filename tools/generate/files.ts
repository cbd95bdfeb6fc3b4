/*
 * Puts together the text of the generated files in a map from file name to text. The order of the
 * steps counts, because the barrel and the stamp are made from whatever the map holds when they
 * are reached. Imports are worked out last for a text, from the words found in it.
 */
import { hash } from 'node:crypto'
import { type Area, type Contract, isText } from './contract'
import { writeEndpoints } from './endpoints'
import { writeSchema } from './records'
import { writeHandlers, writeOperations } from './server'

/**
 * Has to match what the runtime files export. The prefix `type ` marks a name that exists only as
 * a type.
 */
const runtime: Record<string, string[]> = {
  baseApi: ['BaseAPI'],
  configuration: ['type FileReference'],
  json: [
    'exists',
    'type Json',
    'listOf',
    'mapValues',
    'readDate',
    'same',
    'sameTyped',
    'type Wire',
  ],
  responses: ['JSONApiResponse', 'TextApiResponse', 'VoidApiResponse'],
}

/** The text of every generated file, by its name. Not formatted yet. */
export function writeFiles(contract: Contract): Map<string, string> {
  const files = new Map<string, string>()
  for (const area of contract.areas) {
    files.set(`${area.name}.ts`, withImports(writeArea(area, contract), contract, area))
  }
  files.set('texts.ts', writeTexts(contract))
  // Taken before the index, the stamp and the server files are added, so it exports the areas and
  // the texts alone.
  const barrel = [...files.keys()].map((file) => `export * from './${file.replace('.ts', '')}'`)
  files.set('index.ts', `${barrel.join('\n')}\n`)
  // Covers the areas, the texts and the index. The server files come later, so a change in them
  // alone leaves the stamp as it was.
  files.set('contractStamp.ts', writeStamp(files))
  files.set('server/handlers.ts', withImports(writeHandlers(contract), contract))
  files.set('server/operations.ts', writeOperations(contract))
  return files
}

function writeArea(area: Area, { schemas }: Contract): string {
  const records = Object.entries(area.schemas).map(([name, schema]) =>
    writeSchema(name, schema, schemas),
  )
  return [...records, writeEndpoints(area)].join('\n')
}

/** For the fields in which people write them. */
function writeTexts({ schemas }: Contract): string {
  const texts = Object.entries(schemas).filter(([, schema]) => isText(schema))
  return texts
    .map(([name, { maxLength }]) => `export const ${name} = { maxLength: ${maxLength} } as const\n`)
    .join('')
}

/** A new version of the app may read more of a record than what the last one has kept of it. */
function writeStamp(files: Map<string, string>): string {
  return `export const contractStamp = '${hash('sha1', [...files.values()].join('\n')).slice(0, 8)}'\n`
}

/** Adds an import for every name that the text takes from elsewhere. */
function withImports(text: string, { areas }: Contract, own?: Area): string {
  // Doc comments and quoted strings are cut out first, or a word in a description would bring in
  // an import that the code doesn't use.
  const used = new Set(text.replace(/\/\*\*.*?\*\/|'.*?'/gs, '').match(/\w+/g))
  // A file with an area of its own lies in the generated folder itself; the others lie one level
  // deeper, in `server`.
  const folder = own ? '..' : '../..'
  const sources = [
    ...Object.entries(runtime).map(([file, names]) => ({
      path: `${folder}/runtime/${file}`,
      names,
    })),
    ...areas
      .filter((area) => area !== own)
      .map(({ name, schemas }) => ({
        path: own ? `./${name}` : `../${name}`,
        names: Object.keys(schemas).flatMap((schema) => [
          `type ${schema}`,
          `${schema}FromJSON`,
          `${schema}ToJSON`,
        ]),
      })),
  ]
  // `type Json` alone gives `import type { Json }`, while together with `same` it gives `import {
  // type Json, same }`.
  const imports = sources.flatMap(({ path, names }) => {
    const taken = names.filter((name) => used.has(name.replace('type ', '')))
    if (taken.length === 0) return []
    return taken.every((name) => name.startsWith('type '))
      ? `import type { ${taken.join(', ').replaceAll('type ', '')} } from '${path}'`
      : `import { ${taken.join(', ')} } from '${path}'`
  })
  return `${imports.join('\n')}\n\n${text}`
}
