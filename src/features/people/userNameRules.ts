import { Consts } from '#/services/constants'

export const USER_NAME_MIN_LENGTH = 4

/** Of several broken rules the first is told. */
const rules = [
  ['multiple_dots_in_a_row', /\.\./],
  ['starts_with_dot', /^\./],
  ['ends_with_dot', /\.$/],
  ['only_numbers', /^\d+$/],
] as const

export type UserNameError = (typeof rules)[number][0] | 'min_length' | 'allowed_characters'

/** What a field makes of its new text. It takes no `name` that holds a forbidden character. */
export function readUserName(typed: string): { name?: string; error?: UserNameError } {
  const name = typed.replace(/ $/, '_')
  if (name && !Consts.regex.USER_NAME_REGEX.test(name)) return { error: 'allowed_characters' }
  const [broken] = rules.find(([, pattern]) => pattern.test(name)) ?? []
  return { name, error: broken ?? (name.length < USER_NAME_MIN_LENGTH ? 'min_length' : undefined) }
}
