type Optional = number | null | undefined

/** A body weight or a circumference. */
export const isValidMeasure = (value: number) => Number.isFinite(value) && value > 0

export function isValidWeightEntry(entry: { weight: number; goal?: Optional; bodyfat?: Optional }) {
  const { weight, goal, bodyfat } = entry
  return isValidMeasure(weight) && [goal, bodyfat].every((value) => Number.isFinite(value ?? 0))
}
