/*
 * Turns a schema of the contract into the JSON schema that Ajv runs, going down through members,
 * items and map values. On the way it fills in the contract's general bounds where a value has
 * none of its own.
 */
import { type Bounds, type Contract, nameOf, type Schema } from './contract'

/** What Ajv checks. Optional members may be null, because the app writes them so. */
export function check(schema: Schema, contract: Contract, required = true): object {
  const { $ref, type, enum: values, format, items, properties, propertyNames } = schema
  const target = $ref ? contract.schemas[nameOf($ref)] : undefined
  // An enumeration is spelt out in place, with `required` passed on so that null is added to its
  // values where needed.
  if (target?.enum) return check(target, contract, required)
  if ($ref) {
    const record = { $ref: `${nameOf($ref)}#` }
    return required ? record : { anyOf: [{ type: 'null' }, record] }
  }
  if (type === undefined) return contract.bounds.untyped
  // Of a type list only the first entry is kept: `['string', 'null']` becomes type `string` with
  // `nullable`. Ajv still holds null against `enum`, so null has to be among the values too.
  const nullable = Array.isArray(type) || !required
  const isMap = schema.additionalProperties !== undefined
  return {
    type: Array.isArray(type) ? type[0] : type,
    nullable: nullable || undefined,
    enum: values && nullable ? [...values, null] : values,
    format,
    ...boundsOf(schema, contract.bounds),
    items: items && check(items, contract),
    propertyNames: isMap ? check(propertyNames ?? { type: 'string' }, contract) : undefined,
    required: schema.required,
    properties:
      properties &&
      Object.fromEntries(
        Object.entries(properties).map(([name, member]) => [
          name,
          check(member, contract, schema.required?.includes(name) ?? false),
        ]),
      ),
    additionalProperties: properties
      ? false
      : schema.additionalProperties && check(schema.additionalProperties, contract),
  }
}

function boundsOf(schema: Schema, bounds: Bounds): object {
  const { maxLength, pattern, maxItems, minimum, maximum } = schema
  const own = Object.entries({ maxLength, pattern, maxItems, minimum, maximum })
  // An undefined member would overwrite the default when spread, so it goes first. A number with
  // only `minimum: 1` thus keeps the general maximum, while a string with a bound of its own drops
  // the general ones altogether.
  const given = Object.fromEntries(own.filter(([, value]) => value !== undefined))
  switch ([schema.type].flat()[0]) {
    case 'string':
      if (schema.format === 'date-time') return bounds['date-time']
      return maxLength || pattern || schema.enum ? given : bounds.string
    case 'number':
    case 'integer':
      return { ...bounds.number, ...given }
    case 'array':
      return { ...bounds.array, ...given }
    default:
      return schema.additionalProperties ? bounds.map : {}
  }
}
