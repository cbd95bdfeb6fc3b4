import { pluralForms } from '../plural'

export type TextTree = string | TextTree[] | { [member: string]: TextTree }

// The column titles of the workout export. Simple programs split its first line at every comma,
// whether or not it stands in quotes.
const csvHeaders = new Set([
  'common.date',
  'exercise.exercise_name',
  'exercise.repetitions',
  'exercise.weight',
  'workout.duration_time',
  'workout.notes',
  'workout.order_of_exercise',
  'workout.order_of_series',
  'workout.rest_time',
  'workout.time',
  'workout.workout_name',
  'workout.workout_notes',
])

const placeholder = /\{\{\w+\}\}/g
const pluralMember = new RegExp(`\\.(${pluralForms.join('|')})$`)

/** Lists what would go wrong if the app showed `other` in place of `reference`. */
export function compareDictionaries(reference: TextTree, other: TextTree): string[] {
  const expected = new Map(listTexts(reference))
  const actual = new Map(listTexts(other))
  const known = new Set([...expected].flatMap(([key, text]) => listPlaceholders(key, text)))

  const findings = [...expected.keys()]
    .filter((key) => !actual.has(key))
    .map((key) => `${key}: missing`)

  for (const [key, text] of actual) {
    const original = expected.get(key) ?? pluralOriginal(expected, key)
    if (original === undefined) {
      findings.push(`${key}: unknown key`)
      continue
    }
    const unknown = listPlaceholders(key, text).filter((use) => !known.has(use))
    findings.push(...unknown.map((use) => `${use}: unknown placeholder`))
    if (/[{}]/.test(text.replace(placeholder, ''))) findings.push(`${key}: stray brace`)
    if (csvHeaders.has(key) && text.includes(',')) findings.push(`${key}: comma in a CSV header`)
    if ((text === '') !== (original === '')) findings.push(`${key}: empty in one language only`)
  }
  return findings
}

/** A language may add plural forms that English has no use for; they stand for its "other". */
function pluralOriginal(expected: Map<string, string>, key: string) {
  const isPlural = expected.has(key.replace(pluralMember, '.one'))
  return isPlural ? expected.get(key.replace(pluralMember, '.other')) : undefined
}

function listTexts(node: TextTree, path = ''): [key: string, text: string][] {
  if (typeof node === 'string') return [[path, node]]
  if (Array.isArray(node)) {
    return node.flatMap((item, index) => listTexts(item, `${path}[${index}]`))
  }
  return Object.entries(node).flatMap(([member, child]) =>
    listTexts(child, path === '' ? member : `${path}.${member}`),
  )
}

/**
 * Each placeholder of a text, after its key. The forms of a plural text share one key: all get the
 * same values, so a language may write {{count}} in a form where English does without it.
 */
function listPlaceholders(key: string, text: string): string[] {
  const textKey = key.replace(pluralMember, '')
  return (text.match(placeholder) ?? []).map((name) => `${textKey} ${name}`)
}
