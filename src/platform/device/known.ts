type Known<T> = { [Key in keyof T]?: NonNullable<T[Key]> }

/** Leaves out what the device did not tell. */
export function known<T extends object>(facts: T): Known<T> {
  const told = Object.entries(facts).filter(([, value]) => value !== null && value !== undefined)
  return Object.fromEntries(told) as Known<T>
}
