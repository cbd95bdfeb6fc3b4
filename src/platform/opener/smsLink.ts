/** Systems disagree on what stands before the body: "?" or, on iOS, "&". */
export function smsLink(to: string, body: string | undefined, separator: '?' | '&'): string {
  const link = `sms:${to}`
  return body ? `${link}${separator}body=${encodeURIComponent(body)}` : link
}
