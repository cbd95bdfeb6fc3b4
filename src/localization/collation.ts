import { i18n } from './i18n'
import type { Language } from './languages'

const collators: Partial<Record<Language, Intl.Collator>> = {}

/** The order of a dictionary of the app's language, whatever the device speaks. */
export function compareTexts(a: string, b: string): number {
  collators[i18n.locale] ??= new Intl.Collator(i18n.locale)
  return collators[i18n.locale]!.compare(a, b)
}

/** The headings of an index, and the first character under each. */
interface Index {
  headings: string
  starts: string
}

const PINYIN: Index = {
  headings: 'ABCDEFGHJKLMNOPQRSTWXYZ',
  starts: '吖八嚓咑妸发旮哈丌咔垃呣拏喔妑七呥仨他穵夕丫帀',
}
const KANA_ROWS: Index = { headings: 'あかさたなはまやらわ', starts: 'ぁゕさたなはまゃらゎ' }

const HAN = /[\u4e00-\u9fff]/
const KANA = /[\u3041-\u30fa]/

/** The heading under which an index of the app's language lists a text. */
export function initialOf(text: string): string {
  const [first = ''] = text
  if (i18n.locale === 'zh' && HAN.test(first)) return headingIn(PINYIN, first)
  if (i18n.locale === 'ja' && KANA.test(first)) return headingIn(KANA_ROWS, first)
  // How a kanji is read cannot be told from it, so Japanese lists gather them under "others".
  if (i18n.locale === 'ja' && HAN.test(first)) return '他'
  return first.replace(/[أإآ]/, 'ا').toUpperCase()
}

function headingIn({ headings, starts }: Index, character: string) {
  const begun = [...starts].filter((start) => compareTexts(start, character) <= 0)
  return headings.charAt(Math.max(0, begun.length - 1))
}
