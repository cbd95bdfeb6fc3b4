/** From one place so many passwords can be tried in about three months. */
const FEWEST_GUESSES = 100_000

/** In characters. Of a longer password only the beginning is checked, because more takes long. */
const LONGEST = 40

let estimator: ReturnType<typeof load> | undefined

/** Whether it is among the first that somebody would try who knows the address. */
export async function isCommon(password: string, email: string): Promise<boolean> {
  estimator ??= load()
  const known = [email, ...email.split('@'), 'trenvo']
  return (await estimator).check(password.slice(0, LONGEST), known).guesses < FEWEST_GUESSES
}

/** The word lists take a moment to load. Only whoever chooses a password waits for that. */
async function load() {
  const [{ ZxcvbnFactory }, { dictionary, adjacencyGraphs }] = await Promise.all([
    import('@zxcvbn-ts/core'),
    import('@zxcvbn-ts/language-common'),
  ])
  return new ZxcvbnFactory({ dictionary, graphs: adjacencyGraphs })
}
