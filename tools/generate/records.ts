/*
 * Writes the TypeScript for the contract's schemas: for a record an interface with a reader and a
 * writer, for an enumeration its constants with the same pair of functions. `typeOf` gives the
 * type of a value, while `read` and `write` give the expressions that convert one member. The two
 * must mirror each other, since a member has its wire name in JSON and a camel case name in the
 * app.
 */
import { camelCase, nameOf, type Schema } from './contract'

type Schemas = Record<string, Schema>

/** The type, reader and writer of one record, or the constants of one enumeration. */
export function writeSchema(name: string, schema: Schema, schemas: Schemas): string {
  return schema.enum ? writeEnumeration(name, schema) : writeRecord(name, schema, schemas)
}

export function comment(text = ''): string {
  const lines = text.trim().split('\n')
  if (lines.length > 1) return `/**\n${lines.map((line) => ` * ${line}\n`).join('')} */\n`
  return text ? `/** ${lines[0]} */\n` : ''
}

export function typeOf(schema: Schema): string {
  if (schema.$ref) return nameOf(schema.$ref)
  if (schema.oneOf) return schema.oneOf.map(typeOf).join(' | ')
  if (Array.isArray(schema.type)) {
    // Keeps the other members for each type, so `['string', 'null']` with the format `date-time`
    // gives `Date | null`.
    return schema.type.map((type) => typeOf({ ...schema, type })).join(' | ')
  }
  switch (schema.type) {
    case undefined:
      return 'unknown'
    case 'integer':
      return 'number'
    case 'string':
      return schema.format === 'date-time' ? 'Date' : 'string'
    case 'array':
      return `${typeOf(schema.items!)}[]`
    case 'object': {
      // An object without a reference is taken to be a map, so it must have
      // `additionalProperties`; without them this call throws.
      const values = typeOf(schema.additionalProperties!)
      // A `Record` over a union of keys would demand every one of them. `Partial` lets a map hold
      // just some.
      return schema.propertyNames
        ? `Partial<Record<${typeOf(schema.propertyNames)}, ${values}>>`
        : `Record<string, ${values}>`
    }
    default:
      return schema.type
  }
}

function writeEnumeration(name: string, { description, enum: values = [] }: Schema): string {
  // The constants and the type share one name. The reader and writer change nothing, but lists and
  // maps call them by name just as they do for records.
  return `${comment(description)}export const ${name} = {
    ${values.map((value) => `${value}: '${value}',`).join('\n')}
  } as const
  export type ${name} = (typeof ${name})[keyof typeof ${name}]
  export const ${name}FromJSON = same<${name}>
  export const ${name}FromJSONTyped = sameTyped<${name}>
  export const ${name}ToJSON = same<${name}>\n`
}

function writeRecord(name: string, schema: Schema, schemas: Schemas): string {
  const members = Object.entries(schema.properties ?? {}).map(([wireName, member]) => ({
    name: camelCase(wireName),
    wireName,
    schema: member,
    required: schema.required?.includes(wireName) ?? false,
  }))
  // Members marked `readOnly` are in the interface and are read, but are never sent back.
  const written = members.filter((member) => !member.schema.readOnly)
  return `${comment(schema.description)}export interface ${name} {
    ${members.map(declare).join('\n')}
  }

  export function ${name}FromJSON(json: Json): ${name} {
    if (json === null || json === undefined) return json
    return {
      ${members.map((member) => `${member.name}: ${read(member, schemas)},`).join('\n')}
    }
  }

  export function ${name}FromJSONTyped(json: Json, _ignored: boolean): ${name} {
    return ${name}FromJSON(json)
  }

  export function ${name}ToJSON(value?: ${name} | null): Json {
    if (value === null || value === undefined) return value
    return {
      ${written.map((member) => `${member.wireName}: ${write(member, schemas)},`).join('\n')}
    }
  }\n`
}

interface Member {
  name: string
  wireName: string
  schema: Schema
  required: boolean
}

function declare({ name, schema, required }: Member): string {
  const type = typeOf(schema)
  // An optional member also takes null unless `x-nullable` is false. `unknown` includes null
  // already.
  const optional = schema['x-nullable'] === false || type === 'unknown' ? type : `${type} | null`
  return `${comment(schema.description)}${name}${required ? `: ${type}` : `?: ${optional}`}`
}

/** A required member is copied as it comes; an optional one that is null counts as absent. */
function read({ wireName, schema, required }: Member, schemas: Schemas): string {
  const json = `json.${wireName}`
  const element = elementOf(schema)
  // `new Date(null)` is the start of 1970, so an optional date is tested before it is converted.
  if (isDate(schema)) {
    return required
      ? `readDate(${json})`
      : `exists(json, '${wireName}') ? new Date(${json}) : undefined`
  }
  if (schema.type === 'array' && element) {
    return `${json}${required ? '' : '?'}.map(${element}FromJSON)`
  }
  if (element) return `mapValues(${json}, ${element}FromJSON)`
  // An optional `note` is read as `json.note ?? undefined`, which turns null into undefined but
  // keeps 0, false and an empty text.
  const value = required ? json : `${json} ?? undefined`
  return isRecord(schema, schemas) ? `${nameOf(schema.$ref!)}FromJSON(${value})` : value
}

/** What is absent is left out; what is null is written as null. */
function write({ name, schema, required }: Member, schemas: Schemas): string {
  const value = `value.${name}`
  const element = elementOf(schema)
  // `toISOString` can't be called on null or undefined, so the guard follows what the type allows:
  // null for a required date, undefined where `x-nullable` is false, and otherwise both, with the
  // value itself handed on so that null and undefined stay apart.
  if (isDate(schema)) {
    const text = `${value}.toISOString()`
    if (required) return `${value} === null ? null : ${text}`
    if (schema['x-nullable'] === false) return `${value} === undefined ? undefined : ${text}`
    return `${value} == null ? ${value} : ${text}`
  }
  if (schema.type === 'array' && element) {
    // For an optional list the `&&` hands on null or undefined unchanged instead of calling `map`
    // on it.
    return `${required ? '' : `${value} && `}${value}.map(${element}ToJSON)`
  }
  if (element) return `mapValues(${value}, ${element}ToJSON)`
  return isRecord(schema, schemas) ? `${nameOf(schema.$ref!)}ToJSON(${value})` : value
}

/** The record or enumeration that a list or map holds, if it holds any. */
function elementOf({ items, additionalProperties }: Schema): string | undefined {
  // Elements described in place have no name and so no reader or writer; such a list or map is
  // copied as it is.
  const ref = (items ?? additionalProperties)?.$ref
  return ref && nameOf(ref)
}

function isRecord({ $ref }: Schema, schemas: Schemas): boolean {
  return $ref !== undefined && !schemas[nameOf($ref)]?.enum
}

function isDate({ format }: Schema): boolean {
  return format === 'date-time'
}
