/** A text all in capitals, such as a role's name, is lowered first: "ADMIN" gives "Admin". */
export function toTitleCase(text: string): string {
  const words = text === text.toUpperCase() ? text.toLowerCase() : text
  return words.replace(/(^|\s)\S/g, (start) => start.toUpperCase())
}

/** Keeps a short date or a phrase such as "3 days ago" on one line. */
export function paragraphFormatting(text: string): string {
  return text.replaceAll(' ', '\u00a0')
}

/** Arabic and Persian keyboards have digits and a decimal comma of their own. */
export function toLatinDigits(text: string): string {
  return text
    .replace(/[\u0660-\u0669\u06f0-\u06f9]/g, (digit) => String(digit.charCodeAt(0) & 15))
    .replaceAll('\u066b', '.')
}
