/*
 * Checks colour parsing and lightness scaling against exact output strings.
 */
import { expect, it } from 'vitest'
import { rgbToHex, scaleLightness, setOpacity } from './colorMath'

it.each([
  { color: '#ff7f50', faded: 'rgba(255,127,80,0.5)', hex: '#FF7F50' },
  { color: 'rgb(5, 6, 7)', faded: 'rgba(5,6,7,0.5)', hex: '#050607' },
  { color: 'rgba(0,0,0,0.9)', faded: 'rgba(0,0,0,0.5)', hex: '#000000' },
  { color: 'white', faded: 'rgba(255,255,255,0.5)', hex: '#FFFFFF' },
])('reads $color', ({ color, faded, hex }) => {
  // An opacity already in the colour is replaced, not multiplied: 0.9 becomes 0.5.
  expect(setOpacity(color, 0.5)).toBe(faded)
  expect(rgbToHex(color)).toBe(hex)
})

// In the darker case lightness 0.9 becomes 0.45 and the room grows from 0.2 to 0.9, so distances
// stretch 4.5 times.
it.each([
  { name: 'brighter', color: '#ff7f50', factor: 1.1, result: 'rgb(255,152,114)' },
  {
    name: 'darker across the middle',
    color: 'rgb(255,204,204)',
    factor: 0.5,
    result: 'rgb(230,0,0)',
  },
  { name: 'white stays grey', color: 'white', factor: 0.5, result: 'rgb(128,128,128)' },
])('scales the lightness: $name', ({ color, factor, result }) => {
  expect(scaleLightness(color, factor)).toBe(result)
})
