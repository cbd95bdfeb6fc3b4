import { readdirSync, readFileSync } from 'node:fs'
import { parse } from 'yaml'

export interface Schema {
  $ref?: string
  type?: string | string[]
  description?: string
  format?: string
  enum?: string[]
  items?: Schema
  required?: string[]
  properties?: Record<string, Schema>
  propertyNames?: Schema
  additionalProperties?: Schema
  oneOf?: Schema[]
  readOnly?: boolean
  maxLength?: number
  pattern?: string
  maxItems?: number
  minimum?: number
  maximum?: number
  'x-nullable'?: boolean
}

/** What holds for the values of a request that have no bounds of their own. */
export type Bounds = Record<'string' | 'date-time' | 'number' | 'array' | 'map' | 'untyped', object>

interface Parameter {
  $ref?: string
  name: string
  in: 'path' | 'query'
  required?: boolean
  description?: string
  schema: Schema
  'x-argument'?: string
}

type Content = Record<string, { schema: Schema }>

interface OperationEntry {
  operationId: string
  tags: string[]
  summary?: string
  description?: string
  security?: object[]
  'x-subject'?: string[]
  parameters?: Parameter[]
  requestBody?: {
    required?: boolean
    content: Content
    'x-argument'?: string
    'x-megabytes'?: number
  }
  responses: Record<string, { content?: Content }>
}

const needed = ['operationId', 'tags', 'responses'] as const

interface Document {
  'x-bounds'?: Bounds
  security?: object[]
  tags?: { name: string; description?: string }[]
  paths?: Record<string, Record<string, OperationEntry>>
  components?: { schemas?: Record<string, Schema>; parameters?: Record<string, Parameter> }
}

export interface Argument {
  name: string
  in: 'path' | 'query' | 'json' | 'file'
  /** Its name in the path, the query or the form. */
  wireName: string
  required: boolean
  description?: string
  schema: Schema
}

export interface Operation {
  id: string
  method: string
  path: string
  summary?: string
  description?: string
  token: 'required' | 'optional' | 'never'
  /** See x-subject in openapi.yaml. */
  subject?: string[]
  /** See x-megabytes there. */
  megabytes?: number
  /** In the order in which the app passes them: required ones first, the body last. */
  arguments: Argument[]
  result: { kind: 'json' | 'text'; schema: Schema } | { kind: 'nothing' }
}

export interface Area {
  name: string
  schemas: Record<string, Schema>
  groups: { name: string; description?: string; operations: Operation[] }[]
}

export interface Contract {
  areas: Area[]
  bounds: Bounds
  schemas: Record<string, Schema>
}

export function readContract(folder: URL): Contract {
  const files = readdirSync(folder)
    .filter((file) => file.endsWith('.yaml'))
    .sort()
    .map((file) => ({ name: file.replace('.yaml', ''), ...readDocument(new URL(file, folder)) }))
  const documents = spellOutTexts(files)
  const schemas = join(documents.map(({ components }) => components?.schemas))
  const parameters = join(documents.map(({ components }) => components?.parameters))
  const security = documents.find((document) => document.security)?.security ?? []
  const bounds = documents.find((document) => document['x-bounds'])?.['x-bounds']
  if (!bounds) throw new Error('No file has the x-bounds')
  checkReferences(documents, 'schemas', schemas)
  checkReferences(documents, 'parameters', parameters)
  checkRequired(schemas)

  const areas = documents
    .filter(({ paths }) => paths)
    .map(({ name, tags = [], paths = {}, components }) => {
      const operations = Object.entries(paths).flatMap(([path, methods]) =>
        Object.entries(methods).map(([method, entry]) => {
          const missing = needed.find((member) => !entry[member])
          if (missing) throw new Error(`${name}.yaml: ${method} ${path} has no ${missing}`)
          const operation = readOperation(path, method, { security, ...entry }, parameters)
          return { group: entry.tags[0], ...operation }
        }),
      )
      const groups = tags.map((tag) => ({
        ...tag,
        operations: operations.filter(({ group }) => group === tag.name),
      }))
      const stray = operations.find(({ group }) => !tags.some((tag) => tag.name === group))
      if (stray) throw new Error(`${name}.yaml: ${stray.id} has no tag of this file`)
      return { name, schemas: components?.schemas ?? {}, groups }
    })
  return { areas, bounds, schemas }
}

function readDocument(file: URL): Document {
  try {
    return parse(readFileSync(file, 'utf8'), { merge: true })
  } catch (error) {
    throw new Error(`${file.pathname} is not readable`, { cause: error })
  }
}

export const isText = (schema?: Schema) => schema?.type === 'string' && !schema.enum

/** A shared text is no record of its own: it stands wherever it is named. */
function spellOutTexts<T extends Document>(documents: T[]): T[] {
  const schemas = join(documents.map(({ components }) => components?.schemas))
  return JSON.parse(JSON.stringify(documents), (_, value: Schema | null) => {
    const text = schemas[nameOf(value?.$ref ?? '')]
    return isText(text) ? { ...value, ...text, $ref: undefined } : value
  })
}

function readOperation(
  path: string,
  method: string,
  entry: OperationEntry,
  shared: Record<string, Parameter>,
): Operation {
  const parameters = (entry.parameters ?? []).map((parameter) =>
    parameter.$ref ? shared[nameOf(parameter.$ref)]! : parameter,
  )
  const passed = [...parameters.map(readParameter), ...readBody(entry)]
  for (const [, name] of path.matchAll(/\{(\w+)\}/g)) {
    if (!passed.some((argument) => argument.in === 'path' && argument.wireName === name)) {
      throw new Error(`${entry.operationId}: the path's {${name}} is not among its parameters`)
    }
  }
  const [status, answer] = Object.entries(entry.responses)[0]!
  const [mediaType, content] = Object.entries(answer.content ?? {})[0] ?? []
  if (!content && status !== '204') throw new Error(`${entry.operationId}: what does it answer?`)

  return {
    id: entry.operationId,
    method: method.toUpperCase(),
    path,
    summary: entry.summary,
    description: entry.description,
    token: readSecurity(entry.security ?? []),
    subject: entry['x-subject'],
    megabytes: entry.requestBody?.['x-megabytes'],
    arguments: [
      ...passed.filter(({ required }) => required),
      ...passed.filter(({ required }) => !required),
    ],
    result: content
      ? { kind: mediaType === 'text/plain' ? 'text' : 'json', schema: content.schema }
      : { kind: 'nothing' },
  }
}

function readParameter(parameter: Parameter): Argument {
  return {
    name: parameter['x-argument'] ?? camelCase(parameter.name),
    in: parameter.in,
    wireName: parameter.name,
    required: parameter.required ?? false,
    description: parameter.description,
    schema: parameter.schema,
  }
}

function readBody({ operationId, requestBody }: OperationEntry): Argument[] {
  if (!requestBody) return []
  const [mediaType, { schema }] = Object.entries(requestBody.content)[0]!
  if (mediaType === 'multipart/form-data') {
    return Object.entries(schema.properties!).map(([part, partSchema]) => ({
      name: camelCase(part),
      in: 'file',
      wireName: part,
      required: schema.required?.includes(part) ?? false,
      schema: partSchema,
    }))
  }
  const name = requestBody['x-argument'] ?? (schema.$ref && camelCase(nameOf(schema.$ref)))
  if (!name) throw new Error(`${operationId}: a body without a record needs an x-argument`)
  return [{ name, in: 'json', wireName: name, required: requestBody.required ?? false, schema }]
}

function readSecurity(security: object[]): Operation['token'] {
  if (security.length === 0) return 'never'
  return security.some((scheme) => Object.keys(scheme).length === 0) ? 'optional' : 'required'
}

export function nameOf(ref: string): string {
  return ref.slice(ref.lastIndexOf('/') + 1)
}

export function camelCase(name: string): string {
  const joined = name.replace(/_(\w)/g, (_, letter: string) => letter.toUpperCase())
  return joined.charAt(0).toLowerCase() + joined.slice(1)
}

function join<T>(parts: (Record<string, T> | undefined)[]): Record<string, T> {
  const all: Record<string, T> = {}
  for (const [name, value] of parts.flatMap((part) => Object.entries(part ?? {}))) {
    if (name in all) throw new Error(`${name} is described twice`)
    all[name] = value
  }
  return all
}

function checkReferences(documents: Document[], kind: string, described: object) {
  const references = new RegExp(`"#/components/${kind}/(\\w+)"`, 'g')
  for (const [, name] of JSON.stringify(documents).matchAll(references)) {
    if (!(name! in described)) throw new Error(`${name} is used but not described`)
  }
}

function checkRequired(schemas: Record<string, Schema>) {
  for (const [name, { required = [], properties = {} }] of Object.entries(schemas)) {
    const missing = required.find((member) => !(member in properties))
    if (missing) throw new Error(`${name} requires ${missing}, which it doesn't have`)
  }
}
