/** A request as a log may show it: method and address, without tokens, headers and body. */
export function describeRequest({ url, init }: { url: string; init: RequestInit }): string {
  const path = url.replace(/^\w+:\/\/[^/?]*/, '')
  const harmless = path.replace(/([?&](?:token|refreshToken|Authorization)=)[^&]*/gi, '$1***')
  return `${init.method ?? 'GET'} ${harmless}`
}
