export function callLink(to: string): string {
  return `tel:${phoneNumber(to)}`
}

/** Systems disagree on what stands before the body: "?" or, on iOS, "&". */
export function smsLink(to: string, body: string | undefined, separator: '?' | '&'): string {
  const link = `sms:${phoneNumber(to)}`
  return body ? `${link}${separator}body=${encodeURIComponent(body)}` : link
}

function phoneNumber(text: string): string {
  const plus = /^\D*\+/.test(text) ? '+' : ''
  return plus + text.replace(/\D/g, '')
}
