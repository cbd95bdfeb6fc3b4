export interface Result {
  name: string
  value: number
  unit: string
  /** The highest value that is good. */
  goal?: number
}

export const median = (values: readonly number[]) =>
  values.toSorted((a, b) => a - b)[values.length >> 1]!

/** The 95th percentile. */
export const nearlyWorst = (values: readonly number[]) =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length * 0.95)]!

/** In milliseconds, as all durations here. */
export async function duration(work: () => unknown): Promise<number> {
  const start = performance.now()
  await work()
  return performance.now() - start
}

export async function usualDuration(work: () => unknown): Promise<number> {
  const durations: number[] = []
  while (durations.length < 15) durations.push(await duration(work))
  return median(durations)
}
