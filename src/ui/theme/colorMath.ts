import { processColor } from 'react-native'

type Channels = [red: number, green: number, blue: number]

/** Reads every form in which a style can name a colour. */
function argbOf(color: string) {
  const argb = processColor(color)
  if (typeof argb !== 'number') throw new Error(`Not a colour: ${color}`)
  return argb
}

function channelsOf(color: string): Channels {
  const argb = argbOf(color)
  return [(argb >> 16) & 255, (argb >> 8) & 255, argb & 255]
}

/** The colour at that fraction of the way from one colour to the other, opacity included. */
export function mix(from: string, to: string, fraction: number) {
  const [start, end] = [argbOf(from), argbOf(to)]
  const byteAt = (shift: number) =>
    Math.round(((start >> shift) & 255) * (1 - fraction) + ((end >> shift) & 255) * fraction)
  return `rgba(${byteAt(16)},${byteAt(8)},${byteAt(0)},${Number((byteAt(24) / 255).toFixed(2))})`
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
