/*
 * Measures the palettes for legibility by the contrast ratio of WCAG. Colours are turned into
 * luminances, and pairs of luminances into ratios, which the tests compare with a minimum. One
 * test covers the accents and text colours of all palettes, the other the greys and fills of the
 * two basic ones.
 */
import { processColor } from 'react-native'
import { expect, it } from 'vitest'
import type { ThemePalette } from './palette'
import { type ThemeName, Themes } from './palettes'

const LEGIBLE = 4.5

/** Relative luminance as WCAG defines it. */
function luminance(color: string) {
  // The colour becomes one number with eight bits each for alpha, red, green and blue. Shifting
  // and masking pick out a channel; alpha doesn't count.
  const argb = Number(processColor(color))
  const [red = 0, green = 0, blue = 0] = [argb >> 16, argb >> 8, argb].map((bits) => {
    const channel = (bits & 255) / 255
    return channel <= 0.04045 ? channel / 12.92 : ((channel + 0.055) / 1.055) ** 2.4
  })
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue
}

function contrast(text: string, background: string) {
  // Sorted by luminance, so the order of the arguments makes no difference. White and black give
  // 1.05 / 0.05 = 21, the highest ratio.
  const [dark = 0, bright = 0] = [luminance(text), luminance(background)].sort((a, b) => a - b)
  return (bright + 0.05) / (dark + 0.05)
}

const textSlots = [
  ...['Font', 'Inactive', 'Primary', 'Secondary', 'Tertiary', 'Success'],
  ...['Red', 'Orange', 'Yellow', 'Mint', 'Teal', 'Cyan', 'Blue', 'Indigo', 'Purple', 'Pink'],
  ...['Brown', 'Bloody'],
] as const satisfies (keyof ThemePalette)[]

// The exceptions are colours that give a palette its character. Text that matters is in `Font`.
it.each<[ThemeName, (typeof textSlots)[number][]]>([
  ['light', []],
  ['lightcyber', ['Inactive', 'Primary']],
  ['dark', []],
  ['night', ['Secondary']],
  ['cyber', ['Inactive']],
  ['darkyellow', []],
  ['black', ['Primary', 'Red']],
])('the %s palette has legible text on screens and cards', (name, exceptions) => {
  const colors = Themes[name]
  const surfaces = [colors.Background, colors.BackgroundSecondary, colors.Gray(6)]
  // Failing on one of the three surfaces is enough. The result keeps the order of `textSlots`, and
  // the exceptions have to be listed in that order too.
  const faint = textSlots.filter((slot) =>
    surfaces.some((surface) => contrast(colors[slot], surface) < LEGIBLE),
  )
  // Exact in both directions: an exception that has become legible also fails the test until it is
  // taken off the list.
  expect(faint).toEqual(exceptions)
})

it.each(['light', 'dark'] as const)('the %s palette has legible greys and clear fills', (name) => {
  const colors = Themes[name]
  for (const surface of [colors.Background, colors.BackgroundSecondary]) {
    expect(contrast(colors.Gray(2), surface)).toBeGreaterThanOrEqual(LEGIBLE)
  }
  // The label of a disabled button, and the mark of a set that is done.
  expect(contrast(colors.Gray(1), colors.Gray(4))).toBeGreaterThanOrEqual(LEGIBLE)
  // A mark is a graphic and not text, for which WCAG asks for a ratio of 3.
  expect(contrast(colors.Appearance, colors.SecondaryFill)).toBeGreaterThanOrEqual(3)
})
