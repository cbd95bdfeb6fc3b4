import { v4, v5 } from 'uuid'

export function randomId(): string {
  return v4()
}

interface NameParts {
  userName: string
  /** A UUID: the namespace of the user's own records. */
  userId: string
  now: number
  /** Tells apart records made within the same millisecond. */
  random: number
}

export function namedId({ userName, userId, now, random }: NameParts): string {
  return v5(`${userName}-${now}-${random}`, userId)
}
