import { globSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import subsetFont from 'subset-font'

const iconPackage = 'node_modules/@expo/vector-icons/build/vendor/react-native-vector-icons'
/** Together they have 11,000 glyphs, with 2 MB of fonts and 75 KB of compressed script. */
const largeFamilies = ['Ionicons', 'MaterialCommunityIcons', 'MaterialIcons']

/**
 * Writes fonts and tables of only those glyphs whose names stand in quotes somewhere in the app's
 * code; metro.config.cjs takes them for the package's. So a glyph's name is never put together.
 */
export async function trimIcons(folder: string) {
  const code = globSync('src/**/*.{ts,tsx}').map((path) => readFileSync(path, 'utf8'))
  const quoted = new Set(code.flatMap((text) => text.match(/(?<=['"`])[\w-]+(?=['"`])/g) ?? []))
  mkdirSync(folder, { recursive: true })
  for (const family of largeFamilies) {
    const all: Record<string, number> = JSON.parse(
      readFileSync(join(iconPackage, 'glyphmaps', `${family}.json`), 'utf8'),
    )
    const used = Object.entries(all).filter(([name]) => quoted.has(name))
    const font = await subsetFont(
      readFileSync(join(iconPackage, 'Fonts', `${family}.ttf`)),
      String.fromCodePoint(...used.map(([, code]) => code)),
      { targetFormat: 'sfnt', noLayoutClosure: true },
    )
    writeFileSync(join(folder, `${family}.json`), JSON.stringify(Object.fromEntries(used)))
    writeFileSync(join(folder, `${family}.ttf`), font)
  }
}
