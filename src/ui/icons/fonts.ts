import { errorReporter } from '#/services/logging/errorReporter'
import { createListeners } from '#/utils/listeners'
import { families, type IconFamily } from './families'

interface IconFont {
  glyphMap: Record<string, number | string>
  getFontFamily(): string
  loadFont(): Promise<void>
}

/** FontAwesome spreads its glyphs over several files and finds the one that has the glyph. */
interface FontGroup {
  StyledIconSet(style: 'regular', name: string): IconFont
}

const RETRY_PAUSE = 30_000

const loadedFamilies = new Map<IconFamily, IconFont | FontGroup>()
const loadedFonts = new Set<IconFont>()
const underWay = new Set<IconFamily>()
const loads = createListeners()

export const onFontLoaded = loads.add

/** The font that has the glyph. While it is missing, asking for it makes it load. */
export function fontOf(family: IconFamily, name: string): IconFont | undefined {
  const loaded = loadedFamilies.get(family)
  const font = loaded && fontWith(name, loaded)
  if (font && loadedFonts.has(font)) return font
  if (!underWay.has(family)) void load(family, name)
  return undefined
}

function fontWith(name: string, family: IconFont | FontGroup) {
  return 'StyledIconSet' in family ? family.StyledIconSet('regular', name) : family
}

async function load(family: IconFamily, name: string) {
  underWay.add(family)
  try {
    const { default: loaded } = await families[family]()
    const font = fontWith(name, loaded)
    await font.loadFont()
    loadedFamilies.set(family, loaded)
    loadedFonts.add(font)
  } catch (failure) {
    errorReporter.capture(failure)
    await new Promise((resolve) => setTimeout(resolve, RETRY_PAUSE))
  }
  underWay.delete(family)
  // Icons that still miss a font of this family ask again.
  loads.tell()
}
