import type { ThemePalette } from './palette'

/** Works a value out once for each palette, so that every reader gets the same object. */
export function perPalette<T>(make: (colors: ThemePalette) => T): (colors: ThemePalette) => T {
  const made = new Map<ThemePalette, T>()
  return (colors) => {
    let value = made.get(colors)
    if (value === undefined) {
      value = make(colors)
      made.set(colors, value)
    }
    return value
  }
}
