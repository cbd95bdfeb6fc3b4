// Both reject when no app can open the link. Asking first would not do: phones deny every scheme
// that the app has not declared.
import { opener } from '#/platform/opener'

interface Email {
  to: string
  subject?: string
  body?: string
  options?: { cc?: string; bcc?: string }
}

export function sendEmail({ to, subject, body, options }: Email) {
  const query = Object.entries({ subject, body, cc: options?.cc, bcc: options?.bcc })
    .flatMap(([name, value]) => (value ? `${name}=${encodeURIComponent(value)}` : []))
    .join('&')
  // An address is somebody's input: it must not bring a query of its own.
  const link = `mailto:${encodeURIComponent(to).replaceAll('%40', '@')}${query && `?${query}`}`
  return opener.open(link)
}

/** @public */
export const sendSMS = ({ to, body }: { to: string; body: string }) => opener.sms(to, body)
