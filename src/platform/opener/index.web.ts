/*
 * Opens web pages in a new tab and hands mail, text and call links to other apps; other protocols
 * are rejected.
 */
import { smsLink } from './smsLink'
import { cannotOpen } from './standIn'
import type { Opener } from './types'

const pages = ['http:', 'https:']
const otherApps = ['mailto:', 'sms:', 'tel:']

export const opener: Opener = {
  canOpen: async (url) => [...pages, ...otherApps].includes(protocolOf(url)),
  async open(url) {
    const protocol = protocolOf(url)
    if (pages.includes(protocol)) {
      const tab = window.open(url, '_blank')
      if (!tab) return cannotOpen()
      // Cuts the page's way back to this window. The `noopener` feature would make `window.open`
      // return null, just as a blocked tab does.
      tab.opener = null
    } else if (otherApps.includes(protocol)) {
      // A new tab would stay behind empty.
      location.assign(url)
    } else return cannotOpen()
  },
  sms: (to, body) => opener.open(smsLink(to, body, '?')),
  call: (to) => opener.open(`tel:${to}`),
  openSettings: () => Promise.resolve(false),
}

function protocolOf(url: string): string {
  try {
    return new URL(url).protocol
  } catch {
    return ''
  }
}
