/** `low` wins where the bounds cross. */
export const clamp = (value: number, low: number, high: number) =>
  Math.max(low, Math.min(value, high))
