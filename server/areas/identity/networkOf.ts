import ipaddr from 'ipaddr.js'

/** A household gets one IPv4 address, but the first half of an IPv6 address, with endless ones in it. */
export function networkOf(ip: string): string {
  // A proxy can pass on a text that is no address.
  const address = ipaddr.isValid(ip) ? ipaddr.process(ip) : undefined
  return address instanceof ipaddr.IPv6
    ? address.parts.slice(0, 4).join(':')
    : String(address ?? ip)
}
