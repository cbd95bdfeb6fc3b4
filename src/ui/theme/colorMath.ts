import { processColor } from 'react-native'

type Channels = [red: number, green: number, blue: number]

/** Reads every form in which a style can name a colour. */
function channelsOf(color: string): Channels {
  const argb = processColor(color)
  if (typeof argb !== 'number') throw new Error(`Not a colour: ${color}`)
  return [(argb >> 16) & 255, (argb >> 8) & 255, argb & 255]
}

export function setOpacity(color: string, opacity: number) {
  return `rgba(${channelsOf(color).join(',')},${opacity})`
}

export function hexToRgb(color: string) {
  return `rgb(${channelsOf(color).join(',')})`
}

export function rgbToHex(color: string) {
  const digits = channelsOf(color).map((channel) => channel.toString(16).padStart(2, '0'))
  return `#${digits.join('').toUpperCase()}`
}

/** Multiplies the HSL lightness; hue and saturation stay. */
export function scaleLightness(color: string, factor: number) {
  const channels = channelsOf(color).map((channel) => channel / 255)
  const before = (Math.max(...channels) + Math.min(...channels)) / 2
  const after = Math.min(before * factor, 1)
  // The channels lie around the lightness, at most as far apart as it leaves room for.
  const room = (lightness: number) => 1 - Math.abs(2 * lightness - 1)
  const spread = room(after) / (room(before) || 1)
  const scaled = channels.map((channel) => Math.round((after + (channel - before) * spread) * 255))
  return `rgb(${scaled.join(',')})`
}
