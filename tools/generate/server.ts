/*
 * Writes the two server files: the interface that the backend implements and the table of routes
 * with their checks. Both go through the operations by way of `operationsOf`, so the table has the
 * same keys as the interface. A route carries the wire names of its arguments next to the names
 * that the handlers use, and its checks refer to the shared records by name.
 */
import type { Route } from '../../src/api/runtime/route'
import { check } from './checks'
import {
  type Argument,
  type Contract,
  camelCase,
  nameOf,
  type Operation,
  type Schema,
} from './contract'
import { documentation } from './endpoints'
import { typeOf } from './records'

type Schemas = Record<string, Schema>

/** One typed function per operation, so that a missing or misspelt one doesn't compile. */
export function writeHandlers(contract: Contract): string {
  const handlers = operationsOf(contract).map((operation) => {
    const members = operation.arguments.map(({ name, required, in: place, schema }) => {
      // The backend refuses a request without its body, also where the app may call so.
      const given = required || place === 'json' || place === 'file'
      return `${name}${given ? '' : '?'}: ${place === 'file' ? 'Uint8Array' : typeOf(schema)}`
    })
    // `object` stands for no arguments, so that the handler's first parameter stays in place and
    // the context comes second.
    const args = members.length > 0 ? `{ ${members.join('; ')} }` : 'object'
    const { result } = operation
    const answer = result.kind === 'nothing' ? 'void' : answerType(result.schema, contract.schemas)
    return `${documentation(operation)}${operation.id}: Handler<${args}, ${answer}, Context>`
  })
  return `type Handler<Args, Result, Context> = (
    args: Wire<Args>,
    context: Context,
  ) => Wire<Result> | Promise<Wire<Result>>

  /** What the backend does for each operation. \`Context\` says who calls. */
  export interface Handlers<Context> {
    ${handlers.join('\n')}
  }\n`
}

/** Where each operation's arguments stand in a request, and what they must look like. */
export function writeOperations(contract: Contract): string {
  const { schemas } = contract
  const operations = operationsOf(contract)
  const routes = operations.map((operation) => [operation.id, routeOf(operation, contract)])
  const bodies = operations
    .flatMap((operation) => operation.arguments)
    .filter((argument) => argument.in === 'json')
    .map(({ schema }) => schema)
  // The `$id` is what the references written by `check` point to: `Note#` finds the record with
  // the id `Note`. A record that a body reaches but that is absent here could not be resolved.
  const records = [...reachable(bodies, schemas)].map((name) => ({
    $id: name,
    ...check(schemas[name]!, contract),
  }))
  // `JSON.stringify` leaves out undefined members, so what `check` and `routeOf` set to undefined
  // doesn't appear in the file.
  return `import type { Route } from '../../runtime/route'
  import type { Handlers } from './handlers'

  /** The records that request bodies name. */
  export const schemas = ${JSON.stringify(records)}

  export const operations: Record<keyof Handlers<unknown>, Route> = ${JSON.stringify(Object.fromEntries(routes))}\n`
}

function operationsOf({ areas }: Contract): Operation[] {
  return areas.flatMap(({ groups }) => groups.flatMap(({ operations }) => operations))
}

/** A record whose members have other names on the wire is spelt out as it stands there. */
function answerType(schema: Schema, schemas: Schemas): string {
  const { properties = {}, required = [] } = schemas[nameOf(schema.$ref ?? '')] ?? {}
  const names = Object.keys(properties)
  // A member `created_at` turns into `createdAt` and so fails this test, which gets the whole
  // record spelt out. Without a reference there are no names, the test holds and the plain type is
  // used.
  if (names.every((name) => camelCase(name) === name)) return typeOf(schema)
  const members = names.map(
    (name) => `${name}${required.includes(name) ? '' : '?'}: ${typeOf(properties[name]!)}`,
  )
  return `{ ${members.join('; ')} }`
}

function routeOf(operation: Operation, contract: Contract): Route {
  const { method, path, token, megabytes, arguments: all, result } = operation
  const [params, query] = (['path', 'query'] as const).map((place) =>
    all.filter((argument) => argument.in === place),
  )
  const body = all.find((argument) => argument.in === 'json' || argument.in === 'file')
  // The path keeps its wire names, `/notes/{note_id}` becoming `/notes/:note_id`, and `params`
  // leads from the argument to them. The token has two values here, so `never` counts as
  // `optional`. Only a PUT gets a subject.
  return {
    method: method as Route['method'],
    path: path.replace(/\{(\w+)\}/g, ':$1'),
    token: token === 'required' ? 'required' : 'optional',
    subject: method === 'PUT' ? subjectOf(operation, contract) : undefined,
    megabytes,
    params: wireNames(params!),
    query: wireNames(query!),
    body: body && { argument: body.name, part: body.in === 'file' ? body.wireName : undefined },
    result: result.kind,
    schema: {
      params: checkArguments(params!, contract),
      querystring: checkArguments(query!, contract),
      body: body?.in === 'json' ? check(body.schema, contract) : undefined,
    },
  }
}

function subjectOf({ id, subject, arguments: all }: Operation, { schemas }: Contract): string[] {
  // What the contract names goes first. Otherwise the subject is the path's wire names, followed
  // by `id` if the JSON body is a record with that member: `PUT /notes/{note_id}` with such a body
  // gives `['note_id', 'id']`. A PUT with neither stops the generator.
  if (subject) return subject
  const names = all.flatMap(({ in: place, wireName, schema }) => {
    const hasId = place === 'json' && schemas[nameOf(schema.$ref ?? '')]?.properties?.id
    return place === 'path' ? [wireName] : hasId ? ['id'] : []
  })
  if (names.length === 0) throw new Error(`${id}: its x-subject has to say what it changes`)
  return names
}

function wireNames(all: Argument[]) {
  if (all.length === 0) return undefined
  return Object.fromEntries(all.map(({ name, wireName }) => [name, wireName]))
}

function checkArguments(all: Argument[], contract: Contract) {
  if (all.length === 0) return undefined
  // Whether an argument may be absent is said by the `required` list alone. `check` is called as
  // for a required value, so an optional argument doesn't become nullable.
  return {
    type: 'object',
    required: all.filter(({ required }) => required).map(({ wireName }) => wireName),
    properties: Object.fromEntries(
      all.map(({ wireName, schema }) => [wireName, check(schema, contract)]),
    ),
  }
}

/** The records that these schemas name, and those that they name in turn. */
function reachable(roots: Schema[], schemas: Schemas, found = new Set<string>()): Set<string> {
  for (const [, name] of JSON.stringify(roots).matchAll(/schemas\/(\w+)"/g)) {
    // Enumerations are left out because `check` spells them out where they are used.
    if (found.has(name!) || schemas[name!]?.enum) continue
    // The name is added before going deeper, and the set is shared by all the calls, so records
    // that refer to each other or to themselves don't recurse for ever.
    found.add(name!)
    reachable([schemas[name!]!], schemas, found)
  }
  return found
}
