import type { WheelItem } from './wheelProps'

/** How many rows each key turns a wheel. */
export const wheelKeys: Record<string, number | undefined> = {
  ArrowUp: -1,
  ArrowDown: 1,
  PageUp: -5,
  PageDown: 5,
  Home: Number.NEGATIVE_INFINITY,
  End: Number.POSITIVE_INFINITY,
}

const bare = (text: string) => text.toLowerCase().replace(/^0(?=\d)/, '')

/** A whole number counts even if the wheel doesn't offer it now, or "3" would be taken for 30. */
export function findTyped<Value>(
  typed: string,
  items: readonly WheelItem<Value>[],
  typable = items,
): WheelItem<Value> | undefined {
  const isWhole = ({ label, digits = label }: WheelItem<Value>) => bare(digits) === bare(typed)
  const begins = ({ label }: WheelItem<Value>) =>
    [label.toLowerCase(), bare(label)].some((text) => text.startsWith(typed.toLowerCase()))
  return typable.find(isWhole) ?? items.find(begins) ?? typable.find(begins)
}
