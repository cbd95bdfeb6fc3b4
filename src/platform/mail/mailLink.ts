import type { Mail } from './types'

/** Windows opens nothing for an address that is longer. */
const LONGEST_LINK = 2000

export function mailLink({ recipients, subject, body }: Omit<Mail, 'isHtml'>): string {
  const start = `mailto:${recipients.join(',')}?${subject ? `subject=${encodeURIComponent(subject)}&` : ''}body=`
  return start + encodeWithin(body, LONGEST_LINK - start.length)
}

/** Cuts out of the middle: a report begins with the user's words and ends with the device. */
function encodeWithin(text: string, room: number): string {
  let encoded = encodeURIComponent(text)
  // Half an emoji can't be encoded.
  const characters = [...text]
  for (let half = characters.length / 2; encoded.length > room && half > 0; half -= 10) {
    const shortened = [...characters.slice(0, half), '\n…\n', ...characters.slice(-half)]
    encoded = encodeURIComponent(shortened.join(''))
  }
  return encoded
}
