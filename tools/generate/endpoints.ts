/*
 * Writes the client classes of an area as unformatted TypeScript text. An operation becomes two
 * methods: the Raw one sends the request and wraps the response, and the plain one calls it and
 * unwraps the value. Both draw on the same argument list, whose names link the signatures, the
 * request and the documentation.
 */
import { type Area, type Argument, nameOf, type Operation } from './contract'
import { comment, typeOf } from './records'

/** The endpoint classes of one area. */
export function writeEndpoints({ groups }: Area): string {
  const classes = groups.map(({ name, description, operations }) => {
    const methods = operations.map(writeOperation).join('\n\n')
    return `${comment(description)}export class ${name}Api extends BaseAPI { ${methods} }\n`
  })
  return classes.join('\n')
}

function writeOperation(operation: Operation): string {
  const { id, arguments: all } = operation
  // Without arguments both texts stay empty, so the Raw method takes no parameter and is called
  // with none.
  const args = all.length > 0 ? `{ ${all.map(({ name }) => name).join(', ')} }` : ''
  const typedArgs = args && `args: { ${all.map(declare).join('; ')} }`

  // The plain method takes its arguments by position. This compiles only because `readOperation`
  // puts the required ones first: TypeScript allows no required parameter after an optional one.
  return `${documentation(operation)}async ${id}(${all.map(declare).join(', ')}): Promise<${resultType(operation)}> {
      return (await this.${id}Raw(${args})).value()
    }

    async ${id}Raw(${typedArgs}) {
      const response = await this.send({ ${describe(operation)} })
      return new ${wrapperOf(operation)}
    }`
}

export function documentation({ summary, description, arguments: all }: Operation): string {
  const lines = [
    summary,
    description,
    ...all.map(({ name, description: text }) => text && `@param ${name} ${text}`),
  ]
  return comment(lines.filter(Boolean).join('\n'))
}

function resultType({ result }: Operation): string {
  return result.kind === 'nothing' ? 'void' : typeOf(result.schema)
}

function declare({ name, in: place, required, schema }: Argument): string {
  return `${name}${required ? '' : '?'}: ${place === 'file' ? 'Blob | FileReference' : typeOf(schema)}`
}

function describe({ id, method, path, arguments: all, token }: Operation): string {
  const within = (place: Argument['in']) => all.filter((argument) => argument.in === place)
  const record = (members: string[]) => `{ ${members.join(', ')} }`
  // Placeholders change from wire names to argument names, the same keys that `required` uses:
  // `/notes/{note_id}` becomes `/notes/{noteId}`, next to `noteId: args.noteId`.
  const pathOfArguments = within('path').reduce(
    (text, { wireName, name }) => text.replace(`{${wireName}}`, `{${name}}`),
    path,
  )
  const pass = ({ name }: Argument, key = name) => `${key}: args.${name}`
  const required = all.filter((argument) => argument.required).map((argument) => pass(argument))
  // Query and form keep the wire name as key, so an argument `noteId` is passed as `note_id:
  // args.noteId`.
  const query = within('query').map((argument) => pass(argument, argument.wireName))
  const form = within('file').map((argument) => pass(argument, argument.wireName))
  const [body] = within('json')
  // Only a body that is itself a reference goes through a writer. Any other body is passed on as
  // it is.
  const writer = body?.schema.$ref && `${nameOf(body.schema.$ref)}ToJSON`

  return [
    `name: '${id}'`,
    `method: '${method}'`,
    `path: '${pathOfArguments}'`,
    required.length > 0 && `required: ${record(required)}`,
    query.length > 0 && `query: ${record(query)}`,
    body && `json: ${writer ? `${writer}(args.${body.name})` : `args.${body.name}`}`,
    form.length > 0 && `form: ${record(form)}`,
    token === 'never' && 'withoutToken: true',
  ]
    .filter(Boolean)
    .join(', ')
}

function wrapperOf({ result }: Operation): string {
  if (result.kind === 'nothing') return 'VoidApiResponse(response)'
  if (result.kind === 'text') return 'TextApiResponse(response)'
  const { $ref, oneOf, items } = result.schema
  // For a `oneOf` the reader of its first schema is used, so the order in the contract matters.
  const record = $ref ?? oneOf?.[0]?.$ref
  const type = `JSONApiResponse<${typeOf(result.schema)}>`
  if (record) return `${type}(response, ${nameOf(record)}FromJSON)`
  return items?.$ref
    ? `${type}(response, listOf(${nameOf(items.$ref)}FromJSON))`
    : `${type}(response)`
}
