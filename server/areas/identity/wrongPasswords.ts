import { Refusal } from '../../utils/refusal'

const period = 15 * 60_000

interface Attempt {
  email: string
  /** Can be a whole gym behind one router. */
  caller: string
}

/** Counts wrong passwords for a quarter of an hour from the first. Right ones never count. */
export class WrongPasswords {
  /** The oldest first. */
  private readonly counts = new Map<string, { count: number; until: number }>()
  private readonly clock: () => number

  constructor(clock: () => number) {
    this.clock = clock
  }

  /** Runs `check`, which gives nothing for a wrong password. */
  async limit<Person>(attempt: Attempt, check: () => Promise<Person | undefined>): Promise<Person> {
    this.requirePatience(attempt)
    const person = await check()
    // Guesses that were sent side by side have all passed the first time.
    this.requirePatience(attempt)
    if (person) return person
    for (const { key } of countersOf(attempt)) {
      const { count = 0, until = this.clock() + period } = this.counts.get(key) ?? {}
      this.counts.set(key, { count: count + 1, until })
    }
    throw new Refusal('invalid_request', 'The e-mail address or the password is wrong.')
  }

  private requirePatience(attempt: Attempt) {
    for (const [key, { until }] of this.counts) {
      if (until > this.clock()) break
      this.counts.delete(key)
    }
    for (const { key, limit } of countersOf(attempt)) {
      if ((this.counts.get(key)?.count ?? 0) >= limit) throw new Refusal('too_many_attempts')
    }
  }
}

/** No counter is for an e-mail address alone: strangers could use it up, and keep the owner out. */
function countersOf({ email, caller }: Attempt) {
  return [
    { key: `${caller} ${email.toLowerCase()}`, limit: 10 },
    { key: caller, limit: 50 },
  ]
}
