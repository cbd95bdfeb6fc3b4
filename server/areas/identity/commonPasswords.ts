/** So many can be tried from one place in about three months. */
const FEWEST_GUESSES = 100_000

/** Whoever types more than that has not taken a common one, and checking it would take long. */
const LONGEST = 40

let estimator: ReturnType<typeof load> | undefined

/** Whether it is among the first that somebody would try who knows the address. */
export async function isCommon(password: string, email: string): Promise<boolean> {
  estimator ??= load()
  const known = [email, ...email.split('@'), 'trenvo']
  return (await estimator).check(password.slice(0, LONGEST), known).guesses < FEWEST_GUESSES
}

/** Its lists take a moment, which only those wait for who choose a password. */
async function load() {
  const [{ ZxcvbnFactory }, { dictionary, adjacencyGraphs }] = await Promise.all([
    import('@zxcvbn-ts/core'),
    import('@zxcvbn-ts/language-common'),
  ])
  return new ZxcvbnFactory({ dictionary, graphs: adjacencyGraphs })
}
