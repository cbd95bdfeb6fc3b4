import type { Dictionary } from './dictionaries/types'
import type { Language } from './languages'
import { type PluralForm, pluralForm } from './plural'

type PluralLeaf = { other: string } & Partial<Record<PluralForm, string>>
type Node = string | readonly Node[] | { readonly [member: string]: Node }

type Member<T> = Extract<keyof T, string | number>

/** The dotted keys of everything that reads as one text: texts and plural leaves. */
export type TextKey<T = Dictionary> = T extends string | readonly unknown[]
  ? never
  : {
      [K in Member<T>]: T[K] extends string
        ? `${K}`
        : T[K] extends { one: string; other: string }
          ? `${K}` | `${K}.${Member<T[K]>}`
          : `${K}.${TextKey<T[K]>}`
    }[Member<T>]

/** The dotted keys of records and lists, which are read whole. */
export type RecordKey<T = Dictionary> = T extends string | readonly unknown[]
  ? never
  : {
      [K in Member<T>]: T[K] extends string ? never : `${K}` | `${K}.${RecordKey<T[K]>}`
    }[Member<T>]

export type RecordAt<Key, T = Dictionary> = Key extends `${infer Head}.${infer Rest}`
  ? Head extends keyof T
    ? RecordAt<Rest, T[Head]>
    : never
  : Key extends keyof T
    ? T[Key]
    : never

export interface TextOptions {
  /** Chooses the form of a plural text and fills `{{count}}`. */
  count?: number
  defaultValue?: string
  [placeholder: string]: string | number | undefined
}

export interface Translate {
  (key: TextKey, options?: TextOptions): string
  /** For keys made from what the backend sends, which no dictionary is sure to have. */
  (key: string, options: TextOptions & { defaultValue: string }): string
  <Key extends RecordKey>(key: Key): RecordAt<Key>
}

export function translate(
  dictionary: object,
  language: Language,
  key: string,
  options: TextOptions = {},
): unknown {
  const found = lookUp(dictionary as Node, key)
  if (found === undefined) return options.defaultValue ?? `[missing "${language}.${key}"]`
  if (typeof found === 'string') return fill(found, options)
  if (options.count === undefined) return found
  const leaf = found as PluralLeaf
  // Any language may have words of its own for "none", whether or not its grammar asks for them.
  const none = options.count === 0 ? leaf.zero : undefined
  return fill(none ?? leaf[pluralForm(language, options.count)] ?? leaf.other, options)
}

function lookUp(dictionary: Node, key: string): Node | undefined {
  let node: Node | undefined = dictionary
  for (const member of key.split('.')) {
    if (typeof node !== 'object' || !Object.hasOwn(node, member)) return undefined
    node = (node as Record<string, Node>)[member]
  }
  return node
}

function fill(text: string, options: TextOptions) {
  return text.replace(/\{\{(\w+)\}\}/g, (_, name: string) =>
    String(options[name] ?? `[missing "${name}"]`),
  )
}
