/** A text all in capitals, such as a role's name, is lowered first: "ADMIN" gives "Admin". */
export function toTitleCase(text: string): string {
  const words = text === text.toUpperCase() ? text.toLowerCase() : text
  return words.replace(/(^|\s)\S/g, (start) => start.toUpperCase())
}

/** Keeps a short date or a phrase such as "3 days ago" on one line. */
export function paragraphFormatting(text: string): string {
  return text.replaceAll(' ', '\u00a0')
}

const ARABIC_OR_HEBREW = /[\u0590-\u08ff]/

/** What somebody wrote, within a line that may run the other way: its marks stay at its own end. */
export function isolate(text: string, isLineRTL: boolean): string {
  return isLineRTL || ARABIC_OR_HEBREW.test(text) ? `\u2068${text}\u2069` : text
}

/** For a line that runs from the left: an Arabic name at its start would turn it (Chromium 156). */
export const leftToRight = (line: string) => (ARABIC_OR_HEBREW.test(line) ? `\u200e${line}` : line)

/** Arabic, Persian, Japanese and Chinese keyboards have digits and decimal points of their own. */
export function toLatinDigits(text: string): string {
  return text
    .replace(/[\u0660-\u0669\u06f0-\u06f9\uff10-\uff19]/g, (digit) =>
      String(digit.charCodeAt(0) & 15),
    )
    .replace(/[\u066b\u3002\uff0e]/g, '.')
}

/** A telephone number as links take it: without the blanks and brackets that people write. */
export function toDialledNumber(written: string): string {
  const text = toLatinDigits(written)
  return (/^\D*\+/.test(text) ? '+' : '') + text.replace(/\D/g, '')
}

type Text = string | null | undefined

/** For a text that was changed elsewhere since its edit began: neither change is lost. */
export function joinTexts({ base, edit, stored }: Record<'base' | 'edit' | 'stored', Text>) {
  const own = edit?.trim() ?? ''
  if (own === (base ?? '')) return stored ?? ''
  if (!stored || stored === base || stored === own) return own
  const added = base && own.startsWith(`${base}\n`) ? own.slice(base.length + 1) : own
  return `${stored}\n${added}`.trim()
}

/** Gives a test for texts that hold the query, whatever its capitals and accents. */
export function finderOf(query: string) {
  const wanted = simplifyQuery(query)
  return (text?: string | null) => simplifyQuery(text ?? '').includes(wanted)
}

/**
 * Capitals without accents, so that a search finds names that are written with them. In Arabic the
 * hamza and the vowels count as such, and two endings are as often written with a simpler letter.
 * Japanese is typed in hiragana, before the keyboard turns it into the katakana of most names.
 *
 * The backend stores names in this form: with another one, a migration has to write them anew.
 */
export function simplifyQuery(text: string): string {
  const letters = text.trim().toUpperCase().normalize('NFKD')
  return (
    letters
      .replace(/[\u0300-\u036f\u064b-\u0655]/g, '')
      .replace(/[\u3041-\u3096]/g, (kana) => String.fromCharCode(kana.charCodeAt(0) + 96))
      // The stroke of this letter is no accent that could be taken off.
      .replaceAll('Ł', 'L')
      .replaceAll('\u0629', '\u0647')
      .replaceAll('\u0649', '\u064a')
  )
}
