/*
 * Hands the mail to the visitor's own mail program as a link. The page hears nothing back, so the
 * outcome is "unknown".
 */
import { opener } from '#/platform/opener'
import { mailLink } from './mailLink'
import type { MailComposer } from './types'

export const mail: MailComposer = {
  async compose({ body, isHtml, ...rest }) {
    await opener.open(mailLink({ ...rest, body: isHtml ? plainText(body) : body }))
    return 'unknown'
  },
}

function plainText(html: string): string {
  // textContent ignores tags, so a break must exist as text: "a<br>b" becomes "a\nb".
  const withLines = html.replace(/<(br|hr|\/p|\/pre)\b[^>]*>/gi, '$&\n')
  const page = new DOMParser().parseFromString(withLines, 'text/html')
  return page.body.textContent.replace(/\n{3,}/g, '\n\n')
}
