type Texts = Partial<Record<string, string>>
/** By major, then minor number. Minors that count from 0 may be written as a list. */
type Changelog = Record<string, Record<string, Texts> | readonly Texts[]>

/** Newest first. Keys that are whole numbers come in ascending order by themselves. */
export const releasesOf = (changelog: Changelog) =>
  Object.entries(changelog)
    .flatMap(([major, minors]) =>
      Object.entries(minors).map(([minor, texts]) => ({
        versionNumber: `${major}.${minor}.0`,
        features: featuresOf(texts),
      })),
    )
    .reverse()

function featuresOf(texts: Texts) {
  const numbers = Object.keys(texts).flatMap(
    (key) => /(\d+)_(title|description)/.exec(key)?.[1] ?? [],
  )
  return [...new Set(numbers.map(Number))]
    .sort((a, b) => a - b)
    .map((n) => ({ title: texts[`${n}_title`], description: texts[`${n}_description`] }))
}
