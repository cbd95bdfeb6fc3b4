import { toMap } from '#/utils/lists'

interface Versions<Item> {
  base?: readonly Item[]
  own?: readonly Item[]
  stored?: readonly Item[]
}

/** The stored list with everything that its own window has added, changed and taken out since `base`. */
export function joinLists<Item extends { key: string }>({
  base = [],
  own = [],
  stored = [],
}: Versions<Item>): Item[] {
  const before = toMap(base, ({ key }) => key)
  const now = toMap(own, ({ key }) => key)
  const isChanged = ({ key }: Item) => JSON.stringify(now[key]) !== JSON.stringify(before[key])
  const present = new Set(stored.map(({ key }) => key))
  return [
    ...stored.flatMap((item) => (isChanged(item) ? (now[item.key] ?? []) : item)),
    ...own.filter((item) => !present.has(item.key) && !before[item.key]),
  ]
}
